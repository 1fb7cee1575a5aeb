/*
 * Browser tests of taps that come twice or while a screen is still changing: a tap may act only on
 * what was under the finger when it was aimed. The tests sign in, bring a list or form into place,
 * and then either double-click or click at coordinates measured earlier, because a locator would
 * follow a row that moves. Where the order of loading matters, they hold or hang a named operation
 * of the service, so that the screen opens before its data.
 */
import { expect, test } from "./fixture";
import { button, checkbox, field, getAlert, getRow, getTop, group, text } from "./support/find";
import { getArrived } from "./support/offlineWork";
import {
  openTab,
  pickFile,
  PICTURE,
  press,
  see,
  signInToMore,
  signInToTab,
  stopTime,
} from "./support/screen";
import { ask, getAnswer, holdRequest, makeWorkOrder } from "./support/service";

test("the second half of a double tap presses nothing that has come under the finger", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, /More/);
  await button(page, "Procedures").click();
  await button(page, "Create").click();
  await page.getByPlaceholder("Enter Procedure Name").fill("Roof Walk");

  await test.step("another button of the bar", async () => {
    await button(page, "Save Field").dblclick();
    await expect(button(page, "Create")).toBeVisible();
    await expect(getAlert(page)).toBeHidden();
  });

  await test.step("the cross of the next picture", async () => {
    await page.goto("/");
    await openTab(page, /Work Orders/);
    await button(page, "Create").click();
    await button(page, "Create Work Order").click();
    const crosses = button(getTop(page), /^Remove/);
    await button(page, "Add or take pictures").click();
    await pickFile(page, "My Photos", [PICTURE, PICTURE, PICTURE]);
    await expect(crosses).toHaveCount(3);
    // Both clicks land on the same point. The first removes one of three pictures and may bring
    // the next cross there; two crosses left means that the second click removed nothing.
    await crosses.first().dblclick();
    await expect(crosses).toHaveCount(2);
  });
});

test("the first pick in a list leaves the rows where the next tap goes", async ({ page, service }) => {
  await signInToTab(page, service, /Work Orders/);
  await press(page, "Create", "Create Work Order", /^Assign to/);
  const people = [checkbox(page, "Grace Okafor"), checkbox(page, "Marco Silva")];
  for (const person of people) await person.waitFor();
  // All places are measured before the first click, so the second click goes where its row stood
  // before the first pick.
  const places = await Promise.all(people.map((person) => person.boundingBox()));
  // Raw mouse clicks neither wait nor scroll: a row whose top is at 300 is clicked at (60, 305).
  for (const place of places) await page.mouse.click(60, (place?.y ?? 0) + 5);
  for (const person of people) await expect(person).toBeChecked();
});

test("a double tap ticks a box, and leaves it so", async ({ page, service }) => {
  const { member } = service.people;
  const steps = [{ type: "CHECKLIST", label: "Replaced", choices: [{ label: "Oil" }, { label: "Belt" }] }];
  const id = await makeWorkOrder(service, "Seal drum 7", member, steps);
  await signInToTab(page, service, /Work Orders/, member);
  await press(page, /^Seal drum 7/, "Start Procedure");
  await checkbox(page, "Oil").dblclick();
  // Read from the service, not from the box. A checklist's value arrives as a JSON string, hence
  // one string within the list of what the row holds.
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Replaced: ['["Oil"]'] });

  await press(page, "Back", /^Parts/);
  await getTop(page).getByRole("searchbox").fill("belt");
  // Waits until the search has narrowed the list, so that no row moves between aiming and
  // clicking.
  await expect(getTop(page).getByRole("checkbox")).toHaveCount(1);
  await checkbox(page, /^V-Belt/).dblclick();
  await press(page, "Next");
  await expect(group(page, "V-Belt B68")).toBeVisible();
});

test("a double tap opens a filter, and leaves it so", async ({ page, service }) => {
  await signInToTab(page, service, /Work Orders/);
  await press(page, "Filter");
  // If both clicks toggled the row, it would end up closed and "High" would be hidden.
  await getRow(page, /^Priority/).dblclick();
  await expect(checkbox(page, "High")).toBeVisible();
});

