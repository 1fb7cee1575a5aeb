import { doNothing, type Player } from "../Player";

type Callback = (...values: unknown[]) => unknown;

/** Timers, and React's scheduler, which is native on phones. */
export const timers: Player = (app) => {
  const { after, every, cancel, now } = app.clock;

  /** What was due while another app was in front: Android runs it only when the person comes back. */
  const late = new Map<number, () => void>();
  app.life.addEventListener("front", () => {
    for (const [id, run] of late) if (late.delete(id)) app.guard(run);
  });

  function start(wait: typeof after, delay: number, run: () => void): number {
    const id = wait(delay, () => (app.isInFront ? run() : void late.set(id, run)));
    return id;
  }

  function clear(id: number): void {
    late.delete(id);
    cancel(id);
  }

  function schedule(work: Callback, task = { id: 0 }) {
    task.id = after(0, () => {
      const rest = work(false);
      if (typeof rest === "function") schedule((isLate) => rest(isLate), task);
    });
    return task;
  }

  return {
    globals: {
      setTimeout: (run: Callback, delay = 0, ...values: unknown[]) =>
        start(after, delay, () => run(...values)),
      setInterval: (run: Callback, delay = 0, ...values: unknown[]) =>
        start(every, delay, () => run(...values)),
      requestAnimationFrame: (run: Callback) => start(after, 16, () => run(now())),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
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
