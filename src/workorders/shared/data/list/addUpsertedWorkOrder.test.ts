import { expect, test, vi } from "vitest";
import { createCache } from "#/data/graphql/createCache";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { IWorkOrderPriority, IWorkOrderStatus } from "#/data/schema.generated";
import { persistor } from "#/data/store/store";
import { addUpsertedWorkOrder } from "#/workorders/shared/data/list/addUpsertedWorkOrder";
import {
  putIntoWorkOrderList,
  rememberListVariables,
} from "#/workorders/shared/data/list/workOrderListCache";
import { WorkOrderListQueryDocument } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";
import { WorkOrderListWorkOrderFragmentDoc } from "#/workorders/shared/data/list/WorkOrderListWorkOrder.generated";

const makeWorkOrder = (id: number, changes: object = {}) => ({
  __typename: "WorkOrder" as const,
  id,
  seqId: id,
  title: `Pump ${id}`,
  status: IWorkOrderStatus.Open,
  statusVariant: null,
  priority: IWorkOrderPriority.None,
  createdAt: "2026-01-01",
  updatedAt: "2026-01-01",
  archivedAt: null,
  lastMessageSentAt: null,
  isUnreadForMe: true,
  isUnreadForSorting: true,
  statusUser: null,
  creator: null,
  requester: null,
  completer: null,
  dueDate: null,
  thumbnail: null,
  location: null,
  asset: null,
  recurrence: null,
  assignees: [],
  teams: [],
  tags: [],
  vendors: [],
  ...changes,
});

/** A to-do list that holds work order 1. The given one is in the cache, as after an answer, but not in the list. */
function fillCache(workOrder: ReturnType<typeof makeWorkOrder>, hasMore: boolean) {
  const cache = createCache();
  const variables = { pagination: { limit: 50 } };
  rememberListVariables(true, variables);
  const workOrders = {
    __typename: "PaginatedWorkOrders" as const,
    cursor: "1",
    hasMore,
    data: [makeWorkOrder(1)],
  };
  const organization = { __typename: "Organization" as const, id: 7, workOrderCount: 1, workOrders };
  const list = { query: WorkOrderListQueryDocument, variables };
  cache.writeQuery({ ...list, data: { me: { __typename: "User", id: 1, organization } } });
  cache.writeFragment({
    fragment: WorkOrderListWorkOrderFragmentDoc,
    fragmentName: "WorkOrderListWorkOrder",
    data: workOrder,
  });
  const getRows = () => cache.readQuery(list)?.me?.organization?.workOrders?.data;
  return { cache, variables, getRows };
}

/** The rows of the to-do list after the event. */
function hear(...[workOrder, ...list]: Parameters<typeof fillCache>) {
  const { cache, variables, getRows } = fillCache(workOrder, ...list);
  addUpsertedWorkOrder(cache, workOrder, { organizationId: 7, variables });
  return getRows();
}

const read = { isUnreadForMe: false };
const person = { __typename: "User" as const, id: 5, firstName: "Ann", lastName: "Lee", img: null };
vi.spyOn(persistor, "getPersonId").mockReturnValue(person.id);

test.each([
  ["takes in a new one for the person", makeWorkOrder(2), true, [2, 1]],
  ["takes in one that was read if it has no further page", makeWorkOrder(2, read), false, [2, 1]],
  ["takes in the person's own", makeWorkOrder(2, { ...read, assignees: [person] }), true, [2, 1]],
  ["leaves others out if they may belong to a further page", makeWorkOrder(2, read), true, [1]],
  ["holds each once", makeWorkOrder(1), false, [1]],
  ["leaves out done ones", makeWorkOrder(2, { status: IWorkOrderStatus.Done }), false, [1]],
  ["leaves out deleted ones", makeWorkOrder(2, { archivedAt: "2026-01-02" }), false, [1]],
  ["leaves out what starts later", makeWorkOrder(2, { startDate: "2999-01-01" }), false, [1]],
])("the to-do list %s", (_, workOrder, hasMore, expected) => {
  expect(hear(workOrder, hasMore)?.map(({ id }) => id)).toEqual(expected);
});

test("a row that was read loses its dot, but keeps its place among the unread ones", () => {
  const rows = hear(makeWorkOrder(1, { ...read, isUnreadForSorting: false }), false);
  expect(rows).toMatchObject([{ isUnreadForMe: false, isUnreadForSorting: true }]);
});

test.each([
  [{ status: IWorkOrderStatus.Open }, [2, 1]],
  [{ status: IWorkOrderStatus.Done }, [1]],
  [{ startDate: "2999-01-01" }, [1]],
])("after the person has made or restored one with %j, the to-do list holds %j", (fields, expected) => {
  const workOrder = makeWorkOrder(2, { ...read, ...fields });
  const { cache, getRows } = fillCache(workOrder, true);
  setCurrentOrganizationId(7);
  putIntoWorkOrderList(cache, workOrder);
  expect(getRows()?.map(({ id }) => id)).toEqual(expected);
});
