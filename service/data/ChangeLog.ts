import { addMessage } from "../changes/addMessage";
import { gatherPeople } from "../changes/gatherPeople";
import { describePartChange } from "../changes/partMessages";
import { type Described, describeWorkOrderChange } from "../changes/workOrderMessages";
import { markRead } from "../rules/reading";
import type { Database } from "./Database";
import type { BaseRow, Entry } from "./Table";
import type * as rows from "./rows";
import type { MessageParentType } from "./rows";

/** What one mutation has changed. */
export interface Change {
  at: string;
  operation: string;
  /** Null for what the service did by itself. */
  actorId: number | null;
  workOrders: Entry<rows.WorkOrderRow>[];
  forms: Entry<rows.WorkOrderFormRow>[];
  times: Entry<rows.WorkOrderTimeRow>[];
  expenditures: Entry<rows.ExpenditureRow>[];
  workRequests: Entry<rows.WorkRequestRow>[];
  conversations: Entry<rows.ConversationRow>[];
  messages: Entry<rows.MessageRow>[];
  readMarkers: Entry<rows.ReadMarkerRow>[];
  memberships: Entry<rows.MembershipRow>[];
}

type Listener = (change: Change) => void;

/** Tells each change to the subscriptions, which listen to it. */
export class ChangeLog {
  readonly #listeners = new Set<Listener>();

  constructor(readonly db: Database) {}

  commit(made: Pick<Change, "at" | "operation" | "actorId">): void {
    const { db } = this;
    this.#follow(made);
    const change: Change = {
      ...made,
      workOrders: merge(db.workOrders.take()),
      forms: merge(db.forms.take()),
      times: db.times.take(),
      expenditures: db.expenditures.take(),
      workRequests: merge(db.workRequests.take()),
      conversations: merge(db.conversations.take()),
      messages: db.messages.take(),
      readMarkers: db.readMarkers.take(),
      memberships: db.memberships.take(),
    };
    for (const table of db.tables) table.take();
    for (const listener of this.#listeners) listener(change);
  }

  /** Writes the history of what changed, and marks it as read for whoever changed it. */
  #follow({ at, actorId, operation }: Pick<Change, "at" | "actorId" | "operation">): void {
    const { db } = this;
    const tell = (
      parentType: MessageParentType,
      { id, organizationId }: BaseRow,
      said: readonly Described[],
    ) => {
      for (const { type, text, extra = {}, authorId = actorId } of said) {
        const parent = { organizationId, parentType, parentId: id };
        addMessage(db, { ...parent, type, text, extra, createdAt: at, authorId });
      }
    };
    for (const entry of merge(db.workOrders.journal)) {
      tell("WORK_ORDER", entry.after, describeWorkOrderChange(entry, db.forms.get(entry.after.formId)));
      // Work that a reading has caused is news to whoever took the reading, too.
      const isCaused = !entry.before && entry.after.readingId !== null;
      if (actorId !== null && !isCaused) markRead(db, actorId, "WORK_ORDER", entry.after, at);
    }
    for (const entry of merge(db.parts.journal)) {
      tell("PART", entry.after, describePartChange(entry, operation === "editPart"));
    }
    for (const { after } of db.workRequests.journal) {
      if (actorId !== null) markRead(db, actorId, "WORK_REQUEST", after, at);
    }
    gatherPeople(db, at);
  }

  listen(listener: Listener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  get listeners(): number {
    return this.#listeners.size;
  }
}

/** Several writes to one row are one change. */
function merge<Row extends { readonly id: number }>(entries: readonly Entry<Row>[]): Entry<Row>[] {
  const merged = new Map<number, Entry<Row>>();
  for (const { before, after } of entries) {
    const known = merged.get(after.id);
    merged.set(after.id, { before: known ? known.before : before, after });
  }
  return [...merged.values()];
}
