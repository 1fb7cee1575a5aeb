import { IWorkRequestStatus } from "#/data/schema.generated";
import { openRequestsQueryVariables, useWorkRequestListQuery } from "#/requests/list/useWorkRequestListQuery";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** For closed requests: one is enough to know whether there are any. */
const pagination = { limit: 1 };
const completedVariables = { statuses: [IWorkRequestStatus.Done], pagination };
const declinedVariables = { statuses: [IWorkRequestStatus.Rejected], pagination };

const toList = ({ data, onFetchMore }: ReturnType<typeof useWorkRequestListQuery>) => ({
  rows: (data?.me?.organization?.workRequests?.data ?? []).filter(({ deletedAt }) => !deletedAt),
  onLoadMore: onFetchMore,
});

/** The open, the completed and the declined requests, as one query. */
export function useRequestLists() {
  const organizationId = useAuthUserRole().organization?.id;
  const open = useWorkRequestListQuery(openRequestsQueryVariables, organizationId);
  const completed = useWorkRequestListQuery(completedVariables, organizationId);
  const declined = useWorkRequestListQuery(declinedVariables, organizationId);
  return {
    lists: open.data?.me
      ? { open: toList(open), completed: toList(completed), declined: toList(declined) }
      : undefined,
    loading: open.loading || completed.loading || declined.loading,
    error: open.error ?? completed.error ?? declined.error,
    refetch: () => Promise.all([open.refetch(), completed.refetch(), declined.refetch()]),
  };
}
