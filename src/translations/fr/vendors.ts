/**
 * Holds the French text about vendors whose contacts have no email.
 */
export const vendors = {
  vendorsWithNoEmailContacts: "{{vendors}} n’ayant aucun contact avec un courriel",
} as const;
