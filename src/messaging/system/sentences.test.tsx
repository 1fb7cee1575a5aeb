import { renderToStaticMarkup } from "react-dom/server";
import { expect, test } from "vitest";
import { SystemMessageRow } from "#/messaging/shared/SystemMessageRow";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";

const ada = { id: 1, firstName: "Ada", lastName: "King" };
const bo = { id: 2, firstName: "Bo", lastName: "Li" };
const team = { id: 3, name: "Night" };
const [pump, fan] = [
  { id: 4, name: "Pump" },
  { id: 5, name: "Fan" },
];
const hall = { id: 6, name: "Hall 1", parent: { id: 7, name: "Yard" } };
const failures = [{ label: "Belt", value: "PASS", reason: "STANDARD_TEST_FAILURE" }, { label: "Oil" }];
const at = (hour: number) => new Date(2020, 0, 15, hour).toISOString();

function read(kind: string, extraData: object | null, showParentInfo: boolean) {
  const parent = { __typename: "WorkOrder", id: 9, seqId: 7, title: "Leak" };
  const message = {
    __typename: `System${kind}Message`,
    id: 1,
    author: ada,
    createdAt: at(9),
    content: { text: "did it." },
    parent,
    extraData,
  };
  const page = document.createElement("div");
  page.innerHTML = renderToStaticMarkup(
    <SystemMessageRow message={message as ThreadMessage} showParentInfo={showParentInfo} />,
  );
  return page.textContent.replace(/\s+/g, " ").replace("Ada King", "").trim();
}

