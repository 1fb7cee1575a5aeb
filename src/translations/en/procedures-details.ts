/**
 * Words the filling in and copying of procedures, including attachments, signatures and failed
 * updates. The completion lines end in "on", so the date has to follow them on screen, while
 * `<userName />` marks where the name is rendered. A `\n` in the error texts puts the second
 * sentence on its own line. The two `countAlready...` entries have no plural form, so 1 and 5
 * share the same wording. The Android signature texts belong together: one asks for storage
 * access, the other explains why signing is blocked without it.
 */
export const proceduresDetails = {
  actions: {
    copyTemplate: "Copy Template",
    copyToNewTemplate: "Copy to New Template",
  },
  countAlreadyFilled: "{{count}} already filled",
  countAlreadyUpToDate: "{{count}} already up to date",
  createCopyMessage: "Are you sure you want to create a copy of {{title}}?",
  deletedProcedureTemplateNoticeTitle: "This {{procedure}} Template was deleted.",
  deletedTemplatesMessage: "Deleted templates don’t show up in the list.",
  featureDisabled: "{{entity}} feature is disabled.",
  fieldLeftEmpty: "Field was left empty",
  formAttachment: {
    noPictureFile: "No picture or file was uploaded",
    noSignature: "No signature was recorded",
  },
  formCompletionInfo: {
    filledByUserOn: "Filled by <userName /> on",
    signedByUserOn: "Signed by <userName /> on",
  },
  formError: {
    changedMeanwhile: "An answer was changed meanwhile.\nYours would replace it.",
    errorWhileUpdating: "Error while updating: {{errorText}}\nTap to try updating again.",
  },
  formNote: {
    noteWasLeft: "A note was left:",
  },
  formRadio: {
    attachToShowFailure: "You can upload a picture to show the failure",
    attachToShowFlag: "You can upload a picture to show the flagged issue",
    chooseOption: "Choose an option",
  },
  signatureBlock: {
    signBelow: "Sign below:",
    signaturePermissionDeniedAndroid:
      "Cannot sign without file storage access. Please enable it in your Android settings.",
    signaturePermissionRequestAndroid: "We need access to storage in order to save the signature image.",
  },
  youNeedToSelectMeter: "You need to edit the {{workOrder}} and select a {{meter}} to fill this field.",
} as const;
