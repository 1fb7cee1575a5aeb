import { getGraphQLClient } from "#/data/graphql/client";

/**
 * Asks the queries with these names anew, as far as a screen shows them: for what the answer to a change doesn't bring.
 * Never fails.
 */
export async function refetchShown(...queryNames: string[]): Promise<void> {
  const client = await getGraphQLClient();
  await client
    .refetchQueries({
      include: "active",
      onQueryUpdated: ({ queryName }) => !!queryName && queryNames.includes(queryName),
    })
    .catch(() => {
      // The screens keep what they show until their next refresh.
    });
}
