/**
 * Labels the picker for part types; a lookup of `partType` with a count other than 1 resolves to
 * `partType_plural`.
 */
export const partsTypes = {
  askAdmin: "Ask your Administrator to create some {{part}} Types",
  createType: "Create Type",
  noPartTypesYet: "There aren’t any {{part}} Types yet.",
  partType: "{{part}} Type",
  partType_plural: "{{part}} Types",
  placeholder: "Enter {{part}} Type",
  startAddingTypes: "Start adding {{part}} types",
  typesContainingQuery: "Types containing {{query}}",
} as const;
