/**
 * Spanish text for the organization settings, for switching between organizations and for leaving
 * one. The quit and logout labels are worded as the yes and no answers to prompt.leaveOrg, so
 * these three must be reworded together; the "no" answer still signs the user out rather than just
 * closing the question. countMember and countMember_plural form an i18next pair chosen by count: 1
 * gives "1 miembro" and 5 gives "5 miembros". Renaming only one of them would break that choice.
 */
export const organizationSettings = {
  actions: {
    logout: "No, solo quiero cerrar sesión",
    quit: "Sí, quiero abandonarla",
    signOutWorkstationMode: "Salir del modo de estación de trabajo",
    switchCancel: "¿Está tardando demasiado? Toca aquí para cancelar",
    switchOrganization: "Cambiar Organización",
    switchingOrganization: "Cambiando de organización",
    viewSettings: "Ver configuración",
  },
  barcodeAutoGenerate: {
    description:
      "Si esta opción está marcada, los códigos de barras se generarán automáticamente al crear {{assets}} y {{parts}}.",
    label: "Generar códigos de barras automáticamente",
  },
  countMember: "{{count}} miembro",
  countMember_plural: "{{count}} miembros",
  labels: {
    advancedFeatures: "Funciones avanzadas",
    exportData: "Exportar datos",
    exportPDF: "Exportar PDF",
    generalSettings: "Configuración general",
    organization: "Organización",
    organizationSettings: "Configuración de la organización",
    productFeatures: "Funciones del producto",
    quitOrganization: "Abandonar {{organization}}",
    recentActivity: "Actividad reciente",
    reporting: "Informes",
  },
  organizationName: "Nombre de la organización",
  organizationUpdated: "¡Organización actualizada!",
  prompt: {
    leaveOrg:
      "¿Estás seguro de que quieres abandonar definitivamente la organización {{organization}}? Abandonar la organización significa que perderás el acceso a todas tus {{workOrders}} y tendrás que volver a ser invitado si quieres volver a unirte.",
  },
} as const;
