import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import { addMessage } from "../changes/addMessage";
import type { WorkOrderRow, WorkOrderTimeRow } from "../data/rows";
import { NOT_ALLOWED, refuse } from "../graphql/mutation";
import { freeText, memberIds, newRow } from "./input";
import { isAllowed } from "./rights";

export function checkDuration(duration: number): number {
  if (duration <= 0) refuse("Please enter a duration.", "duration", String(duration));
  return duration;
}

/** Logs time on a work order, for the person who sends it unless another is named. */
export function logTime(
  context: Context,
  workOrder: WorkOrderRow,
  input: IWorkOrderTimeInput,
): WorkOrderTimeRow {
  const { db } = context;
  const [userId = context.userId] = input.userId ? memberIds(context, "userId")([input.userId]) : [];
  const isAllowedFor = isAllowed(context.rights.workOrderTimes.create, userId === context.userId);
  if (workOrder.archivedAt || !isAllowedFor) refuse(NOT_ALLOWED);
  const time = db.times.write({
    ...newRow(context),
    workOrderId: workOrder.id,
    userId,
    type: input.type,
    duration: checkDuration(input.duration),
    hourlyRate: input.hourlyRate ?? db.users.get(userId)?.hourlyRate ?? null,
    startTime: input.startTime ?? null,
    description: freeText(input.description),
  });
  addMessage(db, {
    organizationId: time.organizationId,
    type: "SystemWorkOrderTimeAddedMessage",
    parentType: "WORK_ORDER",
    parentId: workOrder.id,
    authorId: context.userId,
    createdAt: time.createdAt,
    extra: { old: time.type, count: time.duration, userIds: [userId] },
  });
  return time;
}
