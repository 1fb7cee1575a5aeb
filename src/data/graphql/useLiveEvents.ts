import type { ApolloCache, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { use, useEffect, useEffectEvent } from "react";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { useIsOffline } from "#/data/store/offlineSettings";
import { StartingTabContext } from "#/platform/navigation/StartingTabContext";

/**
 * Runs a subscription while there are variables and the app is online. `onEvent` finds the event in the cache. At a start
 * the first rows go before it: what happens until it runs is asked for then (see `onMissedChanges`).
 */
export function useLiveEvents<Data, Variables extends OperationVariables>(
  name: string,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables> | undefined,
  onEvent: (data: Data, cache: ApolloCache) => void,
  fetchPolicy?: "no-cache",
): void {
  const client = useApolloClient();
  const isOffline = useIsOffline();
  const isStarting = use(StartingTabContext);
  const handle = useEffectEvent((data: Data) => onEvent(data, client.cache));
  const asked = JSON.stringify(variables);

  useEffect(() => {
    if (isOffline || isStarting || !asked) return undefined;
    return makeSubscription(name, () => {
      const subscription = client
        .subscribe<Data>({ query, variables: JSON.parse(asked), fetchPolicy })
        .subscribe(({ data }) => data && handle(data));
      return () => subscription.unsubscribe();
    });
  }, [client, name, query, asked, fetchPolicy, isOffline, isStarting]);
}
