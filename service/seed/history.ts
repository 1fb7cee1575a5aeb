import { addMessage } from "../changes/addMessage";
import type { MessageExtra, MessageRow } from "../data/rows";
import type { Seeder } from "./Seeder";

type Said = [type: MessageRow["type"], extra: MessageExtra, more?: Partial<MessageRow>];

/** A finished work order and a part with a long past, in which each kind of message with words of its own occurs. */
export function seedHistory(seeder: Seeder): void {
  const { db, calendar, organizationId } = seeder;
  const first = <Row extends { organizationId: number }>(
    rows: Iterable<Row>,
    isWanted: (row: Row) => boolean = () => true,
  ): Row => {
    const row = [...rows].find((other) => other.organizationId === organizationId && isWanted(other));
    if (!row) throw new Error("The sample data lacks what its history tells of.");
    return row;
  };
  const workOrder = first(db.workOrders.all(), ({ status }) => status === "DONE");
  const part = first(db.parts.all());
  const userIds = [seeder.person(3), seeder.person(4)];
  const teamIds = [first(db.teams.all()).id];
  const tagIds = [first(db.tags.all()).id];
  const vendorIds = [first(db.vendors.all()).id];

  const tell = (
    parentType: MessageRow["parentType"],
    parent: { id: number; createdAt: string },
    said: Said[],
  ) =>
    said.forEach(([type, extra, more]) => {
      // At the time of the thread's last message: what was read stays read.
      const { createdAt } =
        [...db.messages.all()].findLast(({ parentId }) => parentId === parent.id) ?? parent;
      addMessage(db, {
        organizationId,
        parentType,
        parentId: parent.id,
        authorId: seeder.person(0),
        createdAt,
        type,
        extra,
        ...more,
      });
    });

  tell("WORK_ORDER", workOrder, [
    ["SystemWorkOrderTitleChangedMessage", { old: "Something is broken", new: workOrder.title }],
    ["SystemWorkOrderDescriptionChangedMessage", {}],
    ["SystemWorkOrderAssetChangedMessage", { new: first(db.assets.all()).id }],
    ["SystemWorkOrderLocationChangedMessage", { new: first(db.locations.all()).id }],
    ["SystemWorkOrderPriorityChangedMessage", { old: "LOW", new: "HIGH" }],
    ["SystemWorkOrderAssigneesAddedMessage", { userIds }],
    ["SystemWorkOrderAssigneesRemovedMessage", { userIds }],
    ["SystemWorkOrderTeamsAddedMessage", { teamIds }],
    ["SystemWorkOrderTeamsRemovedMessage", { teamIds }],
    ["SystemWorkOrderTagsAddedMessage", { tagIds }],
    ["SystemWorkOrderTagsRemovedMessage", { tagIds }],
    ["SystemWorkOrderVendorsAddedMessage", { vendorIds }],
    ["SystemWorkOrderVendorsRemovedMessage", { vendorIds }],
    ["SystemWorkOrderDueDateChangedMessage", { new: calendar.days(-2), newFullDay: true }],
    ["SystemWorkOrderStartDateChangedMessage", { old: calendar.days(-3) }],
    [
      "SystemWorkOrderRepeatabilityChangedMessage",
      { oldRecurrence: { id: 0, type: "DAILY", interval: 1, precision: [] } },
    ],
    ["SystemWorkOrderFormChangedMessage", { old: 1, oldTitle: "General Check" }],
    ["SystemWorkOrderEmailedMessage", { emails: ["office@tidewater.example"], format: "PDF" }],
    ["SystemWorkOrderTimeAddedMessage", { old: "WORK", count: 5400, userIds }],
    [
      "SystemPartsChangedMessage",
      { parts: [{ partId: part.id, oldQuantity: 0, newQuantity: 2 }] },
      { text: "changed the parts." },
    ],
    ["UserTextMessage", {}, { text: "Wrong work order, sorry.", deletedAt: workOrder.updatedAt }],
    [
      "UserFileMessage",
      {},
      {
        text: "The supplier's notes.",
        attachmentId: first(db.attachments.all(), ({ mimeType }) => mimeType === "application/pdf").id,
      },
    ],
  ]);

  tell("PART", part, [
    ["SystemPartRestockedMessage", { old: 0, new: 12, unitCost: 450, reason: "Monthly delivery" }],
    [
      "SystemPartMinimumQuantityChangedMessage",
      { old: 0, new: 5 },
      { text: "changed the minimum quantity to 5." },
    ],
    [
      "SystemPartWorkOrderStatusChangedMessage",
      { old: "IN_PROGRESS", new: "DONE", count: 2, workOrderId: workOrder.id },
    ],
    [
      "SystemPartAvailableQuantityChangedMessage",
      { old: 10, new: 4, teamIds },
      { text: "changed the available quantity to 4." },
    ],
  ]);

  const everybody = first(db.conversations.all(), ({ isAllTeam }) => isAllTeam);
  tell("CONVERSATION", everybody, [
    [
      "SystemUserLeftMessage",
      {},
      { authorId: seeder.person(13), text: "left the organization for the winter." },
    ],
  ]);
}
