/*
 * Builds the starting draft from whatever the opening screen knows; defaults that are absent add
 * no keys.
 */
import type { PickedUser } from "#/data/pickedEntities";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { quoteString } from "#/i18n/quotes";
import type { WorkOrderDefaults } from "#/layouts/props/workOrders";

/** What a new work order begins with, given the screen that opens its form. */
export function getNewWorkOrder(
  { location, asset, vendor, tag, part, form, assignees, ...others }: WorkOrderDefaults,
  me?: PickedUser,
): WorkOrderFormDraft {
  // Later entries win: an asset's location replaces a given one, even if the asset has none, and
  // given assignees replace the person set for a part.
  return {
    ...(location && { location }),
    ...(asset && { asset, location: asset.location }),
    ...(vendor && { vendors: [vendor] }),
    ...(tag && { selectedTags: [tag] }),
    ...(part && {
      parts: [{ part, quantityUsed: "1" }],
      title: `Use ${quoteString(part.name)}`,
      ...(me && { assignees: [me] }),
    }),
    ...(form && { inputForm: form }),
    ...(assignees && { assignees }),
    ...others,
  };
}
