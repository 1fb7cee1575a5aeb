/*
 * Gives a form its stored draft, with defaults laid under it for display. Changes go to the store
 * alone, so the defaults are worked out again on each render.
 */
import type { PickedAsset, PickedLocation, PickedUser } from "#/data/pickedEntities";
import { useStoredWorkOrderForm, type WorkOrderFormDraft } from "#/data/store/workOrderForm";

interface Defaults {
  assignee?: PickedUser;
  asset?: PickedAsset;
  location?: PickedLocation;
}

export function withDefaults(
  stored: WorkOrderFormDraft | undefined,
  { assignee, asset, location }: Defaults,
): WorkOrderFormDraft | undefined {
  // An emptied assignee list still counts as set, so a removed default assignee doesn't return.
  const added = {
    ...(assignee && !stored?.assignees && { assignees: [assignee] }),
    ...(asset && !stored?.asset && { asset }),
    ...(location && !stored?.location && { location }),
  };
  const hasAdded = Object.keys(added).length > 0;
  const isDefault = stored ? Object.keys(stored).length === 0 : hasAdded;
  // The mark tells a form showing only defaults from one somebody has filled in.
  if (isDefault) return { ...added, isDefault };
  // Stored values win: an asset cleared to null stays null although a default was added.
  return hasAdded ? { ...added, ...stored } : stored;
}

/** The draft of a work order. Its defaults are shown, never stored: an untouched form leaves nothing to resume. */
export function useWorkOrderForm(formId: string, hasDefaults = false, defaults: Defaults = {}) {
  const { form, onChangeForm } = useStoredWorkOrderForm(formId);
  return { form: hasDefaults ? withDefaults(form, defaults) : form, onChangeForm };
}
