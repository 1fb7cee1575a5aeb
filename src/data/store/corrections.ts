import type { FormSlice } from "#/data/store/createFormSlice";
import { store } from "#/data/store/store";

/** Of the draft in which a work order's time or cost entry is corrected. */
export const getCorrectionId = (workOrderId: number | undefined, entryId: number): string =>
  `${workOrderId}-edit-${entryId}`;

/** For an entry that is deleted: "Done" would ask about its correction for ever. */
export function forgetCorrection<Draft extends object>(
  slice: FormSlice<Draft>,
  workOrderId: number,
  entryId: number,
): void {
  store.dispatch(slice.update({ id: getCorrectionId(workOrderId, entryId), form: null }));
}
