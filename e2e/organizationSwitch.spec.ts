import { expect, signIn, test } from "./fixture";
import { heading, radio, tab, text } from "./support/find";
import { closeAlert, goBack, openTab, press, signInToTab, switchOrganization } from "./support/screen";
import { holdRequest } from "./support/service";

test("a switch that takes too long is given up", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await expect(tab(page, "Work Orders")).toBeVisible();

  await page.clock.install();
  await service.control("fail", { name: "OrganizationSwitchQuery", how: "hang", times: 5 });
  await page.goto("/?type=ASSETS&organizationId=2");
  await expect(text(page, "Switching Organization…")).toBeVisible();
  const cancel = text(page, "Taking too long? Tap here to cancel");
  await expect(cancel).toBeHidden();
  await page.clock.runFor(10_000);
  await cancel.click();
  await expect(tab(page, "Work Orders")).toBeVisible();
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

test("what was searched for doesn't follow into the other organization", async ({ page, service }) => {
  await signInToTab(page, service, "Work Orders");
  await page.getByPlaceholder("Search Work Orders").fill("lamps");
  await switchOrganization(page);
  await openTab(page, "Jobs");
  await expect(page.getByPlaceholder("Search Jobs")).toHaveValue("");
});

test("what fails after a switch is told with its organization, as each has its own work order #14", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "Work Orders");
  await text(page, "Order new carbon filters").click();
  const request = await holdRequest(page, "ChangeWorkOrderStatus", () => radio(page, "On Hold").click());
  await goBack(page);
  await switchOrganization(page);
  await expect(tab(page, "Devices")).toBeVisible();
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
  const { data } = Object(
    await service.control("act", { email: service.people.admin, organizationId: 2, query }),
  );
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
