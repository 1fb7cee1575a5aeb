/*
 * Drives the app's forms in a browser against the sample service, checking what becomes of typed
 * input when the app restarts, the connection fails or somebody else edits the same entry. Tables
 * pair an operation or entity with the way to its form, and the loops register one test per row;
 * the remaining tests stand alone. Outcomes are read both from the screen and from what the
 * service received, so the counts of sent operations rely on the fixture resetting the service
 * before each test. Interceptions stay on the page until they are lifted, which must happen before
 * a retry can get through.
 */
import type { Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";
import { getStored } from "./support/connection";
import { button, field, getBar, getTop, heading, type Name, tab as tabOf, text } from "./support/find";
import {
  answer,
  closeAlert,
  goBack,
  openTab,
  PICTURE,
  pickFile,
  press,
  pressInBar,
  seeAnywhere,
} from "./support/screen";
import {
  ask,
  failToRead,
  findWorkOrder,
  getInputs,
  getSent,
  holdRequest,
  loseAnswer,
  loseRequest,
  loseTrack,
} from "./support/service";

/* What every form must stand, whatever it makes or changes. */

const nameField = (page: Page) => getTop(page).getByRole("textbox").first();

/**
 * Names are pressed in the order given and may be plain text or patterns. The last step must be
 * the one that opens the form, because the tests of unsent forms repeat just that step to get back
 * in.
 */
interface Way {
  tab: Name;
  steps: Name[];
}

/**
 * Walks to a form by clicking one step after the other. A step may be a button or a tab, and
 * several elements may match; Playwright refuses to click an ambiguous locator, so the last match
 * in the page is taken.
 */
async function open(page: Page, { tab, steps }: Way): Promise<void> {
  await openTab(page, tab);
  for (const step of steps)
    await button(page, step)
      .or(tabOf(getTop(page), step))
      .last()
      .click();
}

/** The app ends once it has stored the draft, and the person comes back to the same form. */
async function restart(page: Page, way: Way, typed: string): Promise<void> {
  // The draft reaches storage some time after the typing. Reloading before it is there would lose
  // the text and fail the test for the wrong reason.
  await expect.poll(() => getStored(page)).toContain(typed);
  // Or the app would ask the person to check what they have just been told of.
  await expect.poll(() => getStored(page)).toContain('"unanswered":"{}"');
  // A reload keeps sessionStorage, so the script that `signIn` installed finds its mark and
  // returns. Without the mark it would write the empty starting state over the draft again.
  await page.reload();
  await open(page, way);
  await answer(page, "Continue Draft");
  await expect(nameField(page)).toHaveValue(typed);
}

/**
 * Tests look for this text in the device's storage and in headings, so it must not occur in the
 * sample data. The category test repeats it in a pattern, and both have to change together.
 */
const NEW = "Rough Day";

/**
 * Leaves the form open with a changed name that hasn't been sent. `restart` can follow directly,
 * as it waits for the draft itself.
 */
async function openAndRename(page: Page, service: Service, way: Way): Promise<void> {
  await signIn(page, service, service.people.admin);
  await open(page, way);
  await nameField(page).fill(NEW);
}

/**
 * The third element lists what else must be pressed after the restart before the form can be sent:
 * a meter needs its unit, here "hours".
 */
const creations: [operation: string, way: Way, more?: Name[]][] = [
  ["CreateWorkOrder", { tab: "Work Orders", steps: ["Create", /^Create Work Order/] }],
  ["CreateAsset", { tab: "Assets", steps: ["Create"] }],
  ["CreateLocation", { tab: "Assets", steps: ["Locations", "Create"] }],
  ["CreatePart", { tab: "More", steps: ["Parts Inventory", "Create"] }],
  ["CreateMeter", { tab: "More", steps: [/^Meters/, "Create"] }, [/^Measurement Unit/, "hours"]],
  ["CreateVendor", { tab: "More", steps: ["Vendors", "Create"] }],
  ["CreateTeam", { tab: "More", steps: [/View Settings/, /Teams \/ Users/, "Teams", /^Create/] }],
  ["CreateWorkRequest", { tab: "More", steps: [/^Requests/, "Create"] }],
  ["CreateTag", { tab: "More", steps: [/View Settings/, "Categories", /^(Create|New|Add)/] }],
];

for (const [operation, way, more = []] of creations)
  test(`${operation}: the draft outlives the app, and is sent once on a bad line`, async ({
    page,
    service,
  }) => {
    await signIn(page, service, service.people.admin);
    await open(page, way);
    // A phone's keyboard leaves a blank after a suggested word.
    await nameField(page).fill(`${NEW} `);
    // The blank has to survive too: the comparison of the field's value is exact, so a draft
    // trimmed to "Rough Day" would fail here.
    await restart(page, way, `${NEW} `);
    await press(page, ...more);

    // The double click checks that an impatient second tap makes no second request. The bracket
    // after the operation's name keeps out longer names with the same beginning.
    const request = await holdRequest(page, `mutation ${operation}(`, () =>
      button(getBar(page), "Create").dblclick(),
    );
    // The service gets the request and carries it out, but its answer stays in the test. When the
    // route is aborted below, the app sees a failure for something that has in fact been made.
    await request.fetch();
    // This must be in place before the held request is aborted, so that whatever the app asks
    // after the failure fails as well.
    await page.route(/graphql/, (route) => route.abort());
    await request.abort();
    await seeAnywhere(page, /Couldn't connect/);
    await press(page, /^(OK|Close)$/);
    await page.unrouteAll();
    await pressInBar(page, "Create");
    await expect(button(getBar(page), "Create")).toBeHidden();
    // The one request is the one fetched above. A second from the double click or from the
    // repeated Create would make the count two.
    expect(await getSent(service, operation)).toHaveLength(1);
  });

/**
 * The query is the one that reads the entry's details: its last variables tell the id of the entry
 * that is open. The entity's name also builds the mutation and the keys of its input.
 */
const edits: [entity: string, query: string, way: Way][] = [
  ["Asset", "AssetDetailsQuery", { tab: "Assets", steps: [/^Boiler 2/, "Edit"] }],
  [
    "Part",
    "PartDetailsQuery",
    { tab: "More", steps: ["Parts Inventory", /^Ball Bearing/, "More", "Edit Part"] },
  ],
  ["Location", "LocationDetailsQuery", { tab: "Assets", steps: ["Locations", /^Harbour Plant/, "Edit"] }],
  [
    "WorkRequest",
    "WorkRequestDetailsQuery",
    { tab: "More", steps: [/^Requests/, /^Dishwasher smells burnt/, "Edit"] },
  ],
  ["Meter", "MeterDetailsQuery", { tab: "More", steps: [/^Meters/, /^Pool Water/, "More", "Edit Meter"] }],
  ["Vendor", "VendorEditQuery", { tab: "More", steps: ["Vendors", /^Skyline Lifts/, "Edit"] }],
  ["WorkOrder", "WorkOrderDetails", { tab: "Work Orders", steps: [/^Order new carbon filters/, "Edit"] }],
];

/** One that the service knows already: the drawing of a work order. */
async function findFile(service: Service): Promise<string> {
  // Takes the last attachment and builds the form in which an edit refers to a file already
  // stored: an attachment with id 7 becomes "file-7". The work order must have at least one
  // attachment.
  const id = await findWorkOrder(service, "Coolant pump 3");
  const query = "query ($id: Int!) { workOrder(id: $id) { attachments { id } } }";
  const { workOrder } = await ask(service, query, { id });
  return `file-${workOrder.attachments.at(-1).id}`;
}

for (const [entity, query, way] of edits)
  test(`Edit${entity}: two people's changes both stand, though the app has ended`, async ({
    page,
    service,
  }) => {
    await openAndRename(page, service, way);
    await button(getTop(page), /^Add or take pictures|^Add/)
      .first()
      .click();
    await pickFile(page, "My Photos", PICTURE);
    await button(page, "Done").click();
    // The picture has to be on the form before the colleague's edit and the restart, or there
    // would be no second change to keep.
    await button(page, /^Remove/)
      .last()
      .waitFor();

    // The offline cache asks for the details of other work orders, too.
    const id =
      entity === "WorkOrder"
        ? await findWorkOrder(service, "carbon filters")
        : (await getSent(service, query)).at(-1).id;
    // "WorkOrder" becomes "workOrder", which gives the input its two keys, `workOrderId` and
    // `workOrder`.
    const key = entity.charAt(0).toLowerCase() + entity.slice(1);
    const fileId = await findFile(service);
    // The colleague's edit goes straight to the service while the form is open. The draft
    // therefore started from a list of attachments without this file, and sending that list as it
    // was would remove it.
    const answered = await ask(
      service,
      `mutation ($input: Edit${entity}Input!) { edit${entity}(input: $input) { success } }`,
      { input: { [`${key}Id`]: id, [key]: { attachments: [{ fileId }] } } },
    );
    expect(answered[`edit${entity}`].success).toBe(true);
    await restart(page, way, NEW);
    await pressInBar(page, "Update");
    await expect(button(getBar(page), "Update")).toBeHidden();
    // The last input is the one from the form's own Update. It must name both the colleague's file
    // and the picture picked here.
    const [sent] = (await getInputs(service, `Edit${entity}`)).slice(-1);
    expect(JSON.stringify(sent)).toContain(fileId);
    expect(JSON.stringify(sent)).toContain("icon.png");
  });

const texts: [operation: string, way: Way][] = [
  ["EditTag", { tab: "More", steps: [/View Settings/, "Categories", /^Electrical/, "Edit"] }],
  [
    "EditTeam",
    { tab: "More", steps: [/View Settings/, /Teams \/ Users/, "Teams", /Electrical/, "More", /^Edit/] },
  ],
  ["EditUser", { tab: "More", steps: ["Account", "Amelia Hart"] }],
  ["EditOrganization", { tab: "More", steps: [/View Settings/, "Tidewater Group"] }],
];

for (const [operation, way] of texts)
  test(`${operation}: what was typed outlives the app and a bad line`, async ({ page, service }) => {
    await openAndRename(page, service, way);
    await restart(page, way, NEW);
    // Unlike in the creation tests, the request is aborted without being fetched, so the service
    // never hears of it. The second Update must really send, and the count of one belongs to it.
    const request = await holdRequest(page, `mutation ${operation}(`, () => pressInBar(page, "Update"));
    await request.abort();
    await seeAnywhere(page, /Couldn't connect/);
    await press(page, /^(OK|Close)$/);
    await page.unrouteAll();
    await pressInBar(page, "Update");
    await expect.poll(async () => (await getSent(service, operation)).length).toBe(1);
  });

/**
 * `send` is the button that submits the form, `leave` the one that closes it unsent.
 */
const unsent: [operation: string, way: Way, send: string, leave: string][] = [
  ["CreateWorkRequest", { tab: "More", steps: [/^Requests/, "Create"] }, "Create", "Cancel"],
  ["EditAsset", { tab: "Assets", steps: [/^Boiler 2/, "Edit"] }, "Update", "Back"],
];

for (const [operation, way, send, leave] of unsent)
  test(`${operation}: what has no connection is offered again, though its form was closed`, async ({
    page,
    service,
  }) => {
    await openAndRename(page, service, way);
    await page.route(/graphql/, (route) => route.abort());
    await press(page, send);
    await closeAlert(page, "Couldn't connect");
    await press(page, leave);
    await page.unrouteAll();
    // The first round takes up the draft and leaves the form again, the second takes it up and
    // sends it. So continuing a draft must not use it up; only sending may.
    for (const next of [leave, send]) {
      // Leaving the form returns to the screen before it, so the last step alone opens it again.
      await press(page, ...way.steps.slice(-1));
      await answer(page, "Continue Draft");
      await expect(nameField(page)).toHaveValue(NEW);
      await press(page, next);
    }
    await expect.poll(async () => (await getSent(service, operation)).length).toBe(1);
  });

test("what was begun from a search is offered after another one: its answer was lost, and it would be made twice", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await open(page, { tab: "Assets", steps: [/^Guest Lift/, "Edit", /^Vendors/] });
  async function create(words: string) {
    await getTop(page).getByRole("searchbox").fill(words);
    await press(page, "Create Vendor");
  }
  await create("Acme");
  await loseTrack(page, "CreateVendor", "VendorListQuery");
  await press(page, "Create");
  await closeAlert(page, "Couldn't connect");
  await goBack(page);
  await page.unrouteAll();
  // Other words than at first, so the form would start with another name. The draft begun with
  // "Acme" has to be offered all the same.
  await create("acme valves");
  await answer(page, "Continue Draft");
  await expect(nameField(page)).toHaveValue("Acme");
  await press(page, "Create");
  await seeAnywhere(page, "Acme");
  expect(await getSent(service, "CreateVendor")).toHaveLength(1);
});

test("what was handed to another form after a restart isn't offered again", async ({ page, service }) => {
  const way = { tab: "More", steps: ["Vendors", "Create"] };
  await openAndRename(page, service, way);
  await press(page, /New Contact/);
  await nameField(page).fill("Jo Lopez");
  await field(getTop(page), "Email").fill("jo@example.com");
  // `restart` waits only for the vendor's name, which may be stored well before the contact. The
  // contact's draft needs a wait of its own.
  await expect.poll(() => getStored(page)).toContain("jo@example.com");
  await restart(page, way, NEW);
  await press(page, /New Contact/);
  await answer(page, "Continue Draft");
  // The first press hands the contact to the vendor's form, the second opens the contact form
  // anew. It must come up empty, as the contact now belongs to the vendor's draft.
  await press(page, "Create", /New Contact/);
  await expect(nameField(page)).toHaveValue("");
});

test("an edit that has arrived without an answer isn't offered again", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await open(page, { tab: "Assets", steps: [/^Boiler 2/, "Edit"] });
  await nameField(page).fill(`${NEW} `);
  await loseAnswer(page, "EditAsset");
  await press(page, "Update");
  await closeAlert(page, "Couldn't connect");
  await press(page, "Back");
  await expect(heading(getTop(page), NEW)).toBeVisible();
  // There is no question to answer this time: the name can be filled in at once, and changing it
  // back has to go through as an ordinary edit.
  await press(page, "Edit");
  await nameField(page).fill("Boiler 2");
  await press(page, "Update");
  await expect(heading(getTop(page), "Boiler 2")).toBeVisible();
});

test("a renamed copy outlives the app, and is offered to the next copy of the same", async ({
  page,
  service,
}) => {
  // The last step makes a copy, so `restart` starts another copy of the same asset. The draft must
  // be found by the asset copied from, as neither copy has been saved.
  const way: Way = { tab: "Assets", steps: [/^Boiler 2/, "More", "Copy to New Asset"] };
  await openAndRename(page, service, way);
  await restart(page, way, NEW);
});

test("what is changed back leaves a colleague's change, unless it was sent before", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  const way = { tab: "More", steps: [/View Settings/, "Categories", /^Electrical/, "Edit"] };
  await open(page, way);
  await nameField(page).fill(NEW);
  await expect.poll(() => getStored(page)).toContain(NEW);
  await nameField(page).fill("Electrical");
  // Typing the original name again must remove the draft, not store one without changes.
  await expect.poll(() => getStored(page)).not.toContain(NEW);
  // The app ends, and there is nothing to finish: a question about it would cover the form.
  await page.reload();
  await open(page, way);
  const [description] = await getTop(page)
    .getByRole("textbox")
    .all()
    .then((fields) => fields.slice(-1));
  // The name ends as it was loaded, and only the description differs. Update must therefore leave
  // the name out, or "Electrical" would overwrite the "Power" that the colleague sets below.
  await nameField(page).fill(NEW);
  await nameField(page).fill("Electrical");
  await description?.fill("Wires");
  const { id } = (await getSent(service, "TagDetailsQuery")).at(-1);
  const rename = "mutation ($input: EditTagInput!) { editTag(input: $input) { success } }";
  await ask(service, rename, { input: { tagId: id, tag: { label: "Power" } } });
  await pressInBar(page, "Update");
  await expect(heading(page, "Power")).toBeVisible();

  await pressInBar(page, "Edit");
  await nameField(page).fill(NEW);
  await loseAnswer(page, "EditTag");
  await pressInBar(page, "Update");
  await closeAlert(page, "Couldn't connect");
  // The edit did arrive, so the category is now listed under the new name and the way to it has to
  // follow.
  await restart(page, { ...way, steps: [/View Settings/, "Categories", /^Rough Day/, "Edit"] }, NEW);
  // "Power" is what the form began with, yet it isn't unchanged: the service already holds the new
  // name from the edit whose answer was lost. This time the name must be sent.
  await nameField(page).fill("Power");
  // A bad line loses more than one.
  await loseRequest(page, await holdRequest(page, "mutation EditTag(", () => pressInBar(page, "Update")));
  await pressInBar(page, "Update");
  await expect(heading(page, "Power")).toBeVisible();
});

