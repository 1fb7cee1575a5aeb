import type { App } from "./App";

/** What Kotlin or C++ would provide for one library. Only what the app uses is played. */
export interface Played {
  /** React Native's kind of module, by the name under which the library asks for it. */
  modules?: Record<string, object>;
  /** Expo's kind. */
  expoModules?: Record<string, object>;
  /** The view of an Expo module, by the module's name: the props that reach it, and its events ("onReady"). */
  expoViews?: Record<string, { props: string[]; events: string[] }>;
  globals?: Record<string, unknown>;
}

/** Called at each start of the app. */
export type Player = (app: App) => Played;

export const doNothing = (): void => {};

/** What React Native asks of each module that announces events. */
export const announcing = { addListener: doNothing, removeListeners: doNothing };

export const withConstants = (constants: object): object => ({ ...constants, getConstants: () => constants });
