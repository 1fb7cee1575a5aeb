/*
 * Browser tests drive the work order filters through the screen, while helpers change data or
 * disturb answers on the service behind it. A test opens the filter screen, sets rows there,
 * presses Apply and then judges the list by whether known titles are visible or hidden. The text
 * of a filter row carries its current value, so finding a row such as "Status Any" is itself a
 * check. Where answers are held back, the order matters: hold, act, start waiting for the answer,
 * release, and look at the screen last.
 */
import type { Page } from "@playwright/test";
import { addDays } from "date-fns";
import { expect, type Service, test } from "./fixture";
import { buttonWith, checkbox, field, getInSheet, getRow, getSheet, getTop, text } from "./support/find";
import { pressInBar, see, signInToTab } from "./support/screen";
import { ask, getAnswer, holdAnswer, loseAnswer, makeWorkOrder, refuse, setStatus } from "./support/service";

/**
 * These two titles serve as probes. The leak is expected to pass In Progress with Coolant Pump 3,
 * where the lift drops out; the lift passes High priority but not Low.
 */
const leak = "Coolant pump 3 is leaking at the shaft seal";
const lift = "Lift stops between the floors";

async function openFilters(page: Page, service: Service): Promise<void> {
  await signInToTab(page, service, "Work Orders");
  // Waiting for the lift ensures that the unfiltered list has loaded before Filter is pressed, so
  // a later check that it is hidden shows a change.
  await expect(buttonWith(page, lift)).toBeVisible();
  await pressInBar(page, "Filter");
}

/** Opens the row, chooses, and closes it again. */
async function choose(page: Page, row: RegExp, option: string): Promise<void> {
  await getRow(page, row).click();
  // A click toggles, so choosing an option that is already ticked takes it away. Other options
  // stay: Low and then High gives "Priority Low, High".
  await checkbox(getTop(page), option).click();
  // The row's text has changed by now, for example from "Status Any" to "Status In Progress". A
  // pattern for the start of the text, such as /^Status/, still finds it, where the full old text
  // would not.
  await getRow(page, row).click();
}

test("filters the list once they are applied, and clears them", async ({ page, service }) => {
  await openFilters(page, service);
  await choose(page, /^Status/, "In Progress");
  await getRow(page, "Asset All").click();
  await getTop(page).getByRole("searchbox").fill("coolant pump 3");
  await checkbox(getTop(page), "Coolant Pump 3").click();
  await pressInBar(page, "Done");

  // The picker shows the choice, although it isn't applied to the list yet.
  await getRow(page, "Asset 1 Asset").click();
  await expect(checkbox(getTop(page), "Coolant Pump 3")).toBeChecked();
  await pressInBar(page, "Back");
  await getRow(page, "Apply").click();
  // The visible row is awaited first because toBeHidden also passes while the list is still empty.
  await expect(buttonWith(page, leak)).toBeVisible();
  await expect(buttonWith(page, lift)).toBeHidden();

  // The filters outlast a restart.
  await page.reload();
  await expect(buttonWith(page, leak)).toBeVisible();
  await pressInBar(page, "Filter");
  // The row's text shows that the status itself survived the reload, which a visible title alone
  // would not prove.
  await expect(getRow(page, "Status In Progress")).toBeVisible();
  await pressInBar(page, "Clear Filters");
  await expect(getRow(page, "Status Any")).toBeVisible();
  await pressInBar(page, "Back");
  // No Apply was pressed after Clear Filters, so clearing has to reach the list by itself.
  await expect(buttonWith(page, lift)).toBeVisible();
});

