import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";

/** Of an asset, a location, a vendor or a category. */
export const FIRST_WORK_ORDERS = { cursor: "", limit: ZL_PAGINATION_LIMIT.VERY_SMALL };

interface Entity {
  workOrders?: { data: readonly unknown[] } | null;
}

/**
 * Work orders, meters and parts come and go on the screens above the details, which know nothing of these lists. So the
 * details are fetched anew on the way back, unless that would take further pages from somebody who is going through them.
 */
export const holdsOnePage = (entity: Entity | null | undefined): boolean =>
  (entity?.workOrders?.data.length ?? 0) <= FIRST_WORK_ORDERS.limit;
