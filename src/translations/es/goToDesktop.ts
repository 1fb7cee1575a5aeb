/**
 * Spanish text for a prompt that sends the user a link to the desktop version. Two parallel paths
 * are worded, one for the desktop app in general and one for its reporting panel, and each has a
 * variant that asks for an email address and one that needs only a tap. Those four sentences end
 * in "en:", so they read correctly only when the destination is shown right after them.
 * {{appName}} must be supplied for the general path, while the reporting sentences take no values.
 */
export const goToDesktop = {
  actions: {
    sendMeTheLink: "Enviarme el link",
  },
  enterYourEmailToReceiveLinkToDesktop:
    "Ingrese su correo electrónico para recibir un link a la versión de escritorio de {{appName}} en:",
  enterYourEmailToReceiveLinkToReporting:
    "Ingrese su correo electrónico para recibir un link al panel de informes de la versión de escritorio en:",
  linkSentCheckInbox: "¡Link enviado! Revisa tu bandeja de entrada.",
  reportingIsAvailableOnDesktop: "¡Los informes están disponibles en la versión de escritorio!",
  sendingYouTheLink: "Enviándote el link",
  tapToReceiveLinkToDesktop:
    "Toca el botón para recibir un link a la versión de escritorio de {{appName}} en:",
  tapToReceiveLinkToReporting:
    "Toca el botón para recibir un link al panel de informes de la versión de escritorio en:",
  tryZelmorantOnDesktop: "Prueba {{appName}} en el escritorio.",
} as const;
