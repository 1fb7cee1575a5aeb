import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { addToCopy } from "#/offline/shared/addToCopy";

/** A status, and what is shown beside it. */
export type StatusAnswer = Pick<
  CachedWorkOrder,
  "id" | "status" | "statusVariant" | "statusUser" | "completer" | "completedAt"
>;

/** As `addToCopy`, for a status that the service has just told. */
export const addStatusToCopy = (
  organizationId: number,
  { id, status, statusVariant, statusUser, completer, completedAt }: StatusAnswer,
): Promise<unknown> =>
  addToCopy(organizationId, id, {
    answer: { status, statusVariant, statusUser, completer, completedAt },
  });
