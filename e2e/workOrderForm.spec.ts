/*
 * Drives the work order form in a real browser through creating, editing, copying and drafts, then
 * compares the screen with what the service received or stored. In each test `page` plays the
 * person at the form, while `ask`, `setStatus` and `fillRow` change the same data behind its back
 * as another client would. Helpers that refuse, hold or lose a request must be set up before the
 * press that sends it, or must wrap that press. The lists expected from `getSent` and `getInputs`
 * hold the form's own mutations, not those sent through `ask`. Most tests begin at `openForm` or
 * `openEdit`, which leave the form open and ready to fill.
 */
import type { Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";
import { getStored } from "./support/connection";
import { fillRow } from "./support/offlineWork";
import {
  button,
  buttonWith,
  checkbox,
  getAlert,
  getInSheet,
  getRow,
  getSheet,
  heading,
  radio,
  tab,
  text,
} from "./support/find";
import {
  answer,
  chooseOption,
  closeAlert,
  goBack,
  openTab,
  press,
  see,
  signInToTab,
  switchOrganization,
} from "./support/screen";
import {
  ask,
  expectHeldBack,
  findWorkOrder,
  getInputs,
  getSent,
  holdRequest,
  holdSubscriptions,
  loseAnswer,
  loseRequest,
  loseTrack,
  refuse,
  releaseAnswer,
  setStatus,
} from "./support/service";

/**
 * Takes the first textbox on the page, so it depends on the title standing above the other text
 * fields. It serves the asset form in the same way. A locator is resolved anew on each use, so one
 * call before and one after a navigation each find the form that is open then. Search boxes have a
 * role of their own and don't match.
 */
const titleField = (page: Page) => page.getByRole("textbox").first();

/**
 * Goes through the tab and the Create button to a new work order. Both patterns accept either
 * wording, since a test that switches organizations uses this in each of them. It doesn't answer
 * the question about a stored draft: a caller that expects one has to choose "Continue Draft" or
 * "Discard" next, and a caller that goes on to fill the title thereby checks that nothing was
 * asked.
 */
async function openForm(page: Page) {
  await openTab(page, /^(Work Orders|Jobs)/);
  await button(page, "Create").click();
  await button(page, /^Create (Work Order|Job)/).click();
}

/**
 * Makes a work order through the service, signs in and opens its edit form. The values are relied
 * on by the tests: it is due today for the full day, repeats daily and is assigned to the account
 * that `ask` uses by default. Wait for the title at the end, or a test could type into a form that
 * hasn't taken over the stored values yet.
 */
async function openEdit(page: Page, service: Service) {
  const { me } = await ask(service, "{ me { id } }");
  const query = `mutation { createWorkOrder(input: { organizationId: 1, workOrder: {
    title: "Grease the crane", assigneeIds: [${me.id}],
    dueDate: { date: "${new Date().toISOString()}", isFullDay: true }, recurrence: { type: DAILY }
  } }) { success } }`;
  // It is made before the sign-in, so that the list already has it when the tab opens and the
  // click on its title doesn't hang on a live update.
  await ask(service, query);
  await signInToTab(page, service, "Work Orders");
  await buttonWith(page, "Grease the crane").click();
  await button(page, "Edit").click();
  await expect(titleField(page)).toHaveValue("Grease the crane");
}

test("a work order is made from every picker, and nothing is lost when it is refused", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await test.step("it needs a title", async () => {
    await openForm(page);
    // The list has a Create button as well, the one that `openForm` pressed. Waiting for a field
    // of the form makes sure that the next press meets the form's button.
    await button(page, /^Assign to/).waitFor();
    await button(page, "Create").click();
    // The same message is expected in two places at once. A count of one would mean that one of
    // them has gone, and a plain visibility check would fail on two matches.
    await expect(text(page, "You need to provide a title for your work order.")).toHaveCount(2);
    await titleField(page).fill("Check the lift");
  });

  await test.step("the rest is chosen", async () => {
    await button(page, "Add Procedure").click();
    await button(page, "Select Procedure Template").click();
    await text(page, "Monthly Pump Inspection").click();
    await button(page, /^Asset/).click();
    await text(page, "Guest Lift").click();
    await button(page, /^Assign to/).click();
    await checkbox(page, /Night Shift/).click();
    await button(page, "Done").click();
    await button(page, /^Requested by/).click();
    await page.getByRole("radio", { name: "Grace Okafor" }).click();
    await button(page, /^Vendors/).click();
    // "sky" matches Skyline Lifts but not BlueWave Pools. That the latter is visible after the
    // tick shows that the choice has ended the search and brought the whole list back.
    await page.getByRole("searchbox").fill("sky");
    await checkbox(page, /Skyline Lifts/).click();
    await expect(checkbox(page, /BlueWave Pools/)).toBeVisible();
    await button(page, "Done").click();
    await button(page, /^Parts Needed/).click();
    await text(page, "Door Sensor").click();
    await button(page, "Next").click();
    // A part that was just picked starts with the quantity 1. Nothing is typed here, so this is
    // the 1 that is expected as `quantityUsed` in the sent input.
    await expect(page.getByRole("textbox").last()).toHaveValue("1");
    await button(page, "Done").click();
    // The list won't show it before the day that it starts.
    await button(page, /^Due Date/).click();
    // The pattern matches a month with its year, such as "May 2031". Several can stand in the
    // sheet, and a click needs a single element, hence the choice of the last. The 15th is picked
    // afterwards and is a day that every month has.
    await getInSheet(page, /^[A-Z][a-z]+ \d{4}$/)
      .last()
      .click();
    await getInSheet(page, / 15th, /).click();
    // A correction of the time that is canceled leaves the one before.
    await press(page, "Set Due Time", "Set Due Time");
    await getInSheet(page, /^Due Time/)
      .first()
      .click();
    await getSheet(page).getByLabel("Due Time").fill("14:00");
    await getInSheet(page, "Cancel").click();
    // The sheet had set 9:00 before the correction to 14:00 was begun. Seeing 9:00 again proves
    // that Cancel dropped the typed time and kept the earlier one, where an empty time would be
    // just as wrong.
    await expect(getInSheet(page, /^Due Time.*9:00/)).toBeVisible();
    await getInSheet(page, "Clear Due Time").click();
    await button(page, "Done").click();
    // Its end lies beside the cross that clears it.
    const dueDate = text(page, /\/15\/\d{4}$/);
    // A click position counts from the upper left corner of the element, so a text 90 pixels wide
    // is clicked at x = 88, right at its end. `boundingBox` gives null for an element that isn't
    // visible, and the width then falls back to 0. The Done that follows needs an open sheet, so a
    // click that hit the cross instead would fail the test there.
    const { width = 0 } = (await dueDate.boundingBox()) ?? {};
    await dueDate.click({ position: { x: width - 2, y: 8 } });
    await button(page, "Done").click();
    await button(page, /^Start Date/).click();
    await button(page, "Done").click();
    // Without `exact`, any text that merely contains the word would match too, in upper or lower
    // case.
    await text(page, "High", { exact: true }).last().click();
  });

  await test.step("it is refused, and then its answer lost", async () => {
    // Two failures follow each other on the same filled form. The refusal has to leave every
    // choice in place for the next press. For the second one the service does the work but its
    // answer doesn't arrive, and the app must still end up at the new work order. The double click
    // adds the risk of a second request for the same press.
    await refuse(service, "CreateWorkOrder");
    await button(page, "Create").click();
    await expect(text(page, "Not today.")).toBeVisible();
    await button(page, "OK").click();
    await loseAnswer(page, "CreateWorkOrder");
    await button(page, "Create").dblclick();
    await expect(heading(page, "Check the lift")).toBeVisible();
  });

  await test.step("it was sent twice, and holds all choices", async () => {
    const sent = await getSent(service, "CreateWorkOrder");
    const id = expect.any(Number);
    // One request is the refused one, the other the one whose answer was lost. A third would mean
    // that the double click or the lost answer had made the app send again. Equality of the two
    // shows that the refusal changed nothing in the form.
    expect(sent).toHaveLength(2);
    expect(sent[1]).toEqual(sent[0]);
    // No location was picked in the steps above, only the asset, so an id in `locationId` shows
    // that the asset brought its place along. `toMatchObject` ignores further fields of the input,
    // but the arrays must have exactly the length given here.
    expect(sent[1]).toMatchObject({
      input: {
        requesterId: id,
        workOrderForm: { title: "Monthly Pump Inspection" },
        workOrder: {
          priority: "HIGH",
          assetId: id,
          locationId: id,
          teamIds: [id],
          vendorIds: [id],
          partsUsed: [{ quantityUsed: 1 }],
        },
      },
    });
  });
});

