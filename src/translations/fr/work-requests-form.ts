/**
 * Holds the French error and placeholders of the work request form.
 */
export const workRequestsForm = {
  errors: {
    title: "Veuillez saisir un titre pour votre {{request}}.",
  },
  placeholders: {
    asset: "Sélectionner un {{asset}}",
    location: "Sélectionner un {{location}}",
    title: "Que faut-il faire?",
  },
} as const;
