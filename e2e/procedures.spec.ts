/*
 * Drives the editor for procedure templates and for the procedures of work orders in a browser,
 * and checks the result both on the page and in the service behind it. A test signs in and opens a
 * screen through the helpers at the top, arms a refusal, a held request or a lost answer, and then
 * acts as the author would. Failures have to be armed before the click that sends the request.
 * findTemplate, getLabels and ask bypass the page, so they show what is really stored and can also
 * play a colleague who edits at the same time. Steps within one test share its page and its stored
 * template, so later ones rely on the names and the order that earlier ones left behind.
 */
import type { Page, Route } from "@playwright/test";
import { expect, leaveApp, type Service, signIn, test } from "./fixture";
import { getStored } from "./support/connection";
import { button, buttonWith, checkbox, getAlert, group, heading, radio, text } from "./support/find";
import {
  answer,
  chooseOption,
  closeAlert,
  goBack,
  openTab,
  PICTURE,
  pickFile,
  press,
  signInToTab,
} from "./support/screen";
import {
  ask,
  findWorkOrder,
  getAnswer,
  getInputs,
  holdAnswer,
  holdRequest,
  holdSubscriptions,
  loseAnswer,
  loseRequest,
  loseTrack,
  refuse,
  releaseAnswer,
} from "./support/service";

/**
 * The picker test holds this query and later waits for its answer. Both have to mean the same
 * operation, hence one constant.
 */
const LOAD = "query WorkOrderFieldsFormAttachTemplateLoadTemplateQuery(";

/**
 * Locators are resolved anew at each use, so first(), last() and nth() mean the fields as they
 * stand at that moment and shift when one is added, moved or removed. Headings aren't counted:
 * after one heading and two fields the first test finds 2. The name of the procedure has a
 * placeholder of its own.
 */
const names = (page: Page) => page.getByPlaceholder("Enter Field Name");

/**
 * Signs in as well, so a test calls it once, directly or through openTemplate. After a reload,
 * continueDraft takes its place.
 */
async function openLibrary(page: Page, service: Service) {
  await signInToTab(page, service, /More/);
  await button(page, "Procedures").click();
}

/**
 * The quotation marks belong to the heading of the template's own page. Tests look for the same
 * heading later to learn that the editor has closed.
 */
async function openTemplate(page: Page, service: Service, title: string) {
  await openLibrary(page, service);
  await text(page, title).click();
  await expect(heading(page, `“${title}”`)).toBeVisible();
}

/** Resolves when the editor shows what the service has by then. */
async function openEditor(page: Page, service: Service, title: string) {
  await openTemplate(page, service, title);
  // Starts listening before the click and is awaited after it. Listening only after the click
  // could miss a quick answer and then wait in vain.
  const refreshed = getAnswer(page, "query FormTemplateDetailsQuery(");
  await button(page, "Edit").click();
  await refreshed;
}

/**
 * Focuses the field first, so that the picture goes to that one. The default is worked out at each
 * call, so it means the field that is first at that time.
 */
async function addPicture(page: Page, name = names(page).first()) {
  await name.click();
  await button(page, "Add picture").click();
  await pickFile(page, "My Photos", PICTURE);
  await press(page, "Done");
}

/** After the app's end. */
async function continueDraft(page: Page, title: string) {
  // There is no sign-in here, since the session outlives the reload. The title has to be the one
  // the service holds by now: a test whose rename got through before the reload passes "Renewal"
  // instead of the name it started with.
  await openTab(page, /More/);
  await button(page, "Procedures").click();
  await text(page, title).click();
  await button(page, "Edit").click();
  await answer(page, "Continue Draft");
}

/**
 * Mirrors what the query in findTemplate selects, so a property added here has to be selected
 * there, too. Rows stand in the order of the procedure and include headings; choices and
 * attachment may be null.
 */
interface Template {
  id: number;
  rows: { id: number; label: string; choices: { label: string }[] | null; attachment: object | null }[];
}

/** As the service holds it. */
async function findTemplate(service: Service, title: string): Promise<Template> {
  // The title goes into the query text as it is, so it must not contain a double quote or a
  // backslash. With a limit of 1 this can't reveal duplicates; tests that look for those send a
  // query without the limit.
  const query = `{ me { organization { procedureTemplates(filters: { title: "${title}" }, pagination: { limit: 1 }) { data { id rows { id label choices { label } attachment { id } } } } } } }`;
  // Without a match this is undefined, and reading its rows throws. After a rename the new title
  // has to be asked for.
  return (await ask(service, query)).me.organization.procedureTemplates.data[0];
}

/** As a colleague would. */
const saveRow = (service: Service, templateId: number, input: { index?: number; row: object }) =>
  ask(
    service,
    `mutation ($input: UpsertFormTemplateRowInput!) {
      upsertFormTemplateRow(templateId: ${templateId}, input: $input) { success }
    }`,
    { input },
  );

/** The labels of its fields, each followed by those of its choices. */
const getLabels = async (service: Service, title: string): Promise<string[]> =>
  (await findTemplate(service, title)).rows.flatMap(({ label, choices }) => [
    label,
    ...(choices ?? []).map((choice) => choice.label),
  ]);

/**
 * Moves a row by a distance in pixels, down if positive and up if negative. In the lists used here
 * about 60 is one place and 115 two. What is passed as meanwhile runs while the row is still held,
 * after the last move and before it is dropped.
 */
async function drag(page: Page, label: string, distance: number, meanwhile?: () => Promise<unknown>) {
  const row = button(page, label);
  // The box is relative to the viewport, just as the mouse's coordinates are, and asking for it
  // doesn't scroll. The row therefore has to be in view already.
  const box = await row.boundingBox();
  if (!box) throw new Error(`"${label}" isn't in sight.`);
  await page.mouse.move(box.x + 40, box.y + 28);
  await page.mouse.down();
  // The row gets a transform once it has been picked up. Moving before that would not drag it, so
  // the wait stands between the press and the move.
  await expect(row.locator("> div")).not.toHaveCSS("transform", "none");
  // Twelve steps give the page a series of moves, as a hand would, instead of one leap to the
  // target.
  await page.mouse.move(box.x + 40, box.y + 28 + distance, { steps: 12 });
  await meanwhile?.();
  await page.mouse.up();
}

