import type { ApolloCache } from "@apollo/client";
import { updateCachedLists } from "#/data/graphql/cachedLists";

interface Trigger {
  __typename?: string;
  id: number;
  archivedAt?: string | null;
  meter?: { __typename?: string; id: number } | null;
}

/** After a create, delete or restore: for the meter's details and for the list of all its triggers. */
export function updateCachedTriggers(cache: ApolloCache, trigger?: Trigger | null): void {
  if (trigger?.meter) updateCachedLists(cache, trigger, { owner: trigger.meter, field: "triggers" });
}
