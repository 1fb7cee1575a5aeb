import { useRef, useState } from "react";
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet, View } from "react-native";
import { isAndroid } from "#/platform/device/device";
import { DEFAULT_VERTICAL_OFFSET } from "#/ui/containers/screenHeights";

/** Keeps a form above the keyboard. `keyboardVerticalOffset` is the height above the form; on Android it is measured. */
export function KeyboardAvoidingWrapper({
  keyboardVerticalOffset = DEFAULT_VERTICAL_OFFSET,
  ...props
}: KeyboardAvoidingViewProps) {
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={frame}
      style={styles.fill}
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
    >
      <KeyboardAvoidingView
        // Also on Android, which no longer makes room for the keyboard since apps draw behind the system's bars.
        behavior="padding"
        keyboardVerticalOffset={isAndroid ? top : keyboardVerticalOffset}
        style={styles.fill}
        {...props}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
