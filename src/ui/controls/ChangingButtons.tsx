import { type ReactNode, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DOUBLE_TAP } from "#/platform/controls/doubleTap";

interface Props {
  /** Names the buttons that are shown now: another name means other buttons. */
  shown: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** For buttons or rows that replace each other: the second tap of a double tap must not press the new one. */
export function ChangingButtons({ shown, style, children }: Props) {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [shown]);
  return <View style={[style, shown !== settled && styles.untouchable]}>{children}</View>;
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: "none" } });
