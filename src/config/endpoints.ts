import { env } from "#/config/environment";

const { SCHEME, HOST, API_PATH, IMGIX_URL, WSS_PATH } = env.URLS;

export const productionEndpoints = {
  /** The API's root, with a slash at its end: REST paths and "graphql" are appended. */
  http: `${SCHEME}${HOST}${API_PATH}`,
  imgix: IMGIX_URL,
  oktaBaseUrl: env.identityProvider.baseUrl,
  okta: {
    scopes: ["openid", "profile", "email", "offline_access"],
    discoveryUri: `${env.identityProvider.baseUrl}/oauth2/default`,
    clientId: env.identityProvider.clientId,
    redirectUri: "com.pellam.zelmorant:/oktaCallback",
  },
  oneSignal: env.ONE_SIGNAL.APP_ID,
  segment: env.keys.analytics,
  web: `${SCHEME}${HOST}`,
  /** Carries the scheme of web pages; the websocket transport turns it into its own. */
  ws: `${SCHEME}${HOST}${WSS_PATH}`,
};

export type Endpoints = typeof productionEndpoints;

let current: Endpoints = { ...productionEndpoints };

export const getEndpoints = (): Endpoints => current;

/** Overrides always lie on the production values, never on earlier overrides; none restores them all. */
export function setCurrentEndpoints(overrides: Partial<Endpoints> = {}): void {
  current = { ...productionEndpoints, ...overrides };
}
