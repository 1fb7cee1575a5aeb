import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AdConversation } from "#/outside/AdConversation";
import { Analytics } from "#/outside/Analytics";
import { DeepLinkService } from "#/outside/DeepLinkService";
import { GlobalCounts } from "#/outside/GlobalCounts";
import { logger } from "#/outside/logger";
import type { ConversionService, LinkParams } from "#/platform/services/deepLinks";

const service = vi.hoisted(() => {
  process.env.EXPO_PUBLIC_DEEP_LINKS_KEY = "key-1";
  return {
    getFirstReferringParams: vi.fn<() => Promise<LinkParams | undefined>>(),
    setIdentity: vi.fn<(id: string) => void>(),
    logout: vi.fn<() => void>(),
    logRegistration: vi.fn<() => Promise<void>>(),
    logLevel: vi.fn<(level: string) => Promise<void>>(),
    logAchievement: vi.fn<(name: string) => Promise<void>>(),
    logViewedItem: vi.fn<(name: string) => Promise<void>>(),
  } satisfies ConversionService;
});
vi.mock("#/platform/services/deepLinks", () => ({
  conversionService: service,
  onLinkOpened: vi.fn<() => void>(),
}));

const trackEvent = vi.spyOn(Analytics, "trackEvent");
const report = vi.spyOn(logger, "error").mockImplementation(() => {});

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});

afterEach(() => vi.useRealTimers());

test.for<[answers: (LinkParams | undefined)[], delay: number, result: LinkParams | null, late: boolean]>([
  [[{ workOrderId: 1, token: "t" }], 1000, { workOrderId: 1, token: "t" }, false],
  [[{}, { workOrderId: 1 }], 10, { workOrderId: 1 }, false],
  [[{}, {}], 10, {}, false],
  [[undefined], 10, null, false],
  [[{ workOrderId: 1, token: "t" }], 3000, null, true],
])("attribution %o after %i ms", async ([answers, delay, result, isLate]) => {
  for (const answer of answers) {
    service.getFirstReferringParams.mockImplementationOnce(
      () => new Promise((resolve) => setTimeout(resolve, delay, answer)),
    );
  }
  const attribution = DeepLinkService.getAttributionParamsWithTimeout();
  await vi.runAllTimersAsync();

  expect(await attribution).toEqual(result);
  expect(report).toHaveBeenCalledTimes(isLate ? 1 : 0);
  expect(trackEvent).toHaveBeenCalledTimes(answers[0] ? 1 : 0);
  expect(JSON.stringify(trackEvent.mock.calls)).not.toContain("token");
});

test.for([
  { organizationsCreated: 1, reports: 1 },
  { organizationsCreated: 0, reports: 0 },
])(
  "the fifth work order of $organizationsCreated organizations",
  async ({ organizationsCreated, reports }) => {
    let counts = { organizationsCreated, workOrdersCreated: 0 };
    GlobalCounts.connect({
      read: async () => ({ ...counts }),
      write: async (changed) => {
        counts = changed;
      },
    });
    const creations = Array.from({ length: 6 }, () =>
      AdConversation.trackAdConversionWorkOrderCreation({ userId: 7 }),
    );
    await Promise.all(creations);

    expect(counts.workOrdersCreated).toBe(6);
    expect(service.setIdentity).toHaveBeenLastCalledWith("7");
    expect(service.logLevel).toHaveBeenCalledTimes(6);
    expect(service.logAchievement).toHaveBeenCalledTimes(reports);
  },
);
