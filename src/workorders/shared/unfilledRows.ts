import { IFormRowType } from "#/data/schema.generated";
import { TYPES_WITH_EDITABLE_CHOICES, getKind } from "#/procedures/shared/kinds";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

type Row = Pick<IWorkOrderFormRowFragment, "type" | "value"> & {
  choices?: readonly unknown[] | null;
  valueAttachments?: readonly unknown[] | null;
};

/** A heading takes no answer, and neither does a field without the options that its author should have written. */
const isFillable = ({ type, choices }: Row): boolean =>
  type !== IFormRowType.Header && (!TYPES_WITH_EDITABLE_CHOICES.includes(type) || !!choices?.length);

export const isRowFilled = (row: Row): boolean => getKind(row.type).isAnswered(row);

export const getUnfilledRows = <Given extends Row>(rows: readonly Given[]): Given[] =>
  rows.filter((row) => isFillable(row) && !isRowFilled(row));

export const countCompletedSteps = (rows: readonly Row[]): number =>
  rows.filter((row) => isFillable(row) && isRowFilled(row)).length;

/** Where "Next" leads: on from an unfilled row, else back to the first one. */
export function getNextRowId(
  rows: readonly (Row & { id: number })[],
  focusedRowId?: number,
): number | undefined {
  const unfilled = getUnfilledRows(rows);
  return unfilled[unfilled.findIndex(({ id }) => id === focusedRowId) + 1]?.id;
}
