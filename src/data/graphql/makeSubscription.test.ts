/*
 * Drives `makeSubscription` through a fake `AppState`: `become` sets the state and calls the
 * listeners, and the ids in `running` show which start is still alive.
 */
import { afterEach, expect, test, vi } from "vitest";
import { makeSubscription } from "#/data/graphql/makeSubscription";

/**
 * `vi.mock` is hoisted above the imports, so what its factory uses must be hoisted too.
 */
const { listeners, appState } = vi.hoisted(() => ({
  listeners: new Set<(state: string) => void>(),
  appState: { current: "active" },
}));
vi.mock("react-native", () => ({
  AppState: {
    get currentState() {
      return appState.current;
    },
    addEventListener: (_event: string, listener: (state: string) => void) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  },
}));

function become(state: string) {
  appState.current = state;
  for (const listener of listeners) listener(state);
}
afterEach(() => become("active"));

test("a subscription pauses while the app is in the background, and doesn't resume once it was stopped", () => {
  const running = new Set<number>();
  let started = 0;
  const start = vi.fn<(threadId: number) => () => void>(() => {
    // A new id for each start: {2} after the return proves a second start, not a first one left
    // running.
    const id = (started += 1);
    running.add(id);
    return () => void running.delete(id);
  });
  const stop = makeSubscription("messages", start, 7);
  expect(running).toEqual(new Set([1]));

  become("inactive");
  become("background");
  expect(running.size).toBe(0);
  become("active");
  expect(running).toEqual(new Set([2]));
  expect(start).toHaveBeenLastCalledWith(7);

  // Stopped while paused, with nothing running: a listener left behind would start id 3 at the
  // next "active".
  become("background");
  stop();
  become("active");
  expect(running.size).toBe(0);
});
