import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid } from "#/platform/device";
import { DEFAULT_VERTICAL_OFFSET } from "#/ui/screenHeights";

/** Keeps a form above the keyboard. The offset is what lies above the form. */
export function KeyboardAvoidingWrapper({
  keyboardVerticalOffset = DEFAULT_VERTICAL_OFFSET,
  ...props
}: KeyboardAvoidingViewProps) {
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      // Android no longer makes the room itself since apps draw behind the system's bars.
      behavior="padding"
      keyboardVerticalOffset={keyboardVerticalOffset + (isAndroid ? top : 0)}
      style={styles.fill}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
