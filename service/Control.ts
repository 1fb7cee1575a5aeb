import { addMessage } from "./changes/addMessage";
import { Context, currentOrganization } from "./Context";
import type { MessageRow, OrganizationRow } from "./data/rows";
import type { Fault } from "./Faults";
import type { Received } from "./Received";
import type { Onboarding, World } from "./World";
import { type GraphQLRequest, executeRequest } from "./graphql/execute";
import { findByCredential } from "./rest/signIn";
import { addLongProcedure } from "./seed/specialProcedures";
import { Calendar } from "./seed/Calendar";
import { seedExtraEquipment } from "./seed/extraEquipment";
import { addRareWorkOrders } from "./seed/rareWorkOrders";
import { Seeder } from "./seed/Seeder";

interface ActingPerson {
  email: string;
  /** The organization used last when absent. */
  organizationId?: number;
}

/** What tests may do to the service from behind. */
export class Control {
  constructor(
    readonly getWorld: () => World,
    readonly origin: () => string,
    /** Breaks all websockets; clients may connect again at once. */
    readonly cutWebsockets: () => void,
    /** Everything as at the start. */
    readonly reset: () => void,
  ) {}

  /** Null ends the maintenance. */
  setMaintenance(notice: { message?: string; eta?: string } | null): void {
    this.getWorld().status = notice ? { status: "maintenance", ...notice } : {};
  }

  setVersions(versions: Record<string, unknown>): void {
    this.getWorld().versions = versions;
  }

  setOnboarding(changes: Partial<Onboarding>): void {
    Object.assign(this.getWorld().onboarding, changes);
  }

  /** The sample people have all been on the tour: this one has now passed only the given steps. */
  offerTour(email: string, passedSteps: readonly string[] = []): void {
    const user = this.#findPerson(email);
    this.getWorld().db.users.update(user, { tutorials: { ...user.tutorials, ONBOARDING: passedSteps } });
  }

  /** The person has never seen the overview, nor its first steps. */
  forgetOverview(email: string): void {
    const user = this.#findPerson(email);
    const tutorials = { ...user.tutorials, OVERVIEW_FIRST_STEPS: [] };
    this.getWorld().db.users.update(user, { tutorials, visitedModules: [] });
  }

  /** No operation of the app does this. */
  denyMessaging(person: ActingPerson): void {
    const { membership, db } = this.#enter(person);
    if (membership) db.memberships.update(membership, { messaging: "DENY" });
  }

  /** In the person's organization these flags, such as "meterModule", stand at "HIDE" and all others at "SHOW". */
  hideModules(person: ActingPerson, hiddenModules: readonly string[]): void {
    const { organization, db } = this.#enter(person);
    if (organization) db.organizations.update(organization, { hiddenModules });
  }

  /** What the person's organization requires of a work order, and leaves out of its form for requests. */
  setFormFields(
    person: ActingPerson,
    fields: Record<"requiredFields" | "hiddenRequestFields", string[]>,
  ): void {
    const { organization, db } = this.#enter(person);
    if (organization) db.organizations.update(organization, fields);
  }

  /** What the person's organization calls its entities and its priorities, instead of what it called them before. */
  setWords(person: ActingPerson, words: Partial<Pick<OrganizationRow, "labels" | "priorityLabels">>): void {
    const { organization, db } = this.#enter(person);
    if (organization) db.organizations.update(organization, words);
  }

  /** Adds the rare cases among assets and locations, and so many plain assets. */
  addEquipment(person: ActingPerson, assets: number): void {
    const { db, organizationId, userId } = this.#enter(person);
    const seeder = new Seeder(db, new Calendar(new Date()), organizationId ?? 0, db.users.many([userId]));
    seedExtraEquipment(seeder, assets);
  }

  /** The next operations of this name, or REST calls of this path, fail; "upload" stands for sending a file. */
  fail(name: string, fault: Fault, times = 1): void {
    this.getWorld().faults.plan(name, fault, times);
  }

  /** For the organization that the sample people start in. */
  enableExperimental(feature: string): void {
    const { organizations } = this.getWorld().db;
    const organization = organizations.get(1);
    if (organization)
      organizations.update(organization, { experimentals: [...organization.experimentals, feature] });
  }

  /** Forgets the ordered faults and answers what hangs. */
  release(): void {
    this.getWorld().faults.release();
  }

  /**
   * The person says something of any kind in a thread. With a `count` that many are numbered, a minute apart and
   * ending now.
   */
  addMessages(
    person: ActingPerson,
    given: Pick<MessageRow, "parentType" | "parentId" | "type" | "text" | "extra">,
    count = 1,
  ): void {
    const { db, changes } = this.getWorld();
    const context = this.#enter(person);
    const { userId: authorId, organizationId } = context;
    const at = context.now();
    for (let number = 1; number <= count; number++) {
      const createdAt = new Date(Date.parse(at) - (count - number) * 60_000).toISOString();
      const text = count > 1 ? `${given.text} ${number}` : given.text;
      addMessage(db, { ...given, text, createdAt, authorId, organizationId: organizationId ?? 0 });
    }
    const conversation = given.parentType === "CONVERSATION" && db.conversations.get(given.parentId);
    if (conversation) db.conversations.update(conversation, { lastMessageAt: at, updatedAt: at });
    changes.commit({ at, operation: "addMessages", actorId: authorId });
  }

  /** Runs an operation as somebody else. */
  act(person: ActingPerson, request: GraphQLRequest) {
    return executeRequest(request, this.#enter(person));
  }

  /** Gives the person a work order whose procedure has so many fields. */
  addLongProcedure(person: ActingPerson, fields: number) {
    const context = this.#enter(person);
    return addLongProcedure(context.db, context.organizationId, context.userId, fields, context.now());
  }

  addRareWorkOrders(person: ActingPerson) {
    const context = this.#enter(person);
    return addRareWorkOrders(context.db, context.organizationId, context.userId, context.now());
  }

  /** How many subscriptions run: what changes before a client has subscribed, it isn't told. */
  get subscriptions(): number {
    return this.getWorld().changes.listeners;
  }

  get received(): Received {
    return this.getWorld().received;
  }

  /** Null goes back to the machine's time. */
  setClock(time: string | null): void {
    this.getWorld().clock.set(time);
  }

  #enter(person: ActingPerson): Context {
    const world = this.getWorld();
    const user = this.#findPerson(person.email);
    const session = { id: 0, userId: user.id, deviceId: null, pushEnabled: false, pausedUntil: null };
    const organizationId = currentOrganization(world.db, user.id, person.organizationId ?? null);
    return new Context(world, session, organizationId, this.origin());
  }

  #findPerson(email: string) {
    const user = findByCredential(this.getWorld(), email);
    if (!user) throw new Error(`Nobody has the address ${email}.`);
    return user;
  }
}
