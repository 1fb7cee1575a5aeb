import { IFormRowType } from "#/data/schema.generated";

/** Headings don't count. */
export const MAX_FIELDS_PERMITTED = 350;
const FIELDS_WARNING_THRESHOLD = 0.9;

export const getProcedureFieldsCount = (items?: readonly { type: IFormRowType }[] | null): number =>
  items?.filter(({ type }) => type !== IFormRowType.Header).length ?? 0;

export const getFormWarnings = (count: number) => ({
  showWarning: count >= FIELDS_WARNING_THRESHOLD * MAX_FIELDS_PERMITTED && count <= MAX_FIELDS_PERMITTED,
  showError: count > MAX_FIELDS_PERMITTED,
});
