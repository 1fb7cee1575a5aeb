import { isFuture } from "date-fns";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { CreateWorkOrderDocument } from "#/workorders/shared/form/CreateWorkOrder.generated";
import { putIntoWorkOrderList } from "#/workorders/shared/list/workOrderListCache";

/** Puts the new work order on top of its list, unless it starts later. */
export const useCreateWorkOrderMutation = () =>
  useZLMutation(CreateWorkOrderDocument, {
    update(cache, { data }) {
      const workOrder = data?.createWorkOrder?.workOrder;
      const startsLater = workOrder?.startDate && isFuture(workOrder.startDate);
      if (workOrder && !startsLater) putIntoWorkOrderList(cache, workOrder);
    },
  })[0];
