/*
 * Creates a work order from a draft by handing createOnce the means to look for one already made,
 * to recognise it, to send a new one and to bring an existing one up to date. Candidates come from
 * the approved request, from the due day or from the person's newest work orders. An update deals
 * with the procedure first and with the remaining values after it, and its outcome takes the same
 * shape as that of a creation.
 */
import { useApolloClient } from "@apollo/client/react";
import { endOfDay, startOfDay } from "date-fns";
import { createOnce, isNamed, type SendableDraft } from "#/data/graphql/late/createOnce";
import type { Errand } from "#/data/graphql/Errand";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import {
  type ICreateWorkOrderInput,
  ISortDirection,
  IWorkOrderSortableColumn,
  IWorkOrderStatus,
} from "#/data/schema.generated";
import { i18n } from "#/i18n/i18n";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { refuseInStatus } from "#/ui/entities/refuseInStatus";
import {
  CreateWorkOrderDocument,
  type ICreateWorkOrderMutation,
} from "#/workorders/shared/form/CreateWorkOrder.generated";
import { DetachWorkOrderFormDocument } from "#/workorders/shared/form/edit/DetachWorkOrderForm.generated";
import { OwnDueWorkOrdersQueryDocument } from "#/workorders/shared/form/OwnDueWorkOrdersQuery.generated";
import { useAttachWorkOrderFormMutation } from "#/workorders/shared/form/useAttachWorkOrderFormMutation";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { WorkOrderListQueryDocument } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";
import { WorkOrderOfRequestQueryDocument } from "#/workorders/shared/form/WorkOrderOfRequestQuery.generated";
import { useMayReplaceProcedure } from "#/workorders/shared/form/useMayReplaceProcedure";
import { putIntoWorkOrderList } from "#/workorders/shared/data/list/workOrderListCache";

/**
 * Newest first, so that a limit cuts off the oldest.
 */
const sortBy = {
  sorters: [{ column: IWorkOrderSortableColumn.CreatedAt, direction: ISortDirection.Desc }],
};

/** The newest work orders that the person has made. */
export async function findOwnNewest(errand: Errand, userId: number | undefined, limit: number) {
  const { me } = await errand.query(WorkOrderListQueryDocument, {
    filters: { creators: userId ? [userId] : [] },
    sortBy,
    pagination: { limit },
  });
  // A missing level in the answer counts as nothing found.
  return me?.organization?.workOrders?.data ?? [];
}

/** Those due on a day, whenever they start: the list leaves out what starts later. */
async function findOwnDue(errand: Errand, userId: number | undefined, dueDate: string) {
  // The day runs from midnight to its last millisecond in the device's time zone, and is then sent
  // in UTC.
  const { me } = await errand.query(OwnDueWorkOrdersQueryDocument, {
    from: startOfDay(dueDate).toISOString(),
    to: endOfDay(dueDate).toISOString(),
    filters: { creators: userId ? [userId] : [] },
  });
  const events = me?.organization?.workOrderCalendar?.events ?? [];
  // The calendar also holds events without a work order; these are dropped.
  return events.flatMap((event) => ("workOrder" in event ? event.workOrder : []));
}

/** The one that the person has approved a request with. Ten people report one broken lift in the same words. */
async function findOfRequest(errand: Errand, userId: number | undefined, workRequestId: number) {
  const { workRequest } = await errand.query(WorkOrderOfRequestQueryDocument, { workRequestId });
  // A work order counts only if this person reviewed the request. One approved by somebody else
  // gives an empty list.
  return workRequest?.workOrder && workRequest.reviewer?.id === userId ? [workRequest.workOrder] : [];
}

