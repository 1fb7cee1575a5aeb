import { provideAnonymousScreenGlobals } from "#/app/screens/provideAnonymousScreenGlobals";
import { makeRegistration } from "#/app/screens/registration";
import { loadOnce } from "#/platform/loadOnce";
import { registerComponent, registerOthers } from "#/platform/navigation/registry";
import { showWhenLoaded } from "#/platform/showWhenLoaded";

/** What people see who aren't signed in. */
export const FIRST_SCREEN = "auth.carousel";

const firstScreen = makeRegistration(provideAnonymousScreenGlobals)(
  async () => (await import("#/auth/carousel/AuthCarouselContainer")).AuthCarouselContainer,
);

export const preloadFirstScreen = firstScreen.preload;

/** The table of all others is long and grows: it must not hold up the first one. */
const others = loadOnce(() => import("#/app/screens/screens"));

export const loadScreens = async () => (await others.load()).screens;

export function registerScreens(): void {
  registerComponent(FIRST_SCREEN, firstScreen.make(FIRST_SCREEN));
  registerOthers((name) =>
    others.code
      ? others.code.makeScreen(name)
      : showWhenLoaded(
          loadOnce(async () => (await others.load()).makeScreen(name) ?? (() => null)),
          name,
        ),
  );
}
