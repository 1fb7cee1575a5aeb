import { membershipOf } from "../Context";
import { type Database, readMarkerKey } from "../data/Database";
import type { ConversationRow, ReadMarkerRow, WorkOrderRow, WorkRequestRow } from "../data/rows";

interface Readable {
  readonly id: number;
  readonly organizationId: number;
}

/** Up to when a person has read something; what was there before they joined counts as read. */
export function lastReadAt(
  db: Database,
  userId: number,
  entity: ReadMarkerRow["entity"],
  { id, organizationId }: Readable,
): string {
  const [marker] = db.readMarkersByKey.get(readMarkerKey(userId, entity, id));
  const start = membershipOf(db, userId, organizationId)?.caughtUpAt ?? "";
  return marker && marker.readAt > start ? marker.readAt : start;
}

export function markRead(
  db: Database,
  userId: number,
  entity: ReadMarkerRow["entity"],
  { id, organizationId }: Readable,
  readAt: string,
): void {
  const [marker] = db.readMarkersByKey.get(readMarkerKey(userId, entity, id));
  if (marker && marker.readAt >= readAt) return;
  const row = { organizationId, userId, entity, entityId: id, readAt };
  db.readMarkers.write({ ...row, id: marker?.id ?? db.nextId() });
}

/** Changed, or commented on, since the person last looked. */
export const isWorkOrderUnread = (db: Database, userId: number, row: WorkOrderRow): boolean =>
  row.updatedAt > lastReadAt(db, userId, "WORK_ORDER", row) ||
  (row.lastMessageSentAt !== null &&
    row.lastMessageSentAt > lastReadAt(db, userId, "WORK_ORDER_COMMENTS", row));

export const isConversationUnread = (db: Database, userId: number, row: ConversationRow): boolean =>
  row.lastMessageAt !== null && row.lastMessageAt > lastReadAt(db, userId, "CONVERSATION", row);

export const isRequestUnread = (db: Database, userId: number, row: WorkRequestRow): boolean =>
  row.updatedAt > lastReadAt(db, userId, "WORK_REQUEST", row);
