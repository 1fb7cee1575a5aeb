import { createElement, lazy, Suspense, useState } from "react";
import { provideAnonymousScreenGlobals } from "#/app/screens/provideAnonymousScreenGlobals";
import { ScreenPlaceholder } from "#/app/screens/ScreenPlaceholder";
import { loadCode } from "#/platform/loadCode";
import type { ComponentProps, ScreenComponent } from "#/platform/navigation/types";

type Load<Props> = () => Promise<ScreenComponent<Props>>;

export interface Registration<Props> {
  /** Makes the component that the navigation layer shows under the name, if there is one. */
  make: (name: string) => ScreenComponent<Props> | undefined;
  /** Fetches its code before anybody opens it. */
  preload: () => Promise<unknown>;
}

/** A component whose code is fetched when it is first shown, and there at once from then on. */
function loadWhenShown<Props extends object>(name: string, load: Load<Props>): ScreenComponent<Props> {
  let loaded: ScreenComponent<Props> | undefined;
  const Loading = lazy(async () => {
    loaded = await loadCode(load);
    return { default: loaded };
  });
  function Screen(props: Props & ComponentProps) {
    // For as long as it is shown it must stay one component: another would lose its state.
    const [component] = useState(() => loaded ?? Loading);
    return createElement(Suspense, { fallback: null }, createElement(component, props));
  }
  return Object.assign(Screen, { displayName: name });
}

const makePlaceholder = (name: string): ScreenComponent =>
  Object.assign(() => createElement(ScreenPlaceholder, { name }), { displayName: name });

type Wrap = <Props extends object>(component: ScreenComponent<Props>) => ScreenComponent<Props>;

const makeRegistration =
  (wrap: Wrap) =>
  <Props extends object>(load?: Load<Props>): Registration<Props> => ({
    make: (name) => wrap(load ? loadWhenShown(name, load) : makePlaceholder(name)),
    preload: async () => load?.(),
  });

const loadGlobals = () => import("#/app/screens/provideScreenGlobals");

type Globals = Awaited<ReturnType<typeof loadGlobals>>;

/** What surrounds the screens of signed-in people comes with the first of them. */
const makeSignedInRegistration =
  (wrap: (globals: Globals) => Wrap) =>
  <Props extends object>(load?: Load<Props>): Registration<Props> => ({
    make(name) {
      const component = load ? loadWhenShown(name, load) : makePlaceholder(name);
      return loadWhenShown(name, async () => wrap(await loadGlobals())(component));
    },
    preload: () => Promise.all([loadGlobals(), load?.()]),
  });

export const screen = makeSignedInRegistration(({ provideScreenGlobals }) => provideScreenGlobals);

export const quietScreen = makeSignedInRegistration(
  ({ provideScreenGlobals }) =>
    (component) =>
      provideScreenGlobals(component, { showToasts: false }),
);

/** The root of a tab whose badge it keeps up to date: it puts `FreezeWhileCovered` around its own view. */
export const liveScreen = makeSignedInRegistration(
  ({ provideScreenGlobals }) =>
    (component) =>
      provideScreenGlobals(component, { staysLive: true }),
);

/** Stands in a top bar; while it isn't built, the bar shows its title's text. */
export const titleComponent = <Props extends object>(load?: Load<Props>): Registration<Props> => {
  const registration = quietScreen(load);
  return load ? registration : { ...registration, make: () => undefined };
};

export const overlay = makeSignedInRegistration(
  ({ provideOverlayScreenGlobals }) => provideOverlayScreenGlobals,
);
export const anonymous = makeRegistration(provideAnonymousScreenGlobals);
export const anonymousOverlay = makeRegistration(provideAnonymousScreenGlobals);
export const bare = makeRegistration((component) => component);
