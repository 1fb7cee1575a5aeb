/*
 * Checks the functions between the draft and the service without rendering a form: what an edit or
 * a new work order sends, how a start follows its due date, what a part fills in and which errors
 * are reported. Plain drafts go in and the results are compared, so the tests share only constants
 * and don't depend on their order.
 */
import { addDays } from "date-fns";
import { expect, test } from "vitest";
import { IFormRowType, IRecurrenceType, IWorkOrderPriority } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { getCreateInput } from "#/workorders/shared/form/create/getCreateInput";
import { getNewWorkOrder } from "#/workorders/shared/form/create/getNewWorkOrder";
import { getUpdateObject } from "#/workorders/shared/form/edit/getUpdateObject";
import { getFormErrors } from "#/workorders/shared/form/getFormErrors";
import { toPartRows } from "#/workorders/shared/form/workOrderParts";

/**
 * The person and the team have the same id, so the id alone can't tell them apart.
 */
const me = { __typename: "User", id: 1, firstName: "Ana" } as const;
const team = { __typename: "Team", id: 1, name: "Safety", color: "#000" } as const;
/**
 * Stored in the table below, where an offset of 24 hours counts back from it to noon on the 9th.
 */
const dueDate = { date: "2027-01-10T12:00:00.000Z", isFullDay: false };
/** Of a month that hasn't begun. */
const day = (date: number, hours = 0) => new Date(2999, 0, date, hours);

// Each row holds a draft and the changes that it must send. An absent field sends nothing, while
// `null` or an empty list clears what is stored, and clearing the due date clears the start too.
// An emptied custom field is sent as "", unlike at creation, where it is left out.
test.each<[WorkOrderFormDraft, object]>([
  [{}, {}],
  [
    { location: null, assignees: [] },
    { locationId: null, assigneeIds: [], teamIds: [] },
  ],
  [{ assignees: [team] }, { assigneeIds: [], teamIds: [1] }],
  [{ dueDate }, { dueDate }],
  [{ dueDate: null }, { dueDate: null, startDate: null }],
  [{ startHoursFromDueDate: 24 }, { startDate: "2027-01-09T12:00:00.000Z" }],
  [
    { dueDate: null, recurrence: null, startHoursFromDueDate: -1 },
    { dueDate: null, recurrence: null, startDate: null },
  ],
  [
    { clientAttachments: [], thumbnailLocalId: null },
    { attachments: [], thumbnail: null, thumbnailId: null },
  ],
  [{ customFieldValues: { 7: "" } }, { customFieldValues: [{ workOrderFieldId: 7, value: "" }] }],
])("the edit %j sends %j", (draft, sent) => {
  // `toEqual` overlooks keys that are `undefined`, so an untouched field may be present without a
  // value.
  expect(getUpdateObject(draft, { dueDate })).toEqual(sent);
});

// The columns are the stored due date, the stored start, the new due date and the expected start.
// A start ahead of its due date keeps the distance: from the 9th and 10th at noon to the 5th and
// 6th at noon. The other rows end at midnight of the new due day, such as `day(6)` for `day(6,
// 12)`.
test.each<[string, Date | null, Date, Date, Date]>([
  ["a day ahead", day(10, 12), day(9, 12), day(6, 12), day(5, 12)],
  ["at its due time", day(10, 12), day(10, 12), day(6, 12), day(6)],
  ["on its day, which then gets a time", day(10), day(10, 8), day(10, 6), day(10)],
  ["behind the due date", day(10, 12), day(19, 12), day(25, 12), day(25)],
  ["without a due date", null, day(10), day(6, 12), day(6)],
])("planned work that starts %s is listed before it is overdue", (_, before, start, due, moved) => {
  const stored = { dueDate: before && { date: before.toISOString() }, startDate: start.toISOString() };
  const changes = getUpdateObject({ dueDate: { date: due.toISOString(), isFullDay: false } }, stored);
  expect(changes.startDate).toBe(moved.toISOString());
});