// The steps build one template on one page: the heading "Outside", the field "Gutters", its two
// options and then a picture. What the last step finds in the service is the sum of them all.
test("a template is composed, survives as a draft and a refusal, and is created", async ({
  page,
  service,
}) => {
  await test.step("it needs a field", async () => {
    await openLibrary(page, service);
    await button(page, "Create").click();
    await page.getByPlaceholder("Enter Procedure Name").fill("Roof Walk");
    await button(page, "Save Field").click();
    // A name alone isn't enough for a template, so this attempt ends in an alert and the same form
    // stays open for the next step.
    await button(page, "Create").click();
    await expect(text(page, "At least one field is required.")).toBeVisible();
    await button(page, "OK").click();
  });

  await test.step("a heading and a field are added", async () => {
    await button(page, /Add Heading/).click();
    await page.keyboard.type("Outside");
    await button(page, /Add Field/).click();
    // Before the field has a name: the error about that must not move the button from under the finger.
    await expect(names(page).last()).toBeFocused();
    // The press lasts 100 ms and lands 8 pixels below the button's upper edge. If the error about
    // the missing name pushed the button down by more than that in the meantime, the release would
    // hit something else and there would be no click.
    await button(page, "Checkbox").click({ position: { x: 20, y: 8 }, delay: 100 });
    await page.getByRole("radio", { name: "Multiple Choice" }).click();
    // The kind must have changed before "Add Field" is in reach, which copies it.
    await page.waitForFunction(() => !document.querySelector("dialog[open]"));
    // count() reads once and doesn't retry, unlike toHaveCount. The kind must have changed by the
    // moment the dialog is gone, and a retrying check would forgive a late change.
    expect(await button(page, "Checkbox").count()).toBe(0);
    await expect(text(page, "Field name is required.")).toBeVisible();
    await names(page).last().fill("Gutters");
    // Nor must the error move the button when it goes.
    await button(page, /Add Field/).click();
    await expect(names(page)).toHaveCount(2);
    // The first "Remove" asks, the second confirms. That leaves "Gutters" as the single field,
    // which the next step needs, because it uses names(page) without first() and Playwright
    // refuses to click if several elements match.
    await press(page, "Remove", "Remove");
  });

  await test.step("the field gets options, in another order", async () => {
    await names(page).click();
    await page.getByPlaceholder("Option 1").fill("Clear");
    await page.keyboard.press("Enter");
    // Typing goes to whatever has the focus. Without this wait "Blocked" could still end up in the
    // first option.
    await expect(page.getByPlaceholder("Option 2")).toBeFocused();
    await page.keyboard.type("Blocked");
    await button(page, "Reorder Options").click();
    // One place down: Clear, Blocked becomes Blocked, Clear. The last step finds the options
    // stored in this order.
    await drag(page, "Clear", 60);
    await button(page, "Done Reordering").click();
    await expect(page.getByPlaceholder("Option 1")).toHaveValue("Blocked");
    // A wrong kind doesn't cost them.
    await button(page, "Multiple Choice").click();
    // A text field has no options. Going there and back must still bring back both of them, in
    // their new order.
    await radio(page, "Text Field").click();
    await button(page, "Text Field").click();
    await radio(page, "Multiple Choice").click();
    await expect(page.getByPlaceholder("Option 1")).toHaveValue("Blocked");
  });

  await test.step("it is left while a picture is on its way, continued, refused and created", async () => {
    // The upload stays unanswered until "release", which gives the test time to leave the form
    // while the picture is on its way.
    await service.control("fail", { name: "upload", how: "hang" });
    await addPicture(page);
    await expect(text(page, /Uploading/)).toBeVisible();
    await button(page, /Cancel|Back/).click();
    // The upload may end only now that the form has been left. The draft that is continued
    // afterwards reports the picture as not uploaded instead of waiting for it.
    await service.control("release");
    await button(page, "Create").click();
    await button(page, "Continue Draft").click();
    await expect(text(page, /The image couldn’t be uploaded/)).toBeVisible();
    // Without a message of its own a refusal reads "Not today.", which is what the next lines look
    // for.
    await refuse(service, "CreateFormTemplate");
    await button(page, "Create").click();
    await expect(text(page, "Not today.")).toBeVisible();
    await button(page, "OK").click();
    // This time the service does create the template, but the page gets no answer. It has to find
    // that out by itself and show the template all the same.
    await loseAnswer(page, "CreateFormTemplate");
    await button(page, "Create").click();
    await expect(page.getByRole("radio", { name: "Blocked" })).toBeVisible();
    // getLabels puts the choices right behind their field: "Outside" is the heading, "Gutters" the
    // field, and "Blocked" and "Clear" its options in the order they were dragged into.
    expect(await getLabels(service, "Roof Walk")).toEqual(["Outside", "Gutters", "Blocked", "Clear"]);
    await button(page, /Back/).click();
    // One entry, although creating was tried twice: the refused attempt left nothing behind, and
    // the one with the lost answer wasn't repeated as a second template.
    await expect(text(page, "Roof Walk")).toHaveCount(1);
  });
});

// All steps work on the same stored template. Its first field starts out as a check, is renamed
// several times, moves to third place and so leaves "first" to another field.
test("a stored template is saved field by field, and a new field only once", async ({ page, service }) => {
  const title = "Conveyor Belt Replacement";
  await openTemplate(page, service, title);
  await button(page, "Edit").click();
  await test.step("a refused field keeps the editor open until it is saved", async () => {
    // Two refusals: "Save" uses up the first and "Done", which tries again, the second. The "Save
    // Field" further down is the third attempt and gets through.
    const refusal = { name: "UpsertFormTemplateRow", how: "refuse", message: "Locked by audit.", times: 2 };
    await service.control("fail", refusal);
    await names(page).first().fill("Power off");
    await button(page, "Save").click();
    await expect(text(page, "Error: Locked by audit.")).toBeVisible();
    await button(page, "Done").click();
    await expect(getAlert(page)).toContainText("Locked by audit.");
    await button(page, "OK").click();
    // That it has no name is no reason to go on speaking of the refusal.
    await button(page, /Add Field/).click();
    await names(page).first().click();
    await button(page, "Save Field").click();
    await expect(text(page, "Field saved!")).toBeVisible();
    await names(page).last().click();
    // Drops the nameless field that was added above. Left in place, it would still be the last one
    // when the later steps look there.
    await press(page, "Cancel");
  });

  await test.step("the later of two names stays", async () => {
    // The first name is held on its way while the second is typed and saved. If the two weren't
    // kept in order, the older name could arrive last and win.
    await service.control("fail", { name: "UpsertFormTemplateRow", how: "hang" });
    for (const name of ["Power is off", "Power is locked off"]) {
      await names(page).first().fill(name);
      await button(page, "Save").click();
    }
    await service.control("release");
    // Polled, because after the release the second name still has to travel to the service.
    await expect.poll(async () => (await getLabels(service, title))[0]).toBe("Power is locked off");
  });

  await test.step("a new field is there once", async () => {
    // The new field is corrected before the service has answered its first saving, so the page
    // can't know its id yet. The correction must wait for that or be joined to it; sent as another
    // new field it would leave two rows.
    await service.control("fail", { name: "UpsertFormTemplateRow", how: "hang" });
    await button(page, /Add Field/).click();
    await page.keyboard.type("Guard");
    await button(page, "Save").click();
    await names(page).last().fill("Guard is back");
    await button(page, "Save").click();
    await service.control("release");
    // Compares the whole filtered list, so both a leftover "Guard" and a second "Guard is back"
    // would fail.
    await expect
      .poll(async () => (await getLabels(service, title)).filter((label) => label.startsWith("Guard")))
      .toEqual(["Guard is back"]);
  });

  await test.step("fields are moved", async () => {
    // Counts in the flattened list of getLabels, where choices take up places as well. A label
    // that is absent gives -1.
    const getPlace = async (label: string) => (await getLabels(service, title)).indexOf(label);
    await button(page, "Reorder").click();
    await service.control("fail", { name: "UpsertFormTemplateRow", how: "hang" });
    // Two places down, from 0 to 2. The request hangs, so the service still has the old order when
    // the next drag starts.
    await drag(page, "Power is locked off", 115);
    // The answer comes while the next one is under the finger.
    const place = await getPlace("Delivery note");
    // One place up, while the answer to the first move arrives. The other row moved within the
    // places 0 to 2, which leaves the place of "Delivery note" as it was read, so place - 1 is
    // expected in the end.
    await drag(page, "Delivery note", -60, async () => {
      await service.control("release");
      await expect.poll(() => getPlace("Power is locked off")).toBe(2);
      // The poll above sees the service, not the page. This pause lets the page take in the answer
      // while the row is still held, which is the moment that could upset the drag.
      await page.waitForTimeout(300);
    });
    await expect.poll(() => getPlace("Delivery note")).toBe(place - 1);
    await refuse(service, "UpsertFormTemplateRow", "It stays.");
    await drag(page, "Delivery note", -115);
    await expect(text(page, "It stays.")).toBeVisible();
    await button(page, "Done Reordering").click();
  });

  await test.step("fields are removed", async () => {
    await button(page, /Add Heading/).click();
    // Held for 100 ms for the same reason as the "Checkbox" button in the first test: the heading
    // has no name yet, and an error about that must not move the button between press and release.
    await button(page, "Remove").click({ delay: 100 });
    await answer(page, "Remove");
    // Since the move by two places this is "Cost of the belt", which the end of the step expects
    // to be gone.
    await names(page).first().click();
    await button(page, "Remove").click();
    await answer(page, "Remove");
    await expect(text(page, "Field removed!")).toBeVisible();
    await button(page, "Done").click();
    await expect(checkbox(page, "Power is locked off")).toBeVisible();
    await expect(group(page, "Cost of the belt")).toBeHidden();
  });

  await test.step("going back saves, too", async () => {
    await button(page, "Edit").click();
    await names(page).first().fill("Next belt");
    await goBack(page);
    await expect(group(page, "Next belt")).toBeVisible();
    // Nothing is left to finish: a question about it would lie over the fields.
    await button(page, "Edit").click();
    // The click itself is the check. Playwright waits until the field can receive it, so a
    // question lying on top would make it time out.
    await names(page).first().click();
  });

  await test.step("nor is anything that is still being saved", async () => {
    // Holds the saving of "Fan". The saving of the other field isn't held, so the "Field saved!"
    // below comes while "Fan" is still waiting.
    await service.control("fail", { name: "UpsertFormTemplateRow", how: "hang" });
    await button(page, /Add Field/).click();
    await page.keyboard.type("Fan");
    await button(page, "Save").click();
    await names(page).first().fill("Date of the next belt");
    await button(page, "Save").click();
    await expect(text(page, "Field saved!")).toBeVisible();
    await goBack(page);
    await button(page, "Edit").click();
    await names(page).first().click();
    await service.control("release");
    // The editor was opened again before "Fan" was answered. The field has to be in this new
    // editor as well, not just in the one that was left.
    await expect(names(page).last()).toHaveValue("Fan");
  });

  await test.step("the later of two names stays, also when the editor was opened again in between", async () => {
    // Three things overlap here: "Fans" hangs, the editor is closed and opened, and "Fan blades"
    // is typed into the new one. The click on the first field leaves the last one and so saves it,
    // before the older answer is let through.
    await service.control("fail", { name: "UpsertFormTemplateRow", how: "hang" });
    await names(page).last().fill("Fans");
    await goBack(page);
    await button(page, "Edit").click();
    await names(page).last().fill("Fan blades");
    await names(page).first().click();
    await releaseAnswer(page, service, "UpsertFormTemplateRow");
    await expect.poll(() => getLabels(service, title)).toContain("Fan blades");
  });
});

