import type { DiscoveryDocument, TokenResponse, TokenTypeHint as Hint } from "expo-auth-session";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import { getReturnAddress, openAuthSession } from "#/platform/services/authSession";
import { protectedStore } from "#/platform/storage/protectedStore";

export type OpenIdTokens = TokenResponse;

interface OpenIdSettings {
  clientId: string;
  /** The provider's address; its discovery document lies below it. */
  discoveryUri: string;
  scopes: string[];
  /** The installed app's own; the browser has another. */
  redirectUri: string;
}

interface Tokens {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
  /** Milliseconds since the epoch; absent for a token that doesn't expire. */
  expiresAt?: number;
}

const KEY = "identityTokens";
/** In milliseconds. Every other request waits for this one. */
const DISCOVERY_LIMIT = 20_000;
/** In milliseconds. On a slow line, a token that is about to expire would arrive too late. */
const SHORTEST_LIFE = 60_000;

export class SignInCancelled extends Error {}

/** Most people never sign in this way: the library comes when it is needed. */
const loadLibrary = () => import("expo-auth-session");

let settings: OpenIdSettings | undefined;
let discovery: Promise<DiscoveryDocument> | undefined;

export function configureOpenId(value: OpenIdSettings): void {
  settings = value;
  discovery = undefined;
}

function getSettings(): OpenIdSettings {
  if (!settings) throw new Error("The identity provider isn't configured.");
  return settings;
}

/** The provider's addresses, asked for once. */
function getDiscovery(): Promise<DiscoveryDocument> {
  const { discoveryUri } = getSettings();
  discovery ??= loadLibrary().then(async (library) => {
    const found = await withTimeLimit(library.fetchDiscoveryAsync(discoveryUri), DISCOVERY_LIMIT);
    // The library ignores the status: this may be the answer of a provider that is too busy.
    if (!found.tokenEndpoint) throw new Error("The identity provider gave no addresses.");
    return found;
  });
  discovery.catch(() => (discovery = undefined));
  return discovery;
}

async function readTokens(): Promise<Tokens | undefined> {
  const stored = await protectedStore.getItem(KEY);
  return stored ? JSON.parse(stored) : undefined;
}

/** Replaces those of an earlier person. */
export async function storeOpenIdTokens(response: TokenResponse): Promise<void> {
  const { accessToken, refreshToken, idToken, issuedAt, expiresIn } = response;
  const expiresAt = expiresIn === undefined ? undefined : (issuedAt + expiresIn) * 1000;
  const tokens: Tokens = { accessToken, refreshToken, idToken, expiresAt };
  await protectedStore.setItem(KEY, JSON.stringify(tokens));
}

/** null where there is none or it is about to expire. */
export async function getOpenIdAccessToken(): Promise<string | null> {
  const tokens = await readTokens();
  if (!tokens || (tokens.expiresAt !== undefined && tokens.expiresAt <= Date.now() + SHORTEST_LIFE))
    return null;
  return tokens.accessToken;
}

/** New tokens for the stored refresh token; null where there is none. They are the caller's to store. */
export async function refreshOpenIdTokens(): Promise<TokenResponse | null> {
  const { clientId, scopes } = getSettings();
  const tokens = await readTokens();
  if (!tokens?.refreshToken) return null;
  const { refreshAsync } = await loadLibrary();
  const response = await refreshAsync(
    { clientId, scopes, refreshToken: tokens.refreshToken },
    await getDiscovery(),
  );
  // As with the addresses: the next request tries again.
  if (!response.accessToken) throw new Error("The identity provider gave no token.");
  // A provider may keep the refresh token and then doesn't repeat it.
  response.refreshToken ??= tokens.refreshToken;
  return response;
}

/**
 * Shows the sign-in page of one of the provider's directories. The tokens are the caller's to store. Rejects where the
 * person or the provider refuses.
 */
export async function signInWithBrowser(idpId: string): Promise<TokenResponse> {
  const { clientId, scopes, redirectUri: appAddress } = getSettings();
  const { AuthRequest, exchangeCodeAsync, Prompt } = await loadLibrary();
  const redirectUri = getReturnAddress(appAddress);
  const provider = await getDiscovery();
  const request = new AuthRequest({
    clientId,
    scopes,
    redirectUri,
    // The provider's page may still know the person who used the device before.
    prompt: Prompt.Login,
    extraParams: { idp: idpId },
  });
  const returned = await openAuthSession(await request.makeAuthUrlAsync(provider), redirectUri);
  if (returned === null) throw new SignInCancelled("The sign-in was cancelled.");
  const result = request.parseReturnUrl(returned);
  if (result.type !== "success" || !result.params.code) {
    throw new Error((result.type === "error" && result.error?.message) || "The sign-in was refused.");
  }
  return exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: result.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? "" },
    },
    provider,
  );
}

/** Ends the session at the provider. What is stored here goes first, so that it is gone also when that fails. */
export async function forgetOpenIdTokens(): Promise<void> {
  const tokens = await readTokens();
  await protectedStore.removeItem(KEY);
  if (tokens) await revokeOpenIdTokens(tokens);
}

export async function revokeOpenIdTokens({ accessToken, refreshToken, idToken }: Tokens): Promise<void> {
  const { clientId } = getSettings();
  const { revokeAsync, TokenTypeHint } = await loadLibrary();
  const provider = await getDiscovery();
  const revoke = (token?: string, tokenTypeHint?: Hint) =>
    token && revokeAsync({ clientId, token, tokenTypeHint }, provider);
  // Not in one chain: if one token has expired, the others must still be revoked.
  await Promise.all([
    revoke(accessToken, TokenTypeHint.AccessToken),
    revoke(refreshToken, TokenTypeHint.RefreshToken),
    revoke(idToken),
  ]);
}
