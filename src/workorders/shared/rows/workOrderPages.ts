import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";

/** The work orders that the details of an asset, a location, a vendor or a category begin with. */
export const FIRST_WORK_ORDERS = { cursor: "", limit: ZL_PAGINATION_LIMIT.VERY_SMALL };

interface Entity {
  workOrders?: { data: readonly unknown[] } | null;
}

/**
 * Whether the details may be fetched again when the person comes back to them. Screens that were opened from there may
 * have added or removed work orders, meters or parts without updating these lists. But whoever has loaded further
 * pages would lose them.
 */
export const holdsOnePage = (entity: Entity | null | undefined): boolean =>
  (entity?.workOrders?.data.length ?? 0) <= FIRST_WORK_ORDERS.limit;
