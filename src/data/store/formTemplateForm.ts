import type { PickedMeter } from "#/data/pickedEntities";
import { IFormRowChoiceColor, IFormRowType } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { UploadResult } from "#/data/upload/UploadResult";

export interface ProcedureChoice {
  label: string;
  /** Inspections only: passed, flagged or failed. */
  color?: IFormRowChoiceColor | null;
}

export interface AttachmentProgress {
  percentage: number;
  fileName: string;
  uploadDimensions?: { width: number; height: number };
}

/** One heading or field of a procedure that is being edited. */
export interface FormItem {
  /** Its key in the editors: "local:" and a time, "api:" and its row's id, or "template:" and that of its source. */
  localId: string;
  /** Of the service's row, once it is saved. */
  id?: number;
  /** The row of a template that it was copied from. */
  formTemplateRowId?: number | null;
  type: IFormRowType;
  label: string;
  choices?: ProcedureChoice[];
  isDateAndTime?: boolean | null;
  meter?: PickedMeter | null;
  /** A picture or file for those who fill in the field. */
  attachment?: UploadResult | null;
  /** Only while the attachment uploads. */
  attachmentProgress?: AttachmentProgress | null;
}

/** A procedure while it is edited: that of a template, or of a work order. */
export interface FormTemplateForm {
  title?: string;
  description?: string | null;
  formItems?: FormItem[];
  /** The template that a work order's procedure was copied from, as long as it matches it. */
  formTemplateId?: number | null;
}

export const formTemplateForm = createFormSlice<FormTemplateForm>("formTemplateForm", "FormTemplateForm");
