import { whenAnswered } from "#/data/graphql/late/sendInTurn";
import { isUnfinished } from "#/data/store/createFormSlice";
import { store } from "#/data/store/store";

/** Names what was picked and counted for a work order until it is saved, and its saving. */
export const getPartsEditId = (workOrderId: number) => `parts-${workOrderId}`;

export const whenPartsSaved = (workOrderId: number) => whenAnswered(getPartsEditId(workOrderId));

export const hasUnsavedParts = (workOrderId: number): boolean =>
  isUnfinished(store.getState().otherForm[getPartsEditId(workOrderId)] ?? {});
