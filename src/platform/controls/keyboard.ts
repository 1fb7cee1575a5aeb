import { Keyboard, TextInput } from "react-native";

/** In milliseconds. Voice typing is a keyboard of its own: the other one goes before it comes. */
const SWITCHING_TIME = 1000;

/** Calls back when the on-screen keyboard has gone for good, though the input keeps the focus. Returns the remover. */
export function onKeyboardHidden(listener: () => void): () => void {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const subscription = Keyboard.addListener("keyboardDidHide", () => {
    const field = getFocusedField();
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      // The keyboard of a field that was tapped meanwhile may still be on its way.
      if (!Keyboard.isVisible() && getFocusedField() === field) listener();
    }, SWITCHING_TIME);
  });
  return () => {
    clearTimeout(waiting);
    subscription.remove();
  };
}

/** The field that somebody types into. */
export const getFocusedField = (): object | null => TextInput.State.currentlyFocusedInput();

export const hideKeyboard = (): void => Keyboard.dismiss();

/** How a scroll view puts the keyboard away. */
export const keyboardDismissMode = "on-drag";

/** For a view whose buttons don't close the keyboard. On devices no button does. */
export const keepsKeyboard: object = {};
