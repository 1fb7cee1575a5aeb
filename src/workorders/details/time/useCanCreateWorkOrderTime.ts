import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkOrderTimePermissionQueryDocument } from "#/workorders/details/time/WorkOrderTimePermissionQuery.generated";

interface Options {
  workOrderId: number;
  forUserId?: number;
  /** For offline mode, where people log only their own time: what the work order on the device says about that. */
  canCreateOwnTime?: boolean | null;
}

export function useCanCreateWorkOrderTime({ workOrderId, forUserId, canCreateOwnTime }: Options): boolean {
  const { data } = useZLQuery(WorkOrderTimePermissionQueryDocument, {
    variables: { id: workOrderId, forUserId },
    skip: !forUserId,
  });
  return data?.workOrder?.canCreateTime ?? canCreateOwnTime ?? false;
}
