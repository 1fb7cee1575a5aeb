import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useEffect } from "react";
import { onPromptConnection } from "#/data/graphql/late/missedChanges";
import { useZLQuery } from "#/data/graphql/useZLQuery";

/** Runs the query of a thread that others write in. What they write before its subscription runs, it asks for again. */
export function useThreadQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: { variables: Variables; skip?: boolean },
) {
  const result = useZLQuery(query, options);
  const { refetch } = result;
  const { skip = false } = options;
  useEffect(() => {
    if (skip) return undefined;
    // The query itself reports the failure.
    return onPromptConnection(() => void refetch().catch(() => {}));
  }, [refetch, skip]);
  return result;
}
