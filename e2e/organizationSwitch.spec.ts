/*
 * Checks what happens when somebody moves to another organization, by a link or inside the app,
 * while searches, requests or offers of the first one are still about. The second organization has
 * words of its own, Devices and Jobs for assets and work orders, so a tab or a title tells which
 * one is open. Several tests hold a request back, switch, and only then let it continue or fail.
 * That order matters, since an answer that came before the switch would show nothing about it.
 */
import type { Page, Route } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";
import { getAlert, heading, radio, tab, text } from "./support/find";
import { fillRow } from "./support/offlineWork";
import {
  answer,
  chooseOption,
  closeAlert,
  goBack,
  openTab,
  press,
  signInToTab,
  switchOrganization,
} from "./support/screen";
import { getAnswer, holdRequest, makeWorkOrder } from "./support/service";

test("a switch that takes too long is given up", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  // The first organization has to be open before the link is followed, as it is the one to return
  // to.
  await expect(tab(page, "Work Orders")).toBeVisible();

  // The clock is installed before the page loads, so the app's timers belong to it and runFor can
  // pass ten seconds at once.
  await page.clock.install();
  // Five hanging answers cover repeats as well, so the switch can't succeed while the clock runs
  // on.
  await service.control("fail", { name: "OrganizationSwitchQuery", how: "hang", times: 5 });
  await page.goto("/?type=ASSETS&organizationId=2");
  await expect(text(page, "Switching Organization…")).toBeVisible();
  const cancel = text(page, "Taking too long? Tap here to cancel");
  await expect(cancel).toBeHidden();
  await page.clock.runFor(10_000);
  await cancel.click();
  await expect(tab(page, "Work Orders")).toBeVisible();
  // Requests of the abandoned switch may name the other organization, so only the latest one
  // counts. Headers are text, hence "1" and not the number.
  const getOrganizationAsked = async () => {
    const { requests } = await service.getReceived();
    return requests.findLast(({ path }) => path === "/api/graphql")?.headers["x-organization-id"];
  };
  await expect.poll(getOrganizationAsked).toBe("1");
  await service.control("release");
});

test("a switch opens what was asked for there, though the line fails at first", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await expect(tab(page, "Work Orders")).toBeVisible();
  await service.control("fail", { name: "OrganizationSwitchQuery", how: "error" });
  await page.goto("/?type=ASSETS&organizationId=2");
  // The clinic's own word for assets.
  await expect(page.getByRole("tab", { name: "Devices", exact: true })).toHaveAttribute(
    "aria-selected",
    "true",
  );

  // Its words are known sooner than the texts that name everything else.
  await page.reload();
  await expect(text(page, "Requests Pending Approval")).toBeVisible();
});

test("a link into another organization opens a screen that is titled in its words", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await expect(tab(page, "Work Orders")).toBeVisible();
  await page.goto("/?type=WORK_ORDER_CREATE&organizationId=2");
  await expect(heading(page, "New Job")).toBeVisible();
});

test("what was searched for doesn't follow into the other organization", async ({ page, service }) => {
  await signInToTab(page, service, "Work Orders");
  await page.getByPlaceholder("Search Work Orders").fill("lamps");
  await switchOrganization(page);
  await openTab(page, "Jobs");
  // The list of jobs has a search field with its own placeholder, and "lamps" must not have been
  // carried into it.
  await expect(page.getByPlaceholder("Search Jobs")).toHaveValue("");
});

test("what fails after a switch is told with its organization, as each has its own work order #14", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "Work Orders");
  await text(page, "Order new carbon filters").click();
  // The tap is passed as a function, so that holdRequest runs it and hands back the request it
  // causes, still unanswered.
  const request = await holdRequest(page, "ChangeWorkOrderStatus", () => radio(page, "On Hold").click());
  await goBack(page);
  await switchOrganization(page);
  await expect(tab(page, "Devices")).toBeVisible();
  // The request fails only now that the other organization is on the screen, where its number
  // alone would point to the wrong work order.
  await request.abort();
  await closeAlert(page, /Tidewater Group, #14 \(Spray Booth.+\): Couldn't connect/);
});

test("a link that doesn't name its organization leads there, also on a slow line", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await expect(tab(page, "Work Orders")).toBeVisible();
  const query =
    'mutation { createWorkOrder(input: { workOrder: { title: "Fix the X-ray", description: "Dark" } }) { workOrder { id } } }';
  // The work order is made in organization 2, which the link below leaves unsaid. Object() turns
  // the untyped answer into any, so that data can be taken out of it.
  const { data } = Object(
    await service.control("act", { email: service.people.admin, organizationId: 2, query }),
  );
  // Each GraphQL request is delayed by 2.3 seconds. Requests that wait for one another add up,
  // eight of them to 18.4 seconds, hence the 20 seconds granted below.
  await page.route("**/graphql", async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 2300));
    await route.continue();
  });
  await page.goto(`/?type=WORK_ORDER&workOrderId=${data.createWorkOrder.workOrder.id}`);
  await expect(text(page, "Switching Organization…")).toBeVisible();
  await expect(heading(page, "Fix the X-ray")).toBeVisible({ timeout: 20_000 });
  await press(page, "Back");
  await expect(tab(page, "Devices")).toBeVisible();
});

/** Opens a work order that has found a fault, and goes to the other organization while a request of it is held back. */
async function leaveFailure(
  page: Page,
  service: Service,
  operation: string,
  send: () => Promise<void>,
): Promise<Route> {
  const rows = [{ label: "Rope", type: "RADIO_STANDARD_TEST" }];
  const id = await makeWorkOrder(service, "Inspect the hoist", undefined, rows);
  // The failed row has to be saved before the work order is done, as it is the reason for a
  // repair.
  await fillRow(service, id, "Rope", 'value: "FAIL"');
  await signInToTab(page, service, "Work Orders");
  await page.getByPlaceholder("Search Work Orders").fill("hoist");
  await text(page, "Inspect the hoist").click();
  const request = await holdRequest(page, operation, send);
  await goBack(page);
  await switchOrganization(page);
  await expect(tab(page, "Devices")).toBeVisible();
  // The request is still held when it is returned; the caller has to continue or abort it.
  return request;
}

test("a repair that is offered after a switch opens in the organization of its work order", async ({
  page,
  service,
}) => {
  const request = await leaveFailure(page, service, "mutation ChangeWorkOrderStatus(", () =>
    radio(page, "Done").click(),
  );
  await request.continue();
  await expect(getAlert(page)).toContainText("Tidewater Group");
  await answer(page, "Yes");
  // This title is in the first organization's words. In the other one the same form is called "New
  // Job".
  await expect(heading(page, "New Work Order")).toBeVisible();
  await press(page, "Create");
  await expect(heading(page, "Repair: Inspect the hoist")).toBeVisible();
});

test("a repair that somebody begins by hand doesn't follow them into another organization", async ({
  page,
  service,
}) => {
  const request = await leaveFailure(page, service, "query CorrectiveActionDraftQuery", async () => {
    await radio(page, "Done").click();
    // The offered repair is declined first, so that the one begun from the menu is what asks for
    // the draft.
    await answer(page, "No");
    await chooseOption(page, "Create a Corrective Action");
  });
  const answered = getAnswer(page, "CorrectiveActionDraftQuery");
  await request.continue();
  await answered;
  // There is no event for a form that doesn't open, so the app gets half a second after the answer
  // to open it wrongly.
  await page.waitForTimeout(500);
  await expect(heading(page, "New Job")).toBeHidden();
  await expect(tab(page, "Devices")).toBeVisible();
});