test("a second pick for a conversation, which can have a name then, leaves them there, too", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "Messages");
  await press(page, "New Message");
  const people = [/^Grace/, /^Jonas/, /^Marco/].map((name) => checkbox(page, name));
  for (const person of people) await person.waitFor();
  const places = await Promise.all(people.map((person) => person.boundingBox()));
  for (const place of places) await page.mouse.click(60, (place?.y ?? 0) + 5);
  for (const person of people) await expect(person).toBeChecked();
});

test("a row that a colleague has added puts no other one under the finger", async ({ page, service }) => {
  // Must come before the page loads, as `stopTime` later pauses this clock.
  await page.clock.install();
  await signInToTab(page, service, /Work Orders/);
  await press(page, "Create", "Create Work Order", /^Asset/);
  const boiler = getTop(page).getByRole("radio", { name: /^Boiler 2/ });
  await boiler.waitFor();
  await press(page, "Back");
  // Added after the first visit has loaded the list, so only the next answer brings the new row.
  await ask(service, 'mutation { createAsset(input: { asset: { name: "Air Dryer" } }) { success } }');
  const asking = await holdRequest(page, "AssetListQuery", () => press(page, /^Asset/));
  // A trial click waits until the row stands still and can be clicked, but doesn't click. The
  // place measured next is therefore final.
  await boiler.click({ trial: true });
  const place = await boiler.boundingBox();
  await stopTime(page);
  await asking.continue();
  // Time moves in steps of 20 ms until the new row shows, so the tap that follows comes right
  // after the list has changed.
  await expect(async () => {
    await page.clock.runFor(20);
    await expect(text(page, "Air Dryer")).toBeVisible({ timeout: 1 });
  }).toPass();
  await page.mouse.click(60, (place?.y ?? 0) + 5);
  await page.clock.runFor(1000);
  await boiler.click();
  await page.clock.resume();
  await expect(button(page, /^Asset/)).toContainText("Boiler 2");
});

test("the people wait for the teams in charge, which come above them", async ({ page, service }) => {
  await signInToTab(page, service, /Work Orders/);
  await press(page, "Create", "Create Work Order", /^Assign to/);
  const grace = checkbox(page, "Grace Okafor");
  await grace.waitFor();
  await press(page, "Back", /^Asset/);
  await getTop(page)
    .getByRole("radio", { name: /^Guest Lift/ })
    .click();
  const asking = await holdRequest(page, "RelevantTeamsQuery", () => press(page, /^Assign to/));
  await expect(page.getByRole("progressbar")).toBeVisible();
  // An absent row counts as hidden, so the progress bar is awaited first as proof that the screen
  // has opened.
  await expect(grace).toBeHidden();
  await asking.continue();
  await expect(grace).toBeVisible();
  await expect(text(page, "Relevant Teams")).toBeVisible();
});

test("a form opens with all its fields, also on a slow line", async ({ page, service }) => {
  // Listens before signing in, since the answer may come during it.
  const fields = getAnswer(page, "EntityFormsQuery");
  await signInToMore(page, service, /Parts Inventory/);
  await fields;
  await service.control("fail", { name: "PartFormEntitiesQuery", how: "hang" });
  await press(page, "Create");
  await expect(field(page, "Order number")).toBeVisible();
});

test("a new request opens without the fields that its organization hides", async ({ page, service }) => {
  await service.control("form-fields", { email: service.people.admin, hiddenInRequests: ["priority"] });
  const fields = getAnswer(page, "OrganizationWorkRequestFormFieldsQuery");
  await signInToTab(page, service, /Work Orders/);
  await fields;
  await press(page, "Create", "Create Request");
  // Once "Files" shows, the form is drawn. The check after it waits just 1 ms, so a field that
  // appears and then vanishes fails it.
  await see(page, "Files");
  await expect(text(getTop(page), "Priority")).toBeHidden({ timeout: 1 });
});
