/*
 * Drives the app in a browser with a fake camera that is handed a code to show, then follows what
 * a scan leads to: details, a new part or asset, a picker or a work order. Data that a test needs
 * beyond the stock is put into the service before signing in. A code is held up before Scan is
 * pressed, and it stays up until another replaces it, so some tests press Scan twice for one
 * label. The choices are then taken from the sheet that opens over the page.
 */
import { readBarcodes } from "zxing-wasm/full";
import { test } from "./support/fakeCamera";
import { expect, signIn } from "./fixture";
import { checkbox, getInSheet, getRow, getSheet, getTop } from "./support/find";
import { getStored } from "./support/connection";
import {
  answer,
  chooseOption,
  closeAlert,
  goBack,
  openTab,
  pressInBar,
  see,
  signInToMore,
  signInToTab,
} from "./support/screen";
import { ask } from "./support/service";

test("a QR code, an EAN-13 and a Code 128 lead to what carries them", async ({ page, service, camera }) => {
  // Listening starts before signing in, so requests of the first page load are counted too.
  const hosts = new Set<string>();
  page.on("request", (request) => hosts.add(new URL(request.url()).host));
  await signInToMore(page, service, /Parts Inventory/);
  // The three formats cover both kinds of result: two codes belong to parts, one to an asset.
  // Going back at the end of each round returns to the list whose bar has Scan.
  for (const [format, code, button, name] of [
    ["QRCode", "P-4001", "See Part Details", "Ball Bearing 6204"],
    ["EAN13", "4006381333931", "See Part Details", "Work Gloves"],
    ["Code128", "TW-1000", "See Asset Details", "Conveyor 1"],
  ] as const) {
    await camera.holdUp(format, code);
    await pressInBar(page, /Scan/);
    await expect(getInSheet(page, button)).toBeVisible();
    await getInSheet(page, button).click();
    await expect(getTop(page).getByRole("heading", { name, level: 1 })).toBeVisible();
    await goBack(page);
  }
  // Data and blob URLs have an empty host and are dropped. What remains must be the service's host
  // alone, so a reader or its WebAssembly fetched from elsewhere would fail here.
  expect([...hosts].filter(Boolean)).toEqual([new URL(service.url).host]);
});

test("an unknown article number is attached as it is printed, and shown as a code that reads", async ({
  page,
  service,
  camera,
}) => {
  const { me } = await ask(service, "{ me { organization { id } } }");
  // The service makes codes, but not for what has one.
  const settings = [{ id: "BARCODE_GENERATION_OPTIONS", value: "checked" }];
  // Set before signing in, so that the app starts with it. The copy made near the end of this test
  // depends on it for its "Barcode will be generated".
  await ask(
    service,
    "mutation ($input: EditOrganizationInput!) { editOrganization(input: $input) { success } }",
    {
      input: { organizationId: me.organization.id, organization: { settings } },
    },
  );
  await signInToMore(page, service, /Parts Inventory/);
  await camera.holdUp("UPCE", "01234565");
  await pressInBar(page, /Scan/);
  // UPC-E is a shortened UPC-A: 01234565 stands for 012345000065. The exact match refuses the long
  // form, which isn't what the label says.
  await expect(page.getByRole("dialog").getByText("01234565", { exact: true })).toBeVisible();
  await getInSheet(page, "New Part with code").click();
  await see(page, "01234565");
  await getTop(page).getByPlaceholder("Enter Part Name").fill("Fuse");
  // The draft reaches storage some time after typing. Reloading before "Fuse" is there could lose
  // it and make the next steps fail for the wrong reason.
  await expect.poll(() => getStored(page)).toContain("Fuse");

  // The app ends, and the label is still at hand.
  await page.reload();
  await openTab(page, "More");
  await getRow(page, /Parts Inventory/).click();
  // It isn't for another label.
  await camera.holdUp("UPCA", "036000291452");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "New Part with code").click();
  await see(page, "036000291452");
  // This form is left without saving, so 036000291452 still belongs to no part and can be attached
  // to one further down.
  await goBack(page);
  await camera.holdUp("UPCE", "01234565");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "New Part with code").click();
  // The question comes up for this label because its draft has a name in it. The other label's
  // form opened straight away, which shows that drafts are kept apart by code.
  await answer(page, "Continue Draft");
  await expect(getTop(page).getByPlaceholder("Enter Part Name")).toHaveValue("Fuse");
  await goBack(page);

  await camera.holdUp("UPCA", "036000291452");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "Attach code to existing Part").click();
  await expect(getTop(page).getByRole("radio", { name: /^Zip Ties/ })).toBeAttached();
  await getTop(page)
    .getByRole("radio", { name: /^Zip Ties/ })
    .click();
  await answer(page, "Attach");
  await see(page, "Barcode attached successfully!");
  await getRow(page, /^Zip Ties/).click();
  // A copy must not take over the code just attached, as two parts would then answer to one label.
  // It gets a generated one instead.
  await chooseOption(page, "Copy to New Part");
  await see(page, "Barcode will be generated");
  await goBack(page);
  await getRow(page, /^QR\/Bar code/).click();
  await see(page, "Zelmorant");
  // Reads the code back from the pixels of the screen. While nothing is drawn yet the result list
  // is empty, and the optional access gives undefined, so the poll tries again. The strict
  // comparison also refuses an added leading zero, as in 0036000291452, the EAN-13 form of this
  // number.
  await expect.poll(async () => (await readBarcodes(await page.screenshot()))[0]?.text).toBe("036000291452");
});

