import type { Context } from "../Context";
import { addMessage } from "../changes/addMessage";
import { escalation } from "../changes/partMessages";
import type { UsedPart, WorkOrderRow } from "../data/rows";
import { startOfDay } from "./dates";
import { copyProcedure, isUnfilled } from "./forms";
import { refuse } from "../graphql/mutation";
import { nextDueDate } from "./recurrence";

type Status = WorkOrderRow["status"];

/** Moves a work order to another status, with all that follows from it. */
export function changeStatus(
  context: Context,
  before: WorkOrderRow,
  status: Status,
  statusVariant: WorkOrderRow["statusVariant"] = null,
): WorkOrderRow {
  const { db, userId } = context;
  if (before.status === status && before.statusVariant === statusVariant) return before;
  const isDone = status === "DONE";
  const form = db.forms.get(before.formId);
  if (isDone && !statusVariant && before.mustFillProcedure && form?.rows.some(isUnfilled)) {
    refuse("All steps of the procedure must be filled in first.", "status", status);
  }
  const at = context.now();
  // If nobody is assigned, it goes to whoever starts it.
  const isTaken =
    !statusVariant && status !== "OPEN" && before.assigneeIds.length + before.teamIds.length === 0;
  let after = db.workOrders.update(before, {
    status,
    statusVariant,
    assigneeIds: isTaken ? [userId] : before.assigneeIds,
    completerId: isDone ? userId : null,
    completedAt: isDone ? at : null,
    updatedAt: at,
  });
  if (usesParts(after) !== usesParts(before)) after = moveStock(context, before, after);
  followRequest(context, after, at);
  return isDone && before.status !== "DONE" ? repeat(context, after) : after;
}

/** What was cancelled or skipped took nothing from the stock. */
const usesParts = ({ status, statusVariant }: WorkOrderRow) => status === "DONE" && !statusVariant;

/** Parts leave the stock when the work is done, and come back when it is taken up again. */
function moveStock(context: Context, before: WorkOrderRow, after: WorkOrderRow): WorkOrderRow {
  const { db, userId } = context;
  const parts = after.parts.map((used) => {
    const { partId, quantityUsed, unitCost } = used;
    const part = db.parts.get(partId);
    if (!part || quantityUsed === 0) return used;
    // There may be fewer than were used, and only those that were there come back.
    const taken = usesParts(after)
      ? Math.min(quantityUsed, part.availableQuantity)
      : (used.taken ?? quantityUsed);
    const availableQuantity = part.availableQuantity + (usesParts(after) ? -taken : taken);
    const updated = db.parts.update(part, { availableQuantity, updatedAt: after.updatedAt });
    addMessage(db, {
      organizationId: part.organizationId,
      type: "SystemPartWorkOrderStatusChangedMessage",
      parentType: "PART",
      parentId: partId,
      authorId: userId,
      createdAt: after.updatedAt,
      extra: {
        old: before.status,
        new: after.status,
        count: quantityUsed,
        unitCost,
        workOrderId: after.id,
        ...escalation(updated, part.availableQuantity),
      },
    });
    return { ...used, taken };
  });
  return db.workOrders.update(after, { parts });
}

/** Who asked for the work sees how it goes on. */
function followRequest(
  { db }: Context,
  { id, organizationId, status }: WorkOrderRow,
  updatedAt: string,
): void {
  const request = db.workRequests.of(organizationId).find(({ workOrderId }) => workOrderId === id);
  const requestStatus = status === "DONE" ? "DONE" : "APPROVED";
  if (request && request.requestStatus !== requestStatus) {
    db.workRequests.update(request, { requestStatus, updatedAt });
  }
}

export const hasNext = ({ db }: Context, { chainId, seqId }: WorkOrderRow): boolean =>
  db.workOrdersOfChain.get(chainId ?? 0).some((other) => other.seqId > seqId);

/** The next one of a repeating work order is made when this one is done or skipped. */
function repeat(context: Context, done: WorkOrderRow): WorkOrderRow {
  const { db, world } = context;
  const { recurrence, dueDate } = done;
  if (!recurrence || hasNext(context, done)) return done;
  const now = world.clock.now();
  const due = nextDueDate(recurrence, dueDate ?? { date: startOfDay(now), isFullDay: true }, now);

  const chainId = done.chainId ?? done.id;
  const at = context.now();
  const id = db.nextId();
  const form = db.forms.get(done.formId);
  const ahead = done.startDate && dueDate ? Date.parse(dueDate.date) - Date.parse(done.startDate) : null;
  const parts: UsedPart[] = done.parts
    .filter(({ noCopyOnRecurring }) => !noCopyOnRecurring)
    .map((part) => planPart(db, part));
  db.workOrders.write({
    ...done,
    id,
    seqId: nextSeqId(context),
    chainId,
    status: "OPEN",
    statusVariant: null,
    completerId: null,
    completedAt: null,
    lastMessageSentAt: null,
    dueDate: due,
    startDate: ahead === null ? null : new Date(Date.parse(due.date) - ahead).toISOString(),
    parts,
    formId: form ? copyProcedure(db, { ...form, id: form.formTemplateId }, id, at).id : null,
    createdAt: at,
    updatedAt: at,
  });
  return db.workOrders.update(done, { chainId });
}

/** Parts for work that comes by itself, at today's price. */
export const planPart = (db: Context["db"], part: Omit<UsedPart, "id" | "unitCost">): UsedPart => ({
  ...part,
  id: db.nextId(),
  unitCost: db.parts.get(part.partId)?.unitCost ?? null,
});

/** People know work orders by their number in the organization. */
export function nextSeqId({ db, organization }: Context): number {
  if (!organization) refuse("Please join an organization first.");
  return db.organizations.update(organization, { lastSeqId: organization.lastSeqId + 1 }).lastSeqId;
}
