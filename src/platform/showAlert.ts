import { Alert } from "react-native";

export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

/** Asks or tells something that must not be missed. Without buttons it shows "OK". */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: "OK" }]): void {
  Alert.alert(title, message, buttons, { cancelable: true });
}
