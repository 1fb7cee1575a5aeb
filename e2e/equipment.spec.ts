import type { Page } from "@playwright/test";
import { expect, type Service, test } from "./fixture";
import { checkbox, getInBar, getInSheet, getRow, getTop, tab, text } from "./support/find";
import {
  answer,
  chooseOption,
  closeAlert,
  goBack,
  makeTextFile,
  openTab,
  pickFile,
  pressInBar,
  see,
  signInToTab,
  switchOrganization,
} from "./support/screen";
import {
  ask,
  getAnswer,
  getSent,
  getSentInput,
  holdRequest,
  loseAnswer,
  loseRequest,
  refuse,
} from "./support/service";

async function openAssets(page: Page, service: Service, person = service.people.admin): Promise<void> {
  await signInToTab(page, service, "Assets", person);
  await expect(getRow(page, /^Boiler 2/)).toBeVisible();
}

test("assets and locations are listed, paged and searched", async ({ page, service }) => {
  await service.control("equipment", { email: service.people.admin, assets: 70 });
  await openAssets(page, service);
  await expect(getRow(page, /^Feed Pump/)).toBeHidden();
  await getTop(page).getByRole("searchbox").fill("Bearing Seal");
  await see(page, "Assets containing “bearing seal”");
  await expect(getRow(page, /Crane|Drum|Bearing/)).toHaveText([
    /^Crane/,
    // A part of a machine may stand elsewhere, such as its spare.
    "Crane HoistLocation: Yard",
    "Hoist DrumLocation: Yard",
    "Drum BearingLocation: Yard",
    "Bearing SealLocation: Yard",
  ]);

  await service.control("fail", { name: "AssetListQuery", how: "error" });
  await getTop(page).getByRole("searchbox").fill("valve");
  await service.control("fail", { name: "AssetListQuery", how: "hang" });
  await getRow(page, "Try reloading").click();
  await expect(getTop(page).getByRole("progressbar", { name: "Loading" })).toBeVisible();
  await service.control("release");
  await getRow(page, "Show more").click();
  await expect(getRow(page, "Show more")).toBeHidden();

  // After a lost answer everything is asked for again, and all pages stay.
  await getRow(page, /Valve/).last().click();
  await loseAnswer(page, "ArchiveAsset");
  await chooseOption(page, "Delete");
  await answer(page, "Yes");
  await closeAlert(page, "Couldn't connect");
  await Promise.all([getAnswer(page, "AssetListQuery"), goBack(page)]);
  await expect(getRow(page, "Show more")).toBeHidden();

  await tab(getTop(page), "Locations").click();
  await see(page, "There are no locations containing");
  await getTop(page).getByRole("searchbox").fill("");
  await getTop(page).getByRole("link", { name: "4 Sub Locations" }).click();
  await getRow(page, "Boiler House").click();
  await expect(getRow(page, "Feed Pump Parent: Boiler 2")).toBeVisible();
  await tab(getTop(page), "Work Orders").click();
  await see(page, "Most Recently Updated First");
  await chooseOption(page, "Use in new Work Order");
  await expect(getRow(page, "Location Boiler House, Harbour Plant")).toBeVisible();
});

test("a location leads to its parts and its meters, and gains a sub-location from their list", async ({
  page,
  service,
}) => {
  await openAssets(page, service);
  await tab(getTop(page), "Locations").click();
  await getTop(page).getByRole("link", { name: "4 Sub Locations" }).click();
  await getRow(page, "Warehouse").click();
  await getRow(page, /^Parts/).click();
  await expect(getRow(page, /^V-Belt/)).toBeVisible();
  await getTop(page).getByRole("searchbox").fill("oil");
  await expect(getRow(page, /Warehouse, Harbour Plant$/)).toHaveText([/^Gearbox Oil/, /^Hydraulic Oil/]);
  await goBack(page);
  await getRow(page, /^Meters/).click();
  await expect(getRow(page, "Forklift Hours hours")).toBeVisible();
  await goBack(page);
  await goBack(page);

  const name = page.getByPlaceholder("Enter Sub Location Name");
  await getRow(page, "Create Sub Location").click();
  await name.fill("Yard");
  await service.control("fail", { name: "CreateLocation", how: "hang" });
  const sent = getSentInput(page, "CreateLocation");
  await getInSheet(page, "Create").click();
  expect(await sent).toMatchObject({ location: { name: "Yard" }, isQuickCreate: true });
  // The next one is typed before the answer comes.
  await getInSheet(page, "Cancel").click();
  await getRow(page, "Create Sub Location").click();
  await name.fill("Dock");
  await service.control("release");
  await see(page, "5 Sub Locations");
  await expect(getInSheet(page, "Create")).toBeEnabled();
  await expect(name).toHaveValue("Dock");
  await getInSheet(page, "Cancel").click();
  await expect(getRow(page, "Yard")).toBeVisible();
});

