/** What is to be done once the task at hand is over. React draws there. */
const waiting = new Set<() => void>();

const { queueMicrotask: queue } = globalThis;

globalThis.queueMicrotask = (work) => {
  const run = () => {
    if (waiting.delete(run)) work();
  };
  waiting.add(run);
  queue(run);
};

/** Draws what has changed within the task at hand. */
export function drawNow(): void {
  for (const run of waiting) run();
}
