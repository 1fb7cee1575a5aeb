import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";

export type WorkOrderFormErrors = Partial<Record<keyof WorkOrderFormDraft, string>>;

/** What every group of the form's rows is drawn from. */
export interface RowProps {
  /** The draft over its defaults. */
  values: WorkOrderFormDraft;
  defaultForm: WorkOrderFormDraft;
  errors: WorkOrderFormErrors;
  onChange: (changes: WorkOrderFormDraft) => void;
}
