/**
 * Labels the group of vendors that have no email contacts.
 */
export const vendors = {
  vendorsWithNoEmailContacts: "{{vendors}} with no email contacts",
} as const;
