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

/** Those that wait for their answer, each by the function that cancels it. */
const open = new Set<() => void>();

/** Asks or tells something that must not be missed. Without buttons it shows "OK". */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: "OK" }],
  { mustAnswer = false }: AlertOptions = {},
): void {
  function answer(button?: AlertButton) {
    if (open.delete(cancel)) button?.onPress?.();
  }
  // Going back is the same answer as the button that says so.
  const cancel = () => answer(buttons.find(({ style }) => style === "cancel"));
  open.add(cancel);
  Alert.alert(
    title,
    message,
    buttons.map((button) => ({ ...button, onPress: () => answer(button) })),
    { cancelable: !mustAnswer, onDismiss: cancel },
  );
}

/** Cancels all open alerts. The system can't be told to close one: it stays until the next, and its buttons do nothing. */
export function dismissAlerts(): void {
  for (const cancel of open) cancel();
}
