/**
 * Holds the English texts for signing in, signing up and confirming a code. Keys ending in
 * `_email` follow i18next's context suffix: a lookup of `title` with context "email" takes
 * `title_email`, and without it the phone wording in `signupCredentialForm`. `{{workOrder,
 * lowercase}}` runs the value through a format named `lowercase`. The tags in `termsAndConditions`
 * mark where the link elements go, so a translation must keep their names, though it may move
 * them. `\n` breaks the titles into two lines.
 */
export const auth = {
  actions: {
    signIn: "Sign In",
    verify: "Verify",
  },
  languagePickerTitle: "Pick your Language:",
  privacyPolicy: "Privacy Policy",
  signinFom: {
    changeSigninToEmail: "Sign in via email address instead",
    changeSigninToPhone: "Sign in via phone number instead",
    emailInputPlaceholder: "What’s your work email address?",
    withEmailTitle: "Welcome! Sign in with your work email address",
    withPhoneTitle: "Welcome! Sign in with your mobile phone number",
  },
  signupCredentialForm: {
    changeSignupToEmail: "Sign up using your email address instead",
    changeSignupToPhone: "Sign up using your phone number instead",
    title: "Hey {{firstName}}, sign up with your mobile phone number",
    title_email: "Hey {{firstName}}, sign up with your work email address",
    verifyEmailText: "After confirming your email address, we’ll use it to create your account.",
    verifyEmailTextForOrganization:
      "After confirming your email address, we’ll use it to create your account for {{organizationName}}.",
    verifyPhoneText: "After confirming your phone number, we’ll use it to create your account.",
    verifyPhoneTextForOrganization:
      "After confirming your phone number, we’ll use it to create your account for {{organizationName}}.",
  },
  signupNameForm: {
    title: "Let’s get you to your\nfirst {{workOrder, lowercase}}",
    titleWithOrganization: "Join {{organization}} and get your work done!",
  },
  termsAndConditions: "By pressing Next you agree to our <termsOfServiceLink /> and <privacyPolicyLink />.",
  termsOfService: "Terms of Service",
  verifyCodeForm: {
    didntGetCode: "Didn’t get the code?",
    title: "We just sent a code to\n{{credential}}. What is it?",
    title_email: "We just sent a code to\n{{credential}}. What is it?",
  },
} as const;