test("what a colleague reopens is in the filtered list only while it passes the filters", async ({
  page,
  service,
}) => {
  const title = "Oil the gate";
  const id = await makeWorkOrder(service, title);
  // Counting from today keeps the test independent of the date it runs on: 3 days fall within
  // "Next 7 Days", 30 days fall outside.
  const setDueDate = (days: number) =>
    ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
      input: { workOrderId: id, workOrder: { dueDate: { date: addDays(new Date(), days).toISOString() } } },
    });
  await setDueDate(3);
  await setStatus(service, id, "DONE");
  await openFilters(page, service);
  await getRow(page, /^Due Date/).click();
  await getTop(page).getByText("Next 7 Days").click();
  await getRow(page, "Apply").click();
  // This row's disappearance tells that the filter is in force before the colleague's changes
  // begin.
  await expect(buttonWith(page, "Order new carbon filters")).toBeHidden();

  // The change goes straight to the service, so the open page has to pick it up without a reload.
  // With the due date at 3 days, the status was what kept the work order out; moving the date to
  // 30 days then removes it again.
  await setStatus(service, id, "OPEN");
  await expect(buttonWith(page, title)).toBeVisible();
  await setDueDate(30);
  await expect(buttonWith(page, title)).toBeHidden();
});

test("saves filters, applies them, deletes and restores them", async ({ page, service }) => {
  await openFilters(page, service);
  await expect(getRow(page, "Save Filter")).toBeHidden();
  await choose(page, /^Priority/, "High");

  // Locators are looked up anew at each use, so these also work when the sheet is opened a second
  // time.
  const sheet = page.getByRole("dialog", { name: "Save to My Filters" });
  const name = sheet.getByRole("textbox");
  const submit = () =>
    // A glove touches twice.
    sheet.getByRole("button", { name: "Done" }).evaluate(async (button: HTMLElement) => {
      // Clicking inside the page skips Playwright's waiting for a ready button. The second click
      // therefore lands one frame after the first, even if the sheet is already closing.
      button.click();
      await new Promise(requestAnimationFrame);
      button.click();
    });
  await test.step("they are saved after a refusal, and applied", async () => {
    await refuse(service, "SaveWorkOrderFilters", "Too many filters.");
    await getRow(page, "Save Filter").click();
    await name.fill("Now");
    await submit();
    await expect(page.getByRole("alert")).toContainText("Too many filters.");
    await getRow(page, "Save Filter").click();
    // The refused name must still be there when the sheet is reopened, so the person needn't type
    // it again.
    await expect(name).toHaveValue("Now");
    await loseAnswer(page, "SaveWorkOrderFilters");
    await submit();

    // The new one is chosen already.
    await expect(getTop(page).getByRole("radio", { name: "Now" })).toBeChecked();
    await getRow(page, "Apply").click();
    await expect(buttonWith(page, lift)).toBeVisible();
    await expect(buttonWith(page, "Order new carbon filters")).toBeHidden();
  });

  await test.step("they are deleted", async () => {
    await pressInBar(page, "Filter");
    // The chosen filters already have a name here, so saving them again isn't offered.
    await expect(getRow(page, "Save Filter")).toBeHidden();
    await getRow(page, "My Filters Now").click();
    await pressInBar(page, "More");
    await buttonWith(page, "Delete Now").click();
    await expect(page.getByRole("status").filter({ hasText: "was deleted" })).toBeVisible();
    // Deleting takes away the name but leaves High priority, which the list already has, so there
    // is nothing to apply.
    await expect(getRow(page, "Apply")).toBeDisabled();
  });

  await test.step("they are restored", async () => {
    // The filters themselves stay, only their name is gone.
    await getTop(page).getByRole("radio", { name: "Now" }).click();
    await pressInBar(page, "More");
    await buttonWith(page, "Restore Now").click();
    await expect(page.getByRole("status").filter({ hasText: "was restored" })).toBeVisible();
    await pressInBar(page, "Back");
    // Restoring brings the saved filters back without choosing them: this row asks for a selection
    // while the priority stays High.
    await expect(getRow(page, "My Filters Select")).toBeVisible();
    await expect(getRow(page, "Priority High")).toBeVisible();
  });

  await test.step("nothing is filtered any more once they are cleared where they were picked", async () => {
    await getRow(page, "My Filters Select").click();
    await getTop(page).getByRole("radio", { name: "Now" }).click();
    await pressInBar(page, "More");
    await buttonWith(page, "Clear Filters").click();
    await pressInBar(page, "Back");
    await expect(getRow(page, "Priority Any")).toBeVisible();
    await pressInBar(page, "Back");
    await expect(buttonWith(page, "Order new carbon filters")).toBeVisible();
  });
});

