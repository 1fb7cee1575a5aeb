import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import type { ScreenProps } from "#/layouts/screens";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { openFromScreen } from "#/workorders/shared/form/openFromScreen";
import { useWorkOrderForm } from "#/workorders/shared/form/useWorkOrderForm";

/** Where an unfinished draft waits while a prepared one has its place. */
export const REPLACED_FORM_ID = `${NEW_FORM_ID}-replaced`;

/** Opens the form of a new work order filled with the draft. An unfinished one is offered again after it. */
export function useOpenPreparedWorkOrder(componentId: string) {
  const { form, onChangeForm } = useWorkOrderForm(NEW_FORM_ID);
  const replaced = useWorkOrderForm(REPLACED_FORM_ID);
  return (draft: WorkOrderFormDraft, onDone?: ScreenProps["screens.workorder.create"]["onDone"]): void => {
    // What was prepared itself, for a request or while another waits, can be prepared again.
    if (form && !form.workRequestId && !replaced.form) replaced.onChangeForm(form);
    onChangeForm(null);
    onChangeForm(draft);
    openFromScreen(componentId, getCreateWorkOrder({ skipDraftPopup: true, onDone }));
  };
}
