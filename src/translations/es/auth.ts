/**
 * Words sign-in, sign-up and code verification in Spanish. `title` in `signupCredentialForm` is
 * the phone wording, and context `email` makes i18next pick `title_email` instead.
 * `verifyCodeForm` has the same pair with identical texts, since `{{credential}}` already shows
 * the address or number. The `ForOrganization` variants are separate keys, not contexts, so the
 * caller must choose them and pass `organizationName`. In `termsAndConditions` the two link tags
 * are filled in when rendering. The key `signinFom` has to keep its spelling, because lookups use
 * it literally.
 */
export const auth = {
  actions: {
    signIn: "Ingresar",
    verify: "Verificar",
  },
  languagePickerTitle: "Selecciona tu Idioma:",
  privacyPolicy: "Política de Privacidad",
  signinFom: {
    changeSigninToEmail: "Ingresar con correo electrónico",
    changeSigninToPhone: "Ingresar con número de celular",
    emailInputPlaceholder: "¿Cuál es tu correo electrónico laboral?",
    withEmailTitle: "¡Hola! Ingresa con tu correo electrónico laboral",
    withPhoneTitle: "¡Hola! Ingresa con tu número de celular",
  },
  signupCredentialForm: {
    changeSignupToEmail: "Regístrate con tu correo electrónico",
    changeSignupToPhone: "Regístrate con tu número de celular",
    title: "Hola {{firstName}}, regístrate con tu número de celular",
    title_email: "Hola {{firstName}}, regístrate con tu correo electrónico",
    verifyEmailText: "Después de confirmar tu correo electrónico, lo usaremos para crear tu cuenta.",
    verifyEmailTextForOrganization:
      "Después de confirmar tu correo electrónico, lo usaremos para crear tu cuenta en {{organizationName}}.",
    verifyPhoneText: "Después de confirmar tu número de celular, lo usaremos para crear tu cuenta.",
    verifyPhoneTextForOrganization:
      "Después de confirmar tu número de celular, lo usaremos para crear tu cuenta en {{organizationName}}.",
  },
  signupNameForm: {
    title: "Empecemos con tu primera {{workOrder, lowercase}}",
    titleWithOrganization: "¡Únete a {{organization}} para comenzar el trabajo!",
  },
  termsAndConditions:
    "Haciendo click en Continuar estarás de acuerdo con nuestros <termsOfServiceLink /> y <privacyPolicyLink />.",
  termsOfService: "Términos de Servicio",
  verifyCodeForm: {
    didntGetCode: "¿No recibiste el código?",
    title: "Hemos enviado un código a {{credential}}. ¿Cuál es?",
    title_email: "Hemos enviado un código a {{credential}}. ¿Cuál es?",
  },
} as const;
