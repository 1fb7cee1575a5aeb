import { createHmac, randomBytes } from "node:crypto";

export interface Session {
  id: number;
  userId: number;
  deviceId: string | null;
  pushEnabled: boolean;
  pausedUntil: string | null;
}

/** A device that an organization's people share. */
export interface Workstation {
  organizationId: number;
  deviceId: string | null;
}

export const newToken = (): string => randomBytes(24).toString("base64url");

/** Nothing to keep secret: the one-time code that lets anybody in stands in the same program. */
const seal = (text: string): string =>
  createHmac("sha256", "sample service").update(text).digest("base64url");

/**
 * Who is signed in where. A session's token says whose it is, so that people who keep the app open are still signed in
 * after the service has started anew.
 */
export class Sessions {
  readonly #sessions = new Map<string, Session>();
  readonly #closed = new Set<string>();
  readonly #workstations = new Map<string, Workstation>();
  /** Credentials that a code has verified and that have no account yet. */
  readonly #verified = new Map<string, string>();

  open(userId: number, deviceId: string | null, given?: string): string {
    const text = `${userId}.${newToken()}`;
    const token = given ?? `${text}.${seal(text)}`;
    const id = this.#sessions.size + 1;
    this.#sessions.set(token, { id, userId, deviceId, pushEnabled: true, pausedUntil: null });
    return token;
  }

  get(token: string): Session | undefined {
    const known = this.#sessions.get(token);
    if (known || this.#closed.has(token)) return known;
    const end = token.lastIndexOf(".");
    if (end === -1 || seal(token.slice(0, end)) !== token.slice(end + 1)) return undefined;
    this.open(Number.parseInt(token, 10), null, token);
    return this.#sessions.get(token);
  }

  close(token: string): void {
    this.#sessions.delete(token);
    this.#closed.add(token);
  }

  openWorkstation(workstation: Workstation): string {
    const token = newToken();
    this.#workstations.set(token, workstation);
    return token;
  }

  workstation(token: string): Workstation | undefined {
    return this.#workstations.get(token);
  }

  closeWorkstation(token: string): void {
    this.#workstations.delete(token);
  }

  rememberVerified(credential: string): string {
    const token = newToken();
    this.#verified.set(token, credential);
    return token;
  }

  verifiedCredential(token: string): string | undefined {
    return this.#verified.get(token);
  }

  /** The proof is good for one account. */
  forgetVerified(token: string): void {
    this.#verified.delete(token);
  }
}
