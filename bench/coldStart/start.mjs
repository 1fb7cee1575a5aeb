import { setTimeout as pause } from "node:timers/promises";

/** Runs in the page: notes when the frame is drawn in which `isShown` first holds. */
function watchFor(isShown) {
  globalThis.shown = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error(`Never true: ${isShown}`)), 30_000);
    const observer = new MutationObserver(() => {
      if (!document.body || !isShown()) return;
      observer.disconnect();
      // The first task after the frame: a timer would also wait for whatever the page does next.
      requestAnimationFrame(() =>
        scheduler.postTask(() => resolve(performance.now()), { priority: "user-blocking" }),
      );
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });
}

async function readFigures() {
  const time = await globalThis.shown;
  const bytes = [...performance.getEntriesByType("navigation"), ...performance.getEntriesByType("resource")]
    .filter(({ startTime }) => startTime < time)
    .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
  return { time, bytes };
}

/**
 * Opens the address in the page, on a processor slowed down 4 times, and closes the page. Resolves the milliseconds
 * until `isShown`, which runs in the page, and the bytes fetched until then.
 */
export async function start({ send, close }, { url, isShown, patience = 1000 }) {
  await send("Page.enable");
  await send("Emulation.setDeviceMetricsOverride", {
    width: 412,
    height: 915,
    deviceScaleFactor: 1,
    mobile: false,
  });
  await send("Page.addScriptToEvaluateOnNewDocument", { source: `(${watchFor})(${isShown})` });
  // Until the browser has cleared the last page away.
  await pause(400);
  await send("Emulation.setCPUThrottlingRate", { rate: 4 });
  await send("Page.navigate", { url });
  // A question to the page would slow its start.
  await pause(patience);
  const { result, exceptionDetails } = await send("Runtime.evaluate", {
    expression: `(${readFigures})()`,
    awaitPromise: true,
    returnByValue: true,
  });
  await close();
  if (exceptionDetails) throw new Error(result.description);
  return result.value;
}

export const showsEmptyScreen = () => document.body.textContent.includes("Empty on");
