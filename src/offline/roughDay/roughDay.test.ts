import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Day } from "#/offline/roughDay/Day";
import { Dice } from "#/offline/roughDay/Dice";
import { RoughDevice } from "#/offline/roughDay/RoughDevice";
import { type Service, startService } from "../../../service/startService";

// Tries to lose work. ROUGH_DAYS=1-1000 runs these seeds, ROUGH_DAYS=17 one again. A seed decides what is done and what
// goes wrong, but not which of two requests comes first.
const [first = 1, last = first] = (process.env.ROUGH_DAYS ?? "1-6").split("-").map(Number);
const seeds = Array.from({ length: last - first + 1 }, (_, index) => first + index);

// No screens, alerts or outside services: each restart loads all the rest anew.
vi.mock("#/platform/controls/showAlert", () => ({ showAlert() {}, dismissAlerts() {} }));
vi.mock("#/auth/shared/session/saveAuthUser", () => ({ saveAuthUser() {} }));
vi.mock("#/layouts/auth", () => ({ getAuthRoot() {} }));
vi.mock("#/layouts/roots", () => ({ setAuthRoot() {} }));
vi.mock("#/i18n/i18n", () => ({ i18n: { t: String }, waitForAllTexts() {}, ObjectCount: {} }));
vi.mock("#/i18n/entityLabels", () => ({ setLabels() {}, getLabels: () => ({}) }));
vi.mock("#/i18n/useEntityTitlePlaceholders", () => ({ setTitlePlaceholders() {} }));
vi.mock("#/outside/Analytics", () => ({ Analytics: { reset() {}, trackMutation() {} } }));
vi.mock("#/outside/DeepLinkService", () => ({ DeepLinkService: { logout() {} } }));
vi.mock("#/outside/PushNotifications", () => ({
  PushNotifications: { setUser() {} },
  clearPushNotifications() {},
}));
vi.mock("#/outside/SupportChat", () => ({ SupportChat: { setUser() {} } }));
vi.mock("#/outside/logger", () => ({
  logger: { error() {}, warn() {}, setUser() {} },
  makeDevLogger: () => () => {},
}));

let service: Service;

beforeAll(async () => {
  service = await startService();
  Reflect.get(window, "happyDOM").setURL(service.url);
  // Translating the sources takes longer than any day.
  await new RoughDevice(service.url, new Dice(0)).start();
}, 120_000);
afterAll(() => service.stop());

test.each(seeds)(
  "all work of rough day %i arrives once, under its author's name",
  async (seed) => {
    const day = await Day.begin(service, seed);
    try {
      await day.live();
      for (const ledger of day.ledgers) {
        const { refused } = ledger;
        const { done, ...outcome } = await day.comeBack(ledger);
        const hasFailed = refused.hasAnswer || Object.keys(ledger.waiting).length > 0;
        expect(outcome).toEqual({ isCutOff: false, shown: done, hasFailed, refused });
      }
      expect(day.device.completedTooEarly).toEqual([]);
      for (const ledger of day.ledgers) {
        const arrived = await ledger.getArrived();
        expect(arrived).toEqual(ledger.getDone(arrived));
      }
    } catch (error) {
      console.error(`Seed ${seed}: ${day.diary.join(" ")}`);
      throw error;
    }
  },
  60_000,
);
