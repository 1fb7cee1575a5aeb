import { createHash, generateKeyPairSync, randomUUID, sign } from "node:crypto";
import { newToken } from "./Sessions";

interface Grant {
  email: string;
  challenge: string;
  redirectUri: string;
  nonce: string | null;
}

const TOKEN_LIFE = 3600;

/** The organization's own directory, through which some people sign in. */
export class IdentityProvider {
  readonly #grants = new Map<string, Grant>();
  readonly #accessTokens = new Map<string, string>();
  readonly #refreshTokens = new Map<string, string>();
  #keys: ReturnType<typeof makeKeys> | undefined;

  get publicKey() {
    return { ...this.#key.publicKey.export({ format: "jwk" }), kid: "1", use: "sig", alg: "ES256" };
  }

  get #key() {
    return (this.#keys ??= makeKeys());
  }

  grant(grant: Grant): string {
    const code = newToken();
    this.#grants.set(code, grant);
    return code;
  }

  /** A code works once, and only for whoever knows the verifier behind its challenge. */
  redeem(code: string, verifier: string, redirectUri: string): Grant | null {
    const grant = this.#grants.get(code);
    this.#grants.delete(code);
    const challenge = createHash("sha256").update(verifier).digest("base64url");
    return grant && grant.challenge === challenge && grant.redirectUri === redirectUri ? grant : null;
  }

  issue(email: string, issuer: string, clientId: string, nonce: string | null, now: Date) {
    const accessToken = newToken();
    const refreshToken = newToken();
    this.#accessTokens.set(accessToken, email);
    this.#refreshTokens.set(refreshToken, email);
    const issuedAt = Math.floor(now.getTime() / 1000);
    return {
      token_type: "Bearer",
      expires_in: TOKEN_LIFE,
      scope: "openid profile email offline_access",
      access_token: accessToken,
      refresh_token: refreshToken,
      id_token: this.#sign({
        iss: issuer,
        aud: clientId,
        sub: createHash("sha256").update(email).digest("hex").slice(0, 20),
        jti: randomUUID(),
        email,
        iat: issuedAt,
        exp: issuedAt + TOKEN_LIFE,
        ...(nonce && { nonce }),
      }),
    };
  }

  /** The e-mail address that an access token stands for. */
  email(accessToken: string): string | undefined {
    return this.#accessTokens.get(accessToken);
  }

  takeRefreshToken(token: string): string | undefined {
    const email = this.#refreshTokens.get(token);
    this.#refreshTokens.delete(token);
    return email;
  }

  revoke(token: string): void {
    this.#accessTokens.delete(token);
    this.#refreshTokens.delete(token);
  }

  #sign(claims: Record<string, unknown>): string {
    const text = `${part({ alg: "ES256", kid: "1" })}.${part(claims)}`;
    const signature = sign("sha256", Buffer.from(text), {
      key: this.#key.privateKey,
      dsaEncoding: "ieee-p1363",
    });
    return `${text}.${signature.toString("base64url")}`;
  }
}

const part = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");

const makeKeys = () => generateKeyPairSync("ec", { namedCurve: "P-256" });
