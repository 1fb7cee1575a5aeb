import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a cost of a work order holds until it is sent. */
export type WorkOrderExpenditureForm = Record<string, unknown>;

const slice = createFormSlice<WorkOrderExpenditureForm>(
  "workOrderExpenditureForm",
  "WorkOrderExpenditureForm",
);

export const workOrderExpenditureForm = slice.reducer;
export const updateWorkOrderExpenditureForm = slice.update;
export const useWorkOrderExpenditureForm = slice.useForm;
