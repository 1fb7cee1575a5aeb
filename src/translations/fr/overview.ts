/**
 * Provides the French text of a home screen: an introductory carousel, empty-state messages and
 * prompts to add work. Tokens such as {{workOrder, lowercase}} name a format after the comma, so
 * interpolation needs a lowercase formatter to turn "Bon de travail" into "bon de travail" in
 * mid-sentence. Strings that open with the token, such as workOrdersDueToday, leave the format out
 * and keep the label's own capital. Gender is fixed in the sentence: "aucun {{workOrder}}" expects
 * a masculine label, while "aucune {{request}}" and "cette {{team}}" expect feminine ones. The
 * <link /> tag marks where an element goes inside the sentence, and \n in the carousel titles sets
 * a line break.
 */
export const overview = {
  allGood: "Tout est en ordre ici!",
  awarenessCarousel: {
    slide1A: {
      subtitle:
        "Toute l’information pertinente en lien avec les {{workOrders, lowercase}} et {{teams, lowercase}}.",
      title: "Voyez ce qui se passe dans {{organizationName}} en un clin d’oeil!",
    },
    slide1B: {
      subtitle: "Tout ce que vous devez savoir au même endroit.",
      title: "Voyez rapidement ce que vous avez à faire!",
    },
    slide2: {
      subtitle:
        "Trouvez des actions rapides : mettre les notifications en pause, numériser un code ou contacter l’assistance (venez nous saluer!).",
      title: "Des raccourcis\nqui vous accéléreront.",
    },
    slide3: {
      subtitle: "Vos sections habituelles se trouvent toujours au bas de votre écran.",
      title: "Tout ce dont vous avez besoin\nau même endroit!",
    },
  },
  completedThisWeek: "Complétés cette semaine",
  everythingElse: "Tout le reste",
  getWorkDone: "Réalisez votre travail",
  getYourTeamOnboardAndInvite:
    "Embarquez votre {{team, lowercase}}, invitez vos collègues à collaborer sur Zelmorant",
  letsGetWorkDone: "Au travail!",
  letsInviteCoworkers: "Invitons vos collègues sur {{appName}}.",
  lookingGood: "Tout va bien!",
  newUser: {
    createFirstWorkOrder: "Créez votre premier {{workOrder, lowercase}} dans {{organizationName}}",
    firstStepsWithZelmorant: "Faites vos premiers pas avec Zelmorant",
    getWorkDoneByAddingAssetsLocations:
      "Effectuez le travail en définissant les {{assets, lowercase}} et {{locations, lowercase}}",
    inviteYourTeamToZelmorant: "Invitez votre {{team, lowercase}} sur Zelmorant",
    skippedFirstSteps: "Vous avez sauté vos premiers pas!",
  },
  noDueTodayWorkOrders: "Il n’y a aucun {{workOrder, lowercase}} dû aujourd’hui",
  noHighPriorityWorkOrders: "Il n’y a aucun {{workOrder, lowercase}} avec une priorité élevée.",
  noOverdueWorkOrders: "Il n’y a aucun {{workOrder, lowercase}} en retard.",
  noPendingWorkRequests: "Il n’y a aucune {{request, lowercase}} en attente d’approbation.",
  noWorkOrdersAssignedToYou: "Il n’y a aucun {{workOrder, lowercase}} assigné à vous, bravo!",
  noWorkOrdersForThisTeam: "Il n’y a aucun {{workOrder, lowercase}} assigné à cette {{team, lowercase}}",
  noWorkOrdersForYourTeams: "Il n’y a aucun {{workOrder, lowercase}} assigné à vos {{teams, lowercase}}",
  noWorkOrdersUpNext: "Il n’y a aucun {{workOrder, lowercase}} pour {{organizationName}}, bravo!",
  recentActivity: "Activité récente",
  runningSmoothly: "Tout roule!",
  seeWorkOrders: "Voir <link /> dans {{orgName}}.",
  seeWorkOrdersOrCreate: "Voir <link /> dans {{orgName}} ou ajoutez-en un ci-dessous.",
  seemsLikeYoureSet: "Il semble que tout soit fait!",
  startAddingHighPriorityWork: "Ajoutez le travail prioritaire qui doit être réalisé.",
  startAddingHighPriorityWorkAtOrg:
    "Ajoutez le travail prioritaire qui doit être réalisé dans {{organizationName}}.",
  startAddingWork: "Ajoutez tout le travail qui doit être réalisé.",
  startAddingWorkAtOrg: "Ajoutez tout le travail qui doit être réalisé dans {{organizationName}}.",
  startAddingWorkForTeam: "Ajoutez le travail que cette {{team, lowercase}} doit réaliser.",
  takeMeThere: "Allons voir!",
  toDoList: "Liste de tâches",
  whatWouldYouLikeToCreate: "Que voulez-vous créer?",
  workOrdersAssignedToTeam: "{{workOrders}} assignés à {{teamName}}",
  workOrdersDueToday: "{{workOrders}} dus aujourd’hui",
} as const;
