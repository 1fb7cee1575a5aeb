import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import type { ScreenProps } from "#/layouts/screens";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { openFromScreen } from "#/workorders/shared/form/openFromScreen";
import { useWorkOrderForm } from "#/workorders/shared/form/useWorkOrderForm";

/** Opens the form of a new work order filled with the draft, which replaces an unfinished one. */
export function useOpenPreparedWorkOrder(componentId: string) {
  const { onChangeForm } = useWorkOrderForm(NEW_FORM_ID);
  return (draft: WorkOrderFormDraft, onDone?: ScreenProps["screens.workorder.create"]["onDone"]): void => {
    onChangeForm(null);
    onChangeForm(draft);
    openFromScreen(componentId, getCreateWorkOrder({ skipDraftPopup: true, onDone }));
  };
}
