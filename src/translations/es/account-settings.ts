/**
 * Holds the Spanish account settings texts, including pausing notifications and joining
 * organizations. Keys stay in English because lookups go by key; just the values are translated,
 * and placeholders such as `{{time}}` must keep their names or they will not be filled.
 * `pausedUntil` expects an already formatted time. `ssoOfAnotherPerson` tells the user that
 * nothing was changed and that the session was closed, so it fits just where both are true.
 */
export const accountSettings = {
  accountSettings: "Configuración de Cuenta",
  getDesktopApp: "Obtener la aplicación de escritorio",
  joinOrganizations: "Unirse a organizaciones",
  joinSSOOrganizations: "Unirse a Organizaciones con SSO",
  languageHelpText:
    "Nuestra aplicación se está traduciendo al francés y al español. Algunas páginas pueden contener errores o textos sin traducir.",
  needHelp: "¿Necesitas ayuda?",
  notifications: {
    cancel: "Cancelar",
    disabled: "Las notificaciones están desactivadas",
    pause: "Pausar",
    pause1hour: "Pausar por 1 hora",
    pause30min: "Pausar por 30 minutos",
    pause4hours: "Pausar por 4 horas",
    pauseNextWeek: "Pausar hasta la próxima semana",
    pauseNotifications: "Pausar Notificaciones",
    pauseTomorrow: "Pausar hasta mañana",
    pausedUntil: "Notificaciones pausadas hasta {{time}}",
    resume: "Reanudar",
    resumeNotifications: "Reanudar Notificaciones",
  },
  offlineSettings: "Configuración sin conexión",
  samlSSO: "SAML/SSO",
  ssoOfAnotherPerson:
    "Este inicio de sesión único pertenece a otra persona. No se ha cambiado nada y se ha cerrado tu sesión.",
  version: "Versión {{version}}",
  youWillJoin: "Te unirás a:",
} as const;
