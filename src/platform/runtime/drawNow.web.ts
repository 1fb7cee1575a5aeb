/** Browsers draw between two events by themselves. */
export const drawNow = (): void => {};
