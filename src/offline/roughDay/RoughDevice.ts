/*
 * Plays a phone for tests: it loads the app with its storage, files and fetch replaced by ones
 * that can run out of room, lose requests or halt. A run of the app has a life, a number of steps
 * that storage calls and requests use up; after the last, they return a promise that never
 * settles, so that run stops where it stands. `start` then loads the modules anew over the same
 * values, secrets and files, while `sent` goes on growing across the runs.
 */
import { vi } from "vitest";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { EphemeralStorage } from "#/data/storage/EphemeralStorage";
import { files, offlineFolder } from "#/offline/offlineFolderForTests";
import type { Dice } from "#/offline/roughDay/Dice";

export type App = typeof import("#/offline/roughDay/app");

export interface SentOperation {
  operationName?: string;
  variables: Record<string, unknown>;
  /** The device may know less: its answer may be lost. */
  hasArrived: boolean;
}

/**
 * Taken before the constructor puts `#send` in the place of fetch, or `#send` would call itself.
 */
const realFetch = fetch;
const never = new Promise<never>(() => {});
const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A phone on a bad connection, whose app may be ended between any two of its reads, writes and requests. */
export class RoughDevice {
  readonly secrets = new EphemeralStorage();
  readonly #values = new (class extends EphemeralStorage {
    constructor(readonly device: RoughDevice) {
      super();
    }

