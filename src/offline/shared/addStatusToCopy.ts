import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { addToCopy } from "#/offline/shared/addToCopy";

/** A status, and what goes with it: what is shown beside it, and whether the work order takes answers and time. */
const FIELDS = [
  "status",
  "statusVariant",
  "statusUser",
  "completer",
  "completedAt",
  "updatedAt",
  "canFillProcedure",
  "canCreateOwnTime",
] as const;

export type StatusAnswer = Pick<CachedWorkOrder, "id" | (typeof FIELDS)[number]>;

/** As `addToCopy`, for a status that the service has just told. */
export const addStatusToCopy = (organizationId: number, workOrder: StatusAnswer): Promise<unknown> =>
  addToCopy(organizationId, workOrder.id, {
    answer: Object.fromEntries(FIELDS.map((field) => [field, workOrder[field]])),
  });
