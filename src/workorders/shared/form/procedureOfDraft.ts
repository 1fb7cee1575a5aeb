import { IFormRowType, type IWorkOrderFormInput } from "#/data/schema.generated";
import type { AttachedProcedure } from "#/data/store/workOrderForm";
import { formatAttachmentForMutation } from "#/data/upload/attachments";

type MaybeProcedure = Partial<Pick<AttachedProcedure, "formItems">> | null | undefined;

export const countMissingMeters = (procedure: MaybeProcedure): number =>
  procedure?.formItems?.filter(({ type, meter }) => type === IFormRowType.Meter && !meter).length ?? 0;

export const checkIfTemplateContainsFormItemsWithoutSelectedMeter = (procedure: MaybeProcedure): boolean =>
  countMissingMeters(procedure) > 0;

/** What the service takes of a procedure: fields and choices without a label are left out. */
export const getWorkOrderFormInput = ({
  formTemplateId,
  title,
  description,
  formItems,
}: AttachedProcedure): IWorkOrderFormInput => ({
  formTemplateId,
  title,
  description,
  rows: formItems
    .filter(({ label }) => label)
    .map(({ formTemplateRowId, type, label, isDateAndTime, attachment, choices, meter }) => ({
      formTemplateRowId,
      type,
      label,
      isDateAndTime,
      attachment: attachment ? formatAttachmentForMutation(attachment) : null,
      attachmentId: attachment?.id ?? null,
      choices: choices
        ?.filter((choice) => choice.label)
        .map((choice) => ({ label: choice.label, color: choice.color })),
      meterId: meter?.id,
    })),
});
