import type { Sent } from "#/data/graphql/late/createOnce";
import type { IWorkOrderExpenditureInput, IWorkOrderExpenditureType } from "#/data/schema.generated";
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
  sent?: Sent<IWorkOrderExpenditureInput>;
}

export const workOrderExpenditureForm = createFormSlice<WorkOrderExpenditureForm>(
  "workOrderExpenditureForm",
  "WorkOrderExpenditureForm",
);

export const useWorkOrderExpenditureForm = workOrderExpenditureForm.useForm;
