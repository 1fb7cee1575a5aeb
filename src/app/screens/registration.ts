import { createElement, lazy, Suspense } from "react";
import {
  provideAnonymousScreenGlobals,
  provideOverlayScreenGlobals,
  provideScreenGlobals,
} from "#/app/screens/provideScreenGlobals";
import { ScreenPlaceholder } from "#/app/screens/ScreenPlaceholder";
import type { ComponentProps, ScreenComponent } from "#/platform/navigation/types";

/** Makes the component that the navigation layer shows under the name, if there is one. */
export type Registration<Props> = (name: string) => ScreenComponent<Props> | undefined;

type Wrap = <Props extends object>(component: ScreenComponent<Props>) => ScreenComponent<Props>;

const makeRegistration =
  (wrap: Wrap) =>
  <Props extends object>(load?: () => Promise<ScreenComponent<Props>>): Registration<Props> =>
  (name) =>
    wrap(load ? loadWhenOpened(name, load) : makePlaceholder(name));

function loadWhenOpened<Props extends object>(name: string, load: () => Promise<ScreenComponent<Props>>) {
  const Loaded = lazy(async () => ({ default: await load() }));
  const Screen = (props: Props & ComponentProps) =>
    createElement(Suspense, { fallback: null }, createElement(Loaded, props));
  return Object.assign(Screen, { displayName: name });
}

const makePlaceholder = (name: string): ScreenComponent =>
  Object.assign(() => createElement(ScreenPlaceholder, { name }), { displayName: name });

export const screen = makeRegistration(provideScreenGlobals);
export const quietScreen = makeRegistration((component) =>
  provideScreenGlobals(component, { showToasts: false }),
);
/** The root of a tab whose badge it keeps up to date: it puts `FreezeWhileCovered` around its own view. */
export const liveScreen = makeRegistration((component) =>
  provideScreenGlobals(component, { staysLive: true }),
);

/** Stands in a top bar; while it isn't built, the bar shows its title's text. */
export const titleComponent =
  <Props extends object>(load?: () => Promise<ScreenComponent<Props>>): Registration<Props> =>
  (name) =>
    load && quietScreen(load)(name);

export const overlay = makeRegistration(provideOverlayScreenGlobals);
export const anonymous = makeRegistration(provideAnonymousScreenGlobals);
export const anonymousOverlay = makeRegistration(provideAnonymousScreenGlobals);
export const bare = makeRegistration((component) => component);
