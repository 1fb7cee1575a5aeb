import { type IEntityPermissionValue, IWorkOrderStatus } from "#/data/schema.generated";
import { isPermissionAllowed } from "#/session/organizationPermissions";

/** Once a work order is done, only administrators change its time and its costs. */
export const canModifyEntries = (isAdmin: boolean, status: IWorkOrderStatus): boolean =>
  isAdmin || status !== IWorkOrderStatus.Done;

/** A deleted work order takes nothing more. */
export const canCreateEntries = (
  workOrder: { status: IWorkOrderStatus; archivedAt?: string | null },
  permission: IEntityPermissionValue | null | undefined,
  { isAdmin, isMine }: { isAdmin: boolean; isMine: boolean },
): boolean =>
  !workOrder.archivedAt &&
  isPermissionAllowed(permission, { me: isMine }) &&
  canModifyEntries(isAdmin, workOrder.status);
