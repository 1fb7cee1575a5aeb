import "#/platform/runtime/missingBuiltIns";
import "#/app/startUp/load";
import { registerRootComponent } from "expo";
import { createElement, useEffect } from "react";
import { waitForFirstScreen } from "#/app/startUp/waitForFirstScreen";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

function App() {
  // In an effect, since Android may close the window and open a new one in the same process: that is another launch.
  useEffect(() => emitNavigationEvent("appLaunched", {}), []);
  return createElement(NavigationRoot, { waitForFirstScreen });
}

registerRootComponent(App);
