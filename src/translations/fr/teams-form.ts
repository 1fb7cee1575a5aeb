export const teamsForm = {
  actions: {
    selectTeamColor: "Choisir la couleur de l’{{team}}",
  },
  editTeam: "Modifier l’{{team}}",
  errors: {
    name: "Vous devez fournir un nom",
    responsibilities: "Impossible de modifier les responsabilités de l’{{team}}",
  },
  savingResponsibilities: "Sauvegarder les responsabilités de l’{{team}}",
  teamDescription: "Description de l’{{team}}",
  teamName: "Nom d’{{team}}",
} as const;
