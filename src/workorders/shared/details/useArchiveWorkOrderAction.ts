import type { ApolloCache } from "@apollo/client";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import type { Action } from "#/ui/sheets/useActions";
import { ArchiveWorkOrderDocument } from "#/workorders/shared/details/ArchiveWorkOrder.generated";
import type { DetailedWorkOrder } from "#/workorders/shared/details/useWorkOrderDetailsQuery";
import {
  tryReadWorkOrderListQuery,
  writeWorkOrderListQuery,
} from "#/workorders/shared/list/workOrderListCache";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/list/WorkOrderListWorkOrder.generated";

/** Deleted work orders need no such care: the lists leave them out by themselves. */
function putBackIntoList(cache: ApolloCache, workOrder: IWorkOrderListWorkOrderFragment): void {
  const list = { todoList: workOrder.status !== IWorkOrderStatus.Done };
  const held = tryReadWorkOrderListQuery(cache, list);
  const organization = held?.me?.organization;
  const page = organization?.workOrders;
  if (!held?.me || !organization || !page?.data || page.data.some(({ id }) => id === workOrder.id)) return;
  const workOrders = { ...page, data: [workOrder, ...page.data] };
  writeWorkOrderListQuery(
    cache,
    { ...held, me: { ...held.me, organization: { ...organization, workOrders } } },
    list,
  );
}

interface Listeners {
  onSend?: () => void;
  /** Also after a refusal: somebody else may have been quicker. */
  onAnswer?: () => void;
}

export function useArchiveWorkOrderAction(
  { id: workOrderId, title, archivedAt }: DetailedWorkOrder,
  { onSend, onAnswer }: Listeners = {},
): Action {
  const [mutate] = useZLMutation(ArchiveWorkOrderDocument, {
    update(cache, { data }) {
      const workOrder = data?.archiveWorkOrder?.workOrder;
      if (workOrder && !workOrder.archivedAt) putBackIntoList(cache, workOrder);
    },
  });
  return useArchiveAction({ name: title, archivedAt }, async (archive) => {
    onSend?.();
    const run = await runSingleMutation(
      "WorkOrderDetailsContainerInternal",
      "handleArchive",
      mutate({ variables: { workOrderId, archive } }),
    );
    if (run.success || run.refusal) onAnswer?.();
    return run;
  });
}
