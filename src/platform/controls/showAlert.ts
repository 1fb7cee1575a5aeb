import { Alert } from "react-native";
import { addAppStateListener } from "#/platform/device/appState";

export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  /** "Back" and a tap beside the alert close it, too. It may only answer a press: whoever types would never see it. */
  canBeLeft?: boolean;
}

interface OpenAlert extends Required<AlertOptions> {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

/** How many letters Android shows of a title at least: it cuts it after two lines. */
const TITLE_ROOM = 40;

/** The first one is on the screen. The others wait, or the system would replace it before anybody has read it. */
const open: OpenAlert[] = [];

const cancel = ({ buttons }: OpenAlert) => buttons.find(({ style }) => style === "cancel")?.onPress?.();

function showFirst(): void {
  const [first] = open;
  if (!first) return;
  // When an alert is shown again, the system says that its first showing was dismissed. That is no answer: only the
  // buttons of the newest copy count.
  const alert = { ...first };
  open[0] = alert;
  const answer = (act?: () => void) => () => {
    if (open[0] !== alert) return;
    open.shift();
    showFirst();
    act?.();
  };
  const { title, message = "" } = alert;
  const isCut = title.length > TITLE_ROOM;
  Alert.alert(
    isCut ? "" : title,
    isCut ? `${title}\n\n${message}`.trim() : message,
    alert.buttons.map((button) => ({ ...button, onPress: answer(button.onPress) })),
    alert.canBeLeft ? { cancelable: true, onDismiss: answer(() => cancel(alert)) } : undefined,
  );
}

// The system never shows what was opened while the app was in the background.
addAppStateListener(showFirst);

const OK: AlertButton[] = [{ text: "OK" }];

/**
 * Asks or tells something that must not be missed. The same words with the very same buttons stand there only once: several
 * changes may have failed for one reason.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons = OK,
  { canBeLeft = false }: AlertOptions = {},
): void {
  const isOpen = (other: OpenAlert) =>
    other.title === title && other.message === message && other.buttons === buttons;
  if (open.some(isOpen)) return;
  open.push({ title, message, buttons, canBeLeft });
  if (open.length === 1) showFirst();
}

/** Cancels all open alerts. The system can't close one: it stays until the next comes, but its buttons do nothing. */
export function dismissAlerts(): void {
  open.splice(0).forEach(cancel);
}
