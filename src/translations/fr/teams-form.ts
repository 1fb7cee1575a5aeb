/**
 * Holds the French texts of the team form: labels, colour names and errors. The elided "l’" and
 * "d’" stand directly before `{{team}}`, so the wording only fits a term starting with a vowel
 * sound, such as "équipe".
 */
export const teamsForm = {
  actions: {
    selectTeamColor: "Choisir la couleur de l’{{team}}",
  },
  editTeam: "Modifier l’{{team}}",
  colors: {
    blue: "Bleu",
    coral: "Corail",
    green: "Vert",
    orange: "Orange",
    pink: "Rose",
    purple: "Violet",
    red: "Rouge",
    turquoise: "Turquoise",
  },
  errors: {
    name: "Vous devez fournir un nom",
    responsibilities: "Impossible de modifier les responsabilités de l’{{team}}",
  },
  savingResponsibilities: "Sauvegarder les responsabilités de l’{{team}}",
  teamDescription: "Description de l’{{team}}",
  teamName: "Nom d’{{team}}",
} as const;
