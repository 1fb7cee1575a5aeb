import { isSecondTap, type PressEvent } from "#/platform/controls/doubleTap";

let lastPressed: unknown;

/**
 * Whether the press was meant for this control. The second half of a double tap isn't, if another control has come
 * under the finger in between. Where buttons or rows replace each other, a `key` of its own tells them apart.
 */
export function countsAsPress(event: PressEvent, control: unknown): boolean {
  if (isSecondTap(event) && control !== lastPressed) return false;
  lastPressed = control;
  return true;
}
