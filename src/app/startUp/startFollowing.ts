import { checkMaintenanceMode } from "#/app/gates/maintenance";
import { checkIfCanRate } from "#/app/gates/rating";
import { checkAppVersion } from "#/app/gates/version";
import { subscribeToDeeplink } from "#/app/routing/subscribeToDeeplink";
import { subscribeToPushNotifications } from "#/app/routing/subscribeToPushNotifications";
import { loadScreens } from "#/app/screens/registerScreens";
import { followOtherTabs } from "#/app/startUp/followOtherTabs";
import { waitForAllTexts } from "#/i18n/i18n";
import { getCurrentRootHandlerName } from "#/layouts/roots";
import { addAppStateListener } from "#/platform/appState";

let removeListener: (() => void) | undefined;

/** Whoever isn't signed in opens it next. */
async function preloadSignIn(): Promise<void> {
  void waitForAllTexts();
  const screens = await loadScreens();
  await screens["auth.signin"].preload();
}

/** The first screen stands: checks its gates, and follows links, notifications and returns to the app from now on. */
export function startFollowing(): void {
  if (getCurrentRootHandlerName() === "AUTH") void preloadSignIn();
  void checkMaintenanceMode().then((isInMaintenanceMode) => checkAppVersion({ isInMaintenanceMode }));
  followOtherTabs();
  subscribeToDeeplink();
  subscribeToPushNotifications();
  void checkIfCanRate();
  // Android may launch the app again in the same process.
  removeListener?.();
  removeListener = addAppStateListener(() => void checkIfCanRate());
}
