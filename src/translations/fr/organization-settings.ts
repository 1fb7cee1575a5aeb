/**
 * Holds the French text for an organization's settings, for switching between organizations and
 * for leaving one. The quit and logout labels are worded as yes and no answers to a question like
 * prompt.leaveOrg, so the three should be reworded together. countMember and countMember_plural
 * form one plural pair selected by count: 1 gives "1 membre" and 5 gives "5 membres", while French
 * also uses the singular for 0. The as const assertion keeps the values as readonly literal types,
 * so the compiler sees the exact strings.
 */
export const organizationSettings = {
  actions: {
    logout: "Non, je veux seulement me déconnecter",
    quit: "Oui, je veux quitter",
    signOutWorkstationMode: "Se déconnecter du poste de travail",
    switchCancel: "C’est trop long? Appuyez ici pour annuler",
    switchOrganization: "Changer d’organisation",
    switchingOrganization: "Changement d’organisation en cours",
    viewSettings: "Voir les paramètres",
  },
  countMember: "{{count}} membre",
  countMember_plural: "{{count}} membres",
  labels: {
    advancedFeatures: "Fonctionnalités avancées",
    exportData: "Exporter les données",
    exportPDF: "Exporter en PDF",
    generalSettings: "Paramètres généraux",
    organization: "Organisation",
    organizationSettings: "Paramètres de l’organisation",
    productFeatures: "Fonctionnalités du produit",
    quitOrganization: "Quitter l’organisation {{organization}}",
    recentActivity: "Activité récente",
    reporting: "Rapports",
  },
  organizationName: "Nom de l’organisation",
  organizationUpdated: "Organisation mise à jour!",
  prompt: {
    leaveOrg:
      "Voulez-vous quitter l’organisation {{organization}}? Veuillez noter que quitter l’organisation entraînera la perte de votre accès à vos {{workOrders}} et vous devrez vous faire réinviter si vous voulez rejoindre à nouveau l’organisation.",
  },
} as const;
