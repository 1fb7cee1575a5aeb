import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import type { Action } from "#/ui/sheets/useActions";
import { logStopwatch } from "#/workorders/shared/time/stopwatch/logStopwatch";
import { ArchiveWorkOrderDocument } from "#/workorders/shared/data/details/ArchiveWorkOrder.generated";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { putIntoWorkOrderList } from "#/workorders/shared/data/list/workOrderListCache";

interface Listeners {
  onSend?: () => void;
  /** Called after a success, and after a refusal too: somebody else may have been quicker. */
  onAnswer?: () => void;
}

export function useArchiveWorkOrderAction(
  workOrder: DetailedWorkOrder,
  { onSend, onAnswer }: Listeners = {},
): Action {
  const workOrderId = workOrder.id;
  const [mutate] = useZLMutation(ArchiveWorkOrderDocument, {
    update(cache, { data }) {
      const workOrder = data?.archiveWorkOrder?.workOrder;
      // A deleted work order leaves the lists by itself.
      if (workOrder && !workOrder.archivedAt) putIntoWorkOrderList(cache, workOrder);
    },
  });
  return useArchiveAction({ ...workOrder, name: workOrder.title }, async (archive) => {
    // A deleted work order takes no more time.
    if (archive && !(await logStopwatch(workOrderId, "useArchiveWorkOrderAction"))) return undefined;
    onSend?.();
    const run = await runSingleMutation(mutate({ variables: { workOrderId, archive } }));
    if (run.success || run.refusal) onAnswer?.();
    return run;
  });
}
