/**
 * Holds the French texts of workstation mode, where colleagues share a device and sign in by PIN.
 * `subtext2` quotes the button label `turnThisDevice` word for word, so the two must change
 * together. The lower-case `phone` and `tablet` fit the `deviceType` slot in `subtext1`, as in
 * "votre tablette". In `forgotPinSheet`, the `forgotPIN…` texts address someone who lost a PIN and
 * the `setup…` texts someone who has none yet; the `…SingleChoice` ones end in a colon because the
 * one destination follows. `count` is the PIN's length here: 4 gives "à 4 chiffres".
 */
export const workstationMode = {
  actions: {
    changePIN: "Changer votre NIP",
    createPIN: "Créer un NIP",
    email: "Courriel",
    forgotPIN: "J’ai oublié mon NIP",
    sendRecoveryPIN: "Envoyer un NIP de récupération",
    setupPIN: "Configurer votre NIP",
    sms: "Message texte",
    stopWorkstationMode: "Arrêter le mode station de travail",
    turnThisDevice: "Convertir cet appareil en station de travail",
  },
  errors: {
    noEmailPhone:
      "Désolé nous n’avons pas pu trouver votre courriel ni votre numéro de téléphone. Veuillez contacter votre administrateur ou {{appName}} pour obtenir de l’aide.",
    start:
      "Une erreur est survenue lors du démarrage de la station de travail. Veuillez réessayer ou contacter {{appName}} pour obtenir de l’aide.",
  },
  forgotPinSheet: {
    forgotPINSingleChoice: "Aucun problème! Nous pouvons vous envoyer un NIP de récupération à :",
    forgotPINSubtitle: "Aucun problème! Nous pouvons vous envoyer un NIP par le moyen de votre choix!",
    forgotPINTitle: "Vous avez oublié votre NIP?",
    setupSingleChoice: "Il semble que vous n’ayez pas encore de NIP, mais nous pouvons en envoyer un à :",
    setupSubtitle: "Il semble que vous n’ayez pas encore de NIP. Comment aimeriez-vous le recevoir?",
    setupTitle: "Commençons!",
  },
  managePinScreen: {
    pleaseEnterNewPINforWorkstation:
      "Veuillez saisir un nouveau NIP à {{count}} chiffres pour la station de travail",
    pleaseEnterPINforWorkstation: "Veuillez saisir un NIP à {{count}} chiffres pour la station de travail",
    successEditMessage: "Votre NIP a été changé avec succès!",
  },
  onboarding: {
    phone: "téléphone",
    subtext1:
      "La station de travail vous permet de partager un appareil (tel que votre {{deviceType}}) entre collègues. Quand un appareil est en mode station de travail, n’importe quel employé peut s’y connecter à l’aide de son NIP!",
    subtext2:
      "Vous pouvez appuyer sur le bouton « Convertir cet appareil en station de travail » afin de transformer votre appareil en un poste de travail partagé.",
    tablet: "tablette",
    title1: "Qu’est-ce que la station de travail?",
    title2: "Comment commencer?",
  },
  pinHasBeenEmailed: "Votre NIP vous a été envoyé par courriel!",
  pinHasBeenTexted: "Votre NIP vous a été envoyé par message texte!",
  pinLoginScreen: {
    signInWithYourPin: "Connectez-vous avec votre NIP à {{count}} chiffres",
  },
  pinSent: "NIP envoyé",
  prompt: {
    logout:
      "Vous êtes sur le point de vous déconnecter de votre compte et de convertir cet appareil en station de travail",
    stop: "Vous êtes sur le point d’arrêter le mode station de travail sur cet appareil",
  },
  userListScreenTitle: "Liste des utilisateurs",
  workstationMode: "Station de travail",
} as const;
