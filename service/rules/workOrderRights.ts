import type { Context } from "../Context";
import type { WorkOrderRow } from "../data/rows";
import { isAllowed } from "./rights";

/** What the person may do with one work order. */
export function workOrderRights(context: Context, row: WorkOrderRow) {
  const { userId, organization, membership, rights } = context;
  const isAdmin = membership?.role === "ADMIN";
  const isWorker = isAdmin || membership?.role === "MEMBER";
  const isThere = row.archivedAt === null;
  const isOpen = isThere && row.status !== "DONE";
  return {
    canArchive: isAdmin || (isWorker && row.creatorId === userId),
    canCancel: isOpen && isWorker && (organization?.experimentals.includes("cancelWorkOrder") ?? false),
    canChangeParts: isOpen && isWorker,
    canChangeStatus: isThere && isWorker,
    canDownload: isWorker,
    canEdit: isOpen && isWorker,
    canEditProcedure: isOpen && isWorker,
    canEmail: isWorker,
    canFillProcedure: isOpen && isWorker,
    canSeeComments: true,
    canWriteComments: isThere,
    // Nor may technicians correct it then. What a timer has measured by that time is taken all the same.
    canCreateTime: (forUserId: number | null | undefined) =>
      (isOpen || (isThere && isAdmin)) &&
      isAllowed(rights.workOrderTimes.create, (forUserId ?? userId) === userId),
  };
}
