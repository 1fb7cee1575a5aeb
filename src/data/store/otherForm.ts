import { createFormSlice, type FormSlice } from "#/data/store/createFormSlice";

const slice = createFormSlice<object>("otherForm", "OtherForm");

export const otherForm = slice.reducer;

/** For forms that have no slice of their own: their ids begin with what they are the form of. */
export const getOtherForms = <Draft extends object>() => slice as FormSlice<Draft>;

/** So begin the ids of what was answered in a work order's procedure and isn't saved yet. */
export const UNSENT_ANSWERS = "answers-";
