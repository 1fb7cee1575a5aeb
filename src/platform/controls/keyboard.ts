import { Keyboard, TextInput } from "react-native";

/** Calls back when the on-screen keyboard has gone, also where the input keeps the focus. Returns the remover. */
export function onKeyboardHidden(listener: () => void): () => void {
  const subscription = Keyboard.addListener("keyboardDidHide", listener);
  return () => subscription.remove();
}

/** The field that somebody types into. */
export const getFocusedField = (): object | null => TextInput.State.currentlyFocusedInput();

export const hideKeyboard = (): void => Keyboard.dismiss();

/** How a scroll view puts the keyboard away. */
export const keyboardDismissMode = "on-drag";

/** For a view whose buttons don't close the keyboard. On devices no button does. */
export const keepsKeyboard: object = {};