// Losing an answer means that the service has made the change while the page believes it failed.
// Simply sending the same thing again would store it twice, so the page has to look first at what
// has arrived.
test("a template and its new field are there once, and a removed field is gone, although the answers were lost", async ({
  page,
  service,
}) => {
  await openLibrary(page, service);
  await button(page, "Create").click();
  await page.getByPlaceholder("Enter Procedure Name").fill("Roof Walk");
  await button(page, /Add Field/).click();
  await page.keyboard.type("Gutters");
  await button(page, "Save Field").click();
  // Both the answer and the list that could tell whether the template exists are lost. The page
  // can't decide, so it says that it couldn't connect and keeps the form open.
  await loseTrack(page, "CreateFormTemplate", "FormTemplateListQuery");
  await button(page, "Create").click();
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  // Now the form differs from what the first attempt has stored. That is why the next attempt
  // asks, and "Replace" puts the new version in place of the stored one.
  await page.getByPlaceholder("Add a description").fill("Before each storm");
  await press(page, "Save Field");
  await loseAnswer(page, "CreateFormTemplate");
  await button(page, "Create").click();
  await answer(page, "Replace");
  await expect(checkbox(page, "Gutters")).toBeVisible();

  await button(page, "Edit").click();
  // "Hatch" will be stored, though the field shows an error. The corrected name must then change
  // that row instead of adding another.
  await loseAnswer(page, "UpsertFormTemplateRow");
  await button(page, /Add Field/).click();
  await page.keyboard.type("Hatch");
  await button(page, "Save Field").click();
  await expect(text(page, /^Error: Couldn't connect/)).toBeVisible();
  await names(page).last().fill("Hatch is shut");
  // What has arrived can't be found out at first.
  await service.control("fail", { name: "FormTemplateDetailsQuery", how: "error" });
  // Before it saves again, the page asks for the template to see whether "Hatch" is there. That
  // query fails, so nothing may be sent yet; the next attempt gets its answer and can save.
  await button(page, "Save Field").click();
  await expect(text(page, /^Error: Oops/)).toBeVisible();
  await names(page).last().click();
  await button(page, "Save Field").click();
  await expect(text(page, "Field saved!")).toBeVisible();
  await expect(names(page)).toHaveCount(2);
  // A blind repetition would have given "Gutters", "Hatch", "Hatch is shut".
  expect(await getLabels(service, "Roof Walk")).toEqual(["Gutters", "Hatch is shut"]);
  // The removal is carried out, too, without the page being told. The field has to leave the list
  // all the same.
  await loseAnswer(page, "ArchiveFormTemplateRow");
  await names(page).last().click();
  await button(page, "Remove").click();
  await answer(page, "Remove");
  await expect(names(page)).toHaveCount(1);
  // Whoever gives up a field that was saved all the same sees it, and doesn't add it once more.
  await loseAnswer(page, "UpsertFormTemplateRow");
  await button(page, /Add Field/).click();
  await page.keyboard.type("Railing");
  await button(page, "Save Field").click();
  await expect(text(page, /^Error: Couldn't connect/)).toBeVisible();
  await names(page).last().click();
  // "Cancel" usually drops a new field. This one is stored already, so it stays as the second
  // field, after "Gutters", and its error goes.
  await button(page, "Cancel").click();
  await expect(names(page).nth(1)).toHaveValue("Railing");
  await expect(text(page, /^Error: Couldn't connect/)).toBeHidden();
  // Has no limit, unlike the query in findTemplate, so a second "Roof Walk" would show up.
  const query = `{ me { organization { procedureTemplates(filters: { title: "Roof Walk" }) { data { id } } } } }`;
  expect((await ask(service, query)).me.organization.procedureTemplates.data).toHaveLength(1);
});

test("whoever is done with a procedure saves by that what had failed", async ({ page, service }) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  // One refusal for each request below: the changed first field, the new field "Tension" and the
  // removal of the second field. "Done" then sends all three again and nothing stands in their
  // way.
  for (const name of ["UpsertFormTemplateRow", "UpsertFormTemplateRow", "ArchiveFormTemplateRow"])
    await refuse(service, name);
  const failures = text(page, "Error: Not today.");
  await names(page).first().fill("Power is locked off");
  // Saves the first field and adds a new one, which takes the focus for the typing in the next
  // line.
  await press(page, "Save Field", /Add Field/);
  await page.keyboard.type("Tension");
  await press(page, "Save Field");
  await expect(failures).toHaveCount(2);
  await names(page).nth(1).click();
  await button(page, "Remove").click();
  await answer(page, "Remove");
  await expect(failures).toHaveCount(3);
  await press(page, "Done");
  await expect(heading(page, `“${title}”`)).toBeVisible();
  // Takes the rows alone, because the choices that getLabels mixes in would blur the first and
  // last places.
  const labels = (await findTemplate(service, title)).rows.map(({ label }) => label);
  // The second field was "Cost of the belt". With its removal made up for, "Next replacement"
  // moves up to place 1, and the new field stands at the end.
  expect([labels[0], labels[1], labels.at(-1)]).toEqual([
    "Power is locked off",
    "Next replacement",
    "Tension",
  ]);

  await button(page, "Edit").click();
  await refuse(service, "ArchiveFormTemplateRow", "Locked.");
  await names(page).first().click();
  await button(page, "Remove").click();
  await answer(page, "Remove");
  await expect(text(page, "Error: Locked.")).toBeVisible();
  await refuse(service, "UpsertFormTemplateRow");
  await names(page).last().fill("Belt tension");
  await press(page, "Save Field");
  await expect(failures).toHaveCount(1);
  // "Field saved!" or an error wouldn't tell which attempt it belongs to, so the test waits for
  // the answer to this very request, listening before it is sent.
  const answered = getAnswer(page, "UpsertFormTemplateRow");
  await names(page).last().click();
  await press(page, "Save Field");
  await answered;
  await names(page).last().click();
  // The first field may be out of sight.
  await expect(text(page, /^Locked\.$/)).toBeVisible();
  // The removal was refused, so the service still has the field as its first row. A colleague now
  // archives it, which leaves nothing of the refused removal to be done.
  const { id, rows } = await findTemplate(service, title);
  await ask(
    service,
    `mutation { archiveFormTemplateRow(templateId: ${id}, rowId: ${rows[0]?.id}) { success } }`,
  );
  await names(page).last().fill("Tension");
  await press(page, "Save Field");
  await expect(text(page, "Field saved!")).toBeVisible();

  await refuse(service, "EditFormTemplateTitle");
  // "Done" is pressed while the new title is still held, so the refusal comes when the editor is
  // already closing. It has to be told in an alert, and the heading keeps the stored title.
  const request = await holdRequest(page, "mutation EditFormTemplateTitle(", async () => {
    await page.getByPlaceholder("Enter Procedure Name").fill("Belt");
    await press(page, "Save Field", "Done");
  });
  await request.continue();
  await closeAlert(page);
  await expect(heading(page, `“${title}”`)).toBeVisible();
});

test("a field that a colleague has removed doesn't keep the editor open, nor does a new one shift the others", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  // Changed here but not saved yet when the colleague archives the row. The save then meets a
  // field that no longer exists and must not bring it back or block the editor.
  await names(page).first().fill("Power is locked off");
  const { id, rows } = await findTemplate(service, title);
  await ask(
    service,
    `mutation { archiveFormTemplateRow(templateId: ${id}, rowId: ${rows[0]?.id}) { success } }`,
  );
  await button(page, "Save").click();
  await expect(text(page, "This field isn't there any more.")).toBeVisible();
  // The removed field has left the editor, so "first" now means the one that was second.
  await names(page).first().fill("Cost");
  await button(page, "Save").click();
  await expect(text(page, "Field saved!")).toBeVisible();

  // One that they add above meanwhile doesn't shift what is moved.
  await button(page, "Reorder").click();
  // Goes in at the very top while the author is about to drag, so each stored place grows by one.
  await saveRow(service, id, { index: 0, row: { label: "Ladder", type: "CHECK" } });
  await drag(page, "Cost", 60);
  // On the author's list "Cost" goes from place 0 to 1. With "Ladder" above, that is place 2 in
  // the service. Sent as a bare 1 it would stay in front of "Next replacement".
  await expect
    .poll(async () => (await getLabels(service, title)).slice(0, 3))
    .toEqual(["Ladder", "Next replacement", "Cost"]);
  await button(page, "Done Reordering").click();
  await button(page, "Done").click();
  await expect(heading(page, `“${title}”`)).toBeVisible();
});

// The colleague's row pushes everything down once per round. At "Clean" the service holds two more
// rows above than at the start, so a place counted from the first state would put it two places
// too high, before "Lock the door".
test("new steps stay in their order though a colleague adds one above them", async ({ page, service }) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const { id } = await findTemplate(service, title);
  for (const step of ["Lock the door", "Enter", "Clean"]) {
    await button(page, /Add Field/).click();
    await names(page).last().fill(step);
    await button(page, "Save").click();
    // The step has to be stored before the colleague adds a row, or the two would arrive in an
    // order that the test doesn't control.
    await expect.poll(() => getLabels(service, title)).toContain(step);
    await saveRow(service, id, { index: 0, row: { label: `Before ${step}`, type: "CHECK" } });
  }
  const { rows } = await findTemplate(service, title);
  expect(rows.slice(-3).map(({ label }) => label)).toEqual(["Lock the door", "Enter", "Clean"]);
});

test("a new step stands there once while its answer is late, and its correction arrives", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  // Counted before anything is added, as the mark behind which the new steps are expected.
  const before = (await findTemplate(service, title)).rows.length;
  await press(page, /Add Field/);
  await page.keyboard.type("Chek the seal");
  // Adding the next field saves this one. The service has stored it, but its answer is kept back
  // until release() is called.
  const release = await holdAnswer(page, "mutation UpsertFormTemplateRow(", () => press(page, /Add Field/));
  await page.keyboard.type("Weigh it");
  await press(page, "Save Field");
  // This answer brings both.
  await expect(text(page, "Field saved!")).toBeVisible();
  // Two more, not three: the first step is known from the second answer by now and must not stand
  // there a second time as one still being saved.
  await expect(names(page)).toHaveCount(before + 2);
  // What is typed is in the value of an input and not in its text, so it is read in the page. The
  // misspelled step is then found by its value, without relying on the order the page shows.
  const shown = await names(page).evaluateAll((fields: HTMLInputElement[]) =>
    fields.map(({ value }) => value),
  );
  // Corrected while the answer to its first saving is still held. That answer carries the
  // misspelled name and must not undo the correction when it comes.
  await names(page).nth(shown.indexOf("Chek the seal")).fill("Check the seal");
  release();
  await press(page, "Save Field", "Done");
  await expect(heading(page, `“${title}”`)).toBeVisible();
  const { rows } = await findTemplate(service, title);
  expect(rows.slice(before).map(({ label }) => label)).toEqual(["Check the seal", "Weigh it"]);
});

// Options are stored as one list within their field. A saved change to one option must therefore
// leave the others as the service has them, instead of sending back the list the editor started
// with.
test("two people's changes to the options of one question both stand, also where an answer is late", async ({
  page,
  service,
}) => {
  const title = "Room Turnover";
  await openEditor(page, service, title);
  const { id, rows } = await findTemplate(service, title);
  const choices = ["Towels", "Bed linen", "Soap", "Slippers"].map((label) => ({ label }));
  // Comes after the editor was opened, so these four options are a colleague's work that the
  // editor has to take over. "Soap" is the third, hence "Option 3" below.
  await saveRow(service, id, { row: { id: rows[0]?.id, choices } });

  // "Tiny soap" hangs while "Fresh soap" is typed over it. Neither "Soap" nor "Tiny soap" may be
  // left beside the final name.
  await service.control("fail", { name: "UpsertFormTemplateRow", how: "hang" });
  for (const name of ["Tiny soap", "Fresh soap"]) {
    await names(page).first().click();
    await page.getByPlaceholder("Option 3").fill(name);
    await button(page, "Save").click();
  }
  await service.control("release");
  // The field's own label and its four options make up the five. "Fresh soap" stands where "Soap"
  // was.
  await expect
    .poll(async () => (await getLabels(service, title)).slice(0, 5))
    .toEqual(["Replaced", "Towels", "Bed linen", "Fresh soap", "Slippers"]);

  await refuse(service, "UpsertFormTemplateRow");
  await names(page).first().click();
  // Emptying an option removes it. As the first attempt is refused, the removal has to be
  // remembered until the second one.
  await page.getByPlaceholder("Option 4").fill("");
  await button(page, "Save").click();
  await expect(text(page, "Error: Not today.")).toBeVisible();
  await names(page).first().click();
  await button(page, "Save").click();
  await expect(text(page, "Field saved!")).toBeVisible();
  expect(await getLabels(service, title)).not.toContain("Slippers");

  await names(page).first().click();
  // Another kind that has options as well: they must be taken along, in their order, when the
  // field is saved with it.
  await buttonWith(page, "Checklist").click();
  await radio(page, "Multiple Choice").click();
  const saved = getAnswer(page, "mutation UpsertFormTemplateRow(");
  await button(page, "Save").click();
  await saved;
  expect((await getLabels(service, title)).slice(0, 3)).toEqual(["Replaced", "Towels", "Bed linen"]);
});

// The author types something else and then the original text again, which leaves no change of
// theirs. Saving the original would overwrite what the colleague has written in between.
test("what its author has changed back stays as a colleague has made it meanwhile", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const { id, rows } = await findTemplate(service, title);
  const titleInput = page.getByPlaceholder("Enter Procedure Name");
  await titleInput.fill("Belt");
  await saveRow(service, id, { row: { id: rows[0]?.id, label: "Main switch is off" } });
  await ask(service, `mutation { editFormTemplateTitle(templateId: ${id}, title: "New Belt") { success } }`);
  // Back to the title the editor was opened with, while the service already says "New Belt".
  await titleInput.fill(title);
  await names(page).first().fill("Power");
  await names(page)
    .first()
    .fill(rows[0]?.label ?? "");
  // A change that does stand. It gives the test a save to wait for, after which the untouched
  // parts can be compared.
  await names(page).nth(1).fill("Next belt");
  await button(page, "Save").click();
  await expect(text(page, "Field saved!")).toBeVisible();
  // Looking the template up as "New Belt" checks the title, too: if the old one had been sent,
  // this lookup would find nothing.
  expect((await getLabels(service, "New Belt")).slice(0, 2)).toEqual(["Main switch is off", "Next belt"]);
});

test("what a colleague has written meanwhile is shown before a save goes over it", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const { id, rows } = await findTemplate(service, title);
  // The editor has already loaded the old label, so its author hasn't seen this one when they
  // save.
  await saveRow(service, id, { row: { id: rows[0]?.id, label: "Main switch is off" } });
  await names(page).first().fill("Power");
  await press(page, "Save Field");
  // The s flag lets the dot match line breaks between the notice and the colleague's text. The
  // notice may be there more than once, hence last().
  await expect(text(page, /Somebody else has changed this.*Main switch is off/s).last()).toBeVisible();
  await expect(names(page).first()).toHaveValue("Power");
  // Read once, without polling: showing the notice must not have changed anything in the service.
  expect((await getLabels(service, title))[0]).toBe("Main switch is off");
  // By now the author has seen the other text, so the same save goes through.
  await press(page, "Done");
  await expect(heading(page, `“${title}”`)).toBeVisible();
  expect((await getLabels(service, title))[0]).toBe("Power");

  await button(page, "Edit").click();
  await page.getByPlaceholder("Enter Procedure Name").fill("Belt");
  await ask(service, `mutation { editFormTemplateTitle(templateId: ${id}, title: "New Belt") { success } }`);
  // Going back saves the title, which a colleague has changed unseen. The question comes after the
  // editor has closed, and "Cancel" leaves the author's title as a draft for the next opening.
  await goBack(page);
  await expect(getAlert(page)).toContainText("New Belt");
  await answer(page, "Cancel");
  await button(page, "Edit").click();
  await answer(page, "Continue Draft");
  await expect(text(page, "Name saved!")).toBeVisible();
});

