import { type RefAttributes, useId } from "react";
// oxlint-disable-next-line no-restricted-imports
import { Pressable as PlatformPressable, type PressableProps, type View } from "react-native";
import { countsAsPress } from "#/platform/controls/countsAsPress";

/** The platform's pressable view, which a double tap presses only where it hit the same one twice. */
export function Pressable({ onPress, ...props }: PressableProps & RefAttributes<View>) {
  const control = useId();
  return (
    <PlatformPressable
      {...props}
      onPress={onPress && ((event) => (countsAsPress(event, control) ? onPress(event) : undefined))}
    />
  );
}
