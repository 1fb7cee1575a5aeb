import { StatusBar, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid } from "#/platform/device/device";
import { useOptions } from "#/platform/navigation/hooks";

export function StatusBarOfScreen({ componentId }: { componentId: string }) {
  const { top: height } = useSafeAreaInsets();
  const { statusBar = {} } = useOptions(componentId);
  const isHidden = statusBar.visible === false;
  return (
    <>
      <StatusBar
        barStyle={statusBar.style === "dark" ? "dark-content" : "light-content"}
        hidden={isHidden}
        animated
      />
      {/* Android no longer colours its bar, and light signs can't be seen on a white screen. */}
      {isAndroid && !isHidden && (
        <View style={[styles.bar, { height, backgroundColor: statusBar.backgroundColor }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: "none" },
});
