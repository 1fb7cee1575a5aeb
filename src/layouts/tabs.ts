/*
 * Builds the bottom tabs of the app in three forms: the full home, the requester's home and the
 * loader. A table keyed by screen name gives the stack id of a tab and the functions that make its
 * options. A home starts as a list of names; hidden ones are dropped, each remaining name becomes
 * a stack of one screen, and the stacks are joined under one parent id. The list built last stays
 * in module state, where other code looks up a tab's position.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import {
  addPlatformBasedCreateButton,
  makeCalendarButton,
  makeFilterButton,
  makePlatformBasedCreateButton,
} from "#/layouts/buttons";
import { searchBarDefaults } from "#/layouts/options";
import type { ScreenName } from "#/layouts/screens";
import { isAndroid } from "#/platform/device/device";
import type {
  BarButton,
  BottomTabOptions,
  BottomTabsLayout,
  StackLayout,
  TopBarOptions,
} from "#/platform/navigation/types";
import { Colors } from "#/theme/Colors";
import {
  AssetsTabIconV2,
  MessagesTabIconV2,
  OverviewTabActiveIcon,
  OverviewTabIcon,
  SettingsTabIconV2,
  WorkOrdersTabIconV2,
} from "#/theme/icons/barIcons";
import { NavigationTheme } from "#/theme/NavigationTheme";

export const TAB_PARENT_ID = "TABS_HOME";

/** The ids of the tabs' stacks. Requesters have their requests in the place of the work orders. */
export const HOME_TAB_ID = {
  TAB_OVERVIEW: "TAB_OVERVIEW",
  TAB_WORK_ORDERS: "TAB_WORK_ORDERS",
  TAB_ASSETS: "TAB_ASSETS",
  TAB_CONVERSATIONS: "TAB_CONVERSATIONS",
  TAB_SETTINGS: "TAB_SETTINGS",
  TAB_LOADER: "TAB_LOADER",
} as const;

export type HomeTabId = keyof typeof HOME_TAB_ID;

/**
 * Replaced by every makeHome call, whether or not the returned layout is ever shown. Build a home
 * only when it is about to become the root, or positions looked up here will not match the screen.
 */
let currentTabs: readonly StackLayout[] = [];

/** The tabs that were built last. */
export const getCurrentTabs = (): readonly StackLayout[] => currentTabs;

/**
 * Used both when the tab is built and when changed labels are merged into it, so both ways keep
 * the same title component.
 */
export const getWorkOrderTabTitle = (labels: { workOrders: string }): TopBarOptions["title"] => ({
  text: labels.workOrders,
  component: { name: "topbar.workorder.searchbar" satisfies ScreenName },
});

/**
 * On Android the filter button is left out here because getWorkOrderListRightButtons adds it;
 * elsewhere it is the other way round. Change both together, or the filter appears twice or not at
 * all.
 */
export function getWorkOrderListLeftButtons(viewMode: string, isFiltering: boolean): BarButton[] {
  const calendar = makeCalendarButton("ToggleCalendarView", viewMode === "CALENDAR");
  return isAndroid ? [calendar] : [calendar, makeFilterButton("GoToWorkOrderListFilter", isFiltering)];
}

export function getWorkOrderListRightButtons({
  canCreateWorkOrder = true,
  isFiltering = false,
} = {}): BarButton[] {
  const create = canCreateWorkOrder ? makePlatformBasedCreateButton("GoToWorkOrderCreate") : undefined;
  const filter = isAndroid ? makeFilterButton("GoToWorkOrderListFilter", isFiltering) : undefined;
  // Drops the missing buttons and keeps the order: on Android create comes before filter, and
  // elsewhere a person who may not create gets an empty list.
  return [create, filter].filter((button) => button !== undefined);
}

/**
 * The options are functions so that translations and labels are read when a tab is built, not when
 * the module loads. Both are optional because the loader's entry has neither.
 */
interface Tab {
  stackId: HomeTabId;
  bottomTab?: () => BottomTabOptions;
  topBar?: () => TopBarOptions;
}

const selectedIconColor = NavigationTheme.bottomTabsButton;

