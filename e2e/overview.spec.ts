import type { Page } from "@playwright/test";
import { expect, signIn, test } from "./fixture";
import { getSentVariables } from "./sentVariables";

const getButton = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const getRows = (page: Page) => page.getByRole("dialog").getByRole("button").filter({ hasText: /./ });
const getTop = async (page: Page, name: string) =>
  (await page.getByRole("heading", { name }).boundingBox())?.y;

async function closeSheet(page: Page) {
  await getButton(page, "Close").click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
}

for (const timezoneId of ["America/Los_Angeles", "Asia/Tokyo"])
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test("each figure is the length of its list", async ({ page, service }) => {
      await signIn(page, service, service.people.admin);
      for (const name of [
        "High Priority Work Orders",
        "Overdue Work Orders",
        "Requests Pending Approval",
        "Completed This Week",
        "Due Today",
      ]) {
        const figure = getButton(page, new RegExp(`^${name}: \\d+$`));
        const count = Number((await figure.getAttribute("aria-label"))?.split(": ")[1]);
        expect(count).toBeGreaterThan(0);
        // Tiles take one tap a second.
        await expect(async () => {
          await figure.click();
          await expect(page.getByRole("dialog")).toBeVisible({ timeout: 700 });
        }).toPass();
        await expect(getRows(page)).toHaveCount(count);
        await closeSheet(page);
      }
    });
  });

test("a sheet comes back once after its work order, and the create sheet leads to a form", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await getButton(page, /^Overdue Work Orders: /).click();
  await getRows(page).first().click();
  await getButton(page, "Back").click();
  await expect(page.getByRole("dialog").getByRole("heading", { name: "Overdue Work Orders" })).toBeVisible();
  await closeSheet(page);

  await getButton(page, "Create").click();
  await expect(getRows(page)).toHaveText(["Work Order", "Request", "Asset", "Location", "Part"]);
  await getButton(page, "Location").click();
  await expect(page.getByRole("heading", { name: "New Location" })).toBeVisible();
  await page.goBack();
  await expect(page.getByText("Hello, Amelia!")).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a team is picked with Done, and a cancelled choice is forgotten", async ({ page, service }) => {
  await signIn(page, service, service.people.member);
  const team = page.getByRole("radio").first();
  await getButton(page, "Assigned To My Teams").click();
  await team.click();
  await expect(team).toBeChecked();
  await getButton(page, "Cancel").click();
  await getButton(page, "Assigned To My Teams").click();
  await expect(team).not.toBeChecked();
  await team.click();
  const name = (await team.innerText()).split("\n").at(-1) ?? "";
  await getButton(page, "Done").click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(getButton(page, name)).toBeVisible();
  await expect
    .poll(async () => JSON.stringify((await getSentVariables(service, "OverviewWorkOrderListQuery")).at(-1)))
    .toMatch(/"teams":\[\d+\]/);

  const title = await page.getByText(/^Everything Else \(\d+\)$/).innerText();
  await getButton(page, "View All").last().click();
  await expect(getRows(page)).toHaveCount(Number(/\d+/.exec(title)?.[0]));
});

test("failed queries say so, and their answers move nothing", async ({ page, service }) => {
  for (const name of [
    "OverviewStatisticsQuery",
    "OverviewToDoListQuery",
    "OverviewWorkOrderListQuery",
    "OrganizationActivityStreamQuery",
  ])
    await service.control("fail", { name, how: "error" });
  await signIn(page, service, service.people.member);
  await expect(getButton(page, "Try Again")).toHaveCount(5);
  await expect(page.getByText(/all set|Running Smoothly|No recent activity/)).toHaveCount(0);
  const top = await getTop(page, "Recent Activity");

  await service.control("fail", { name: "OverviewToDoListQuery", how: "hang" });
  await getButton(page, "Try Again").first().click();
  await expect(getButton(page, "Try Again")).toHaveCount(0);
  expect(await getTop(page, "Recent Activity")).toBe(top);
  await expect.poll(() => getSentVariables(service, "OverviewToDoListQuery")).toHaveLength(2);
  await service.control("release");
  await expect(page.getByText(/^Assigned to Me \(\d+\)$/)).toBeVisible();
  expect(await getTop(page, "Recent Activity")).toBe(top);

  await service.control("fail", { name: "OverviewWorkOrderListQuery", how: "error" });
  await getButton(page, /^Overdue Work Orders: /).click();
  await page.getByRole("dialog").getByRole("button", { name: "Try Again" }).click();
  await expect(getRows(page).nth(1)).toBeVisible();
});

test("without the person's teams, nothing is counted as everything else", async ({ page, service }) => {
  await service.control("fail", { name: "UserTeamsQuery", how: "error" });
  await signIn(page, service, service.people.member);
  await expect(page.getByText(/^Assigned to Me \(\d+\)$/)).toBeVisible();
  await expect(page.getByText(/^Everything Else/)).toHaveText("Everything Else");
  await getButton(page, "Try Again").click();
  await expect(page.getByText(/^Everything Else \(\d+\)$/)).toBeVisible();
});

test("the demo's banner stays in sight, and leads to its tutorial", async ({ page, service }) => {
  const email = service.people.admin;
  await service.control("act", { email, query: "mutation { startDemoMode(organizationId: 1) { success } }" });
  await signIn(page, service, email);
  await getButton(page, /^Overdue Work Orders: /).waitFor();
  await page.getByRole("heading", { name: "Recent Activity" }).scrollIntoViewIfNeeded();
  await expect(getButton(page, "Learn More")).toBeInViewport();
  await getButton(page, "Learn More").click();
  await expect(page.getByText("Make Everything Run Smoothly with Zelmorant")).toBeVisible();
});

test("the first visit is introduced once, and the first steps can be skipped", async ({ page, service }) => {
  const email = "ingrid@lakeside.example";
  await service.control("forget-overview", { email });
  await signIn(page, service, email);
  await expect(page.getByText("Find out what’s happening at Lakeside Clinic at a glance!")).toBeInViewport();
  await getButton(page, "Next").click();
  await expect(page.getByText("Shortcuts that will")).toBeInViewport({ ratio: 1 });
  await getButton(page, "Next").click();
  await getButton(page, "Take Me There!").click();
  await expect(getButton(page, "Create Your First Job in Lakeside Clinic: Done")).toBeDisabled();
  await expect(page.getByText("There aren’t any teams at Lakeside Clinic yet!")).toBeVisible();

  await service.control("fail", { name: "UpdateUserTutorials", how: "refuse", message: "Not now." });
  await getButton(page, "Skip").click();
  await expect(page.getByText("Not now.")).toBeVisible();
  await getButton(page, "OK").click();
  await getButton(page, "Skip").click();
  await expect(page.getByText("You skipped your first steps!")).toBeVisible();
  await expect(page.getByText("First Steps With Zelmorant")).toHaveCount(0);

  await page.reload();
  await expect(getButton(page, /^Overdue Jobs: /)).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});
