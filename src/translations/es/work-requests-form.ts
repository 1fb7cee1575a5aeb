/**
 * Holds the Spanish prompts and the missing-title error for the work request form; {{asset}} and
 * {{location}} follow "Asignar" without an article, so either gender fits.
 */
export const workRequestsForm = {
  errors: {
    title: "Debe proporcionar un título para su {{request}}.",
  },
  placeholders: {
    asset: "Asignar {{asset}}",
    location: "Asignar {{location}}",
    title: "¿Qué debe hacerse?",
  },
} as const;
