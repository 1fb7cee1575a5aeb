import { storedJson } from "#/data/storage/storedJson";
import type { Stopwatch } from "#/data/store/stopwatch";

/** "SENT": the service may have its time. "LOGGED": it has, or the time waits on the device. */
type Fate = "SENT" | "LOGGED";

const REMEMBERED = 50;

/** Beside the store: each tab of a browser has a store of its own, and with it its own copy of a stopwatch. */
const fates = storedJson<Record<string, { fate: Fate; startedAt: number }>>("stopwatchFates");

const getKey = ({ workOrderTimeForm, startTime }: Stopwatch) =>
  `${workOrderTimeForm.workOrderId}:${startTime}`;

export async function getFate(stopwatch: Stopwatch): Promise<Fate | undefined> {
  const noted = (await fates.get())?.[getKey(stopwatch)];
  // A restart or a sign-out can bring a logged one back. Continued since, it holds more than was logged.
  return noted && stopwatch.startedAt > noted.startedAt ? "SENT" : noted?.fate;
}

export async function setFate(stopwatch: Stopwatch, fate: Fate): Promise<void> {
  const latest = Object.entries((await fates.get()) ?? {}).slice(-REMEMBERED);
  const { startedAt } = stopwatch;
  await fates.set({ ...Object.fromEntries(latest), [getKey(stopwatch)]: { fate, startedAt } });
}
