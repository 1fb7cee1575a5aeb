import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkOrderTimePermissionQueryDocument } from "#/workorders/shared/time/WorkOrderTimePermissionQuery.generated";

/** For anybody. What a loaded work order says itself, `canCreateOwnTime`, is about the signed-in person. */
export function useCanCreateWorkOrderTime(variables: { id: number; forUserId?: number }): boolean {
  const { data } = useZLQuery(WorkOrderTimePermissionQueryDocument, {
    variables,
    skip: !variables.forUserId,
  });
  return data?.workOrder?.canCreateTime ?? false;
}
