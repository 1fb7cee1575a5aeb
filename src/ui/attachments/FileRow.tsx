import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** The kind of file in a few letters: "PDF". */
  badge: string;
  isDisabled?: boolean;
  onPress?: () => void;
  /** At the right end. `onPress` isn't called for it. */
  action?: ReactNode;
  children: ReactNode;
}

/** The frame of every row that stands for a file. */
export function FileRow({ badge, isDisabled = false, onPress, action, children }: Props) {
  return (
    <View style={styles.row}>
      <Touchable
        disabled={isDisabled}
        activeOpacity={1}
        underlayColor={Colors.backgroundShadeLegacy}
        style={styles.file}
        onPress={onPress}
      >
        <View style={styles.badge}>
          <ThemedText
            color="textSupporting"
            size="Tiny"
            weight="SemiBold"
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
          >
            {badge}
          </ThemedText>
        </View>
        <View style={styles.texts}>{children}</View>
      </Touchable>
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius,
    backgroundColor: Colors.backgroundDefault,
  },
  file: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 1.5 * baseUnit,
    padding: baseUnit,
    borderRadius,
  },
  badge: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 2,
    borderRadius,
    backgroundColor: Colors.backgroundShadeLegacy,
  },
  texts: { flex: 1, gap: 2 },
});
