import { Alert } from "react-native";
import { addAppStateListener } from "#/platform/device/appState";

export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  /** Only a button closes the alert. */
  mustAnswer?: boolean;
}

interface OpenAlert extends Required<AlertOptions> {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

/** The first is on the screen, and the others wait: the system would put them in its place, unseen. */
const open: OpenAlert[] = [];

// Going back is the same answer as the button that says so.
const cancel = ({ buttons }: OpenAlert) => buttons.find(({ style }) => style === "cancel")?.onPress?.();

function showFirst(): void {
  const [first] = open;
  if (!first) return;
  // Shown again, an alert takes its own place, and the system says of the old one that it was dismissed.
  const alert = { ...first };
  open[0] = alert;
  const answer = (act?: () => void) => () => {
    if (open[0] !== alert) return;
    open.shift();
    showFirst();
    act?.();
  };
  Alert.alert(
    alert.title,
    alert.message,
    alert.buttons.map((button) => ({ ...button, onPress: answer(button.onPress) })),
    { cancelable: !alert.mustAnswer, onDismiss: answer(() => cancel(alert)) },
  );
}

// The system forgets what it was to show while the app was in the background.
addAppStateListener(showFirst);

/** Asks or tells something that must not be missed. Without buttons it shows "OK". */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: "OK" }],
  { mustAnswer = false }: AlertOptions = {},
): void {
  open.push({ title, message, buttons, mustAnswer });
  if (open.length === 1) showFirst();
}

/** Cancels all open alerts. The system can't be told to close one: it stays until the next, and its buttons do nothing. */
export function dismissAlerts(): void {
  open.splice(0).forEach(cancel);
}
