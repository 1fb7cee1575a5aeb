/** Calls back when another tab of the browser has changed a stored value. Phones have none. */
export const onChangedInOtherTab = (
  _key: string,
  _listener: (before: string | null, now: string | null) => void,
): void => {};

/** Begins this tab anew: all that it holds in memory is gone. */
export const restartTab = (): void => {};
