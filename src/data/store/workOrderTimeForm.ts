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
  /**
   * Set when it is sent: the person's entries until then. If no answer comes, a newer one shows that it has arrived.
   */
  sentAfter?: { userId?: number | null; ids: number[] };
}

/** "edit-" and the entry's id changes an entry; "edit-stopwatch" is filled by a stopwatch. */
const slice = createFormSlice<WorkOrderTimeDraft>("workOrderTimeForm", "WorkOrderTimeForm");

export const workOrderTimeForm = slice.reducer;
export const useWorkOrderTimeFormConnector = slice.useForm;
