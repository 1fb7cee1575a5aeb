import { useApolloClient } from "@apollo/client/react";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IClientSideAction, IFormRowType } from "#/data/schema.generated";
import { addStatusToCopy } from "#/offline/shared/addStatusToCopy";
import { forgetPendingStatus } from "#/offline/shared/forgetPendingStatus";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import {
  ChangeWorkOrderStatusDocument,
  type IChangeWorkOrderStatusMutation,
  type IChangeWorkOrderStatusMutationVariables,
} from "#/workorders/shared/status/ChangeWorkOrderStatus.generated";

export function useChangeWorkOrderStatusMutation() {
  const client = useApolloClient();
  const [mutate] = useZLMutation(ChangeWorkOrderStatusDocument);

  /** If the change has arrived, and only its answer was lost, nothing has failed. */
  async function recover(
    { input }: IChangeWorkOrderStatusMutationVariables,
    error: unknown,
  ): Promise<{ data?: IChangeWorkOrderStatusMutation }> {
    const variables = { id: input.workOrderId };
    const latest = await client
      .query({ query: WorkOrderDetailsDocument, variables, fetchPolicy: "network-only" })
      .catch(() => undefined);
    const workOrder = latest?.data?.workOrder;
    if (workOrder?.status !== input.status) throw error;
    const hasFailure = workOrder.form?.rows?.some(
      ({ type, value }) => type === IFormRowType.RadioStandardTest && value === "FAIL",
    );
    // The service may have offered to create the corrective action itself. The person can always do so in the form.
    const actions = hasFailure ? [{ action: IClientSideAction.CaPromptForManual }] : [];
    return { data: { changeWorkOrderStatus: { success: true, actions, workOrder } } };
  }

  return async (
    options: Parameters<typeof mutate>[0] & { variables: IChangeWorkOrderStatusMutationVariables },
  ): Promise<{ data?: IChangeWorkOrderStatusMutation }> => {
    const { workOrderId } = options.variables.input;
    const organizationId = getCurrentOrganizationId() ?? 0;
    const answer = await sendInTurn(`WorkOrder:${workOrderId}/`, (context) =>
      mutate({ ...options, context }).catch((error: unknown) => recover(options.variables, error)),
    );
    const { success, workOrder } = answer.data?.changeWorkOrderStatus ?? {};
    if (success && workOrder) {
      void addStatusToCopy(organizationId, workOrder);
      void forgetPendingStatus(organizationId, workOrderId);
    }
    return answer;
  };
}
