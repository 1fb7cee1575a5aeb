import type { IWorkOrderExpenditureType } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** What the form of a cost of a work order holds until it is sent. */
export interface WorkOrderExpenditureForm {
  userId?: number;
  type: IWorkOrderExpenditureType;
  /** As typed, in the currency's main unit. */
  cost: string;
  description: string;
  clientAttachments: ClientAttachment[];
}

export const workOrderExpenditureForm = createFormSlice<WorkOrderExpenditureForm>(
  "workOrderExpenditureForm",
  "WorkOrderExpenditureForm",
);
