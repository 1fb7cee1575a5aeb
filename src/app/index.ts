import "#/platform/runtime/missingBuiltIns";
// Before React, which keeps the function that this replaces.
import "#/platform/runtime/drawNow";
import "#/app/startUp/load";
import { registerRootComponent } from "expo";
import { createElement, useEffect, useState, useSyncExternalStore } from "react";
import { waitForFirstScreen } from "#/app/startUp/waitForFirstScreen";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { closeWindow, isWindowShown, openWindow, subscribeToTree } from "#/platform/navigation/navigation";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

function App() {
  const [window] = useState(() => Symbol("window"));
  const isShown = useSyncExternalStore(subscribeToTree, () => isWindowShown(window));
  // In an effect, since Android may open another window in the same process, before or after this one ends: that is
  // another launch.
  useEffect(() => {
    openWindow(window);
    emitNavigationEvent("appLaunched", {});
    // The screens' own effects end after this one, and find out from the tree why they go.
    return () => closeWindow(window);
  }, [window]);
  return isShown && createElement(NavigationRoot, { waitForFirstScreen });
}

registerRootComponent(App);
