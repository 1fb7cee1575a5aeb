/** A page has none. */
export const hideSplashScreen = (): void => {};
