import { StyleSheet } from "react-native";

/** Every margin, padding and fixed size is a multiple or a half of it. */
export const baseUnit = 8;

export const borderRadius = 4;

/** The thinnest line that the screen can draw. */
export const borderWidth = StyleSheet.hairlineWidth;
