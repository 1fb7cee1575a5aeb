/*
 * Drives the vendor screens in a browser and, beside it, the service behind them. The page acts as
 * the person; direct calls play a colleague or read back what was stored, so the screen is checked
 * against the service's own state. Requests are held, lost or refused to bring about the overlap
 * that a test is about, and such a failure is arranged before the press that it shall hit. The
 * steps of a longer test build on the contacts that earlier steps left, so they can't be
 * reordered.
 */
import type { Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";
import { GO_ONLINE, goOffline, setConnected, waitForCache } from "./support/connection";
import { button, buttonWith, field, text } from "./support/find";
import { answer, closeAlert, goBack, openTab, press, signInToTab } from "./support/screen";
import {
  ask,
  expectHeldBack,
  getAnswer,
  getInputs,
  getSentInput,
  holdRequest,
  loseAnswer,
  loseRequest,
} from "./support/service";

/**
 * Defaults to the administrator; the test of what a technician finds passes the member instead.
 */
async function openVendors(page: Page, service: Service, person = service.people.admin) {
  await signInToTab(page, service, "More", person);
  await press(page, "Vendors");
}

test("the vendors are searched on the device, and a miss offers to create one", async ({ page, service }) => {
  await openVendors(page, service);
  await expect(text(page, "Harbour Waste")).toBeVisible();

  await page.getByRole("searchbox").fill("WAVE");
  // “WAVE” is typed and “wave” shown, and the match stands in the middle of “BlueWave Pools”:
  // neither the query's case nor its place in the name counts.
  await expect(text(page, "Vendors containing “wave”")).toBeVisible();
  await expect(text(page, "BlueWave Pools")).toBeVisible();
  await expect(text(page, "Harbour Waste")).toBeHidden();

  await page.getByRole("searchbox").fill("nobody");
  await expect(buttonWith(page, "New Vendor")).toBeVisible();
});

test("a pull fetches a list, a search without a hit and an open vendor again", async ({ page, service }) => {
  await openVendors(page, service);
  await expect(text(page, "Harbour Waste")).toBeVisible();
  // The id is looked up while the vendor still has its first name. The renames go by id, so they
  // hit the same vendor whatever it is called by then.
  const { me } = await ask(service, "{ me { organization { vendors { id name } } } }");
  const { id } = me.organization.vendors.find(({ name }: { name: string }) => name === "Harbour Waste");
  const rename = (name: string) =>
    ask(
      service,
      `mutation { editVendor(input: { vendorId: ${id}, vendor: { name: "${name}" } }) { success } }`,
    );
  // A pull needs touch events, which Playwright's mouse doesn't send. The DevTools protocol does,
  // but a session for it exists in Chromium-based browsers only.
  const session = await page.context().newCDPSession(page);
  async function pull() {
    // One finger goes down at y = 300 and is dragged through 400 and 550 to 700, so 400 pixels in
    // all; the end of a touch carries no points.
    for (const y of [300, 400, 550, 700])
      await session.send("Input.dispatchTouchEvent", {
        type: y === 300 ? "touchStart" : "touchMove",
        touchPoints: [{ x: 200, y }],
      });
    await session.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  }

  await rename("Quay Waste");
  await pull();
  await expect(text(page, "Quay Waste")).toBeVisible();

  await page.getByRole("searchbox").fill("mole");
  await expect(buttonWith(page, "New Vendor")).toBeVisible();
  // “mole” found nothing when it was typed. After the rename it has a hit, which the pull must
  // bring without the query being typed again.
  await rename("Mole Waste");
  await pull();
  await press(page, /Mole Waste/);

  await expect(text(page, "Created By")).toBeVisible();
  await rename("Pier Waste");
  await pull();
  await expect(text(page, "Pier Waste")).toBeVisible();
});

test("a vendor is created with a contact whose number the service doubts", async ({ page, service }) => {
  await openVendors(page, service);
  await press(page, "Create");
  await expect(field(page, "Enter Vendor Name")).toBeVisible();
  await press(page, "Create");
  await expect(text(page, "You need to provide a name for your vendor.")).toHaveCount(2);
  await field(page, "Enter Vendor Name").fill("Acme Valves");
  await press(page, "+ New Contact");
  await field(page, "Full Name").fill("Ann Lee");
  await press(page, "Create");
  await expect(text(page, "Please enter either a phone number or email.")).toHaveCount(2);
  // “12” satisfies the contact's form, which asks for a phone number or an email. The doubt comes
  // with the vendor's own submission, and “Continue” saves it nevertheless.
  await field(page, "Phone Number").fill("12");
  await press(page, "Create");
  await expect(button(page, /Ann Lee/)).toBeVisible();
  await press(page, "Create");
  await expect(text(page, "The following phone number is invalid")).toBeVisible();
  await press(page, "Continue");
  await expect(text(page, "Created By")).toBeVisible();
  await expect(button(page, /Ann Lee/)).toBeVisible();

  await press(page, "More", "Delete", "Yes");
  await expect(text(page, /was deleted/)).toBeVisible();
  await expect(button(page, "+ New Contact")).toHaveCount(0);
  await press(page, "More", "Restore", "Yes", "Back");
  await expect(button(page, /Acme Valves/)).toHaveCount(1);
});

/**
 * Holds what the query below selects. The vendor's id is there because `correctEmail` sends it
 * with an edit.
 */
interface Contact {
  id: number;
  name: string;
  vendor: { id: number };
}

/**
 * Puts the contacts of the organization's vendors into one list and gives the first with exactly
 * this name, or undefined. As it asks the service, it tells what is stored, not what the page
 * shows.
 */
async function findContact(service: Service, name: string): Promise<Contact | undefined> {
  const query = "{ me { organization { vendors { vendorContacts { data { id name vendor { id } } } } } } }";
  const { me } = await ask(service, query);
  const vendors: { vendorContacts: { data: Contact[] } }[] = me.organization.vendors;
  return vendors
    .flatMap(({ vendorContacts }) => vendorContacts.data)
    .find((contact) => contact.name === name);
}

/** As a colleague does it. */
async function correctEmail(service: Service, name: string, email: string) {
  // The contact is found by its present name, so a test must pass the name that is stored by now.
  // Besides the ids, the edit carries the email alone.
  const contact = await findContact(service, name);
  const vendorContact = { vendorId: contact?.vendor.id, email };
  await ask(
    service,
    "mutation ($input: EditVendorContactInput!) { editVendorContact(input: $input) { success } }",
    { input: { vendorContactId: contact?.id, vendorContact } },
  );
}

test("a correction of a contact waits for the save before it", async ({ page, service }) => {
  await openVendors(page, service);
  await press(page, /Skyline Lifts/, /Paula Meier/, "Edit");
  await field(page, "Full Name").fill("Paula Maier");
  const first = await holdRequest(page, '"Paula Maier"', () => press(page, "Update"));
  await goBack(page);
  await press(page, "Edit");
  await field(page, "Full Name").fill("Paula Mayer");
  // If the second save overtook the first, the service would take the older name last and keep it.
  // It may go out once the first is through.
  await expectHeldBack(page, '"Paula Mayer"', () => press(page, "Update"));
  await first.continue();
  await expect(text(page, "Paula Mayer")).toBeVisible();
  expect(await findContact(service, "Paula Mayer")).toBeDefined();
});

test("contacts are changed at once from the details, and with the vendor from its form", async ({
  page,
  service,
}) => {
  await test.step("a contact is added from the details", async () => {
    await openVendors(page, service);
    await press(page, /Skyline Lifts/, "+ New Contact");
    await field(page, "Full Name").fill("Ann Lee");
    await field(page, "Email").fill(" ann@skyline.example ");
    // Three tries at one contact: the first is refused, the second lost after the form was left,
    // the third carried out without its answer reaching the page. The draft must survive the first
    // two, and the third must leave one contact, not two.
    await service.control("fail", { name: "CreateVendorContact", how: "refuse" });
    await press(page, "Create", "OK");
    const sent = await holdRequest(page, "mutation CreateVendorContact(", () => press(page, "Create"));
    await goBack(page);
    await loseRequest(page, sent);
    await press(page, "+ New Contact", "Continue Draft");
    await loseAnswer(page, "CreateVendorContact");
    await press(page, "Create");
    await expect(button(page, /Ann Lee/)).toHaveCount(1);
    await press(page, /Ann Lee/, "Edit");
    await field(page, "Full Name").fill("Anna Lee");
    // The service takes the edit, but the page isn't told. Setting the name back must therefore be
    // sent as a change, though the page may think that the old name still stands.
    await loseAnswer(page, "EditVendorContact");
    await press(page, "Update", "OK");
    await field(page, "Full Name").fill("Ann Lee");
    await field(page, "Phone Number").fill("12");
    await press(page, "Update", "Continue");
    await expect(text(page, "Contact Information")).toBeVisible();
    await expect(text(page, "Ann Lee")).toBeVisible();
  });

  await test.step("three are edited in the form, and one is deleted", async () => {
    await press(page, "Back", "Edit");
    await expect(button(page, "Update")).toBeDisabled();
    for (const name of [/Ann Lee/, /Paula Meier/, /Victor Lange/]) {
      await press(page, name, "Edit");
      await field(page, "Role / Area").fill("Night desk");
      await press(page, "Update");
      await expect(field(page, "Enter Vendor Name")).toBeVisible();
    }
    // The role shows here before the vendor is saved: the form keeps edits and deletions of
    // contacts until its own “Update”.
    await press(page, /Victor Lange/);
    await expect(text(page, /^Night desk$/)).toBeVisible();
    await press(page, "More", "Delete Contact", "Yes");
    await expect(field(page, "Enter Vendor Name")).toBeVisible();
    await expect(button(page, /Victor Lange/)).toHaveCount(0);
  });

  await test.step("the form is saved with a new one, and keeps what a colleague has corrected or deleted meanwhile", async () => {
    const ann = await findContact(service, "Ann Lee");
    await ask(
      service,
      `mutation { archiveVendorContact(vendorContactId: ${ann?.id}, archive: true) { success } }`,
    );
    await press(page, "+ New Contact");
    await field(page, "Full Name").fill("Zoe Hill");
    await field(page, "Email").fill("zoe@skyline.example");
    await press(page, "Create");
    // Three contacts were given “Night desk”. One was deleted in the form and one by the
    // colleague, which leaves a single button with it.
    await expect(buttonWith(page, "Night desk")).toHaveCount(1);
    await correctEmail(service, "Paula Meier", "new@skyline.example");
    await press(page, "Update");
    await closeAlert(page, /Ann Lee.* deleted/);
    // This save arrives, but its answer doesn't. The next “Update” must recognize the new contact
    // as created and not add a second.
    await loseAnswer(page, "EditVendor");
    await press(page, "Update", "OK", "Update");
    await expect(text(page, "Created By")).toBeVisible();
    await expect(button(page, /Zoe Hill/)).toHaveCount(1);
    await expect(button(page, /Paula Meier.*Night desk.*new@skyline/)).toBeVisible();
    await expect(button(page, /Victor Lange/)).toHaveCount(0);
  });

  await test.step("an edit of one that a colleague has deleted doesn't pass for saved", async () => {
    await press(page, /Zoe Hill/, "Edit");
    const zoe = await findContact(service, "Zoe Hill");
    await ask(
      service,
      `mutation { archiveVendorContact(vendorContactId: ${zoe?.id}, archive: true) { success } }`,
    );
    await field(page, "Role / Area").fill("Day desk");
    await press(page, "Update");
    await closeAlert(page, /Zoe Hill.* deleted/);
  });
});

test("what a colleague has written in a contact is shown before the vendor's form goes over it", async ({
  page,
  service,
}) => {
  await openVendors(page, service);
  await press(page, /Skyline Lifts/, "Edit", /Paula Meier/, "Edit");
  await field(page, "Email").fill("mine@skyline.example");
  await correctEmail(service, "Paula Meier", "theirs@skyline.example");
  // The forms go on with the vendor as it is by now.
  await page.reload();
  await openTab(page, "More");
  // The contact's draft has outlived the reload; its “Update” goes into the vendor's form, whose
  // draft in turn has to outlive the next one.
  await press(page, "Vendors", /Skyline Lifts/, "Edit", /Paula Meier/, "Edit", "Continue Draft", "Update");
  await expect(button(page, /Paula Meier.*mine@skyline/)).toBeVisible();
  await page.reload();
  await openTab(page, "More");
  await press(page, "Vendors", /Skyline Lifts/, "Edit", "Continue Draft", "Update");
  // Both have changed the same field. The first save stops and shows the colleague's address; once
  // it has been seen, the second save may replace it.
  await closeAlert(page, "theirs@skyline.example");
  await press(page, "Update");
  await expect(button(page, /Paula Meier.*mine@skyline/)).toBeVisible();
  await expect(text(page, "Created By")).toBeVisible();
});

for (const operation of ["CreateVendor", "EditVendor"])
  test(`${operation}: a new contact that is renamed after a lost answer is there once`, async ({
    page,
    service,
  }) => {
    const name = "Acme Valves";
    const submit = operation === "CreateVendor" ? "Create" : "Update";
    await openVendors(page, service);
    await press(page, ...(submit === "Create" ? ["Create"] : [/Skyline Lifts/, "Edit"]));
    await field(page, "Enter Vendor Name").fill(name);
    await press(page, "+ New Contact");
    await field(page, "Full Name").fill("Zoe Hill");
    await field(page, "Email").fill("zoe@acme.example");
    await press(page, "Create");
    const request = await holdRequest(page, `mutation ${operation}(`, () => press(page, submit));
    // The service carries out the mutation while the page still waits. GraphQL requests are cut
    // off before the answer is given up, so the page can't look up what has become of it.
    await request.fetch();
    await page.route(/graphql/, (route) => route.abort());
    await loseRequest(page, request);

    // The contact is stored under its first name, but the form takes it for new. The rename has to
    // reach it rather than create another.
    await press(page, /Zoe Hill/, "Edit");
    await field(page, "Full Name").fill("Zoe Hall");
    await press(page, "Update");
    await press(page, submit);
    if (submit === "Create") await answer(page, "Replace");
    await expect(text(page, "Created By")).toBeVisible();
    await expect(button(page, /Zoe Hall/)).toHaveCount(1);
    await expect(button(page, /Zoe Hill/)).toHaveCount(0);
  });

test("what was cleared of a contact is offered again after the app's end, and nothing that was changed back", async ({
  page,
  service,
}) => {
  const edit = () => press(page, /^Skyline Lifts/, /^Paula Meier/, "Edit");
  const role = field(page, "Role / Area");
  await openVendors(page, service);
  await edit();
  await role.fill("");
  await page.reload();
  await openTab(page, "More");
  await press(page, "Vendors");
  await edit();
  await press(page, "Continue Draft");
  await expect(role).toHaveValue("");
  // This is the stored role again, so no draft is left: after the reload the form opens without a
  // question and takes the next text.
  await role.fill("Service desk");
  await page.reload();
  await openTab(page, "More");
  await press(page, "Vendors");
  await edit();
  await role.fill("Night desk");
  await press(page, "Update");
  await expect(text(page, "Night desk").first()).toBeVisible();
});

test("the form keeps the vendor's picture and what was typed through a failed refresh and offline mode", async ({
  page,
  service,
}) => {
  await page.clock.install();
  await signIn(page, service, service.people.admin);
  await waitForCache(page);
  await openTab(page, "More");
  await press(page, "Vendors", /Skyline Lifts/, "Edit");
  await field(page, "Enter Vendor Name").fill("Skyline Elevators");
  // The query is set to fail and its answer awaited before the websockets are cut, since the cut
  // makes the page ask again. Waiting afterwards could miss the answer.
  await service.control("fail", { name: "VendorEditQuery", how: "error" });
  const refreshed = getAnswer(page, "VendorEditQuery");
  await service.control("cut-websockets");
  await refreshed;

  await openTab(page, "Work Orders");
  await goOffline(page);
  await openTab(page, "More");
  await expect(text(page, "this view is not available.")).toBeVisible();
  await expect(button(page, "Update")).toBeHidden();
  await openTab(page, "Work Orders");
  await setConnected(page, true);
  await button(page, GO_ONLINE).click();
  await openTab(page, "More");

  await press(page, /Remove.*contract/);
  // Begun before the press that sends the mutation, and awaited after it; awaiting it here would
  // block the test.
  const sent = getSentInput(page, "EditVendor");
  await press(page, "Update");
  expect((await sent).vendor).toMatchObject({
    name: "Skyline Elevators",
    attachments: [],
    thumbnail: expect.anything(),
  });
});

test("linking one asset and unlinking another keeps all else that the vendor has by then, however many pages they fill", async ({
  page,
  service,
}) => {
  await service.control("equipment", { email: service.people.admin, assets: 130 });
  const { me } = await ask(
    service,
    "{ me { organization { vendors { id name } assets2(pagination: { limit: 127 }) { data { id name } } } } }",
  );
  const vendors: { id: number; name: string }[] = me.organization.vendors;
  // Of the 127 assets fetched, the first is for the person to link, the second for the colleague,
  // and the other 125 are linked from the start.
  const [unlinked, added, ...linked]: { id: number; name: string }[] = me.organization.assets2.data;
  const vendorId = vendors.find(({ name }) => name === "Harbour Waste")?.id;
  // The ids replace the vendor's assets as a whole, so what isn't named is unlinked.
  const link = (assets: ({ id: number } | undefined)[]) =>
    ask(service, "mutation($input: EditVendorInput!) { editVendor(input: $input) { success } }", {
      input: { vendorId, vendor: { assetIds: assets.map((asset) => asset?.id) } },
    });
  await link(linked);

  await openVendors(page, service);
  await press(page, /Harbour Waste/);
  await expect(text(page, "Assets (125)")).toBeVisible();
  await press(page, "See All");
  await expect(button(page, /Location:/).first()).toBeVisible();
  await press(page, "Back", "Edit");
  await service.control("fail", { name: "VendorDetailsAssetsQuery", how: "error" });
  await press(page, /^Assets/, "OK", /^Assets/);
  const removed = linked.at(-2);
  for (const asset of [unlinked, removed]) {
    await page
      .getByPlaceholder("Search")
      .filter({ visible: true })
      .fill(asset?.name ?? "");
    await page.getByRole("checkbox", { name: asset?.name }).first().click();
  }
  await press(page, "Done");
  // A colleague adds one and removes one, neither of them on the first page.
  const others = linked.slice(0, -1);
  await link([...others, added]);
  await press(page, "Update");
  await expect(text(page, "Assets (125)")).toBeVisible();
  const [{ vendor }] = (await getInputs(service, "EditVendor")).slice(-1);
  // The colleague's removal and the person's take 125 to 123, and the asset that each adds makes
  // 125 again. The count on the screen therefore can't prove the save; the ids of the last input
  // do, in whatever order.
  const expected = [...others.slice(0, -1), added, unlinked].map((asset) => asset?.id);
  expect(new Set(vendor.assetIds)).toEqual(new Set(expected));
});

test("a technician finds a vendor's parts and work orders", async ({ page, service }) => {
  await openVendors(page, service, service.people.member);
  await press(page, /Northgate/, /^Parts/);
  await expect(page.getByPlaceholder("Search").filter({ visible: true })).toBeVisible();
  await press(page, "Back", "Back", /Skyline Lifts/);
  await page.getByRole("main").getByRole("tab", { name: "Work Orders" }).click();
  await expect(text(page, "Most Recently Updated First")).toBeVisible();
  await press(page, "More", "Use in new Work Order");
  await expect(button(page, /Vendors.*Skyline Lifts/)).toBeVisible();
  // Screens beneath stay in the page, so the last one is the new work order's form.
  await page.getByRole("main").last().getByRole("textbox").first().fill("Oil the doors");
  await press(page, "Create");
  await text(page, "#18").waitFor();
  await press(page, "Back");
  await expect(text(page, "Oil the doors")).toBeVisible();
});
