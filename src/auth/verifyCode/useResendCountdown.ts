import { useEffect, useState } from "react";

/** Seconds before the code can be sent again. */
const WAIT = 30;
/** Milliseconds before the countdown appears: most codes have arrived by then. */
const DELAY = 10_000;

/** Seconds until the code can be sent again; null until the countdown appears. */
export function useResendCountdown() {
  const [secondsLeft, setSecondsLeft] = useState<number | null>(null);

  useEffect(() => {
    if (secondsLeft === 0) return undefined;
    const timer = setTimeout(
      () => setSecondsLeft(secondsLeft === null ? WAIT : secondsLeft - 1),
      secondsLeft === null ? DELAY : 1000,
    );
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  return { secondsLeft, restart: () => setSecondsLeft(WAIT) };
}

export type ResendCountdown = ReturnType<typeof useResendCountdown>;
