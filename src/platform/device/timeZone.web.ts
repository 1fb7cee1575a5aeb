/** Browsers do so by themselves. */
export function followTimeZone(): void {}
