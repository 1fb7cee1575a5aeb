/** What a form shows: the defaults, and over them every field that the draft has. */
export const getShownValues = <Draft extends object>(form: Partial<Draft>, defaultForm: Draft): Draft => ({
  ...defaultForm,
  ...Object.fromEntries(Object.entries(form).filter(([, value]) => value !== undefined)),
});
