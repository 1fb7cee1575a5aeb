import type { ObservableQuery } from "@apollo/client";
import { getGraphQLClient } from "#/data/graphql/client";
import { tellOfMissedChanges } from "#/data/graphql/late/missedChanges";
import { isOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";

const isPaged = ({ variables = {} }: ObservableQuery) =>
  Object.keys(variables).some((name) => /pagination$/i.test(name));

/**
 * Asks the queries with these names, or else all, anew, as far as a screen shows them: for what the answer to a change
 * doesn't bring. Never fails.
 */
export async function refetchShown(...queryNames: string[]): Promise<void> {
  if (isOffline(store.getState())) return;
  const isAll = queryNames.length === 0;
  // Screens ask for as many rows as they show. Asked from here, a list would be left with its first page.
  if (isAll) tellOfMissedChanges();
  const client = await getGraphQLClient();
  await client
    .refetchQueries({
      include: "active",
      onQueryUpdated: (query) => (isAll ? !isPaged(query) : queryNames.includes(query.queryName ?? "")),
    })
    .catch(() => {
      // The screens keep what they show until their next refresh.
    });
}
