import { makeListeners } from "#/platform/runtime/makeListeners";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

const LONGEST_PAUSE = 8000;

const missing = makeListeners();

export const beginAnewWithoutCode = (isAwaited: () => boolean): (() => void) =>
  missing.add(() => isAwaited() && location.reload());

const canBeginAnew = (): Promise<boolean> =>
  fetch(location.href, { cache: "no-store" }).then(
    ({ ok }) => ok,
    () => false,
  );

/** Fetches a part of the program that comes only when it is needed. It tries until that succeeds. */
export async function loadCode<Code>(load: () => Promise<Code>): Promise<Code> {
  for (let pause = 500; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      console.warn(error);
      // After a release the file is gone, and many browsers never ask again for one that has failed once.
      if (pause === LONGEST_PAUSE && (await canBeginAnew())) missing.call();
      await timeoutPromise(pause);
    }
  }
}
