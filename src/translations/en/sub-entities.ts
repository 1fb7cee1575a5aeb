/**
 * Names nested entities generically, with the caller passing both `entity` and `entities`: count 1
 * gives "1 Sub Asset", count 3 gives "3 Sub Assets". `subEntityCount` has no plural variant and
 * reads "Sub Assets (1)" even for one.
 */
export const subEntities = {
  countSubEntity: "{{count}} Sub {{entity}}",
  countSubEntity_plural: "{{count}} Sub {{entities}}",
  createSubEntity: "Create Sub {{entity}}",
  emptyChildrenDetails: {
    description: "Add sub elements inside this {{entity}}.",
  },
  subEntity: "Sub {{entity}}",
  subEntityCount: "Sub {{entities}} ({{count}})",
  subEntity_plural: "Sub {{entities}}",
} as const;
