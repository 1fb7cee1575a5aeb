import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ChangeWorkOrderStatusDocument } from "#/workorders/shared/status/ChangeWorkOrderStatus.generated";

export function useChangeWorkOrderStatusMutation() {
  const [mutate] = useZLMutation(ChangeWorkOrderStatusDocument);
  return (options: Parameters<typeof mutate>[0] & { variables: { input: { workOrderId: number } } }) =>
    sendInTurn(`WorkOrder:${options.variables.input.workOrderId}`, (context) =>
      mutate({ ...options, context }),
    );
}
