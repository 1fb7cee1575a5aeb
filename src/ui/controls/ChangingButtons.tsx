import { type ReactNode, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DOUBLE_TAP } from "#/platform/controls/doubleTap";

interface Props {
  /** Tells the sets of buttons apart. */
  shown: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Buttons or rows that take each other's place. The second tap of a double tap isn't meant for the one that has just come. */
export function ChangingButtons({ shown, style, children }: Props) {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [shown]);
  return <View style={[style, shown !== settled && styles.untouchable]}>{children}</View>;
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: "none" } });
