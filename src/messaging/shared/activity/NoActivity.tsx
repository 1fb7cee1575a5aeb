/*
 * Says that there is no activity. It takes no props, so the list in the full stream can use the
 * component itself for its empty state.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

export function NoActivity() {
  const { t } = useTranslation();
  return (
    <ThemedText color="textSupporting" size="Small" textAlign="center" style={styles.text}>
      {t("activity-stream::noActionPerformed")}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ text: { padding: 4 * baseUnit } });
