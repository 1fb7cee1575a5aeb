/*
 * Turns the draft of a new work order into the input of the create mutation, and reduces such an
 * input to counts and flags for analytics. Picked entities shrink to their ids, and the start is
 * worked out from the due date and an offset in hours. The second function takes the result of the
 * first, so a caller can report the very input that it sent.
 */
import { type ICreateWorkOrderInput, ITutorialPlatform } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { toWorkOrderFormInput } from "#/procedures/shared/rowInputs";
import { getThumbnailAndAttachmentsForCreateWithExistingIds } from "#/ui/attachments/attachmentsForMutation";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";
import { getStartDate } from "#/workorders/shared/form/schedule/startOffsets";
import { getWorkOrderPartsForGraphql } from "#/workorders/shared/form/workOrderParts";

/** What the draft lacks is left to the service's defaults. */
export function getCreateInput(draft: WorkOrderFormDraft, organizationId?: number) {
  // `customFieldValues` gets no default: an untouched draft sends `undefined` for it, not an empty
  // list.
  const {
    dueDate,
    customFieldValues,
    inputForm,
    workRequestId,
    clientAttachments = [],
    thumbnailLocalId,
  } = draft;
  // A user and a team may have the same id, so they must be told apart before only ids are left.
  const { userIds, teamIds } = splitAssigneeIds(draft.assignees);
  // Custom fields without a value are dropped: `{ 7: "", 8: "x" }` sends only field 8, its key
  // turned back into a number. A requester is sent only if there is no request. `satisfies` checks
  // the shape but keeps the narrower inferred type, which lets `describeCreateInput` read the
  // lists without checking that they exist.
  return {
    organizationId,
    workOrder: {
      title: draft.title ?? "",
      description: draft.description,
      status: draft.status,
      priority: draft.priority,
      assetId: draft.asset?.id,
      locationId: draft.location?.id,
      dueDate: dueDate?.date ? { date: dueDate.date, isFullDay: dueDate.isFullDay } : null,
      startDate: getStartDate(dueDate?.date, draft.startHoursFromDueDate),
      recurrence: draft.recurrence,
      assigneeIds: userIds,
      teamIds,
      selectedTagIds: (draft.selectedTags ?? []).map(({ id }) => id),
      vendorIds: (draft.vendors ?? []).map(({ id }) => id),
      partsUsed: getWorkOrderPartsForGraphql(draft.parts),
      customFieldValues:
        customFieldValues &&
        Object.entries(customFieldValues).flatMap(([id, value]) =>
          value ? { workOrderFieldId: Number(id), value } : [],
        ),
      ...getThumbnailAndAttachmentsForCreateWithExistingIds({ clientAttachments, thumbnailLocalId }),
    },
    workOrderForm: inputForm ? toWorkOrderFormInput(inputForm) : undefined,
    workRequestId,
    requesterId: workRequestId ? undefined : draft.requester?.id,
    saveFormAsTemplate: draft.saveFormAsTemplate,
    correctiveActionForId: draft.correctiveActionForId,
    platform: ITutorialPlatform.Native,
  } satisfies ICreateWorkOrderInput;
}

/** For analytics: which fields were used, never what they hold. */
export const describeCreateInput = ({ workOrder, ...input }: ReturnType<typeof getCreateInput>) => ({
  assigneeCount: workOrder.assigneeIds.length,
  attachmentCount: workOrder.attachments.length + workOrder.attachmentIds.length,
  customFieldValueCount: workOrder.customFieldValues?.length ?? 0,
  fromRequest: !!input.workRequestId,
  hasRequest: !!input.workRequestId,
  hasAsset: !!workOrder.assetId,
  hasLocation: !!workOrder.locationId,
  hasDescription: !!workOrder.description,
  hasCustomRequester: !!input.requesterId,
  hasDueDate: !!workOrder.dueDate,
  hasForm: !!input.workOrderForm,
  hasStartDate: !!workOrder.startDate,
  hasThumbnail: !!workOrder.thumbnail || !!workOrder.thumbnailId,
  priority: workOrder.priority,
  recurrenceType: workOrder.recurrence?.type ?? false,
  saveFormAsTemplate: input.saveFormAsTemplate,
  tagCount: workOrder.selectedTagIds.length,
  vendorCount: workOrder.vendorIds.length,
});
