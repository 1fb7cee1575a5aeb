/**
 * Spanish text for part types, from the empty list to creating and searching them. partType and
 * partType_plural are chosen by count, but only "Tipo" changes to "Tipos"; the {{part}} noun is
 * inserted as the caller passes it.
 */
export const partsTypes = {
  askAdmin: "Pide a tu administrador que cree algunos tipos de {{part}}",
  createType: "Crear Tipo",
  noPartTypesYet: "Todavía no hay ningún tipo de {{part}}.",
  partType: "Tipo de {{part}}",
  partType_plural: "Tipos de {{part}}",
  placeholder: "Introducir tipo de {{part}}",
  startAddingTypes: "Empezar a añadir tipos de {{part}}",
  typesContainingQuery: "Tipos que contienen {{query}}",
} as const;
