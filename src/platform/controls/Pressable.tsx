import type { RefAttributes } from "react";
// oxlint-disable-next-line no-restricted-imports
import { Pressable as PlatformPressable, type PressableProps, type View } from "react-native";
import { useCountedPress } from "#/platform/controls/useCountedPress";

/**
 * The platform's pressable view, which a double tap presses only where it hit the same one twice. A press that comes with
 * the letters that disable it doesn't count.
 */
export const Pressable = ({ onPress, ...props }: PressableProps & RefAttributes<View>) => (
  <PlatformPressable
    {...props}
    onPress={useCountedPress(
      props.disabled ? undefined : onPress,
      props["aria-checked"] ?? props["aria-expanded"],
    )}
  />
);
