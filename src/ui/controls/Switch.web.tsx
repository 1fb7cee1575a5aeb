import { StyleSheet, type SwitchProps, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";

type Props = Pick<SwitchProps, "value" | "onValueChange" | "disabled" | "aria-label" | "style" | "testID">;

/** The switch of React Native for Web is too small to touch. */
export const Switch = ({ value = false, onValueChange, disabled, style, ...props }: Props) => (
  <Touchable
    {...props}
    role="switch"
    aria-checked={value}
    disabled={disabled ?? false}
    onPress={() => void onValueChange?.(!value)}
    hitSlop={10}
    activeOpacity={0.8}
    style={[styles.track, value && styles.trackOn, disabled && styles.disabled, style]}
  >
    <View style={[styles.thumb, slide, value && styles.thumbOn]} />
  </Touchable>
);

/** Browser styles that React Native's types don't know. */
const slide: object = { transitionProperty: "transform", transitionDuration: "120ms" };

const styles = StyleSheet.create({
  track: { width: 44, height: 24, borderRadius: 12, padding: 2, backgroundColor: Colors.mediumGray },
  trackOn: { backgroundColor: Colors.accent },
  disabled: { opacity: 0.4 },
  thumb: {
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  thumbOn: { transform: [{ translateX: 20 }] },
});
