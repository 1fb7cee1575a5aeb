import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_MESSAGE_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { IUserMessageParentType } from "#/data/schema.generated";
import {
  type IWorkOrderCommentsQueryVariables,
  WorkOrderCommentsDocument,
} from "#/messaging/shared/WorkOrderComments.generated";
import { appendMessage, getThreadPlace } from "#/messaging/threads/data/appendMessage";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkOrderCommentsUpsertedSubscriptionDocument } from "#/messaging/threads/data/WorkOrderCommentsUpsertedSubscription.generated";

const useMore = makeMoreFactory(WorkOrderCommentsDocument, DEFAULT_MESSAGE_PAGINATION_LIMIT, {
  insertOrder: "END",
})("workOrder", "comments", "thread");

/** A work order's comments, with those that others write meanwhile. */
export function useWorkOrderCommentsQuery(
  variables: IWorkOrderCommentsQueryVariables,
  options?: { skip?: boolean },
) {
  const parent = { id: variables.id, type: IUserMessageParentType.WorkOrder };
  useLiveEvents(
    "commentUpsertedSubscription",
    WorkOrderCommentsUpsertedSubscriptionDocument,
    { parent },
    ({ messageUpserted }, cache) => {
      if (messageUpserted?.message && messageUpserted.parent?.__typename === "WorkOrder")
        appendMessage(cache, getThreadPlace(parent), messageUpserted.message);
    },
  );
  return useMore(useZLQuery(WorkOrderCommentsDocument, { ...options, variables }));
}