test("an asset that is made in the picker stands at the chosen location", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await openForm(page);
  await button(page, /^Location/).click();
  await page.getByRole("radio", { name: /^Seaview Hotel/ }).click();
  await button(page, /^Asset/).click();
  await button(page, "Create Asset").click();
  await titleField(page).fill("Ice Maker");
  // Both the answer to the creation and the list that could tell whether it worked are lost, so
  // the app can't know that Ice Maker exists. It has to say that it couldn't connect. With the
  // list still reachable, it could have found the asset by itself.
  await loseTrack(page, "CreateAsset", "AssetListQuery");
  await button(page, "Create").click();
  await closeAlert(page, "Couldn't connect");
  // `unrouteAll` drops the handlers set on the page, so requests get through from here on. The
  // name is then changed, and the second Create meets the earlier attempt: "Replace" answers the
  // question about it, and the picker ends with the new name at the location chosen before.
  await page.unrouteAll();
  await titleField(page).fill("Ice Machine");
  await press(page, "Create", "Replace");
  await expect(button(page, "Asset Ice Machine")).toBeVisible();
  await expect(button(page, "Location Seaview Hotel")).toBeVisible();
});

test("a work order keeps its asset when the location is filled in that is required by now", async ({
  page,
  service,
}) => {
  // The asset is made without a location. That matters below, because picking a location can clear
  // an asset that stands elsewhere, while this one stands nowhere and has to stay.
  const { createAsset } = await ask(
    service,
    'mutation { createAsset(input: { asset: { name: "Roof Fan" } }) { asset { id } } }',
  );
  const assetId: number = createAsset.asset.id;
  const { me } = await ask(service, "{ me { id } }");
  const workOrder = `{ title: "Grease the fan", assetId: ${assetId}, assigneeIds: [${me.id}] }`;
  await ask(service, `mutation { createWorkOrder(input: { workOrder: ${workOrder} }) { success } }`);
  // The requirement is set after the work order was made without a location, so the edit opens
  // with a required field that is empty. Update is pressed without any change to show that the
  // form holds back even then.
  await service.control("form-fields", { email: service.people.admin, required: ["asset", "location"] });
  await signInToTab(page, service, "Work Orders");
  await buttonWith(page, "Grease the fan").click();
  await press(page, "Edit", "Update");
  await expect(text(page, "The location is required.")).toHaveCount(2);
  await button(page, /^Location/).click();
  await page.getByRole("radio", { name: /^Seaview Hotel/ }).click();
  await expect(button(page, "Asset Roof Fan")).toBeVisible();
  await press(page, "Update");
  await expect(heading(page, "Grease the fan")).toBeVisible();
  const [{ workOrder: saved }] = await getInputs(service, "EditWorkOrder");
  // The asset wasn't touched in the form, yet it is expected in the input beside the new location.
  // Sending the location alone would not satisfy this check.
  expect(saved).toMatchObject({ assetId, locationId: expect.any(Number) });
});

test("assets and parts of one name in rooms of one name are told apart by their buildings", async ({
  page,
  service,
}) => {
  // Each round builds a chain of building, Basement and Boiler Room and puts an asset and a part
  // into the room. Everything below the building has the same name in both rounds, so the
  // building, two levels above the room, is all that distinguishes the two Feed Valves.
  for (const building of ["North Wing", "South Wing"]) {
    // Builds the mutation from the kind and returns the new id. For "Part" it sends
    // `createPart(input: { part: { … } }) { part { id } }` and reads `createPart.part.id` from the
    // answer. The calls below run in order because each level needs the id of its parent.
    const add = async (kind: "Location" | "Asset" | "Part", fields: string): Promise<number> => {
      const entity = kind.toLowerCase();
      const mutation = `create${kind}(input: { ${entity}: { ${fields} } }) { ${entity} { id } }`;
      return (await ask(service, `mutation { ${mutation} }`))[`create${kind}`][entity].id;
    };
    const parentId = await add("Location", `name: "${building}"`);
    const floorId = await add("Location", `name: "Basement", parentId: ${parentId}`);
    const locationId = await add("Location", `name: "Boiler Room", parentId: ${floorId}`);
    await add("Asset", `name: "Feed Valve", locationId: ${locationId}`);
    await add("Part", `name: "Valve Seat", locationId: ${locationId}`);
  }
  await signIn(page, service, service.people.admin);
  await openForm(page);
  await button(page, /^Asset/).click();
  // The pattern asks for the asset's name and its building in one row. If rows named just the room
  // or the floor, nothing would match; if they left out the place altogether, both assets would
  // look alike.
  await page.getByRole("radio", { name: /^Feed Valve.*South Wing/ }).click();
  await expect(button(page, "Asset Feed Valve")).toBeVisible();
  await button(page, /^Parts Needed/).click();
  await checkbox(page, /^Valve Seat.*South Wing/).click();
});

