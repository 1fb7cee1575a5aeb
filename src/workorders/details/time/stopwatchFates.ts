import { storedJson } from "#/data/storage/storedJson";
import type { Stopwatch } from "#/data/store/stopwatch";

/** "SENT": the service may have its time. "LOGGED": it has, or the time waits on the device. */
type Fate = "SENT" | "LOGGED";

const REMEMBERED = 50;

/** Beside the store: each tab of a browser has a store of its own, and with it its own copy of a stopwatch. */
const fates = storedJson<Record<string, Fate>>("stopwatchFates");

const getKey = ({ workOrderTimeForm, startTime }: Stopwatch) =>
  `${workOrderTimeForm.workOrderId}:${startTime}`;

export const getFate = async (stopwatch: Stopwatch): Promise<Fate | undefined> =>
  (await fates.get())?.[getKey(stopwatch)];

export async function setFate(stopwatch: Stopwatch, fate: Fate): Promise<void> {
  const latest = Object.entries((await fates.get()) ?? {}).slice(-REMEMBERED);
  await fates.set({ ...Object.fromEntries(latest), [getKey(stopwatch)]: fate });
}
