import { expect, test } from "vitest";
import { IWorkRequestStatus } from "#/data/schema.generated";
import { withUpsertedRequest } from "#/workorders/list/usePendingWorkRequestListQuery";

const makeRequest = (id: number, requestStatus: IWorkRequestStatus, unreadForMe = true) => ({
  id,
  title: `Light ${id}`,
  requestStatus,
  unreadForMe,
  updatedAt: "2026-01-01",
});
const { Pending, Approved } = IWorkRequestStatus;

const upsert = (workRequest: ReturnType<typeof makeRequest>, hasMore = false) => {
  const data = [makeRequest(1, Pending), makeRequest(2, Pending)];
  const pendingRequestsCount = hasMore ? 7 : 2;
  const list = {
    me: { id: 1, organization: { id: 1, pendingRequestsCount, pendingRequests: { hasMore, data } } },
  };
  const organization = withUpsertedRequest(list, workRequest)?.me?.organization;
  return (
    organization && [
      organization.pendingRequestsCount,
      organization.pendingRequests?.data.map(({ id }) => id),
    ]
  );
};

test("a new request comes on top of the list, and leaves it once somebody has decided", () => {
  expect(upsert(makeRequest(3, Pending))).toEqual([3, [3, 1, 2]]);
  expect(upsert(makeRequest(3, Pending, false))).toBeUndefined();
  expect(upsert(makeRequest(1, Approved, false))).toEqual([1, [2]]);
  expect(upsert(makeRequest(1, Approved), true)).toEqual([6, [2]]);
  expect(upsert(makeRequest(3, Approved))).toBeUndefined();
});
