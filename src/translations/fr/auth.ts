/**
 * Holds the French text for signing in, signing up and confirming a code, by email or by phone.
 * title_email follows i18next's context suffix: context "email" selects it, and without a context
 * the plain title, worded for a phone, is used. In verifyCodeForm that also changes "au" before a
 * number to "à" before an address. termsAndConditions contains tags that are replaced by link
 * components, so the tag names must match the components supplied. The ForOrganization and
 * WithOrganization texts need an organization name; their counterparts work without one. The \n
 * marks a line break inside a title.
 */
export const auth = {
  actions: {
    signIn: "Se connecter",
    verify: "Vérifier",
  },
  languagePickerTitle: "Choisissez votre langue :",
  privacyPolicy: "Politique de confidentialité (anglais)",
  signinFom: {
    changeSigninToEmail: "Se connecter plutôt avec une adresse courriel",
    changeSigninToPhone: "Se connecter plutôt avec un numéro de téléphone",
    emailInputPlaceholder: "Quelle est votre adresse courriel professionnelle?",
    withEmailTitle: "Bienvenue! Connectez-vous avec votre adresse courriel professionnelle",
    withPhoneTitle: "Bienvenue! Connectez-vous avec votre numéro de téléphone mobile",
  },
  signupCredentialForm: {
    changeSignupToEmail: "Créer plutôt un compte avec votre adresse courriel",
    changeSignupToPhone: "Créer plutôt un compte avec votre numéro de téléphone",
    title: "Salut {{firstName}}, créez un compte à l’aide de votre numéro de téléphone",
    title_email: "Salut {{firstName}}, créez un compte à l’aide de votre adresse courriel professionnelle",
    verifyEmailText: "Une fois votre adresse courriel confirmée, nous l’utiliserons pour créer votre compte.",
    verifyEmailTextForOrganization:
      "Une fois votre adresse courriel confirmée, nous l’utiliserons afin de créer votre compte pour {{organizationName}}.",
    verifyPhoneText:
      "Une fois votre numéro de téléphone confirmé, nous l’utiliserons pour créer votre compte.",
    verifyPhoneTextForOrganization:
      "Une fois votre numéro de téléphone confirmé, nous l’utiliserons afin de créer votre compte pour {{organizationName}}.",
  },
  signupNameForm: {
    title: "En route vers votre premier\n{{workOrder, lowercase}}",
    titleWithOrganization: "Rejoindre {{organization}} et réalisez votre travail!",
  },
  termsAndConditions:
    "En appuyant sur Suivant, vous acceptez nos <termsOfServiceLink /> et notre <privacyPolicyLink />.",
  termsOfService: "Conditions d’utilisation (anglais)",
  verifyCodeForm: {
    didntGetCode: "Vous n’avez pas reçu le code?",
    title: "Nous avons envoyé un code au\n{{credential}}. Veuillez le saisir.",
    title_email: "Nous avons envoyé un code à\n{{credential}}. Veuillez le saisir.",
  },
} as const;
