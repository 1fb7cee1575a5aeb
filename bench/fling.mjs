/** Runs in the page: flings its longest list from top to bottom. Resolves the time of the longest frame in ms. */
export async function fling(duration) {
  const list = Array.from(document.querySelectorAll("div"))
    .filter((element) => getComputedStyle(element).overflowY === "auto")
    .toSorted((a, b) => b.scrollHeight - a.scrollHeight)[0];
  const start = performance.now();
  let last = start;
  let worst = 0;
  while (last - start < duration) {
    const now = await new Promise(requestAnimationFrame);
    worst = Math.max(worst, now - last);
    last = now;
    const left = 1 - Math.min(1, (now - start) / duration);
    list.scrollTop = (list.scrollHeight - list.clientHeight) * (1 - left ** 3);
  }
  return worst;
}
