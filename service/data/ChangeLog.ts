import type { Database } from "./Database";
import type { Entry } from "./Table";
import type * as rows from "./rows";

/** What one mutation has changed. */
export interface Change {
  at: string;
  operation: string;
  /** Null for what the service did by itself. */
  actorId: number | null;
  workOrders: Entry<rows.WorkOrderRow>[];
  forms: Entry<rows.WorkOrderFormRow>[];
  workRequests: Entry<rows.WorkRequestRow>[];
  conversations: Entry<rows.ConversationRow>[];
  messages: Entry<rows.MessageRow>[];
  readMarkers: Entry<rows.ReadMarkerRow>[];
  memberships: Entry<rows.MembershipRow>[];
}

type Listener = (change: Change) => void;

/** Every change in order. Subscriptions listen to it. */
export class ChangeLog {
  readonly #changes: Change[] = [];
  readonly #listeners = new Set<Listener>();

  constructor(readonly db: Database) {}

  commit(made: Pick<Change, "at" | "operation" | "actorId">): void {
    const { db } = this;
    const change: Change = {
      ...made,
      workOrders: db.workOrders.take(),
      forms: db.forms.take(),
      workRequests: db.workRequests.take(),
      conversations: db.conversations.take(),
      messages: db.messages.take(),
      readMarkers: db.readMarkers.take(),
      memberships: db.memberships.take(),
    };
    for (const table of db.tables) table.take();
    this.#changes.push(change);
    for (const listener of this.#listeners) listener(change);
  }

  listen(listener: Listener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  get all(): readonly Change[] {
    return this.#changes;
  }
}
