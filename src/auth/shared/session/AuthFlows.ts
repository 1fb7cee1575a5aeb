/** How the session came about. */
export const AuthFlows = {
  /** The bearer token is an access token of the organization's identity provider. */
  Saml: "SAML",
} as const;
