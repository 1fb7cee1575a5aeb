import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import { Errand } from "#/data/graphql/Errand";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import {
  type ICreateWorkOrderInput,
  ISortDirection,
  IWorkOrderSortableColumn,
} from "#/data/schema.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";
import {
  CreateWorkOrderDocument,
  type ICreateWorkOrderMutation,
} from "#/workorders/shared/form/CreateWorkOrder.generated";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";
import { WorkOrderListQueryDocument } from "#/workorders/shared/list/WorkOrderListQuery.generated";
import { putIntoWorkOrderList } from "#/workorders/shared/list/workOrderListCache";

const sortBy = {
  sorters: [{ column: IWorkOrderSortableColumn.CreatedAt, direction: ISortDirection.Desc }],
};

/** Gives the function that creates a draft's work order, once, and puts it on top of its list. */
export function useCreateWorkOrder(draft: SendableDraft<ICreateWorkOrderInput>) {
  const { user, organization } = useAuthUserRole();
  const editWorkOrder = useEditWorkOrderMutation();
  const [createWorkOrder] = useZLMutation(CreateWorkOrderDocument, {
    update(cache, { data }) {
      const workOrder = data?.createWorkOrder?.workOrder;
      if (workOrder) putIntoWorkOrderList(cache, workOrder);
    },
  });

  async function findAlike({ workOrder }: ICreateWorkOrderInput) {
    const { me } = await new Errand(organization?.id ?? 0).query(WorkOrderListQueryDocument, {
      filters: { creators: user ? [user.id] : [] },
      sortBy,
      pagination: { limit: ZL_PAGINATION_LIMIT.VERY_SMALL },
    });
    return (me?.organization?.workOrders?.data ?? []).filter(({ title }) => title === workOrder?.title);
  }

  return (input: ICreateWorkOrderInput): Promise<{ data?: ICreateWorkOrderMutation }> =>
    createOnce(draft, input, {
      findAlike,
      send: () => createWorkOrder({ variables: { input } }),
      async onArrived(workOrder, sent) {
        if (!sent) return { data: { createWorkOrder: { success: true, workOrder } } };
        const { workOrder: changes, requesterId } = input;
        const { data } = await editWorkOrder({
          variables: { input: { workOrderId: workOrder.id, workOrder: changes, requesterId } },
        });
        const { success = false, errors } = data?.editWorkOrder ?? {};
        return { data: { createWorkOrder: { success, errors, workOrder } } };
      },
    });
}
