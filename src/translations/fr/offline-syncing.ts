/**
 * Holds the French text for work saved offline: what is waiting, what was sent, and what could not
 * be stored or synchronized. In workOrderRow the number is drawn by a component in place of a tag
 * such as <attachmentCount />, yet count must still be passed to choose between singular and
 * _plural. Past and future wordings are separate keys, so the caller picks one by whether the
 * update has gone out. dropCountWorkOrder leaves the number out for 1 and shows it for more. The #
 * before {{seqId}} is literal: 42 gives "#42". fieldsWereClosed and timeWasRefused tell users
 * their input went to the comments, so show them after that happened.
 */
export const offlineSyncing = {
  changedMeanwhile: "Modifié pendant que vous étiez hors ligne :",
  couldNotSave:
    "Impossible d’enregistrer sur l’appareil. Libérez de l’espace ou passez en ligne, puis réessayez.",
  deviceIsFull:
    "L’appareil est plein. Ce que vous saisissez maintenant sera perdu à la fermeture de l’application. Libérez de l’espace.",
  savedWorkIsUnread:
    "Ce que vous avez enregistré sur cet appareil est illisible pour l’instant. Fermez l’application et rouvrez-la : d’ici là, ce que vous saisissez n’est pas enregistré.",
  couldNotSync: "Impossible de synchroniser!",
  doneWaits: "Le statut « Complété » sera envoyé une fois tout le reste enregistré.",
  dropCountWorkOrder: "Abandonner le {{workOrder, lowercase}} en attente",
  dropCountWorkOrder_plural: "Abandonner les {{count}} {{workOrders, lowercase}} en attente",
  dropTheChanges: "Abandonner les modifications",
  emptyStateText: "Tout est à jour! Il n’y a rien à synchroniser. :)",
  fieldsWereClosed: "Ce que la procédure n’a pas accepté a été ajouté aux commentaires.",
  sync: "Synchroniser",
  syncErrorText:
    "Le {{workOrder, lowercase}} est introuvable. Appuyez ci-dessous pour supprimer les mises à jour en attente",
  syncErrorText_plural:
    "Les {{workOrders, lowercase}} sont introuvables. Appuyez ci-dessous pour supprimer les mises à jour en attente",
  timeWasRefused: "Ce temps n’a pas pu être enregistré et a été ajouté aux commentaires : {{reason}}",
  workOrderRow: {
    countAttachmentUploaded: "<attachmentCount /> fichier a été téléversé",
    countAttachmentUploaded_plural: "<attachmentCount /> fichiers ont été téléversés",
    countCommentWillBeSent: "<pendingMessageCount /> commentaire sera envoyé",
    countCommentWillBeSent_plural: "<pendingMessageCount /> commentaires seront envoyés",
    countProcedureFieldUpdated: "<procedureFieldCount /> champ de procédure a été mis à jour",
    countProcedureFieldUpdated_plural: "<procedureFieldCount /> champs de procédure ont été mis à jour",
    countProcedureFieldWillBeUpdated: "<procedureFieldCount /> champ de procédure sera mis à jour",
    countProcedureFieldWillBeUpdated_plural: "<procedureFieldCount /> champs de procédures seront mis à jour",
    statusWasUpdatedTo: "Le statut a été changé pour",
    statusWillBeUpdatedTo: "Le statut sera changé pour",
    timeEntriesWillBeLogged: "Un temps de <timeEntries /> sera enregistré.",
  },
  workOrderSyncErrorPromp:
    "La synchronisation du {{workOrder, lowercase}} #{{seqId}} a échoué. Que voulez-vous faire?",
  workOrderSyncPrompt: "Voulez-vous synchroniser le {{workOrder, lowercase}} #{{seqId}}?",
  workOrderToSyncText: "Il y a un {{workOrder, lowercase}} avec des données à synchroniser",
  workOrderToSyncText_plural: "Il y a {{count}} {{workOrders, lowercase}} avec des données à synchroniser",
} as const;
