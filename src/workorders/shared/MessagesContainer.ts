import { DEFAULT_MESSAGE_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useIsOffline } from "#/data/store/offlineSettings";
import { makeMessageThreadContainer } from "#/messaging/shared/makeMessageThreadContainer";
import { useWorkOrderCommentsQuery } from "#/messaging/shared/useWorkOrderCommentsQuery";
import { useOfflineCachedWorkOrderComments } from "#/offline/shared/useOfflineCachedWorkOrderComments";
import { useAuthUserRole } from "#/session/AuthUserContext";

function useMessageThreadQuery(workOrderId: number) {
  const isOffline = useIsOffline();
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const pagination = { cursor: "", limit: DEFAULT_MESSAGE_PAGINATION_LIMIT };
  const { data, loading, error, refetch, onFetchMore } = useWorkOrderCommentsQuery(
    { id: workOrderId, pagination },
    { skip: isOffline },
  );
  const { data: cached, ...file } = useOfflineCachedWorkOrderComments({
    organizationId,
    workOrderId,
    skip: !isOffline,
  });
  const parent = isOffline ? cached : data?.workOrder;
  return {
    ...(isOffline ? file : { loading, error, refetch, onFetchMore }),
    isOffline,
    supportsOffline: true,
    threadName: "",
    parent,
    messageThread: parent?.comments,
  };
}

/** The comments of a work order, from the service or, in offline mode, from the device. */
export const MessagesContainer = makeMessageThreadContainer({ useMessageThreadQuery });
