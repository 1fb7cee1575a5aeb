import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { getFormKey } from "#/data/store/createFormSlice";
import { workOrderForm } from "#/data/store/workOrderForm";
import { useTexts } from "#/i18n/entityLabels";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { Analytics } from "#/outside/Analytics";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { Action } from "#/ui/sheets/useActions";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

const EVENT = "WorkOrderDetails::RemoveRecurrence";

/** Stops the repetition. That can only be done on the latest occurrence: on others the person is led there. */
export function useStopRepeatingAction(
  componentId: string,
  { id: workOrderId, last }: DetailedWorkOrder,
): Action {
  const { t, labels } = useTexts();
  const edit = useEditWorkOrderMutation();
  const { submit } = useSubmission();

  async function removeRecurrence() {
    Analytics.trackEvent(EVENT, { isLast: true });
    const variables = { input: { workOrderId, workOrder: { recurrence: null } } };
    // Another schedule may be on its way from the form.
    const change = sendInTurn(getFormKey(workOrderForm, workOrderId), (context) =>
      edit({ variables, context }),
    );
    await runSingleMutation(change, { addsTo: workOrderId });
  }

  function offerMostRecent(lastId: number) {
    const answer = (wentToMostRecent: boolean) => {
      Analytics.trackEvent(EVENT, { isLast: false, wentToMostRecent });
      if (wentToMostRecent) void navigation.push(componentId, getWorkOrderDetails(lastId));
    };
    showAlert(
      t("work-orders-details::alerts.goToMostRecent"),
      t("work-orders-details::alerts.notMostRecent", labels),
      [
        { text: t("actions.no"), style: "cancel", onPress: () => answer(false) },
        { text: t("actions.yes"), onPress: () => answer(true) },
      ],
    );
  }

  return {
    text: t("work-orders-details::actions.stopRepeating"),
    onPress: () => (last ? offerMostRecent(last.id) : void submit(removeRecurrence)),
  };
}
