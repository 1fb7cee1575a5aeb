import { logger } from "#/outside/logger";

/**
 * Runs a call to an outside service, which nobody waits for: a failure is reported under the tag and yields nothing.
 */
export async function safely<Result>(
  tag: string,
  run: () => Result | Promise<Result>,
): Promise<Result | undefined> {
  try {
    return await run();
  } catch (error) {
    logger.error(error, { from: tag });
    return undefined;
  }
}
