import { useApolloClient } from "@apollo/client/react";
import { saveInTurn, sendInTurn } from "#/data/graphql/late/sendInTurn";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { OnboardingWorkOrderQueryDocument } from "#/onboarding/flow/OnboardingWorkOrderQuery.generated";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

/** Teams stay as they are unless `teamIds` are given. */
export type Assignment = { assigneeIds: number[]; teamIds?: number[] };

export const toAssignment = (users: readonly { id: number }[]): Assignment => ({
  assigneeIds: users.map(({ id }) => id),
});

/** Returns a function that replaces a work order's assignees. It shows a failure, and resolves to whether it worked. */
export function useAssignWorkOrder() {
  const editWorkOrder = saveInTurn([useEditWorkOrderMutation()]);

  return async (workOrderId: number, workOrder: Assignment): Promise<boolean> => {
    const pending = editWorkOrder({ variables: { input: { workOrderId, workOrder } } });
    return (await runSingleMutation(pending)).success;
  };
}

/** The same for people who join those who have taken a shared work order, perhaps since it was shown. */
export function useAddAssignees() {
  const client = useApolloClient();
  const editWorkOrder = useEditWorkOrderMutation();

  const add = (id: number, users: readonly { id: number }[]) =>
    sendInTurn("choices", async ({ after }) => {
      await after;
      const query = { query: OnboardingWorkOrderQueryDocument, variables: { id } };
      const { data } = await client.query({ ...query, fetchPolicy: "network-only" });
      const { assigneeIds } = toAssignment([...(data?.workOrder?.assignees ?? []), ...users]);
      const workOrder = { assigneeIds: [...new Set(assigneeIds)] };
      return editWorkOrder({ variables: { input: { workOrderId: id, workOrder } } });
    });
  return async (workOrderId: number, users: readonly { id: number }[]): Promise<boolean> =>
    (await runSingleMutation(add(workOrderId, users))).success;
}
