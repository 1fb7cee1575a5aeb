import type { IWorkOrderTimeType } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";

/** Time that somebody worked on a work order. */
export interface WorkOrderTimeForm {
  workOrderId: number;
  type: IWorkOrderTimeType;
  description?: string;
  /** Cents. */
  hourlyRate?: number;
  userId?: number;
}

/** "edit-" and the entry's id changes an entry; "edit-stopwatch" is filled by a stopwatch. */
const slice = createFormSlice<WorkOrderTimeForm>("workOrderTimeForm", "WorkOrderTimeForm");

export const workOrderTimeForm = slice.reducer;
export const updateWorkOrderTimeForm = slice.update;
export const useWorkOrderTimeForm = slice.useForm;
