/*
 * Draws the translated word for "new" in a rounded frame, with a line on either side that takes up
 * the remaining width.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

export function MessageUnreadMarker() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <ThemedText color="success" size="Tiny" style={styles.word}>
        {t("new")}
      </ThemedText>
      <View style={styles.line} />
    </View>
  );
}

/**
 * The two added hex digits are the opacity: 80 is 128 of 255, about half.
 */
const faint = `${Colors.success}80`;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", marginTop: 2 * baseUnit },
  line: { flex: 1, height: 1, backgroundColor: faint },
  word: {
    borderWidth: 1,
    borderColor: faint,
    borderRadius: 10,
    paddingHorizontal: baseUnit,
    paddingVertical: 1,
  },
});
