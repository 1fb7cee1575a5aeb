const PUBLIC_FIELDS = [
  "type",
  "organizationId",
  "organization_id",
  "conversationId",
  "procedureId",
  "gpl_procedure_uid",
  "workOrderId",
  "workRequestId",
];

/** What may be told about a link: its other fields open invitations and name people. */
export const describeLink = (link: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(link).filter(([name]) => PUBLIC_FIELDS.includes(name)));
