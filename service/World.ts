import { Clock } from "./Clock";
import { Faults } from "./Faults";
import { IdentityProvider } from "./IdentityProvider";
import { Received } from "./Received";
import { type Session, Sessions } from "./Sessions";
import { ChangeLog } from "./data/ChangeLog";
import { Database } from "./data/Database";
import { seed } from "./seed/seed";

export interface StoredFile {
  fileName: string;
  mimeType: string;
  /** Null until the upload has arrived. */
  content: Buffer | null;
}

/** The way of new people, which the service decides. */
export interface Onboarding {
  /** "SIGNUP_EMAIL_FLOW_V1" asks for everything on one screen. */
  signUpFlow: string;
  /** After an organization was made; "CREATOR_DEMO_MODE_FLOW" offers the demo mode. */
  nextStep: string;
  /** Takes the place of the step that a sign-in or sign-up would name. */
  firstStep?: string;
}

/** The service's whole state. A reset makes a new one. */
export class World {
  readonly clock = new Clock();
  readonly db = new Database();
  readonly changes = new ChangeLog(this.db);
  readonly sessions = new Sessions();
  readonly identity = new IdentityProvider();
  readonly faults = new Faults();
  readonly received = new Received();
  readonly files = new Map<string, StoredFile>();
  /** The public documents that clients read when they start. */
  status: Record<string, unknown> = {};
  versions: Record<string, unknown> = {};
  onboarding: Onboarding = {
    signUpFlow: "SIGNUP_PHONE_FLOW_V1",
    nextStep: "CREATOR_CREATE_WORK_ORDER_FLOW",
  };

  constructor(options: { orders?: number }) {
    seed(this.db, this.clock.now(), options.orders ?? 0);
  }

  /** The session of a token, as long as its person is there. */
  findSession(token: string): Session | undefined {
    const session = this.sessions.get(token);
    return session && this.db.users.get(session.userId) ? session : undefined;
  }
}
