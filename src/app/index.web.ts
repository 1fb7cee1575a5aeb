import "#/app/startUp/load";
import { createElement } from "react";
import { createRoot } from "react-dom/client";
import { waitForFirstScreen } from "#/app/startUp/waitForFirstScreen";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { subscribeToTree } from "#/platform/navigation/navigation";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

// There is nothing to draw before the first root is chosen.
const unsubscribe = subscribeToTree(() => {
  unsubscribe();
  const container = document.getElementById("root");
  if (container) createRoot(container).render(createElement(NavigationRoot, { waitForFirstScreen }));
});
emitNavigationEvent("appLaunched", {});