test("a denser schedule moves the start closer to the due date, and a cancelled sheet changes nothing", async ({
  page,
  service,
}) => {
  await openEdit(page, service);
  await button(page, /^Schedule/).click();
  // The daily schedule shows as all seven days ticked. This click takes Monday out, which leaves
  // six days and turns the schedule into a weekly one, hence "Every: 1 week". The emptied interval
  // afterwards is no valid number, so Done must be disabled and Cancel is the way out.
  await checkbox(getSheet(page), "Monday").click();
  await expect(button(page, "Every: 1 week")).toBeVisible();
  await getSheet(page).getByText("Periodically").click();
  await getSheet(page).getByRole("textbox").fill("");
  await expect(button(page, "Done")).toBeDisabled();
  await button(page, "Cancel").click();

  await button(page, /^Schedule/).click();
  // Seven ticks again mean daily. Had Cancel kept anything of the first visit, Monday would be
  // without its tick or the weekly kind would still be selected.
  await expect(getSheet(page).getByRole("checkbox", { checked: true })).toHaveCount(7);
  await getSheet(page).getByText("Monthly").click();
  await button(page, /^Day of month/).click();
  await page.getByRole("radio", { name: "31st (or last)" }).click();
  await button(page, /^Day of month: 31st/).click();
  // The options are reopened with the 31st chosen, which lies near the end of a long list. It has
  // to be scrolled into view, as being checked somewhere below the edge wouldn't help the person
  // who looks for it.
  await expect(page.getByRole("radio", { checked: true, name: /^31st/ })).toBeInViewport();
  await page.getByRole("radio", { name: "30th (or last)" }).click();
  await button(page, "Done").click();
  await button(page, /^Start Date/).click();
  // Done without a choice accepts the start that the sheet proposes. For the monthly schedule that
  // is one day before the due date, and the later switch to daily shortens it to 12 hours without
  // a second visit to this sheet.
  await button(page, "Done").click();
  await expect(button(page, /1 day before$/)).toBeVisible();

  // A wrong kind, once corrected, doesn't cost the chosen day.
  await button(page, /^Schedule/).click();
  await getSheet(page).getByText("Weekly").click();
  await getSheet(page).getByText("Monthly").click();
  await expect(button(page, /^Day of month: 30th/)).toBeVisible();
  await getSheet(page).getByText("Daily").click();
  await button(page, "Done").click();
  await expect(button(page, /12 hours before$/)).toBeVisible();
  await button(page, "Update").click();
  await expect(button(page, "Edit")).toBeVisible();
  const workOrder = { startDate: expect.any(String) };
  // The schedule went from daily through monthly and weekly back to daily, so it ends as it began
  // and must not be sent. `toEqual` would fail on a `recurrence` here; the start is the one thing
  // that differs from the stored work order.
  expect(await getSent(service, "EditWorkOrder")).toEqual([
    { input: { workOrderId: expect.any(Number), workOrder } },
  ]);
});

test("a wrong location is corrected without losing the asset, and a replaced asset stays away", async ({
  page,
  service,
}) => {
  const id = await findWorkOrder(service, "Clean the pool filter");
  await signIn(page, service, service.people.admin, {}, `/?type=WORK_ORDER&workOrderId=${id}`);
  await press(page, "Edit");
  // Opens the row of a field, searches and picks the first word by word match of the name. The
  // search box is the last one on the page, since the list behind the picker can have one too. The
  // pattern for the row is anchored at its start, because the label is followed by the current
  // value, as in "Asset Boiler 2".
  const pick = async (field: string, picked: string) => {
    await getRow(page, RegExp(`^${field}`)).click();
    await page.getByRole("searchbox").last().fill(picked);
    await radio(page, RegExp(`^${picked}`)).click();
  };
  // The rows build on each other, so their order can't be changed. Swimming Pool is picked three
  // times. After the first detour it brings the pump back. Right after Boiler 2 has replaced the
  // pump, it leaves the asset empty. After one more stop at Harbour Plant it brings the pump back
  // again.
  for (const [field, picked, asset] of [
    ["Location", "Harbour Plant", "Assign Asset"],
    ["Location", "Swimming Pool", "Pool Filter Pump"],
    ["Asset", "Boiler 2", "Boiler 2"],
    ["Location", "Swimming Pool", "Assign Asset"],
    ["Location", "Harbour Plant", "Assign Asset"],
    ["Location", "Swimming Pool", "Pool Filter Pump"],
  ] as const) {
    await pick(field, picked);
    await expect(getRow(page, `Asset ${asset}`)).toBeVisible();
  }
  // A wrong one that is removed doesn't leave its place behind.
  await button(page, "Clear Asset").click();
  // Boiler 2 sets its own location, Boiler House, in place of the pool. Once the asset is cleared,
  // the location that came with it must go as well, and the pool that stood there before returns.
  await pick("Asset", "Boiler 2");
  await expect(getRow(page, /^Location Boiler House/)).toBeVisible();
  await button(page, "Clear Asset").click();
  await expect(getRow(page, /^Location Swimming Pool/)).toBeVisible();
  // Nor does a place from before it replace the one that was picked since.
  await pick("Location", "Harbour Plant");
  await pick("Asset", "Boiler 2");
  await button(page, "Clear Asset").click();
  await pick("Location", "Swimming Pool");
  // This press needs an asset to clear, so the return to the pool has to have brought one back.
  // The location was picked by hand this time and didn't come with the asset, which is why it
  // stays when the asset goes.
  await button(page, "Clear Asset").click();
  await expect(getRow(page, "Asset Assign Asset")).toBeVisible();
  await expect(getRow(page, /^Location Swimming Pool/)).toBeVisible();
  // With the pump picked at the pool, asset and location are again what the work order had when
  // the edit began. All the detours cancel out, and the title is the one change left to send.
  await pick("Asset", "Pool Filter Pump");
  await titleField(page).fill("Clean it well");
  await press(page, "Update");
  // A colleague may have moved it meanwhile.
  await expect
    .poll(() => getInputs(service, "EditWorkOrder"))
    .toEqual([{ workOrderId: id, workOrder: { title: "Clean it well" } }]);
});

test("work that another client has planned for its due date isn't listed at once when it gets a schedule", async ({
  page,
  service,
}) => {
  // Start and due date are the same moment, 20 days ahead at 86,400,000 milliseconds a day. That
  // is a plan for the due date itself, and the chosen schedule must not pull the start forward to
  // today.
  const date = new Date(Date.now() + 20 * 86_400_000).toISOString();
  const { createWorkOrder } = await ask(
    service,
    `mutation { createWorkOrder(input: { organizationId: 1, workOrder: {
      title: "Test the sirens", startDate: "${date}", dueDate: { date: "${date}", isFullDay: false }
    } }) { workOrder { id } } }`,
  );
  const path = `/?type=WORK_ORDER&workOrderId=${createWorkOrder.workOrder.id}`;
  await signIn(page, service, service.people.admin, {}, path);
  await press(page, "Edit");
  await button(page, /^Schedule/).click();
  await getSheet(page).getByText("Yearly").click();
  await press(page, "Done", "Update");
  await expect(button(page, "Edit")).toBeVisible();
  const [sent] = await getInputs(service, "EditWorkOrder");
  // Midnight is worked out inside the browser, because its time zone can differ from that of the
  // test process. A due time of 15:30 gives 00:00 of the same local day. `setHours` returns
  // milliseconds, so the sent text is parsed before the two are compared.
  const midnight = await page.evaluate((due) => new Date(due).setHours(0, 0, 0, 0), date);
  expect(Date.parse(sent.workOrder.startDate)).toBe(midnight);
});

test("who only looks at the start doesn't move it, though another client has set it earlier than can be chosen", async ({
  page,
  service,
}) => {
  // The start lies 10 days back and the due date 50 days ahead, which makes the 60 days that the
  // label shows. A past start can't be chosen in the sheet, so a sheet that corrected it on Done
  // would change the label.
  const [start, due] = [-10, 50].map((days) => new Date(Date.now() + days * 86_400_000).toISOString());
  const { createWorkOrder } = await ask(
    service,
    `mutation { createWorkOrder(input: { organizationId: 1, workOrder: {
      title: "Order the turbine", startDate: "${start}", dueDate: { date: "${due}", isFullDay: false }
    } }) { workOrder { id } } }`,
  );
  const path = `/?type=WORK_ORDER&workOrderId=${createWorkOrder.workOrder.id}`;
  await signIn(page, service, service.people.admin, {}, path);
  await press(page, "Edit", /^Start Date 60 days before/, "Done");
  // Waiting for the dialog to close makes sure that Done has taken effect. Otherwise the unchanged
  // label could be read before the sheet had a chance to alter it.
  await expect(page.getByRole("dialog")).toBeHidden();
  await expect(button(page, /^Start Date 60 days before/)).toBeVisible();
});

