import type { WatchQueryFetchPolicy } from "@apollo/client";

/** The providers ask the cache first. Whoever only wants to load anew skips the query and calls its `refetch`. */
export interface ProviderQueryOptions {
  fetchPolicy?: WatchQueryFetchPolicy;
  skip?: boolean;
}
