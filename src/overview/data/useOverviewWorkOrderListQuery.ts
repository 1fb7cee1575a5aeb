import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE as limit } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IOverviewWorkOrderListQueryVariables,
  OverviewWorkOrderListQueryDocument,
} from "#/overview/data/OverviewWorkOrderListQuery.generated";

const useMore = makeMoreFactory(OverviewWorkOrderListQueryDocument, limit)(
  "me",
  "organization",
  "workOrders",
);

export function useOverviewWorkOrderListQuery(
  variables: IOverviewWorkOrderListQueryVariables,
  options?: { skip?: boolean },
) {
  return useMore(
    useZLQuery(OverviewWorkOrderListQueryDocument, {
      notifyOnNetworkStatusChange: true,
      ...options,
      variables: { pagination: { limit, cursor: "" }, ...variables },
    }),
  );
}
