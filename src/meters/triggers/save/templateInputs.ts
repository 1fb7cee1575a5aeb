import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { toWorkOrderFormInput } from "#/procedures/shared/rowInputs";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";
import { getCommonChanges } from "#/workorders/shared/form/getCommonChanges";
import { getWorkOrderPartsForGraphql } from "#/workorders/shared/form/workOrderParts";

const getIds = (entities?: readonly { id: number }[] | null) =>
  entities === undefined ? undefined : (entities ?? []).map(({ id }) => id);

/** Only the fields that the draft has. Null clears a field. */
export function getTemplateChanges(draft: WorkOrderFormDraft) {
  const { thumbnailId: _, ...common } = getCommonChanges(draft);
  const assignees = draft.assignees === undefined ? undefined : splitAssigneeIds(draft.assignees);
  return {
    ...common,
    assigneeIds: assignees?.userIds,
    teamIds: assignees?.teamIds,
    partsUsed: draft.parts === undefined ? undefined : getWorkOrderPartsForGraphql(draft.parts),
    tagIds: getIds(draft.selectedTags),
    vendorIds: getIds(draft.vendors),
  };
}

/** A new template needs every list, even an empty one. Null would make no sense: there is nothing to clear. */
export function getNewTemplate(values: WorkOrderFormDraft) {
  const lists = { assignees: [], parts: [], selectedTags: [], vendors: [], clientAttachments: [] };
  const template = getTemplateChanges({ ...lists, ...values });
  return {
    ...template,
    assetId: template.assetId ?? undefined,
    locationId: template.locationId ?? undefined,
    thumbnail: template.thumbnail ?? undefined,
  };
}

/** Sends the id of a procedure from the library, but the whole content of one from the builder. Null removes it. */
export function getProcedureChoice(inputForm: WorkOrderFormDraft["inputForm"]) {
  if (inputForm === undefined) return {};
  if (inputForm === null) return { procedure: null, procedureTemplateId: null };
  return inputForm.id
    ? { procedureTemplateId: inputForm.id }
    : { procedure: toWorkOrderFormInput(inputForm) };
}
