/*
 * Checks the overview: its figures, the sheets that open from them, the choice of a team, failed
 * queries and the introduction on a first visit. Figures are read from the tiles' accessible
 * names, and lists from the rows of the open sheet. Where a colleague changes something, that goes
 * through the service while the page stays open, so the app has to catch up without a reload. A
 * sheet covers the tiles, so it is closed before the next one is opened.
 */
import type { Page } from "@playwright/test";
import { expect, leaveApp, signIn, test } from "./fixture";
import { button, checkbox, heading, radio, tab, text } from "./support/find";
import { openTab, press } from "./support/screen";
import {
  ask,
  findOpenWorkOrder,
  findWorkOrder,
  getSent,
  holdSubscriptions,
  makeWorkOrder,
  refuse,
  setStatus,
} from "./support/service";

/**
 * The filter leaves out buttons without any text, such as those that show just an icon, so that
 * the rest can be counted as rows.
 */
const getRows = (page: Page) => page.getByRole("dialog").getByRole("button").filter({ hasText: /./ });
/**
 * The distance is measured from the top of the viewport, so both a shifted layout and a scrolled
 * page would change it.
 */
const getHeadingY = async (page: Page, name: string) => (await heading(page, name).boundingBox())?.y;

/**
 * Waits until the sheet has left the document, so the next tap can't land on one that is still
 * closing.
 */
async function closeSheet(page: Page) {
  await button(page, "Close").click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
}

// One zone lies behind UTC and the other nine hours ahead of it. A day or week that is reckoned in
// the wrong zone can therefore differ between the figure and its list.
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
        const figure = button(page, new RegExp(`^${name}: \\d+$`));
        // "Due Today: 4" is split into the name and "4", which gives 4. Without a label the result
        // is NaN, which fails the next check.
        const count = Number((await figure.getAttribute("aria-label"))?.split(": ")[1]);
        // With a figure of 0, an empty list would agree with it and prove little.
        expect(count).toBeGreaterThan(0);
        // Tiles take one tap a second.
        await expect(async () => {
          // A sheet that comes late covers its tile.
          if (await page.getByRole("dialog").isHidden()) await figure.click({ timeout: 2000 });
          // If no sheet shows within 700 ms, toPass starts over, and the tile is tapped again
          // unless the sheet has come in the meantime.
          await expect(page.getByRole("dialog")).toBeVisible({ timeout: 700 });
        }).toPass();
        await expect(getRows(page)).toHaveCount(count);
        await closeSheet(page);
      }
    });
  });

test("a sheet lists what came while the app was put away", async ({ page, service }) => {
  await page.clock.install();
  await signIn(page, service, service.people.admin);
  await button(page, /^High Priority Work Orders: \d+$/).click();
  await expect(getRows(page)).not.toHaveCount(0);
  await leaveApp(page, { comesBack: false });
  // Five seconds pass at once while the app is away, before the colleague makes the work order.
  await page.clock.fastForward(5000);
  await ask(
    service,
    `mutation { createWorkOrder(input: { workOrder: { title: "Fix the lift", priority: HIGH } }) { success } }`,
    {},
    service.people.member,
  );
  // Without the option, this call ends with the app's return, and the sheet that stayed open has
  // to bring itself up to date.
  await leaveApp(page);
  await expect(page.getByRole("dialog")).toContainText("Fix the lift");
});

test("a sheet comes back once after its work order, and new things lead to their screens", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await button(page, /^Overdue Work Orders: /).click();
  await getRows(page).first().click();
  await button(page, "Back").click();
  await expect(page.getByRole("dialog").getByRole("heading", { name: "Overdue Work Orders" })).toBeVisible();
  await closeSheet(page);

  // A request that is approved leads to its work order, which the sheet mustn't cover.
  await button(page, /^Requests Pending Approval: /).click();
  await getRows(page).first().click();
  await press(page, "Approve Request", "Create");
  // Playwright can't click a tab that something covers, so this tap also shows that the sheet
  // stayed away from the work order.
  await tab(page, "Comments").click();
  await button(page, "Back").click();
  await openTab(page, "Overview");
  // The sheet must have come back with the overview, or there would be no Close to tap.
  await closeSheet(page);

  await button(page, "Create").click();
  await expect(getRows(page)).toHaveText(["Work Order", "Request", "Asset", "Location", "Part"]);
  await button(page, "Location").click();
  await expect(heading(page, "New Location")).toBeVisible();
  // Unlike the lists above, the Create menu has served its purpose once something was chosen, so
  // going back must not open it again.
  await page.goBack();
  await expect(text(page, "Hello, Amelia!")).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);

  await button(page, "Message").click();
  await checkbox(page, "Summer Renovation").click();
  await expect(page.getByPlaceholder("Write a message…")).toBeVisible();
});

