let isPressed = false;
addEventListener("mousedown", () => void (isPressed = true), true);
addEventListener("mouseup", () => void (isPressed = false), true);

/**
 * A browser takes the focus from a field as soon as something else is pressed. If the page moved before the finger is
 * lifted, the press would miss.
 */
export function afterRelease(work: () => void): void {
  if (isPressed) addEventListener("mouseup", work, { once: true, capture: true });
  else work();
}
