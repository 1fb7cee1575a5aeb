import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

const LONGEST_PAUSE = 8000;

/** Each tells whether the person waits for code. Until the first screen is there, they do. */
const waits = new Set([() => !document.querySelector("main")]);

export function beginAnewWithoutCode(isAwaited: () => boolean): () => void {
  waits.add(isAwaited);
  return () => void waits.delete(isAwaited);
}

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
      if (pause > 1000 && (await canBeginAnew()) && [...waits].some((isAwaited) => isAwaited()))
        location.reload();
      await timeoutPromise(pause);
    }
  }
}
