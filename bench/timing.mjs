// What the measurements of screens have alike.

export async function slowDown(tab) {
  const session = await tab.context().newCDPSession(tab);
  await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
}

/** Resolves the milliseconds from the event to the frame in which the page shows the text, as the page counts. */
export async function time(tab, eventName, act, text = "") {
  await tab.evaluate(
    ([eventName, text]) => {
      // A covered screen may hold the same text.
      function isThere() {
        if (!text) return true;
        // A work order's number may have its machine behind it: "#7 (Pump 3)".
        const matches = document.evaluate(`//*[.="${text}" or starts-with(., "${text} (")]`, document);
        for (let match; (match = matches.iterateNext());) if (match.checkVisibility()) return true;
        return false;
      }
      globalThis.timed = new Promise((resolve, reject) => {
        setTimeout(() => reject(new Error(`No ${eventName}, or no "${text}" after it.`)), 60_000);
        const afterPaint = new MessageChannel();
        const wait = () => requestAnimationFrame(() => afterPaint.port2.postMessage(0));
        let start = 0;
        afterPaint.port1.addEventListener("message", () =>
          isThere() ? resolve(performance.now() - start) : wait(),
        );
        afterPaint.port1.start();
        const begin = ({ timeStamp }) => {
          start = timeStamp;
          wait();
        };
        addEventListener(eventName, begin, { capture: true, once: true });
      });
    },
    [eventName, text],
  );
  await act();
  return tab.evaluate(() => globalThis.timed);
}

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