/**
 * `told` is what the alert must show of the colleague's value, `sent` what the final input must
 * contain; they default to "55" and to `mine`. For the part, 77 is typed against a colleague's 55:
 * the alert has to show 55, and the second Update has to send 77.
 */
const typed: [
  entity: string,
  way: Way,
  query: string,
  label: string,
  mine: string,
  theirs: object,
  told?: string,
  sent?: string,
][] = [
  [
    "Part",
    { tab: "More", steps: ["Parts Inventory", /^Ball Bearing/, "More", "Edit Part"] },
    "PartDetailsQuery",
    "Minimum Quantity",
    "77",
    { minimumQuantity: 55 },
  ],
  [
    "User",
    { tab: "More", steps: ["Account", "Amelia Hart"] },
    "ProfileEditQuery",
    "Phone Number",
    "+12125550177",
    { phoneNumber: "+12125550155" },
  ],
  [
    "VendorContact",
    { tab: "More", steps: ["Vendors", /^Skyline Lifts/, /^Paula Meier/, "Edit"] },
    "VendorContactDetailsQuery",
    "Full Name",
    "Paula 77",
    { name: "Paula 55" },
  ],
  // A colleague's unit with the person's number would be a rhythm that nobody has chosen: both of them are replaced.
  [
    "Meter",
    { tab: "More", steps: ["Meters", /^Coolant Pressure/, "More", "Edit Meter"] },
    "MeterDetailsQuery",
    "Expect a reading every",
    "77",
    { readingFrequency: { type: "WEEKLY", interval: 1 } },
    "1 week",
    '"type":"DAILY","interval":77',
  ],
  [
    "MeterTrigger",
    { tab: "More", steps: ["Meters", /^Forklift Hours/, /^Edit /] },
    "MeterTriggerDetailsQuery",
    "Value",
    "77",
    { condition: "IS_LESS" },
    "is below 250",
    '"condition":"INCREMENTED_BY","amount":77',
  ],
];

