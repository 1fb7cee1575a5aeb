import { makeSafe } from "#/data/errors/makeSafe";
import { addAppStateListener } from "#/platform/device/appState";

/**
 * Keeps a subscription running while the app is in the foreground. `start` subscribes and gives the function that
 * stops it; so does this function, for good.
 */
export function makeSubscription<Arguments extends unknown[]>(
  name: string,
  start: (...args: Arguments) => () => void,
  ...args: Arguments
): () => void {
  let stop: (() => void) | undefined = start(...args);

  const pause = makeSafe(`onDisconnect:${name}`, () => {
    const running = stop;
    stop = undefined;
    running?.();
  });
  const resume = makeSafe(`onReconnect:${name}`, () => {
    stop ??= start(...args);
  });

  const removeListener = addAppStateListener(resume, pause);
  return () => {
    removeListener();
    pause();
  };
}