test("deletes and restores, and the screens below follow", async ({ page, service }) => {
  await openAssets(page, service);
  await test.step("a deleted sub-asset leaves its parent, once the service agrees", async () => {
    await getRow(page, /^Conveyor 1/)
      .getByText("Conveyor 1")
      .click();
    await see(page, "Sub Assets (2)");
    await getRow(page, "Gearbox 1").click();
    await refuse(service, "ArchiveAsset", "It is in use.");
    await chooseOption(page, "Delete");
    await answer(page, "Yes");
    await expect(text(page, "It is in use.")).toBeVisible();
    await answer(page, "OK");
    await chooseOption(page, "Delete");
    await answer(page, "Yes");
    await see(page, "This Asset was deleted.");
    await pressInBar(page, "Back");
    await see(page, "Sub Assets (1)");
    await expect(getRow(page, "Gearbox 1")).toBeHidden();
  });

  await test.step("a deleted asset leaves the list", async () => {
    await chooseOption(page, "Delete");
    await answer(page, "Yes");
    await see(page, "This Asset was deleted.");
    await pressInBar(page, "Back");
    await expect(getRow(page, /^Conveyor 2/)).toBeVisible();
    await expect(getRow(page, /^Conveyor 1/)).toBeHidden();
  });

  await test.step("a restored one takes a sub-asset, which the list counts", async () => {
    await getRow(page, /^Guest Lift/).click();
    await chooseOption(page, "Delete");
    await answer(page, "Yes");
    await see(page, "This Asset was deleted.");
    await chooseOption(page, "Restore");
    await answer(page, "Yes");
    await expect(text(page, "This Asset was deleted.")).toBeHidden();
    await getRow(page, "Create Sub Asset").click();
    await page.getByPlaceholder("Enter Name").fill("Door Drive");
    await loseAnswer(page, "CreateAsset");
    await page.getByRole("dialog").getByRole("button", { name: "Create" }).click();
    await expect(getRow(page, "Door Drive")).toBeVisible();
    await pressInBar(page, "Back");
    await expect(getRow(page, /^Guest Lift/).locator("..")).toContainText("1 Sub Asset");
  });
});

/** A hundred sub-assets of this name. */
async function addToFeedPump(service: Service, name: string): Promise<void> {
  const query =
    '{ me { organization { assets2(filters: { searchQuery: "Feed Pump" }) { data { id location { id } } } } } }';
  const [pump] = (await ask(service, query)).me.organization.assets2.data;
  const place = `parentId: ${pump.id}, locationId: ${pump.location.id}`;
  const create = `createAsset(input: { asset: { name: "${name}", ${place} } }) { success }`;
  const others = Array.from({ length: 100 }, (_, number) => `other${number}: ${create}`);
  await ask(service, `mutation { ${others.join(" ")} }`);
}

