import { expect, test } from "vitest";
import { IOrganizationRole } from "#/data/schema.generated";
import { setTabsRoot } from "#/layouts/roots";
import { getHome } from "#/layouts/tabs";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { placeBubble } from "#/onboarding/tutorials/tour/placeBubble";
import { startTour } from "#/onboarding/tutorials/tour/startTour";
import { findNextStep, getTourRecord } from "#/onboarding/tutorials/tour/tourSteps";
import { getTree, navigation } from "#/platform/navigation/navigation";

const [ORDERS, ASSETS, CHAT, TEAMS] = ["WORK_ORDERS", "ASSETS", "CONVERSATIONS", "TEAMS_PEOPLE"];

test.each([
  // remaining, passed, has the messages' tab, next step, recorded as completed
  [["INTRO", ASSETS, TEAMS], [], true, ASSETS, []],
  [[ORDERS, ASSETS, CHAT, TEAMS], [ORDERS, ASSETS], true, CHAT, [ORDERS, ASSETS]],
  // The service has already removed the steps that were saved before.
  [[CHAT, TEAMS], [ORDERS, ASSETS, CHAT], true, TEAMS, [CHAT]],
  [[ASSETS, CHAT, TEAMS], [ASSETS], false, TEAMS, [ASSETS, CHAT]],
  [[CHAT], [], false, undefined, [CHAT]],
  [["OF_A_LATER_VERSION", TEAMS], [TEAMS], true, undefined, [TEAMS]],
])("of %j after %j (messages: %s) comes %s", (remaining, passed, hasMessages, next, completed) => {
  getHome({ hideMessagingTab: !hasMessages });
  expect(findNextStep(remaining, passed)).toBe(next);
  expect(getTourRecord(remaining, passed)[0]).toEqual(completed);
});

test.each([
  ["fills a phone", 412, 412, 390, 0],
  ["stands in the middle of a tablet", 800, 640, 240, 80],
  ["stands in the middle without an arrow too", 800, 640, undefined, 80],
  ["moves over a tab at the right", 800, 640, 720, 112],
  ["moves over a tab at the left", 1280, 640, 304, 272],
  ["never leaves the screen", 700, 640, 690, 60],
])("the bubble %s", (_, screenWidth, bubbleWidth, arrowX, left) => {
  expect(placeBubble(screenWidth, bubbleWidth, arrowX)).toBe(left);
});

test("goes on only where nothing is open that it would close", () => {
  void setTabsRoot({ authOrganization: { role: IOrganizationRole.Member }, currentTabId: "TAB_WORK_ORDERS" });
  const workOrder = getWorkOrderDetails(1);
  void navigation.push("TAB_WORK_ORDERS", workOrder);
  startTour([ORDERS], () => {});
  expect(getTree().overlays).toEqual([]);
  void navigation.close(workOrder.component.id);
  startTour([ORDERS], () => {});
  expect(getTree().overlays).toHaveLength(1);
});
