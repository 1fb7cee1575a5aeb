import { useRef, useState } from "react";

/** One thing at a time: while a submission runs, a second tap does nothing. */
export function useSubmission() {
  const [submitting, setSubmitting] = useState(false);
  // The state is too late for a tap that comes before the next frame.
  const isRunning = useRef(false);

  async function submit(action: () => Promise<void>): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setSubmitting(true);
    await action().finally(() => {
      isRunning.current = false;
      setSubmitting(false);
    });
  }
  return { submitting, submit };
}
