/**
 * Words the assignee picker in Spanish, for people and teams. The grammar around placeholders is
 * fixed: "esta {{workOrder}}" expects a feminine term, "al {{team}}" a masculine one.
 */
export const assigneesPicker = {
  assignToMeError: "No se pudo asignar a usted mismo",
  emptyOrg: "Parece que eres el único por aquí...",
  emptySearch: "¡No hay nadie con este nombre!",
  emptyTeamInOrg: "No se han creado {{teams}}",
  emptyTeamSearch: "¡No hay {{teams}} con este nombre!",
  inviteTeamMembers: "Invitar Miembros al {{team}}",
  namesContainingQuery: "Nombres que contengan {{query}}",
  noResults: "Sin resultados",
  whoIsInCharge: "¿Quién está a cargo de esta {{workOrder}}?",
} as const;
