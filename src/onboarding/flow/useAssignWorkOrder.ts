import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

/** Teams stay as they are unless `teamIds` are given. */
export type Assignment = { assigneeIds: number[]; teamIds?: number[] };

export const toAssignment = (users: readonly { id: number }[]): Assignment => ({
  assigneeIds: users.map(({ id }) => id),
});

/** Gives the function that replaces a work order's assignees. It tells a failure, and yields whether it has worked. */
export function useAssignWorkOrder(tag: string, action: string) {
  const editWorkOrder = useEditWorkOrderMutation();

  return async (workOrderId: number, workOrder: Assignment): Promise<boolean> => {
    const pending = editWorkOrder({ variables: { input: { workOrderId, workOrder } } });
    return (await runSingleMutation(tag, action, pending, { onError: showErrorAlert })).success;
  };
}
