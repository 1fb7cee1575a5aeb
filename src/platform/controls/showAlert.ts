import { Alert } from "react-native";

export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  /** Only a button closes the alert. */
  mustAnswer?: boolean;
}

/** Asks or tells something that must not be missed. Without buttons it shows "OK". */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: "OK" }],
  { mustAnswer = false }: AlertOptions = {},
): void {
  Alert.alert(title, message, buttons, {
    cancelable: !mustAnswer,
    // Going back is the same answer as the button that says so.
    onDismiss: () => buttons.find(({ style }) => style === "cancel")?.onPress?.(),
  });
}
