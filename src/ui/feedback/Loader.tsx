import type { ComponentProps } from "react";
import { ActivityIndicator } from "react-native";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";

export function Loader(props: ComponentProps<typeof ActivityIndicator>) {
  return <ActivityIndicator color={isAndroid ? Colors.accent : undefined} {...props} />;
}
