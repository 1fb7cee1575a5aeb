import { equal } from "@wry/equality";
import { whenAnswered } from "#/data/graphql/late/sendInTurn";
import { store } from "#/data/store/store";
import type { PartRowDraft } from "#/data/store/workOrderForm";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { getWorkOrderFormParts, getWorkOrderPartsForGraphql } from "#/workorders/shared/form/workOrderParts";

/** Names what was picked and counted for a work order until it is saved, and its saving. */
export const getPartsEditId = (workOrderId: number) => `parts-${workOrderId}`;

export const whenPartsSaved = (workOrderId: number) => whenAnswered(getPartsEditId(workOrderId));

/** Not where they have arrived though no answer came. More that were added meanwhile have a draft of their own. */
export function hasUnsavedParts({ id, parts }: Pick<DetailedWorkOrder, "id" | "parts">): boolean {
  const stored = getWorkOrderPartsForGraphql(getWorkOrderFormParts(parts));
  return Object.entries(store.getState().otherForm).some(([draftId, edit]) => {
    const rows: PartRowDraft[] | undefined = Reflect.get(edit, "rows");
    const isOfThis = `${draftId}-`.startsWith(`${getPartsEditId(id)}-`);
    return isOfThis && !!rows && !equal(getWorkOrderPartsForGraphql(rows), stored);
  });
}
