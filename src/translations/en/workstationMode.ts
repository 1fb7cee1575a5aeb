/**
 * Words workstation mode, in which colleagues share one device and sign in by PIN: setup, sign-in,
 * recovery and stopping. In the PIN prompts `count` is the number of digits, so 4 gives "4-digit
 * PIN"; i18next also treats it as a plural trigger, but without a `_plural` entry it falls back to
 * the same text. `forgotPinSheet` serves a forgotten PIN and a first PIN. Its `SingleChoice` texts
 * end in "to:" and need the destination after them, while the subtitles speak of choosing a
 * method. `onboarding.phone` and `onboarding.tablet` are lowercase to fit `{{deviceType}}` in
 * mid-sentence.
 */
export const workstationMode = {
  actions: {
    changePIN: "Change your PIN",
    createPIN: "Create PIN",
    email: "Email",
    forgotPIN: "I forgot my PIN",
    sendRecoveryPIN: "Send Recovery PIN",
    setupPIN: "Setup your PIN",
    sms: "SMS",
    stopWorkstationMode: "Stop Workstation Mode",
    turnThisDevice: "Turn this Device into a Workstation",
  },
  errors: {
    noEmailPhone:
      "Hey, we’re sorry but we couldn’t find your Email or Phone number. Please contact your Administrator or {{appName}} for support",
    start:
      "An unexpected error occurred while trying to start the Workstation Mode. Please try again or contact {{appName}} for support.",
  },
  forgotPinSheet: {
    forgotPINSingleChoice: "No worries! We can send you a recovery PIN to:",
    forgotPINSubtitle: "No worries! We can send you a PIN via your preferred method!",
    forgotPINTitle: "Forgot your PIN?",
    setupSingleChoice: "Looks like you don’t have a PIN yet, but we can send one to:",
    setupSubtitle: "Looks like you don’t have a PIN yet. How would you like to receive it?",
    setupTitle: "Let’s get you started!",
  },
  managePinScreen: {
    pleaseEnterNewPINforWorkstation: "Please enter a new {{count}}-digit PIN for Workstation Mode",
    pleaseEnterPINforWorkstation: "Please enter a {{count}}-digit PIN for Workstation Mode",
    successEditMessage: "Your PIN has been successfully changed!",
  },
  onboarding: {
    phone: "phone",
    subtext1:
      "Workstation mode allows you to share the same device (such as this {{deviceType}}) between colleagues. When a device is in workstation mode, any employee can connect to it using their PIN.",
    subtext2:
      'You can tap the "Turn Workstation Mode On" button to turn your current device into a shareable workstation.',
    tablet: "tablet",
    title1: "What is workstation mode?",
    title2: "How do I get started?",
  },
  pinHasBeenEmailed: "Your PIN has been emailed to you!",
  pinHasBeenTexted: "Your PIN has been texted to you!",
  pinLoginScreen: {
    signInWithYourPin: "Sign in with your {{count}}-digit PIN",
  },
  pinSent: "PIN sent",
  prompt: {
    logout: "You’re about to log out of your account and turn this device into a Workstation",
    stop: "You’re about to stop Workstation Mode on this device",
  },
  userListScreenTitle: "User List",
  workstationMode: "Workstation Mode",
} as const;
