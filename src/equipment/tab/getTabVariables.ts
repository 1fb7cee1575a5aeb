import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";

/** The top level, or what a search finds at any level with its parents. */
export const getTabVariables = (searchQuery: string) => ({
  filters: { searchQuery, ensureParents: true, noChildren: searchQuery === "" },
  pagination: { cursor: "", limit: ZL_PAGINATION_LIMIT.BIG },
  shouldFetchChildrenCount: true,
});