test("filters that are saved or deleted late change nothing that the person has chosen meanwhile", async ({
  page,
  service,
}) => {
  await openFilters(page, service);
  await choose(page, /^Priority/, "Low");
  await getRow(page, "Apply").click();
  await expect(buttonWith(page, lift)).toBeHidden();
  await pressInBar(page, "Filter");
  await getRow(page, "Save Filter").click();
  await field(getSheet(page), "Filter Name").fill("Later");
  // The click is passed in as a function so that the answer can be held from the moment the
  // request is made.
  const releaseSaved = await holdAnswer(page, "SaveWorkOrderFilters", () => getInSheet(page, "Done").click());
  await pressInBar(page, "Clear Filters");
  await pressInBar(page, "Back");
  await buttonWith(page, lift).click();
  await see(page, "Tap to update");
  // Waiting has to start before the release, or the answer could pass unnoticed and the test would
  // hang.
  const saved = getAnswer(page, "SaveWorkOrderFilters");
  releaseSaved();
  await saved;
  await pressInBar(page, "Back");
  // Low priority hides the lift, so seeing it proves that the late answer didn't bring the cleared
  // filter back.
  await expect(buttonWith(page, lift)).toBeVisible();

  await pressInBar(page, "Filter");
  await choose(page, /^Priority/, "Low");
  await getRow(page, "Apply").click();
  await expect(buttonWith(page, lift)).toBeHidden();
  await pressInBar(page, "Filter");
  await getRow(page, /^My Filters/).click();
  await getTop(page).getByRole("radio", { name: "Later" }).click();
  await pressInBar(page, "More");
  const releaseDeleted = await holdAnswer(page, "ArchiveSavedWorkOrderFilters", () =>
    buttonWith(page, "Delete Later").click(),
  );
  await pressInBar(page, "Back");
  // Low is still ticked from the filters being deleted, so this adds High to it. The lift then
  // shows again, and both priorities must outlast the late answer.
  await choose(page, /^Priority/, "High");
  await getRow(page, "Apply").click();
  await expect(buttonWith(page, lift)).toBeVisible();
  const deleted = getAnswer(page, "ArchiveSavedWorkOrderFilters");
  releaseDeleted();
  await deleted;
  await pressInBar(page, "Filter");
  await expect(getRow(page, "Priority Low, High")).toBeVisible();

  // Nothing is filtered any more, so nothing has the new name.
  await getRow(page, "Save Filter").click();
  await field(getSheet(page), "Filter Name").fill("Both");
  const releaseBoth = await holdAnswer(page, "SaveWorkOrderFilters", () => getInSheet(page, "Done").click());
  await pressInBar(page, "Clear Filters");
  const both = getAnswer(page, "SaveWorkOrderFilters");
  releaseBoth();
  await both;
  await getRow(page, "My Filters Select").click();
  // The check needs the radio button to exist, so it proves both that the filters were saved and
  // that they weren't chosen.
  await expect(getTop(page).getByRole("radio", { name: "Both" })).not.toBeChecked();

  await getTop(page).getByRole("radio", { name: "Both" }).click();
  await pressInBar(page, "More");
  const release = await holdAnswer(page, "ArchiveSavedWorkOrderFilters", () =>
    buttonWith(page, "Delete Both").click(),
  );
  const other = getTop(page).getByRole("radio", { name: "Later" });
  await other.click();
  release();
  // The message has to appear first; otherwise the next check could pass before the deletion's
  // answer arrived.
  await see(page, /Both.* was deleted/);
  await expect(other).toBeChecked();
});

