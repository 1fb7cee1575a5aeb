import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a procedure template holds until it is sent. */
export type FormTemplateForm = Record<string, unknown>;

const slice = createFormSlice<FormTemplateForm>("formTemplateForm", "FormTemplateForm");

export const formTemplateForm = slice.reducer;
export const updateFormTemplateForm = slice.update;
export const useFormTemplateForm = slice.useForm;
