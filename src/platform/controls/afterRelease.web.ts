/** What waits for the end of a press; absent while nothing is pressed. */
let waiting: (() => void)[] | undefined;
addEventListener("mousedown", () => void (waiting ??= []), true);

function release(): void {
  const works = waiting ?? [];
  waiting = undefined;
  for (const work of works) work();
}
// After the other two, no `mouseup` may come.
for (const end of ["mouseup", "dragstart", "contextmenu"]) addEventListener(end, release, true);

/**
 * A browser takes the focus from a field as soon as something else is pressed. If the page moved before the finger is
 * lifted, the press would miss.
 */
export function afterRelease(work: () => void): void {
  if (waiting) waiting.push(work);
  else work();
}