test("a half-typed field is saved when the app goes to the background", async ({ page, service }) => {
  const title = "Conveyor Belt Replacement";
  await openTemplate(page, service, title);
  await button(page, "Edit").click();
  await button(page, /Add Field/).click();
  await page.keyboard.type("Guard");
  // Nobody has pressed "Save". Leaving the app is enough to send the field as far as it has been
  // typed.
  await leaveApp(page);
  await expect.poll(() => getLabels(service, title)).toContain("Guard");
  // Goes on typing without a click, so the saving in the background must have left the focus and
  // the caret where they were.
  await page.keyboard.type(" is back");
  await button(page, "Save").click();
  await expect.poll(() => getLabels(service, title)).toContain("Guard is back");
});

// The draft holds three things at the reload: two changes that were refused and a new field
// without a name. Each comes back in its own way: the first is saved, the second meets a
// colleague's change, and the third still shows its error.
test("what the service hasn't taken of a stored procedure is there when the app starts again", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const { id, rows } = await findTemplate(service, title);
  await refuse(service, "UpsertFormTemplateRow", "Locked by audit.");
  await names(page).first().fill("Power is locked");
  await button(page, "Save").click();
  await expect(text(page, "Error: Locked by audit.")).toBeVisible();
  await refuse(service, "UpsertFormTemplateRow", "Locked by audit.");
  await names(page).nth(1).fill("Next belt");
  await button(page, "Save").click();
  await expect(text(page, "Error: Locked by audit.")).toHaveCount(2);
  await button(page, /Add Field/).click();
  await buttonWith(page, "Inspection").click();
  await radio(page, "Multiple Choice").click();
  await button(page, "Save").click();
  await expect(text(page, /Field name is required/)).toBeVisible();

  await page.reload();
  // Written while the editor is gone, so the draft's change to the second field is based on a
  // label that no longer holds.
  await saveRow(service, id, { row: { id: rows[1]?.id, label: "Date of the next one" } });
  await continueDraft(page, title);
  await expect(text(page, /Field name is required/)).toBeVisible();
  await expect(names(page).last()).toHaveValue("");
  // Nobody presses "Save" here: continuing the draft sends the refused change again by itself.
  await expect.poll(async () => (await getLabels(service, title))[0]).toBe("Power is locked");
  await expect(names(page).nth(1)).toHaveValue("Next belt");
  // The banner says it, too, though the first field has been saved: the second may be out of sight.
  await expect(text(page, /Somebody else has changed this/)).toHaveCount(2);
  expect(await getLabels(service, title)).toContain("Date of the next one");
  await names(page).nth(1).click();
  // Gives up the author's text for the second field, so the colleague's takes its place.
  await button(page, "Cancel").click();
  await expect(names(page).nth(1)).toHaveValue("Date of the next one");

  // Going back saves as well. If that fails, the editor has gone.
  await names(page).nth(1).fill("Next belt");
  await refuse(service, "UpsertFormTemplateRow", "Not now.");
  await goBack(page);
  await closeAlert(page, "Not now.");
  await button(page, "Edit").click();
  await expect(getAlert(page)).toBeVisible();
  // Escape must not count as an answer. If it closed the question for good, the next line would
  // find nothing to press.
  await page.keyboard.press("Escape");
  await answer(page, "Continue Draft");
  await expect.poll(() => getLabels(service, title)).toContain("Next belt");
});

