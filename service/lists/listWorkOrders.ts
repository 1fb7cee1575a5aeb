import type {
  IDateRangeInput,
  IWorkOrderQueryFilters,
  IWorkOrderQuerySorters,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import type { WorkOrderRow } from "../data/rows";
import { isInvolved, teamIdsOf, visibleWorkOrders } from "../rules/workOrders";
import { isWorkOrderUnread } from "../rules/reading";
import { workOrderTest } from "./filterWorkOrders";
import { type SortKey, type Sorter, nameKey, newestFirst, sort } from "./sort";

export interface WorkOrderListArgs {
  filters?: IWorkOrderQueryFilters | null;
  sortBy?: IWorkOrderQuerySorters | null;
  dateRange?: IDateRangeInput | null;
}

const PRIORITY = { NONE: 0, LOW: 1, MEDIUM: 2, HIGH: 3 };
const STATUS = { OPEN: 0, IN_PROGRESS: 1, ON_HOLD: 2, DONE: 3 };

/** A new comment counts as an update. */
const updateTime = ({ updatedAt, lastMessageSentAt }: WorkOrderRow) =>
  lastMessageSentAt !== null && lastMessageSentAt > updatedAt ? lastMessageSentAt : updatedAt;

export const lastUpdatedFirst = (rows: readonly WorkOrderRow[]): WorkOrderRow[] =>
  newestFirst(rows, updateTime);

export function filterWorkOrders(
  context: Context,
  organizationId: number,
  { filters, dateRange }: WorkOrderListArgs,
): WorkOrderRow[] {
  const { db, userId, world } = context;
  const isVisible = visibleWorkOrders(db, userId, organizationId);
  const passes = workOrderTest(db, organizationId, filters ?? {}, world.clock.now(), dateRange);
  return db.workOrders.of(organizationId).filter((row) => isVisible(row) && passes(row));
}

export function listWorkOrders(
  context: Context,
  organizationId: number,
  args: WorkOrderListArgs,
): WorkOrderRow[] {
  const rows = filterWorkOrders(context, organizationId, args);
  const sorters = (args.sortBy?.sorters ?? []).flatMap(({ column, direction }): Sorter[] =>
    column ? [{ column, direction: direction ?? "ASC" }] : [],
  );
  return sorters.length > 0 ? sort(rows, sorters, sortKeys(context, organizationId)) : lastUpdatedFirst(rows);
}

function sortKeys({ db, userId }: Context, organizationId: number) {
  const teamIds = teamIdsOf(db, userId, organizationId);
  const keys: Record<string, (row: WorkOrderRow) => SortKey> = {
    MY_INBOX({ assigneeIds, teamIds: assigned }) {
      if (assigneeIds.includes(userId)) return 2;
      return assigned.some((id) => teamIds.includes(id)) ? 1 : 0;
    },
    UNREAD: (row) => isInvolved(row, userId, teamIds) && isWorkOrderUnread(db, userId, row),
    PRIORITY: ({ priority }) => PRIORITY[priority],
    STATUS: ({ status }) => STATUS[status],
    UPDATED_AT: updateTime,
    CREATED_AT: ({ createdAt }) => createdAt,
    COMPLETED_AT: ({ completedAt }) => completedAt,
    DELETED_AT: ({ archivedAt }) => archivedAt,
    DUE_DATE: ({ dueDate }) => dueDate?.date ?? null,
    START_DATE: ({ startDate }) => startDate,
    ID: ({ seqId }) => seqId,
    TITLE: ({ title }) => nameKey(title),
    DESCRIPTION: ({ description }) => nameKey(description) || null,
    ASSET: ({ assetId }) => nameKey(db.assets.get(assetId)?.name ?? "") || null,
    LOCATION: ({ locationId }) => nameKey(db.locations.get(locationId)?.name ?? "") || null,
    RECURRENCE: ({ recurrence }) => recurrence?.type ?? null,
    CREATOR: ({ creatorId }) => nameKey(db.users.get(creatorId)?.firstName ?? "") || null,
    COMPLETER: ({ completerId }) => nameKey(db.users.get(completerId)?.firstName ?? "") || null,
    REQUESTER: ({ requesterId }) => nameKey(db.users.get(requesterId)?.firstName ?? "") || null,
    TAGS: ({ tagIds }) => nameKey(db.tags.get(tagIds[0])?.label ?? "") || null,
    FORM_NAME: ({ formId }) => nameKey(db.forms.get(formId)?.title ?? "") || null,
  };
  return (row: WorkOrderRow, column: string): SortKey => keys[column]?.(row) ?? null;
}
