const SUPPORTED_LINKING_TYPES = [
  "ASSETS",
  "AUTH",
  "CONVERSATION",
  "CONVERSATIONS",
  "GPL_IMPORT_PROCEDURE",
  "ORGANIZATION_INVITE_LINK",
  "PARTS",
  "PROCEDURE",
  "TEAMS_PEOPLE",
  "WORK_ORDER",
  "WORK_ORDER_COMMENT",
  "WORK_ORDER_CREATE",
  "WORK_ORDER_INVITE_LINK",
  "WORK_ORDERS",
  "WORK_REQUEST",
] as const;

export type LinkType = (typeof SUPPORTED_LINKING_TYPES)[number];

type Value = string | number | null;

/** Where to go in the app: the parameters of a link, the data of a notification, or a jump from one area to another. */
export interface LinkRecord {
  type: LinkType;
  /** Absent, 0 or empty for the current organization. */
  organizationId?: Value;

  conversationId?: Value;
  procedureId?: Value;
  workOrderId?: Value;
  workRequestId?: Value;

  /** A credential to sign in with, and its kind: "PHONE" or "EMAIL". */
  cr?: Value;
  credentialType?: Value;

  /** A procedure of the public library. */
  gpl_procedure_uid?: Value;

  token?: Value;
  creator_name?: Value;
  organization_name?: Value;
  organization_logo?: Value;
  organization_id?: Value;
  work_order_snapshot_uuid?: Value;
}

const types: readonly unknown[] = SUPPORTED_LINKING_TYPES;

/** Whether this version of the app knows where the link leads. */
export const isLinkRecord = (link: object): link is LinkRecord => "type" in link && types.includes(link.type);
