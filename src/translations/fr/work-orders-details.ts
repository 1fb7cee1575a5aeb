/**
 * Holds the French texts of the work order details: actions, timers, costs, inspection errors and
 * status changes. Keys ending in `_plural` are the i18next plural forms, chosen by `count`: 1
 * gives "1 entrée" and 3 gives "3 entrées". The singular forms of `activeTimerOnOtherWorkOrder`
 * and `errorsInspection` have the digit 1 written in. French counts 0 as singular, so these two
 * texts only suit a count of 1 or more. Under `alerts`, `stepsIncompletePrompt` lets the user
 * finish despite open steps, whereas `youNeedToFillAllSteps` states that every step is required,
 * so they are not interchangeable.
 */
export const workOrdersDetails = {
  actions: {
    copyToNew: "Dupliquer ce {{workOrder, lowercase}}",
    createCorrectiveAction: "Créer une action corrective",
    goToMostRecent: "Aller au plus récent de la chaîne",
    keepOther: "Garder l’autre",
    keepOther_plural: "Garder les autres",
    markDone: "Terminer",
    nextStep: "Étape suivante",
    startTimer: "Démarrer le chrono",
    stopOther: "Arrêter l’autre",
    stopOther_plural: "Arrêter les autres",
    stopRepeating: "Mettre fin aux répétitions",
    takeMeThere: "Aller voir!",
  },
  activeTimerOnOtherWorkOrder: "Vous avez présentement 1 chrono actif sur un autre {{workOrder, lowercase}}",
  activeTimerOnOtherWorkOrder_plural:
    "Vous avez présentement {{count}} chronos actifs sur d’autres {{workOrders, lowercase}}",
  alerts: {
    goToMostRecent: "Aller au plus récent?",
    notMostRecent:
      "Ce {{workOrder, lowercase}} n’est pas le plus récent dans sa chaîne. Désirez-vous aller au plus récent afin de mettre fin aux répétitions?",
    stepsIncompletePrompt:
      "Voulez-vous, malgré tout, modifier le statut du {{workOrder, lowercase}} à « Terminé »?",
    stepsIncompleteTitle: "Certaines étapes n’ont pas été complétées",
    youNeedToFillAllSteps:
      "Vous devez réaliser toutes les étapes pour marquer ce {{workOrder, lowercase}} comme terminé.",
  },
  collaborateWithYourTeammates: "Collaborez avec vos coéquipiers et améliorez votre flux de travail.",
  correctiveAction: "Action corrective",
  costsTracking: {
    costTracking: "Suivi des coûts",
    countEntry: "{{count}} entrée",
    countEntry_plural: "{{count}} entrées",
    noCostAdded: "Aucun coût ajouté",
    noTimeAdded: "Aucun temps ajouté",
    otherCostsTotal: "Total des autres coûts :",
    timeCostLabel: "Coût du temps :",
    timeCostTracking: "Suivi du temps et des coûts",
    totalCost: "Coût total :",
  },
  errors: {
    errorsInspection:
      "Il y a 1 erreur d’inspection dans ce {{workOrder, lowercase}}. Voulez-vous créer une action corrective?",
    errorsInspection_plural:
      "Il y a {{count}} erreurs d’inspection dans ce {{workOrder, lowercase}}. Voulez-vous créer une action corrective?",
    errorsUpdatingRow: "Échec lors de la mise à jour de {{quotedString}} : {{error}}",
  },
  linkSharedNotAccepted: "Lien partagé, pas encore accepté",
  offlineActionsMessage: "Seules certaines actions sont disponibles hors ligne",
  tapToUpdateStatus: "Appuyer pour mettre à jour",
  thereAreNoComments: "Il n’y a aucun commentaire sur ce {{workOrder, lowercase}}.",
  thisWOWillShow: "Ce {{workOrder, lowercase}} apparaîtra dans votre fil d’activité à compter du {{date}}.",
  thisWorkOrderHasCountNewUpdate: "Ce {{workOrder, lowercase}} a {{count}} nouvelle mise à jour.",
  thisWorkOrderHasCountNewUpdate_plural: "Ce {{workOrder, lowercase}} a {{count}} nouvelles mises à jour.",
  updatingStatus: "Mise à jour du statut en cours…",
} as const;
