import { checkMaintenanceMode } from "#/app/gates/maintenance";
import { checkIfCanRate } from "#/app/gates/checkIfCanRate";
import { checkAppVersion } from "#/app/gates/checkAppVersion";
import { subscribeToDeeplink } from "#/app/routing/subscribeToDeeplink";
import { subscribeToPushNotifications } from "#/app/routing/subscribeToPushNotifications";
import { tellWhatWasCutOff } from "#/app/startUp/tellWhatWasCutOff";
import { waitForFirstScreen } from "#/app/startUp/waitForFirstScreen";
import { store } from "#/data/store/store";
import { onReturn } from "#/platform/device/pickerVisits";
import { followTimeZone } from "#/platform/device/timeZone";
import { loadCode } from "#/platform/runtime/loadCode";
import { refetchSettings } from "#/session/refetchSettings";

let isFollowing = false;

/** Runs once the first screen is there: checks the gates, then follows links, notifications and returns to the app. */
export function startFollowing(): void {
  void checkMaintenanceMode().then((isInMaintenanceMode) => checkAppVersion({ isInMaintenanceMode }));
  void checkIfCanRate();
  const firstScreen = waitForFirstScreen();
  void firstScreen
    .then(() => loadCode(() => import("#/app/startUp/keepLostPictures")))
    .then(({ keepLostPictures }) => keepLostPictures());
  // Android may launch the app again in the same process: each link would then be followed twice.
  if (isFollowing) return;
  isFollowing = true;
  subscribeToDeeplink();
  subscribeToPushNotifications();
  onReturn(() => {
    void checkIfCanRate();
    void refetchSettings();
  });
  followTimeZone();
  void firstScreen.then(() => {
    tellWhatWasCutOff();
    // Whoever signs in brings their own.
    store.subscribe(tellWhatWasCutOff);
  });
  void firstScreen
    .then(() => loadCode(() => import("#/messaging/shared/outbox")))
    .then(({ startOutbox }) => startOutbox());
}
