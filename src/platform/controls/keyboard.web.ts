import type { MouseEvent } from "react";

// Otherwise the page keeps its height, and sheets and forms lie behind the keyboard.
document
  .querySelector("meta[name=viewport]")
  ?.setAttribute("content", "width=device-width, initial-scale=1, interactive-widget=resizes-content");

/** In points: lower than any on-screen keyboard, higher than the browser's own bars. */
const LEAST_KEYBOARD_HEIGHT = 120;

/** The browser tells only that the visible part of the page has changed: a keyboard gives back much height at once. */
export function onKeyboardHidden(listener: () => void): () => void {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let { width, height } = viewport;
  const compare = () => {
    const hasGrown = viewport.width === width && viewport.height - height >= LEAST_KEYBOARD_HEIGHT;
    ({ width, height } = viewport);
    if (hasGrown) listener();
  };
  viewport.addEventListener("resize", compare);
  return () => viewport.removeEventListener("resize", compare);
}

export function getFocusedField(): HTMLElement | null {
  const { activeElement } = document;
  return activeElement instanceof HTMLElement && activeElement.matches("input, textarea")
    ? activeElement
    : null;
}

/** Only a text opens one. Whoever has pressed a button stays on it. */
export const hideKeyboard = (): void => getFocusedField()?.blur();

/** In a browser all scrolling counts as a drag, also when the page itself scrolls to keep a growing input in sight. */
export const keyboardDismissMode = "none";

/**
 * A browser takes the focus from the input as soon as a button is pressed down. The keyboard closes, the page moves,
 * and the finger is lifted beside the button.
 */
export const keepsKeyboard: object = {
  onMouseDown(event: MouseEvent) {
    if (event.target instanceof Element && !event.target.closest("input, textarea")) event.preventDefault();
  },
};
