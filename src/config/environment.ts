import { serviceOrigin } from "#/platform/network/serviceOrigin";

/** Written as a digit: "0" is off, "1" and no value are on. */
const isOn = (value: string | undefined) => ({ enabled: Number.parseInt(value || "1", 10) !== 0 });

const host =
  process.env.EXPO_PUBLIC_HOST || (serviceOrigin ? new URL(serviceOrigin).host : "app.zelmorant.example");
const scheme = process.env.EXPO_PUBLIC_SCHEME || (serviceOrigin ? new URL(serviceOrigin).protocol : "https:");
const origin = `${scheme}//${host}`;

/**
 * What the build decides. A build sets a value through the variable beside it; the bundler copies it in, so each
 * variable must be spelled out.
 */
export const env = {
  oktaOidc: isOn(process.env.EXPO_PUBLIC_OKTA),
  analytics: isOn(process.env.EXPO_PUBLIC_ANALYTICS),
  intercom: isOn(process.env.EXPO_PUBLIC_SUPPORT_CHAT),
  support: { email: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || "support@zelmorant.example" },
  URLS: {
    SCHEME: `${scheme}//`,
    HOST: host,
    /** Where the backend switcher leads. */
    BETA_HOST: process.env.EXPO_PUBLIC_BETA_HOST || "beta.zelmorant.example",
    API_PATH: process.env.EXPO_PUBLIC_API_PATH || "/api/",
    IMGIX_URL: process.env.EXPO_PUBLIC_IMAGES || `${origin}/images`,
    WSS_PATH: process.env.EXPO_PUBLIC_WEBSOCKET_PATH || "/subscriptions",
  },
  ONE_SIGNAL: { APP_ID: process.env.EXPO_PUBLIC_PUSH_APP_ID || "" },
  SIGN_UP: isOn(process.env.EXPO_PUBLIC_SIGN_UP),
  SMS: isOn(process.env.EXPO_PUBLIC_SMS),
  ERROR_REPORTING_ENVIRONMENT: process.env.EXPO_PUBLIC_ERROR_REPORTING_ENVIRONMENT || "production",

  /** Without a key, a service stays off. */
  keys: {
    analytics: process.env.EXPO_PUBLIC_ANALYTICS_KEY || "",
    errorReporting: process.env.EXPO_PUBLIC_ERROR_REPORTING_KEY || "",
    supportChat: process.env.EXPO_PUBLIC_SUPPORT_CHAT_KEY || "",
    supportChatApp: process.env.EXPO_PUBLIC_SUPPORT_CHAT_APP || "",
    deepLinks: process.env.EXPO_PUBLIC_DEEP_LINKS_KEY || "",
  },
  /** Where analytics and error reports go; the sample service receives both. */
  analyticsUrl: process.env.EXPO_PUBLIC_ANALYTICS_URL || `${origin}/outside/analytics`,
  errorReportingUrl: process.env.EXPO_PUBLIC_ERROR_REPORTING_URL || `${origin}/outside/errors`,
  /** The web addresses that show a street address on a map. */
  maps: {
    apple: process.env.EXPO_PUBLIC_APPLE_MAPS || "https://maps.apple.com",
    google: process.env.EXPO_PUBLIC_GOOGLE_MAPS || "https://maps.google.com",
  },
  identityProvider: {
    baseUrl: process.env.EXPO_PUBLIC_IDENTITY_PROVIDER || `${origin}/identity`,
    clientId: process.env.EXPO_PUBLIC_IDENTITY_CLIENT || "zelmorant-client",
  },
  /** Where people get the app. */
  store: {
    androidId: process.env.EXPO_PUBLIC_ANDROID_STORE_ID || "com.pellam.zelmorant",
    androidPage: process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE || "https://play.google.com/store/apps/details",
    iosPage: process.env.EXPO_PUBLIC_IOS_STORE_PAGE || "https://apps.apple.com/app/zelmorant",
  },
  statusDocument: process.env.EXPO_PUBLIC_STATUS_DOCUMENT || `${origin}/status.json`,
  versionsDocument: process.env.EXPO_PUBLIC_VERSIONS_DOCUMENT || `${origin}/versions.json`,
  termsOfService: process.env.EXPO_PUBLIC_TERMS_OF_SERVICE || "https://zelmorant.example/terms",
  privacyPolicy: process.env.EXPO_PUBLIC_PRIVACY_POLICY || "https://zelmorant.example/privacy",
  defaultOrganizationLogo: process.env.EXPO_PUBLIC_DEFAULT_LOGO || `${origin}/static/organization.png`,
};
