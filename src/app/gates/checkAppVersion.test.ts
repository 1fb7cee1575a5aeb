import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { checkAppVersion } from "#/app/gates/checkAppVersion";
import { numericalBuildNumber as build } from "#/config/appVersion";
import { switchToEphemeralStorage } from "#/data/storage/backend";
import { setVersionInformation } from "#/data/storage/appValues";
import { getCurrentRootHandlerName, setLoaderRoot } from "#/layouts/roots";

const showAlert = vi.hoisted(() => vi.fn<(title: string, text: string) => void>());
vi.mock("#/platform/controls/showAlert", () => ({ showAlert }));

switchToEphemeralStorage();

const DAY = 24 * 60 * 60 * 1000;

beforeEach(async () => {
  vi.useFakeTimers();
  showAlert.mockClear();
  await setVersionInformation({});
  void setLoaderRoot();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Starts the app while the service publishes these limits; tells what it shows. */
async function start(limits: object | null, isInMaintenanceMode = false): Promise<string> {
  vi.stubGlobal("fetch", async () => (limits ? Response.json(limits) : Response.error()));
  showAlert.mockClear();
  void checkAppVersion({ isInMaintenanceMode });
  await vi.runAllTimersAsync();
  const text = showAlert.mock.calls[0]?.[1] ?? "";
  if (text) return /very old|old/.exec(text)?.[0] ?? text;
  return getCurrentRootHandlerName() === "UNSUPPORTED_VERSION" ? "locked" : "nothing";
}

test.for<[limits: object | null, shown: string, inMaintenance: string]>([
  [null, "nothing", "nothing"],
  [{}, "nothing", "nothing"],
  [{ deactivatedBeforeBuild: build, deprecatedBeforeBuild: build }, "nothing", "nothing"],
  [{ deprecatedBeforeBuild: build + 1, oldBeforeBuild: build + 2 }, "very old", "nothing"],
  [{ deprecatedBeforeBuild: build, oldBeforeBuild: build + 1 }, "old", "nothing"],
])("%o", async ([limits, shown, inMaintenance]) => {
  expect(await start(limits, true)).toBe(inMaintenance);
  void setLoaderRoot();
  expect(await start(limits)).toBe(shown);
});

test.for([
  { limits: { deprecatedBeforeBuild: build + 1 }, shown: "very old", days: 7 },
  { limits: { oldBeforeBuild: build + 1 }, shown: "old", days: 28 },
])("reminds of a $shown version every $days days", async ({ limits, shown, days }) => {
  expect(await start(limits)).toBe(shown);
  vi.setSystemTime(Date.now() + (days - 1) * DAY);
  expect(await start(limits)).toBe("nothing");
  vi.setSystemTime(Date.now() + 2 * DAY);
  expect(await start(limits)).toBe(shown);

  const lastShown = { lastDeprecationNoticeTimestamp: Date.now(), lastOldNoticeTimestamp: Date.now() };
  await setVersionInformation({
    ...lastShown,
    lastDeprecationNoticeBuildNumber: build - 1,
    lastOldNoticeBuildNumber: build - 1,
  });
  expect(await start(limits)).toBe(shown);
});

// The last test of the file: nothing leads out again.
test("locks out a version that is no longer supported, whatever is still under way", async () => {
  expect(await start({ deactivatedBeforeBuild: build + 1 }, true)).toBe("locked");
  void setLoaderRoot();
  expect(getCurrentRootHandlerName()).toBe("UNSUPPORTED_VERSION");
});
