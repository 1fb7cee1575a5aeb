/** Longest wait, in milliseconds: a window in the background draws nothing. */
const PATIENCE = 500;

/** Resolves when what was rendered last is in sight. */
export const waitForFrame = (): Promise<void> =>
  new Promise((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, PATIENCE);
  });
