import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Chevron } from "#/ui/Chevron";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";
import { ThemedText } from "#/ui/ThemedText";
import { Touchable } from "#/ui/Touchable";
import { NoWorkOrders } from "#/workorders/shared/NoWorkOrders";
import { type ListedWorkOrder, WorkOrderListRow } from "#/workorders/shared/WorkOrderListRow";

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
          <Chevron style={styles.chevron} />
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
    gap: Dimensions.baseUnit,
    minHeight: 44,
  },
  chevron: { tintColor: Colors.accent },
});
