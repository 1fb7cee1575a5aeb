import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation, whenAdded } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getNameAndPlace } from "#/data/pickedEntities";
import { useTexts } from "#/i18n/entityLabels";
import { addStatusToCopy } from "#/offline/shared/addStatusToCopy";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { Action } from "#/ui/sheets/useActions";
import { CancelWorkOrderDocument } from "#/workorders/details/options/CancelWorkOrder.generated";
import { getUnsaved } from "#/workorders/shared/getUnsaved";
import { whenPartsSaved } from "#/workorders/shared/partsEdit";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/** Ends a work order without doing it. If it repeats, only this occurrence is skipped. */
export function useCancelAction(workOrder: DetailedWorkOrder, timer: WorkOrderTimer): Action {
  const { id: workOrderId, title: name, recurrence } = workOrder;
  const { t, labels } = useTexts();
  const [mutate] = useZLMutation(CancelWorkOrderDocument);
  const { submit } = useSubmission({ locksScreen: true });
  const hasLeft = useHasLeft();
  const text = `${t(recurrence ? "actions.skip" : "actions.cancel")} ${labels.workOrder}`;
  const question = t(recurrence ? "workOrders::permanentSkipPrompt" : "workOrders::permanentCancelPrompt", {
    workOrderName: getNameAndPlace({ ...workOrder, name }),
  });

  async function cancel() {
    // Afterwards the work order takes no more time.
    if (!(await timer.stop())) return;
    Analytics.trackMutation("cancelWorkOrder");
    const organizationId = getCurrentOrganizationId() ?? 0;
    // After the status that was chosen just before, which would open the work order again.
    const change = sendInTurn(`WorkOrder:${workOrderId}/`, (context) =>
      mutate({ variables: { workOrderId }, context }),
    );
    await runSingleMutation(change, {
      onSuccess: ({ workOrder }) => workOrder && void addStatusToCopy(organizationId, workOrder),
    });
  }

  async function ask() {
    // Asked last: a canceled work order takes no more parts, costs or time.
    await whenPartsSaved(workOrderId);
    // What has failed was told. The person may look at something else by now.
    if (!(await whenAdded(workOrderId)) || hasLeft()) return;
    const unsaved = getUnsaved(workOrder).map((title) => `${title}: ${t("notSavedYet")}`);
    showAlert(t("titles.confirm"), [...unsaved, question].join("\n"), [
      { text: t("actions.back"), style: "cancel" },
      { text, style: "destructive", onPress: () => void submit(cancel) },
    ]);
  }

  return { text, onPress: () => void submit(ask) };
}
