/**
 * Holds the French labels and errors for a vendor's contacts. Among the errors, `phone` is worded
 * as a question that lets the user go on with an invalid number, while `none` asks for a phone
 * number or an email, either being enough.
 */
export const vendorsContacts = {
  contactColor: "Couleur du contact",
  contactDetails: "Détails du contact",
  contactInformation: "Coordonnées",
  contactList: "Liste des contacts",
  createVendorContactTitle: "Créer un contact",
  deleteContact: "Supprimer le contact",
  errors: {
    email: "Veuillez saisir un courriel valide.",
    extension: "Un numéro de téléphone est requis pour ajouter une extension.",
    name: "Veuillez saisir un nom.",
    none: "Veuillez saisir un numéro de téléphone ou un courriel.",
    phone: "Le numéro de téléphone entré est invalide. Voulez-vous tout de même continuer?",
    update: "Impossible de mettre à jour le contact",
  },
  extension: "Extension",
  newContact: "Nouveau contact",
  roleArea: "Rôle / Secteur",
} as const;