test("an edit attaches and removes a procedure at once, but no colleague's, and forgets the rest on the way back", async ({
  page,
  service,
}) => {
  await openEdit(page, service);
  // This title is never sent. It serves two checks: the message about the procedure must name the
  // stored title, Grease the crane, and the form must have forgotten the typed one after Back.
  await titleField(page).fill("Never saved");
  await button(page, "Add Procedure").click();
  await button(page, "Select Procedure Template").click();
  await text(page, "Monthly Pump Inspection").click();
  // Update hasn't been pressed yet. In an edit a procedure goes to the service as soon as it is
  // picked, unlike the other fields, and so does its removal.
  await expect(
    text(page, "Monthly Pump Inspection was added successfully to Grease the crane."),
  ).toBeVisible();
  await button(page, /^Remove/).click();
  await answer(page, "Remove");
  await button(page, "Add Procedure").click();
  await button(page, "Select Procedure Template").click();
  const input = {
    workOrderId: await findWorkOrder(service, "Grease the crane"),
    workOrderForm: { title: "A colleague's", rows: [{ type: "CHECK", label: "Clean" }] },
  };
  const attach =
    "mutation ($input: AttachWorkOrderInput!) { attachWorkOrderForm(input: $input) { success } }";
  // The picker is already open when the other procedure is attached, so it was opened for a work
  // order without one. The pick that follows must notice the newcomer and ask first, and Cancel
  // has to leave the colleague's in place.
  await ask(service, attach, { input });
  await text(page, "Monthly Pump Inspection").click();
  await answer(page, "Cancel");
  await expect(button(page, "A colleague's 1 step")).toBeVisible();

  await button(page, "Back").click();
  await button(page, "Edit").click();
  await expect(titleField(page)).toHaveValue("Grease the crane");
  await button(page, "Update").click();
  await expect(button(page, "Edit")).toBeVisible();
  // An Update without changes sends no edit at all. Attaching and removing the procedure don't
  // count here, since they go through mutations of their own.
  expect(await getSent(service, "EditWorkOrder")).toEqual([]);
});

test("what a colleague changes before an unfinished edit is sent stays, or is shown first", async ({
  page,
  service,
}) => {
  // The draft changes the description, the assignees and the schedule, and the colleague then
  // changes the same three. Additions to the assignees can be joined, so the person and the team
  // both stay. The description and the schedule can have just one value each, so the colleague's
  // are shown before anything is replaced.
  await openEdit(page, service);
  const description = page.getByPlaceholder("Add a description");
  await description.fill("Use the new grease.");
  await button(page, /^Assign to/).click();
  await checkbox(page, /Night Shift/).click();
  await button(page, "Done").click();
  await expect(button(page, /^Assign to .*\+1/)).toBeVisible();
  await button(page, /^Schedule/).click();
  await getSheet(page).getByText("Monthly").click();
  await button(page, "Done").click();

  const id = await findWorkOrder(service, "Grease the crane");
  const { me } = await ask(service, "{ me { id } }");
  const { me: colleague } = await ask(service, "{ me { id } }", {}, service.people.member);
  const assigneeIds = [me.id, colleague.id];
  const edit = "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }";
  // The app ends meanwhile.
  await expect.poll(() => getStored(page)).toContain("Night Shift");
  await page.goto("about:blank");
  // The form names the day 4 of this weekly schedule Thursday, which is what the alert is searched
  // for below. The draft has a monthly schedule, so the two contradict each other.
  const recurrence = { type: "WEEKLY", interval: 1, precision: [4] };
  const workOrder = { assigneeIds, description: "Lock the hook.", recurrence };
  await ask(service, edit, { input: { workOrderId: id, workOrder } });
  await page.goto("/");
  await openTab(page, "Work Orders");
  await buttonWith(page, "Grease the crane").click();
  await button(page, "Edit").click();
  await answer(page, "Continue Draft");
  await button(page, "Update").click();
  // The `s` flag lets the dot match line breaks, so that both changes can be found in one alert
  // even when they stand on separate lines. The first Update stops at this alert; the second one,
  // after the texts were joined by hand, goes through.
  await closeAlert(page, /Lock the hook\..*Thursday/s);
  await description.fill("Lock the hook. Use the new grease.");
  await button(page, "Update").click();
  await expect(titleField(page)).toBeHidden();

  const query =
    "query ($id: Int!) { workOrder(id: $id) { description { text } assignees { id } teams { name } } }";
  expect((await ask(service, query, { id })).workOrder).toEqual({
    description: { text: "Lock the hook. Use the new grease." },
    assignees: assigneeIds.map((userId) => ({ id: userId })),
    teams: [{ name: "Night Shift" }],
  });

  await button(page, "Edit").click();
  await titleField(page).fill("Grease the hoist");
  // The work order is finished while its edit is open. The alert names the stored title and not
  // the typed Grease the hoist, and the typed one must survive as a draft until the work order is
  // reopened.
  await setStatus(service, id, "DONE");
  await button(page, "Update").click();
  await closeAlert(page, /Grease the crane.*can’t be edited.*Done/);
  // Only outside the form can it be reopened.
  await goBack(page);
  await radio(page, "In Progress").click();
  await button(page, "Edit").click();
  await answer(page, "Continue Draft");
  await expect(titleField(page)).toHaveValue("Grease the hoist");
  // This time the work order is archived under the continued draft. Update has to report that it
  // was deleted, again by its stored title.
  await ask(
    service,
    "mutation ($id: Int!) { archiveWorkOrder(workOrderId: $id, archive: true) { success } }",
    {
      id,
    },
  );
  await button(page, "Update").click();
  await closeAlert(page, /Grease the crane.*deleted/);
});

test("two people don't leave a work order to nobody without a word", async ({ page, service }) => {
  await openEdit(page, service);
  const id = await findWorkOrder(service, "Grease the crane");
  const { me } = await ask(service, "{ me { id } }");
  const { me: colleague } = await ask(service, "{ me { id } }", {}, service.people.member);
  // Replaces the whole list of assignees instead of adding to it, so each call states who is left
  // afterwards.
  const assign = (assigneeIds: number[]) =>
    ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
      input: { workOrderId: id, workOrder: { assigneeIds } },
    });
  await assign([me.id, colleague.id]);
  await expect(button(page, /^Assign to.*\+1/)).toBeVisible();
  await button(page, /^Assign to/).click();
  await checkbox(page, /Amelia Hart/).click();
  await button(page, "Done").click();
  // The form has just taken out the first person and wants to keep the colleague. This call does
  // the reverse and keeps the first person alone. Each change is harmless by itself, but both
  // removals together would leave nobody, so the form has to ask before it sends.
  await assign([me.id]);
  await button(page, "Update").click();
  await closeAlert(page, /Somebody else has changed this meanwhile/);
  await expect(button(page, /^Assign to.*Marco/)).toBeVisible();
  // The alert has shown the conflict and the form still has its own choice. A second Update
  // therefore counts as a decision and stores the colleague as the one assignee.
  await button(page, "Update").click();
  await expect(button(page, "Update")).toBeHidden();
  const { workOrder } = await ask(service, "query ($id: Int!) { workOrder(id: $id) { assignees { id } } }", {
    id,
  });
  expect(workOrder.assignees).toEqual([{ id: colleague.id }]);
});

