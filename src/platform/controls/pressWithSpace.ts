import type { PressableProps } from "react-native";

/** Devices press by themselves what has the focus. */
export const pressWithSpace = (_role: PressableProps["role"]): object => ({});
