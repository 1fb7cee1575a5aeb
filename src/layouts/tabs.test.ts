/*
 * Checks the home tabs by the navigation tree they produce, not by what the layout builders
 * return: which tabs a role gets, when a change of role needs other tabs, what the badges show and
 * what a second tap does. The tests share the navigation state and the list of tabs built last, so
 * each one starts by showing the tabs it needs.
 */
import { expect, test } from "vitest";
import { IOrganizationRole } from "#/data/schema.generated";
import { setBottomTabBadgeNumber, setSettingsTabBadgeNumber } from "#/layouts/badges";
import { getCurrentRootHandlerName, needsNewRootHandler, setLoaderRoot, setTabsRoot } from "#/layouts/roots";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { getTree, navigation, selectTab } from "#/platform/navigation/navigation";
import { getOptions } from "#/platform/navigation/options";
import { isTabs } from "#/platform/navigation/tree";

const { Admin, Member, Requester } = IOrganizationRole;

const showTabs = (role: IOrganizationRole | null, hideMessagingTab = false) =>
  void setTabsRoot({ authOrganization: { role }, hideMessagingTab });

const getStacks = () => {
  const { root } = getTree();
  // A root without tabs, such as the sign-in, counts as having no stacks.
  return root && isTabs(root) ? root.stacks : [];
};

const getBadge = (tab: string) => getOptions(tab).bottomTab?.badge;
const getDepthOfSecond = () => getStacks()[1]?.screens.length;

const getTabTexts = () => getStacks().map(({ screens }) => getOptions(screens[0]?.id ?? "").bottomTab?.text);

test.for([
  [Admin, false, ["Overview", "Work Orders", "Assets", "Messages", "More"]],
  [Member, true, ["Overview", "Work Orders", "Assets", "More"]],
  [Requester, false, ["My Requests", "Messages", "More"]],
  [Requester, true, ["My Requests", "More"]],
] as const)("tabs of %s, without messages: %s", ([role, hideMessagingTab, texts]) => {
  showTabs(role, hideMessagingTab);
  expect(getTabTexts()).toEqual(texts);
});

test("only a change between requester and others needs other tabs", () => {
  showTabs(Member);
  expect([Admin, Member, Requester].map(needsNewRootHandler)).toEqual([false, false, true]);
  showTabs(Requester);
  expect([Admin, Requester].map(needsNewRootHandler)).toEqual([true, false]);
  // While the loader is the root, the requester still needs no new handler.
  void setLoaderRoot();
  expect(needsNewRootHandler(Requester)).toBe(false);
});

test("whoever has no role in the organization gets the sign-in, not the tabs", () => {
  showTabs(Admin);
  showTabs(null);
  expect([getCurrentRootHandlerName(), getStacks()]).toEqual(["AUTH", []]);
});

test("badges", () => {
  showTabs(Admin);
  // The first two counts are added: 3 + 7 = 10 is cut to "9+", while 4 + 5 = 9 is still written
  // out. A lone invite shows as "1".
  const badges = [
    [3, 7, 0],
    [4, 5, 0],
    [0, 0, 1],
    [0, 0, 0],
  ].map(([chat = 0, others = 0, invite = 0]) => {
    setSettingsTabBadgeNumber("Intercom", chat);
    setSettingsTabBadgeNumber("OrgUnreads", others);
    setSettingsTabBadgeNumber("InviteEmphasis", invite);
    return getBadge("screens.settings");
  });
  expect(badges).toEqual(["9+", "9", "1", ""]);

  setBottomTabBadgeNumber("screens.workorders", "OFF");
  expect(getBadge("screens.workorders")).toBe("OFF");
  // Setting a badge must merge into the tab's options, so its text has to survive.
  expect(getTabTexts()[1]).toBe("Work Orders");
});

test("a second tap on a tab leads back to its first screen", () => {
  showTabs(Admin);
  const stop = popToRootOnBottomTabTap("TAB_WORK_ORDERS");
  void navigation.push("TAB_WORK_ORDERS", { component: { id: "details", name: "screens.parts" } });

  // This first selection comes from another tab, so the pushed screen stays and the depth is 2.
  // The next one hits the tab already selected and pops back to 1.
  selectTab(1);
  expect(getDepthOfSecond()).toBe(2);
  selectTab(1);
  expect(getDepthOfSecond()).toBe(1);
  stop?.();

  // The loader's home has no work order stack, so there is no position to listen for.
  void setLoaderRoot();
  expect(popToRootOnBottomTabTap("TAB_WORK_ORDERS")).toBeUndefined();
});
