/**
 * Gives the Spanish heading for vendors lacking an email contact; {{vendors}} opens the sentence,
 * so its capital letter comes from the caller.
 */
export const vendors = {
  vendorsWithNoEmailContacts: "{{vendors}} sin contactos de correo electrónico",
} as const;
