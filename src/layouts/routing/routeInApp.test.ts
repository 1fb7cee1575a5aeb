import { expect, test, vi } from "vitest";
import { DEFAULT_ORG_LOGO } from "#/config/constants";
import { IOrganizationRole } from "#/data/schema.generated";
import { getInviteLinkData } from "#/data/storage/appValues";
import { switchToEphemeralStorage } from "#/data/storage/backend";
import { setAuthToken, setOrganizationId } from "#/data/storage/sessionValues";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot, setTabsRoot } from "#/layouts/roots";
import type { LinkRecord } from "#/layouts/routing/LinkRecord";
import { forgetLinksElsewhere, routeInApp } from "#/layouts/routing/routeInApp";
import { getCreateWorkOrder, getEditWorkOrder, getWorkOrderFieldsFormEdit } from "#/layouts/workOrders";
import { logger } from "#/outside/logger";
import { getTree, navigation } from "#/platform/navigation/navigation";
import { activeStack, isTabs } from "#/platform/navigation/tree";

switchToEphemeralStorage();

/** Where the person is: the tab if there are any, and the screen on top with its properties. */
function getPlace(): [tab: string | undefined, screen: string | undefined, props: object | undefined] {
  const { root } = getTree();
  const stack = activeStack(getTree());
  const screen = stack?.screens.at(-1);
  return [root && isTabs(root) ? stack?.id : undefined, screen?.name, screen?.passProps];
}

/** From the tab's first screen to the one on top. */
const getNames = () => activeStack(getTree())?.screens.map(({ name }) => name);

async function follow(link: LinkRecord) {
  routeInApp(link);
  // Stored values are read on the way.
  await new Promise((resolve) => setTimeout(resolve));
  return getPlace();
}

const showTabs = () => void setTabsRoot({ authOrganization: { role: IOrganizationRole.Admin } });
const showCarousel = () => void setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));

test("a link that comes before the first root is reported, not followed", () => {
  const report = vi.spyOn(logger, "error").mockImplementation(() => {});
  routeInApp({ type: "ORGANIZATION_INVITE_LINK", token: "secret", organizationId: 3 });
  expect(report).toHaveBeenCalledExactlyOnceWith("Got to routeInApp before routing is init", {
    from: "routeInApp",
    payload: { type: "ORGANIZATION_INVITE_LINK", organizationId: 3 },
  });
  expect(getTree().root).toBeNull();
});

test.for<[LinkRecord, tab: string, screen: string, props?: object]>([
  [{ type: "ASSETS" }, "TAB_ASSETS", "screens.assets"],
  [{ type: "CONVERSATION", conversationId: "42" }, "TAB_CONVERSATIONS", "screens.conversation"],
  [{ type: "CONVERSATION" }, "TAB_OVERVIEW", "screens.overview"],
  [{ type: "CONVERSATIONS" }, "TAB_CONVERSATIONS", "screens.conversations"],
  [{ type: "PARTS" }, "TAB_SETTINGS", "screens.parts"],
  [{ type: "PROCEDURE", procedureId: 6 }, "TAB_SETTINGS", "screens.formtemplate.details"],
  [{ type: "TEAMS_PEOPLE" }, "TAB_SETTINGS", "screens.organization.teamspeople"],
  [
    { type: "WORK_ORDER", workOrderId: "7" },
    "TAB_WORK_ORDERS",
    "screens.workorder.details",
    { workOrderId: 7 },
  ],
  [{ type: "WORK_ORDER", workOrderId: "0" }, "TAB_OVERVIEW", "screens.overview"],
  [
    { type: "WORK_ORDER_COMMENT", workOrderId: 7, organizationId: "1" },
    "TAB_WORK_ORDERS",
    "screens.workorder.details",
    { workOrderId: 7, defaultSelectedTab: 1 },
  ],
  [{ type: "WORK_ORDER_CREATE" }, "TAB_WORK_ORDERS", "screens.workorder.create"],
  [{ type: "WORK_ORDERS" }, "TAB_WORK_ORDERS", "screens.workorders"],
  [
    { type: "WORK_REQUEST", workOrderId: 7, workRequestId: 8 },
    "TAB_WORK_ORDERS",
    "screens.workorder.details",
    { workOrderId: 7 },
  ],
  [
    { type: "WORK_REQUEST", workRequestId: 8 },
    "TAB_WORK_ORDERS",
    "screens.workrequest.details",
    { workRequestId: 8 },
  ],
  [{ type: "WORK_REQUEST" }, "TAB_OVERVIEW", "screens.overview"],
])("%o", async ([link, tab, screen, props = {}]) => {
  await setOrganizationId(1);
  showTabs();
  void navigation.push("TAB_WORK_ORDERS", { component: { id: "open-before", name: "screens.parts" } });
  // A link that leads nowhere leaves it open.
  if (tab !== "TAB_OVERVIEW")
    void navigation.showModal({ component: { id: "modal", name: "modals.imageviewer" } });

  expect(await follow(link)).toEqual([tab, screen, expect.objectContaining(props)]);
});

