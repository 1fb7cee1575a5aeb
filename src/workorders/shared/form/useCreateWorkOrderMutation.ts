import { useZLMutation } from "#/data/graphql/useZLMutation";
import { CreateWorkOrderDocument } from "#/workorders/shared/form/CreateWorkOrder.generated";
import { putIntoWorkOrderList } from "#/workorders/shared/list/workOrderListCache";

/** Puts the new work order on top of its list. */
export const useCreateWorkOrderMutation = () =>
  useZLMutation(CreateWorkOrderDocument, {
    update(cache, { data }) {
      const workOrder = data?.createWorkOrder?.workOrder;
      if (workOrder) putIntoWorkOrderList(cache, workOrder);
    },
  })[0];
