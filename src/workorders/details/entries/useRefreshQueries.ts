import type { DocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";

/** For figures that a mutation's answer doesn't bring. The queries must be in use, on this screen or below it. */
export function useRefreshQueries(tag: string, documents: readonly DocumentNode[]): () => Promise<void> {
  const client = useApolloClient();
  return async () => {
    await client
      .refetchQueries({ include: [...documents] })
      .catch((error: unknown) => logErrorAndGetMessage(error, tag));
  };
}
