/** Lets the first call through, and ignores all others in the `interval` milliseconds after it. */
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
