import type { PickedUser } from "#/data/pickedEntities";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { quoteString } from "#/i18n/quotes";
import type { WorkOrderDefaults } from "#/layouts/props/workOrders";

const withEntity = <Entity extends { id: number }>(list: Entity[] | null | undefined, entity: Entity) =>
  list?.some(({ id }) => id === entity.id) ? list : [...(list ?? []), entity];

/** What the screen that opens the form adds to the draft. */
export function getDefaultChanges(
  draft: WorkOrderFormDraft,
  defaults: WorkOrderDefaults,
  me?: PickedUser,
): WorkOrderFormDraft {
  const { location, asset, vendor, tag, part, assignees, form } = defaults;
  const { clientAttachments, thumbnailLocalId, customFieldValues, correctiveActionForId } = defaults;
  const parts = draft.parts ?? [];
  return {
    ...(location && { location }),
    ...(asset && { asset, location: asset.location }),
    ...(vendor && { vendors: withEntity(draft.vendors, vendor) }),
    ...(tag && { selectedTags: withEntity(draft.selectedTags, tag) }),
    ...(part && {
      parts: parts.some((row) => row.part.id === part.id) ? parts : [...parts, { part, quantityUsed: "1" }],
      title: `Use ${quoteString(part.name)}`,
      ...(me && { assignees: [me] }),
    }),
    ...(assignees && { assignees }),
    ...(form && { inputForm: form }),
    ...(clientAttachments && { clientAttachments }),
    ...(!!thumbnailLocalId && { thumbnailLocalId }),
    ...(customFieldValues && { customFieldValues }),
    correctiveActionForId,
  };
}
