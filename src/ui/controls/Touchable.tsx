import type { ReactNode } from "react";
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Pressable } from "#/platform/controls/Pressable";
import { pressWithSpace } from "#/platform/controls/pressWithSpace";

interface Props extends Omit<PressableProps, "style" | "children" | "hitSlop"> {
  style?: StyleProp<ViewStyle>;
  /** Shown behind the content while pressed. */
  underlayColor?: string;
  activeOpacity?: number;
  /** How many points beyond its edges it can be touched. Targets should be at least 44 points high and wide. */
  hitSlop?: number;
  /** It has neighbours at its sides, and can be touched beyond its upper and lower edge alone. */
  hasNeighbours?: boolean;
  children?: ReactNode;
}

/** Anything that can be pressed. Without `onPress` and `onLongPress` it is a plain view. */
export function Touchable({
  style,
  underlayColor,
  activeOpacity = 0.5,
  hitSlop = 0,
  hasNeighbours = false,
  children,
  ...props
}: Props) {
  if (!props.onPress && !props.onLongPress) return <View style={style}>{children}</View>;
  const sides = hasNeighbours ? 0 : hitSlop;
  return (
    <Pressable
      role="button"
      hitSlop={{ top: hitSlop, right: sides, bottom: hitSlop, left: sides }}
      {...pressWithSpace(props.role)}
      {...props}
      style={({ pressed }) => [
        style,
        pressed && { opacity: activeOpacity },
        pressed && underlayColor !== undefined && { backgroundColor: underlayColor },
      ]}
    >
      {/* Browsers ignore `hitSlop`: there this view makes the target larger. */}
      {hitSlop > 0 && (
        <View style={[styles.slop, { top: -hitSlop, right: -sides, bottom: -hitSlop, left: -sides }]} />
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ slop: { position: "absolute" } });
