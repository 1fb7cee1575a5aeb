import type { IFormRowInput, IWorkOrderFormInput } from "#/data/schema.generated";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import { getLabelledChoices } from "#/procedures/shared/choices";

/** An item of a new procedure, as the service takes it. */
export const toRowInput = (item: FormItem): IFormRowInput => ({
  id: item.id,
  formTemplateRowId: item.formTemplateRowId,
  type: item.type,
  label: item.label,
  isDateAndTime: item.isDateAndTime,
  choices: getLabelledChoices(item.choices),
  attachment: item.attachment ? formatAttachmentForMutation(item.attachment) : null,
  meterId: item.meter?.id,
});

/** The procedure of a work order, as the service takes it. Items without a name are left out. */
export const toWorkOrderFormInput = ({
  formTemplateId,
  title,
  description,
  formItems = [],
}: FormTemplateForm): IWorkOrderFormInput => ({
  formTemplateId,
  title,
  description,
  rows: formItems
    .filter(({ label }) => label)
    .map((item) => ({ ...toRowInput(item), attachmentId: item.attachment?.id ?? null })),
});
