import { useEffect, useEffectEvent } from "react";
import { IReadMarkerEntityType } from "#/data/schema.generated";
import { useMarkEntityReadMutation } from "#/messaging/shared/useMarkEntityReadMutation";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";
import { workOrderUpdatedAtGetter } from "#/workorders/shared/data/list/workOrderSorting";

interface Options {
  isDoneTab: boolean;
  organizationId: number;
  doneWorkOrders: readonly WorkOrderOfList[];
  /** Up to when the person has seen the list. */
  lastDoneRead?: string | null;
}

/** Marks the done list as read while the person looks at it, which removes its dot. */
export function useDoneListSeen({ isDoneTab, organizationId, doneWorkOrders, lastDoneRead }: Options): void {
  const markAsRead = useMarkEntityReadMutation();
  const see = useEffectEvent((workOrders: readonly WorkOrderOfList[]) => {
    const latest = workOrders.map(workOrderUpdatedAtGetter).reduce((a, b) => (a > b ? a : b), "");
    if (!organizationId || latest <= (lastDoneRead ?? "")) return;
    const entityType = IReadMarkerEntityType.WorkOrderInboxDone;
    // After a failure the mark is sent again when the list next changes.
    markAsRead({ entityId: organizationId, entityType, lastReadAt: latest }).catch(() => {});
  });
  useEffect(() => {
    if (isDoneTab) see(doneWorkOrders);
  }, [isDoneTab, doneWorkOrders]);
}
