import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

/** Teams stay as they are unless `teamIds` are given. */
export type Assignment = { assigneeIds: number[]; teamIds?: number[] };

export const toAssignment = (users: readonly { id: number }[]): Assignment => ({
  assigneeIds: users.map(({ id }) => id),
});

/** Returns a function that replaces a work order's assignees. It shows a failure, and resolves to whether it worked. */
export function useAssignWorkOrder() {
  const editWorkOrder = useEditWorkOrderMutation();

  return async (workOrderId: number, workOrder: Assignment): Promise<boolean> => {
    const pending = editWorkOrder({ variables: { input: { workOrderId, workOrder } } });
    return (await runSingleMutation(pending)).success;
  };
}
