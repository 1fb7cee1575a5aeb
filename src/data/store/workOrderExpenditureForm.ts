import type { IWorkOrderExpenditureType } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** What the form of a cost of a work order holds until it is sent. */
export interface WorkOrderExpenditureForm {
  userId: number;
  type: IWorkOrderExpenditureType;
  /** As typed, in the currency's main unit. */
  cost: string;
  description: string;
  clientAttachments: ClientAttachment[];
}

const slice = createFormSlice<WorkOrderExpenditureForm>(
  "workOrderExpenditureForm",
  "WorkOrderExpenditureForm",
);

export const workOrderExpenditureForm = slice.reducer;
export const useWorkOrderExpenditureForm = slice.useForm;
