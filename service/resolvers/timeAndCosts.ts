/*
 * Works out the time and cost figures of a work order and decides who sees them. The info types
 * have the work order row itself as parent, and each of their fields selects the entries afresh,
 * filtered and in reversed order, before it counts, sums, pages or groups them. Costs pass a
 * visibility check, and a total is given in full or not at all. The remaining resolvers cover
 * single entries, with their links, hidden amounts and edit rights.
 */
import type {
  IPaginationInput,
  ITrackedTimeFilters,
  IWorkOrderExpenditureFilters,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import type { ExpenditureRow, WorkOrderRow, WorkOrderTimeRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { page } from "../lists/page";
import { isAllowed } from "../rules/rights";
import { tokenized } from "../rules/text";
import { workOrderRights } from "../rules/workOrderRights";

/**
 * What times and expenditures have in common, enough to filter, group and check them with the same
 * functions.
 */
interface Entry {
  readonly type: string;
  readonly userId: number | null;
  readonly createdAt: string;
  readonly archivedAt: string | null;
}

/**
 * A missing, null or otherwise falsy value sets no condition on that field.
 */
interface Filters {
  type?: string | null;
  userId?: number | null;
}

interface Args<Given extends Filters> {
  filters?: Given | null;
  pagination?: IPaginationInput | null;
}

/** The newest first. */
const select = <Row extends Entry>(rows: readonly Row[], filters: Filters | null | undefined): Row[] =>
  rows
    .filter(
      ({ type, userId, archivedAt }) =>
        archivedAt === null &&
        (!filters?.type || filters.type === type) &&
        (!filters?.userId || filters.userId === userId),
    )
    .toReversed();

/**
 * Starts from 0, so a work order without entries has a total of 0 and not an error.
 */
const sum = (amounts: readonly number[]): number => amounts.reduce((total, amount) => total + amount, 0);

/**
 * The duration is in seconds, as the division by 3600 against an hourly rate shows: 5400 at a rate
 * of 2000 gives 3000. A missing rate costs 0. Each entry is rounded by itself, so two entries of
 * 1800 at a rate of 25 come to 13 each and 26 together, not 25.
 */
const costOfTime = ({ duration, hourlyRate }: WorkOrderTimeRow): number =>
  Math.round((duration * (hourlyRate ?? 0)) / 3600);

/**
 * Takes the permission and the context first and returns a test for one entry, so it can be handed
 * straight to `filter`.
 */
const isVisible =
  (permission: string, { userId }: Context) =>
  (entry: Entry) =>
    isAllowed(permission, entry.userId === userId);

/** The entries of each person in each category, with what `total` makes of them. */
function summarize<Row extends Entry>(
  { id }: WorkOrderRow,
  rows: readonly Row[],
  { db }: Context,
  total: (rows: readonly Row[]) => Record<string, number | null>,
) {
  const groups = new Map<string, Row[]>();
  for (const row of rows) {
    // Also serves as the id of the summary. For work order 12, type T and person 7 it is "12-T-7";
    // entries without a person share a group ending in "null".
    const key = `${id}-${row.type}-${row.userId}`;
    groups.set(key, [...(groups.get(key) ?? []), row]);
  }
  // The rows arrive in the reversed order that `select` gives, and grouping keeps it, so the first
  // of a group is the one added last and supplies the latest creation time.
  return [...groups].map(([key, group]) => ({
    id: key,
    user: db.users.get(group[0]?.userId),
    lastCreatedAt: group[0]?.createdAt,
    ...total(group),
  }));
}

/** Summaries have ids that are texts; their pages are never cut. */
const whole = <Row>(data: readonly Row[]) => ({ cursor: null, hasMore: false, data });

/**
 * Archived entries are already gone from this list, so every figure built on it leaves them out.
 */
const timesOf = ({ id }: WorkOrderRow, { db }: Context, filters?: ITrackedTimeFilters | null) =>
  select(db.timesOfWorkOrder.get(id), filters);

const expendituresOf = (
  { id }: WorkOrderRow,
  { db }: Context,
  filters?: IWorkOrderExpenditureFilters | null,
) => select(db.expendituresOfWorkOrder.get(id), filters);

/** Costs show only to those who may see them. */
function timeCost(rows: readonly WorkOrderTimeRow[], context: Context): number | null {
  const shown = rows.filter(isVisible(context.rights.workOrderTimes.viewCost, context));
  // If even one entry is hidden, the answer is null, because a partial sum would look like the
  // real total. An empty list has nothing hidden and gives 0.
  return shown.length === rows.length ? sum(shown.map(costOfTime)) : null;
}

function expenditureCost(rows: readonly ExpenditureRow[], context: Context): number | null {
  const shown = rows.filter(isVisible(context.rights.workOrderExpenditures.viewCost, context));
  // Costs are added as stored, without the rounding that times need.
  return shown.length === rows.length ? sum(shown.map(({ cost }) => cost)) : null;
}

/**
 * Shaped like a filter, so the personal totals can use the same selection as the others.
 */
const myself = ({ userId }: Context) => ({ userId });

const mayChangeEntry = (context: Context, permission: string, entry: Entry): boolean =>
  isAllowed(permission, entry.userId === context.userId);

export const timeAndCostResolvers: Resolvers = {
  WorkOrder: fields<WorkOrderRow>({
    // Hands the work order on unchanged; the fields of the info type do their work from its id.
    timeInfo: (row) => row,
    expenditureInfo: (row) => row,
  }),

  WorkOrderTimeInfo: fields<WorkOrderRow>({
    totalTime: (row, { filters }: Args<ITrackedTimeFilters>, context) =>
      sum(timesOf(row, context, filters).map(({ duration }) => duration)),
    totalCost: (row, { filters }: Args<ITrackedTimeFilters>, context) =>
      timeCost(timesOf(row, context, filters), context),
    // Takes no filters from the query: the person is the only condition.
    myTotalTime: (row, _, context) =>
      sum(timesOf(row, context, myself(context)).map(({ duration }) => duration)),
    myTotalCost: (row, _, context) => timeCost(timesOf(row, context, myself(context)), context),
    trackedTimes: (row, { filters, pagination }: Args<ITrackedTimeFilters>, context) =>
      page(timesOf(row, context, filters), pagination),
    // Each group is judged on its own, so one person's cost can be null while another's shows.
    timeSummaries: (row, { filters }: Args<ITrackedTimeFilters>, context) =>
      whole(
        summarize(row, timesOf(row, context, filters), context, (rows) => ({
          duration: sum(rows.map(({ duration }) => duration)),
          cost: timeCost(rows, context),
        })),
      ),
    // Only the number of groups matters, so the totals are left empty and no costs are worked out.
    timeSummariesCount: (row, { filters }: Args<ITrackedTimeFilters>, context) =>
      summarize(row, timesOf(row, context, filters), context, () => ({})).length,
  }),

  WorkOrderTime: fields<WorkOrderTimeRow>({
    description: ({ description }, _, context) => tokenized(description, context),
    user: ({ userId }, _, { db }) => db.users.get(userId),
    workOrder: ({ workOrderId }, _, { db }) => db.workOrders.get(workOrderId),
    // Hides the rate under the same right as the cost, since rate and duration together would give
    // the cost away.
    hourlyRate: (row, _, context) =>
      isVisible(context.rights.workOrderTimes.viewCost, context)(row) ? row.hourlyRate : null,
    canArchive: (row, _, context) => mayChangeEntry(context, context.rights.workOrderTimes.create, row),
    // Ignoring the status skips the check on the work order, but the permission for the entry
    // itself still has to hold. A work order that cannot be found counts as not open.
    canEdit: (row, { ignoreStatus }: { ignoreStatus?: boolean | null }, context) => {
      const workOrder = context.db.workOrders.get(row.workOrderId);
      const isOpen = workOrder !== undefined && workOrderRights(context, workOrder).canEdit;
      return (
        (ignoreStatus === true || isOpen) &&
        mayChangeEntry(context, context.rights.workOrderTimes.create, row)
      );
    },
  }),

  WorkOrderExpenditureInfo: fields<WorkOrderRow>({
    expenditureCount: (row, { filters }: Args<IWorkOrderExpenditureFilters>, context) =>
      expendituresOf(row, context, filters).length,
    expenditures: (row, { filters, pagination }: Args<IWorkOrderExpenditureFilters>, context) =>
      page(expendituresOf(row, context, filters), pagination),
    totalCost: (row, { filters }: Args<IWorkOrderExpenditureFilters>, context) =>
      expenditureCost(expendituresOf(row, context, filters), context),
    myTotalCost: (row, _, context) => expenditureCost(expendituresOf(row, context, myself(context)), context),
    // The first of the reversed list is the latest addition; without matching entries the field is
    // empty. The person is not limited to the one asking unless the filters say so.
    userLastExpenditure: (row, { filters }: Args<IWorkOrderExpenditureFilters>, context) =>
      expendituresOf(row, context, filters)[0],
    // Works like the time summaries, with a cost for each group but no duration.
    expenditureSummaries: (row, { filters }: Args<IWorkOrderExpenditureFilters>, context) =>
      whole(
        summarize(row, expendituresOf(row, context, filters), context, (rows) => ({
          cost: expenditureCost(rows, context),
        })),
      ),
    expenditureSummariesCount: (row, { filters }: Args<IWorkOrderExpenditureFilters>, context) =>
      summarize(row, expendituresOf(row, context, filters), context, () => ({})).length,
  }),

  WorkOrderExpenditure: fields<ExpenditureRow>({
    description: ({ description }, _, context) => tokenized(description, context),
    user: ({ userId }, _, { db }) => db.users.get(userId),
    workOrder: ({ workOrderId }, _, { db }) => db.workOrders.get(workOrderId),
    attachments: ({ attachmentIds }, _, { db }) => db.attachments.many(attachmentIds),
    // Null stands for a hidden amount here, which a client can tell from a cost of 0.
    cost: (row, _, context) =>
      isVisible(context.rights.workOrderExpenditures.viewCost, context)(row) ? row.cost : null,
    canArchive: (row, _, context) =>
      mayChangeEntry(context, context.rights.workOrderExpenditures.create, row),
    // Unlike for times, the state of the work order plays no part: the permission and whose entry
    // it is decide.
    canEdit: (row, _, context) => mayChangeEntry(context, context.rights.workOrderExpenditures.create, row),
  }),
};
