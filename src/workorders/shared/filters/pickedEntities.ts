/*
 * Translates between a Selection and the ids of an entity picker, where two reserved ids stand for
 * all and for none.
 */
import { MultiListPickerStandardOptions } from "#/ui/pickers/pickedValues";
import { ALL, makeSelection, NONE, type Selection } from "#/workorders/shared/filters/filterSelections";

const { ALL: ALL_ID, NONE: NONE_ID } = MultiListPickerStandardOptions;

/** What an entity picker shows as picked. */
export function getPickedIds(selection: Selection): number[] {
  if (selection.all) return [ALL_ID];
  return selection.none ? [NONE_ID] : Object.keys(selection).map(Number);
}

/** What an entity picker gave back. */
export function getSelectionFromPicked(picked: readonly { id: number }[]): Selection {
  const ids = picked.map(({ id }) => id);
  // Nothing picked means no filter, and ALL_ID outweighs both NONE_ID and real ids in the same
  // pick.
  if (ids.length === 0 || ids.includes(ALL_ID)) return ALL;
  return ids.includes(NONE_ID) ? NONE : makeSelection(ids);
}