test("the figures follow the person's own changes and a colleague's", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await button(page, "Completed This Week: 3").waitFor();
  await text(page, "Order new carbon filters").first().click();
  await radio(page, "Done").click();
  // Edit disappears once the work order counts as done, so waiting for that keeps Back from
  // overtaking the change.
  await expect(button(page, "Edit")).toBeHidden();
  await button(page, "Back").click();
  await expect(button(page, "Completed This Week: 4")).toBeVisible();
  await expect(text(page, "Assigned to Me", { exact: true })).toBeVisible();

  await setStatus(service, (await findOpenWorkOrder(service)).id, "DONE", service.people.member);
  // The figure rises from 3 to 4 by the person's own change and from 4 to 5 by the colleague's,
  // without a reload.
  await expect(button(page, "Completed This Week: 5")).toBeVisible();

  await button(page, "Requests Pending Approval: 4").click();
  await expect(getRows(page)).toHaveCount(4);
  await ask(
    service,
    'mutation { createWorkRequest(input: { organizationId: 1, workRequest: { title: "Soap is out" } }) { success } }',
    {},
    service.people.requester,
  );
  await getRows(page).filter({ hasText: "Soap is out" }).waitFor();
  await closeSheet(page);
  // The open sheet took in the new request first; the tile has to follow, from 4 to 5.
  await expect(button(page, "Requests Pending Approval: 5")).toBeVisible();

  await button(page, "View All").last().click();
  await getRows(page).first().waitFor();
  const id = await makeWorkOrder(service, "Oil the hinges");
  const hinges = getRows(page).filter({ hasText: "Oil the hinges" });
  await hinges.waitFor();
  // Archiving is the opposite case: a row must also leave the open list, not just join it.
  await ask(service, `mutation { archiveWorkOrder(workOrderId: ${id}, archive: true) { success } }`);
  await expect(hinges).toHaveCount(0);
});

test("a technician's to-do list follows what a colleague does", async ({ page, service }) => {
  await signIn(page, service, service.people.member);
  await expect(text(page, "Assigned to Me (4)")).toBeVisible();
  const id = await findWorkOrder(service, "Lift stops");
  await ask(service, `mutation { archiveWorkOrder(workOrderId: ${id}, archive: true) { success } }`);
  // An archived work order leaves the list as a finished one would, so the count drops from 4 to
  // 3.
  await expect(text(page, "Assigned to Me (3)")).toBeVisible();
});

test("a team is picked with Done, and a cancelled choice is forgotten", async ({ page, service }) => {
  await signIn(page, service, service.people.member);
  const team = page.getByRole("radio").first();
  // Beside the first card, of which it shows a bit.
  await expect(button(page, "Assigned To My Teams")).toBeInViewport();
  const everythingElse = text(page, /^Everything Else \(\d+\)$/);
  await everythingElse.waitFor();
  await button(page, "Assigned To My Teams").click();
  await team.click();
  await expect(team).toBeChecked();
  await button(page, "Cancel").click();
  await button(page, "Assigned To My Teams").click();
  // A tick is just a draft until Done. Cancel drops it, so the sheet opens without it the next
  // time.
  await expect(team).not.toBeChecked();
  await team.click();
  // The text of a choice may run over several lines, with the name on the last: "AB\nPorters"
  // gives "Porters". The button outside must then bear that name.
  const name = (await team.innerText()).split("\n").at(-1) ?? "";
  await button(page, "Done").click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(button(page, name)).toBeVisible();
  // The latest query must carry exactly one team: [7] matches the pattern, while [] and [7,9]
  // don't.
  await expect
    .poll(async () => JSON.stringify((await getSent(service, "OverviewWorkOrderListQuery")).at(-1)))
    .toMatch(/"teams":\[\d+\]/);

  const title = await everythingElse.innerText();
  await button(page, "View All").last().click();
  // The title is read after the team was picked. "Everything Else (12)" gives 12, and the full
  // list must have as many rows.
  await expect(getRows(page)).toHaveCount(Number(/\d+/.exec(title)?.[0]));
});

