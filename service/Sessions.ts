import { randomBytes } from "node:crypto";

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

/** Who is signed in where. Tokens are random, so that none can be guessed from another. */
export class Sessions {
  readonly #sessions = new Map<string, Session>();
  readonly #workstations = new Map<string, Workstation>();
  /** Credentials that a code has verified and that have no account yet. */
  readonly #verified = new Map<string, string>();

  open(userId: number, deviceId: string | null, token = newToken()): string {
    const id = this.#sessions.size + 1;
    this.#sessions.set(token, { id, userId, deviceId, pushEnabled: true, pausedUntil: null });
    return token;
  }

  get(token: string): Session | undefined {
    return this.#sessions.get(token);
  }

  close(token: string): void {
    this.#sessions.delete(token);
  }

  closeAllOf(userId: number): void {
    for (const [token, session] of this.#sessions) if (session.userId === userId) this.close(token);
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

  /** Good for one account. */
  takeVerified(token: string): string | undefined {
    const credential = this.#verified.get(token);
    this.#verified.delete(token);
    return credential;
  }
}
