import { StyleSheet } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

export function NoWorkOrders() {
  const { t } = useTranslation();
  return (
    <ThemedText size="Normal" color="textSupporting" textAlign="center" style={styles.text}>
      {t("workOrders::noWorkOrderAssociated", useEntityLabels())}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ text: { padding: 3 * baseUnit } });