test("a code that was copied from a chat is found by a scan", async ({ page, service, camera }) => {
  await signInToMore(page, service, /Parts Inventory/);
  await page.getByRole("searchbox").fill("Ball Bearing");
  await getRow(page, /^Ball Bearing/).click();
  await chooseOption(page, "Edit Part");
  // The details page has a row for the code as well. Waiting for a field of the form makes sure
  // that the row pressed next is the one that edits.
  await getTop(page).getByRole("textbox", { name: "Unit Cost" }).waitFor();
  await getRow(page, /^QR\/Bar code/).click();
  // The code is wrapped in two invisible characters that set the text direction (U+202A and
  // U+202C). The label held up later carries plain P-9001, so the part is found only if they don't
  // count.
  await getSheet(page).getByRole("textbox").fill("\u202AP-9001\u202C");
  await getInSheet(page, "Done").click();
  await pressInBar(page, "Update");
  await see(page, "Current Quantity");
  await goBack(page);
  await camera.holdUp("QRCode", "P-9001");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "See Part Details").click();
  await expect(getTop(page).getByRole("heading", { name: "Ball Bearing 6204", level: 1 })).toBeVisible();
});

test("a code that is scanned from the overview opens its asset there", async ({ page, service, camera }) => {
  await signIn(page, service, service.people.member);
  await camera.holdUp("Code128", "TW-1000");
  await getRow(page, "Scan Code").click();
  await getInSheet(page, "See Asset Details").click();
  await expect(getTop(page).getByRole("heading", { name: "Conveyor 1", level: 1 })).toBeVisible();
  // Going back must end on the overview, not on a list of assets: the details were opened on top
  // of the page where the scan began.
  await goBack(page);
  await see(page, "Work Orders Status");
});

test("a refused or missing camera is told in words", async ({ page, service }) => {
  await signInToMore(page, service, /Parts Inventory/);
  // The function given to evaluate runs in the page and can't see variables of the test, so the
  // name is passed as an argument. The replacement lasts until the page is loaded anew.
  const failWith = (name: string) =>
    page.evaluate((reason) => {
      // The second argument of DOMException becomes its name, which is how a browser tells a
      // refusal from a missing device. The message is the same both times, so the wording shown
      // can only follow from the name.
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException("No", reason));
    }, name);
  await failWith("NotAllowedError");
  await pressInBar(page, /Scan/);
  await see(page, "We need your permission to use your camera");
  // Swapped while the first message is still showing, so that Try Again asks for the camera once
  // more and meets the new reason.
  await failWith("NotFoundError");
  await getRow(page, "Try Again").click();
  await see(page, "The camera isn’t available.");
  await getRow(page, "Close").click();
  await expect(getRow(page, /^V-Belt/)).toBeVisible();
});