test("what a colleague changes while its sheet is open isn't replaced without a word", async ({
  page,
  service,
}) => {
  await openEdit(page, service);
  const workOrderId = await findWorkOrder(service, "Grease the crane");
  const edit = (workOrder: object) =>
    ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
      input: { workOrderId, workOrder },
    });
  // Who only looks at the schedule, or tries another one out, has chosen nothing.
  await button(page, /^Schedule/).click();
  await getSheet(page).getByText("Yearly").click();
  await getSheet(page).getByText("Daily").click();
  // The sheet is open and its choice is back at Daily, where it started. The weekly schedule from
  // outside must show in the row behind it, and Done must not write the old daily one over it.
  await edit({ recurrence: { type: "WEEKLY", interval: 1, precision: [4] } });
  await expect(getRow(page, /^Schedule.*Thursday/)).toBeVisible();
  await button(page, "Done").click();
  await expect(getSheet(page)).toBeHidden();
  await expect(getRow(page, /^Schedule.*Thursday/)).toBeVisible();

  // Nor has who only looks at the time.
  await edit({ dueDate: { date: "2029-01-10T15:00:00.000Z", isFullDay: false } });
  // The pattern waits until the date from outside has reached the form. Without that, the sheet
  // could open on the old date and the rest would test something else.
  await getRow(page, /^Due Date.*2029/).click();
  await getInSheet(page, /^Due Time/)
    .first()
    .click();
  await getInSheet(page, "Cancel").click();
  // The date moves from January to February while the sheet is open. The time was looked at and
  // canceled, so Done has nothing to apply and the row must show February.
  await edit({ dueDate: { date: "2029-02-10T15:00:00.000Z", isFullDay: false } });
  await button(page, "Done").click();
  await expect(getSheet(page)).toBeHidden();
  await expect(getRow(page, /^Due Date.*02\/10\/2029/)).toBeVisible();

  await button(page, /^Due Date/).click();
  await edit({ dueDate: { date: "2030-01-10T12:00:00.000Z", isFullDay: true } });
  await expect(getRow(page, /^Due Date.*2030/)).toBeVisible();
  // Now a day is really picked, after the due date had changed under the open sheet. Both sides
  // have made a choice, so Update has to stop and show the date in 2030 first.
  await getInSheet(page, / 15th, /).click();
  await button(page, "Done").click();
  await button(page, "Update").click();
  await closeAlert(page, /Somebody else has changed this meanwhile.*2030/s);
});

test("a part that a colleague adds while quantities are open stays", async ({ page, service }) => {
  await openEdit(page, service);
  const workOrderId = await findWorkOrder(service, "Grease the crane");
  const { me } = await ask(service, "{ me { organization { parts { data { id name } } } } }");
  // Takes the first two parts of the organization. Either could be undefined for the type checker,
  // hence the optional chaining below.
  const [own, theirs]: { id: number; name: string }[] = me.organization.parts.data;
  const use = (...partIds: (number | undefined)[]) =>
    ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
      input: {
        workOrderId,
        workOrder: { partsUsed: partIds.map((partId) => ({ partId, quantityUsed: 1 })) },
      },
    });
  await use(own?.id);
  await button(page, `Part Needed ${own?.name}`).click();
  await expect(button(page, "Remove")).toBeVisible();
  // The second part arrives while the quantity of the first is open, and the sheet is left without
  // a change. The title is then saved so that an edit really is sent. If that edit carried the
  // form's old list of parts, the "+1" would be gone afterwards.
  await use(own?.id, theirs?.id);
  await goBack(page);
  await titleField(page).fill("Grease the hoist");
  await button(page, "Update").click();
  await expect(button(page, /^Parts .*\+1/)).toBeVisible();
});

test("the start is counted from the due date that a colleague sets meanwhile, and both it and a schedule wait for one that was removed", async ({
  page,
  service,
}) => {
  // Live updates are held from before the sign-in, so the form doesn't hear of the changed due
  // dates while it is open. It has to find out when it saves, which is the case tested here.
  await holdSubscriptions(page);
  await openEdit(page, service);
  const workOrderId = await findWorkOrder(service, "Grease the crane");
  const edit = "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }";
  const setDueDate = (dueDate: object | null) =>
    ask(service, edit, { input: { workOrderId, workOrder: { dueDate } } });
  await button(page, /^Start Date/).click();
  await button(page, "Done").click();
  // A start that counts back from the due date has nothing to count from once that is removed.
  // Update must ask for a due date and keep the "8 hours before" in the form, ready for the next
  // one.
  await setDueDate(null);
  await button(page, "Update").click();
  await closeAlert(page, "A due date is required.");
  await expect(button(page, /^Start Date 8 hours before/)).toBeVisible();
  await setDueDate({ date: "2030-01-10T12:00:00.000Z", isFullDay: false });
  await button(page, "Update").click();
  await expect(button(page, "Edit")).toBeVisible();
  // The form kept the distance, not a fixed moment: 8 hours before 12:00 on January 10 is 04:00 on
  // the same day. A start counted from the due date that the form opened with would give a day
  // around today.
  expect(await getSent(service, "EditWorkOrder")).toEqual([
    { input: { workOrderId, workOrder: { startDate: "2030-01-10T04:00:00.000Z" } } },
  ]);

  // Nor would anybody see the schedule of one that isn't due.
  await button(page, "Edit").click();
  await button(page, /^Schedule/).click();
  await getSheet(page).getByText("Yearly").click();
  await button(page, "Done").click();
  await setDueDate(null);
  await button(page, "Update").click();
  await closeAlert(page, "A due date is required.");
  await expect(button(page, /^Schedule Every year/)).toBeVisible();
});

test("a draft outlives a restart, and the organization's required fields hold it back", async ({
  page,
  service,
}) => {
  // The organization of this account requires a description, and the form learns so without any
  // setup in the test.
  await signIn(page, service, "ingrid@lakeside.example");
  await openForm(page);
  await titleField(page).fill("Calibrate the scale");
  // Below the fields with errors: the form goes there, and its banner covers none.
  await getRow(page, /^Vendors/).scrollIntoViewIfNeeded();
  await button(page, "Create").click();
  const banner = page.getByRole("alert");
  await expect(banner).toContainText("The description is required.");
  const description = page.getByPlaceholder("Add a description");
  // A ratio of 1 demands that the whole field is in view, not just its edge. The trial click goes
  // through Playwright's checks without clicking, one of which is that nothing else covers the
  // point, so a banner lying over the field would fail it.
  await expect(description).toBeInViewport({ ratio: 1 });
  await description.click({ trial: true });
  await description.fill("It is off by a pound.");
  await expect(banner).toBeHidden();
  await expect.poll(() => getStored(page)).toContain("Calibrate");

  // The poll before has seen the title in storage. Reloading earlier could cut off the writing of
  // the draft, and the test would fail by chance.
  await page.reload();
  await openForm(page);
  await button(page, "Continue Draft").click();
  await expect(titleField(page)).toHaveValue("Calibrate the scale");
  await button(page, /^(Cancel|Back)$/).click();
  await openForm(page);
  // Once discarded, the draft must not come back into the fields, so the title is checked to be
  // empty and not just the question to be gone.
  await button(page, "Discard").click();
  await expect(titleField(page)).toHaveValue("");
});

