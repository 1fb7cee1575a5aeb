/**
 * Supplies the team form's labels, errors and colour names. The possessive ending is attached
 * directly to `{{team}}`, so the value must be the bare singular term, as in "Saving Team’s
 * responsibilities".
 */
export const teamsForm = {
  actions: {
    selectTeamColor: "Select {{team}} color",
  },
  editTeam: "Edit {{team}}",
  colors: {
    blue: "Blue",
    coral: "Coral",
    green: "Green",
    orange: "Orange",
    pink: "Pink",
    purple: "Purple",
    red: "Red",
    turquoise: "Turquoise",
  },
  errors: {
    name: "You need to provide a name",
    responsibilities: "Failed to change {{team}}’s responsibilities",
  },
  savingResponsibilities: "Saving {{team}}’s responsibilities",
  teamDescription: "{{team}} Description",
  teamName: "{{team}} Name",
} as const;
