/** Resolves once the app may use what it has stored. Phones open an app only once. */
export const onlyTab: Promise<void> = Promise.resolve();

/** Calls back if the app is open in another tab of the browser: this one then waits until that one is closed. */
export const onOtherTab = (_listener: () => void): void => {};
