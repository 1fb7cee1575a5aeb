import { getGraphQLClient } from "#/data/graphql/client";
import { isOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";

/**
 * Asks the queries with these names, or else all, anew, as far as a screen shows them: for what the answer to a change
 * doesn't bring. Never fails.
 */
export async function refetchShown(...queryNames: string[]): Promise<void> {
  if (isOffline(store.getState())) return;
  const client = await getGraphQLClient();
  await client
    .refetchQueries({
      include: "active",
      onQueryUpdated: ({ queryName = "" }) => queryNames.length === 0 || queryNames.includes(queryName),
    })
    .catch(() => {
      // The screens keep what they show until their next refresh.
    });
}
