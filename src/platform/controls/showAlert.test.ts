import { beforeEach, expect, test, vi } from "vitest";
import type { AlertOptions } from "#/platform/controls/showAlert";

interface Dialog {
  title: string;
  buttons: { text: string; onPress: () => void }[];
  /** Only of those that "Back" closes. */
  onDismiss?: () => void;
}

/** As Android does it: one dialog, which the next one dismisses, and none in the background. */
const system = vi.hoisted(() => ({
  dialog: undefined as Dialog | undefined,
  state: "active",
  listeners: [] as ((state: string) => void)[],
}));
const Alert = vi.hoisted(() => ({
  alert(title: string, _: string, buttons: Dialog["buttons"], { onDismiss }: Pick<Dialog, "onDismiss"> = {}) {
    if (system.state !== "active") return;
    const replaced = system.dialog;
    system.dialog = { title, buttons, onDismiss };
    replaced?.onDismiss?.();
  },
}));
const AppState = vi.hoisted(() => ({
  currentState: "active",
  addEventListener: (_: string, listener: (state: string) => void) => system.listeners.push(listener),
}));
vi.mock("react-native", () => ({ Alert, AppState }));
// Without the extension the tests would get the browser's version.
const { dismissAlerts, showAlert } = await vi.importActual<typeof import("./showAlert")>("./showAlert.ts");

function setAppState(state: string) {
  system.state = state;
  for (const tell of system.listeners) tell(state);
}

/** Without a button's text, by going back. */
function answer(text?: string) {
  const { dialog } = system;
  if (!text && !dialog?.onDismiss) return;
  system.dialog = undefined;
  if (text) dialog?.buttons.find((button) => button.text === text)?.onPress();
  else dialog?.onDismiss?.();
}

const onKeep = vi.fn<() => void>();
const ask = (title: string, onPress?: () => void, options?: AlertOptions) =>
  showAlert(
    title,
    undefined,
    [
      { text: "Keep", style: "cancel", onPress: onKeep },
      { text: "Delete", onPress },
    ],
    options,
  );

beforeEach(() => {
  dismissAlerts();
  system.dialog = undefined;
  onKeep.mockClear();
});

test("each alert waits until the one before it is answered, and nothing is told twice", () => {
  ask("First", () => showAlert("Opened by the first"));
  showAlert("Second");
  showAlert("Second");
  expect(system.dialog?.title).toBe("First");
  answer("Delete");
  expect(system.dialog?.title).toBe("Second");
  // Somebody who types touches the screen beside it.
  answer();
  expect(system.dialog?.title).toBe("Second");
  answer("OK");
  expect(system.dialog?.title).toBe("Opened by the first");
  answer("OK");
  expect(system.dialog).toBeUndefined();
  expect(onKeep).not.toHaveBeenCalled();
});

test("an alert that was opened in the background is shown when the app comes back, and is answered only once", () => {
  setAppState("background");
  ask("Told in the background", undefined, { canBeLeft: true });
  setAppState("active");
  expect(system.dialog?.title).toBe("Told in the background");

  setAppState("background");
  setAppState("active");
  expect(onKeep).not.toHaveBeenCalled();
  answer();
  expect(onKeep).toHaveBeenCalledOnce();
  expect(system.dialog).toBeUndefined();
});

test("signing out cancels all alerts, and the next one replaces the one that the system still shows", () => {
  ask("First");
  ask("Second");
  dismissAlerts();
  expect(onKeep).toHaveBeenCalledTimes(2);
  answer("Keep");
  expect(onKeep).toHaveBeenCalledTimes(2);
  expect(system.dialog).toBeUndefined();
  showAlert("Next");
  expect(system.dialog?.title).toBe("Next");
});
