import { expect, test } from "vitest";
import { IWorkOrderPriority, IWorkOrderStatus, IWorkRequestStatus } from "#/data/schema.generated";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeWorkOrderSections } from "#/workorders/list/makeWorkOrderSections";
import { splitByStatus } from "#/workorders/list/workOrderSections";

const ME = 1;
const MY_TEAM = 5;

const make = (id: number, people: number[] = [], teams: number[] = [], status = IWorkOrderStatus.Open) => ({
  id,
  title: `Pump ${id}`,
  status,
  priority: IWorkOrderPriority.None,
  createdAt: "2026-01-01",
  updatedAt: "2026-01-01",
  isUnreadForMe: false,
  isUnreadForSorting: false,
  assignees: people.map((id) => ({ id, firstName: "Ada" })),
  teams: teams.map((id) => ({ id, name: "Crew", canSeeDetails: true })),
  tags: [],
  vendors: [],
});

const request = {
  id: 1,
  title: "Light",
  requestStatus: IWorkRequestStatus.Pending,
  unreadForMe: false,
  updatedAt: "2026-01-01",
};
const requests = { id: 1, pendingRequestsCount: 6, pendingRequests: { hasMore: true, data: [request] } };

const nothing = () => {};

/** Each section as its title, its rows and what its foot offers. */
function outline(options: Partial<Parameters<typeof makeWorkOrderSections>[0]>) {
  const sections = makeWorkOrderSections(
    {
      workOrders: [],
      filters: {},
      query: "",
      now: new Date(),
      userId: ME,
      isUnfiltered: true,
      userTeams: [{ id: MY_TEAM }],
      isUserActionResultPending: false,
      onClear: nothing,
      onSeeAllRequests: nothing,
      ...options,
    },
    i18n.t,
    getLabels(),
  );
  return sections.map(({ title, data, onLoadMoreText }) =>
    [title, data.map((row) => (row.id === "empty" ? row.emptyType : row.id)).join(" "), onLoadMoreText]
      .filter(Boolean)
      .join(": "),
  );
}

const workOrders = [make(1), make(2, [7], [MY_TEAM]), make(3, [ME], [MY_TEAM]), make(4, [7], [8])];
const doneTab = {
  view: "LIST_DONE" as const,
  workOrders: [
    make(8, [], [], IWorkOrderStatus.Done),
    { ...make(9, [], [], IWorkOrderStatus.Done), lastMessageSentAt: "2026-01-02" },
  ],
};
const onFetchMore = async () => {};

test.each([
  [
    "requests and everybody's work orders, each once",
    { workOrders, requests, onFetchMore },
    ["Requests: 1", "Assigned to Me: 3", "Assigned To My Teams: 2", "All Open Work Orders: 1 4: Show more"],
  ],
  [
    "that the person has nothing to do",
    { workOrders: [make(4, [7])] },
    ["Assigned to Me: OWN", "All Open Work Orders: 4"],
  ],
  [
    "no such remark before the answer is there",
    { workOrders: [make(4, [7])], isUserActionResultPending: true },
    ["All Open Work Orders: 4"],
  ],
  ["what passes the filters", { workOrders, filters: { assignee: [ME] } }, ["Results Assigned to Me: 3"]],
  [
    "that answers are on their way where no row passes yet",
    { workOrders, filters: { vendor: [3] }, isUserActionResultPending: true },
    ["Results for Open Work Orders"],
  ],
  [
    "what the service has found in other places than the title",
    { workOrders, query: "shaft", isUnfiltered: false },
    ["Search results: 1 2 3 4"],
  ],
  [
    "no word about the person's own work under a filter",
    { workOrders: [make(4, [7])], filters: { assignee: [7] } },
    ["Results for Open Work Orders: 4"],
  ],
  [
    "open ones where only done ones are chosen, as in the schedule",
    { workOrders: [make(4, [ME])], filters: { status: ["DONE"] } },
    ["Results Assigned to Me: 4"],
  ],
  [
    "that nothing passes the filters",
    { workOrders, filters: { vendor: [3] } },
    ["Results for Open Work Orders: FILTER"],
  ],
  [
    "that the done ones are filtered, and none passes",
    { ...doneTab, filters: { vendor: [3] } },
    ["Search results: FILTER"],
  ],
  ["done ones in the service's order", doneTab, ["Done Work Orders (Most Recent First): 8 9"]],
  ["done results by their last update", { ...doneTab, query: "pump" }, ["Search results: 9 8"]],
  ["results alone", { workOrders, requests, query: "pump 4" }, ["Search results: 4"]],
  [
    "nothing before the service has answered",
    { workOrders, query: "belt", isUserActionResultPending: true },
    ["Search results"],
  ],
  ["that nothing was found", { workOrders, query: "belt" }, ["Search results: FILTER"]],
  [
    "done ones, whatever status is chosen for the others",
    {
      workOrders: [make(9, [], [], IWorkOrderStatus.Done)],
      view: "LIST_DONE" as const,
      filters: { status: ["OPEN"] },
      onFetchMore,
    },
    ["Done Work Orders (Most Recent First): 9: Show more done"],
  ],
])("the list shows %s", (_, options, expected) => {
  expect(outline(options)).toEqual(expected);
});

test("a work order changes its list with its status, before anything is fetched", () => {
  const done = make(1, [], [], IWorkOrderStatus.Done);
  const lists = splitByStatus([done, make(2)], [make(3), make(2)]);
  expect(lists.todo.map(({ id }) => id)).toEqual([3, 2]);
  expect(lists.done).toEqual([]);
});
