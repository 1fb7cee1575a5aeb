import { catchDrawingErrors } from "#/app/screens/catchDrawingErrors";
import { FirstScreen } from "#/app/screens/FirstScreen";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { registerComponent, registerOthers } from "#/platform/navigation/registry";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";

/**
 * What people see who aren't signed in. It alone comes with the program: most of it is the kit, which all others need.
 */
export const FIRST_SCREEN = "auth.carousel";

/** The table of all others is long and grows: it must not hold up the first one. */
const others = loadOnce(() => import("#/app/screens/screens"));

export const loadScreens = async () => (await others.load()).screens;

export function registerScreens(): void {
  registerComponent(FIRST_SCREEN, catchDrawingErrors(FirstScreen));
  registerOthers((name) =>
    others.code
      ? others.code.makeScreen(name)
      : showWhenLoaded(
          loadOnce(async () => (await others.load()).makeScreen(name) ?? (() => null)),
          name,
        ),
  );
}