/** The screen's name is its component id too: badges and titles are set by it. */
const tabs = {
  "screens.overview": {
    stackId: HOME_TAB_ID.TAB_OVERVIEW,
    bottomTab: () => ({
      text: i18n.t("tabLabels.overview"),
      icon: OverviewTabIcon,
      selectedIcon: OverviewTabActiveIcon,
    }),
    topBar: () => ({
      noBorder: true,
      title: {
        text: i18n.t("tabLabels.overview"),
        component: { name: "topbar.settings" satisfies ScreenName, id: "screens.overview" },
      },
    }),
  },
  "screens.workorders": {
    stackId: HOME_TAB_ID.TAB_WORK_ORDERS,
    bottomTab: () => ({
      text: i18n.t("tabLabels.workOrders", getLabels()),
      icon: WorkOrdersTabIconV2,
      selectedIconColor,
    }),
    topBar: () => ({
      noBorder: true,
      title: getWorkOrderTabTitle(getLabels()),
      leftButtons: getWorkOrderListLeftButtons("LIST", false),
      rightButtons: getWorkOrderListRightButtons(),
    }),
  },
  "screens.workrequests": {
    stackId: HOME_TAB_ID.TAB_WORK_ORDERS,
    bottomTab: () => ({
      text: i18n.t("tabLabels.myRequests", getLabels()),
      icon: WorkOrdersTabIconV2,
      selectedIconColor,
    }),
    topBar: () => ({
      ...searchBarDefaults,
      rightButtons: addPlatformBasedCreateButton("GoToWorkRequestCreate"),
    }),
  },
  "screens.assets": {
    stackId: HOME_TAB_ID.TAB_ASSETS,
    bottomTab: () => ({
      text: i18n.t("tabLabels.assets", getLabels()),
      icon: AssetsTabIconV2,
      selectedIconColor,
    }),
    topBar: () => searchBarDefaults,
  },
  "screens.conversations": {
    stackId: HOME_TAB_ID.TAB_CONVERSATIONS,
    bottomTab: () => ({ text: i18n.t("tabLabels.messages"), icon: MessagesTabIconV2, selectedIconColor }),
    topBar: () => searchBarDefaults,
  },
  "screens.settings": {
    stackId: HOME_TAB_ID.TAB_SETTINGS,
    bottomTab: () => ({ text: i18n.t("tabLabels.more"), icon: SettingsTabIconV2, selectedIconColor }),
    topBar: () => ({
      noBorder: true,
      title: {
        text: i18n.t("more"),
        component: { name: "topbar.settings" satisfies ScreenName, id: "screens.settings" },
      },
    }),
  },
  "screens.authuserloader": { stackId: HOME_TAB_ID.TAB_LOADER },
} satisfies Partial<Record<ScreenName, Tab>>;

/**
 * The table is checked with "satisfies" and not annotated, so its keys stay exact and a name
 * without an entry does not compile.
 */
export type TabScreenName = keyof typeof tabs;

/** The tab's icon and name. Other screens than the tabs' own only get the colour of their badge. */
export function makeBottomTabOptions(name: TabScreenName): BottomTabOptions {
  // The annotation widens the entry to Tab; without it, bottomTab could not be read, as the
  // loader's entry lacks it.
  const { bottomTab }: Tab = tabs[name];
  return { badgeColor: Colors.accent, ...bottomTab?.() };
}

function makeTab(name: TabScreenName): StackLayout {
  const { stackId, topBar }: Tab = tabs[name];
  const bottomTab = makeBottomTabOptions(name);
  // The tab's text is the default title. The spread after it is shallow, so a top bar with a title
  // of its own replaces the default whole and has to bring its own text.
  const options = {
    layout: { backgroundColor: Colors.backgroundDefault },
    statusBar: NavigationTheme.defaultStatusBar,
    topBar: { title: { text: bottomTab.text ?? "" }, ...topBar?.() },
    bottomTab,
  };
  return { stack: { id: stackId, children: [{ component: { id: name, name, options } }] } };
}

interface HomeOptions {
  hideMessagingTab?: boolean;
  currentTabId?: string | null;
}

/**
 * Hiding messages shifts the tabs behind it: in the full home, settings moves from index 4 to 3.
 * Positions therefore have to be looked up after building.
 */
function makeHome(names: TabScreenName[], { hideMessagingTab, currentTabId }: HomeOptions): BottomTabsLayout {
  currentTabs = names
    .filter((name) => !(hideMessagingTab && name === "screens.conversations"))
    .map((name) => makeTab(name));
  // Without a current tab the key is left out altogether, not passed on as null or undefined.
  const bottomTabs = { visible: true, ...(currentTabId ? { currentTabId } : {}) };
  // The children are a copy, so adding to or removing from the layout's array leaves currentTabs
  // as it was.
  return { bottomTabs: { id: TAB_PARENT_ID, children: [...currentTabs], options: { bottomTabs } } };
}

export const getHome = (options: HomeOptions = {}): BottomTabsLayout =>
  makeHome(
    ["screens.overview", "screens.workorders", "screens.assets", "screens.conversations", "screens.settings"],
    options,
  );

/**
 * Its first tab has the same stack id as the work order tab of getHome, so a push on
 * TAB_WORK_ORDERS works in either home. For the same reason the two screens cannot stand together
 * in one home.
 */
export const getRequesterHome = (options: HomeOptions = {}): BottomTabsLayout =>
  makeHome(["screens.workrequests", "screens.conversations", "screens.settings"], options);

/** Shown until it is known who is signed in and where. */
export const getLoaderHome = (): BottomTabsLayout => makeHome(["screens.authuserloader"], {});
