/*
 * Draws the pressable, rounded container of a message and picks its fill from two flags; the
 * colour rule is a function of its own so that the tail beside a bubble can take the same fill.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";

export function getBubbleColor(inverted: boolean, active: boolean): string {
  if (inverted) return active ? "#024D8C" : Colors.accent;
  return active ? "#7A8287" : "#E5E5EA";
}

interface Props {
  /** The reader's own message. */
  inverted?: boolean;
  active?: boolean;
  /** For a bubble without text. */
  "aria-label"?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  children: ReactNode;
}

/**
 * The props are spread first, so the opacity and style set here win over the same names passed in.
 * `inverted` and `active` are taken out and reach the touchable only as a colour.
 */
export const MessageBubble = ({ inverted = false, active = false, ...props }: Props) => (
  <Touchable
    {...props}
    activeOpacity={0.8}
    style={[styles.bubble, { backgroundColor: getBubbleColor(inverted, active) }]}
  />
);

const styles = StyleSheet.create({
  bubble: { maxWidth: "100%", borderRadius: baseUnit, overflow: "hidden" },
});
