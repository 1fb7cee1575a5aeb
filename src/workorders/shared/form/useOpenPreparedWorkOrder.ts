import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { useWorkOrderForm, type WorkOrderFormDraft } from "#/data/store/workOrderForm";
import type { ScreenProps } from "#/layouts/screens";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { openFromScreen } from "#/workorders/shared/form/openFromScreen";

/** Holds an unfinished draft while a prepared one takes its place in the form. */
export const REPLACED_FORM_ID = `${NEW_FORM_ID}-replaced`;

/** Opens the form of a new work order with the given draft. An unfinished one is kept, and offered again afterwards. */
export function useOpenPreparedWorkOrder(componentId: string) {
  const { form, onChangeForm } = useWorkOrderForm(NEW_FORM_ID);
  const replaced = useWorkOrderForm(REPLACED_FORM_ID);
  return (draft: WorkOrderFormDraft, onDone?: ScreenProps["screens.workorder.create"]["onDone"]): void => {
    // A draft that was itself prepared, for a request or while an unfinished one waits, isn't kept: it can be prepared
    // again.
    if (form && !form.workRequestId && !replaced.form) replaced.onChangeForm(form);
    onChangeForm(null);
    onChangeForm(draft);
    openFromScreen(componentId, getCreateWorkOrder({ skipDraftPopup: true, onDone }));
  };
}
