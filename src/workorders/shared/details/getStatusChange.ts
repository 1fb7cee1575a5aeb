import type { IWorkOrderStatus } from "#/data/schema.generated";
import type { DetailedWorkOrder } from "#/workorders/shared/details/useWorkOrderDetailsQuery";

/** The options of a change of status that shows before the service has answered. */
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
