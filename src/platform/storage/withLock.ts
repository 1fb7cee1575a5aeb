const lastInLine = new Map<string, Promise<unknown>>();

/**
 * Runs the work once all that asked for this name before it has ended; in a browser also what other tabs do. The
 * work must not ask for the same name again.
 */
export function withLock<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  if (globalThis.navigator?.locks) return navigator.locks.request(name, work);
  const result = (lastInLine.get(name) ?? Promise.resolve()).then(work);
  const end = result.catch(() => {});
  lastInLine.set(name, end);
  void end.then(() => lastInLine.get(name) === end && lastInLine.delete(name));
  return result;
}
