import { getAuthToken, hasSignedInSinceStart } from "#/data/storage/sessionValues";
import { logger } from "#/outside/logger";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

function describe(token: string | null): string {
  if (token) return "token";
  return token === "" ? "empty" : "none";
}

const REPORT = "Android Rehydration Token Race Bug";

/**
 * Some Android devices answered the first read of the token with nothing although there was one. This tells how
 * often that happens and after how long the token turns up; it changes neither the session nor the root.
 */
export async function verifyAndroidRaceCondition(
  initialRead: Promise<string | null>,
  latestToken: string | null,
): Promise<void> {
  try {
    const initialToken = await initialRead;
    if (initialToken && latestToken) return;
    if (initialToken !== latestToken) {
      logger.error(REPORT, {
        from: "verifyAndroidRaceCondition:1",
        // The name under which the reports have always been searched.
        lastestTokenType: describe(latestToken),
        lastestTokenExists: !!latestToken,
        initialTokenType: describe(initialToken),
        initialTokenExists: !!initialToken,
      });
      return;
    }
    const delays = Array.from({ length: 10 }, (_, index) => index * 500);
    const reads = await Promise.all(
      delays.map(async (delay) => {
        await timeoutPromise(delay);
        const token = await getAuthToken();
        // A token of this run's own sign-in didn't turn up late.
        return { delay, isLate: token !== null && !hasSignedInSinceStart() };
      }),
    );
    const nonNullDelays = reads.filter(({ isLate }) => isLate).map(({ delay }) => delay);
    if (nonNullDelays.length > 0)
      logger.error(REPORT, { from: "verifyAndroidRaceCondition:2", nonNullDelays });
  } catch (error) {
    logger.error(error, { from: "verifyAndroidRaceCondition:err" });
  }
}
