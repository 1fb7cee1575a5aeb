export interface ReceivedOperation {
  name: string | null;
  variables: Record<string, unknown>;
}

interface ReceivedRequest {
  at: string;
  method: string;
  path: string;
  headers: Record<string, string>;
  /** Of a GraphQL request; empty for any other. */
  operations: ReceivedOperation[];
  /** Of a REST request. */
  body: unknown;
}

interface ReceivedUpload {
  fileId: string;
  fileName: string;
  mimeType: string;
  size: number;
}

const KEPT = 2000;

/** What clients have sent, for tests to look at; the oldest are forgotten. */
export class Received {
  readonly requests: ReceivedRequest[] = [];
  /** Connection parameters of each websocket. */
  readonly connections: Record<string, unknown>[] = [];
  readonly analytics: unknown[] = [];
  readonly errors: unknown[] = [];
  readonly uploads: ReceivedUpload[] = [];
  readonly emails: { to: string; subject: string; text: string }[] = [];

  note<Kind extends "requests" | "connections" | "analytics" | "errors" | "uploads" | "emails">(
    kind: Kind,
    item: Received[Kind][number],
  ): void {
    const list: unknown[] = this[kind];
    list.push(item);
    if (list.length > KEPT) list.shift();
  }
}
