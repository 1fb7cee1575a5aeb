import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";

export type WorkOrderFormErrors = Partial<Record<keyof WorkOrderFormDraft, string>>;

/** What all groups of the form's rows need. */
export interface RowProps {
  /** The defaults with the draft's changes. */
  values: WorkOrderFormDraft;
  defaultForm: WorkOrderFormDraft;
  errors: WorkOrderFormErrors;
  onChange: (changes: WorkOrderFormDraft) => void;
}
