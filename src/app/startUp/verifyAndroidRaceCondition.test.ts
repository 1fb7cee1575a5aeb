import { beforeEach, expect, test, vi } from "vitest";
import { verifyAndroidRaceCondition } from "#/app/startUp/verifyAndroidRaceCondition";
import { getBackend, switchToEphemeralStorage } from "#/data/storage/backend";
import { setAuthToken } from "#/data/storage/sessionValues";
import { logger } from "#/outside/logger";

const report = vi.spyOn(logger, "error").mockReturnValue();

beforeEach(() => {
  report.mockClear();
  vi.useFakeTimers();
  switchToEphemeralStorage();
});

async function watch(afterOneSecond: () => Promise<void>): Promise<void> {
  const watching = verifyAndroidRaceCondition(Promise.resolve(null), null);
  await vi.advanceTimersByTimeAsync(1100);
  await afterOneSecond();
  await vi.advanceTimersByTimeAsync(5000);
  await watching;
}

test("reports a token that turns up late, but not that of a new sign-in", async () => {
  await watch(() => getBackend().secrets.setItem("authToken", "late"));
  expect(report).toHaveBeenCalledExactlyOnceWith(
    "Android Rehydration Token Race Bug",
    expect.objectContaining({ nonNullDelays: [1500, 2000, 2500, 3000, 3500, 4000, 4500] }),
  );

  report.mockClear();
  switchToEphemeralStorage();
  await watch(() => setAuthToken("new"));
  expect(report).not.toHaveBeenCalled();
});
