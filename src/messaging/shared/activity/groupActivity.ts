import { getParentWorkOrder, type MessageThread, type ThreadMessage } from "#/messaging/shared/ThreadMessage";
import type { Placed } from "#/workorders/shared/getWorkOrderName";

export interface ActivityGroup {
  key: string;
  /** Absent where the oldest messages belong to none. */
  workOrder?: Placed & {
    id: number;
    seqId?: number | null;
    title?: string | null;
    dueDate?: { date?: string | null; isFullDay: boolean } | null;
  };
  data: ThreadMessage[];
}

/** Runs of messages of one work order, newest first. A message without one joins the run before it. */
export function groupActivity({ thread }: MessageThread): ActivityGroup[] {
  const groups: ActivityGroup[] = [];
  let previousId: number | undefined;
  for (const message of thread?.data ?? []) {
    const workOrder = getParentWorkOrder(message);
    const [open] = groups;
    if (open && (!workOrder || workOrder.id === previousId)) open.data.unshift(message);
    else groups.unshift({ key: String(message.id), workOrder, data: [message] });
    previousId = workOrder?.id;
  }
  return groups;
}
