// All tabs of a browser share what the app has stored, and would write over each other's drafts, timers and waiting
// messages. So the app runs in one of them only.

const NAME = "onlyTab";

/** Some browsers keep a page that was left, or even loaded anew, and its locks with it: no tab could run the app then. */
const untilLeft = new Promise<void>((resolve) => addEventListener("pagehide", () => resolve()));
addEventListener("pageshow", ({ persisted }) => persisted && location.reload());

const take = (): Promise<boolean> =>
  new Promise((resolve) => {
    void navigator.locks.request(NAME, { ifAvailable: true }, (lock) => {
      resolve(lock !== null);
      return lock && untilLeft;
    });
  });

let tell = () => {};
export const onOtherTab = (listener: () => void): void => void (tell = listener);

async function waitForOtherTabs(): Promise<void> {
  // A page that came over plain HTTP has no locks.
  if (!navigator.locks || (await take())) return;
  tell();
  await navigator.locks.request(NAME, () => {});
  // While the person looks elsewhere, it may only be that the other tab is loaded anew.
  if (document.visibilityState === "hidden")
    await new Promise((resolve) => addEventListener("visibilitychange", resolve, { once: true }));
  // Anew, since what this page has read until now is out of date.
  location.reload();
  await new Promise(() => {});
}

export const onlyTab: Promise<void> = waitForOtherTabs();
