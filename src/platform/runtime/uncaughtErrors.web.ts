/** Hands over every error and rejected promise that nobody caught. */
export function onUncaughtError(report: (error: unknown) => Promise<void>): void {
  addEventListener("error", ({ error, message }) => void report(error ?? message));
  addEventListener("unhandledrejection", ({ reason }) => void report(reason));
}
