/*
 * Turns stored message rows into the extra fields that each kind of system message offers. One
 * message keeps its details in a generic bag of old and new values, ids and counts, and the map at
 * the end names the meaning of that bag for each kind. A small factory wraps each reading function
 * as an `extraData` resolver, so related kinds can share one. Ids are looked up when the message
 * is read, so the result shows the records as they are then, not as they were when the message was
 * noted.
 */
import type { Context } from "../Context";
import type { MessageExtra, MessageRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { access, tokenized } from "../rules/text";

type Value = MessageExtra["old"];

/**
 * The old and new values are loosely typed, so a value that is not a number becomes null before it
 * serves as an id.
 */
const toId = (value: Value) => (typeof value === "number" ? value : null);
const toText = (value: Value) => (typeof value === "string" ? value : null);
/**
 * A missing or empty date gives null instead of an object without a date; a date noted without the
 * full-day flag counts as not full-day.
 */
const dueDate = (date: Value, isFullDay: boolean | undefined) =>
  date ? { date, isFullDay: isFullDay ?? false } : null;

/** A kind of message whose further fields come from what was noted with it. */
const extraData = (toData: (extra: MessageExtra, context: Context) => Record<string, unknown>) =>
  fields<MessageRow>({ extraData: ({ extra }, _, context) => toData(extra, context) });

/**
 * Serves both the added and the removed message, since the kind itself tells which it was. Without
 * noted ids the default gives an empty list.
 */
const users = extraData(({ userIds = [] }, { db }) => ({
  users: db.users.many(userIds),
  assignedReason: null,
}));
const teams = extraData(({ teamIds = [] }, { db }) => ({ teams: db.teams.many(teamIds) }));
const tags = extraData(({ tagIds = [] }, { db }) => ({ tags: db.tags.many(tagIds) }));
const vendors = extraData(({ vendorIds = [] }, { db }) => ({ vendors: db.vendors.many(vendorIds) }));

/**
 * Passes both values on as they were noted, without conversion, so it fits a quantity as well as
 * the work order status further down.
 */
const quantities = ({ old, new: current }: MessageExtra) => ({ oldValue: old, newValue: current });
/**
 * Spread into the results of the part messages, which therefore list escalated teams next to their
 * own fields. No noted teams means an empty list.
 */
const escalated = ({ teamIds = [] }: MessageExtra, { db }: Context) => ({
  escalatedTeams: db.teams.many(teamIds),
});

/**
 * The same noted field can mean different things by kind, so a new kind must match what its writer
 * puts there. For a time entry, `old` holds the type, `count` the duration and the first of
 * `userIds` the person; for a used part, `count` is the quantity. Part changes swap each `partId`
 * for the part itself and keep their other fields. Access to a work order is worked out only when
 * an id was noted, and is null otherwise.
 */
export const systemMessageResolvers: Resolvers = {
  SystemWorkOrderAssigneesAddedMessage: users,
  SystemWorkOrderAssigneesRemovedMessage: users,
  SystemWorkOrderTeamsAddedMessage: teams,
  SystemWorkOrderTeamsRemovedMessage: teams,
  SystemWorkOrderTagsAddedMessage: tags,
  SystemWorkOrderTagsRemovedMessage: tags,
  SystemWorkOrderVendorsAddedMessage: vendors,
  SystemWorkOrderVendorsRemovedMessage: vendors,
  SystemWorkOrderAssetChangedMessage: extraData(({ old, new: current }, { db }) => ({
    oldAsset: db.assets.get(toId(old)),
    newAsset: db.assets.get(toId(current)),
  })),
  SystemWorkOrderLocationChangedMessage: extraData(({ old, new: current }, { db }) => ({
    oldLocation: db.locations.get(toId(old)),
    newLocation: db.locations.get(toId(current)),
  })),
  SystemWorkOrderDescriptionChangedMessage: extraData(({ old }, context) => ({
    oldDescription: tokenized(toText(old), context),
  })),
  SystemWorkOrderTitleChangedMessage: extraData(({ old, new: current }) => ({
    oldTitle: old,
    newTitle: current,
  })),
  SystemWorkOrderPriorityChangedMessage: extraData(({ old, new: current }) => ({
    oldPriority: old,
    newPriority: current,
  })),
  SystemWorkOrderStartDateChangedMessage: extraData(({ old, new: current }) => ({
    oldStartDate: old,
    newStartDate: current,
  })),
  SystemWorkOrderDueDateChangedMessage: extraData(({ old, oldFullDay, new: current, newFullDay }) => ({
    oldDueDate: dueDate(old, oldFullDay),
    newDueDate: dueDate(current, newFullDay),
  })),
  SystemWorkOrderRepeatabilityChangedMessage: extraData(({ oldRecurrence, newRecurrence }) => ({
    oldRepeatability: oldRecurrence,
    newRepeatability: newRecurrence,
  })),
  SystemWorkOrderStatusChangedMessage: extraData(({ old, new: current, variant, failures = [] }) => ({
    oldStatus: old,
    newStatus: current,
    newStatusVariant: variant,
    failures,
    escalatedUsers: [],
    escalatedTeams: [],
  })),
  SystemWorkOrderFormChangedMessage: extraData(({ old, new: current, oldTitle, newTitle, fieldCount }) => ({
    oldFormId: old,
    newFormId: current,
    oldFormTitle: oldTitle,
    newFormTitle: newTitle,
    newFormFieldCount: fieldCount,
  })),
  SystemWorkOrderEmailedMessage: extraData(({ emails, format }) => ({ emails, format })),
  SystemWorkOrderTimeAddedMessage: extraData(({ old, count, userIds }) => ({
    type: old,
    duration: count,
    userId: userIds?.[0],
  })),
  SystemPartsChangedMessage: extraData(({ parts = [] }, { db }) => ({
    partsChanged: parts.map(({ partId, ...change }) => ({ ...change, part: db.parts.get(partId) })),
  })),
  SystemPartRestockedMessage: extraData((extra, context) => ({
    restockQuantity: quantities(extra),
    restockUnitCost: extra.unitCost,
    reason: tokenized(extra.reason, context),
    attachments: context.db.attachments.many(extra.attachmentIds ?? []),
    ...escalated(extra, context),
  })),
  SystemPartAvailableQuantityChangedMessage: extraData((extra, context) => ({
    availableQuantity: quantities(extra),
    ...escalated(extra, context),
  })),
  SystemPartMinimumQuantityChangedMessage: extraData((extra, context) => ({
    minimumQuantity: quantities(extra),
    ...escalated(extra, context),
  })),
  SystemPartWorkOrderStatusChangedMessage: extraData((extra, context) => ({
    workOrderStatus: quantities(extra),
    usedPart: { quantityUsed: extra.count, restockUnitCost: extra.unitCost },
    workOrderAccess: extra.workOrderId === undefined ? null : access(extra.workOrderId, context),
    ...escalated(extra, context),
  })),
  SystemUserLeftMessage: extraData(({ userIds }, { db }) => ({ remover: db.users.get(userIds?.[0]) })),
};