/** The kind, its further fields, the words in a thread, and those with the link to the work order. */
const cases: [string, object | null, string, string?][] = [
  ["Generic", null, "did it.", "did it. #7 Leak"],
  ["WorkOrderTitleChanged", null, "did it."],
  ["PartRestocked", null, "did it."],
  ["WorkOrderCreated", null, "did it.", "created #7 Leak."],
  ["WorkOrderRequested", null, "did it.", "requested #7 Leak."],
  ["PartsChanged", { partsChanged: [{}, {}] }, "did it.", "changed 2 parts attached to #7 Leak."],
  ["UserLeft", { remover: bo }, "was removed from the organization by Bo Li."],
  [
    "WorkOrderStatusChanged",
    { oldStatus: "DONE", newStatus: "IN_PROGRESS" },
    "Reopened this Work Order and started progress on it.",
    "Reopened #7 Leak and started progress on it.",
  ],
  [
    "WorkOrderStatusChanged",
    { oldStatus: "ON_HOLD", newStatus: "OPEN" },
    "Removed this Work Order from being on hold.",
  ],
  ["WorkOrderStatusChanged", { newStatus: "DONE", newStatusVariant: "SKIPPED" }, "Skipped this Work Order"],
  ["WorkOrderStatusChanged", { newStatus: "DONE" }, "Completed the Work Order.", "Completed #7 Leak."],
  [
    "WorkOrderStatusChanged",
    { newStatus: "DONE", failures },
    "completed the work order with 2 alerts:✓ Inspection PASS for “Belt”🔔 Alert for Oil",
    "Completed #7 Leak with 2 alerts.",
  ],
  [
    "WorkOrderStatusChanged",
    { newStatus: "DONE", failures, escalatedUsers: [bo], escalatedTeams: [team] },
    "completed the work order with flags. It has been escalated to the following user: Bo Li; and to the following team: N Night.",
    "Completed #7 Leak with flags.",
  ],
  [
    "WorkOrderAssetChanged",
    { newAsset: pump },
    "assigned the Pump asset.",
    "assigned the Pump asset on #7 Leak",
  ],
  [
    "WorkOrderAssetChanged",
    { oldAsset: { ...pump, location: hall }, newAsset: { ...pump, parent: fan, location: hall } },
    "changed the assigned asset from Pump (Hall 1, Yard) to Pump (Fan, Hall 1, Yard).",
  ],
  [
    "WorkOrderLocationChanged",
    { oldLocation: pump, newLocation: fan, asset: pump },
    "changed the assigned location from Pump to Fan because Pump's location was updated.",
  ],
  ["WorkOrderAssigneesAdded", { users: [bo, bo] }, "added Bo Li and Bo Li to the assignees."],
  [
    "WorkOrderAssigneesAdded",
    { users: [bo], assignedReason: "LOGGED_TIME" },
    "assigned Bo Li to this work order by logging time.",
  ],
  [
    "WorkOrderAssigneesAdded",
    { users: [ada], assignedReason: "LOGGED_TIME" },
    "logged time and was assigned to this work order.",
  ],
  [
    "WorkOrderAssigneesAdded",
    { users: [ada, bo], assignedReason: "NEW" },
    "assigned 2 new users to this work order.",
  ],
  [
    "WorkOrderAssigneesRemoved",
    { users: [bo] },
    "removed Bo Li from the assignees.",
    "removed Bo Li from the assignees on #7 Leak.",
  ],
  ["WorkOrderTeamsAdded", { teams: [team] }, "added N Night to the assigned teams."],
  ["WorkOrderTeamsRemoved", { teams: [] }, "did it.", "did it."],
  ["WorkOrderTagsRemoved", { tags: [{ id: 1, label: "Safety" }] }, "removed Safety from the Categories."],
  ["WorkOrderVendorsAdded", { vendors: [pump] }, "added Pump to the vendors."],
  [
    "WorkOrderDueDateChanged",
    { oldDueDate: { date: at(12), isFullDay: true }, newDueDate: { date: at(15), isFullDay: false } },
    "added a due time (3:00 PM).",
  ],
  [
    "WorkOrderDueDateChanged",
    { oldDueDate: { date: at(12), isFullDay: true } },
    "removed the due date (was 01/15/2020).",
  ],
  ["WorkOrderStartDateChanged", { newStartDate: at(8) }, "set the start date to 01/15/2020, 8:00 AM."],
  [
    "WorkOrderFormChanged",
    { newFormId: 1, newFormTitle: "A", newFormFieldCount: 1 },
    "attached a new procedure: A (1 field) to the work order.",
  ],
  [
    "WorkOrderFormChanged",
    { oldFormId: 1, newFormId: 1, oldFormTitle: "A", newFormTitle: "B", newFormFieldCount: 3 },
    "renamed the attached procedure from A to B and changed the amount of fields to 3.",
  ],
  ["WorkOrderFormChanged", { oldFormId: 1, newFormId: 1, newFormFieldCount: 0 }, "did it."],
  ["WorkOrderPriorityChanged", { oldPriority: "LOW", newPriority: "NONE" }, "removed the Low priority."],
  ["WorkOrderPriorityChanged", { oldPriority: "NONE", newPriority: "HIGH" }, "set the priority to High."],
  [
    "WorkOrderPriorityChanged",
    { oldPriority: "LOW", newPriority: "HIGH" },
    "changed the priority from Low to High.",
  ],
  [
    "WorkOrderRepeatabilityChanged",
    { newRepeatability: { type: "DAILY", interval: 1 } },
    "set the work order to now repeat every day.",
  ],
  ["WorkOrderTitleChanged", { oldTitle: "A", newTitle: "B" }, "changed the title from A to B."],
  [
    "WorkOrderEmailed",
    { emails: ["a@b.example"], format: "PDF" },
    "emailed the work order as a PDF to 1 person.",
  ],
  ["WorkOrderDescriptionChanged", {}, "added a description on this work order."],
  [
    "WorkOrderTimeAdded",
    { timeAddedDuration: 7200, timeAddedType: "INSPECTION" },
    "logged 2h 0m 0s of Inspection time on this work order.",
  ],
  [
    "PartRestocked",
    { restockQuantity: { oldValue: 1, newValue: 4 }, restockUnitCost: 250, reason: { text: "Box" } },
    "added 3 units to the inventory at a cost of $2.50 and left the following note: “Box”",
  ],
  [
    "PartRestocked",
    { restockQuantity: { oldValue: 4, newValue: 3 }, restockUnitCost: 250 },
    "removed 1 unit from the inventory.",
  ],
  [
    "PartMinimumQuantityChanged",
    { escalatedTeams: [team] },
    "did it. ⚠️ Critical part has fallen below minimum quantity. Notifications have been sent to the following team: N Night.",
  ],
  [
    "PartWorkOrderStatusChanged",
    {
      workOrderStatus: { oldValue: "DONE", newValue: "OPEN" },
      usedPart: { quantityUsed: 3, restockUnitCost: 100 },
    },
    "reopened the work order. In the process, 3 parts were added to the inventory at a cost of $1.00 each. Work Order Not Found",
  ],
];

test.each(cases)("%s with %j reads “%s”", (kind, extraData, inThread, withLink) => {
  expect(read(kind, extraData, false)).toBe(inThread);
  expect(withLink && read(kind, extraData, true)).toBe(withLink);
});
