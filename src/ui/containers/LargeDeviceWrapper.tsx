import type { ReactNode } from "react";
import { useWindowDimensions, View } from "react-native";
import { isLargeDevice, LARGE_DEVICE_WRAPPER_WIDTH } from "#/platform/device/deviceClasses";

/** Keeps its content at a readable width on a tablet. */
export function LargeDeviceWrapper({ children }: { children?: ReactNode }) {
  const { width: windowWidth } = useWindowDimensions();
  const width = isLargeDevice(windowWidth) ? LARGE_DEVICE_WRAPPER_WIDTH : "auto";
  return <View style={{ width, maxWidth: width }}>{children}</View>;
}