test("the picker puts the asset's parts first, and picks by a scan", async ({ page, service, camera }) => {
  await signInToMore(page, service, /Parts Inventory/);
  await camera.holdUp("QRCode", "TW-1000");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "New Work Order from Asset").click();
  await getRow(page, /^Parts/).click();
  await see(page, "Relevant Parts");
  await expect(getTop(page).getByRole("checkbox").first()).toContainText("V-Belt B68");
  await camera.holdUp("QRCode", "P-4002");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "Assign Part").click();
  await expect(checkbox(getTop(page), /^Carbon Filter/)).toBeChecked();
  // P-4002 is still held up. As its part is now picked, the same scan offers to remove it rather
  // than to assign it.
  await pressInBar(page, /Scan/);
  await expect(getInSheet(page, "Remove Part")).toBeVisible();
});

test("a scanned sub-asset can't be a parent: no list would show what lies below it", async ({
  page,
  service,
  camera,
}) => {
  await signInToTab(page, service, "Assets");
  await getRow(page, /^Create$/).click();
  await getRow(page, /^Parent Asset/).click();
  await camera.holdUp("QRCode", "TW-1005");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "Assign Asset").click();
  await closeAlert(page, "“Coolant Pump 3” has a parent itself");
  // The refusal leaves the picker open, so the next asset is scanned without going through the
  // form again.
  await camera.holdUp("QRCode", "TW-1004");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "Assign Asset").click();
  await expect(getRow(page, "Parent Asset Filling Machine")).toBeVisible();
});

test("a label that a deleted part shares leads to the other one", async ({ page, service, camera }) => {
  const { createPart } = await ask(
    service,
    'mutation { createPart(input: { part: { name: "Bearing Spare", barcode: "P-4001" } }) { part { id } } }',
  );
  // Both parts carried P-4001 until here. With the spare archived, the scan must go straight to
  // the one left, without the choice that two live parts bring up.
  await ask(service, `mutation { archivePart(partId: ${createPart.part.id}, archive: true) { success } }`);
  await signInToMore(page, service, /Parts Inventory/);
  await camera.holdUp("QRCode", "P-4001");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "See Part Details").click();
  await expect(getTop(page).getByRole("heading", { name: "Ball Bearing 6204", level: 1 })).toBeVisible();
});

test("the label of a deleted asset or part is free for another one", async ({ page, service, camera }) => {
  // The same field is asked for twice with different arguments, which GraphQL allows only under
  // aliases. An asset is the direct parent of its code, while a part is reached through a PartSku
  // and its list of parts.
  const { me } = await ask(
    service,
    `{ me { organization {
      asset: barcode(barcode: "TW-1000") { parent { ... on Asset { id } } }
      part: barcode(barcode: "P-4001") { parent { ... on PartSku { parts { data { id } } } } }
    } } }`,
  );
  const { asset, part } = me.organization;
  await ask(
    service,
    `mutation {
      archiveAsset(assetId: ${asset.parent.id}, archive: true) { success }
      archivePart(partId: ${part.parent.parts.data[0].id}, archive: true) { success }
    }`,
  );
  await signInToTab(page, service, "Assets");
  await camera.holdUp("Code128", "TW-1000");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "New Asset with code").click();
  await see(page, "TW-1000");

  await openTab(page, "More");
  await getRow(page, /Parts Inventory/).click();
  await camera.holdUp("QRCode", "P-4001");
  await pressInBar(page, /Scan/);
  await getInSheet(page, "Attach code to existing Part").click();
  await getTop(page)
    .getByRole("radio", { name: /^Zip Ties/ })
    .click();
  await answer(page, "Attach");
  await see(page, "Barcode attached successfully!");
  // The same label is read again. A moment ago it was free, and now it must lead to Zip Ties,
  // which shows that the archived part no longer holds it.
  await pressInBar(page, /Scan/);
  await getInSheet(page, "See Part Details").click();
  await expect(getTop(page).getByRole("heading", { name: "Zip Ties", level: 1 })).toBeVisible();
});

