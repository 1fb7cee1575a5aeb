import { checkMaintenanceMode } from "#/app/gates/maintenance";
import { checkIfCanRate } from "#/app/gates/rating";
import { checkAppVersion } from "#/app/gates/version";
import { subscribeToDeeplink } from "#/app/routing/subscribeToDeeplink";
import { subscribeToPushNotifications } from "#/app/routing/subscribeToPushNotifications";
import { followOtherTabs } from "#/app/startUp/followOtherTabs";
import { addAppStateListener } from "#/platform/device/appState";

let removeListener: (() => void) | undefined;

/** The first screen stands: checks its gates, and follows links, notifications and returns to the app from now on. */
export function startFollowing(): void {
  void checkMaintenanceMode().then((isInMaintenanceMode) => checkAppVersion({ isInMaintenanceMode }));
  followOtherTabs();
  subscribeToDeeplink();
  subscribeToPushNotifications();
  void checkIfCanRate();
  // Android may launch the app again in the same process.
  removeListener?.();
  removeListener = addAppStateListener(() => void checkIfCanRate());
}
