import { loadScreens } from "#/app/screens/registerScreens";
import { initializeApp } from "#/app/startUp/initializeApp";
import { preloadGraphQLClient } from "#/app/startUp/preloadGraphQLClient";
import { defaultNavigationOptions } from "#/layouts/options";
import { getCurrentRootHandlerName } from "#/layouts/roots";
import { waitForAllTexts } from "#/i18n/i18n";
import { loadCode } from "#/platform/runtime/loadCode";
import { navigation } from "#/platform/navigation/navigation";
import { waitForFrame } from "#/platform/runtime/waitForFrame";

/** The screen that signed-out people open next. */
async function preloadSignIn(): Promise<void> {
  const [screens] = await Promise.all([loadScreens(), preloadGraphQLClient()]);
  await screens["auth.signin"].preload();
}

export async function onAppLaunched(): Promise<void> {
  navigation.setDefaultOptions(defaultNavigationOptions);
  await initializeApp();
  // Everything else can wait until the person sees something.
  await waitForFrame();
  if (getCurrentRootHandlerName() === "AUTH") void preloadSignIn();
  const [{ startFollowing }] = await Promise.all([
    loadCode(() => import("#/app/startUp/startFollowing")),
    // A link or a gate may open any screen, and each needs its texts.
    waitForAllTexts(),
  ]);
  startFollowing();
}
