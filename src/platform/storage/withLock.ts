const lastInLine = new Map<string, Promise<unknown>>();

/**
 * Runs the work once all earlier work under this name has ended. The work must not take the same lock itself: it would
 * wait for its own end.
 */
export function withLock<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  const result = (lastInLine.get(name) ?? Promise.resolve()).then(work);
  const end = result.catch(() => {});
  lastInLine.set(name, end);
  void end.then(() => lastInLine.get(name) === end && lastInLine.delete(name));
  return result;
}
