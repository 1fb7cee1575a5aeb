import type { IWorkOrderTimeInput, IWorkOrderTimeType } from "#/data/schema.generated";
import type { Attempt } from "#/data/store/attempt";
import { createFormSlice } from "#/data/store/createFormSlice";

/** Time that somebody worked on a work order. */
export interface WorkOrderTimeForm {
  workOrderId: number;
  type: IWorkOrderTimeType;
  description?: string;
  /** In the currency's main unit; null where the person has cleared it. */
  hourlyRate?: number | null;
  userId?: number;
  attempt?: TimeAttempt;
}

/** The service held the entries with these ids: a newer one like it shows that typed-in time has arrived. */
export type TimeAttempt = Attempt<Omit<IWorkOrderTimeInput, "workOrderId">, number[]>;

/** What the person has changed in the time sheet, as it was typed. */
export interface WorkOrderTimeDraft extends Pick<WorkOrderTimeForm, "type" | "description" | "userId"> {
  hourlyRate?: string;
  hours?: string;
  minutes?: string;
  attempt?: TimeAttempt;
}

/** A draft's id begins with the work order's: "Done" asks about those that aren't saved. */
export const workOrderTimeForm = createFormSlice<WorkOrderTimeDraft>(
  "workOrderTimeForm",
  "WorkOrderTimeForm",
);
