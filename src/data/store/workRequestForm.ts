import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a work request holds until it is sent. */
export type WorkRequestForm = Record<string, unknown>;

const slice = createFormSlice<WorkRequestForm>("workRequestForm", "WorkRequestForm");

export const workRequestForm = slice.reducer;
export const updateWorkRequestForm = slice.update;
export const useWorkRequestForm = slice.useForm;
