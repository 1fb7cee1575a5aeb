/*
 * Compares a work order before and after a change and lists the messages for its history. Small
 * builders make one comparison for a field or a list, describes holds them in order, and
 * describeWorkOrderChange runs them all and adds the status last. The status stands apart because
 * it also needs the filled-in form. Nothing is written here: the results are descriptions without
 * ids or times.
 */
import type { Entry } from "../data/Table";
import type { MessageExtra, MessageRow, WorkOrderFormRow, WorkOrderRow } from "../data/rows";

export interface Described {
  type: MessageRow["type"];
  /** For kinds of messages that clients have no words of their own for. */
  text?: string;
  extra?: MessageExtra;
  /** Where that isn't who made the change. */
  authorId?: number | null;
}

/**
 * Null or an empty list both mean that nothing is to be told, and flatMap drops either.
 */
type Describe = (before: WorkOrderRow, after: WorkOrderRow) => Described | Described[] | null;

const without = (from: readonly number[], other: readonly number[]) =>
  from.filter((id) => !other.includes(id));

/** One message for what came to a list, one for what left it. */
function listChange(
  key: "assigneeIds" | "teamIds" | "tagIds" | "vendorIds",
  name: "userIds" | "teamIds" | "tagIds" | "vendorIds",
  added: Described["type"],
  removed: Described["type"],
): Describe {
  // From [1, 2] to [2, 3], 3 came and 1 left, which gives two messages. A mere change of order
  // gives none.
  return (before, after) => {
    const came = without(after[key], before[key]);
    const left = without(before[key], after[key]);
    return [
      ...(came.length > 0 ? [{ type: added, extra: { [name]: came } }] : []),
      ...(left.length > 0 ? [{ type: removed, extra: { [name]: left } }] : []),
    ];
  };
}

/**
 * Compares with ===, which is enough for the plain values that these keys hold. Going to or from
 * null counts as a change.
 */
const valueChange =
  (
    key: "title" | "description" | "priority" | "locationId" | "assetId" | "startDate",
    type: Described["type"],
  ): Describe =>
  (before, after) =>
    before[key] === after[key] ? null : { type, extra: { old: before[key], new: after[key] } };

/**
 * A part that isn't on the list counts as 0 used, so adding and removing a part look like any
 * other change of quantity.
 */
const quantity = (parts: WorkOrderRow["parts"], id: number) =>
  parts.find(({ partId }) => partId === id)?.quantityUsed ?? 0;

/**
 * The order here is the order of the messages when one edit changes several things. A due date is
 * compared by its date and isFullDay, a recurrence by its id alone, so a recurrence edited under
 * the same id gives no message.
 */
const describes: Describe[] = [
  valueChange("title", "SystemWorkOrderTitleChangedMessage"),
  valueChange("description", "SystemWorkOrderDescriptionChangedMessage"),
  valueChange("priority", "SystemWorkOrderPriorityChangedMessage"),
  valueChange("locationId", "SystemWorkOrderLocationChangedMessage"),
  valueChange("assetId", "SystemWorkOrderAssetChangedMessage"),
  valueChange("startDate", "SystemWorkOrderStartDateChangedMessage"),
  listChange(
    "assigneeIds",
    "userIds",
    "SystemWorkOrderAssigneesAddedMessage",
    "SystemWorkOrderAssigneesRemovedMessage",
  ),
  listChange("teamIds", "teamIds", "SystemWorkOrderTeamsAddedMessage", "SystemWorkOrderTeamsRemovedMessage"),
  listChange("tagIds", "tagIds", "SystemWorkOrderTagsAddedMessage", "SystemWorkOrderTagsRemovedMessage"),
  listChange(
    "vendorIds",
    "vendorIds",
    "SystemWorkOrderVendorsAddedMessage",
    "SystemWorkOrderVendorsRemovedMessage",
  ),
  ({ dueDate: before }, { dueDate: after }) =>
    before?.date === after?.date && before?.isFullDay === after?.isFullDay
      ? null
      : {
          type: "SystemWorkOrderDueDateChangedMessage",
          extra: {
            old: before?.date,
            new: after?.date,
            oldFullDay: before?.isFullDay,
            newFullDay: after?.isFullDay,
          },
        },
  ({ recurrence: before }, { recurrence: after }) =>
    before?.id === after?.id
      ? null
      : {
          type: "SystemWorkOrderRepeatabilityChangedMessage",
          extra: { oldRecurrence: before, newRecurrence: after },
        },
  ({ parts: before }, { parts: after }) => {
    // The set takes each part of either list once. If part 7 stays at 2 and part 9 is added with
    // 1, only part 9 is left, with old 0 and new 1.
    const parts = [...new Set([...before, ...after].map(({ partId }) => partId))]
      .map((partId) => ({
        partId,
        oldQuantity: quantity(before, partId),
        newQuantity: quantity(after, partId),
      }))
      .filter(({ oldQuantity, newQuantity }) => oldQuantity !== newQuantity);
    return parts.length > 0 ? { type: "SystemPartsChangedMessage", extra: { parts } } : null;
  },
  (before, after) =>
    before.archivedAt === after.archivedAt
      ? null
      : { type: after.archivedAt ? "SystemWorkOrderArchivedMessage" : "SystemWorkOrderRestoredMessage" },
];

/** What an inspection found wrong. */
const failures = (form: WorkOrderFormRow | undefined) =>
  (form?.rows ?? []).flatMap(({ type, label, value }) =>
    type === "RADIO_STANDARD_TEST" && (value === "FAIL" || value === "FLAG")
      ? { label, value, reason: "STANDARD_TEST_FAILURE" as const }
      : [],
  );

function describeStatus(
  before: WorkOrderRow,
  after: WorkOrderRow,
  form: WorkOrderFormRow | undefined,
): Described[] {
  // The variant counts too: a work order that stays DONE but gets another variant still gives a
  // message.
  if (before.status === after.status && before.statusVariant === after.statusVariant) return [];
  const extra = { old: before.status, new: after.status, variant: after.statusVariant };
  // Failed or flagged rows of the form are listed only for work that is DONE without a variant.
  // Otherwise the list is empty, but still there.
  const isDone = after.status === "DONE" && after.statusVariant === null;
  return [
    {
      type: "SystemWorkOrderStatusChangedMessage",
      extra: { ...extra, failures: isDone ? failures(form) : [] },
    },
  ];
}

/** What the history of a work order says about a change to it. */
export function describeWorkOrderChange(
  { before, after }: Entry<WorkOrderRow>,
  form: WorkOrderFormRow | undefined,
): Described[] {
  // A new work order gives one message. If it was requested, the requester is named as author in
  // place of whoever made the change.
  if (!before) {
    return after.requestedAt
      ? [{ type: "SystemWorkOrderRequestedMessage", authorId: after.requesterId }]
      : [{ type: "SystemWorkOrderCreatedMessage" }];
  }
  return [
    ...describes.flatMap((describe) => describe(before, after) ?? []),
    ...describeStatus(before, after, form),
  ];
}