test("a draft waits in its organization", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await openForm(page);
  await titleField(page).fill("Calibrate the scale");
  await goBack(page);
  await switchOrganization(page);
  // The two organizations show different tabs, Devices here and Assets in the first one. Waiting
  // for them proves that the switch is complete before the next form is opened.
  await expect(tab(page, "Devices")).toBeVisible();
  await openForm(page);
  await expect(titleField(page)).toHaveValue("");
  // A second draft is left in the other organization on purpose. If both shared one place in
  // storage, this title would come up in the first organization instead of the earlier one.
  await titleField(page).fill("Sterilize the tools");
  await goBack(page);
  await switchOrganization(page);
  await expect(tab(page, "Assets")).toBeVisible();
  await openForm(page);
  await answer(page, "Continue Draft");
  await expect(titleField(page)).toHaveValue("Calibrate the scale");
});

test("a draft waits while other work orders are copied", async ({ page, service }) => {
  await signIn(page, service, service.people.member);
  await openForm(page);
  await expect(button(page, "Assign to Marco Silva")).toBeVisible();
  await goBack(page);
  // What the form filled in by itself is no draft to ask about.
  await openForm(page);
  await titleField(page).fill("Calibrate the scale");
  await goBack(page);
  await getRow(page, "Order new carbon filters").click();
  // The second round proves that a copy which was opened and left untouched isn't a draft, as its
  // title appears without any question. `time` is passed as the message of the check, so a failure
  // tells in which round it happened.
  for (const time of ["first", "second"]) {
    await chooseOption(page, "Copy to New Work Order");
    await expect(titleField(page), time).toHaveValue("Order new carbon filters");
    await goBack(page);
  }
  await goBack(page);
  await openForm(page);
  // The draft was begun before the copies. Had a copy used its place, either no question would
  // come here or the title would be that of the original.
  await answer(page, "Continue Draft");
  await expect(titleField(page)).toHaveValue("Calibrate the scale");
});

test("a half-written copy is gone on with where it was begun, though the original has changed", async ({
  page,
  service,
}) => {
  const copy = async () => {
    await getRow(page, "Order new carbon filters").click();
    await chooseOption(page, "Copy to New Work Order");
  };
  await signInToTab(page, service, "Work Orders");
  await copy();
  await titleField(page).fill("Order new oil filters");
  await page.reload();
  const workOrderId = await findWorkOrder(service, "Order new carbon filters");
  const edit = "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }";
  // The original gets a new description after the copy was begun. The half-written copy must still
  // be recognized as belonging to it, so it can't be looked up by the contents of the original.
  await ask(service, edit, { input: { workOrderId, workOrder: { description: "Two boxes" } } });

  // A blank form is opened while the copy waits, and no question is expected, since that draft
  // belongs to the original it was copied from. The title typed here makes a second draft, which
  // must not take the place of the first.
  await openForm(page);
  await titleField(page).fill("Sweep the yard");
  await goBack(page);
  await copy();
  await answer(page, "Continue Draft");
  await expect(titleField(page)).toHaveValue("Order new oil filters");
});

test("a copy whose answer was lost isn't made again unless its author says so", async ({ page, service }) => {
  // Repeats the copy from the second attempt on, when a draft is already there and has to be
  // continued.
  const copy = async () => {
    await chooseOption(page, "Copy to New Work Order");
    await answer(page, "Continue Draft");
    await button(page, "Create").click();
  };
  await signInToTab(page, service, "Work Orders");
  await getRow(page, "Order new carbon filters").click();
  await chooseOption(page, "Copy to New Work Order");
  await titleField(page).fill("Order new oil filters");
  // The service makes the copy, but neither its answer nor the list that would show it gets
  // through. The form can't tell success from failure and keeps the draft.
  await loseTrack(page, "CreateWorkOrder", "WorkOrderListQuery");
  await button(page, "Create").click();
  await closeAlert(page, "Couldn't connect");
  await goBack(page);
  await page.unrouteAll();
  // By then, the next one may be meant.
  await setStatus(service, await findWorkOrder(service, "Order new oil filters"), "DONE");
  await copy();
  // The copy that the lost answer belonged to is found again, already set to Done. The app asks
  // first, and the one request counted below shows that "Replace" led to the existing work order
  // and made no second one.
  await answer(page, "Replace");
  await expect(radio(page, "Done")).toBeChecked();
  expect(await getSent(service, "CreateWorkOrder")).toHaveLength(1);
});

test("a copy for another asset asks whose meter to read", async ({ page, service }) => {
  const { me } = await ask(
    service,
    "{ me { id organization { meters { data { id name asset { id } } } } } }",
  );
  const meters: { id: number; name: string; asset: { id: number } }[] = me.organization.meters.data;
  const boiler = meters.find(({ name }) => name === "Boiler Temperature");
  // The work order is for the boiler and its procedure reads the boiler's own meter. That link is
  // what breaks when the copy gets another asset.
  const input = {
    workOrder: { title: "Read the boiler", assetId: boiler?.asset.id, assigneeIds: [me.id] },
    workOrderForm: { title: "Reading", rows: [{ type: "METER", label: "Value", meterId: boiler?.id }] },
  };
  const create = "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { success } }";
  await ask(service, create, { input });
  await signIn(page, service, service.people.admin);
  await openTab(page, /^Work Orders/);
  await getRow(page, "Read the boiler").click();
  await chooseOption(page, "Copy to New Work Order");
  await expect(page.getByRole("textbox").first()).toHaveValue("Read the boiler");
  await getRow(page, "Asset Boiler 2").click();
  // The meter of the boiler doesn't fit the Dishwasher, so the copy must not go on recording there
  // unnoticed. Create is held back until a meter is chosen in the procedure.
  await radio(page, /^Dishwasher/).click();
  await button(page, "Create").click();
  await expect(text(page, "1 Meter is missing in the Procedure.")).toHaveCount(2);
  await getRow(page, "Reading 1 step").click();
  await press(page, "Select Meter");
  await radio(page, /^Lift Rides/).click();
  await press(page, "Save Field", "Done", "No", "Create");
  // The press returns before the request has arrived, so the test polls for it. Reading the inputs
  // right away could find an empty list and fail on taking it apart.
  await expect.poll(() => getInputs(service, "CreateWorkOrder")).toHaveLength(1);
  const [{ workOrderForm }] = await getInputs(service, "CreateWorkOrder");
  expect(workOrderForm.rows).toMatchObject([
    { meterId: meters.find(({ name }) => name === "Lift Rides")?.id },
  ]);
});

