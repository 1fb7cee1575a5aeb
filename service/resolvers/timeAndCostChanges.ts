/*
 * Creates, edits and archives the time and cost entries of a work order. New entries first pass
 * the check on their work order, while existing ones are fetched by id and checked against the
 * person they belong to. Editing goes through a stricter helper that also refuses archived
 * entries; archiving uses the looser one. Times are created by the shared `logTime` rule, and
 * expenditures are put together here.
 */
import type {
  IMutationArchiveWorkOrderExpenditureArgs,
  IMutationArchiveWorkOrderTimeArgs,
  IMutationCreateWorkOrderExpenditureArgs,
  IMutationCreateWorkOrderTimeArgs,
  IMutationEditWorkOrderExpenditureArgs,
  IMutationEditWorkOrderTimeArgs,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { attachAll } from "../rules/attachments";
import type { Table } from "../data/Table";
import type { ExpenditureRow, WorkOrderTimeRow } from "../data/rows";
import { NOT_ALLOWED, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { GONE, archived, freeText, given, memberIds, newRow, own } from "../rules/input";
import { isAllowed } from "../rules/rights";
import { checkDuration, logTime } from "../rules/workOrderEntries";
import { ownWorkOrder } from "./workOrderChanges";

/** An entry that the person may delete: their own, or with more rights anybody's. */
function ownEntry<Row extends WorkOrderTimeRow | ExpenditureRow>(
  context: Context,
  table: Table<Row>,
  id: number,
  permission: string,
): Row {
  const entry = own(context, table, id);
  // Whose entry it is goes by the person noted on it, which an edit can change; after that, the
  // permission is judged against the new person.
  if (!isAllowed(permission, entry.userId === context.userId)) refuse(NOT_ALLOWED);
  return entry;
}

/** One that is still there. */
function editableEntry<Row extends WorkOrderTimeRow | ExpenditureRow>(
  ...given: Parameters<typeof ownEntry<Row>>
): Row {
  const entry = ownEntry(...given);
  // Comes after the permission check, so somebody without the right gets the refusal for that and
  // does not learn that the entry is archived.
  if (entry.archivedAt) refuse(GONE);
  return entry;
}

/**
 * Wraps a single id in a list because `memberIds` checks lists, then takes the first result. Null
 * and 0 skip the check and give null, so an edit can clear the person.
 */
const toMember = (context: Context) => (id: number | null) =>
  id ? (memberIds(context, "userId")([id])[0] ?? null) : null;

export const timeAndCostChangeResolvers: Resolvers = {
  Mutation: fields<unknown>({
    createWorkOrderTime: mutation(everybody, ({ input }: IMutationCreateWorkOrderTimeArgs, context) => {
      const workOrder = ownWorkOrder(context, input.workOrderTime.workOrderId);
      return { workOrderTime: logTime(context, workOrder, input.workOrderTime) };
    }),
    editWorkOrderTime: mutation(everybody, ({ input }: IMutationEditWorkOrderTimeArgs, context) => {
      const { db, rights } = context;
      const before = editableEntry(context, db.times, input.workOrderTimeId, rights.workOrderTimes.create);
      // For the duration and the type, null is turned into undefined and so counts as not sent,
      // since an entry cannot do without them. Description and person are passed as they come, so
      // null can reach their converters. A rate sent without the right to edit rates is dropped
      // silently: spreading `false` adds nothing, and the other changes are still stored.
      const changes = input.workOrderTime;
      return {
        workOrderTime: db.times.update(before, {
          ...given("duration", changes.duration ?? undefined, checkDuration),
          ...given("type", changes.type ?? undefined, (value) => value),
          ...given("description", changes.description, (value) => freeText(value)),
          ...given("userId", changes.userId, toMember(context)),
          ...(isAllowed(rights.workOrderTimes.editRate) &&
            given("hourlyRate", changes.hourlyRate, (value) => value)),
          updatedAt: context.now(),
        }),
      };
    }),
    archiveWorkOrderTime: mutation(
      everybody,
      ({ workOrderTimeId, archive }: IMutationArchiveWorkOrderTimeArgs, context) => {
        const { db, rights } = context;
        // Uses the looser check on purpose of the flag: with `archive` false the entry may already
        // be archived, and `editableEntry` would refuse it.
        const before = ownEntry(context, db.times, workOrderTimeId, rights.workOrderTimes.create);
        return { workOrderTime: db.times.update(before, archived(context, archive)) };
      },
    ),
    createWorkOrderExpenditure: mutation(
      everybody,
      ({ input: { workOrderExpenditure: input } }: IMutationCreateWorkOrderExpenditureArgs, context) => {
        const { db, rights } = context;
        const workOrder = ownWorkOrder(context, input.workOrderId);
        // Nobody named means the entry belongs to the person who sends it.
        const userId = toMember(context)(input.userId ?? null) ?? context.userId;
        // Judged on the person the cost is booked for. Booking for oneself and booking for a
        // colleague can therefore differ under the same permission.
        if (!isAllowed(rights.workOrderExpenditures.create, userId === context.userId)) refuse(NOT_ALLOWED);
        const base = newRow(context);
        return {
          workOrderExpenditure: db.expenditures.write({
            ...base,
            workOrderId: workOrder.id,
            userId,
            type: input.type,
            cost: input.cost,
            description: freeText(input.description),
            attachmentIds: attachAll(context, input.attachments),
          }),
        };
      },
    ),
    editWorkOrderExpenditure: mutation(
      everybody,
      ({ input }: IMutationEditWorkOrderExpenditureArgs, context) => {
        const { db, rights } = context;
        const permission = rights.workOrderExpenditures.create;
        // Editing has no permission of its own here; the one for creating decides, together with
        // whose entry it is.
        const before = editableEntry(context, db.expenditures, input.workOrderExpenditureId, permission);
        // Cost and type treat null as not sent, as with times. Attachments, when sent, are handed
        // to `attachAll`, and its result takes the place of the stored list.
        const changes = input.workOrderExpenditure;
        return {
          workOrderExpenditure: db.expenditures.update(before, {
            ...given("cost", changes.cost ?? undefined, (cost) => cost),
            ...given("type", changes.type ?? undefined, (value) => value),
            ...given("description", changes.description, (value) => freeText(value)),
            ...given("userId", changes.userId, toMember(context)),
            ...given("attachmentIds", changes.attachments, (value) => attachAll(context, value)),
            updatedAt: context.now(),
          }),
        };
      },
    ),
    archiveWorkOrderExpenditure: mutation(
      everybody,
      ({ workOrderExpenditureId, archive }: IMutationArchiveWorkOrderExpenditureArgs, context) => {
        const { db, rights } = context;
        const permission = rights.workOrderExpenditures.create;
        // As with times, an archived entry must stay within reach here, so that the flag can be
        // set either way.
        const before = ownEntry(context, db.expenditures, workOrderExpenditureId, permission);
        return { workOrderExpenditure: db.expenditures.update(before, archived(context, archive)) };
      },
    ),
  }),
};