test("an asset whose answer is lost is made once, though a hundred others at its location have its name", async ({
  page,
  service,
}) => {
  await addToFeedPump(service, "Motor");
  await openAssets(page, service);
  await getTop(page).getByRole("link", { name: "1 Sub Asset" }).first().click();
  await getRow(page, "Create Sub Asset").click();
  await page.getByPlaceholder("Enter Name").fill("Motor");
  await loseAnswer(page, "CreateAsset");
  await getInSheet(page, "Create").click();
  await expect(getRow(page, "Motor")).toHaveCount(1);
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("creates an asset with a type and a location made on the way, and keeps all after a failure", async ({
  page,
  service,
}) => {
  await openAssets(page, service);
  // A search that finds nothing is why people create: afterwards it finds the new one.
  await getTop(page).getByRole("searchbox").fill("dryer");
  await expect(getRow(page, /^Boiler 2/)).toBeHidden();
  await getRow(page, /^Create$/).click();
  await see(page, "Description");
  await pressInBar(page, "Create");
  await see(page, "You need to provide a name for your asset");
  await getTop(page).getByRole("textbox").first().fill("Air Dryer");

  await getRow(page, /^Location/).click();
  await getTop(page).getByRole("searchbox").fill("Cellar");
  await getRow(page, "Create Location").click();
  await expect(getTop(page).getByRole("textbox").first()).toHaveValue("Cellar");
  await pressInBar(page, "Create");
  await getRow(page, /^Asset Types/).click();
  await getTop(page).getByRole("searchbox").fill("Dryer");
  await getRow(page, "Create Type").click();
  await loseAnswer(page, "CreateAssetType");
  await page.getByRole("dialog").getByRole("button", { name: "Create" }).click();
  await expect(checkbox(getTop(page), "Dryer")).toBeChecked();
  await pressInBar(page, "Done");

  await refuse(service, "CreateAsset");
  await pressInBar(page, "Create");
  await answer(page, "OK");
  await pressInBar(page, "Create");
  await expect(getInBar(page, "Edit")).toBeVisible();
  await expect(getRow(page, "Location Cellar")).toBeVisible();
  await expect(getRow(page, "Asset Types Dryer")).toBeVisible();

  await chooseOption(page, "Copy to New Asset");
  await expect(getTop(page).getByRole("textbox").first()).toHaveValue("Air Dryer");
  await pressInBar(page, "Cancel");
  await pressInBar(page, "Back");
  await expect(getRow(page, /^Air Dryer/)).toHaveCount(1);
  await getRow(page, /^Create$/).click();
  await expect(getTop(page).getByRole("textbox").first()).toHaveValue("");
});

test("a sub-asset stays at its own location when its parent is chosen again after a wrong tap", async ({
  page,
  service,
}) => {
  const find = "data { id name }";
  const { me } = await ask(
    service,
    `{ me { organization {
      assets2(filters: { searchQuery: "Forklift 07" }) { ${find} }
      locations2(filters: { searchQuery: "Seaview Hotel" }) { ${find} }
    } } }`,
  );
  const { assets2: parents, locations2: places } = me.organization;
  const place = `parentId: ${parents.data[0].id}, locationId: ${places.data[0].id}`;
  await ask(service, `mutation { createAsset(input: { asset: { name: "Battery", ${place} } }) { success } }`);
  await openAssets(page, service);
  await getTop(page).getByRole("searchbox").fill("Battery");
  await getRow(page, /^Battery/).click();
  await pressInBar(page, "Edit");
  for (const [parent, location] of [
    ["Boiler 2", "Boiler House"],
    ["Forklift 07", "Seaview Hotel"],
  ] as const) {
    await getRow(page, /^Parent Asset/).click();
    await getTop(page).getByRole("searchbox").fill(parent);
    await getTop(page).getByRole("radio", { name: parent }).click();
    await expect(getRow(page, `Location ${location}`)).toBeVisible();
  }
});

test("an edit sends only what was touched, and moves the asset in the lists", async ({ page, service }) => {
  await openAssets(page, service);
  await getRow(page, /^Guest Lift/).click();
  await pressInBar(page, "Edit");
  await getRow(page, /^Vendors/).click();
  await getRow(page, "Remove Skyline Lifts").click();
  await pressInBar(page, "Done");
  await getRow(page, /^Parent Asset/).click();
  await see(page, "All Assets");
  await expect(getTop(page).getByRole("radio", { name: "Guest Lift" })).toBeHidden();
  await getTop(page).getByRole("radio", { name: "Dishwasher" }).click();
  await expect(getRow(page, "Location Kitchen")).toBeVisible();
  await getRow(page, "Clear Parent Asset").click();
  await expect(getRow(page, "Location Seaview Hotel")).toBeVisible();
  await getRow(page, /^Parent Asset/).click();
  await getTop(page).getByRole("radio", { name: "Boiler 2" }).click();
  await expect(getRow(page, "Location Boiler House, Harbour Plant")).toBeVisible();
  const sent = getSentInput(page, "EditAsset");
  await pressInBar(page, "Update");
  expect(Object.keys((await sent).asset).toSorted()).toEqual(["locationId", "parentId", "vendorIds"]);
  await expect(getInBar(page, "Edit")).toBeVisible();
  await expect(getRow(page, "Parent Asset Boiler 2")).toBeVisible();
  await expect(getRow(page, /^Vendors/)).toBeHidden();
  await pressInBar(page, "Back");
  await expect(getRow(page, /^Boiler 2/).locator("..")).toContainText("2 Sub Assets");
  await expect(getRow(page, /^Guest Lift/)).toBeHidden();
});

test("an edit opens at once with what its details hold", async ({ page, service }) => {
  await openAssets(page, service);
  for (const [entity, row] of [
    ["Location", "Harbour Plant"],
    ["Asset", "Guest Lift"],
  ] as const) {
    await tab(getTop(page), `${entity}s`).click();
    await text(getTop(page), row, { exact: true }).first().click();
    await expect(getInBar(page, "Edit")).toBeVisible();
    await service.control("fail", { name: `${entity}DetailsQuery`, how: "hang" });
    await pressInBar(page, "Edit");
    await expect(getInBar(page, "Update")).toBeEnabled();
    await service.control("release");
    await goBack(page);
    await goBack(page);
  }
});

test("a location's edit waits for an upload and keeps the picture", async ({ page, service }) => {
  await openAssets(page, service);
  await tab(getTop(page), "Locations").click();
  await getRow(page, /^Harbour Plant/)
    .getByText("Harbour Plant")
    .click();
  await pressInBar(page, "Edit");
  await getTop(page).getByPlaceholder("Address").fill("1 Dock Street");
  await service.control("fail", { name: "upload", how: "hang" });
  await getRow(page, /^Files/).click();
  await pickFile(page, "My Files", makeTextFile("plan.txt"));
  await expect(getInBar(page, "Update")).toBeDisabled();
  await service.control("release");
  const sent = getSentInput(page, "EditLocation");
  await pressInBar(page, "Update");
  expect((await sent).location.thumbnail).toMatchObject({ fileName: "building-1.jpg" });
  await expect(getRow(page, "Address 1 Dock Street")).toBeVisible();
  await expect(getRow(page, "Files plan.txt")).toBeVisible();
});

test("an edit comes back after a switch of organization closed it, and after a save that failed once it was left", async ({
  page,
  service,
}) => {
  const name = getTop(page).getByRole("textbox").first();
  async function openEdit() {
    await tab(getTop(page), "Locations").click();
    await getRow(page, /^Harbour Plant/)
      .getByText("Harbour Plant")
      .click();
    await pressInBar(page, "Edit");
  }
  await openAssets(page, service);
  await openEdit();
  await name.fill("Harbour Works");
  await switchOrganization(page);
  await expect(tab(page, "Devices")).toBeVisible();
  await switchOrganization(page);
  await openTab(page, "Assets");
  await openEdit();
  await answer(page, "Continue Draft");
  await expect(name).toHaveValue("Harbour Works");

  const sent = await holdRequest(page, "mutation EditLocation(", () => pressInBar(page, "Update"));
  await goBack(page);
  expect(await loseRequest(page, sent)).toContain("Harbour Plant: ");
  await pressInBar(page, "Edit");
  await answer(page, "Continue Draft");
  await expect(name).toHaveValue("Harbour Works");
  await goBack(page);
  await pressInBar(page, "Edit");
  await answer(page, "Discard");
  await expect(name).toHaveValue("Harbour Plant");
});

test("the details follow a new work order and a deleted meter", async ({ page, service }) => {
  await openAssets(page, service);
  await getRow(page, /^Guest Lift/).click();
  await getRow(page, /^Meters/).click();
  await text(getTop(page), "Lift Rides").click();
  await chooseOption(page, "Delete Meter");
  await answer(page, "Yes");
  await see(page, /was deleted/);
  await goBack(page);
  await see(page, "Seems like there are no Meters assigned.");
  await goBack(page);
  await see(page, "Last Update");
  await expect(getRow(page, /^Meters/)).toBeHidden();

  await tab(getTop(page), "Work Orders").click();
  await chooseOption(page, "Use in new Work Order");
  await getTop(page).getByRole("textbox").first().fill("Oil the rails");
  await pressInBar(page, "Create");
  await expect(getInBar(page, "More")).toBeVisible();
  await goBack(page);
  await see(page, "Most Recently Updated First");
  await see(page, "Oil the rails");
});

test("a late answer doesn't disturb whoever has left the form", async ({ page, service }) => {
  await openAssets(page, service);
  await getRow(page, /^Create$/).click();
  await getTop(page).getByRole("textbox").first().fill("Air Dryer");
  await getRow(page, /^Location/).click();
  await getTop(page).getByRole("searchbox").fill("Cellar");
  await getRow(page, "Create Location").click();
  await service.control("fail", { name: "CreateLocation", how: "hang" });
  await pressInBar(page, "Create");
  // The bar takes the press before the form is there to send it.
  await expect.poll(() => getSent(service, "CreateLocation")).toHaveLength(1);
  await pressInBar(page, "Cancel");
  await getTop(page).getByRole("searchbox").fill("");
  await getTop(page).getByRole("radio", { name: "Seaview Hotel" }).click();
  await getRow(page, /^Location/).click();
  await expect(getTop(page).getByRole("radio", { name: "Harbour Plant" })).toBeVisible();
  await service.control("release");
  await expect(getTop(page).getByRole("radio", { name: "Cellar" })).toBeVisible();
  await goBack(page);

  await pressInBar(page, "Create");
  await expect(getInBar(page, "Edit")).toBeVisible();
  await expect(getRow(page, "Location Seaview Hotel")).toBeVisible();
  await goBack(page);
  await expect(getRow(page, /^Air Dryer/)).toBeVisible();
});

test("assets that are picked on several levels make one selection", async ({ page, service }) => {
  await addToFeedPump(service, "Bolt");
  await signInToTab(page, service, "Work Orders");
  await see(page, "Lift stops between the floors");
  await pressInBar(page, "Filter");
  await getRow(page, "Asset All").click();
  await checkbox(getTop(page), "Dishwasher").click();
  await getTop(page).getByRole("link", { name: "2 Sub Assets" }).click();
  await checkbox(getTop(page), "Gearbox 1").click();
  await pressInBar(page, "Back");
  await expect(getRow(page, /^Remove/)).toHaveText(["Dishwasher", "Gearbox 1"]);
  await getTop(page).getByRole("link", { name: "2 Sub Assets" }).click();
  await checkbox(getTop(page), "Drive Motor 1").click();
  await pressInBar(page, "Done");
  // A search shows what it has found, and what is picked keeps its names above that.
  await getRow(page, "Asset 3 Assets").click();
  await expect(getRow(page, /^Remove.*Gearbox 1/)).toBeVisible();
  await getTop(page).getByRole("searchbox").fill("boiler");
  await expect(checkbox(getTop(page), "Boiler 2")).toBeVisible();
  await expect(checkbox(getTop(page), "Gearbox 1")).toBeHidden();
  await expect(getRow(page, /^Remove/)).toHaveText(["Drive Motor 1", "Gearbox 1", "Dishwasher"]);
  // The pump is on a later page.
  await getTop(page).getByRole("searchbox").fill("bolt");
  await see(page, /^Parent: Feed Pump, Boiler House/);
});
