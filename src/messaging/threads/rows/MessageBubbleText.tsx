/*
 * Styles the text inside a bubble: the colour pair follows the side of the conversation, and a
 * removed message takes the second colour of its pair, in italics.
 */
import type { ReactNode } from "react";
import { StyleSheet, type TextStyle } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  inverted?: boolean;
  removed?: boolean;
  style?: TextStyle;
  children: ReactNode;
}

/**
 * The caller's `style` comes last in the array, so it can override the margin and the italics.
 */
export function MessageBubbleText({ inverted, removed, style, children }: Props) {
  const [usual, faded] = inverted
    ? (["textInverted", "lightGray"] as const)
    : (["textDefault", "darkGray"] as const);
  return (
    <ThemedText
      color={removed ? faded : usual}
      size="Medium"
      textAlign="left"
      style={[styles.text, removed && styles.removed, style]}
    >
      {children}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ text: { margin: baseUnit }, removed: { fontStyle: "italic" } });
