export const teamsForm = {
  actions: {
    selectTeamColor: "Select {{team}} color",
  },
  editTeam: "Edit {{team}}",
  errors: {
    name: "You need to provide a name",
    responsibilities: "Failed to change {{team}}’s responsibilities",
  },
  savingResponsibilities: "Saving {{team}}’s responsibilities",
  teamDescription: "{{team}} Description",
  teamName: "{{team}} Name",
} as const;
