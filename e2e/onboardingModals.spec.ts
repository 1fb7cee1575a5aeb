/*
 * Checks the sheets that offer next steps after a first work order, asset or location, the
 * greeting for somebody who returns, and the mailed link to the desktop application. All but the
 * test of the mailed link start from an organization that holds nothing, since these sheets belong
 * to the first thing of a kind. The things are then made in the app's own forms, while the service
 * only adds what a list needs to choose from. A row that is through gets ", Done" in its
 * accessible name, and the inputs that the service received show what was really sent.
 */
import type { Page } from "@playwright/test";
import { expect, leaveApp, openWith, type Service, test } from "./fixture";
import { button, checkbox, heading, tab, text } from "./support/find";
import { expectTabs, makeNewcomer, NEWCOMER, spareTheTours } from "./support/onboardingSteps";
import { closeAlert, openTab, press, pressInBar, signInToTab } from "./support/screen";
import { ask, getAnswer, getInputs, refuse } from "./support/service";

/** The tabs of an organization that holds nothing yet, without the tours. Gives its id. */
async function openEmptyOrganization(page: Page, service: Service) {
  const token = await makeNewcomer(service);
  const query = `mutation { createOrganization(input: { organization: { name: "Harbour Hotel" } }) { organization { id } } }`;
  // The mutation runs as the newcomer, whose token opens the app below, so the page starts inside
  // this organization.
  const { createOrganization } = await ask(service, query, {}, NEWCOMER);
  // This comes before the app opens, so that no tour can lie over the tabs that are awaited next.
  await spareTheTours(service);
  await openWith(page, { authToken: token });
  await expectTabs(page);
  return createOrganization.organization.id;
}

