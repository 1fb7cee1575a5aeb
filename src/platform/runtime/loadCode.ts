import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

const LONGEST_PAUSE = 8000;

/** Fetches a part of the program that comes only when it is needed. It tries until that succeeds. */
export async function loadCode<Code>(load: () => Promise<Code>): Promise<Code> {
  for (let pause = 500; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      console.warn(error);
      await timeoutPromise(pause);
    }
  }
}
