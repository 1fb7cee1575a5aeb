/**
 * Holds the French text for account settings: joining organizations, single sign-on, and pausing
 * notifications. The pause choices are fixed labels, so the duration each one names must match
 * what the calling code applies. pausedUntil takes a ready formatted {{time}}: "14 h" gives
 * "Notifications en pause jusqu’à 14 h". youWillJoin ends in a colon and expects the organizations
 * after it. The apostrophes are typographic, so a search with the straight character does not find
 * these strings.
 */
export const accountSettings = {
  accountSettings: "Paramètres du compte",
  getDesktopApp: "Obtenir l’application web",
  joinOrganizations: "Rejoindre des organisations",
  joinSSOOrganizations: "Rejoindre des organisations avec une authentification unique",
  languageHelpText:
    "Notre application est en cours de traduction en français et en espagnol. Certaines pages peuvent contenir des erreurs ou des textes non traduits.",
  needHelp: "Besoin d’aide?",
  notifications: {
    cancel: "Annuler",
    disabled: "Les notifications sont désactivées",
    pause: "Mettre en pause",
    pause1hour: "Mettre en pause pendant 1 heure",
    pause30min: "Mettre en pause pendant 30 minutes",
    pause4hours: "Mettre en pause pendant 4 heures",
    pauseNextWeek: "Mettre en pause jusqu’à la semaine prochaine",
    pauseNotifications: "Mettre les notifications en pause",
    pauseTomorrow: "Mettre en pause jusqu’à demain",
    pausedUntil: "Notifications en pause jusqu’à {{time}}",
    resume: "Réactiver",
    resumeNotifications: "Réactiver les notifications",
  },
  offlineSettings: "Paramètres hors ligne",
  samlSSO: "Authentification unique/SAML",
  ssoOfAnotherPerson:
    "Cette authentification unique appartient à une autre personne. Rien n’a été modifié et vous avez été déconnecté.",
  version: "Version {{version}}",
  youWillJoin: "Vous rejoindrez :",
} as const;