test("the start of one that has begun stays, unless the next ones are counted from it", () => {
  // The dates are relative to the present, since the start has to lie in the past here.
  const now = new Date();
  const getDue = (days: number) => ({ date: addDays(now, days).toISOString(), isFullDay: false });
  const [soon, later] = [getDue(1), getDue(30)];
  const begun = { dueDate: soon, startDate: getDue(-1).date };
  expect(getUpdateObject({ dueDate: later }, begun)).toEqual({ dueDate: later });
  const putOff = { dueDate: later, startDate: getDue(-1).date };
  // The start stays as well when the due date comes closer.
  expect(getUpdateObject({ dueDate: soon }, putOff)).toEqual({ dueDate: soon });

  const recurrence = { type: IRecurrenceType.Weekly };
  // The start lies two days ahead of the due date, at -1 and 1, so a due date at 30 puts it at 28.
  const { date: moved } = getDue(28);
  expect(getUpdateObject({ dueDate: later }, { ...begun, recurrence }).startDate).toBe(moved);
  // Setting the recurrence in the same edit counts like having it stored.
  expect(getUpdateObject({ dueDate: later, recurrence }, begun).startDate).toBe(moved);
  const ended = getUpdateObject({ dueDate: later, recurrence: null }, { ...begun, recurrence });
  expect(ended.startDate).toBeUndefined();
  // With a next work order in place, this one's start stays even though it recurs.
  const reopened = { ...begun, recurrence, next: {} };
  expect(getUpdateObject({ dueDate: later }, reopened).startDate).toBeUndefined();
});

test("a work order from a request names no requester, and leaves out what is empty", () => {
  // Field 7 is empty and must vanish, and the requester must give way to the request.
  const input = getCreateInput({ workRequestId: 5, requester: me, customFieldValues: { 7: "", 8: "x" } });
  expect(input).toMatchObject({ workRequestId: 5, requesterId: undefined });
  expect(input.workOrder.customFieldValues).toEqual([{ workOrderFieldId: 8, value: "x" }]);
});

test("a part names the work order, and is the work of whoever chose it", () => {
  const part = { id: 3, name: "Air filter" };
  expect(getNewWorkOrder({ part }, me)).toEqual({
    title: "Use “Air filter”",
    parts: [{ part, quantityUsed: "1" }],
    assignees: [me],
  });
});

test("another part leaves the quantities of the others, also where one was booked twice", () => {
  const [belt, fuse, seal] = [
    { id: 1, name: "Belt" },
    { id: 2, name: "Fuse" },
    { id: 3, name: "Seal" },
  ] as const;
  // The belt has two rows, with 2 and 3, which must neither be merged nor take each other's
  // quantity.
  const held = [
    { part: belt, quantityUsed: "2" },
    { part: belt, quantityUsed: "3" },
    { part: fuse, quantityUsed: "4" },
  ];
  // The fuse is no longer picked and loses its row, both belts keep theirs, and the new seal
  // begins with "1".
  const rows = toPartRows([belt, belt, seal], undefined, held);
  expect(rows).toEqual([...held.slice(0, 2), { part: seal, quantityUsed: "1" }]);
});

test("nobody is asked for a meter in a procedure that they may not change", () => {
  // No meter is chosen in the form item, which would matter if the procedure were offered.
  const form = {
    title: "Oil",
    inputForm: { formItems: [{ localId: "1", type: IFormRowType.Meter, label: "" }] },
  };
  const rules = {
    i18n,
    labels: getLabels(),
    noPriorityLabel: "",
    required: [],
    offered: { procedure: false },
  };
  expect(getFormErrors(form, rules)).toEqual({});
});

test("errors come in the organization's order, and none for a field that can't be filled", () => {
  const meter = { localId: "1", type: IFormRowType.Meter, label: "Hours" };
  // A title of one space counts as missing, and so does the priority `None`.
  const form = { title: " ", priority: IWorkOrderPriority.None, inputForm: { formItems: [meter, meter] } };
  // Parts and the requester are required but not offered, and "weather" matches no error, so these
  // three yield nothing.
  const required = ["procedure", "parts", "requester", "weather", "priority"];
  const rules = {
    i18n,
    labels: getLabels(),
    noPriorityLabel: "Whenever",
    required,
    offered: { parts: false, requester: false },
  };
  // The procedure comes before the priority, as in `required`. The title is demanded without being
  // listed and comes last. Both meters share one counted message.
  expect(Object.values(getFormErrors(form, rules)).filter(Boolean)).toEqual([
    "2 Meters are missing in the Procedure.",
    "The priority cannot be Whenever.",
    "You need to provide a title for your work order.",
  ]);
});
