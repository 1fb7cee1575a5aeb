/**
 * Holds the French texts of the vendor form. Both phone errors list the numbers and then ask on a
 * new line whether to go on; i18next picks between them by `count`, so it is needed beside
 * `phoneNumbers`.
 */
export const vendorsForm = {
  nameError: "Veuillez saisir un nom pour votre {{vendor}}.",
  namePlaceholder: "Saisir le nom du {{vendor}}",
  phoneError: "Le numéro de téléphone suivant est invalide : {{phoneNumbers}}\nVoulez-vous poursuivre?",
  phoneError_plural:
    "Les numéros de téléphone suivants sont invalides : {{phoneNumbers}}\nVoulez-vous poursuivre?",
  vendorColor: "Couleur du {{vendor}}",
} as const;