/** Gives the function that creates a draft's work order, once, and puts it on top of its list. */
export function useCreateWorkOrder(draft: SendableDraft) {
  const { user } = useAuthUserRole();
  const editWorkOrder = useEditWorkOrderMutation();
  const attachForm = useAttachWorkOrderFormMutation();
  const mayReplace = useMayReplaceProcedure();
  const client = useApolloClient();
  const [detachForm] = useZLMutation(DetachWorkOrderFormDocument);
  const [createWorkOrder] = useZLMutation(CreateWorkOrderDocument, {
    update(cache, { data }) {
      const workOrder = data?.createWorkOrder?.workOrder;
      if (workOrder) putIntoWorkOrderList(cache, workOrder);
    },
  });

  /** A colleague's answers stay, and the person is told. What they have sent themselves goes without a question. */
  async function changeProcedure(
    workOrderId: number,
    { workOrderForm, saveFormAsTemplate: saveAsTemplate }: ICreateWorkOrderInput,
  ) {
    // The cache may predate a colleague's answers, so this always asks the server.
    const latest = await client.query({
      query: WorkOrderDetailsDocument,
      variables: { id: workOrderId },
      fetchPolicy: "network-only",
    });
    const attached = latest.data?.workOrder?.form;
    // With answers present, mayReplace shows its message and gives false, so the attached
    // procedure stays. It gets the result just read, which spares a second request. The undefined
    // returned here isn't a failure: the other values are still saved.
    if (attached?.lastFilledAt && !(await mayReplace(async () => latest))) return undefined;
    // A new procedure is sent straight away, without detaching the old one first.
    if (workOrderForm) {
      const { data } = await attachForm({
        variables: { input: { workOrderId, workOrderForm, saveAsTemplate } },
      });
      return data?.attachWorkOrderForm;
    }
    // No procedure is wanted from here on, so there is work to do only if one is attached.
    if (!attached) return undefined;
    const { data } = await detachForm({ variables: { input: { workOrderFormId: attached.id } } });
    return data?.detachWorkOrderForm;
  }

  return (input: ICreateWorkOrderInput): Promise<{ data?: ICreateWorkOrderMutation }> => {
    const { workOrderForm, requesterId, workRequestId } = input;
    // Taken out of the values so that both lists travel as one entry, `files`; edit spreads them
    // back into the work order.
    const { attachments, attachmentIds, ...values } = input.workOrder ?? {};
    // The service takes the files only as a whole.
    const files = { attachments, attachmentIds };
    // A work order made from a request needs no comparison, since the request identifies it.
    // Otherwise title, asset and location decide. No asset matches only no asset, with null and
    // undefined taken as equal, while a location is compared only if the draft has one: a draft
    // without either doesn't match a work order on asset 7, but may match one at any location.
    return createOnce(
      draft,
      { ...values, files, workOrderForm, requesterId, workRequestId },
      {
        findAlike({ startDate, dueDate }, errand, limit) {
          if (workRequestId) return findOfRequest(errand, user?.id, workRequestId);
          // A start date may keep the work order out of the normal list, so with a due date the
          // search goes by that day. Without both dates the newest ones are searched.
          return startDate && dueDate?.date
            ? findOwnDue(errand, user?.id, dueDate.date)
            : findOwnNewest(errand, user?.id, limit);
        },
        // The service gives the repairs of all ladders the same title.
        isAlike: (made, { title, assetId, locationId }) =>
          !!workRequestId ||
          (isNamed(title)(made) &&
            (made.asset?.id ?? null) === (assetId ?? null) &&
            (!locationId || made.location?.id === locationId)),
        isFinished: ({ status }) => status === IWorkOrderStatus.Done,
        // Sends the input as it came, not the values regrouped above.
        send: () => createWorkOrder({ variables: { input } }),
        isOnly: !!workRequestId,
        async edit(
          { id: workOrderId, title, status },
          { files, workOrderForm, requesterId, workRequestId: _stays, ...changes },
        ) {
          // A finished work order is refused before anything is sent, so neither its procedure nor
          // its values change.
          if (status === IWorkOrderStatus.Done)
            throw refuseInStatus(title, i18n.t("workOrders::status.done")).error;
          // Undefined means the procedure is unchanged and is left alone; null goes on to
          // changeProcedure, which detaches what is there.
          const outcome = workOrderForm !== undefined && (await changeProcedure(workOrderId, input));
          // A refused procedure change ends the edit here, before the other values are sent, and
          // its outcome becomes the answer.
          if (outcome && !outcome.success) return outcome;
          const { data } = await editWorkOrder({
            variables: { input: { workOrderId, workOrder: { ...changes, ...files }, requesterId } },
          });
          return data?.editWorkOrder;
        },
        // Puts the outcome under createWorkOrder, so the caller reads one shape whether the work
        // order was created or edited.
        toAnswer: (outcome, workOrder) => ({ data: { createWorkOrder: { ...outcome, workOrder } } }),
      },
    );
  };
}
