import { createElement } from "react";
import { catchDrawingErrors } from "#/app/screens/catchDrawingErrors";
import { ScreenPlaceholder } from "#/app/screens/ScreenPlaceholder";
import { loadOnce } from "#/platform/runtime/loadOnce";
import type { ScreenComponent } from "#/platform/navigation/types";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";

export type Load<Props> = () => Promise<ScreenComponent<Props>>;

export interface Registration<Props> {
  /** Makes the component that the navigation layer shows under the name, if there is one. */
  make: (name: string) => ScreenComponent<Props> | undefined;
  /** Fetches its code before anybody opens it: the screen then stands at once. */
  preload: () => Promise<unknown>;
}

const makePlaceholder = (name: string): ScreenComponent =>
  Object.assign(() => createElement(ScreenPlaceholder, { name }), { displayName: name });

export type Wrap = <Props extends object>(component: ScreenComponent<Props>) => ScreenComponent<Props>;

/** Registers components with what surrounds them. */
export const makeRegistration =
  (wrap: Wrap, { vanishes = false } = {}) =>
  <Props extends object>(load?: Load<Props>): Registration<Props> => {
    if (!load) return { make: (name) => wrap(makePlaceholder(name)), preload: async () => {} };
    const part = loadOnce(load);
    return {
      make: (name) => catchDrawingErrors(wrap(showWhenLoaded(part, name)), { vanishes }),
      preload: part.load,
    };
  };
