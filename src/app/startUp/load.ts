import "#/platform/navigation/currentScreen";
import { connectOutsideServices } from "#/app/connectOutsideServices";
import { connectServerAccess } from "#/app/connectServerAccess";
import { registerScreens } from "#/app/screens/registerScreens";
import { onAppLaunched } from "#/app/startUp/onAppLaunched";
import { rememberSelectedTabs } from "#/app/startUp/rememberTab";
import { onNavigationEvent } from "#/platform/navigation/events";

// The app can be launched once every name that a root may ask for is known.
connectOutsideServices();
connectServerAccess();
rememberSelectedTabs();
registerScreens();
onNavigationEvent("appLaunched", () => void onAppLaunched());
