import type { WatchQueryFetchPolicy } from "@apollo/client";
import { type ReactNode, useEffect } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import { setLabels } from "#/i18n/entityLabels";
import { EntityLabelsProviderQueryDocument } from "#/i18n/organization/EntityLabelsProviderQuery.generated";

interface Props {
  fetchPolicy?: WatchQueryFetchPolicy;
  children: ReactNode;
}

/** Keeps up with the organization's names for its entities; `useEntityLabels` reads them. */
export function EntityLabelsProvider({ fetchPolicy = "cache-first", children }: Props): ReactNode {
  const { data, error, refetch } = useZLQuery(
    EntityLabelsProviderQueryDocument,
    { fetchPolicy },
    { supportsOffline: true, canWait: true },
  );
  // Whoever has signed in on a bad line would go on reading the usual words.
  useRetryOnReconnect(!!error, () => void refetch().catch(() => {}));
  const labels = data?.me?.organization?.labels;
  useEffect(() => {
    if (labels) setLabels(labels);
  }, [labels]);
  return children;
}