test("filters that the device can't apply are left to the service, and no other rows show meanwhile", async ({
  page,
  service,
}) => {
  const save = (label: string, filters: object) =>
    ask(
      service,
      "mutation($input: SaveWorkOrderFiltersInput!) { saveWorkOrderFilters(input: $input) { success } }",
      { input: { label, filters: JSON.stringify(filters) } },
    );
  // These filters name a category by its label, whereas the third set below uses an id that no
  // category is expected to have.
  await save("Damaged", { tagLabel: ["Damage"] });
  await save("Projects", { tagLabel: ["Project"] });
  await save("Deleted category", { tag: [999_999] });
  const { me } = await ask(service, "{ me { organization { vendors { id name } } } }");
  // The test needs at least two vendors: the first is archived, the second shows that the vendor
  // choices have loaded.
  const [vendor, otherVendor] = me.organization.vendors;
  await ask(service, `mutation { archiveVendor(vendorId: ${vendor.id}, archive: true) { success } }`);
  const apply = async (label: string) => {
    await getRow(page, /^My Filters/).click();
    await getTop(page).getByRole("radio", { name: label }).click();
    await getRow(page, "Apply").click();
  };

  await openFilters(page, service);
  await test.step("a category is found by its name", async () => {
    // While the answer is held, the heading must already be there and the rows of the earlier list
    // must be gone.
    const release = await holdAnswer(page, "WorkOrderListQuery", () => apply("Damaged"));
    await expect(text(page, "Results for Open Work Orders")).toBeVisible();
    await expect(buttonWith(page, "Order new carbon filters")).toBeHidden();
    release();
    await expect(buttonWith(page, leak)).toBeVisible();
    await expect(buttonWith(page, "Order new carbon filters")).toBeHidden();
  });

  await test.step("a failure shows no other rows", async () => {
    await pressInBar(page, "Filter");
    await service.control("fail", { name: "WorkOrderListQuery", how: "error", times: 9 });
    await apply("Projects");
    await expect(text(page, "can't load this view")).toBeVisible();
    // The failure has to be lifted before reloading, so that the new attempt can succeed.
    await service.control("release");
    await buttonWith(page, "More actions").click();
    await buttonWith(page, "Try reloading").click();
    await expect(buttonWith(page, "Paint the corridor")).toBeVisible();
    await expect(buttonWith(page, leak)).toBeHidden();
  });

  await test.step("deleted categories and vendors", async () => {
    await pressInBar(page, "Filter");
    await apply("Deleted category");
    await expect(buttonWith(page, "Paint the corridor")).toBeHidden();
    await pressInBar(page, "Filter");
    // The missing category is listed as "Unknown" and is already ticked by the saved filters, so
    // this click unticks it and the leak can return.
    await choose(page, /^Categories/, "Unknown");
    await getRow(page, /^Vendor/).click();
    await expect(text(getTop(page), otherVendor.name)).toBeVisible();
    await expect(text(getTop(page), vendor.name)).toBeHidden();
    await getRow(page, "Apply").click();
    await expect(buttonWith(page, leak)).toBeVisible();
  });
});

test("the list shows all that the service finds under a filter, also when colleagues change it", async ({
  page,
  service,
}) => {
  const { me } = await ask(service, "{ me { organization { locations2 { data { id name } } } } }");
  // Without a location called "Roof", find gives undefined and the test stops here with an error.
  const { id: locationId } = me.organization.locations2.data.find(
    ({ name }: { name: string }) => name === "Roof",
  );
  const create = (title: string, description: string) =>
    ask(
      service,
      "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { success } }",
      { input: { workOrder: { title, description, locationId } } },
      service.people.member,
    );
  // The word searched for below, "dried", is in the description and not in the title, so the
  // search has to look beyond titles.
  await create("Vérifier the skylight", "Its seal has dried out.");
  await openFilters(page, service);
  await getRow(page, "Location All").click();
  await getTop(page).getByRole("searchbox").fill("roof");
  await checkbox(getTop(page), "Roof").click();
  await pressInBar(page, "Done");
  await getRow(page, "Apply").click();
  await expect(buttonWith(page, lift)).toBeHidden();

  await page.getByRole("searchbox", { name: "Search Work Orders" }).fill("dried");
  await expect(buttonWith(page, "Search results (1)")).toBeVisible();
  await expect(buttonWith(page, "Vérifier the skylight")).toBeVisible();
  // This one matches both the Roof filter and the search, and must join the results without a
  // reload or a new search.
  await create("Paint the hatch", "The old paint has dried out, too.");
  await expect(buttonWith(page, "Paint the hatch")).toBeVisible();

  // The schedule has the same filters, and so has the list afterwards.
  await buttonWith(page, "Schedule").click();
  await pressInBar(page, "Filter");
  await expect(getRow(page, "Location 1 Location")).toBeVisible();
});
