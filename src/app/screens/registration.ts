import { catchDrawingErrors } from "#/app/screens/catchDrawingErrors";
import { WaitingForCode } from "#/app/screens/WaitingForCode";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { getCurrentComponentScreen } from "#/platform/navigation/currentScreen";
import type { ComponentProps, ScreenComponent } from "#/platform/navigation/types";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";

/** Imports a screen's file, which exports the screen alone. */
type Load<Props> = () => Promise<Record<string, ScreenComponent<Props>>>;

export interface Registration<Props> {
  /** Makes the component that the navigation layer shows under the name. */
  make: (name: string) => ScreenComponent<Props>;
  /** Fetches its code before anybody opens it: the screen then stands at once. */
  preload: () => Promise<unknown>;
}

type Wrap = <Props extends object>(component: ScreenComponent<Props>) => ScreenComponent<Props>;

/** Whoever has gone on to another screen may be typing there. */
const isOnTop = ({ componentId }: Partial<ComponentProps>) =>
  getCurrentComponentScreen()?.componentId === componentId;

/** Registers components with what surrounds them. */
export const makeRegistration =
  (wrap: Wrap, { vanishes = false } = {}) =>
  <Props extends object>(load: Load<Props>): Registration<Props> => {
    const part = loadOnce(async () => {
      const [component, another] = Object.values(await load());
      if (!component || another) throw new Error("A screen's file must export the screen alone");
      return component;
    });
    return {
      make: (name) =>
        catchDrawingErrors(wrap(showWhenLoaded(part, name, vanishes ? undefined : WaitingForCode, isOnTop)), {
          vanishes,
        }),
      preload: part.load,
    };
  };
