import "#/platform/navigation/currentScreen";
import { connectOutsideServices } from "#/app/connectOutsideServices";
import { connectServerAccess } from "#/app/connectServerAccess";
import { registerScreens } from "#/app/screens/registerScreens";
import { onAppLaunched } from "#/app/startUp/onAppLaunched";
import { rememberSelectedTabs } from "#/app/startUp/rememberSelectedTabs";
import { keepTabsNamed } from "#/layouts/tabNavigation";
import { onNavigationEvent } from "#/platform/navigation/events";

// The app can be launched once every name that a root may ask for is known.
connectOutsideServices();
connectServerAccess();
rememberSelectedTabs();
keepTabsNamed();
registerScreens();
onNavigationEvent("appLaunched", () => void onAppLaunched());
