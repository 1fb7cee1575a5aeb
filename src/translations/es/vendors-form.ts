/**
 * Holds the Spanish text for the vendor form. The phone warning is chosen by count, although the
 * number is not shown: 1 gives "El siguiente número", 2 gives "Los siguientes números". The caller
 * therefore passes count as well as {{phoneNumbers}}, already joined into one string. The \n puts
 * the question on its own line.
 */
export const vendorsForm = {
  nameError: "Debes indicar un nombre para tu {{vendor}}.",
  namePlaceholder: "Introducir el nombre del {{vendor}}",
  phoneError: "El siguiente número de teléfono no es válido: {{phoneNumbers}}\n¿Quieres continuar?",
  phoneError_plural:
    "Los siguientes números de teléfono no son válidos: {{phoneNumbers}}\n¿Quieres continuar?",
  vendorColor: "Color del {{vendor}}",
} as const;