test("a title that was changed back before its saving was answered isn't lost with the app's end", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const name = page.getByRole("textbox").filter({ visible: true }).first();
  await name.fill("Renewal");
  // Leaving the input saves the title. The service has "Renewal" from here on, but the page
  // doesn't know that yet.
  await holdAnswer(page, "EditFormTemplateTitle", () => name.blur());
  // Equal to the title the editor was opened with, and yet a real change, since the service now
  // has another one. Taken for "nothing changed", it would be lost with the reload.
  await name.fill(title);
  await page.reload();
  await closeAlert(page, title);
  // The list shows what is stored, so the template has to be looked for under "Renewal".
  await continueDraft(page, "Renewal");
  await expect(name).toHaveValue(title);
});

test("a title that was typed on while it was being saved doesn't pass for somebody else's after a refusal", async ({
  page,
  service,
}) => {
  await openEditor(page, service, "Conveyor Belt Replacement");
  const name = page.getByPlaceholder("Enter Procedure Name");
  await name.fill("New");
  const release = await holdAnswer(page, "EditFormTemplateTitle", () => name.blur());
  await name.fill("New Belt");
  // Listens before release(), so that the answer can't slip by. The refusal is armed after it and
  // thus hits the next title, "New Belt", instead of this one.
  const answered = getAnswer(page, "EditFormTemplateTitle");
  release();
  await answered;
  await refuse(service, "EditFormTemplateTitle", "Not now.");
  await goBack(page);
  await closeAlert(page, "Not now.");
  await button(page, "Edit").click();
  await answer(page, "Continue Draft");
  // The service has "New", which is the author's own earlier title. The page must recognise it as
  // such and save "New Belt" without asking about somebody else's change.
  await expect(text(page, "Name saved!")).toBeVisible();
});

test("a picture that is cancelled on its way is not saved, the next one is, and its author is told of one that the app's end broke off", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openTemplate(page, service, title);
  await button(page, "Edit").click();
  await service.control("fail", { name: "upload", how: "hang" });
  await addPicture(page);
  await expect(text(page, /Uploading/)).toBeVisible();
  await button(page, "Cancel").click();
  await expect(text(page, /Uploading/)).toBeHidden();
  // Lets the cancelled upload finish. Its late result must not attach itself to the field.
  await service.control("release");
  await addPicture(page);
  await button(page, "Save").click();
  await expect(text(page, "Field saved!")).toBeVisible();
  // One request in all, for the second picture. If cancelling or the late upload had saved the
  // field, there would be more.
  expect(await getInputs(service, "UpsertFormTemplateRow")).toHaveLength(1);

  await service.control("fail", { name: "upload", how: "hang" });
  await addPicture(page, names(page).nth(1));
  // The progress has to be in the stored draft before the reload, or the next start couldn't know
  // that a picture was on its way.
  await expect.poll(() => getStored(page)).toContain("percentage");
  await page.reload();
  await continueDraft(page, title);
  await expect(text(page, /The image couldn’t be uploaded/)).toBeVisible();
});

test("a picture that is on its way when the editor is left is saved with its field, or its author is told", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openTemplate(page, service, title);
  const leaveDuringUpload = async (place: number, label: string) => {
    // The handler is the promise's own resolve function, so the first upload request is handed to
    // the test and stays pending until the test decides what becomes of it. Later calls of resolve
    // have no effect, which is why this route has to be removed before a retry can get through.
    const upload = new Promise<Route>((hold) => void page.route(/api\/uploads/, hold));
    await button(page, "Edit").click();
    await addPicture(page, names(page).nth(place));
    await names(page).nth(place).fill(label);
    const held = await upload;
    await press(page, "Back");
    // This button belongs to the template's own page, so the editor has really been left when the
    // held upload is returned.
    await expect(buttonWith(page, "Use in new")).toBeVisible();
    return held;
  };
  // Labels of the fields that have a picture; an empty array makes flatMap drop the others.
  const getPictures = async () =>
    (await findTemplate(service, title)).rows.flatMap(({ label, attachment }) => (attachment ? label : []));

  const picture = await leaveDuringUpload(0, "Isolate it");
  // The editor is opened anew before the upload ends. The picture must reach the stored field and
  // also this editor.
  await button(page, "Edit").click();
  await picture.continue();
  await expect.poll(getPictures).toEqual(["Isolate it"]);
  await expect(button(page, "icon.png")).toBeVisible();
  await press(page, "Done");
  // The second way it can end: the upload fails after its editor has gone, so the author has to be
  // asked. The routes are removed before "Retry upload" is pressed, as they would hold the new
  // attempt again.
  await (await leaveDuringUpload(1, "Loosen it")).fulfill({ status: 400 });
  await page.unrouteAll();
  await answer(page, "Retry upload");
  await expect.poll(getPictures).toEqual(["Isolate it", "Loosen it"]);
});

/** Runs in the page. */
function fitsIntoPicture(path: SVGPathElement): boolean {
  // Both the box and the viewBox are in the units of the drawing, so the size on the screen
  // doesn't matter. Playwright sends this function to the page as text, so it can't use anything
  // declared around it.
  const { x, width } = path.getBBox();
  return x + width <= (path.ownerSVGElement?.viewBox.baseVal.width ?? 0);
}

