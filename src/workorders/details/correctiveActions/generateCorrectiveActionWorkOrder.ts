import { toPickedTeam, toPickedUser } from "#/data/pickedEntities";
import { IFormRowType } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { formatAttachmentToClientResult } from "#/data/upload/attachments";
import { transformServerAttachmentToClientAttachment } from "#/ui/attachments/clientAttachments";
import type { ICorrectiveActionFragment } from "#/workorders/details/correctiveActions/CorrectiveActionFragment.generated";

type Draft = NonNullable<ICorrectiveActionFragment["correctiveActionDraft"]>;

/** By the id of the inspected step. The heading may be all that says which machine of a round has failed. */
type StepNames = ReadonlyMap<number | null | undefined, string>;

const toProcedure = (
  { title, description, rows }: NonNullable<Draft["procedureDraft"]>,
  names: StepNames,
) => ({
  title: title ?? "",
  description: description ?? "",
  formItems: (rows ?? []).map((row) => ({
    localId: String(row.id),
    type: row.type ?? IFormRowType.RadioStandardTest,
    label: names.get(row.id) ?? row.label ?? "",
    attachment: row.attachment && formatAttachmentToClientResult(row.attachment),
    isDateAndTime: row.isDateAndTime,
    // The draft knows a meter by its id alone, and only that is sent.
    meter: row.meterId ? { id: row.meterId, name: "", unit: "" } : null,
  })),
});

function toFields({
  thumbnail,
  dueDate,
  ...draft
}: NonNullable<Draft["workOrderDraft"]>): WorkOrderFormDraft {
  const others = (draft.clientAttachments ?? []).filter(({ id }) => id !== thumbnail?.id);
  const clientAttachments = [...(thumbnail ? [thumbnail] : []), ...others].map(
    transformServerAttachmentToClientAttachment,
  );
  return {
    title: draft.title ?? "",
    description: draft.description ?? "",
    priority: draft.priority ?? undefined,
    asset: draft.asset,
    location: draft.location,
    selectedTags: draft.selectedTags,
    vendors: draft.vendors,
    assignees: [...(draft.assignees ?? []).map(toPickedUser), ...(draft.teams ?? []).map(toPickedTeam)],
    clientAttachments,
    thumbnailLocalId: thumbnail ? clientAttachments[0]?.localId : undefined,
    dueDate: dueDate
      ? { date: dueDate.date || new Date().toISOString(), isFullDay: dueDate.isFullDay }
      : null,
  };
}

/** What the service proposes, as the form of a new work order holds it. */
export const generateCorrectiveActionWorkOrder = (
  { workOrderDraft, procedureDraft, correctiveActionForId }: Draft,
  names: StepNames,
): WorkOrderFormDraft => ({
  ...(workOrderDraft && toFields(workOrderDraft)),
  inputForm: procedureDraft && toProcedure(procedureDraft, names),
  correctiveActionForId: correctiveActionForId ?? undefined,
});
