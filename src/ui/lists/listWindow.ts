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
  // Entries that were never there are taken to be as high as the first one of their kind.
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
      // Most rows are as high as was thought; adding up thousands anew takes time that scrolling doesn't have.
      if (get({ key, isHeader }) !== height) offsets = undefined;
      heights.set(key, height);
      if (isHeader) header ??= height;
      else row ??= height;
    },
    /** Where each entry begins, and last where the list ends. */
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

/** Indexes of the first entry that is there, and of the first one after them. */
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

/** The entries that lie between two heights. */
export function getRange(offsets: readonly number[], top: number, bottom: number): Range {
  const count = offsets.length - 1;
  const first = Math.min(Math.max(0, findBeyond(offsets, top) - 1), count);
  return { first, last: Math.max(first, Math.min(findBeyond(offsets, bottom), count)) };
}

/** From the range shown towards the wanted one, with at most `step` new entries. */
export function approach(shown: Range, wanted: Range, step: number): Range {
  const first = Math.max(shown.first, wanted.first);
  const last = Math.min(shown.last, wanted.last);
  if (first >= last) return { first: wanted.first, last: Math.min(wanted.first + step, wanted.last) };
  if (last < wanted.last) return { first, last: Math.min(last + step, wanted.last) };
  return { first: Math.max(first - step, wanted.first), last };
}

export interface Spacers {
  /** Heights of what is left out before and after the range. */
  before: number;
  after: number;
  /** The header that sticks to the top although its place is out of sight, and the height before it. */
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
