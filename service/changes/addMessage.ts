/*
 * Writes a message into the database, filling in a new id and empty values for whatever the caller
 * leaves out.
 */
import type { Database } from "../data/Database";
import type { MessageRow } from "../data/rows";

/** Clients show the service's words for these, which are the same every time. */
const STANDING_TEXTS: Partial<Record<MessageRow["type"], string>> = {
  SystemWorkOrderCreatedMessage: "created the work order.",
  SystemWorkOrderRequestedMessage: "requested the work order.",
  SystemWorkOrderArchivedMessage: "deleted the work order.",
  SystemWorkOrderRestoredMessage: "restored the work order.",
  SystemPartsChangedMessage: "changed the parts.",
};

type Given = Pick<MessageRow, "organizationId" | "type" | "parentType" | "parentId" | "createdAt"> &
  Partial<MessageRow>;

/**
 * What is given is spread over the defaults and so wins. The text is settled last: the given one,
 * even if empty, then the standing text of the type, then an empty string.
 */
export const addMessage = (db: Database, given: Given): MessageRow =>
  db.messages.write({
    id: db.nextId(),
    authorId: null,
    deletedAt: null,
    clientId: null,
    attachmentId: null,
    extra: {},
    ...given,
    text: given.text ?? STANDING_TEXTS[given.type] ?? "",
  });
