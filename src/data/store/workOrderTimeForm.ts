import type { IWorkOrderTimeType } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";

/** Time that somebody worked on a work order. */
export interface WorkOrderTimeForm {
  workOrderId: number;
  type: IWorkOrderTimeType;
  description?: string;
  /** In the currency's main unit; null where the person has cleared it. */
  hourlyRate?: number | null;
  userId?: number;
}

/** What the person has changed in the time sheet, as it was typed. */
export interface WorkOrderTimeDraft extends Pick<WorkOrderTimeForm, "type" | "description" | "userId"> {
  hourlyRate?: string;
  hours?: string;
  minutes?: string;
  /** Once it has been sent, and may have arrived: the entries that the service had of this person until then. */
  sentAfter?: { userId?: number | null; ids: number[] };
}

/** "edit-" and the entry's id changes an entry; "edit-stopwatch" is filled by a stopwatch. */
const slice = createFormSlice<WorkOrderTimeDraft>("workOrderTimeForm", "WorkOrderTimeForm");

export const workOrderTimeForm = slice.reducer;
export const useWorkOrderTimeFormConnector = slice.useForm;