for (const [entity, way, query, label, mine, theirs, told = "55", sent = mine] of typed)
  test(`Edit${entity}: what a colleague has typed in the same field is shown before it is replaced`, async ({
    page,
    service,
  }) => {
    await signIn(page, service, service.people.admin);
    await open(page, way);
    await field(getTop(page), label).fill(mine);
    const { id } = (await getSent(service, query)).at(-1);
    const key = entity.charAt(0).toLowerCase() + entity.slice(1);
    const edit = `mutation ($input: Edit${entity}Input!) { edit${entity}(input: $input) { success } }`;
    // This has to come after the form has loaded, so that the form still compares with the older
    // value.
    await ask(service, edit, { input: { [`${key}Id`]: id, [key]: theirs } });
    await pressInBar(page, "Update");
    // The first Update only warns. The pattern's "s" flag lets it match across the line breaks of
    // the alert.
    await expect(await closeAlert(page, "Not saved yet")).toMatch(
      RegExp(`Somebody else has changed this meanwhile.*${told}`, "s"),
    );
    // Pressing again after the warning counts as consent, and now the person's value replaces the
    // other.
    await pressInBar(page, "Update");
    await expect.poll(async () => JSON.stringify(await getInputs(service, `Edit${entity}`))).toContain(sent);
  });

