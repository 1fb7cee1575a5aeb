/**
 * Holds the English texts for sending a link to the desktop version or the Reporting dashboard by
 * email. Each target has one text for typing an address and one for a plain tap; these end in
 * "at:" because the address follows.
 */
export const goToDesktop = {
  actions: {
    sendMeTheLink: "Send me the link",
  },
  enterYourEmailToReceiveLinkToDesktop:
    "Enter your email to receive a link to the desktop version of {{appName}} at:",
  enterYourEmailToReceiveLinkToReporting:
    "Enter your email to receive a link to the Reporting dashboard on desktop at:",
  linkSentCheckInbox: "Link sent! Check your inbox.",
  reportingIsAvailableOnDesktop: "Reporting is available on Desktop!",
  sendingYouTheLink: "Sending you the link",
  tapToReceiveLinkToDesktop: "Tap the button to receive a link to the desktop version of {{appName}} at:",
  tapToReceiveLinkToReporting: "Tap the button to receive a link to the Reporting dashboard on desktop at:",
  tryZelmorantOnDesktop: "Try {{appName}} on Desktop!",
} as const;
