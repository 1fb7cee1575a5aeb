import "#/app/startUp/load";
import { createElement, type ReactElement } from "react";
import { createRoot } from "react-dom/client";
import { waitForFirstScreen } from "#/app/startUp/waitForFirstScreen";
import { onlyTab, onOtherTab } from "#/platform/device/onlyTab";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { subscribeToTree } from "#/platform/navigation/navigation";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

function draw(element: ReactElement): void {
  const container = document.getElementById("root");
  if (container) createRoot(container).render(element);
}

// There is nothing to draw before the first root is chosen.
const unsubscribe = subscribeToTree(() => {
  unsubscribe();
  draw(createElement(NavigationRoot, { waitForFirstScreen }));
});
onOtherTab(async () => draw(createElement((await import("#/app/gates/OtherTabView")).OtherTabView)));
void onlyTab.then(() => emitNavigationEvent("appLaunched", {}));
