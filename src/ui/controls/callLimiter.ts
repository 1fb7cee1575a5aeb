/** The function, run at most once in any `interval` milliseconds: the first call of a burst passes. */
export function callLimiter<Arguments extends unknown[]>(
  callback: (...args: Arguments) => void,
  interval: number,
): (...args: Arguments) => void {
  let lastCall = -Infinity;
  return (...args) => {
    const now = performance.now();
    if (now - lastCall < interval) return;
    lastCall = now;
    callback(...args);
  };
}
