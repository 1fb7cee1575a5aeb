import "#/platform/runtime/lateStyles";
import "#/app/startUp/load";
import { createElement, type ReactElement } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { waitForFirstScreen } from "#/app/startUp/waitForFirstScreen";
import { onlyTab, onOtherTab } from "#/platform/device/onlyTab";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { subscribeToTree } from "#/platform/navigation/navigation";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

function draw(element: ReactElement): void {
  const container = document.getElementById("root");
  // At once, as on phones: a screen would else ask the service only after it has been painted.
  if (container) flushSync(() => createRoot(container).render(element));
}

// There is nothing to draw before the first root is chosen.
const unsubscribe = subscribeToTree(() => {
  unsubscribe();
  draw(createElement(NavigationRoot, { waitForFirstScreen }));
});
onOtherTab(async () => draw(createElement((await import("#/app/gates/OtherTabView")).OtherTabView)));
void onlyTab.then(() => emitNavigationEvent("appLaunched", {}));
