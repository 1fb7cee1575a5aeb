/** How many items a page of a list has. */
export const ZL_PAGINATION_LIMIT = {
  NONE: 0,
  MINUSCULE: 3,
  TINY: 5,
  VERY_SMALL: 10,
  SMALL: 25,
  NORMAL: 40,
  BIG: 60,
  HUGE: 100,
} as const;

export const PAGE_SIZE = ZL_PAGINATION_LIMIT.HUGE;

/** Where a list has no reason for another size. */
export const DEFAULT_PAGINATION_LIMIT_FETCH_MORE = ZL_PAGINATION_LIMIT.NORMAL;
export const DEFAULT_MESSAGE_PAGINATION_LIMIT = ZL_PAGINATION_LIMIT.NORMAL;
