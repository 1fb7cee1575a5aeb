/**
 * Spanish text for viewing a procedure, filling in its fields and signing it. Several strings are
 * fragments that need something after them: both formCompletionInfo lines end in "el", ready for a
 * date, and noteWasLeft ends in a colon before the note. In errorWhileUpdating the error text is
 * followed directly by "Pulsa", so it should bring its own closing punctuation.
 * formError.changedMeanwhile warns that saving would replace an answer changed in the meantime,
 * and its \n keeps that consequence on a separate line. The Android signature messages tie signing
 * to file storage access, since the signature is saved as an image.
 */
export const proceduresDetails = {
  actions: {
    copyTemplate: "Copiar plantilla",
    copyToNewTemplate: "Copiar a una nueva plantilla",
  },
  countAlreadyFilled: "{{count}} ya ha sido completado",
  countAlreadyUpToDate: "{{count}} ya está actualizado",
  createCopyMessage: "¿Estás seguro de que quieres crear una copia de {{title}}?",
  deletedProcedureTemplateNoticeTitle: "Esta plantilla de {{procedure}} ha sido eliminada.",
  deletedTemplatesMessage: "Las plantillas eliminadas no aparecen en la lista.",
  featureDisabled: "La función de {{entity}} está desactivada.",
  fieldLeftEmpty: "El campo se dejó vacío",
  formAttachment: {
    noPictureFile: "No se subió ninguna imagen ni archivo",
    noSignature: "No se registró ninguna firma",
  },
  formCompletionInfo: {
    filledByUserOn: "Rellenado por <userName /> el",
    signedByUserOn: "Firmado por <userName /> el",
  },
  formError: {
    changedMeanwhile: "Una respuesta se ha modificado mientras tanto.\nLa tuya la reemplazaría.",
    errorWhileUpdating: "Error al actualizar: {{errorText}} Pulsa para intentar actualizar de nuevo.",
  },
  formNote: {
    noteWasLeft: "Se dejó una nota:",
  },
  formRadio: {
    attachToShowFailure: "Puedes subir una imagen para mostrar el fallo",
    attachToShowFlag: "Puedes subir una imagen para mostrar el problema señalado",
    chooseOption: "Elige una opción",
  },
  signatureBlock: {
    signBelow: "Firma a continuación:",
    signaturePermissionDeniedAndroid:
      "No se puede firmar sin acceso al almacenamiento de archivos. Por favor, habilítalo en los ajustes de tu Android.",
    signaturePermissionRequestAndroid:
      "Necesitamos acceso al almacenamiento para guardar la imagen de la firma.",
  },
  youNeedToSelectMeter: "Debes editar la {{workOrder}} y seleccionar un {{meter}} para rellenar este campo.",
} as const;
