import { toPickedTeam, toPickedUser } from "#/data/pickedEntities";
import { IWorkOrderPriority } from "#/data/schema.generated";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import type { AttachedProcedure, WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { getImageDimWithDefault } from "#/data/upload/imageDimensions";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { UploadResult } from "#/data/upload/UploadResult";
import { showNumber } from "#/i18n/numbers";
import type { IWorkOrderTemplateFragment } from "#/meters/triggers/save/WorkOrderTemplateFragment.generated";
import { toProcedureForm } from "#/procedures/shared/formItems";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";

export const DEFAULT_WORK_ORDER_TEMPLATE_FORM: WorkOrderFormDraft = { priority: IWorkOrderPriority.None };

/** The service got neither the picture's size nor the address at which it can be resized. */
const toPreview = (file: UploadResult): UploadResult =>
  isImageMime(file.mimeType)
    ? {
        ...file,
        resizableUrl: file.originalUrl,
        width: getImageDimWithDefault(file.width),
        height: getImageDimWithDefault(file.height),
      }
    : file;

interface StoredProcedure extends Omit<FormTemplateForm, "formItems"> {
  rows: (Omit<FormItem, "localId"> & { meterId?: number | null })[];
}

/** The service keeps a procedure that was built for the trigger as the JSON that it got. Null if that is unreadable. */
function parseProcedure(json: string): AttachedProcedure | null {
  try {
    const { title, description, formTemplateId, rows }: StoredProcedure = JSON.parse(json);
    const formItems = rows.map(({ meterId, ...row }, index) => ({
      ...row,
      attachment: row.attachment && toPreview(row.attachment),
      localId: `template:${row.formTemplateRowId ?? `row-${index}`}`,
      // If only the meter's id is known, it must survive the edit all the same.
      meter: row.meter ?? (meterId ? { id: meterId, name: `#${meterId}` } : null),
    }));
    return { title, description, formTemplateId, formItems };
  } catch {
    return null;
  }
}

function getProcedure({ procedure, procedureTemplate }: IWorkOrderTemplateFragment) {
  if (procedure) return parseProcedure(procedure);
  return procedureTemplate ? { ...toProcedureForm(procedureTemplate), id: procedureTemplate.id } : null;
}

/** The values with which an edit of a trigger's work order starts. */
export const getTemplateForm = (template: IWorkOrderTemplateFragment): WorkOrderFormDraft => ({
  title: template.title,
  description: template.description ?? "",
  priority: template.priority ?? IWorkOrderPriority.None,
  asset: template.asset ?? null,
  location: template.location ?? null,
  assignees: [...template.teams.map(toPickedTeam), ...template.assignees.map(toPickedUser)],
  selectedTags: template.tags,
  vendors: template.vendors,
  parts: template.partsUsed.map(({ partId, name, quantityUsed }) => ({
    part: { __typename: "Part", id: partId, name: name ?? "" },
    quantityUsed: showNumber(quantityUsed),
  })),
  inputForm: getProcedure(template),
  ...getThumbnailLocalIdAndClientAttachmentsForEdit(template),
});

/** The procedure is one value to the service, which replaces it whole. */
export const joinProcedure = ({ inputForm }: WorkOrderFormDraft) => ({
  procedure: [
    inputForm?.title,
    inputForm?.description,
    ...(inputForm?.formItems ?? []).flatMap(({ label, choices }) => [
      label,
      ...(choices ?? []).map((choice) => choice.label),
    ]),
  ].join("\n"),
});
