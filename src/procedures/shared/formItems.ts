import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { FormItem, FormTemplateForm, ProcedureChoice } from "#/data/store/formTemplateForm";
import { formatAttachmentToClientResult } from "#/data/upload/attachments";
import { getLabelledChoices } from "#/procedures/shared/choices";

/** What rows of templates and of work orders have in common. */
export interface SavedRow extends Pick<FormItem, "type" | "label" | "isDateAndTime" | "meter"> {
  id: number;
  choices?: ProcedureChoice[] | null;
  attachment?: IAttachmentFragment | null;
}

export const makeTemplateFormItemId = (milliseconds: number): string => `local:${milliseconds}`;

export const toFormItem = (row: SavedRow, localId: string): FormItem => ({
  localId,
  type: row.type,
  label: row.label,
  isDateAndTime: row.isDateAndTime,
  choices: getLabelledChoices(row.choices),
  meter: row.meter,
  attachment: row.attachment ? formatAttachmentToClientResult(row.attachment) : null,
  attachmentProgress: null,
});

/** A template's row as an item of a work order's procedure. */
const toTemplateCopyItem = (row: SavedRow): FormItem => ({
  ...toFormItem(row, `template:${row.id}`),
  formTemplateRowId: row.id,
});

/** A template as the procedure of a work order's form. */
export const toProcedureForm = (template: {
  id: number;
  title: string;
  description?: { text?: string | null } | null;
  rows: readonly SavedRow[];
}): FormTemplateForm => ({
  title: template.title,
  description: template.description?.text,
  formItems: template.rows.map(toTemplateCopyItem),
  formTemplateId: template.id,
});
