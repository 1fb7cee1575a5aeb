import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";

/** The same function, but a failure is reported under the tag and yields nothing. */
export const makeSafe =
  <Arguments extends unknown[], Result>(tag: string, run: (...args: Arguments) => Result) =>
  (...args: Arguments): Result | undefined => {
    try {
      return run(...args);
    } catch (error) {
      logErrorAndGetMessage(error, tag);
      return undefined;
    }
  };

/** `makeSafe` for what takes time. `getContext` adds to the report what the arguments tell. */
export const makeSafePromise =
  <Arguments extends unknown[], Result>(
    tag: string,
    run: (...args: Arguments) => Promise<Result>,
    getContext?: (...args: Arguments) => Record<string, unknown>,
  ) =>
  async (...args: Arguments): Promise<Result | undefined> => {
    try {
      return await run(...args);
    } catch (error) {
      const context = getContext && makeSafe(`makeSafePromise::${tag}`, getContext)(...args);
      logErrorAndGetMessage(error, { ...context, from: tag });
      return undefined;
    }
  };
