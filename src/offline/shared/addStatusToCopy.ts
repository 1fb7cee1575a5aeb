import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { addToCopy } from "#/offline/shared/addToCopy";

/** A status, and what is shown beside it. */
const FIELDS = ["status", "statusVariant", "statusUser", "completer", "completedAt", "updatedAt"] as const;

export type StatusAnswer = Pick<CachedWorkOrder, "id" | (typeof FIELDS)[number]>;

/** As `addToCopy`, for a status that the service has just told. */
export const addStatusToCopy = (organizationId: number, workOrder: StatusAnswer): Promise<unknown> =>
  addToCopy(organizationId, workOrder.id, {
    answer: Object.fromEntries(FIELDS.map((field) => [field, workOrder[field]])),
  });
