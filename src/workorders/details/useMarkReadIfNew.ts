/*
 * Sends a read marker with the `updatedAt` on show while the work order counts as unread. The
 * effect has no dependency list and runs after each render, so its guards alone hold back repeats.
 * Offline or during a running submission it leaves `told` as it is, and a later render can still
 * send.
 */
import { useEffect, useRef } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { IReadMarkerEntityType } from "#/data/schema.generated";
import { isWorkOrderUnread } from "#/messaging/shared/unread";
import { useMarkEntityReadMutation } from "#/messaging/shared/useMarkEntityReadMutation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/** Tells the service once about each state of the work order that the person has now seen. Fails quietly. */
export function useMarkReadIfNew({ id, updatedAt, lastReadAt }: DetailedWorkOrder, isOffline: boolean): void {
  const { user } = useAuthUserRole();
  const markEntityRead = useMarkEntityReadMutation();
  const { submit, submitting } = useSubmission();
  const told = useRef<string>(undefined);
  const isUnread =
    !!user && isWorkOrderUnread({ upsertedAt: updatedAt, lastReadAt, userCreatedAt: user.createdAt ?? "" });

  useEffect(() => {
    if (!isUnread || isOffline || submitting || told.current === updatedAt) return;
    // Set before sending, so a failed marker isn't repeated for the same `updatedAt` while
    // mounted; a newer value passes the guard again.
    told.current = updatedAt;
    const input = { entityId: id, entityType: IReadMarkerEntityType.WorkOrder, lastReadAt: updatedAt };
    void submit(() =>
      markEntityRead(input).catch((error: unknown) =>
        logErrorAndGetMessage(error, "WorkOrderDetailsContainer:markReadIfNew"),
      ),
    );
  });
}
