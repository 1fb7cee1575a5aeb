import { expect, test } from "vitest";
import { IWorkOrderPriority, IWorkOrderStatus } from "#/data/schema.generated";
import { addUpsertedWorkOrder } from "#/workorders/shared/addUpsertedWorkOrder";

const makeWorkOrder = (id: number, changes: object = {}) => ({
  id,
  title: `Pump ${id}`,
  status: IWorkOrderStatus.Open,
  priority: IWorkOrderPriority.None,
  createdAt: "2026-01-01",
  updatedAt: "2026-01-01",
  isUnreadForMe: true,
  isUnreadForSorting: true,
  assignees: [],
  teams: [],
  tags: [],
  vendors: [],
  ...changes,
});

const makeList = (hasMore: boolean) => ({
  me: {
    id: 1,
    organization: { id: 1, workOrderCount: 1, workOrders: { hasMore, data: [makeWorkOrder(1)] } },
  },
});

const read = { isUnreadForMe: false };

test.each([
  ["a new one for the person", makeWorkOrder(2), true, {}, [2, 1]],
  ["anybody's, where the list is whole", makeWorkOrder(2, read), false, {}, [2, 1]],
  ["anybody's, which may belong to a later page", makeWorkOrder(2, read), true, {}, undefined],
  ["one that is listed", makeWorkOrder(1), false, {}, undefined],
  ["a done one", makeWorkOrder(2, { status: IWorkOrderStatus.Done }), false, {}, undefined],
  ["a deleted one", makeWorkOrder(2, { archivedAt: "2026-01-02" }), false, {}, undefined],
  ["one that only the service can test", makeWorkOrder(2), false, { parts: [3] }, undefined],
])("the to-do list hears of %s", (_, workOrder, hasMore, filters, expected) => {
  const list = addUpsertedWorkOrder(makeList(hasMore), workOrder, filters);
  expect(list?.me?.organization?.workOrders?.data.map(({ id }) => id)).toEqual(expected);
});
