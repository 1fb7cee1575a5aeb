/**
 * Gives the French placeholder for a category name; "de la" needs a feminine {{category}} that
 * starts with a consonant.
 */
export const categories = {
  namePlaceholder: "Saisir le nom de la {{category}}",
} as const;
