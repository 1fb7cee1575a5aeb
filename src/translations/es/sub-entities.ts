/**
 * Supplies Spanish labels for an entity nested under another, with {{entity}} and {{entities}}
 * filled in by the caller so one set serves several kinds of record. i18next picks the form by
 * count: 1 gives "1 Sub {{entity}}", while 3 takes the _plural key and gives "3 Sub {{entities}}".
 * Pass both nouns along with count, because the singular and plural texts read different
 * placeholders.
 */
export const subEntities = {
  countSubEntity: "{{count}} Sub {{entity}}",
  countSubEntity_plural: "{{count}} Sub {{entities}}",
  createSubEntity: "Crear Sub {{entity}}",
  emptyChildrenDetails: {
    description: "Añadir subelementos dentro de esta {{entity}}.",
  },
  subEntity: "Sub {{entity}}",
  subEntityCount: "Sub {{entities}} ({{count}})",
  subEntity_plural: "Sub {{entities}}",
} as const;
