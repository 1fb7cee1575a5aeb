import { vi } from "vitest";
import { IWorkOrderStatus } from "#/data/schema.generated";
import type { AuthResponse } from "#/data/storage/AuthUser";
import type { PendingMessage } from "#/data/store/pendingMessages";
import { changes } from "#/offline/roughDay/changes";
import { colleague } from "#/offline/roughDay/colleague";
import { Dice } from "#/offline/roughDay/Dice";
import { Ledger, toTexts } from "#/offline/roughDay/Ledger";
import { type App, RoughDevice } from "#/offline/roughDay/RoughDevice";
import type { Service } from "../../../service/startService";

const STEPS = 30;
const EVENTS = Object.entries({
  change: 16,
  sync: 8,
  colleague: 6,
  inVain: 2,
  leave: 4,
  restart: 2,
  signedOut: 1,
}).flatMap(([event, weight]) => Array.from({ length: weight }, () => event));

const GRACE = "grace@tidewater.example";

const realFetch = fetch;

async function getSession(service: Service, credential: string): Promise<AuthResponse> {
  const body = JSON.stringify({ credential, code: service.code });
  const headers = { "Content-Type": "application/json" };
  return (await realFetch(`${service.url}/api/code/verify`, { method: "POST", headers, body })).json();
}

const isRefused = ({ status, isUnanswered }: PendingMessage) => status === "ERRORED" && !isUnanswered;

/** Two people on one device; the admin works in two organizations, and each work order has a colleague elsewhere. */
export class Day {
  readonly diary: string[] = [];
  /** What the app is still doing in the background. */
  #underWay: Promise<unknown>[] = [];
  /** The service has ended the device's session. */
  #isSessionOver = false;

  constructor(
    readonly service: Service,
    readonly dice: Dice,
    readonly device: RoughDevice,
    private app: App,
    readonly ledgers: Ledger[],
    readonly emails: Record<number, string>,
  ) {}

  static async begin(service: Service, seed: number): Promise<Day> {
    const { admin, member } = service.people;
    const [adminId, memberId] = [
      (await getSession(service, admin)).user.id,
      (await getSession(service, member)).user.id,
    ];
    const ledgers = [
      await Ledger.open(service, { userId: adminId, organizationId: 1 }, [adminId, memberId], GRACE),
      await Ledger.open(
        service,
        { userId: adminId, organizationId: 2 },
        [adminId],
        "ingrid@lakeside.example",
      ),
      await Ledger.open(service, { userId: memberId, organizationId: 1 }, [adminId, memberId], GRACE),
    ];
    const device = new RoughDevice(service.url, new Dice(-seed));
    return new Day(service, new Dice(seed), device, await device.start(), ledgers, {
      [adminId]: admin,
      [memberId]: member,
    });
  }

