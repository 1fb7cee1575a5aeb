import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import type { ScreenProps } from "#/layouts/screens";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { ThemedText } from "#/ui/text/ThemedText";
import { RepeatsBadge } from "#/workorders/details/view/RepeatsBadge";
import { useIsPriorityShown } from "#/workorders/shared/rows/useIsPriorityShown";
import { LabelBadge } from "#/workorders/shared/rows/LabelBadge";
import { WorkOrderOverdueBadge } from "#/workorders/shared/rows/WorkOrderOverdueBadge";
import { WorkOrderPriorityBadge } from "#/workorders/shared/rows/WorkOrderPriorityBadge";

/** All pills of a work order, at full length. */
export function WorkOrderTagsScreen({
  overdue,
  priority,
  recurrence,
  customTags,
}: ScreenProps["screens.workorder.tags"]) {
  const { t, labels } = useTexts();
  const showsPriority = useIsPriorityShown(priority);
  return (
    <FormScrollView>
      {(overdue || showsPriority) && (
        <Pills title={t("componentLabels.priority")}>
          {overdue && <WorkOrderOverdueBadge />}
          {priority && <WorkOrderPriorityBadge priority={priority} />}
        </Pills>
      )}
      {customTags.length > 0 && (
        <Pills title={labels.category}>
          {customTags.map(({ id, label }) => (
            <LabelBadge key={id} label={label} color={Colors.accent} borderColor={Colors.accent} />
          ))}
        </Pills>
      )}
      {recurrence && (
        <Pills title={t("workOrders::workOrderType", labels)}>
          <RepeatsBadge />
        </Pills>
      )}
    </FormScrollView>
  );
}

const Pills = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <ThemedText role="heading" aria-level={2} color="textDefault" size="Medium" weight="SemiBold">
      {title}
    </ThemedText>
    <View style={styles.pills}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: 1.5 * baseUnit,
    marginTop: baseUnit,
    padding: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  pills: { flexDirection: "row", flexWrap: "wrap", gap: baseUnit },
});
