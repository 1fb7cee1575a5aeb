import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Colors } from "#/theme/Colors";

interface Props {
  /** Takes all free space. */
  isFlex?: boolean;
  children?: ReactNode;
}

/** Keeps its content clear of notches and system bars. */
export function SafeAreaContainer({ isFlex = true, children }: Props) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.container,
        isFlex && styles.flex,
        // One that doesn't fill the screen stands at its bottom, far from the status bar.
        { paddingTop: isFlex ? top : 0, paddingRight: right, paddingBottom: bottom, paddingLeft: left },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: Colors.backgroundDefault },
  flex: { flex: 1 },
});
