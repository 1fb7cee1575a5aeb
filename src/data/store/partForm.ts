import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a part holds until it is sent. */
export type PartForm = Record<string, unknown>;

const slice = createFormSlice<PartForm>("partForm", "PartForm");

export const partForm = slice.reducer;
export const updatePartForm = slice.update;
export const usePartForm = slice.useForm;
