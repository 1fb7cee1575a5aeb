import type { IWorkOrderTimeInput, IWorkOrderTimeType } from "#/data/schema.generated";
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

/**
 * Typed-in time as it was last sent, and the entries that its work order had before. If no answer has come, a newer one
 * like it shows that it has arrived.
 */
export interface SentTime extends Pick<IWorkOrderTimeInput, "duration" | "type" | "userId"> {
  earlierIds: number[];
}

/** What the person has changed in the time sheet, as it was typed. */
export interface WorkOrderTimeDraft extends Pick<WorkOrderTimeForm, "type" | "description" | "userId"> {
  hourlyRate?: string;
  hours?: string;
  minutes?: string;
  sent?: SentTime;
}

/** "edit-" and the entry's id changes an entry; "edit-stopwatch-" and the work order's id, its stopwatch. */
export const workOrderTimeForm = createFormSlice<WorkOrderTimeDraft>(
  "workOrderTimeForm",
  "WorkOrderTimeForm",
);
