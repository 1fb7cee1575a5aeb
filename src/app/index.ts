import "#/platform/missingBuiltIns";
import "#/app/startUp/load";
import { registerRootComponent } from "expo";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

registerRootComponent(NavigationRoot);
