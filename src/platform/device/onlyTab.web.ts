import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

// All tabs of a browser share what the app has stored, and would write over each other's drafts, timers and waiting
// messages. So the app runs in one of them only.

const NAME = "onlyTab";

/** A page that is loaded anew may still find its own earlier lock. In milliseconds. */
const PATIENCE = 500;

const forever = new Promise<never>(() => {});

const take = (): Promise<boolean> =>
  new Promise((resolve) => {
    void navigator.locks.request(NAME, { ifAvailable: true }, (lock) => {
      resolve(lock !== null);
      return lock && forever;
    });
  });

let tell = () => {};
export const onOtherTab = (listener: () => void): void => void (tell = listener);

async function waitForOtherTabs(): Promise<void> {
  // A page that came over plain HTTP has no locks.
  if (!navigator.locks || (await take())) return;
  await timeoutPromise(PATIENCE);
  if (await take()) return;
  tell();
  // Anew, since what this page has read until now is out of date by then.
  await navigator.locks.request(NAME, () => location.reload());
  await forever;
}

export const onlyTab: Promise<void> = waitForOtherTabs();