test("a template that reads another asset's meter says so, but not of a part's", async ({
  page,
  service,
}) => {
  const { me } = await ask(service, "{ me { organization { meters { data { id name } } } } }");
  const meters: { id: number; name: string }[] = me.organization.meters.data;
  const meterId = meters.find(({ name }) => name === "Coolant Pressure")?.id;
  const form = { title: "Pump check", rows: [{ type: "METER", label: "Value", meterId }] };
  const create =
    "mutation ($input: CreateFormTemplateInput!) { createFormTemplate(input: $input) { success } }";
  await ask(service, create, { input: { form } });
  await signIn(page, service, service.people.admin);
  await openForm(page);
  await press(page, "Add Procedure", "Select Procedure Template");
  await text(page, "Pump check").click();
  await getRow(page, /^Asset/).click();
  await radio(page, /^Boiler 2/).click();
  // The text names the meter and, in brackets, its asset and the one above that. Boiler 2 is
  // neither of them, so the warning shows. Filling Machine is the upper one, and reading a meter
  // of its own part needs no warning.
  const warning = text(page, "Readings go to Coolant Pressure (Coolant Pump 3, Filling Machine).");
  await expect(warning).toBeVisible();
  await getRow(page, "Asset Boiler 2").click();
  await radio(page, /^Filling Machine/).click();
  await expect(getRow(page, "Asset Filling Machine")).toBeVisible();
  await expect(warning).toBeHidden();
});

test("the form works on after a save that failed", async ({ page, service }) => {
  await openEdit(page, service);
  await titleField(page).fill("Grease the hoist");
  await refuse(service, "EditWorkOrder");
  await button(page, "Update").click();
  await closeAlert(page);
  // Opening a picker and coming back shows that the form still reacts after the refusal and isn't
  // left in the state of a save that is under way.
  await button(page, /^Location/).click();
  await goBack(page);

  const workOrderId = await findWorkOrder(service, "Grease the crane");
  const edit = "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }";
  const workOrder = { title: "Grease the winch", description: "It squeaks." };
  await ask(service, edit, { input: { workOrderId, workOrder } });
  // The description wasn't touched in the form, so the one from outside flows in. The title was
  // changed on both sides, which is why the next Update stops at an alert that shows Grease the
  // winch.
  await expect(page.getByPlaceholder("Add a description")).toHaveValue("It squeaks.");
  await button(page, "Update").click();
  await closeAlert(page, "Grease the winch");

  // A phone's keyboard leaves a blank after a suggested word.
  await titleField(page).fill("Grease the lift ");
  const sent = await holdRequest(page, "mutation EditWorkOrder(", () => button(page, "Update").click());
  await goBack(page);
  // The service carries out the edit, but the answer is then lost after the form was left. The
  // heading shows the saved title, while the form keeps a draft because it never heard of the
  // success.
  await sent.fetch();
  await loseRequest(page, sent);
  await expect(heading(page, "Grease the lift")).toBeVisible();
  await button(page, "Edit").click();
  await answer(page, "Continue Draft");
  await expect(titleField(page)).toHaveValue("Grease the lift ");
  await titleField(page).fill("Grease the hoist");
  // The stored title came from this form's own earlier save and not from a colleague. The Update
  // has to go through without an alert, although the title isn't the one that the edit began with.
  await button(page, "Update").click();
  await expect(heading(page, "Grease the hoist")).toBeVisible();
  await expect(button(page, "Update")).toBeHidden();
});

test("a correction waits for the save before it, and so does the end of a schedule", async ({
  page,
  service,
}) => {
  await openEdit(page, service);
  const description = page.getByPlaceholder("Add a description");
  await description.fill("House 2");
  // The first save is stopped on its way and the form is left. The same work order is then edited
  // again, so two saves of one description could overtake each other.
  const first = await holdRequest(page, '"House 2"', () => button(page, "Update").click());
  await goBack(page);
  await button(page, "Edit").click();
  await description.fill("House 3");
  await button(page, /^Schedule/).click();
  await getSheet(page).getByText("Monthly").click();
  await button(page, "Done").click();
  await expectHeldBack(page, '"House 3"', () => button(page, "Update").click());
  // Letting the first save go must release the second, which is caught in turn. The second carries
  // a monthly schedule; if "Stop Repeating" got ahead of it, the schedule would come back after it
  // was ended. The last check expects House 3 and no schedule, which needs all three in their
  // order.
  const second = await holdRequest(page, '"House 3"', () => first.continue());
  await goBack(page);
  await expectHeldBack(page, '"recurrence":null', () => chooseOption(page, "Stop Repeating"));
  await second.continue();
  await expect(text(page, "Schedule", { exact: true })).toBeHidden();
  await see(page, "House 3");
  const id = await findWorkOrder(service, "Grease the crane");
  const { workOrder } = await ask(
    service,
    `{ workOrder(id: ${id}) { description { text } recurrence { type } } }`,
  );
  expect(workOrder).toEqual({ description: { text: "House 3" }, recurrence: null });
});

test("a schedule that was chosen before the next work order came isn't sent to the old one", async ({
  page,
  service,
}) => {
  // Without live updates the form still shows the work order as the latest of its series when
  // Update is pressed.
  await holdSubscriptions(page);
  await openEdit(page, service);
  await button(page, /^Schedule/).click();
  await getSheet(page).getByText("Monthly").click();
  await button(page, "Done").click();
  await expect(getSheet(page)).toBeHidden();
  await page.getByPlaceholder("Add a description").fill("Use the new grease.");
  const id = await findWorkOrder(service, "Grease the crane");
  // Finishing a repeating work order brings the next one, and reopening makes this one editable
  // again without making it the latest. A schedule chosen for it now would land on the old one, so
  // the form has to point to the most recent.
  await setStatus(service, id, "DONE");
  await setStatus(service, id, "OPEN");
  await button(page, "Update").click();
  await closeAlert(page, "go to the most recent");
  // The second Update goes through with the description alone. The schedule in the service must
  // still be DAILY, not the MONTHLY that was picked.
  await button(page, "Update").click();
  await see(page, "Use the new grease.");
  await expect(button(page, "Update")).toBeHidden();
  const getSchedule = async () =>
    (await ask(service, `{ workOrder(id: ${id}) { dueDate { date } recurrence { type } } }`)).workOrder;
  expect((await getSchedule()).recurrence.type).toBe("DAILY");

  // Without a due date, nothing repeats.
  await button(page, "Edit").click();
  await button(page, "Clear Due Date").click();
  await button(page, "Update").click();
  await expect(button(page, "Update")).toBeHidden();
  expect(await getSchedule()).toEqual({ dueDate: null, recurrence: null });
});

test("a schedule outlives a due date that is cleared to set another", async ({ page, service }) => {
  await openEdit(page, service);
  await button(page, "Clear Due Date").click();
  await button(page, /^Due Date/).click();
  await getInSheet(page, /^[A-Z][a-z]+ \d{4}$/)
    .last()
    .click();
  // A new due date is chosen before anything is saved. Clearing it alone would end the schedule
  // with the next Update, but here the work order is due again by then and must go on repeating
  // daily.
  await getInSheet(page, / 15th, /).click();
  await button(page, "Done").click();
  await button(page, "Update").click();
  await expect(button(page, "Update")).toBeHidden();
  const id = await findWorkOrder(service, "Grease the crane");
  const { workOrder } = await ask(service, `{ workOrder(id: ${id}) { recurrence { type } } }`);
  expect(workOrder.recurrence).toEqual({ type: "DAILY" });
});

