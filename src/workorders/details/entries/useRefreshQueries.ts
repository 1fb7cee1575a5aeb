import type { DocumentNode } from "@apollo/client";
import { useApolloClient, useFragment } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { WorkOrderEntryTotalsFragmentDoc } from "#/workorders/details/entries/WorkOrderEntryTotals.generated";

/**
 * Refreshes a work order's entries and figures: when the given function is called, since a mutation's answer doesn't bring
 * them all, and when somebody else has changed the totals. Only queries of open screens are fetched again. A list with
 * further pages gives its own `refetch`, which keeps them.
 */
export function useRefreshQueries(
  workOrderId: number,
  tag: string,
  documents: readonly DocumentNode[],
  refetch?: () => Promise<unknown>,
): () => Promise<void> {
  const client = useApolloClient();
  const refresh = useMemoizedCallback(async () => {
    await Promise.all([refetch?.(), client.refetchQueries({ include: [...documents] })]).catch(
      (error: unknown) => logErrorAndGetMessage(error, tag),
    );
  });

  const { data } = useFragment({
    fragment: WorkOrderEntryTotalsFragmentDoc,
    from: { __typename: "WorkOrder", id: workOrderId },
  });
  const totals = JSON.stringify([data.updatedAt, data.timeInfo?.totalTime, data.expenditureInfo?.totalCost]);
  const shown = useRef(totals);
  useEffect(() => {
    if (shown.current !== totals) void refresh();
    shown.current = totals;
  }, [totals, refresh]);
  return refresh;
}
