import { type EntityLabels, subscribeToLabelChange } from "#/i18n/entityLabels";
import { onLanguageChanged } from "#/i18n/i18n";
import { getCurrentRootHandlerName, setLoaderRoot } from "#/layouts/roots";
import {
  getCurrentTabs,
  getWorkOrderTabTitle,
  type HomeTabId,
  makeBottomTabOptions,
  TAB_PARENT_ID,
} from "#/layouts/tabs";
import { onNavigationEvent } from "#/platform/navigation/events";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";

export const setNavigationTab = (currentTabId: HomeTabId): void =>
  navigation.mergeOptions(TAB_PARENT_ID, { bottomTabs: { currentTabId } });

/** Opens a screen on a tab's stack, and brings that tab into sight. */
export function pushOnTab(tabId: HomeTabId, layout: ComponentLayout): Promise<void> {
  setNavigationTab(tabId);
  return navigation.push(tabId, layout);
}

/**
 * Lets a second tap on the tab lead back to its first screen. Returns the remover, or nothing where the person has no
 * such tab.
 */
export function popToRootOnBottomTabTap(tabId: HomeTabId): (() => void) | undefined {
  const position = getCurrentTabs().findIndex(({ stack }) => stack.id === tabId);
  if (position === -1) return undefined;
  return onNavigationEvent("bottomTabSelected", ({ selectedTabIndex, unselectedTabIndex }) => {
    if (selectedTabIndex === position && unselectedTabIndex === position) void navigation.popToRoot(tabId);
  });
}

function renameTabs(labels: EntityLabels): void {
  navigation.mergeOptions("screens.workorders", {
    bottomTab: makeBottomTabOptions("screens.workorders"),
    topBar: { title: getWorkOrderTabTitle(labels) },
  });
  navigation.mergeOptions("screens.assets", {
    bottomTab: makeBottomTabOptions("screens.assets"),
    topBar: { title: { text: labels.assets } },
  });
}

/** Every screen on the tabs still speaks the old language: the loader builds them all anew. */
function rebuildTabs(): void {
  if (getCurrentRootHandlerName() === "MAIN_TABS") void setLoaderRoot();
}

/** From now on the tabs follow the language and the organization's names for its entities. */
export function keepTabsNamed(): void {
  subscribeToLabelChange(renameTabs);
  onLanguageChanged(rebuildTabs);
}
