interface Entry {
  key: string;
  isHeader?: boolean;
}

interface MeasuredElement {
  key?: string;
  header?: string;
}

/** Remembers the heights of entries, and where in the list each begins. */
export function makeHeights<Item extends Entry>() {
  const heights = new Map<string, number>();
  // The heights of the first row and the first header: entries that have never been rendered are taken to be as high.
  let row: number | undefined;
  let header: number | undefined;
  let offsets: { entries: readonly Item[]; values: number[] } | undefined;

  const get = ({ key, isHeader }: Entry): number =>
    heights.get(key) ?? (isHeader ? (header ?? 36) : (row ?? 72));

  return {
    set(element: MeasuredElement, height: number): void {
      const { key, header: headerMark } = element;
      if (key === undefined || height === 0) return;
      const isHeader = headerMark !== undefined;
      // Most rows are as high as was guessed. Adding up thousands of them each time would make scrolling stutter.
      if (get({ key, isHeader }) !== height) offsets = undefined;
      heights.set(key, height);
      if (isHeader) header ??= height;
      else row ??= height;
    },
    /** Where each entry begins, and as the last element where the list ends. */
    getOffsets(entries: readonly Item[]): number[] {
      if (offsets?.entries !== entries) {
        let position = 0;
        const values = entries.map((entry) => (position += get(entry)) - get(entry));
        offsets = { entries, values: [...values, position] };
      }
      return offsets.values;
    },
  };
}

/** The index of the first entry, and the index after the last one. */
export interface Range {
  first: number;
  last: number;
}

/** The first index whose offset lies beyond the position. */
function findBeyond(offsets: readonly number[], position: number): number {
  let low = 0;
  let high = offsets.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((offsets[middle] ?? 0) > position) high = middle;
    else low = middle + 1;
  }
  return low;
}

/** The entries that lie between two distances from the top of the list. */
export function getRange(offsets: readonly number[], top: number, bottom: number): Range {
  const count = offsets.length - 1;
  const first = Math.min(Math.max(0, findBeyond(offsets, top) - 1), count);
  return { first, last: Math.max(first, Math.min(findBeyond(offsets, bottom), count)) };
}

/** The next step from the range that is shown to the wanted one. It adds at most `step` entries. */
export function approach(shown: Range, wanted: Range, step: number): Range {
  const first = Math.max(shown.first, wanted.first);
  const last = Math.min(shown.last, wanted.last);
  if (first >= last) return { first: wanted.first, last: Math.min(wanted.first + step, wanted.last) };
  if (last < wanted.last) return { first, last: Math.min(last + step, wanted.last) };
  return { first: Math.max(first - step, wanted.first), last };
}

export interface Spacers {
  /** The heights of the spacers before and after the range. */
  before: number;
  after: number;
  /** The index of the header that sticks to the top although it lies before the range, and the height before it. */
  pinned?: number;
  beforePinned: number;
}

export function getSpacers(
  entries: readonly Entry[],
  offsets: readonly number[],
  { first, last }: Range,
  hasStickyHeaders: boolean,
): Spacers {
  const getHeight = (from: number, to: number) => (offsets[to] ?? 0) - (offsets[from] ?? 0);
  const after = getHeight(last, entries.length);
  let pinned = hasStickyHeaders ? first - 1 : -1;
  while (pinned >= 0 && !entries[pinned]?.isHeader) pinned--;
  if (pinned < 0) return { before: getHeight(0, first), after, beforePinned: 0 };
  return { before: getHeight(pinned + 1, first), after, pinned, beforePinned: getHeight(0, pinned) };
}
