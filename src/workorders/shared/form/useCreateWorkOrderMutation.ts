import { isFuture } from "date-fns";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { CreateWorkOrderDocument } from "#/workorders/shared/form/CreateWorkOrder.generated";
import {
  tryReadWorkOrderListQuery,
  writeWorkOrderListQuery,
} from "#/workorders/shared/list/workOrderListCache";

/** Puts the new work order on top of the to-do list, unless it starts later. */
export const useCreateWorkOrderMutation = () =>
  useZLMutation(CreateWorkOrderDocument, {
    update(cache, { data }) {
      const workOrder = data?.createWorkOrder?.workOrder;
      if (!workOrder || (workOrder.startDate && isFuture(workOrder.startDate))) return;
      const me = tryReadWorkOrderListQuery(cache)?.me;
      const page = me?.organization?.workOrders;
      if (!me?.organization || !page || page.data.some(({ id }) => id === workOrder.id)) return;
      const workOrders = { ...page, data: [workOrder, ...page.data] };
      writeWorkOrderListQuery(cache, { me: { ...me, organization: { ...me.organization, workOrders } } });
    },
  })[0];
