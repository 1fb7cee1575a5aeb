import { callSoon } from "#/platform/device/callSoon";

/** Longest wait, in milliseconds: a window in the background draws nothing. */
const PATIENCE = 500;

/** In milliseconds, for phones and browsers that can't tell when they are idle: by then they have drawn. */
const AFTER_FRAME = 50;

/** Resolves when what was rendered last is in sight and nothing else is under way, or once the app is put away. */
export const waitForFrame = (): Promise<void> =>
  new Promise((resolve) => {
    requestAnimationFrame(() => {
      if (typeof requestIdleCallback === "function") requestIdleCallback(() => resolve());
      else setTimeout(resolve, AFTER_FRAME);
    });
    callSoon(resolve, PATIENCE);
  });
