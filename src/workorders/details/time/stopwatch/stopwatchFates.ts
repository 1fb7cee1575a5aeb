import { storedJson } from "#/data/storage/storedJson";
import type { Stopwatch } from "#/data/store/stopwatch";

/** "SENT": the service may have the time already. "LOGGED": it has, or the time waits on the device to be sent. */
type Fate = "SENT" | "LOGGED";

const REMEMBERED = 50;

/** Not in the store: each tab of a browser has a store of its own, and in it its own copy of a stopwatch. */
const fates = storedJson<Record<string, { fate: Fate; startedAt: number }>>("stopwatchFates");

const getKey = ({ workOrderTimeForm, startTime }: Stopwatch) =>
  `${workOrderTimeForm.workOrderId}:${startTime}`;

export async function getFate(stopwatch: Stopwatch): Promise<Fate | undefined> {
  const noted = (await fates.get())?.[getKey(stopwatch)];
  // A restart or a sign-out can bring a logged stopwatch back. If it was resumed since, not all of its time is logged.
  return noted && stopwatch.startedAt > noted.startedAt ? "SENT" : noted?.fate;
}

export async function setFate(stopwatch: Stopwatch, fate: Fate): Promise<void> {
  const latest = Object.entries((await fates.get()) ?? {}).slice(-REMEMBERED);
  const { startedAt } = stopwatch;
  await fates.set({ ...Object.fromEntries(latest), [getKey(stopwatch)]: { fate, startedAt } });
}