test("failed queries say so, and an answer that comes later doesn't move the page", async ({
  page,
  service,
}) => {
  await holdSubscriptions(page);
  for (const name of [
    "OverviewStatisticsQuery",
    "OverviewToDoListQuery",
    "OverviewWorkOrderListQuery",
    "OrganizationActivityStreamQuery",
  ])
    await service.control("fail", { name, how: "error" });
  await signIn(page, service, service.people.member);
  // Four failing queries make five buttons, so at least one failure shows in more than one place.
  await expect(button(page, "Try Again")).toHaveCount(5);
  // A failure must not pass for an empty result, which would tell people that nothing is left to
  // do.
  await expect(page.getByText(/all set|Running Smoothly|No recent activity/)).toHaveCount(0);
  const top = await getHeadingY(page, "Recent Activity");

  for (const name of ["OverviewToDoListQuery", "OrganizationActivityStreamQuery"])
    await service.control("fail", { name, how: "hang" });
  // One tap takes away all five buttons, so it asks again for everything that failed. Two of the
  // queries now hang, which keeps the page in its waiting state for the checks below.
  await button(page, "Try Again").first().click();
  await expect(button(page, "Try Again")).toHaveCount(0);
  await expect(text(page, "No recent activity")).toBeHidden();
  expect(await getHeadingY(page, "Recent Activity")).toBe(top);
  // The first request is the one that failed and the second is the retry, so the tap sent the
  // query just once.
  await expect.poll(() => getSent(service, "OverviewToDoListQuery")).toHaveLength(2);
  await service.control("release");
  await expect(text(page, /^Assigned to Me \(\d+\)$/)).toBeVisible();
  // The position is compared a second time, now with the answer in place of the waiting state.
  expect(await getHeadingY(page, "Recent Activity")).toBe(top);

  await service.control("fail", { name: "OverviewWorkOrderListQuery", how: "error" });
  await button(page, /^Overdue Work Orders: /).click();
  await page.getByRole("dialog").getByRole("button", { name: "Try Again" }).click();
  // Try Again has text and counts as a row itself, so only a second row shows that the list has
  // arrived.
  await expect(getRows(page).nth(1)).toBeVisible();
});

test("without the person's teams, nothing is counted as everything else", async ({ page, service }) => {
  await holdSubscriptions(page);
  // The second one is asked for the device's copies.
  await service.control("fail", { name: "UserTeamsQuery", how: "error" });
  await service.control("fail", { name: "WorkOrderCalendarMeInfoQuery", how: "error" });
  await signIn(page, service, service.people.member);
  await expect(text(page, /^Assigned to Me \(\d+\)$/)).toBeVisible();
  // Everything else means whatever isn't the teams' work, which can't be counted while the teams
  // are unknown. A plain string has to match the whole text, so a number in brackets would fail
  // here.
  await expect(text(page, /^Everything Else/)).toHaveText("Everything Else");
  await button(page, "Try Again").click();
  await expect(text(page, /^Everything Else \(\d+\)$/)).toBeVisible();
});

test("the demo's banner stays in sight, and leads to its tutorial", async ({ page, service }) => {
  await ask(service, "mutation { startDemoMode(organizationId: 1) { success } }");
  await signIn(page, service, service.people.admin);
  await button(page, /^Overdue Work Orders: /).waitFor();
  // The page is scrolled down to its last section, so the banner is in view only if it doesn't
  // scroll along.
  await heading(page, "Recent Activity").scrollIntoViewIfNeeded();
  await expect(button(page, "Learn More")).toBeInViewport();
  await button(page, "Learn More").click();
  await expect(text(page, "Make Everything Run Smoothly with Zelmorant")).toBeVisible();
});

test("the first visit is introduced once, and the first steps can be skipped", async ({ page, service }) => {
  const email = "ingrid@lakeside.example";
  // The account is reset before the sign-in, so that the app meets it as a first visit.
  await service.control("forget-overview", { email });
  await signIn(page, service, email);
  await expect(text(page, "Find out what’s happening at Lakeside Clinic at a glance!")).toBeInViewport();
  await button(page, "Next").click();
  // A ratio of 1 asks for the whole text to be in view, not just an edge of it.
  await expect(text(page, "Shortcuts that will")).toBeInViewport({ ratio: 1 });
  await button(page, "Next").click();
  await button(page, "Take Me There!").click();
  await expect(button(page, "Create Your First Job in Lakeside Clinic: Done")).toBeDisabled();
  await expect(text(page, "There aren’t any teams at Lakeside Clinic yet!")).toBeVisible();

  await refuse(service, "UpdateUserTutorials", "Not now.");
  await button(page, "Skip").click();
  await expect(text(page, "Not now.")).toBeVisible();
  await button(page, "OK").click();
  // The refused skip must leave the first steps in place, so that Skip can be tapped again.
  await button(page, "Skip").click();
  await expect(text(page, "You skipped your first steps!")).toBeVisible();
  await expect(page.getByText("First Steps With Zelmorant")).toHaveCount(0);

  await page.reload();
  // The tile shows that the page is up again; only then does a missing dialog mean that the
  // introduction stayed away.
  await expect(button(page, /^Overdue Jobs: /)).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});
