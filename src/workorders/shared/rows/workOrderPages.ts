import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";

/** The work orders that the details of an asset, a location, a vendor or a category begin with. */
export const FIRST_WORK_ORDERS = { cursor: "", limit: ZL_PAGINATION_LIMIT.VERY_SMALL };
