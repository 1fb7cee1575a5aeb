import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a work order holds until it is sent. */
export type WorkOrderForm = Record<string, unknown>;

const slice = createFormSlice<WorkOrderForm>("workOrderForm", "WorkOrderForm");

export const workOrderForm = slice.reducer;
export const updateWorkOrderForm = slice.update;
export const useWorkOrderForm = slice.useForm;
