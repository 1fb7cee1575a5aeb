import { type RefObject, useRef } from "react";
import { type ScrollViewProps, StyleSheet, View } from "react-native";
import { keyboardDismissMode } from "#/platform/controls/keyboard";
import { type ColorName, Colors } from "#/theme/Colors";
import { ErrorMarks, useErrorsInSight } from "#/ui/containers/errorMarks";
import { ScrollView } from "#/ui/containers/ScrollView";

interface Props extends Omit<ScrollViewProps, "scrollViewRef"> {
  backgroundColor?: ColorName;
  scrollViewRef?: RefObject<ScrollView | null>;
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
  children,
  ...props
}: Props) {
  const ownRef = useRef<ScrollView>(null);
  const ref = scrollViewRef ?? ownRef;
  const { marks, top } = useErrorsInSight(ref);
  return (
    <ErrorMarks value={marks}>
      <ScrollView
        ref={ref}
        keyboardDismissMode={keyboardDismissMode}
        {...props}
        contentContainerStyle={[withLargeDeviceWrapper && styles.centered, contentContainerStyle]}
        style={[styles.fill, { backgroundColor: Colors[backgroundColor] }, style]}
      >
        {children}
        {/* Last, since `stickyHeaderIndices` counts the children. */}
        <View ref={top} style={styles.top} />
      </ScrollView>
    </ErrorMarks>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  top: { position: "absolute", top: 0 },
  centered: { alignItems: "center", justifyContent: "center" },
});
