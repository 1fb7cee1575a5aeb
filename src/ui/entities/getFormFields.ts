import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import {
  type AttachmentFields,
  getThumbnailLocalIdAndClientAttachmentsForFormChange,
} from "#/ui/attachments/attachmentsOfForm";

interface CommonValues extends AttachmentFields {
  name: string;
  /** By the id of their field. A draft holds only those that the person has changed. */
  customFieldValues?: Record<string, string>;
}

/** What a create or an edit screen hands to its form. */
export interface FormDraft<Values> {
  componentId: string;
  /** What the person has changed on this screen. */
  form: Partial<Values>;
  /** What a field shows until it is changed. */
  defaultForm: Values;
  onChange: (update: (old: Partial<Values>) => Partial<Values> | Partial<CommonValues>) => void;
}

/** The values that an entity's form shows, and how its fields change them. */
export function getFormFields<Values extends CommonValues>({
  componentId,
  form,
  defaultForm,
  onChange,
}: FormDraft<Values>) {
  const values: Values = { ...defaultForm, ...form };
  return {
    componentId,
    values,
    defaultForm,
    change: (changes: Partial<Values>) => onChange(() => changes),
    /** For `FilesField`. */
    files: {
      clientAttachments: values.clientAttachments,
      onUpdateAttachments: (update: AttachmentsUpdate) =>
        onChange((old) => getThumbnailLocalIdAndClientAttachmentsForFormChange(old, defaultForm, update)),
    },
    /** For `CustomFields`. */
    customValues: {
      componentId,
      values: { ...defaultForm.customFieldValues, ...form.customFieldValues },
      onChange: (id: number, value: string) =>
        onChange((old) => ({ customFieldValues: { ...old.customFieldValues, [id]: value } })),
    },
  };
}

export type FormFields<Values extends object = object> = ReturnType<
  typeof getFormFields<Values & CommonValues>
>;
