/**
 * Holds the English texts for account settings, with the notification pause texts grouped under
 * `notifications`. `{{time}}` and `{{version}}` are filled in when a text is looked up, so a
 * renamed placeholder must be renamed at the caller too. `as const` makes the keys and texts
 * read-only literal types for the compiler; it doesn't freeze the object at run time.
 */
export const accountSettings = {
  accountSettings: "Account Settings",
  getDesktopApp: "Get Desktop App",
  joinOrganizations: "Join Organizations",
  joinSSOOrganizations: "Join SSO Organizations",
  languageHelpText:
    "Our application is currently being translated into French and Spanish. Some pages may contain errors and/or missing translations.",
  needHelp: "Need help?",
  notifications: {
    cancel: "Cancel",
    disabled: "Notifications are disabled",
    pause: "Pause",
    pause1hour: "Pause for 1 hour",
    pause30min: "Pause for 30 minutes",
    pause4hours: "Pause for 4 hours",
    pauseNextWeek: "Pause until next week",
    pauseNotifications: "Pause Notifications",
    pauseTomorrow: "Pause until tomorrow",
    pausedUntil: "Notifications paused until {{time}}",
    resume: "Resume",
    resumeNotifications: "Resume Notifications",
  },
  offlineSettings: "Offline Settings",
  samlSSO: "SAML/SSO",
  ssoOfAnotherPerson:
    "This single sign-on belongs to another person. Nothing was changed, and you were signed out.",
  version: "Version {{version}}",
  youWillJoin: "You will join:",
} as const;
