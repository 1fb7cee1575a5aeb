/**
 * Supplies the French text for building a procedure: adding and reordering fields, previews,
 * validation errors, confirmations and save notices. The field limit has two progress messages
 * taking the same pair of values, so 95 fields out of 100 reads "Limite de champs : 95 sur 100
 * utilisés." and 101 uses the exceeded wording with the same order of numbers. The limit comes in
 * through maxFieldCount rather than being written into the text, so changing it needs no new
 * translation. In errors, maxField states that the limit is passed without a figure, while
 * maxFieldCount quotes it. Meter labels are expected to be masculine and procedure labels
 * feminine, since the articles around their tokens are fixed.
 */
export const proceduresForm = {
  actions: {
    addField: "Ajouter un champ",
    addHeading: "Ajouter un en-tête",
    addOption: "Ajouter une option",
    doneReordering: "Terminer",
    includeTimeField: "Inclure l’heure",
    reorder: "Réorganiser",
    reorderOptions: "Réorganiser les options",
    saveAsTemplate: "Sauvegarder comme modèle",
    saveField: "Sauvegarder le champ",
  },
  approachingFieldLimit: "Limite de champs : {{count}} sur {{maxFieldCount}} utilisés.",
  enterFieldName: "Saisir le nom du champ",
  errors: {
    allFieldName: "Tous les champs doivent avoir un nom.",
    fieldName: "Le nom du champ est requis.",
    fieldRequired: "Au moins un champ est requis.",
    maxField: "Le nombre maximal de champs est dépassé.",
    maxFieldCount: "Le nombre maximal de champs ne peut pas être dépassé ({{maxFieldCount}}).",
    meter: "Veuillez sélectionner un {{meter, lowercase}}",
    meterNotSelected:
      "Tous les champs de {{meter, lowercase}} doivent avoir un {{meter, lowercase}} sélectionné.",
    options: "Un champ à choix multiple doit avoir au moins une option.",
    procedureName: "Le nom de la {{procedure, lowercase}} est requis.",
  },
  exceededFieldLimit: "Limite de champ dépassée : {{count}} sur {{maxFieldCount}} utilisés.",
  formItemPreview: {
    amount: "Le montant sera saisi ici",
    meter: "La {{meterReading, lowercase}} sera saisie ici",
    number: "Le nombre sera saisi ici",
    text: "Le texte sera saisi ici",
  },
  items: {
    attachment: {
      defaultPlacehoder: "Ajouter une image ou un fichier",
      filePhotoPlaceholder: "Prendre une photo ou filmer une vidéo",
      filePlaceholder: "Ajouter une image",
      signaturePlaceholder: "Appuyez ici pour signer",
    },
    header: {
      placeholder: "Saisir le titre de l’en-tête",
    },
  },
  optionNumber: "Option {{number}}",
  procedureTypeSelectSheetHeader: "Sélectionnez le type de champ :",
  prompt: {
    continueDraft: "Il y a une {{procedure, lowercase}} en cours. Souhaitez-vous la reprendre?",
    removeField: "Voulez-vous retirer ce champ?",
    removeHeader: "Voulez-vous retirer cet en-tête?",
    removeItemName: "Voulez-vous retirer {{itemName}}?",
    saveAsTemplate: "Sauvegarder comme modèle?",
  },
  saveAsTemplateText:
    "Cette option permet de réutiliser facilement cette {{procedure, lowercase}} dans d’autres {{workOrders, lowercase}}.",
  thisMeterWillBeSelected: "Ce {{meter, lowercase}} sera sélectionné dans le {{workOrder, lowercase}}",
  toast: {
    descriptionSaved: "Description sauvegardée!",
    fieldRemoved: "Champ retiré!",
    fieldSaved: "Champ sauvegardé!",
    nameSaved: "Nom sauvegardé!",
    titleSaved: "Titre sauvegardé!",
  },
} as const;
