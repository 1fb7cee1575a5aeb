import { Keyboard } from "react-native";

/** Calls back when the on-screen keyboard has gone, also where the input keeps the focus. Returns the remover. */
export function onKeyboardHidden(listener: () => void): () => void {
  const subscription = Keyboard.addListener("keyboardDidHide", listener);
  return () => subscription.remove();
}

export const hideKeyboard = (): void => Keyboard.dismiss();

/** How a scroll view puts the keyboard away. */
export const keyboardDismissMode = "on-drag";

/** For a view whose buttons don't close the keyboard. On devices no button does. */
export const keepsKeyboard: object = {};