test("fields are tried out; a signature is drawn, uploaded and shown", async ({ page, service }) => {
  await openTemplate(page, service, "Room Turnover");
  await checkbox(page, "Soap").click();
  await expect(checkbox(page, "Soap")).toBeChecked();
  await radio(page, "No").click();
  await button(page, /Add note/).click();
  await page.keyboard.type("Rattles");
  await expect(radio(page, "No")).toBeChecked();

  await button(page, "Tap here to sign").click();
  await expect(button(page, "Save")).toBeDisabled();
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  // Swapping width and height turns the phone on its side. The signature is drawn like that, and
  // the upright size is restored before saving.
  await page.setViewportSize({ width: height, height: width });
  const pad = page.getByRole("img", { name: "Signature Block" });
  // Positions count from the pad's own corner. Hovering moves the mouse, so the second hover, with
  // the button down, draws the stroke.
  await pad.hover({ position: { x: 20, y: 20 } });
  await page.mouse.down();
  await pad.hover({ position: { x: 280, y: 200 } });
  await page.mouse.up();
  // Turned as the phone is handed back, it stays whole.
  await page.setViewportSize({ width, height });
  expect(await pad.locator("path").evaluate(fitsIntoPicture)).toBe(true);
  await button(page, "Save").click();
  const picture = button(page, /^signature-app-\d+\.png$/).locator("img");
  // An image that hasn't loaded yet has a natural size of 0 by 0, which isn't wider than high, so
  // the check is repeated until it has. Wider than high means that it was kept as drawn.
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth > image.naturalHeight))
    .toBe(true);
  await button(page, /^Remove signature/).click();
  await button(page, "Remove").click();
  await expect(button(page, "Tap here to sign")).toBeVisible();
});

test("a template is pushed to open work orders, copied, deleted and restored", async ({ page, service }) => {
  await openTemplate(page, service, "Yearly Boiler Service");
  await refuse(service, "UpdateOpenWorkOrderTemplate", "Too many.");
  // Holds the request until the template's page has been left. The refusal must still reach the
  // author on the list.
  await holdRequest(page, "mutation UpdateOpenWorkOrderTemplate(", () =>
    chooseOption(page, "Update in Open Work Orders"),
  );
  await button(page, /Back/).click();
  // Sends it on.
  await page.unroute(/graphql/);
  await expect(text(page, "Too many.")).toBeVisible();
  await button(page, "OK").click();
  await text(page, "Yearly Boiler Service").click();

  // On a slow line, the field that was left last is still being saved.
  await button(page, "Edit").click();
  await names(page).first().fill("Read the logbook");
  // Going back saves the field, and that request is held. The push to the work orders is chosen in
  // the meantime and must not overtake it, or it would hand out the old label.
  const saving = await holdRequest(page, "mutation UpsertFormTemplateRow(", () => goBack(page));
  await chooseOption(page, "Update in Open Work Orders");
  await saving.continue();
  await expect(text(page, "Updated 0 Work Orders")).toBeVisible();
  const { requests } = await service.getReceived();
  // One request may carry several operations, so they are laid out in one list in the order
  // received.
  const sent = requests.flatMap(({ operations }) => operations.map(({ name }) => name));
  // lastIndexOf, because the refused push at the start is in the list, too, and came before the
  // field was saved.
  expect(sent.lastIndexOf("UpdateOpenWorkOrderTemplate")).toBeGreaterThan(
    sent.indexOf("UpsertFormTemplateRow"),
  );

  await chooseOption(page, "Delete");
  await button(page, "Yes").click();
  await expect(text(page, "This Procedure Template was deleted.")).toBeVisible();
  await chooseOption(page, "See Procedure Details");
  await expect(text(page, "6 steps")).toBeVisible();
  await button(page, /Back/).click();
  await chooseOption(page, "Restore");
  await button(page, "Yes").click();
  await expect(text(page, "This Procedure Template was deleted.")).toBeHidden();

  // The copy is made, but the page isn't told. The last line counts the original and one copy; a
  // repeated attempt would make it three.
  await loseAnswer(page, "CopyFormToTemplate");
  await chooseOption(page, "Copy to New Template");
  await button(page, "Copy Template").click();
  await expect(heading(page, /Copy/)).toBeVisible();
  await button(page, /Back/).click();
  await expect(text(page, "Yearly Boiler Service")).toHaveCount(2);
});

test("a procedure of the public library is imported; a failure leads home and comes back at the next start", async ({
  page,
  service,
}) => {
  await service.control("fail", { name: "ImportProcedureFromGpl", how: "status", status: 500 });
  // Starts with the procedure's id already in the browser's storage, which is what makes the app
  // offer the import. The inner quotation marks are part of the stored value.
  await signIn(page, service, service.people.admin, { gplProcedureUid: '"forklift"' });

  async function confirm() {
    await page.getByRole("radio", { name: /Tidewater/ }).click();
    await button(page, "Confirm").click();
  }
  await confirm();
  await button(page, "OK").click();
  await openTab(page, /Work Orders/);
  await expect(text(page, "TO DO")).toBeVisible();

  // The failed import has left the id in storage, so the question comes again. At the end it is
  // null: success takes it away.
  await page.reload();
  await confirm();
  await button(page, "Take me to the Procedure").click();
  await expect(group(page, "Brakes")).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem("gplProcedureUid"))).toBeNull();
});

test("steps that were being composed when the app ended aren't missing from their new work order", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "Work Orders");
  await press(page, "Create", /^Create Work Order/);
  await page.getByRole("textbox").first().fill("Walk the roof");
  await press(page, "Add Procedure", "Create New Procedure");
  await names(page).fill("Hatch is shut");
  // Ends the app and goes back to where the drafts are asked about. It stops at the question, so
  // each caller decides what happens next.
  async function startAgain() {
    await page.reload();
    await openTab(page, "Work Orders");
    await press(page, "Create", /^Create Work Order/);
    await expect(getAlert(page)).toBeVisible();
  }
  await startAgain();
  // The app ends once more before its question is answered.
  await leaveApp(page);
  // The question was left open the first time. Neither that nor going to the background may have
  // replaced the draft with an empty one.
  await startAgain();
  // Two questions, one for the work order and one for the procedure within it.
  await answer(page, "Continue Draft");
  await answer(page, "Continue Draft");
  await expect(names(page)).toHaveValue("Hatch is shut");
  // "No" declines to keep the procedure as a template, too, so it belongs to the work order alone.
  await press(page, "Done", "No");
  await expect(text(page, "1 step")).toBeVisible();
  await expect(page.getByRole("textbox").first()).toHaveValue("Walk the roof");

  // What its author has left belongs to no other work order.
  await press(page, "Remove Steps", "Remove", "Add Procedure", "Create New Procedure");
  await names(page).fill("Ladder is tied");
  // Leaves a procedure unfinished, and the work order is then created without it. The draft must
  // not turn up in the next work order.
  await goBack(page);
  await press(page, "Create");
  await goBack(page);
  await press(page, "Create", /^Create Work Order/);
  await page.getByRole("textbox").first().fill("Sweep the yard");
  await goBack(page);
  // One "Continue Draft" is enough here, for the work order itself. A second question would mean
  // that "Ladder is tied" had come along.
  await press(page, "Create", /^Create Work Order/, "Continue Draft");
  await expect(page.getByRole("textbox").first()).toHaveValue("Sweep the yard");
  await expect(getAlert(page)).toBeHidden();
  await press(page, "Create");
  await expect(heading(page, "Sweep the yard")).toBeVisible();
});

