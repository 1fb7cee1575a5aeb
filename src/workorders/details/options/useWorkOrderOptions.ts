import { useApolloClient } from "@apollo/client/react";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { whenAdded } from "#/data/graphql/runSingleMutation";
import { useTexts } from "#/i18n/entityLabels";
import { getOnboardingWorkOrderShareLink } from "#/layouts/onboarding";
import {
  getCreateWorkOrder,
  getExportWorkOrderAsPDF,
  getSendWorkOrderAsEmail,
  getWorkOrderDetails,
} from "#/layouts/workOrders";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useRequiredFields } from "#/session/requiredFields";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { MaybeAction } from "#/ui/sheets/useActions";
import { useCorrectiveAction } from "#/workorders/details/correctiveActions/useCorrectiveAction";
import { getDueDateForCopy } from "#/workorders/details/options/getDueDateForCopy";
import { useArchiveWorkOrderAction } from "#/workorders/shared/data/details/useArchiveWorkOrderAction";
import { useCancelAction } from "#/workorders/details/options/useCancelAction";
import { useStopRepeatingAction } from "#/workorders/details/options/useStopRepeatingAction";
import { trackStopwatchEvent } from "#/workorders/shared/time/stopwatch/trackStopwatchEvent";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { getWorkOrderForm } from "#/workorders/shared/form/getWorkOrderForm";
import { whenProcedureSaved } from "#/workorders/shared/whenProcedureSaved";

/** What can be done with a work order besides working on it. Offline, only its stopwatch can be started. */
export function useWorkOrderOptions(
  componentId: string,
  workOrder: DetailedWorkOrder,
  isOffline: boolean,
  timer: WorkOrderTimer,
): MaybeAction[] {
  const { t, labels } = useTexts();
  const { vendorModuleEnabled } = useOrganizationFlags();
  const { cancelWorkOrder } = useOrganizationExperimentals();
  const { workOrders, inviteLinks } = useOrganizationPermissions();
  const requiresDueDate = useRequiredFields().workOrder.includes("dueDate");
  const correctiveAction = useCorrectiveAction(componentId, workOrder);
  const stopRepeating = useStopRepeatingAction(componentId, workOrder);
  const cancel = useCancelAction(workOrder, timer);
  const archive = useArchiveWorkOrderAction(workOrder);
  const client = useApolloClient();
  const copying = useSubmission({ locksScreen: true });

  const { id: workOrderId, last } = workOrder;
  const isDone = workOrder.status === IWorkOrderStatus.Done;
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  async function copy() {
    Analytics.trackEvent("WorkOrderDetails::Copy");
    if (workOrder.form) await whenProcedureSaved(workOrder.form.id);
    await whenAdded(workOrderId);
    // What was saved last is in the cache before it is on the screen.
    const saved = client.readQuery({ query: WorkOrderDetailsDocument, variables: { id: workOrderId } });
    const copied = getWorkOrderForm(saved?.workOrder ?? workOrder);
    const draft = {
      ...copied,
      status: IWorkOrderStatus.Open,
      dueDate: getDueDateForCopy(copied.dueDate, { isDone, requiresDueDate }),
      requester: workOrders?.selectRequester ? copied.requester : null,
    };
    await navigation.push(componentId, getCreateWorkOrder({ draft, formId: `copy-of-${workOrderId}` }));
  }

  const startTimer = timer.isAvailable &&
    !timer.isActive &&
    !isDone && {
      text: t("work-orders-details::actions.startTimer"),
      onPress() {
        timer.start();
        trackStopwatchEvent({ type: "Start", source: "WorkOrderDetailsActionSheet" });
      },
    };
  if (isOffline) return [startTimer];

  return [
    last && {
      text: t("work-orders-details::actions.goToMostRecent"),
      onPress() {
        Analytics.trackEvent("WorkOrderDetails::GoToMostRecent");
        open(getWorkOrderDetails(last.id));
      },
    },
    workOrder.canEdit && workOrder.recurrence && stopRepeating,
    startTimer,
    workOrders?.create && {
      text: t("work-orders-details::actions.copyToNew", labels),
      onPress: () => void copying.submit(copy),
    },
    isDone &&
      correctiveAction.isOffered && {
        text: t("work-orders-details::actions.createCorrectiveAction"),
        onPress: correctiveAction.startByHand,
      },
    workOrder.canDownload && {
      text: t("actions.exportPdf"),
      onPress: () => open(getExportWorkOrderAsPDF(workOrderId)),
    },
    inviteLinks?.create &&
      !workOrder.statusVariant && {
        text: t("workOrders::actions.shareWorkOrderLink", labels),
        onPress: () => open(getOnboardingWorkOrderShareLink({ workOrderId, isOnboarding: false })),
      },
    vendorModuleEnabled &&
      workOrder.canEmail && {
        text: t("actions.emailToVendors", labels),
        onPress: () =>
          open(
            getSendWorkOrderAsEmail({
              workOrderId,
              defaultVendors: workOrder.vendors.map(({ id }) => id),
            }),
          ),
      },
    workOrder.canCancel && cancelWorkOrder && cancel,
    workOrder.canArchive && archive,
  ];
}
