import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

const LONGEST_PAUSE = 8000;

/** Until the first screen is there, the person waits for all code. */
const isStarting = () => !document.querySelector("main");

const canBeginAnew = (): Promise<boolean> =>
  fetch(location.href, { cache: "no-store" }).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * Fetches a part of the program that comes only when it is needed. It tries until that succeeds, and begins anew if the
 * person waits for just this part.
 */
export async function loadCode<Code>(load: () => Promise<Code>, isAwaited = isStarting): Promise<Code> {
  for (let pause = 500; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      console.warn(error);
      // After a release the file is gone, and many browsers never ask again for one that has failed once.
      if (pause > 1000 && (await canBeginAnew()) && isAwaited()) location.reload();
      await timeoutPromise(pause);
    }
  }
}
