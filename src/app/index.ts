import "#/platform/runtime/missingBuiltIns";
import "#/app/startUp/load";
import { registerRootComponent } from "expo";
import { createElement, useEffect } from "react";
import { waitForFirstScreen } from "#/app/startUp/waitForFirstScreen";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

function App() {
  // Android may make its window anew in the same process.
  useEffect(() => emitNavigationEvent("appLaunched", {}), []);
  return createElement(NavigationRoot, { waitForFirstScreen });
}

registerRootComponent(App);
