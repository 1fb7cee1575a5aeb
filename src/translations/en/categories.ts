/**
 * Holds the placeholder text for a category name, with the noun passed in.
 */
export const categories = {
  namePlaceholder: "Enter {{category}} Name",
} as const;
