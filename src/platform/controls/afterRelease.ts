/** For what a field does when it loses the focus. On devices no press takes it. */
export const afterRelease = (work: () => void): void => work();