test("a second procedure asks whether it may replace the first, which is still on its way", async ({
  page,
  service,
}) => {
  await openEdit(page, service);
  const pick = async (title: string) => {
    await press(page, "Add Procedure", "Select Procedure Template");
    await text(page, title).click();
  };
  const attach = "mutation AttachWorkOrderForm(";
  // The first attachment is caught on its way, so the form can still offer "Add Procedure" again.
  // The second pick must wait, since it can't be known yet whether there is something to replace.
  const first = await holdRequest(page, attach, () => pick("Room Turnover"));
  await expectHeldBack(page, attach, () => pick("Monthly Pump Inspection"));
  await first.continue();
  await expect(getAlert(page)).toContainText(/Room Turnover.*remove the attached/);
  const id = await findWorkOrder(service, "Grease the crane");
  // A step is filled in while the question is open, so the answer "Remove" comes too late. The
  // service refuses, and the work that was begun on Room Turnover must stay.
  await fillRow(service, id, "Air conditioning works", 'value: "Yes"');
  await answer(page, "Remove");
  await closeAlert(page, "cannot be removed because it has already been edited");
  const { workOrder } = await ask(service, `{ workOrder(id: ${id}) { form { title } } }`);
  expect(workOrder.form.title).toBe("Room Turnover");
});

test("a copy waits for an edit that is being saved", async ({ page, service }) => {
  await openEdit(page, service);
  const description = page.getByPlaceholder("Add a description");
  await description.fill("Use the new grease.");
  const edit = await holdRequest(page, "mutation EditWorkOrder(", () => button(page, "Update").click());
  await goBack(page);
  await chooseOption(page, "Copy to New Work Order");
  // The menu is closed and the edit is still held. The description is then expected in the copy
  // with the new text, which it can have just when the copy was taken after the save.
  await expect(getSheet(page)).toBeHidden();
  await edit.continue();
  await expect(description).toHaveValue("Use the new grease.");
});

test("what is changed after a lost answer reaches the work order, and a colleague's change stays", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await openForm(page);
  await titleField(page).fill("Grease the crane");
  const sent = await holdRequest(page, "mutation CreateWorkOrder(", () => button(page, "Create").click());
  await sent.fetch();
  // All requests to the service are cut before the answer is reported as lost. In the other order
  // the app could look up the work order in between and learn that it was made. `ask` isn't
  // affected, as it doesn't go through the page.
  await page.route(/graphql/, (route) => route.abort());
  await loseRequest(page, sent);
  const workOrderId = await findWorkOrder(service, "Grease the crane");
  const { me } = await ask(service, "{ me { id } }", {}, service.people.member);
  await ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
    input: { workOrderId, workOrder: { assigneeIds: [me.id] } },
  });

  await titleField(page).fill("Grease the hoist");
  await button(page, "Add Procedure").click();
  await button(page, "Select Procedure Template").click();
  await text(page, "Monthly Pump Inspection").click();
  await expect(button(page, "Remove Monthly Pump Inspection")).toBeVisible();
  await loseAnswer(page, "EditWorkOrder");
  // The title and the procedure were changed after the first attempt. They have to reach the work
  // order that exists already, and the form never chose an assignee anew, so the colleague set in
  // the meantime stays.
  await press(page, "Create", "Replace");
  await closeAlert(page, "Couldn't connect");
  const query = "query ($id: Int!) { workOrder(id: $id) { title assignees { id } form { title } } }";
  const getMade = async () => (await ask(service, query, { id: workOrderId })).workOrder;
  expect(await getMade()).toEqual({
    title: "Grease the hoist",
    assignees: [me],
    form: { title: "Monthly Pump Inspection" },
  });

  await titleField(page).fill("Grease the lift");
  await button(page, "Remove Monthly Pump Inspection").click();
  await answer(page, "Remove");
  // The second correction takes the procedure away again, and it goes to the same work order once
  // more. Hence `form` is null at the end, and there is one creation in all.
  await press(page, "Create", "Replace");
  await expect(heading(page, "Grease the lift")).toBeVisible();
  expect(await getMade()).toEqual({ title: "Grease the lift", assignees: [me], form: null });
  expect(await getSent(service, "CreateWorkOrder")).toHaveLength(1);
});

// The same story runs as two tests, one per word, and the word also completes the title. Both
// begin by removing the procedure in the form; "replaces" picks another one on top.
for (const correction of ["replaces", "removes"])
  test(`a procedure that a colleague has begun stays when its author ${correction} it after a lost answer`, async ({
    page,
    service,
  }) => {
    await signIn(page, service, service.people.admin);
    await openForm(page);
    await titleField(page).fill("Check the crane");
    await press(page, "Add Procedure", "Select Procedure Template");
    await text(page, "Fire Extinguisher Check").click();
    await loseTrack(page, "CreateWorkOrder", "WorkOrderListQuery");
    await button(page, "Create").click();
    await closeAlert(page, "Couldn't connect");
    const workOrderId = await findWorkOrder(service, "Check the crane");
    // The service has the work order, but the form doesn't know it. A step is completed there, so
    // the removal that the form later asks for concerns a procedure that has been begun.
    await fillRow(service, workOrderId, "Pressure in the green range", 'value: "PASS"');

    await page.unrouteAll();
    await button(page, "Remove Fire Extinguisher Check").click();
    await answer(page, "Remove");
    if (correction === "replaces") {
      await press(page, "Add Procedure", "Select Procedure Template");
      await text(page, "Monthly Pump Inspection").click();
    }
    await press(page, "Create", "Replace");
    // Both variants must end in the same refusal. The original procedure stays with its one
    // completed step, whatever the form had in its place.
    await closeAlert(page, "cannot be removed because it has already been edited");
    await see(page, "Fire Extinguisher Check");
    await see(page, "1 Step Completed");
  });

test("who leaves while a work order is saved finds it as a draft only if it failed", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await openForm(page);
  await titleField(page).fill("Grease the crane");
  const sent = await holdRequest(page, "mutation CreateWorkOrder(", () => button(page, "Create").click());
  // The form is left while the request is held, when it isn't known yet whether the save will
  // succeed. Opened again, it must be empty and ask nothing. Only after the request is lost does
  // the title return as a draft.
  await button(page, "Cancel").click();
  await openForm(page);
  await expect(titleField(page)).toHaveValue("");
  await button(page, "Cancel").click();
  await loseRequest(page, sent);
  await openForm(page);
  await button(page, "Continue Draft").click();
  await expect(titleField(page)).toHaveValue("Grease the crane");

  // A late answer leaves the next draft alone.
  await service.control("fail", { name: "CreateWorkOrder", how: "hang" });
  await button(page, "Create").click();
  await expect.poll(() => getSent(service, "CreateWorkOrder")).toHaveLength(1);
  await button(page, "Cancel").click();
  await openForm(page);
  await titleField(page).fill("Grease the hoist");
  // The answer to the first work order arrives while the second is being typed. It may clear the
  // draft it belongs to, but not the newer one, which must be offered afterwards.
  await releaseAnswer(page, service, "mutation CreateWorkOrder(");
  await button(page, "Cancel").click();
  await openForm(page);
  await button(page, "Continue Draft").click();
  await expect(titleField(page)).toHaveValue("Grease the hoist");
});
