import type { IWorkOrderStatus } from "#/data/schema.generated";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/** Options for the mutation that make the new status show before the service has answered. */
export const getStatusChange = (workOrder: DetailedWorkOrder, status: IWorkOrderStatus) => ({
  variables: { input: { status, workOrderId: workOrder.id } },
  optimisticResponse: {
    changeWorkOrderStatus: {
      __typename: "WorkOrderResponse" as const,
      success: true,
      errors: [],
      actions: [],
      workOrder: { ...workOrder, status, statusVariant: null },
    },
  },
});
