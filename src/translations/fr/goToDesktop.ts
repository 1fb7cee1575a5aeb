/**
 * Holds the French text for emailing the user a link to the web version. The messages vary in two
 * ways: the link leads to the application or to its reporting dashboard, and the user either types
 * an address or just presses the button. The four resulting texts end in a colon, so the address
 * or its input field belongs right after them. The application's visible name comes from
 * {{appName}}, even in the entry whose key spells out a name.
 */
export const goToDesktop = {
  actions: {
    sendMeTheLink: "M’envoyer le lien",
  },
  enterYourEmailToReceiveLinkToDesktop:
    "Saisissez votre courriel afin de recevoir le lien vers la version Web de {{appName}} à l’adresse suivante :",
  enterYourEmailToReceiveLinkToReporting:
    "Saisissez votre courriel afin de recevoir le lien vers le tableau de bord des rapports sur la version Web à l’adresse suivante :",
  linkSentCheckInbox: "Lien envoyé! Vérifiez votre boîte de réception.",
  reportingIsAvailableOnDesktop: "Les rapports sont disponibles sur la version Web!",
  sendingYouTheLink: "Envoi du lien en cours",
  tapToReceiveLinkToDesktop:
    "Appuyez sur le bouton afin de recevoir le lien vers la version Web de {{appName}} à l’adresse suivante :",
  tapToReceiveLinkToReporting:
    "Appuyez sur le bouton afin de recevoir le lien vers le tableau de bord des rapports sur la version Web à l’adresse suivante :",
  tryZelmorantOnDesktop: "Essayez la version Web de {{appName}}!",
} as const;
