import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LARGE_DEVICE_WRAPPER_WIDTH } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  titleSize: number;
  /** The height of a top bar that lies over the page. */
  topOffset?: number;
  children: ReactNode;
  /** Stands at the bottom of the screen, or after content that needs more room. */
  footer: ReactNode;
}

export function ExplanationPage({ title, titleSize, topOffset = 0, children, footer }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + topOffset, paddingBottom: bottom }]}
    >
      <View style={styles.column}>
        <ThemedText
          role="heading"
          color="textDefault"
          weight="SemiBold"
          style={[styles.title, { fontSize: titleSize }]}
        >
          {title}
        </ThemedText>
        {children}
        <View style={styles.footer}>{footer}</View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.backgroundDefault },
  content: { flexGrow: 1, alignItems: "center" },
  column: {
    flexGrow: 1,
    width: "100%",
    maxWidth: LARGE_DEVICE_WRAPPER_WIDTH,
    paddingHorizontal: 3 * baseUnit,
    paddingVertical: 2 * baseUnit,
  },
  title: { marginBottom: 4 * baseUnit },
  footer: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "flex-end",
    gap: baseUnit,
    paddingTop: 2 * baseUnit,
  },
});
