/**
 * Provides the French text for viewing and filling in a procedure, from template copies to
 * answers, signatures and update errors. The formCompletionInfo strings end in "le", so they read
 * correctly only when a date follows, as in "Rempli par <userName /> le" and then the day. In
 * formError, \n splits what happened from its consequence or the next step, and errorText is
 * inserted into the message as given. The two Android signature strings belong together: one
 * explains why storage access is requested, since the signature is saved as an image, and the
 * other tells the user to change the permission in the settings when it is missing.
 */
export const proceduresDetails = {
  actions: {
    copyTemplate: "Dupliquer le modèle",
    copyToNewTemplate: "Dupliquer vers un nouveau modèle",
  },
  countAlreadyFilled: "{{count}} déjà remplis",
  countAlreadyUpToDate: "{{count}} déjà à jour",
  createCopyMessage: "Voulez-vous créer une copie de {{title}}?",
  deletedProcedureTemplateNoticeTitle: "Le modèle de {{procedure, lowercase}} a été effacé.",
  deletedTemplatesMessage: "Les modèles supprimés n’apparaissent pas dans la liste.",
  featureDisabled: "La fonctionnalité {{entity}} est désactivée.",
  fieldLeftEmpty: "Le champ a été laissé vide",
  formAttachment: {
    noPictureFile: "Aucune image ni aucun fichier n’a été téléversé",
    noSignature: "Aucune signature n’a été enregistrée",
  },
  formCompletionInfo: {
    filledByUserOn: "Rempli par <userName /> le",
    signedByUserOn: "Signé par <userName /> le",
  },
  formError: {
    changedMeanwhile: "Une réponse a été modifiée entre-temps.\nLa vôtre la remplacerait.",
    errorWhileUpdating: "Échec lors de la mise à jour : {{errorText}}\nAppuyez pour réessayer.",
  },
  formNote: {
    noteWasLeft: "Une note a été laissée :",
  },
  formRadio: {
    attachToShowFailure: "Vous pouvez téléverser une image pour illustrer l’échec",
    attachToShowFlag: "Vous pouvez téléverser une image pour illustrer le problème signalé",
    chooseOption: "Choisir une option",
  },
  signatureBlock: {
    signBelow: "Signez ci-dessous :",
    signaturePermissionDeniedAndroid:
      "Vous ne pouvez pas signer sans l’autorisation de stockage des fichiers. Veuillez modifier les autorisations dans vos paramètres Android.",
    signaturePermissionRequestAndroid:
      "Nous devons avoir accès au stockage afin de sauvegarder l’image de la signature.",
  },
  youNeedToSelectMeter:
    "Vous devez modifier le {{workOrder, lowercase}} et sélectionner un {{meter, lowercase}} afin de remplir ce champ.",
} as const;
