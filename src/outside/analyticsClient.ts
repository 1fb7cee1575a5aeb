import { buildNumber, version } from "#/config/appVersion";
import { APP_NAME } from "#/config/constants";
import { getEndpoints } from "#/config/endpoints";
import { env } from "#/config/environment";
import { makeOutbox } from "#/outside/makeOutbox";
import { safely } from "#/outside/safely";
import { onAppStateChange } from "#/platform/device/appState";
import { getDeviceLocales, isIOS, isTablet } from "#/platform/device/device";
import { getUuid } from "#/platform/runtime/getUuid";
import { keyValueStore } from "#/platform/storage/keyValueStore";

type Message =
  | { type: "track"; event: string; properties: object }
  | { type: "identify"; traits: object }
  | { type: "group"; groupId: string; traits: object };

/** What the service knows this device by while nobody is signed in, and the build that ran last. */
interface Installation {
  anonymousId: string;
  build: string;
}

const STORAGE_KEY = "analyticsInstallation";

const outbox = makeOutbox<object>({
  url: env.analyticsUrl,
  makeBody: (batch) => ({ writeKey: getEndpoints().segment, sentAt: new Date().toISOString(), batch }),
  batch: 100,
  delay: 60_000,
  flushAt: 20,
});

const context = {
  app: { name: APP_NAME, version, build: buildNumber },
  os: { name: isIOS ? "iOS" : "Android" },
  device: { type: isTablet ? "tablet" : "phone" },
  locale: getDeviceLocales()[0],
};

let anonymousId: Promise<string> | undefined;
let userId: string | undefined;

const readInstallation = () =>
  safely("Analytics::readInstallation", async (): Promise<Installation | null> => {
    const text = await keyValueStore.getItem(STORAGE_KEY);
    return text ? JSON.parse(text) : null;
  });

async function storeInstallation(id: string): Promise<string> {
  const installation: Installation = { anonymousId: id, build: buildNumber };
  await safely("Analytics::storeInstallation", () =>
    keyValueStore.setItem(STORAGE_KEY, JSON.stringify(installation)),
  );
  return id;
}

async function send(message: Message): Promise<void> {
  const common = { messageId: getUuid(), timestamp: new Date().toISOString(), userId, context };
  outbox.add({ ...message, ...common, anonymousId: await anonymousId });
}

/** The product-analytics service, through its HTTP interface. */
export const analyticsClient = {
  track: (event: string, properties: object) => send({ type: "track", event, properties }),

  identify(id: string, traits: object): Promise<void> {
    userId = id;
    return send({ type: "identify", traits });
  },

  group: (groupId: string, traits: object) => send({ type: "group", groupId, traits }),

  /** At a sign-out: whoever uses the device next counts as somebody else. */
  reset(): void {
    userId = undefined;
    anonymousId = storeInstallation(getUuid());
  },

  /** Tells the service about each start of the app, and about the first one of a build. */
  async start(): Promise<void> {
    if (anonymousId) return;
    const reading = readInstallation();
    anonymousId = reading.then((installation) => storeInstallation(installation?.anonymousId ?? getUuid()));
    onAppStateChange((state) => {
      if (state === "active") void analyticsClient.track("Application Opened", { from_background: true });
      if (state === "background") void analyticsClient.track("Application Backgrounded", {});
    });

    const installation = await reading;
    if (!installation) await analyticsClient.track("Application Installed", {});
    else if (installation.build !== buildNumber) {
      await analyticsClient.track("Application Updated", { previous_build: installation.build });
    }
    await analyticsClient.track("Application Opened", { from_background: false });
  },
};
