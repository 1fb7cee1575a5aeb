/*
 * Shows the platform's activity indicator, in the accent colour on Android and in the component's
 * default colour elsewhere.
 */
import type { ComponentProps } from "react";
import { ActivityIndicator } from "react-native";
import { isAndroid } from "#/platform/device";
import { Colors } from "#/ui/theme/Colors";

/**
 * The props are spread last, so a `color` from the caller wins over the one chosen here.
 */
export function Loader(props: ComponentProps<typeof ActivityIndicator>) {
  return <ActivityIndicator color={isAndroid ? Colors.accent : undefined} {...props} />;
}
