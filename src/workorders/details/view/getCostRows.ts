import type { OrganizationFlags, OrganizationPermissions } from "#/data/store/contextCache";
import { isModuleAvailable } from "#/session/organizationFlags";
import { isPermissionAllowed } from "#/session/organizationPermissions";
import { canCreateEntries } from "#/workorders/details/entries/canModifyEntries";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

type Flags = Pick<
  OrganizationFlags,
  "partsInventoryModule" | "workOrderTimeModule" | "workOrderExpenditureModule"
>;
type Permissions = Pick<OrganizationPermissions, "workOrderTimes" | "workOrderExpenditures">;
type Costs = Pick<
  DetailedWorkOrder,
  "archivedAt" | "status" | "parts" | "canChangeParts" | "timeInfo" | "expenditureInfo"
>;

/** In cents. */
export const getPartsCost = (parts: readonly { quantityUsed: number; unitCost?: number | null }[]): number =>
  parts.reduce((sum, { quantityUsed, unitCost }) => sum + quantityUsed * (unitCost ?? 0), 0);

/** Which costs of a work order the person sees, and their amounts in cents. */
export function getCostRows(workOrder: Costs, flags: Flags, permissions: Permissions, isAdmin: boolean) {
  const getRow = (
    flag: Flags[keyof Flags],
    rights: Permissions[keyof Permissions],
    count?: number | null,
    cost?: number | null,
  ) => {
    const isHidden = !!flag?.enabled && !isPermissionAllowed(rights?.viewCost);
    const mayAdd = canCreateEntries(workOrder, rights?.create, { isAdmin, isMine: true });
    return {
      isShown: isModuleAvailable(flag) && (mayAdd || !!count),
      cost: flag?.enabled && !isHidden ? (cost ?? 0) : 0,
      isHidden,
    };
  };
  const { timeInfo, expenditureInfo } = workOrder;
  const used = workOrder.parts ?? [];
  const parts = {
    isShown: isModuleAvailable(flags.partsInventoryModule) && (workOrder.canChangeParts || used.length > 0),
    cost: flags.partsInventoryModule?.enabled ? getPartsCost(used) : 0,
  };
  const time = getRow(
    flags.workOrderTimeModule,
    permissions.workOrderTimes,
    timeInfo?.totalTime,
    timeInfo?.totalCost,
  );
  const other = getRow(
    flags.workOrderExpenditureModule,
    permissions.workOrderExpenditures,
    expenditureInfo?.expenditureCount,
    expenditureInfo?.totalCost,
  );

  // The total of a single amount says nothing new, and one that leaves out a hidden amount is wrong.
  const hasTotal =
    !time.isHidden && !other.isHidden && [parts, time, other].filter(({ cost }) => cost).length > 1;
  return { parts, time, other, total: hasTotal ? parts.cost + time.cost + other.cost : undefined };
}
