import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkRequestStatus } from "#/data/schema.generated";
import {
  type IWorkRequestListQueryVariables,
  WorkRequestListQueryDocument,
} from "#/requests/list/WorkRequestListQuery.generated";
import { useFreshRequests } from "#/requests/shared/useFreshRequests";

const useMoreRequests = makeMoreFactory(WorkRequestListQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "me",
  "organization",
  "workRequests",
);

const useWorkRequestListQuery = (variables: IWorkRequestListQueryVariables) =>
  useMoreRequests(useZLQuery(WorkRequestListQueryDocument, { variables }));

const openRequestsQueryVariables = { statuses: [IWorkRequestStatus.Approved, IWorkRequestStatus.Pending] };
/** For closed requests: one is enough to know whether there are any. */
const pagination = { limit: 1 };
const completedVariables = { statuses: [IWorkRequestStatus.Done], pagination };
const declinedVariables = { statuses: [IWorkRequestStatus.Rejected], pagination };

const toList = ({ data, onFetchMore }: ReturnType<typeof useWorkRequestListQuery>) => ({
  rows: (data?.me?.organization?.workRequests?.data ?? []).filter(({ deletedAt }) => !deletedAt),
  onLoadMore: onFetchMore,
});

/** The open, the completed and the declined requests, as one query. */
export function useRequestLists(componentId: string) {
  const open = useWorkRequestListQuery(openRequestsQueryVariables);
  const completed = useWorkRequestListQuery(completedVariables);
  const declined = useWorkRequestListQuery(declinedVariables);
  const refetch = () => Promise.all([open.refetch(), completed.refetch(), declined.refetch()]);
  useFreshRequests(componentId, refetch);
  return {
    lists: open.data?.me?.organization?.workRequests
      ? { open: toList(open), completed: toList(completed), declined: toList(declined) }
      : undefined,
    loading: open.loading || completed.loading || declined.loading,
    error: open.error ?? completed.error ?? declined.error,
    refetch,
  };
}
