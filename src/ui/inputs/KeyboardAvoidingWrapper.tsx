import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet } from "react-native";
import { isAndroid } from "#/platform/device";
import { DEFAULT_VERTICAL_OFFSET } from "#/ui/screenHeights";

/** Keeps a form above the keyboard. Android makes the room itself. */
export function KeyboardAvoidingWrapper(props: KeyboardAvoidingViewProps) {
  return (
    <KeyboardAvoidingView
      behavior={isAndroid ? undefined : "padding"}
      keyboardVerticalOffset={DEFAULT_VERTICAL_OFFSET}
      style={styles.fill}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
