import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

interface RejectionTracker {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }) => void;
}

declare const ErrorUtils: {
  getGlobalHandler: () => (error: unknown, isFatal?: boolean) => void;
  setGlobalHandler: (handler: (error: unknown, isFatal?: boolean) => void) => void;
};
declare const HermesInternal: RejectionTracker | undefined;

/** In milliseconds. The system's own handling ends the app, and waits this long for the report to leave. */
const REPORT_TIMEOUT = 2000;

/** Hands over every error and rejected promise that nobody caught. The report resolves when it has left the app. */
export function onUncaughtError(report: (error: unknown) => Promise<void>): void {
  const handleBySystem = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    void Promise.race([report(error), timeoutPromise(REPORT_TIMEOUT)]).finally(() =>
      handleBySystem(error, isFatal),
    );
  });
  // In development the system shows rejections itself.
  if (__DEV__ || typeof HermesInternal === "undefined") return;
  HermesInternal.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => void report(reason),
  });
}
