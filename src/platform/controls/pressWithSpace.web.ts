import type { KeyboardEvent } from "react";
import type { PressableProps } from "react-native";

const pressed: PressableProps["role"][] = ["checkbox", "menuitem", "option", "radio", "switch", "tab"];

const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== " " || event.target !== event.currentTarget) return;
  // The page would scroll.
  event.preventDefault();
  event.currentTarget.click();
};

/** The toolkit lets the space bar press buttons only. */
export const pressWithSpace = (role: PressableProps["role"]): object =>
  pressed.includes(role) ? { onKeyDown } : {};
