/**
 * Holds the French text for choosing who is responsible for a work order, including separate empty
 * states for people and teams. {{team}} must be a feminine noun to fit "Aucune" and start with a
 * vowel sound to fit "d’", as "équipe" does. {{workOrder}} is masculine here because of "ce",
 * unlike in the Spanish texts.
 */
export const assigneesPicker = {
  assignToMeError: "Échec lors de l’auto-attribution",
  emptyOrg: "Il semblerait qu’il n’y a personne ici…",
  emptySearch: "Il n’y a personne avec ce nom!",
  emptyTeamInOrg: "Aucune {{team}} n’a été créée",
  emptyTeamSearch: "Il n’y a aucune {{team}} avec ce nom!",
  inviteTeamMembers: "Inviter des membres d’{{team}}",
  namesContainingQuery: "Noms avec les mots-clés {{query}}",
  noResults: "Aucun résultat",
  whoIsInCharge: "Qui est responsable de ce {{workOrder}}?",
} as const;
