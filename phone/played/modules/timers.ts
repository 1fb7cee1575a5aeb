import { doNothing, type Player } from "../Player";

type Callback = (...values: unknown[]) => unknown;

/** Timers, and React's scheduler, which is native on phones. */
export const timers: Player = (app) => {
  const { after, every, cancel, now } = app.clock;

  function schedule(work: Callback, task = { id: 0 }) {
    task.id = after(0, () => {
      const rest = work(false);
      if (typeof rest === "function") schedule((isLate) => rest(isLate), task);
    });
    return task;
  }

  return {
    globals: {
      setTimeout: (run: Callback, delay = 0, ...values: unknown[]) => after(delay, () => run(...values)),
      setInterval: (run: Callback, delay = 0, ...values: unknown[]) => every(delay, () => run(...values)),
      requestAnimationFrame: (run: Callback) => after(16, () => run(now())),
      clearTimeout: cancel,
      clearInterval: cancel,
      cancelAnimationFrame: cancel,
      nativePerformanceNow: now,
      nativeRuntimeScheduler: {
        unstable_ImmediatePriority: 1,
        unstable_UserBlockingPriority: 2,
        unstable_NormalPriority: 3,
        unstable_LowPriority: 4,
        unstable_IdlePriority: 5,
        unstable_now: now,
        unstable_shouldYield: () => false,
        unstable_requestPaint: doNothing,
        unstable_getCurrentPriorityLevel: () => 3,
        unstable_scheduleCallback: (_priority: number, work: Callback) => schedule(work),
        unstable_cancelCallback: ({ id }: { id: number }) => cancel(id),
      },
    },
    modules: {
      NativeMicrotasksCxx: { queueMicrotask: (run: Callback) => queueMicrotask(() => app.guard(run)) },
      NativeIdleCallbacksCxx: {
        requestIdleCallback: (run: Callback) =>
          after(1, () => run({ didTimeout: false, timeRemaining: () => 50 })),
        cancelIdleCallback: cancel,
      },
    },
  };
};
