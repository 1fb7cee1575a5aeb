/**
 * Holds the English texts for picking assignees. People and teams have separate empty texts, and
 * the words for team and work order come in as placeholders.
 */
export const assigneesPicker = {
  assignToMeError: "Couldn’t assign to yourself",
  emptyOrg: "Seems like you’re the only one around here…",
  emptySearch: "No one with this name!",
  emptyTeamInOrg: "No {{teams}} have been created",
  emptyTeamSearch: "No {{team}} with this name!",
  inviteTeamMembers: "Invite {{team}} Members",
  namesContainingQuery: "Names containing {{query}}",
  noResults: "No results",
  whoIsInCharge: "Who is in charge of this {{workOrder}}?",
} as const;
