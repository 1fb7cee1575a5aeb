/**
 * Supplies the request form's placeholders and the error for a missing title.
 */
export const workRequestsForm = {
  errors: {
    title: "You need to provide a title for your {{request}}.",
  },
  placeholders: {
    asset: "Assign {{asset}}",
    location: "Assign {{location}}",
    title: "What needs to be done?",
  },
} as const;