test("of several parts under one code, one is chosen; closing the result reads again", async ({
  page,
  service,
  camera,
}) => {
  const query =
    'mutation { createPart(input: { part: { name: "Bearing Spare", barcode: "P-4001" } }) { success } }';
  await ask(service, query);
  await signInToMore(page, service, /Parts Inventory/);
  await camera.holdUp("QRCode", "P-4001");
  await pressInBar(page, /Scan/);
  await expect(page.getByRole("dialog")).toContainText("Multiple Parts found");
  await getInSheet(page, /^Ball Bearing/).click();
  await getInSheet(page, "Back to List").click();
  // Must be set before the sheet is closed, since closing starts a new reading of the code still
  // held up. The error that follows proves that a new search was sent. Nothing lifts the failure
  // later, so the reload is expected to succeed by itself.
  await service.control("fail", { name: "BarcodeSearchQuery", how: "error" });
  await getInSheet(page, "Close").click();
  await expect(getInSheet(page, "Try reloading")).toBeVisible();
  await getInSheet(page, "Try reloading").click();
  await getInSheet(page, /^Bearing Spare/).click();
  // The second click of a fast double press must do no harm: the details still open, and their bar
  // still responds to Restock.
  await getInSheet(page, "See Part Details").dblclick();
  await expect(getTop(page).getByRole("heading", { name: "Bearing Spare", level: 1 })).toBeVisible();
  await pressInBar(page, "Restock");
});

test("parts of one name and code in drawers of one name are told apart by their sites, up to the work order", async ({
  page,
  service,
  camera,
}) => {
  for (const site of ["North Hall", "South Hall"]) {
    // Takes the fields as GraphQL text and returns the new id, so that calls can be nested.
    const locate = async (fields: string): Promise<number> =>
      (
        await ask(
          service,
          `mutation { createLocation(input: { location: { ${fields} } }) { location { id } } }`,
        )
      ).createLocation.location.id;
    // The inner call runs first: North Hall is created, and its id becomes the parent of a Drawer.
    // The second round does the same for South Hall, which leaves two Battery parts that differ in
    // nothing but the site above their drawer.
    const drawer = await locate(`name: "Drawer", parentId: ${await locate(`name: "${site}"`)}`);
    const part = `{ name: "Battery", barcode: "P-9", locationId: ${drawer}, availableQuantity: 4 }`;
    await ask(service, `mutation { createPart(input: { part: ${part} }) { success } }`);
  }
  const place = "At Drawer, South Hall";
  await signInToMore(page, service, /Parts Inventory/);
  await expect(getRow(page, /^Battery/).last()).toContainText(place);
  await openTab(page, "Work Orders");
  await getRow(page, /^Lift stops/).click();
  await getRow(page, /^Parts/).click();
  await camera.holdUp("QRCode", "P-9");
  await pressInBar(page, /Scan/);
  // Name, code and drawer are the same in both rows, so the pattern has to reach as far as the
  // site to hit one of them.
  await getInSheet(page, /^Battery.*South Hall/).click();
  await expect(getSheet(page)).toContainText(place);
  await getInSheet(page, "Assign Part").click();
  await pressInBar(page, "Next");
  // The site must survive each step, from the sheet through the form to the saved work order, or
  // nobody could tell which Battery was meant.
  await see(page, place);
  await pressInBar(page, "Done");
  await expect(getRow(page, /^Battery/)).toContainText(place);
});