  async live(): Promise<void> {
    const { dice, device } = this;
    let ledger = dice.pick(this.ledgers);
    await this.#goTo(ledger);
    for (let number = 1; number <= STEPS; number++) {
      const event = dice.pick(EVENTS);
      this.diary.push(event);
      if (event === "change") {
        const [name, change] = dice.pick(Object.entries(changes));
        // What is done online needs no room, and of what only the store holds the app can't say whether it is saved.
        const needsRoom = !/Online$|CutOff$|^comment$/.test(name);
        device.isFull = this.#underWay.length === 0 && dice.oneIn(8) && needsRoom;
        this.diary.push(`(${name} of ${ledger.id}${device.isFull ? ", no room" : ""})`);
        await change({ app: this.app, device, dice, ledger, number });
        device.isFull = false;
      } else if (event === "colleague") {
        const other = dice.pick(this.ledgers);
        const [name, change] = dice.pick(Object.entries(colleague));
        this.diary.push(`(${name} of ${other.id})`);
        await change({ device, dice, ledger: other, number });
      } else if (event === "inVain") {
        // Somebody answers the same field as the person, whose request was noted and hasn't arrived.
        const field = dice.pick(["text", "checklist"]);
        this.diary.push(`(${field} of ${ledger.id})`);
        await changes[field]?.({ app: this.app, device, dice, ledger, number });
        this.service.control.fail("SyncWorkOrderFields", { how: dice.pick(["error", "cut"] as const) });
        this.#sync(ledger);
        await this.#settle();
        await colleague[field]?.({ device, dice, ledger, number });
      } else if (event === "sync") {
        if (dice.oneIn(4)) {
          const name = dice.pick(["SyncWorkOrderFields", "FillWorkOrderFormValue"]);
          const how = dice.pick(["refuse", "error"] as const);
          // What is refused for its content stays refused: time, for one, isn't sent again.
          this.service.control.fail(name, { how: name === "SyncWorkOrderFields" ? "error" : how });
          for (const each of this.ledgers) each.hasRefusedFiles = true;
        }
        device.isFull = dice.oneIn(8);
        this.#sync(ledger);
        await (dice.oneIn(2)
          ? this.#settle()
          : new Promise((resolve) => setTimeout(resolve, dice.below(30))));
        device.isFull = false;
      } else if (event === "leave") {
        ledger = dice.pick(this.ledgers);
        await this.#goTo(ledger);
      } else if (event === "signedOut") {
        const headers = { authorization: `Bearer ${await this.app.getAuthToken()}` };
        this.#sync(ledger);
        await realFetch(`${this.service.url}/api/auth/logout`, { method: "POST", headers });
        this.#isSessionOver = true;
        await this.#settle();
        await this.#goTo(ledger);
      } else {
        // The app ends in the middle of a synchronization, or of a change of person.
        const isEnded = device.endAfter(dice.below(40));
        ledger = dice.oneIn(3) ? dice.pick(this.ledgers) : ledger;
        this.#sync(ledger);
        await Promise.race([isEnded, this.#goTo(ledger).then(() => this.#settle())]);
        this.#underWay = [];
        this.app = await device.start();
        if (dice.oneIn(3)) {
          this.diary.push("(token lost)");
          await device.secrets.clear();
          ledger = dice.pick(this.ledgers);
        }
        await this.#goTo(ledger);
      }
    }
    // In the end the app ends in the middle of an answer.
    await this.#settle();
    await changes.textCutOff?.({ app: this.app, device, dice, ledger, number: STEPS + 1 });
    this.app = await device.start();
  }

  /** The person comes back on a good connection; what is then shown as failed, they send again. */
  async comeBack(ledger: Ledger) {
    const { organizationId } = ledger.place;
    await this.#settle();
    this.device.isRough = false;
    this.service.control.release();
    await this.#goTo(ledger);
    await this.#settle();
    // The websocket tells that the connection is back.
    this.app.setHearsOfChanges(true);
    await this.#waitForComments(ledger);
    // The next start has sent what was cut off online. Only what the service refuses waits in its field, and what comes
    // too late for a work order that somebody has completed.
    const { failed } = this.app.getDelayedValues(ledger.id);
    const isDone = (await ledger.getArrived()).status === IWorkOrderStatus.Done;
    const isCutOff = !isDone && failed.some(([, { unsent }]) => !unsent?.refusal);
    await this.app.recordUnsavedAnswers();
    if (failed.length > 0) await this.app.syncPendingWorkOrders(organizationId);
    this.#noteWaiting(ledger);
    await this.#waitForComments(ledger);
    const getState = () => this.app.store.getState().offlineSyncing.syncData[organizationId]?.[ledger.id];
    const arrived = await ledger.getArrived();
    // What is missing then, the person must have been told of.
    const done = ledger.getDone(arrived);
    const shown = getState()?.error ? done : arrived;
    await this.app.syncPendingWorkOrders(organizationId);
    this.#noteWaiting(ledger);
    // As its details do, when they are opened.
    await this.app.clearBrickedSyncingState(organizationId, ledger.id);
    await this.#waitForComments(ledger);
    const refused = this.#getRefused(ledger);
    await ledger.getArrived();
    ledger.refused.hasAnswer &&= refused.hasAnswer || !ledger.hasMovedStory;
    return {
      isCutOff,
      shown,
      done,
      hasFailed: !!getState(),
      refused,
    };
  }

  #waitForComments = (ledger: Ledger) =>
    vi.waitUntil(() => this.#getComments(ledger).every(isRefused), { timeout: 10_000 });

  #getRecorded({ place, id }: Ledger) {
    return this.app.store.getState().offlineData.pendingData[place.organizationId]?.[id]?.procedureData;
  }

  #noteWaiting(ledger: Ledger): void {
    const { text, checklist } = ledger.rows;
    const rows = [text, checklist].map((id) => this.#getRecorded(ledger)?.[id]);
    ledger.waiting = Object.assign({}, ...rows.map((row) => (row?.refusal ? toTexts(row) : {})));
  }

  #getComments({ place, id }: Ledger) {
    return this.app.store.getState().pendingMessagesV2[place.organizationId]?.[`WORK_ORDER${id}`] ?? [];
  }

  /** What the device still shows as failed. */
  #getRefused(ledger: Ledger) {
    return {
      comments: new Set(this.#getComments(ledger).map(({ localId }) => localId)),
      hasAnswer: !!this.#getRecorded(ledger)?.[ledger.rows.story]?.refusal,
    };
  }

  #sync({ place }: Ledger): void {
    this.#underWay.push(this.app.syncPendingWorkOrders(place.organizationId));
  }

  async #settle(): Promise<void> {
    await Promise.all(this.#underWay.splice(0));
  }

  /** Signs in and switches as needed, until the tabs of the ledger's person and organization are open. */
  async #goTo({ place, id }: Ledger): Promise<void> {
    const { app } = this;
    const [token, authUser] = await Promise.all([app.getAuthToken(), app.getAuthUser()]);
    if (!token || this.#isSessionOver || authUser?.user?.id !== place.userId) {
      this.#isSessionOver = false;
      if (token) await app.logout("test", { isAutomatic: true });
      const session = await getSession(this.service, this.emails[place.userId] ?? "");
      // Without an organization: a switch to one would wait for the screens' first request.
      await app.completeSignIn({ ...session, organization: null });
    }
    await app.ensureOrganizationId(place.organizationId);
    const cached = app.fetchAndCacheWorkOrder(place.organizationId, id).catch(() => {});
    if (app === this.app) this.#underWay.push(cached);
    const resumed = app.resumeOfflineWork();
    if (app === this.app) this.#underWay.push(resumed);
  }
}
