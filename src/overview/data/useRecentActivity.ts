import { useRef } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { lowPriority } from "#/data/graphql/lowPriority";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useOrganizationActivityStreamQuery } from "#/messaging/shared/activity/useOrganizationActivityStreamQuery";
import type { MessageThread } from "#/messaging/shared/ThreadMessage";
import { useCallLimiter } from "#/overview/page/useCallLimiter";
import { useAuthUserRole } from "#/session/AuthUserContext";

const limit = ZL_PAGINATION_LIMIT.SMALL;

/** The organization's latest changes, newest first. `onEndReached` may be called for every scroll event. */
export function useRecentActivity(tag: string, skip: boolean) {
  const { organization } = useAuthUserRole();
  const { data, loading, error, refetch, onFetchMore } = useOrganizationActivityStreamQuery(
    { pagination: { limit }, showAllUpdates: true, showComments: false },
    organization?.id,
    { skip, canWait: true, notifyOnNetworkStatusChange: true, context: lowPriority },
  );
  const isFetchingMore = useRef(false);

  const onEndReached = useCallLimiter(() => {
    if (isFetchingMore.current || !onFetchMore) return;
    isFetchingMore.current = true;
    void onFetchMore(limit)
      .catch((failure: unknown) => showErrorAlert(logErrorAndGetMessage(failure, tag)))
      .finally(() => (isFetchingMore.current = false));
  });

  const history: MessageThread | null | undefined = data?.me?.organization?.history;
  const messages = (history?.thread?.data ?? []).toSorted((a, b) => b.id - a.id);
  return { messages, loading, error: data ? undefined : error, refetch, onEndReached };
}
