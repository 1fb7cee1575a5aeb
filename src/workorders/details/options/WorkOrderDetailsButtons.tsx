import { useTranslation } from "#/i18n/i18n";
import { getEditWorkOrder } from "#/layouts/workOrders";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useWorkOrderOptions } from "#/workorders/details/options/useWorkOrderOptions";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";
import type { LoadedWorkOrder } from "#/workorders/details/WorkOrderLoader";

interface Props extends LoadedWorkOrder {
  show: boolean;
  timer: WorkOrderTimer;
}

/** "Edit" and the options, in the top bar. */
export function WorkOrderDetailsButtons({ componentId, workOrder, isOffline, show, timer }: Props) {
  const { t } = useTranslation();
  const { isRequester } = useAuthUserRole();
  const { workOrders, users } = useOrganizationPermissions();
  const options = useWorkOrderOptions(componentId, workOrder, isOffline, timer);
  const hasOptions =
    workOrder.canArchive || workOrder.canDownload || workOrders?.create || (!isRequester && users?.invite);
  return (
    <DetailsButtons
      componentId={componentId}
      editButtonId="GoToWorkOrderEdit"
      canEdit={show && !isOffline && workOrder.canEdit}
      getEditLayout={() => getEditWorkOrder(workOrder.id)}
      options={options}
      showsOptions={show && !!hasOptions}
      optionsTitle={isOffline ? t("work-orders-details::offlineActionsMessage") : undefined}
    />
  );
}