    override async setItem(key: string, value: string) {
      if (this.device.isFull) throw new Error("No space left.");
      return super.setItem(key, value);
    }
  })(this);
  readonly #requests = new Set<Promise<unknown>>();
  /** Of the running app. */
  #life = { stepsLeft: Infinity, end: () => {} };
  readonly sent: SentOperation[] = [];
  /** The work orders that the device has completed above an answer that the service refuses, or that is in doubt. */
  readonly completedTooEarly: unknown[] = [];
  #app: App | undefined;
  isRough = true;
  isFull = false;

  constructor(
    readonly serviceUrl: string,
    readonly dice: Dice,
  ) {
    files.clear();
    vi.stubGlobal("fetch", (url: string, request?: RequestInit) => this.#send(url, request));
  }

  /** Ends the app and starts it anew, with nothing but what it has stored. */
  async start(): Promise<App> {
    // The old run's next step now fails, since 0 becomes -1, so it can begin no more writes to the
    // storage that the new one shares.
    this.#life.stepsLeft = 0;
    await Promise.allSettled(this.#requests);
    // Time for the requests that the ended app was about to send: they must stop as well.
    await wait(20);
    // A new object, since the old app's proxies and requests hold the former one: filling that up
    // again would bring the ended run back to life.
    const life = { stepsLeft: Infinity, end: () => {} };
    this.#life = life;

    const whileAlive = <Target extends object>(target: Target): Target =>
      new Proxy(target, {
        get(_target, name) {
          const member: unknown = Reflect.get(target, name);
          if (typeof member !== "function") return member;
          // The step is taken before the call, so a write once begun goes on to its end, and what
          // the member calls inside itself costs none.
          return (...args: unknown[]) => (takeStep(life) ? Reflect.apply(member, target, args) : never);
        },
      });
    const writeText = async (path: string, text: string) => {
      if (this.isFull) throw new Error("No space left.");
      await wait(this.dice.below(10));
      return offlineFolder.writeText(path, text);
    };
    // Without this the import below would give the modules already loaded, with their state in
    // memory and the former mocks.
    vi.resetModules();
    vi.doMock("#/platform/files/offlineFolder", () => ({
      offlineFolder: whileAlive({ ...offlineFolder, writeText }),
    }));
    const moveLocalFile = (uri: string, path: string) =>
      wait(this.dice.below(10)).then(() => writeText(path, uri));
    vi.doMock("#/platform/files/localFiles", () => ({
      ...whileAlive({ moveLocalFile }),
      async leavePickedFiles() {},
    }));
    vi.doMock("#/platform/files/fileContent", () => ({
      async getFileContent(uri: string) {
        if (uri.startsWith(offlineFolder.documentsPath) && !files.has(uri))
          throw new Error(`${uri} is lost.`);
        return uri;
      },
      hasFileContent: async () => true,
    }));
    vi.doMock("#/platform/storage/keyValueStore", () => ({ keyValueStore: whileAlive(this.#values) }));
    vi.doMock("#/platform/storage/protectedStore", () => ({ protectedStore: whileAlive(this.secrets) }));

    const app = await import("#/offline/roughDay/app");
    app.setCurrentEndpoints({ http: `${this.serviceUrl}/api/`, ws: `${this.serviceUrl}/subscriptions` });
    app.initUploadFile();
    await Promise.all([app.persistor.restored, app.getGraphQLClient()]);
    await app.startOutbox();
    this.#app = app;
    return app;
  }

  /** Resolves once the app has been ended, at the given step from now. */
  endAfter(steps: number): Promise<void> {
    // With 3, three steps still succeed and the fourth ends the app; if no fourth comes, the
    // promise stays pending.
    this.#life.stepsLeft = steps;
    return new Promise((resolve) => (this.#life.end = resolve));
  }

  async #send(url: string, request?: RequestInit): Promise<Response> {
    const life = this.#life;
    const operations = url.endsWith("/graphql") ? this.#note(request) : [];
    // 0 delays the request, 1 loses it before it leaves, 2 delays its answer, 3 and 4 lose the
    // answer after the request has gone out, and 5 to 9 do nothing. On a good connection -1
    // matches none.
    const trouble = this.isRough ? this.dice.below(10) : -1;
    if (trouble === 0) await wait(this.dice.below(40));
    if (!takeStep(life)) return never;
    if (trouble === 1 || request?.signal?.aborted) throw new TypeError("Failed to fetch");

    // A request that has left the device arrives, even if the app ends or gives it up.
    const sent = realFetch(url, { ...request, signal: undefined }).then((response) =>
      operations.length > 0 ? this.#readAnswers(response, operations) : response,
    );
    this.#requests.add(sent);
    const response = await sent.finally(() => this.#requests.delete(sent));
    if (trouble === 2) await wait(this.dice.below(40));
    // The second step of a request: with one step left at the start, it is still sent, but the app
    // never gets the answer.
    if (!takeStep(life)) return never;
    if (trouble === 3 || trouble === 4) throw new TypeError("Failed to fetch");
    return response;
  }

  async #readAnswers(response: Response, operations: SentOperation[]): Promise<Response> {
    const text = await response.text();
    const answers: unknown[] = response.ok ? [JSON.parse(text)].flat() : [];
    // Answers are matched by their place in the batch; after a failed response there are none, so
    // `hasArrived` stays false.
    for (const [index, operation] of operations.entries())
      operation.hasArrived = JSON.stringify(answers[index] ?? null).includes('"success":true');
    const { status, headers } = response;
    return new Response(text, { status, headers });
  }

  #note(request: RequestInit | undefined): SentOperation[] {
    const body: SentOperation | SentOperation[] = JSON.parse(String(request?.body));
    const operations = [body].flat().map((operation) => ({ ...operation, hasArrived: false }));
    this.sent.push(...operations);
    for (const { variables } of operations)
      if (this.#isTooEarly(variables)) this.completedTooEarly.push(variables);
    return operations;
  }

  /**
   * Looks at the store as it is when fetch is called, under every organization; without a
   * `workOrderId` the key is NaN and finds nothing.
   */
  #isTooEarly({ workOrderId, workOrderData }: SentOperation["variables"]): boolean {
    const { pendingData = {} } = this.#app?.store.getState().offlineData ?? {};
    const isLeft = Object.values(pendingData).some((records) =>
      Object.values(records[Number(workOrderId)]?.procedureData ?? {}).some(({ refusal }) => refusal),
    );
    return isLeft && Object(workOrderData).status === IWorkOrderStatus.Done;
  }
}

function takeStep(life: { stepsLeft: number; end: () => void }): boolean {
  life.stepsLeft -= 1;
  if (life.stepsLeft < 0) life.end();
  return life.stepsLeft >= 0;
}