test("an edit is saved though the person goes back at once, and isn't taken for a colleague's when they come back", async ({
  page,
  service,
}) => {
  await openAndRename(page, service, {
    tab: "More",
    steps: [/View Settings/, "Categories", /^Electrical/, "Edit"],
  });
  // Update first asks for the category's current details. Holding that query keeps the first save
  // pending while the form is closed, opened again and given another name.
  const question = await holdRequest(page, "query TagDetailsQuery(", () => pressInBar(page, "Update"));
  await goBack(page);
  await expect(button(getBar(page), "Update")).toBeHidden();
  await pressInBar(page, "Edit");
  await nameField(page).fill("Wires");
  await question.continue();
  await expect.poll(() => getSent(service, "EditTag")).toHaveLength(1);
  await page.unrouteAll();
  await pressInBar(page, "Update");
  await expect(heading(page, "Wires")).toBeVisible();
  // The first save must carry the name typed at the time, not the "Wires" that stood in the newer
  // form when the query was let through.
  const [{ tag }] = await getInputs(service, "EditTag");
  expect(tag.label).toBe(NEW);
});

test("each refusal brings the missing name into sight, also after one was mended", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await open(page, { tab: "More", steps: ["Vendors", "Create"] });
  await pressInBar(page, "Create");
  await nameField(page).fill(NEW);
  await nameField(page).fill("");
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 3000);
  // Makes sure that the field has really been scrolled out of full view; otherwise the last check
  // would pass even if the refusal did nothing.
  await expect(nameField(page)).not.toBeInViewport({ ratio: 1 });
  await pressInBar(page, "Create");
  await expect(nameField(page)).toBeInViewport({ ratio: 1 });
});

