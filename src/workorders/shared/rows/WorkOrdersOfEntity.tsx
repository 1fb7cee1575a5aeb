import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import { WorkOrderHistoryList } from "#/workorders/shared/rows/WorkOrderHistoryList";
import type { ListedWorkOrder } from "#/workorders/shared/rows/WorkOrderListRow";

interface Props {
  componentId: string;
  entity: { workOrders?: { data: readonly ListedWorkOrder[] } | null };
  onFetchMore?: FetchMore;
}

/** The second tab of an asset, a location, a vendor or a category. */
export function WorkOrdersOfEntity({ componentId, entity, onFetchMore }: Props) {
  const { t, i18n } = useTranslation();
  return (
    <WorkOrderHistoryList
      title={t("mostRecentFirst", { context: getGenderContextForEntityLabel(i18n, "workOrder") })}
      workOrders={entity.workOrders?.data}
      onFetchMore={onFetchMore}
      onGoToWorkOrder={(id) => void navigation.push(componentId, getWorkOrderDetails(id))}
    />
  );
}
