import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Chevron } from "#/ui/rows/Chevron";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";
import { Touchable } from "#/ui/controls/Touchable";
import { NoWorkOrders } from "#/workorders/shared/rows/NoWorkOrders";
import { type ListedWorkOrder, WorkOrderListRow } from "#/workorders/shared/rows/WorkOrderListRow";

interface Props {
  workOrders?: readonly ListedWorkOrder[] | null;
  hasMore: boolean;
  onGoToWorkOrder: (id: number) => void;
  onGoToWorkOrderList: () => void;
}

/** The first few work orders of a person, and the way to the others. */
export function WorkOrderHistoryPreview({
  workOrders,
  hasMore,
  onGoToWorkOrder,
  onGoToWorkOrderList,
}: Props) {
  const { t } = useTranslation();
  if (!workOrders?.length) return <NoWorkOrders />;
  return (
    <View>
      {workOrders.map((workOrder) => (
        <WorkOrderListRow
          key={workOrder.id}
          workOrder={workOrder}
          onNavigate={() => onGoToWorkOrder(workOrder.id)}
        />
      ))}
      {hasMore && (
        <Touchable onPress={onGoToWorkOrderList} style={styles.more}>
          <ThemedText color="textEmphasis" size="Small">
            {t("actions.showMore")}
          </ThemedText>
          <Chevron fill={Colors.accent} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  more: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit,
    minHeight: 44,
  },
});
