import type { ApolloClient, DocumentNode, OperationVariables } from "@apollo/client";

/** Doesn't wait: each query shows by itself that it is loading, or has failed. */
export function refetchAll(...queries: { refetch: () => Promise<unknown> }[]): void {
  for (const { refetch } of queries) refetch().catch(() => {});
}

interface WatchedQuery {
  client: ApolloClient;
  observable: { query: DocumentNode };
  variables?: OperationVariables;
}

/** For when the person didn't ask: what is shown stays until the answer, and also after a failure. */
export function refetchQuietly(...queries: WatchedQuery[]): void {
  for (const { client, observable, variables } of queries)
    client.query({ query: observable.query, variables, fetchPolicy: "network-only" }).catch(() => {});
}
