/**
 * Holds the French texts for sub-entities, built by putting "Sous-" directly before the entity's
 * name. The `_plural` keys follow the i18next suffix and take `entities` instead of `entity`.
 */
export const subEntities = {
  countSubEntity: "{{count}} Sous-{{entity}}",
  countSubEntity_plural: "{{count}} Sous-{{entities}}",
  createSubEntity: "Créer Sous-{{entity}}",
  emptyChildrenDetails: {
    description: "Ajouter des sous-éléments à l’intérieur de votre {{entity}}.",
  },
  subEntity: "Sous-{{entity}}",
  subEntityCount: "Sous-{{entities}} ({{count}})",
  subEntity_plural: "Sous-{{entities}}",
} as const;