test("a link's screen opens over a form and stays when that closes; a link to the tab's list closes both", async () => {
  showTabs();
  const form = getEditWorkOrder(1);
  const formId = form.component.id;
  void navigation.push("TAB_WORK_ORDERS", form);
  void navigation.push(formId, getWorkOrderFieldsFormEdit({ workOrderId: 1 }));
  await follow({ type: "WORK_ORDER", workOrderId: 2 });
  expect(getNames()).toEqual([
    "screens.workorders",
    "screens.workorder.edit",
    "screens.workorder.form.edit",
    "screens.workorder.details",
  ]);
  void navigation.close(formId);
  expect(getNames()).toEqual(["screens.workorders", "screens.workorder.details"]);
  await follow({ type: "WORK_ORDERS" });
  expect(getNames()).toEqual(["screens.workorders"]);
});

test("a link closes the form of a new work order: the draft of another one would take the place of its own", async () => {
  showTabs();
  void navigation.push("TAB_WORK_ORDERS", getCreateWorkOrder());
  await follow({ type: "WORK_REQUEST", workRequestId: 2 });
  expect(getNames()).toEqual(["screens.workorders", "screens.workrequest.details"]);
});

test("switches to the organization of the link first", async () => {
  await setOrganizationId(1);
  showTabs();
  const [, screen, props] = await follow({ type: "WORK_ORDER", workOrderId: 7, organizationId: "2" });

  expect(screen).toBe("screens.switchingorganization");
  expect(props).toMatchObject({ toOrganizationId: 2, navigation: { tabName: "TAB_WORK_ORDERS" } });
});

test.for([
  { organizationId: 1, isCancelled: false, screen: "screens.parts" },
  { organizationId: 1, isCancelled: true, screen: "screens.parts" },
  { organizationId: 2, isCancelled: true, screen: "screens.overview" },
])("a link during a switch waits for its end: %o", async ({ organizationId, isCancelled, screen }) => {
  await setOrganizationId(1);
  showTabs();
  await follow({ type: "ASSETS", organizationId: 2 });
  expect((await follow({ type: "PARTS", organizationId }))[1]).toBe("screens.switchingorganization");
  if (isCancelled) forgetLinksElsewhere(1);
  showTabs();
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(getPlace()[1]).toBe(screen);
});

const invitation = { token: "t", organization_name: "Mill", creator_name: "Ann", organization_id: 3 };

test.for<[LinkRecord, signedOut: [string, object], signedIn: [string, object]]>([
  [{ type: "WORK_ORDER", workOrderId: 7 }, ["auth.carousel", {}], ["screens.workorder.details", {}]],
  [
    { type: "AUTH", cr: "+15550100", credentialType: "PHONE" },
    ["auth.carousel", { credential: "+15550100", type: "PHONE" }],
    ["screens.overview", {}],
  ],
  [
    { type: "GPL_IMPORT_PROCEDURE", gpl_procedure_uid: "u-1" },
    ["auth.carousel", {}],
    ["screens.gpl.importprocedure", { gplProcedureUid: "u-1" }],
  ],
  [
    { type: "ORGANIZATION_INVITE_LINK", ...invitation },
    [
      "auth.carousel",
      { inviteLinkData: expect.objectContaining({ orgName: "Mill", orgLogo: DEFAULT_ORG_LOGO }) },
    ],
    ["screens.onboarding.joinorganization", {}],
  ],
  [
    { type: "WORK_ORDER_INVITE_LINK", ...invitation, work_order_snapshot_uuid: "w-1" },
    [
      "auth.workorder.invite",
      { inviteLinkData: expect.objectContaining({ orgId: "3", workOrderSnapshotUuid: "w-1" }) },
    ],
    ["screens.onboarding.assignworkorder", {}],
  ],
])("signed out and signed in: %o", async ([link, signedOut, signedIn]) => {
  await setAuthToken(null);
  showCarousel();
  const [, ...placeSignedOut] = await follow(link);
  expect(placeSignedOut).toEqual([signedOut[0], expect.objectContaining(signedOut[1])]);

  await setAuthToken("session");
  await setOrganizationId(1);
  showTabs();
  const [, ...placeSignedIn] = await follow(link);
  expect(placeSignedIn).toEqual([signedIn[0], expect.objectContaining(signedIn[1])]);
});

test("keeps an invitation until its person has signed up", async () => {
  showCarousel();
  await follow({ type: "ORGANIZATION_INVITE_LINK", ...invitation });
  expect(await getInviteLinkData()).toMatchObject({ token: "t", creatorName: "Ann", orgName: "Mill" });
});
