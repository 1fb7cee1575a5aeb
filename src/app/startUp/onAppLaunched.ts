import { checkMaintenanceMode } from "#/app/gates/maintenance";
import { checkIfCanRate } from "#/app/gates/rating";
import { checkAppVersion } from "#/app/gates/version";
import { subscribeToDeeplink } from "#/app/routing/subscribeToDeeplink";
import { subscribeToPushNotifications } from "#/app/routing/subscribeToPushNotifications";
import { initializeApp } from "#/app/startUp/initializeApp";
import { defaultNavigationOptions } from "#/layouts/options";
import { addAppStateListener } from "#/platform/appState";
import { navigation } from "#/platform/navigation/navigation";

let removeListener: (() => void) | undefined;

export async function onAppLaunched(): Promise<void> {
  navigation.setDefaultOptions(defaultNavigationOptions);
  await initializeApp();

  void checkMaintenanceMode().then((isInMaintenanceMode) => checkAppVersion({ isInMaintenanceMode }));
  subscribeToDeeplink();
  subscribeToPushNotifications();
  void checkIfCanRate();
  // Android may launch the app again in the same process.
  removeListener?.();
  removeListener = addAppStateListener(() => void checkIfCanRate());
}
