import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IUserMessageParentType } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { makeMessageThreadContainer } from "#/messaging/shared/makeMessageThreadContainer";
import { PartHistoryDocument } from "#/parts/details/PartHistory.generated";
import { PartHistorySubscriptionDocument } from "#/parts/details/PartHistorySubscription.generated";

const limit = DEFAULT_PAGINATION_LIMIT_FETCH_MORE;
const useOlderMessages = makeMoreFactory(PartHistoryDocument, limit, { insertOrder: "END" })(
  "part",
  "history",
  "thread",
);

function usePartHistoryQuery(id: number) {
  const { data, loading, error, refetch, onFetchMore } = useOlderMessages(
    useZLQuery(PartHistoryDocument, { variables: { id, pagination: { limit, cursor: "" } } }),
  );
  useLiveEvents("partUsageSubscription", PartHistorySubscriptionDocument, { id }, () => void refetch());
  const parent = data?.part;
  return { messageThread: parent?.history, parent, threadName: "", loading, error, refetch, onFetchMore };
}

const HistoryThread = makeMessageThreadContainer({
  useMessageThreadQuery: usePartHistoryQuery,
  canWrite: false,
});

interface Props {
  componentId: string;
  partId: number;
}

/** Restocks, changes of the quantities, and the work orders that used the part. */
export function PartUsageHistory({ componentId, partId }: Props) {
  const labels = useEntityLabels();
  return (
    <HistoryThread
      componentId={componentId}
      parentId={partId}
      parentType={IUserMessageParentType.Part}
      noMessagesText={`There is no history for this ${labels.part} yet.`}
    />
  );
}
