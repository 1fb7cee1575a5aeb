import type { FIRST_SCREEN } from "#/app/screens/registerScreens";
import {
  provideOverlayScreenGlobals,
  provideScreenGlobals,
  provideTitleGlobals,
} from "#/app/screens/provideScreenGlobals";
import { provideAnonymousScreenGlobals } from "#/app/screens/provideAnonymousScreenGlobals";
import { makeRegistration, type Registration } from "#/app/screens/registration";
import type { ScreenName, ScreenProps } from "#/layouts/screens";

export const screen = makeRegistration(provideScreenGlobals);

/** A part of another screen, without toasts: both would show the same one. */
export const quietScreen = makeRegistration((component) =>
  provideScreenGlobals(component, { showToasts: false }),
);

/** The root of a tab whose badge it keeps up to date: it puts `FreezeWithSettings` around its own view. */
export const liveScreen = makeRegistration((component) =>
  provideScreenGlobals(component, { staysLive: true }),
);

/** Stands in a top bar. */
export const titleComponent = makeRegistration(provideTitleGlobals, { vanishes: true });

export const overlay = makeRegistration(provideOverlayScreenGlobals, { vanishes: true });

/** Shown while nobody is signed in, or while it isn't known who. */
export const anonymous = makeRegistration(provideAnonymousScreenGlobals);

export const bare = makeRegistration((component) => component);

export type Screens = {
  [Name in Exclude<ScreenName, typeof FIRST_SCREEN>]: Registration<ScreenProps[Name]>;
};
