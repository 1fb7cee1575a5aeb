interface Entry {
  key: string;
  isHeader?: boolean;
}

interface MeasuredElement {
  key?: string;
  header?: string;
}

/** The heights of entries: as measured, or those of the first entry of their kind. */
export function makeSizes() {
  const sizes = new Map<string, number>();
  let row: number | undefined;
  let header: number | undefined;
  return {
    get: ({ key, isHeader }: Entry): number => sizes.get(key) ?? (isHeader ? (header ?? 36) : (row ?? 72)),
    set: (element: MeasuredElement, size: number): void => {
      if (element.key === undefined || size === 0) return;
      sizes.set(element.key, size);
      if (element.header) header ??= size;
      else row ??= size;
    },
  };
}

type Sizes = Pick<ReturnType<typeof makeSizes>, "get">;

/** Indexes of the first entry that is there, and of the first one after them. */
export interface Range {
  first: number;
  last: number;
}

/** The entries that lie between two heights. */
export function getRange(entries: readonly Entry[], sizes: Sizes, top: number, bottom: number): Range {
  let position = 0;
  let first = 0;
  for (const [index, entry] of entries.entries()) {
    if (position >= bottom) return { first, last: index };
    position += sizes.get(entry);
    if (position <= top) first = index + 1;
  }
  return { first, last: entries.length };
}

/** How many new rows a phone can make between two frames. */
const STEP = 4;

/** From the range shown towards the wanted one, in steps that don't hold up the scrolling. */
export function approach(shown: Range, wanted: Range): Range {
  const first = Math.max(shown.first, wanted.first);
  const last = Math.min(shown.last, wanted.last);
  if (first >= last) return { first: wanted.first, last: Math.min(wanted.first + STEP, wanted.last) };
  if (last < wanted.last) return { first, last: Math.min(last + STEP, wanted.last) };
  return { first: Math.max(first - STEP, wanted.first), last };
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
  sizes: Sizes,
  { first, last }: Range,
  hasStickyHeaders: boolean,
): Spacers {
  const getHeight = (from: number, to?: number) =>
    entries.slice(from, to).reduce((height, entry) => height + sizes.get(entry), 0);
  const after = getHeight(last);
  const pinned = hasStickyHeaders ? entries.slice(0, first).findLastIndex(({ isHeader }) => isHeader) : -1;
  if (pinned < 0) return { before: getHeight(0, first), after, beforePinned: 0 };
  return { before: getHeight(pinned + 1, first), after, pinned, beforePinned: getHeight(0, pinned) };
}
