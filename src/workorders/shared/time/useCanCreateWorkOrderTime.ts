import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkOrderTimePermissionQueryDocument } from "#/workorders/shared/time/WorkOrderTimePermissionQuery.generated";

interface Options {
  workOrderId: number;
  forUserId?: number;
  /** What the loaded work order says about the signed-in person. It counts until there is an answer, and offline. */
  canCreateOwnTime?: boolean | null;
}

export function useCanCreateWorkOrderTime({ workOrderId, forUserId, canCreateOwnTime }: Options): boolean {
  const { data } = useZLQuery(WorkOrderTimePermissionQueryDocument, {
    variables: { id: workOrderId, forUserId },
    skip: !forUserId,
  });
  return data?.workOrder?.canCreateTime ?? canCreateOwnTime ?? false;
}
