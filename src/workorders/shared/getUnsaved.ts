import { IUserMessageParentType } from "#/data/schema.generated";
import { hasUnsavedDraft, takenDrafts } from "#/data/store/createFormSlice";
import { hasContent } from "#/data/store/messageInput";
import { isOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { workOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import { workOrderForm } from "#/data/store/workOrderForm";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { hasUnsavedParts } from "#/workorders/shared/partsEdit";

/** What couldn't be saved: once the work order is done, or handed over, a technician can't enter it any more. */
export function getUnsaved(
  workOrder: Pick<DetailedWorkOrder, "id" | "parts">,
  { isHandedOver = false } = {},
): string[] {
  const state = store.getState();
  // Without a line, what is being saved may well fail.
  const known = isOffline(state) ? {} : { beingSaved: takenDrafts };
  const hasDraft = ({ name }: { name: string }) => hasUnsavedDraft(state, [name], workOrder.id, known);
  const comment = state.messageInput[getUserMessageFormId(workOrder.id, IUserMessageParentType.WorkOrder)];
  return [
    hasUnsavedParts(workOrder) && getLabels().parts,
    hasDraft(workOrderTimeForm) && i18n.t("componentLabels.time"),
    hasDraft(workOrderExpenditureForm) && i18n.t("titles.otherCosts"),
    // The form is what hands it over; one that is done still takes comments.
    isHandedOver
      ? hasContent(comment ?? {}) && i18n.t("titles.comments")
      : hasDraft(workOrderForm) && i18n.t("titles.details"),
  ].filter((title) => title !== false);
}
