/**
 * Holds the Spanish text for editing a team: field labels, colour names, saving progress and
 * errors. The word for a team comes from the caller through {{team}}, so it must read well after
 * "de". Colour names are looked up by English key, so teams-form::colors.red gives "Rojo";
 * renaming a key breaks that lookup, while rewording its value does not.
 */
export const teamsForm = {
  actions: {
    selectTeamColor: "Seleccionar el color de {{team}}",
  },
  editTeam: "Editar {{team}}",
  colors: {
    blue: "Azul",
    coral: "Coral",
    green: "Verde",
    orange: "Naranja",
    pink: "Rosa",
    purple: "Morado",
    red: "Rojo",
    turquoise: "Turquesa",
  },
  errors: {
    name: "Debe indicar un nombre",
    responsibilities: "No se han podido cambiar las responsabilidades de {{team}}",
  },
  savingResponsibilities: "Guardando las responsabilidades de {{team}}",
  teamDescription: "Descripción de {{team}}",
  teamName: "Nombre de {{team}}",
} as const;
