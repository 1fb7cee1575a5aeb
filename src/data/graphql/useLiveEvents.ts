import type { ApolloCache, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useEffectEvent } from "react";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { useIsOffline } from "#/data/store/offlineSettings";

/** Runs a subscription while there are variables and the app is online. `onEvent` finds the event in the cache. */
export function useLiveEvents<Data, Variables extends OperationVariables>(
  name: string,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables> | undefined,
  onEvent: (data: Data, cache: ApolloCache) => void,
): void {
  const client = useApolloClient();
  const isOffline = useIsOffline();
  const handle = useEffectEvent((data: Data) => onEvent(data, client.cache));
  const asked = JSON.stringify(variables);

  useEffect(() => {
    if (isOffline || !asked) return undefined;
    return makeSubscription(name, () => {
      const subscription = client
        .subscribe<Data>({ query, variables: JSON.parse(asked) })
        .subscribe(({ data }) => data && handle(data));
      return () => subscription.unsubscribe();
    });
  }, [client, name, query, asked, isOffline]);
}
