/**
 * Spanish placeholder for a category name field, where {{category}} is replaced at lookup and must
 * be a feminine noun to follow "la".
 */
export const categories = {
  namePlaceholder: "Ingrese el nombre de la {{category}}",
} as const;
