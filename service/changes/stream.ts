/*
 * Turns a log that calls its listeners into an iterator that can be awaited. Listening starts with
 * the call to stream, not with the first next, so events in between wait in a queue.
 */
import type { Change, ChangeLog } from "../data/ChangeLog";

/** What the changes from now on mean to one subscriber, until they leave. */
export function stream<Event>(
  log: ChangeLog,
  toEvents: (change: Change) => readonly Event[],
): AsyncIterableIterator<Event> {
  const waiting: Event[] = [];
  const subscriber: { isGone: boolean; wake: (() => void) | null } = { isGone: false, wake: null };
  const notify = () => {
    subscriber.wake?.();
    subscriber.wake = null;
  };
  const leave = log.listen((change) => {
    waiting.push(...toEvents(change));
    if (waiting.length > 0) notify();
  });
  const over = { value: undefined, done: true } as const;
  return {
    [Symbol.asyncIterator]() {
      return this;
    },
    async next() {
      // Waking up may also mean that the subscriber left, so both conditions are checked again.
      while (waiting.length === 0 && !subscriber.isGone) {
        await new Promise<void>((resolve) => {
          subscriber.wake = resolve;
        });
      }
      const event = waiting.shift();
      return event === undefined ? over : { value: event, done: false };
    },
    // A next that is still waiting has to be woken here, or it would never settle.
    async return() {
      subscriber.isGone = true;
      waiting.length = 0;
      leave();
      notify();
      return over;
    },
  };
}
