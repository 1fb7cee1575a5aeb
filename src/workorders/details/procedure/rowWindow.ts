import { IFormRowType } from "#/data/schema.generated";
import { TYPES_WITH_EDITABLE_CHOICES } from "#/procedures/shared/kinds";

/** Rows drawn beyond each edge of the screen, so that scrolling finds them ready. */
export const SPARE_ROWS = 10;

interface Row {
  id: number;
  type: IFormRowType;
  choices?: readonly unknown[] | null;
}

/** By row id, as they were last drawn. */
export type RowHeights = ReadonlyMap<number, number>;

/** The places of the first and the last row that are drawn. */
export interface RowRange {
  first: number;
  last: number;
}

/** The better the guess, the less the rows in sight jump when one above them is first drawn. */
function guessHeight({ type, choices }: Row): number {
  if (type === IFormRowType.Header) return 36;
  if (type === IFormRowType.Check) return 70;
  return 66 + 56 * (TYPES_WITH_EDITABLE_CHOICES.includes(type) ? (choices?.length ?? 0) : 1);
}

const getHeight = (row: Row, heights: RowHeights) => heights.get(row.id) ?? guessHeight(row);

export const getTotalHeight = (rows: readonly Row[], heights: RowHeights): number =>
  rows.reduce((total, row) => total + getHeight(row, heights), 0);

/** `top` and `bottom` are the edges of the screen, measured from the top of the first row. */
export function getRowRange(
  rows: readonly Row[],
  heights: RowHeights,
  top: number,
  bottom: number,
): RowRange {
  function getPlaceAt(y: number) {
    let end = 0;
    const place = rows.findIndex((row) => (end += getHeight(row, heights)) > y);
    return place < 0 ? rows.length : place;
  }
  return { first: getPlaceAt(top) - SPARE_ROWS, last: getPlaceAt(bottom) + SPARE_ROWS };
}

type Slot<Drawn> = { row: Drawn } | { gap: number; firstId: number };

/** The rows that are drawn, and one gap for each run of the others. */
export function toSlots<Drawn extends Row>(
  rows: readonly Drawn[],
  heights: RowHeights,
  isDrawn: (row: Drawn, place: number) => boolean,
): Slot<Drawn>[] {
  const slots: Slot<Drawn>[] = [];
  rows.forEach((row, place) => {
    const before = slots.at(-1);
    if (isDrawn(row, place)) slots.push({ row });
    else if (before && "gap" in before) before.gap += getHeight(row, heights);
    else slots.push({ gap: getHeight(row, heights), firstId: row.id });
  });
  return slots;
}