test("a work order gets a procedure of its own, which is then edited live and saved as a template", async ({
  page,
  service,
}) => {
  await openLibrary(page, service);
  await expect(buttonWith(page, /^Monthly Pump/)).toBeVisible();
  await openTab(page, /Work Orders/);
  await button(page, "Create").click();
  await button(page, /^Create Work Order/).click();
  await page.getByRole("textbox").first().fill("Walk the roof");
  await button(page, "Add Procedure").click();
  await button(page, "Create New Procedure").click();
  await button(page, "Done").click();
  await expect(text(page, "All fields must have a name.")).toBeVisible();
  await button(page, "OK").click();
  await names(page).fill("Hatch is shut");
  await button(page, "Reorder").click();
  // The browser's own way back. The first time it ends the reordering and stays in the editor, the
  // second time it leaves the editor.
  await page.goBack();
  await expect(names(page)).toHaveValue("Hatch is shut");
  await page.goBack();
  // It isn't offered in place of another one.
  await press(page, "Add Procedure", "Select Procedure Template");
  // The unfinished procedure exists as a draft at this point. The chosen template has to open with
  // its own fields and leave that draft alone, which is continued further down.
  await text(page, "Monthly Pump Inspection").last().click();
  await button(page, /^Monthly Pump Inspection/).click();
  await expect(names(page).first()).toHaveValue("Pump is locked out");
  await page.goBack();
  await press(page, "Remove Monthly Pump Inspection", "Remove");
  await press(page, "Add Procedure", "Create New Procedure", "Continue Draft");
  await expect(names(page)).toHaveValue("Hatch is shut");
  await button(page, "Done").click();
  // "Yes" also keeps the procedure as a template. It is the first of the two that the library
  // shows at the end.
  await button(page, "Yes").click();
  await expect(text(page, "1 step")).toBeVisible();
  await button(page, "Create").click();

  await button(page, "Edit").click();
  await button(page, /^Steps/).click();
  await names(page).fill("Hatch is locked");
  // The label has just been typed and not saved on its own. The template must contain it
  // nevertheless.
  await press(page, "More", "Save as a Template");
  await expect(checkbox(page, "Hatch is locked")).toBeVisible();

  await goBack(page);
  await refuse(service, "UpsertWorkOrderFormRow");
  await names(page).fill("Hatch is sealed");
  await press(page, "Save Field");
  await expect(text(page, "Error: Not today.")).toBeVisible();
  await press(page, "Done");
  await button(page, /^Steps/).click();
  await expect(names(page)).toHaveValue("Hatch is sealed");

  await test.step("a copy waits for the field that was left last", async () => {
    await names(page).fill("Hatch is bolted");
    // Keeps the last label on its way, so the copy can't be made from the service's state yet. The
    // progress bar is what the author sees while it waits.
    const saving = await holdRequest(page, "mutation UpsertWorkOrderFormRow(", () =>
      press(page, "Save Field", "Done"),
    );
    await goBack(page);
    await chooseOption(page, "Copy to New Work Order");
    await expect(page.getByRole("progressbar")).toBeVisible();
    await saving.continue();
    await page.unroute(/graphql/);
    await button(page, /^Steps/).click();
    await expect(names(page)).toHaveValue("Hatch is bolted");
    // Leaves the copy's procedure and then the copy, which leads back to the original.
    for (let screen = 1; screen <= 2; screen++) await goBack(page);
    await press(page, "Edit", /^Steps/);
  });

  await test.step("closing the editor tells what it couldn't save", async () => {
    const id = await findWorkOrder(service, "Walk the roof");
    const query = "query ($id: Int!) { workOrder(id: $id) { form { id rows { id } } } }";
    const { form } = (await ask(service, query, { id })).workOrder;
    // Changes the same row behind the author's back. It is called after the author has typed and
    // before they save, so that the save meets a label they haven't seen.
    const overtake = (label: string) =>
      ask(
        service,
        `mutation { upsertWorkOrderFormRow(formId: ${form.id}, input: { row: { id: ${form.rows[0].id}, label: "${label}" } }) { success } }`,
      );
    await names(page).fill("Hatch is oiled");
    await overtake("Hatch is greased");
    await press(page, "Save Field");
    await expect(text(page, /Hatch is greased/).last()).toBeVisible();
    // The colleague's label was shown beside the field, so "Done" now counts as a decision and
    // writes over it.
    await press(page, "Done", /^Steps/);
    await expect(names(page)).toHaveValue("Hatch is oiled");
    await names(page).fill("Hatch is waxed");
    await overtake("Hatch is wet");
    // Here the author closes without having seen "Hatch is wet", so the conflict comes as a
    // question outside the editor.
    await goBack(page);
    await expect(getAlert(page)).toContainText("Hatch is wet");
    await answer(page, "Replace");
    await press(page, /^Steps/);
    await expect(names(page)).toHaveValue("Hatch is waxed");
    // A field without a name can't be saved. Going back says so, and at the next opening the draft
    // can be discarded.
    await names(page).clear();
    await goBack(page);
    await closeAlert(page, "Field name is required.");
    await button(page, /^Steps/).click();
    await answer(page, "Discard");
  });

  await test.step("a colleague removes the procedure", async () => {
    const id = await findWorkOrder(service, "Walk the roof");
    const { form } = (await ask(service, "query ($id: Int!) { workOrder(id: $id) { form { id } } }", { id }))
      .workOrder;
    await ask(
      service,
      `mutation { detachWorkOrderForm(input: { workOrderFormId: ${form.id} }) { success } }`,
    );
    await expect(text(page, "Procedure was deleted")).toBeVisible();
    await expect(button(page, "Add Procedure")).toBeVisible();
  });

  // From the form and the work order.
  for (let screen = 1; screen <= 2; screen++) await goBack(page);
  await openTab(page, "More");
  // One from the "Yes" at the beginning and one from "Save as a Template". The work order's own
  // procedure isn't in the library.
  await expect(buttonWith(page, /^Steps/)).toHaveCount(2);
});

test("a procedure that is being composed survives the app's end, and a colleague who attaches one meanwhile", async ({
  page,
  service,
}) => {
  // Opens a work order that exists already, unlike the test above that makes a new one. The
  // answers are pressed last and deal with the questions that come when a draft is there.
  async function compose(...answers: string[]) {
    await openTab(page, /Work Orders/);
    await buttonWith(page, "Order new carbon filters").click();
    await press(page, "Edit", "Add Procedure", "Create New Procedure", ...answers);
  }
  await signIn(page, service, service.people.admin);
  await compose();
  await names(page).fill("Filters fit");
  // Typing isn't stored at once, so the reload has to wait until the text has reached the storage.
  await expect.poll(() => getStored(page)).toContain("Filters fit");
  await page.reload();
  await compose("Continue Draft");
  await expect(names(page)).toHaveValue("Filters fit");

  // The request is caught and dropped before it gets to the service, so nothing is attached and
  // the procedure stays with its author.
  await loseRequest(page, await holdRequest(page, "AttachWorkOrderForm", () => press(page, "Done", "No")));
  const id = await findWorkOrder(service, "Order new carbon filters");
  // Listens for the work order being read again, which coming back to the app brings about. After
  // that the page knows of the colleague's procedure, and the author's must still be there.
  const seen = getAnswer(page, "WorkOrderDetails");
  await ask(
    service,
    `mutation { attachWorkOrderForm(input: { workOrderId: ${id}, workOrderForm: { title: "Check", rows: [{ type: CHECK, label: "Clean" }] } }) { success } }`,
  );
  await leaveApp(page);
  await seen;
  await expect(names(page)).toHaveValue("Filters fit");
  // What is typed while the work order is read again would be missing from what is sent.
  await holdRequest(page, "query WorkOrderDetails", () => press(page, "Done", "No"));
  // Covers the form until the work order has been read.
  await expect(page.getByRole("progressbar")).toBeVisible();
  await page.unrouteAll();
  // Breaks off the waiting and tries again. "Remove" agrees to take away the colleague's procedure
  // in favour of the author's.
  await press(page, "Cancel", "Done", "No", "Remove");
  await expect(button(page, /^Steps/)).toBeVisible();
});

test("a work order's own procedure makes one template, although the answer was lost", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, /Work Orders/);
  await buttonWith(page, "Order new carbon filters").click();
  await press(page, "Edit", "Add Procedure", "Create New Procedure");
  await page.getByPlaceholder("Enter Procedure Name").fill("Filter Walk");
  await names(page).fill("Filters fit");
  // "Yes" asks for a template in addition to the attached procedure. Repeating the request after
  // the lost answer could make a second one, hence the query without a limit below.
  await loseAnswer(page, "AttachWorkOrderForm");
  await press(page, "Save Field", "Done", "Yes");
  await expect(button(page, /^Filter Walk/)).toBeVisible();
  const query = `{ me { organization { procedureTemplates(filters: { title: "Filter Walk" }) { data { id } } } } }`;
  expect((await ask(service, query)).me.organization.procedureTemplates.data).toHaveLength(1);
});

test("a template is attached with what a colleague has just changed, and not after its picker was left", async ({
  page,
  service,
}) => {
  const title = "Fire Extinguisher Check";
  await openTemplate(page, service, title);
  const { id } = await findTemplate(service, title);
  const addStep = (label: string) => saveRow(service, id, { row: { type: "CHECK", label } });
  // Added after the template's page was opened. The stored template had one step, so the new work
  // order must show 2 and not the count the page had loaded.
  await addStep("Seal is whole");
  await press(page, "Use in new Work Order");
  await expect(text(page, "2 steps")).toBeVisible();
  await goBack(page);
  await button(page, /Back/).click();
  await addStep("Gauge is green");
  await openTab(page, /Work Orders/);
  await button(page, "Create").click();
  await button(page, /^Create Work Order/).click();
  await press(page, "Add Procedure", "Select Procedure Template");
  // Keeps the chosen template from loading while the picker is left. Its answer then comes too
  // late and must not attach anything or open a screen.
  await holdRequest(page, LOAD, () => text(page, title).click());
  await goBack(page);
  // Listens first, because removing the route is what sends the held query on.
  const answered = getAnswer(page, LOAD);
  await page.unroute(/graphql/);
  await answered;
  await page.getByRole("textbox").first().fill("Extinguishers");

  // That "Add Procedure" is still offered shows that the late answer attached nothing. Choosing
  // again gives 3 steps, with both of the colleague's.
  await press(page, "Add Procedure", "Select Procedure Template");
  await text(page, title).click();
  await expect(text(page, "3 steps")).toBeVisible();
});

