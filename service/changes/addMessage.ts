import type { Database } from "../data/Database";
import type { MessageRow } from "../data/rows";

type Given = Pick<MessageRow, "organizationId" | "type" | "parentType" | "parentId" | "createdAt"> &
  Partial<MessageRow>;

export const addMessage = (db: Database, given: Given): MessageRow =>
  db.messages.write({
    id: db.nextId(),
    authorId: null,
    text: "",
    deletedAt: null,
    clientId: null,
    attachmentId: null,
    extra: {},
    ...given,
  });
