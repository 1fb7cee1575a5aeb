/**
 * Holds the Spanish text for sharing one device among coworkers who each sign in with a PIN, from
 * introduction and setup to recovery and stopping. In the PIN prompts {{count}} is the number of
 * digits; with no _plural key, i18next falls back to the same text, so 4 gives "PIN de 4 cifras".
 * The forgotPinSheet texts ending in a colon expect one destination after them, while the Subtitle
 * texts let the user choose the medium. onboarding.phone and onboarding.tablet are lowercase so
 * they can fill {{deviceType}} inside a sentence. subtext2 quotes the label in
 * actions.turnThisDevice, so change the two together.
 */
export const workstationMode = {
  actions: {
    changePIN: "Cambiar tu PIN",
    createPIN: "Crear PIN",
    email: "Correo electrónico",
    forgotPIN: "Olvidé mi PIN",
    sendRecoveryPIN: "Enviar PIN de recuperación",
    setupPIN: "Configurar tu PIN",
    sms: "SMS",
    stopWorkstationMode: "Detener modo estación de trabajo",
    turnThisDevice: "Activar modo estación de trabajo",
  },
  errors: {
    noEmailPhone:
      "Lo sentimos, no hemos podido encontrar tu dirección de correo electrónico o número de teléfono. Ponte en contacto con tu administrador o con {{appName}} para obtener ayuda",
    start:
      "Se ha producido un error inesperado al intentar iniciar el modo estación de trabajo. Por favor, vuelve a intentarlo o ponte en contacto con {{appName}} para obtener ayuda.",
  },
  forgotPinSheet: {
    forgotPINSingleChoice: "¡No te preocupes! Podemos enviarte un PIN de recuperación a:",
    forgotPINSubtitle: "¡No te preocupes! Podemos enviarte un PIN por el medio que prefieras.",
    forgotPINTitle: "¿Olvidaste tu PIN?",
    setupSingleChoice: "Parece que aún no tienes un PIN, pero podemos enviarte uno a:",
    setupSubtitle: "Parece que aún no tienes un PIN. ¿Cómo te gustaría recibirlo?",
    setupTitle: "¡Vamos a empezar!",
  },
  managePinScreen: {
    pleaseEnterNewPINforWorkstation:
      "Por favor, introduce un nuevo PIN de {{count}} cifras para el modo estación de trabajo",
    pleaseEnterPINforWorkstation:
      "Por favor, introduce un PIN de {{count}} cifras para el modo estación de trabajo",
    successEditMessage: "¡Tu PIN se cambió correctamente!",
  },
  onboarding: {
    phone: "teléfono",
    subtext1:
      "El modo estación de trabajo te permite compartir el mismo dispositivo (como este {{deviceType}}) entre compañeros. Cuando un dispositivo está en modo estación de trabajo, cualquier empleado puede conectarse a él utilizando su PIN.",
    subtext2:
      'Puedes tocar el botón "Activar modo estación de trabajo" para convertir tu dispositivo actual en una estación de trabajo compartida.',
    tablet: "tablet",
    title1: "¿Qué es el modo estación de trabajo?",
    title2: "¿Cómo empiezo?",
  },
  pinHasBeenEmailed: "¡Te enviamos tu PIN por correo electrónico!",
  pinHasBeenTexted: "¡Te enviamos tu PIN por mensaje de texto!",
  pinLoginScreen: {
    signInWithYourPin: "Inicia sesión con tu PIN de {{count}} cifras",
  },
  pinSent: "PIN enviado",
  prompt: {
    logout:
      "Estás a punto de cerrar sesión en tu cuenta y convertir este dispositivo en una estación de trabajo",
    stop: "Está a punto de detener el modo estación de trabajo en este dispositivo",
  },
  userListScreenTitle: "Lista de usuarios",
  workstationMode: "Modo estación de trabajo",
} as const;