test("a finger drags a field to the edge, where the list scrolls on", async ({ page, service }) => {
  // Putting the array into the query text below joins its entries with commas, which is what the
  // list of rows needs. With 25 of them the list is longer than the screen.
  const rows = Array.from({ length: 25 }, (_none, index) => `{ type: CHECK, label: "Door ${index + 1}" }`);
  const query = `mutation { createFormTemplate(input: { organizationId: 1, form: { title: "Doors", rows: [${rows}] } }) { success } }`;
  await ask(service, query);
  await openTemplate(page, service, "Doors");
  await button(page, "Edit").click();
  await button(page, "Reorder").click();

  // Playwright's own touchscreen can tap but not drag, so the touches go through the DevTools
  // protocol, which ties this test to Chromium.
  const session = await page.context().newCDPSession(page);
  // Without a y the list of points is empty, which is how the end of a touch is reported.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints: y ? [{ x: 44, y }] : [] });
  const top = ((await button(page, "Door 1").boundingBox())?.y ?? 0) + 28;
  const edge = (page.viewportSize()?.height ?? 0) - 2;
  await touch("touchStart", top);
  await expect(button(page, "Door 1").locator("> div")).not.toHaveCSS("transform", "none");
  // Shares of the way down. With a top of 200 and an edge of 800 the finger passes 230, 320, 500
  // and 740 and stops at 800.
  for (const share of [0.05, 0.2, 0.5, 0.9, 1]) await touch("touchMove", top + share * (edge - top));
  // The finger rests at the edge from here on. The last door can come into view only if the list
  // keeps scrolling by itself.
  await expect(button(page, "Door 25")).toBeInViewport();
  await touch("touchEnd");
  // Counted from 0, the last place is 24. Where exactly the row drops depends on how far the list
  // has scrolled, so anything beyond 20 will do.
  await expect.poll(async () => (await getLabels(service, "Doors")).indexOf("Door 1")).toBeGreaterThan(20);
});

test("a new step that is removed while its answer gets lost is gone", async ({ page, service }) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  await press(page, /Add Field/);
  await page.keyboard.type("Weigh it");
  const sent = await holdRequest(page, "mutation UpsertFormTemplateRow(", () => press(page, "Save Field"));
  await names(page).last().click();
  await press(page, "Remove", "Remove");
  // fetch() carries the request out, so the step is stored, and abort() then lets the page see a
  // failure. The page has asked for a removal without ever learning the row's id and has to find
  // the row first.
  await sent.fetch();
  await sent.abort();
  await page.unrouteAll();
  await expect.poll(() => getLabels(service, title)).not.toContain("Weigh it");
});

/** The service makes the change, but the connection goes before its answer comes. */
async function loseLineAfter(page: Page, mutation: string, send: () => Promise<unknown>): Promise<void> {
  // The new route goes in before the held request is carried out, so that whatever the page sends
  // after the failure is cut off as well. The line stays down until the caller removes the routes.
  const sent = await holdRequest(page, `mutation ${mutation}(`, send);
  await page.route(/graphql/, (route) => route.abort());
  await sent.fetch();
  await sent.abort();
  await expect(text(page, /^Error: Couldn't connect/)).toBeVisible();
}

test("a new step whose answer was lost is removed once there is a line, and a colleague's of its name stays", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const { id } = await findTemplate(service, title);
  // Has the same label as the author's step but another type, so a search by label alone could hit
  // the wrong row.
  await saveRow(service, id, { row: { label: "Weigh it", type: "RADIO_STANDARD_TEST" } });
  const before = await findTemplate(service, title);
  await press(page, /Add Field/);
  await page.keyboard.type("Weigh it");
  await loseLineAfter(page, "UpsertFormTemplateRow", () => press(page, "Save Field"));
  const failure = text(page, /^Error: Couldn't connect/);
  await names(page).last().click();
  await press(page, "Remove", "Remove");
  // The error goes when the removal starts and returns when that fails, too. Checking for both
  // shows that a new attempt was made, and the step stays in the list meanwhile.
  await expect(failure).toBeHidden();
  await expect(failure).toBeVisible();
  await expect(names(page).last()).toHaveValue("Weigh it");
  await page.unrouteAll();
  await press(page, "Done");
  await expect(heading(page, `“${title}”`)).toBeVisible();
  // Compares ids as well as labels: the author's step is gone and the colleague's is still the
  // very same row.
  expect(await findTemplate(service, title)).toEqual(before);
});

/** It is stored, but its author reads that its saving has failed. */
async function loseNewStep(page: Page, label: string): Promise<void> {
  // Leaves the routes clear at the end, so the caller starts with a working connection, a stored
  // row and a page that doesn't know its id.
  await loseAnswer(page, "UpsertFormTemplateRow");
  await press(page, /Add Field/);
  await page.keyboard.type(label);
  await press(page, "Save Field");
  await expect(text(page, /^Error: Couldn't connect/)).toBeVisible();
  await page.unrouteAll();
}

test("a new step is there once though its correction was lost after the answer to its saving", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const before = (await findTemplate(service, title)).rows;
  const failure = text(page, /^Error: Couldn't connect/);
  await loseNewStep(page, "Chek the seal");
  await names(page).last().fill("Check the seal");
  const sent = await holdRequest(page, "mutation UpsertFormTemplateRow(", () => press(page, "Save Field"));
  // Aborted without fetch(), so the correction never gets to the service, which still has "Chek
  // the seal". "Done" has to change that row; adding one would leave both.
  await sent.abort();
  await page.unrouteAll();
  await expect(failure).toBeVisible();
  await press(page, "Done");
  await expect(heading(page, `“${title}”`)).toBeVisible();
  const { rows } = await findTemplate(service, title);
  expect(rows.slice(before.length).map(({ label }) => label)).toEqual(["Check the seal"]);
});

test("a step whose removal got no answer doesn't hold up the editor's end", async ({ page, service }) => {
  const title = "Conveyor Belt Replacement";
  // Has to come before the editor opens. Otherwise news of the removal could reach the page by
  // itself, and the test would no longer show how "Done" deals with a missing answer.
  await holdSubscriptions(page);
  await openEditor(page, service, title);
  const [first] = await getLabels(service, title);
  await names(page).first().click();
  // The row is gone from the service, but the page believes that the removal failed. Trying it
  // again at "Done" meets a row that no longer exists, and that must count as done.
  await loseLineAfter(page, "ArchiveFormTemplateRow", () => press(page, "Remove", "Remove"));
  await page.unrouteAll();
  await press(page, "Done");
  await expect(heading(page, `“${title}”`)).toBeVisible();
  expect(await getLabels(service, title)).not.toContain(first);
});

test("a step that was being removed when the app ended goes with the rest of the draft", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  await loseNewStep(page, "Weigh it");
  await names(page).last().click();
  // To remove a step whose id it doesn't know, the page first asks for the template. It is stopped
  // there, so the removal itself hasn't been sent when the app ends.
  await holdRequest(page, "query FormTemplateDetailsQuery(", () => press(page, "Remove", "Remove"));
  await page.reload();
  await page.unrouteAll();
  await continueDraft(page, title);
  // Continuing the draft has to take up the removal again, and it must not bring the step back
  // instead.
  await expect.poll(() => getLabels(service, title)).not.toContain("Weigh it");
});

test("a new step is there once though its author typed on while its correction failed", async ({
  page,
  service,
}) => {
  const title = "Conveyor Belt Replacement";
  await openEditor(page, service, title);
  const before = (await findTemplate(service, title)).rows;
  await loseNewStep(page, "Chek");
  await names(page).last().fill("Check");
  // The correction begins by looking up whether "Chek" was stored. While that query is held, the
  // author types on.
  const load = await holdRequest(page, "query FormTemplateDetailsQuery(", () => press(page, "Save Field"));
  await names(page).last().fill("Check the seal");
  // The app asks twice.
  const failed = page.waitForEvent("requestfailed", (request) => request !== load.request());
  // Put in place before the held query is dropped, so that the second attempt fails as well.
  await page.route(/graphql/, (route) => route.abort());
  await load.abort();
  await failed;
  await page.unrouteAll();
  await press(page, "Save Field", "Done");
  await expect(heading(page, `“${title}”`)).toBeVisible();
  const { rows } = await findTemplate(service, title);
  // A single row with the last text. What was learnt of the first saving must not be lost by the
  // failed lookup or by the typing, or there would be a second step beside "Chek".
  expect(rows.slice(before.length).map(({ label }) => label)).toEqual(["Check the seal"]);
});