test("a list that the service couldn't read isn't replaced by what was added to it", async ({
  page,
  service,
}) => {
  const unread = "An error occurred";
  // An answer that is being changed would get lost, and a screen wait for it.
  const readAgain = () => page.unrouteAll({ behavior: "wait" });
  await signIn(page, service, service.people.admin);
  // Each round below goes the same way: reading one list fails, saving ends in an alert, and once
  // the list can be read the same press succeeds with old and new entries together.
  await failToRead(page, "parts");
  await open(page, { tab: "Work Orders", steps: [/^Coolant pump 3/, /^Parts/, "Add Parts"] });
  await text(page, "Door Sensor").click();
  await press(page, "Next", "Done");
  await closeAlert(page, unread);
  await readAgain();
  await press(page, "Done");
  for (const part of ["Pump Seal Kit", "Door Sensor"]) await seeAnywhere(page, part);

  await press(page, "Back");
  await failToRead(page, "form");
  await press(page, "Edit", "Add Procedure", "Select Procedure Template");
  await text(page, "Room Turnover").click();
  await closeAlert(page, unread);
  await expect(button(page, "Add Procedure")).toBeVisible();
  await readAgain();

  await page.reload();
  await open(page, { tab: "Assets", steps: [/^Guest Lift/] });
  // The failure starts only after the asset's page has loaded, so it hits what the form reads.
  await failToRead(page, "vendors");
  await press(page, "Edit", /^Vendors/);
  await text(page, "Harbour Waste").click();
  await press(page, "Done", "Update");
  await closeAlert(page, unread);
  await readAgain();
  await press(page, "Update");
  // The label names one vendor and counts the others, so "+1" means that the earlier vendor is
  // still there beside the added one.
  await expect(button(page, /^Vendors.*, \+1$/)).toBeVisible();

  await open(page, { tab: "More", steps: ["Vendors", /Skyline Lifts/, "Edit", /^Paula Meier/, "Edit"] });
  await field(page, "Role / Area").fill("Night desk");
  // This Update hands the contact back to the vendor's form; the next one saves the vendor, and
  // that is where the unreadable list matters.
  await press(page, "Update");
  await failToRead(page, "vendorContacts");
  await press(page, "Update");
  await closeAlert(page, unread);
  await readAgain();
  await press(page, "Update");
  await seeAnywhere(page, "Night desk");
});
