import { useEffect, useState } from "react";

/** Seconds before the code can be sent again. */
const WAIT = 30;
/** Seconds before the countdown appears: most codes have arrived by then. */
const DELAY = 10;

/** Seconds until the code can be sent again; null until the countdown appears. */
export function useResendCountdown() {
  const [secondsLeft, setSecondsLeft] = useState<number | null>(null);

  useEffect(() => {
    if (secondsLeft === 0) return undefined;
    const start = Date.now();
    const [left, step] = secondsLeft === null ? [DELAY + WAIT, DELAY] : [secondsLeft, 1];
    const timer = setTimeout(() => {
      // Android runs no timers while people look for the code in another app.
      const passed = Math.max(step, Math.floor((Date.now() - start) / 1000));
      setSecondsLeft(Math.max(0, left - passed));
    }, 1000 * step);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  return { secondsLeft, restart: () => setSecondsLeft(WAIT) };
}

export type ResendCountdown = ReturnType<typeof useResendCountdown>;
