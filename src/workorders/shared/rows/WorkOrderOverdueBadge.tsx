import { StyleSheet, View } from "react-native";
import type { DueDate } from "#/i18n/dueDates";
import { useTranslation } from "#/i18n/i18n";
import { LocalizedDueDate } from "#/i18n/shownDates/localizedDates";
import { Colors } from "#/theme/Colors";
import { ClockIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Shown in place of "Overdue". */
  dueDate?: DueDate;
}

export function WorkOrderOverdueBadge({ dueDate }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.badge}>
      <ClockIcon size={14} fill={Colors.error} />
      <ThemedText size="VerySmall" color="error" numberOfLines={1}>
        {dueDate ? <LocalizedDueDate dueDate={dueDate} /> : t("workOrders::overdue")}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 4 },
});
