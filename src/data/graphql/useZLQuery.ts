import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { DocumentNode } from "graphql";
import { use } from "react";
import { isAuthorizationError } from "#/data/errors/errorKinds";
import { gql } from "#/data/graphql/gql";
import { useIsOffline } from "#/data/store/offlineSettings";
import { StartingTabContext } from "#/platform/navigation/StartingTabContext";

interface QueryOptions<Data, Variables extends OperationVariables> extends useQuery.Base.Options<
  Data,
  Variables
> {
  variables?: Variables;
}

/** Variables must be given where the query needs any. */
type Options<Data, Variables extends OperationVariables> = {} extends Variables
  ? [options?: QueryOptions<Data, Variables>, extra?: ZLQueryOptions]
  : [options: QueryOptions<Data, Variables> & { variables: Variables }, extra?: ZLQueryOptions];

interface ZLQueryOptions {
  /** The cache holds enough for the screen to work without the service. */
  supportsOffline?: boolean;
  /** At a start the first rows go before it: nothing in sight needs the answer, or the device knows the last one. */
  canWait?: boolean;
}

/** Takes the place of a query that is held back: the client parses the text of each query, even of those it skips. */
const NOTHING = gql`
  query Nothing {
    __typename
  }
`;

const subscribeToNothing = () => () => {};
const fetchNothing = async () => ({ data: undefined });

export type ZLQueryResult<Data, Variables extends OperationVariables> = useQuery.Result<
  Data,
  Variables,
  "empty" | "complete" | "streaming"
>;

/** The client's hook without its overloads, which can't be called with a type parameter. */
const useWatchedQuery: <Data, Variables extends OperationVariables>(
  query: DocumentNode | TypedDocumentNode<Data, Variables>,
  options: QueryOptions<Data, Variables>,
) => ZLQueryResult<Data, Variables> = useQuery;

/** When a request fails, the client drops the data that it had. The screen would go, even a half-filled form. */
function keepData<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  result: ZLQueryResult<Data, Variables>,
): ZLQueryResult<Data, Variables> {
  const { client, variables, error } = result;
  if (result.data || !error || isAuthorizationError(error)) return result;
  // Not `previousData`, which may belong to other variables.
  const data = client.cache.readQuery({ query, variables });
  return data ? { ...result, data, dataState: "complete" } : result;
}

/** Runs a query for as long as the component is shown. In offline mode only those run that support it. */
export function useZLQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...[options, { supportsOffline = false, canWait = false } = {}]: Options<Data, Variables>
): ZLQueryResult<Data, Variables> {
  const isOffline = useIsOffline();
  const isUnavailable = isOffline && !supportsOffline;
  const isUnwanted = options?.skip || isUnavailable;
  const isStarting = use(StartingTabContext);
  const isHeldBack = isStarting && (isUnwanted || canWait);
  const skip = isUnwanted || isHeldBack;
  const watched = useWatchedQuery(isHeldBack ? NOTHING : query, {
    ...options,
    skip,
    ...(isOffline && { fetchPolicy: "cache-first" }),
  });
  const { observable } = watched;
  const result = {
    ...keepData(query, watched),
    // The client would break it off when the screen closes: an edit that is being saved waits for the answer.
    refetch: (changed?: Partial<Variables>) => observable.refetch(changed).retain(),
  };
  // As in `useLiveEvents`, the first rows go before all subscriptions.
  if (!skip) return isStarting ? { ...result, subscribeToMore: subscribeToNothing } : result;
  return {
    ...result,
    // The client would go on giving what it had before.
    data: undefined,
    dataState: "empty",
    loading: !isUnwanted,
    subscribeToMore: subscribeToNothing,
    // A query that its screen skips can still be fetched on demand.
    refetch: isUnavailable || isHeldBack ? fetchNothing : result.refetch,
  };
}
