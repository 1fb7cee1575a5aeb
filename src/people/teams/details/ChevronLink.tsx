/*
 * Draws a text and a chevron in the same emphasis colour as a single touch target. The hit slop
 * lets touches count up to 12 units outside the drawn link on each side.
 */
import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

export const ChevronLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable hitSlop={12} style={styles.link} onPress={onPress}>
    <ThemedText color="textEmphasis" size="Medium">
      {text}
    </ThemedText>
    <Chevron fill={Colors.textEmphasis} />
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", gap: baseUnit / 2 },
});
