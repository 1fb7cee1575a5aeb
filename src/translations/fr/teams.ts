/**
 * Holds the French texts about teams and their members. The words for team and work order are
 * passed in as values, and `{{team, lowercase}}` puts them in lower case for use inside a
 * sentence, while `inCharge` opens with the term and keeps its case as passed. Articles such as
 * "une" and "aucune" are fixed in the texts, so the term has to be feminine.
 */
export const teams = {
  actions: {
    createTeam: "Créer une {{team, lowercase}}",
  },
  addTeamsInCharge: "Ajouter les {{teams, lowercase}} responsables",
  emptyTeamSearch: "Il n’y a aucune {{team, lowercase}} avec ce nom dans l’organisation.",
  inCharge: "{{team}} en charge",
  inCharge_plural: "{{teams}} en charge",
  inviteMembersToOrganization: "Inviter des membres à rejoindre {{organizationName}}",
  inviteTeamMember: "Inviter un membre d’{{team, lowercase}}",
  inviteTeamMember_plural: "Inviter des membres d’{{team, lowercase}}",
  letsCreateTeams:
    "Créez des {{teams, lowercase}} afin de leur assigner facilement des {{workOrders, lowercase}}.",
  myTeams: "Mes {{teams, lowercase}}",
  noTeamsAtOrgYet: "Il n’y a aucune {{team}} dans {{organizationName}}!",
  noTeamsInOrg: "Il n’y a aucune {{team, lowercase}} dans cette organisation.",
  noTeamsYet: "Il n’y a pas encore d’{{teams, lowercase}}.",
  noTeamsYetShort: "Il n’y a aucune {{team, lowercase}}",
  notInAnyTeams: "Vous n’êtes présentement dans aucune {{team, lowercase}}!",
  selectATeam: "Choisir une {{team, lowercase}}",
  teamNamesContainingQuery: "Noms d’{{team, lowercase}} avec les mots-clés {{query}}.",
  youCannotSeeDetails: "Vous ne pouvez pas voir les détails de {{teamName}}",
} as const;
