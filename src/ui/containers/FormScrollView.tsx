import type { Ref } from "react";
import { type ScrollViewProps, StyleSheet } from "react-native";
import { keyboardDismissMode } from "#/platform/controls/keyboard";
import { type ColorName, Colors } from "#/theme/Colors";
import { ScrollView } from "#/ui/containers/ScrollView";

interface Props extends Omit<ScrollViewProps, "scrollViewRef"> {
  backgroundColor?: ColorName;
  scrollViewRef?: Ref<ScrollView>;
  /** Centres the content, for a `LargeDeviceWrapper` around it. */
  withLargeDeviceWrapper?: boolean;
}

/** The scrolling body of forms and details. Dragging it hides the keyboard. */
export function FormScrollView({
  backgroundColor = "backgroundShadeLegacy",
  scrollViewRef,
  withLargeDeviceWrapper,
  style,
  contentContainerStyle,
  ...props
}: Props) {
  return (
    <ScrollView
      ref={scrollViewRef}
      keyboardDismissMode={keyboardDismissMode}
      {...props}
      contentContainerStyle={[withLargeDeviceWrapper && styles.centered, contentContainerStyle]}
      style={[styles.fill, { backgroundColor: Colors[backgroundColor] }, style]}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centered: { alignItems: "center", justifyContent: "center" },
});
