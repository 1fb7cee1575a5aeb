import { useEffect, useRef, useState } from "react";
import { Keyboard, type LayoutChangeEvent, StyleSheet, View, type ViewProps } from "react-native";
import { getFocusedField } from "#/platform/controls/keyboard";
import { isAndroid } from "#/platform/device/device";
import { DEFAULT_VERTICAL_OFFSET } from "#/ui/containers/screenHeights";

interface Props extends ViewProps {
  /** The height above the content; on Android it is measured. */
  keyboardVerticalOffset?: number;
}

/** In points from the top of the window; nothing without a keyboard. */
function useKeyboardTop(): number | undefined {
  // Of a keyboard that went with its window nobody has heard: it counts only while somebody types.
  const [top, setTop] = useState(() =>
    Keyboard.isVisible() && getFocusedField() ? Keyboard.metrics()?.screenY : undefined,
  );
  useEffect(() => {
    const listeners = [
      Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => setTop(endCoordinates.screenY)),
      Keyboard.addListener("keyboardDidHide", () => setTop(undefined)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return top;
}

/**
 * Keeps a form above the keyboard. React Native's own view leaves it behind one that was up before, as when the next
 * screen's field takes it over.
 */
export function KeyboardAvoidingWrapper({
  keyboardVerticalOffset = DEFAULT_VERTICAL_OFFSET,
  style,
  ...props
}: Props) {
  const frame = useRef<View>(null);
  const [bottom, setBottom] = useState(0);
  const keyboardTop = useKeyboardTop() ?? bottom;

  function measure({ nativeEvent }: LayoutChangeEvent) {
    if (isAndroid) frame.current?.measureInWindow((_x, y, _width, height) => setBottom(y + height));
    else setBottom(keyboardVerticalOffset + nativeEvent.layout.height);
  }

  return (
    <View
      {...props}
      ref={frame}
      onLayout={measure}
      style={[styles.fill, style, { paddingBottom: Math.max(0, bottom - keyboardTop) }]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