test("the first work order offers what it lacks, and saves each pick", async ({ page, service }) => {
  await openEmptyOrganization(page, service);
  await page.goto("/?type=WORK_ORDER_CREATE");
  await page.getByPlaceholder(/What needs to be done/).fill("Fix the lift in the eastern wing");
  await button(page, "Create").click();
  // The name is cut to 24 characters, even in the middle of a word: of the 32 characters typed,
  // "Fix the lift in the east" remains, followed by an ellipsis.
  await expect(heading(page, "You’ve created “Fix the lift in the east…” successfully!")).toBeVisible();

  await refuse(service, "EditWorkOrder");
  await button(page, "Add an Assignee").click();
  await checkbox(page, /Ada King/).click();
  await button(page, "Done").click();
  await closeAlert(page);
  await button(page, "Add an Assignee").click();
  // The refused pick is still ticked when the list opens again, so Done alone sends it a second
  // time.
  await expect(checkbox(page, /Ada King/)).toBeChecked();
  await button(page, "Done").click();
  await expect(button(page, "Add an Assignee, Done")).toBeVisible();

  // On a dead line, nobody can wait for the last pick.
  await service.control("fail", { name: "EditWorkOrder", how: "hang" });
  await button(page, "Set a Due Date").click();
  await page.getByRole("dialog").getByText("15", { exact: true }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Done" }).click();
  await button(page, "Skip for now").click();
  await expect(heading(page, /You’ve created/)).toBeHidden();
  // Three edits are expected: the refused assignee, the same one again, and the due date that
  // hangs. The poll is needed because the sheet closes without waiting for the last one.
  await expect.poll(() => getInputs(service, "EditWorkOrder")).toHaveLength(3);
  // Leaving after some steps were taken doesn't count as skipping. In the test of the first
  // location no step is taken, and there the skip is recorded.
  expect(await getInputs(service, "UpdateUserTutorials")).toEqual([]);
});

test("somebody who comes back is led to a first asset, and skipping is recorded once", async ({
  page,
  service,
}) => {
  await openEmptyOrganization(page, service);
  // The greeting is for people who return, so the app is started a second time while the
  // organization is still empty.
  await page.reload();
  await expectTabs(page);
  await expect(async () => {
    // The app begins to hear of this a moment after its start.
    await leaveApp(page);
    await expect(heading(page, "Welcome back, Ada!")).toBeVisible({ timeout: 2000 });
  }).toPass();
  await button(page, "Add Asset to track").click();
  await page.getByRole("textbox").first().fill("Lift");
  // Whoever comes back to the form isn't greeted over it.
  const greeting = getAnswer(page, "UserTutorialsQuery");
  await leaveApp(page);
  // The listener above was set before the app was left, so the answer can't slip by. Once it is
  // in, the app has had its reason to greet, and Create must still be within reach.
  await greeting;
  await pressInBar(page, "Create");

  await expect(heading(page, "You’ve created “Lift” successfully!")).toBeVisible();
  // The screen beneath may have a button of the same name; last() takes the one that comes latest
  // in the document.
  await button(page, "Create Work Order").last().click();
  await page.getByPlaceholder(/What needs to be done/).fill("Oil the cables");
  await pressInBar(page, "Create");
  await expect(button(page, "Create Work Order, Done")).toBeVisible();
  await button(page, "Skip for now").last().click();

  await expect(heading(page, "Let’s keep going")).toBeVisible();
  await expect(button(page, "Add Asset to track, Done")).toBeVisible();
  // Both taps of the double click may reach the button before the sheet has gone. The list matched
  // below has exactly one entry, so a skip that was recorded twice wouldn't match.
  await button(page, "Skip for now").dblclick();
  await expect(heading(page, "Let’s keep going")).toBeHidden();
  await expect
    .poll(() => getInputs(service, "UpdateUserTutorials"))
    .toMatchObject([{ tutorialId: "REOPEN_APP_MODAL", completedSteps: ["SKIP"] }]);
});

test("a greeting doesn't cover a form that somebody comes back to", async ({ page, service }) => {
  await openEmptyOrganization(page, service);
  await page.reload();
  await openTab(page, /^Assets/);
  await press(page, "New Asset", "Got it!");
  await page.getByRole("textbox").first().fill("Lift");
  const greeting = getAnswer(page, "UserTutorialsQuery");
  // Each round leaves the app, comes back and gives the query one second; the rejection then makes
  // toPass start another round. All rounds race the same promise, so an answer that arrives
  // between two of them still counts.
  await expect(async () => {
    await leaveApp(page);
    await Promise.race([greeting, page.waitForTimeout(1000).then(() => Promise.reject())]);
  }).toPass();
  // The keys go to whatever has the focus. The value becomes "Lift 2" only if the field kept it,
  // which a greeting on top would have prevented.
  await page.keyboard.type(" 2");
  await expect(page.getByRole("textbox").first()).toHaveValue("Lift 2");
});

test("a first location offers its steps, and skipping all of them is recorded", async ({ page, service }) => {
  await openEmptyOrganization(page, service);
  await openTab(page, /^Assets/);
  // The tab for locations is found on the Assets screen, so that one is opened first.
  await openTab(page, /Locations/i);
  await button(page, "Create").click();
  await page.getByRole("textbox").first().fill("Lobby");
  await button(page, "Create").click();
  await expect(heading(page, "You’ve created “Lobby” successfully!")).toBeVisible();
  await expect(button(page, "Link to a Vendor")).toBeVisible();
  // On a dead line, nobody can wait for this to be recorded.
  await service.control("fail", { name: "UpdateUserTutorials", how: "hang" });
  await button(page, "Skip for now").click();
  await expect(heading(page, /You’ve created/)).toBeHidden();
  // Inputs are noted when a request arrives, not when it is answered, so the skip can be read here
  // although its answer hangs.
  await expect
    .poll(() => getInputs(service, "UpdateUserTutorials"))
    .toMatchObject([{ completedSteps: ["LOCATION_SKIP"] }]);
});

test("a link to the desktop application is mailed", async ({ page, service }) => {
  await signInToTab(page, service, /^More/);
  await button(page, /Reporting/).click();
  await expect(heading(page, "Reporting is available on Desktop!")).toBeVisible();
  await refuse(service, "VerifyUserEmailThroughCampaign");
  await button(page, "Send me the link").click();
  // The refusal's text appears in the sheet, which stays open so that the same button can be
  // tapped again.
  await expect(text(page, "Not today.")).toBeVisible();
  await button(page, "Send me the link").click();
  await expect(text(page, "Link sent! Check your inbox.")).toBeVisible();
  // This point near the left edge lies outside the sheet, and a tap there closes it.
  await page.mouse.click(10, 100);
  await expect(heading(page, "Reporting is available on Desktop!")).toBeHidden();
});

test("picks that are made during a slow save are saved after it, and the last step leads on", async ({
  page,
  service,
}) => {
  await openEmptyOrganization(page, service);
  // The location and the asset come from the service, so the lists have something to pick while
  // the work order is the only thing made in the app.
  for (const query of [
    `mutation { createLocation(input: { location: { name: "Lobby" } }) { success } }`,
    `mutation { createAsset(input: { asset: { name: "Boiler" } }) { success } }`,
  ])
    await ask(service, query, {}, NEWCOMER);
  await page.goto("/?type=WORK_ORDER_CREATE");
  await page.getByRole("textbox").first().fill("Fix it");
  await button(page, "Create").click();

  // The first pick's save is held until the release below, so the location, the assignee and the
  // due date are all picked while it is still open.
  await service.control("fail", { name: "EditWorkOrder", how: "hang" });
  await button(page, "Set an Asset").click();
  await text(page, "Boiler").click();
  await button(page, "Set a Location").click();
  await text(page, "Lobby").click();
  await button(page, "Add an Assignee").click();
  await checkbox(page, /Ada King/).click();
  await button(page, "Done").click();
  await button(page, "Set a Due Date").click();
  await page.getByRole("dialog").getByText("15", { exact: true }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Done" }).click();
  await service.control("release");

  await button(page, "See Reporting Dashboard").click();
  await expect(heading(page, "Reporting is available on Desktop!")).toBeVisible();
  // Four picks make four edits, so none was lost or merged while it waited. There is no poll here:
  // they must have arrived by the time the last step has led on.
  expect(await getInputs(service, "EditWorkOrder")).toHaveLength(4);
});

test("a first location takes a team, a vendor and a work order, and then offers another", async ({
  page,
  service,
}) => {
  // The id is kept because a vendor's input has to name its organization, while a team's doesn't.
  const organizationId = await openEmptyOrganization(page, service);
  for (const query of [
    `mutation { createTeam(input: { team: { name: "Porters" } }) { success } }`,
    `mutation { createVendor(input: { organizationId: ${organizationId}, vendor: { name: "Liftworks" } }) { success } }`,
  ])
    await ask(service, query, {}, NEWCOMER);
  await openTab(page, /^Assets/);
  await openTab(page, /Locations/i);
  await button(page, "Create").click();
  await page.getByRole("textbox").first().fill("Lobby");
  await button(page, "Create").click();

  // Each pair is a row of the sheet and the entry to tick in its list. Waiting for the row's ",
  // Done" keeps the next pick from starting before this one is through.
  for (const [row, name] of [
    ["Add Teams In Charge", "Porters"],
    ["Link to a Vendor", "Liftworks"],
  ] as const) {
    await button(page, row).click();
    await checkbox(page, name).click();
    await button(page, "Done").click();
    await expect(button(page, `${row}, Done`)).toBeVisible();
  }
  await button(page, "Create Work Order").last().click();
  await page.getByPlaceholder(/What needs to be done/).fill("Mop it");
  // The first asset, too: made on the way, it brings no next steps of its own.
  await button(page, /^Asset/).click();
  await button(page, "Create Asset").click();
  await page.getByRole("textbox").first().fill("Lift");
  await pressInBar(page, "Create");
  // The new asset is put into the row it was made from, so its name becomes part of the button's.
  await expect(button(page, /^Asset.*Lift/)).toBeVisible();
  await pressInBar(page, "Create");
  await button(page, "Create a new Location").click();
  await page.getByRole("textbox").first().fill("Cellar");
  await button(page, "Create").click();
  // The second location gets no sheet of its own, and the screen of the first one is what remains.
  await expect(heading(page, "Lobby")).toBeVisible();
  await expect(heading(page, /You’ve created/)).toBeHidden();
});

test("a first asset takes a new location", async ({ page, service }) => {
  await openEmptyOrganization(page, service);
  await openTab(page, /^Assets/);
  // The overview has a Create button too, so the tap waits for a tab that only the Assets screen
  // brings.
  await tab(page, /Locations/i).waitFor();
  await button(page, "Create").click();
  await page.getByRole("textbox").first().fill("Lift");
  await pressInBar(page, "Create");
  await button(page, "Select a Location").click();
  await button(page, "Create Location").click();
  await page.getByRole("textbox").first().fill("Lobby");
  await pressInBar(page, "Create");
  // Making the location is enough to choose it; no further pick is needed to finish the row.
  await expect(button(page, "Select a Location, Done")).toBeVisible();
});

test("a first location that is made for a work order doesn't cover its form", async ({ page, service }) => {
  await openEmptyOrganization(page, service);
  await page.goto("/?type=WORK_ORDER_CREATE");
  await page.getByPlaceholder(/What needs to be done/).fill("Mop it");
  await press(page, /^Location/, "Create Location");
  await page.getByRole("textbox").first().fill("Lobby");
  await pressInBar(page, "Create");
  // The location is the organization's first, yet the form must come back uncovered and with the
  // location filled in.
  await expect(button(page, /^Location.*Lobby/)).toBeVisible();
  await pressInBar(page, "Create");
  await expect(heading(page, /You’ve created “Mop it”/)).toBeVisible();
  // The sheet that finally appears speaks of the work order alone; the location's isn't made up
  // for afterwards.
  await expect(heading(page, /You’ve created “Lobby”/)).toBeHidden();
});
