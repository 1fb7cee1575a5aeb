import { useTexts } from "#/i18n/entityLabels";
import { WorkOrderInboxImage } from "#/ui/illustrations/workOrderImages";
import { EmptyListRow } from "#/workorders/shared/rows/EmptyListRow";

interface Props {
  /** The person has none, or a search or a filter lets none through. */
  emptyType: "OWN" | "FILTER";
}

export function EmptyWorkOrders({ emptyType }: Props) {
  const { t, labels } = useTexts();
  const words = {
    ...labels,
    workOrder: labels.workOrder.toLowerCase(),
    workOrders: labels.workOrders.toLowerCase(),
  };
  return emptyType === "OWN" ? (
    <EmptyListRow icon={WorkOrderInboxImage} text={t("work-orders-list::emptyOwnWorkOrders", words)} />
  ) : (
    <EmptyListRow text={t("work-orders-list::emptyFilterState", words)} />
  );
}
