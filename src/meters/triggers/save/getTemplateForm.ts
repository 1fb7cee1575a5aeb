import { toPickedTeam, toPickedUser } from "#/data/pickedEntities";
import { IWorkOrderPriority } from "#/data/schema.generated";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import type { AttachedProcedure, WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { showNumber } from "#/i18n/numbers";
import type { IWorkOrderTemplateFragment } from "#/meters/triggers/save/WorkOrderTemplateFragment.generated";
import { toProcedureForm } from "#/procedures/shared/formItems";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";

export const DEFAULT_WORK_ORDER_TEMPLATE_FORM: WorkOrderFormDraft = { priority: IWorkOrderPriority.None };

interface StoredProcedure extends Omit<FormTemplateForm, "formItems"> {
  rows: (Omit<FormItem, "localId"> & { meterId?: number | null })[];
}

/** The service keeps a procedure that was built for the trigger as the JSON that it got. Null if that is unreadable. */
function parseProcedure(json: string): AttachedProcedure | null {
  try {
    const { title, description, formTemplateId, rows }: StoredProcedure = JSON.parse(json);
    const formItems = rows.map(({ meterId, ...row }, index) => ({
      ...row,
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
