import type { DocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";

/** Refreshes figures that a mutation's answer doesn't bring. Only queries of open screens are fetched again. */
export function useRefreshQueries(tag: string, documents: readonly DocumentNode[]): () => Promise<void> {
  const client = useApolloClient();
  return async () => {
    await client
      .refetchQueries({ include: [...documents] })
      .catch((error: unknown) => logErrorAndGetMessage(error, tag));
  };
}
