import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE as limit } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IOverviewWorkRequestListQueryVariables,
  OverviewWorkRequestListQueryDocument,
} from "#/overview/data/OverviewWorkRequestListQuery.generated";

const useMore = makeMoreFactory(OverviewWorkRequestListQueryDocument, limit)(
  "me",
  "organization",
  "workRequests",
);

export function useOverviewWorkRequestListQuery(variables: IOverviewWorkRequestListQueryVariables) {
  return useMore(
    useZLQuery(OverviewWorkRequestListQueryDocument, {
      notifyOnNetworkStatusChange: true,
      variables: { pagination: { limit, cursor: "" }, ...variables },
    }),
  );
}
