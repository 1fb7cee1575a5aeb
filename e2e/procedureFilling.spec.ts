/*
 * Drives the app in a browser through filling in a work order's procedure, and compares what the
 * screen shows with what the service has stored. The usual path creates a work order through the
 * service, opens it from the list, answers some steps and then asks the service what has arrived.
 * The service also plays the colleague: answers, status changes and changed fields are sent to it
 * directly, past the page. Requests are refused, held, lost or left hanging on purpose to reach
 * the moments between an answer and its arrival. A wait for a request or response has to be set up
 * before the press that causes it, or it may miss it. Saving goes on after a press returns, so
 * stored answers are mostly polled for.
 */
import type { Page } from "@playwright/test";
import { expect, leaveApp, type Service, signIn, test } from "./fixture";
import { getStored } from "./support/connection";
import {
  buttonWith,
  checkbox,
  field,
  getAlert,
  getInSheet,
  getRow,
  getTop,
  group,
  radio,
  text,
} from "./support/find";
import { asComment, fillRow, getArrived } from "./support/offlineWork";
import {
  answer,
  closeAlert,
  goBack,
  makeTextFile,
  openTab,
  pickFile,
  press,
  see,
  signInToTab,
  stopTime,
} from "./support/screen";
import {
  ask,
  delaySubscriptions,
  getAnswer,
  getSent,
  holdRequest,
  holdSubscriptions,
  loseAnswer,
  loseRequest,
  makeWorkOrder,
  refuse,
  releaseAnswer,
  setStatus,
} from "./support/service";

/** Its steps are a check, a text, a number, an inspection and a checklist, again and again. */
async function openProcedure(page: Page, service: Service, fields: number) {
  // The service's reply has no type here; Object() makes it something that can be taken apart. The
  // number of steps also ends up in the title by which openFromList finds the work order, so both
  // must be given the same one.
  const { workOrderId } = Object(await service.control("long-procedure", { fields }));
  await signInToTab(page, service, /Work Orders/);
  await openFromList(page, fields);
  return workOrderId;
}

/**
 * Needs the list of work orders on the screen, as it is after signing in to that tab or after a
 * reload of the page.
 */
const openFromList = (page: Page, fields: number) => openTitled(page, `Audit of ${fields} steps`);

/**
 * Two presses lead to the steps: the first opens the work order from the list, the second its
 * procedure. Somebody who only went back from the procedure repeats just the second one.
 */
async function openTitled(page: Page, title: string) {
  // The overview's row of it names no requester.
  await buttonWith(page, `${title} Requested`).click();
  // The row reads "Start" while nothing is answered and "View" later, so both are accepted.
  // Without first(), a second match would make the click fail.
  await getRow(page, /^(Start|View) Procedure/)
    .first()
    .click();
}

/**
 * The kinds of step repeat after five, so a step's number tells what it holds: 3 and 8 are
 * numbers, 2 and 7 texts, 4 and 9 inspections, 5 and 10 checklists.
 */
const step = (page: Page, number: number) => group(getTop(page), `Step ${number}`);

/**
 * Waits for the answer to a save whose body contains the given part. A refusal counts too, as it
 * is a response like any other; a request that is cut off doesn't. Quotes in the part tie it to a
 * whole JSON string: '"value":""' finds a value that was emptied, while a bare file name is found
 * anywhere in the body.
 */
const nextFill = (page: Page, part: string) =>
  page.waitForResponse((response) => {
    // Requests without a body give null here, and must not break the search.
    const sent = response.request().postData() ?? "";
    return sent.includes("mutation FillWorkOrderFormValue(") && sent.includes(part);
  });

/**
 * Gives the stored answers in one flat list, in the order of the steps and without their labels.
 * Rows of { "Step 2": ["Wet"], "Step 4": ["PASS", "Leaks"] } become ["Wet", "PASS", "Leaks"]; a
 * step without an answer leaves no gap.
 */
const getAnswers = async (service: Service, id: number) =>
  Object.values((await getArrived(service, id)).rows).flat();

/**
 * The rows come in the order of the steps and are counted from zero, so rows[3] is step 4. Their
 * ids are what a change to a single field asks for.
 */
const getForm = async (service: Service, id: number) =>
  (await ask(service, `{ workOrder(id: ${id}) { form { id rows { id } } } }`)).workOrder.form;

/**
 * The callers first answer the step with FAIL or FLAG. It returns once the file is picked, not
 * once it is stored, so whoever needs the file at the service has to wait for that separately.
 */
async function attach(page: Page, number: number, name: string) {
  await step(page, number).getByRole("button", { name: "Add picture/file" }).click();
  await pickFile(page, "My Files", makeTextFile(name));
}

// Four rounds, each with one refused save and then another change in the same row: an item beside
// an item, a file after an answer, an answer after a file, and an answer after a note.
test("what failed in a row is sent along with its next change", async ({ page, service }) => {
  await openProcedure(page, service, 5);
  // The test counts on this refusal being used up by the first save, so that the change after it
  // gets through.
  await refuse(service, "FillWorkOrderFormValue", "No items today.");
  await step(page, 5).getByRole("checkbox", { name: "Left" }).click();
  await expect(step(page, 5)).toContainText("No items today.");
  // Each item is looked for on its own, as "Left" has to go out again although only "Right" is
  // pressed now.
  const items = Promise.all([nextFill(page, '"Left"'), nextFill(page, '"Right"')]);
  await step(page, 5).getByRole("checkbox", { name: "Right" }).click();
  await items;

  await refuse(service, "FillWorkOrderFormValue", "No answers today.");
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await expect(step(page, 4)).toContainText("No answers today.");
  // One response may satisfy both waits. The test thereby leaves open whether the answer and the
  // file travel in one request or in two, and asks only that both go.
  const both = Promise.all([nextFill(page, '"FAIL"'), nextFill(page, "crack.txt")]);
  await attach(page, 4, "crack.txt");
  await both;

  await refuse(service, "FillWorkOrderFormValue", "No files today.");
  await attach(page, 4, "rust.txt");
  await expect(step(page, 4)).toContainText("No files today.");
  // The other way round: here the file was refused, and the new answer has to bring it along.
  const rust = Promise.all([nextFill(page, '"FLAG"'), nextFill(page, "rust.txt")]);
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await rust;
  // One entry each for crack.txt and rust.txt: sending a row again must neither lose a file nor
  // list it twice.
  await expect(step(page, 4).getByText(/\.txt$/)).toHaveCount(2);

  // Also with the answer that the service has already.
  await refuse(service, "FillWorkOrderFormValue", "No notes today.");
  await step(page, 4).getByText("Add note").click();
  await step(page, 4).getByRole("textbox").fill("Leaks");
  await step(page, 4).getByRole("textbox").blur();
  await expect(step(page, 4)).toContainText("No notes today.");
  // The service holds FLAG from the round before. This FAIL is refused, and the press on FLAG
  // further down returns to what is stored already. Whoever compared only the answer would find
  // nothing to send and leave the note "Leaks" behind.
  await refuse(service, "FillWorkOrderFormValue", "No failures today.");
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await expect(step(page, 4)).toContainText("No failures today.");
  const note = nextFill(page, '"Leaks"');
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await note;
  await expect(step(page, 4).getByRole("radio", { name: "FLAG" })).toBeChecked();
});

test("the press that ends the typing counts, also where an error line goes or comes above it", async ({
  page,
  service,
}) => {
  await openProcedure(page, service, 5);
  // Within this test the name hides the imported helper text(), which can't be called here.
  const text = step(page, 2).getByRole("textbox");
  const number = step(page, 3).getByRole("textbox");
  const option = (name: string) => step(page, 4).getByRole("radio", { name });
  // Distances in pixels from the option's upper edge. When an error line above disappears, the
  // option moves up, and a finger near its lower edge (40) ends up below it. When a line appears,
  // the option moves down, and a pointer near its upper edge (4) ends up above it. Each press
  // below uses the edge at which the option would slip away.
  const [upper, lower] = [4, 40].map((y) => ({ x: 40, y }));
  await refuse(service, "FillWorkOrderFormValue", "No texts today.");
  await text.fill("Wet");
  await text.blur();
  await expect(step(page, 2)).toContainText("No texts today.");
  // As fast as people type: a tap right after the error line came would count as aimed at what was there before.
  await text.pressSequentially(" or dry", { delay: 80 });
  await option("FAIL").tap({ position: lower });
  await expect(option("FAIL")).toBeChecked();
  await expect(step(page, 2)).not.toContainText("No texts today.");

  // A lone minus sign is no number, so its error line appears as soon as the press on the option
  // takes the focus. The delay keeps the button down for 300 ms, which gives the line time to push
  // the option away before the release.
  await number.fill("-");
  await option("PASS").click({ position: upper, delay: 300 });
  await expect(option("PASS")).toBeChecked();

  // No release follows when a text is dragged.
  await text.selectText();
  // If the app kept waiting for the end of that press, it might hold back what is typed
  // afterwards. "Damp" has to arrive all the same.
  await text.dragTo(step(page, 5));
  await text.fill("Damp");
  await page.keyboard.press("Tab");
  // Before the first save there is no last element; the optional access then gives undefined, and
  // the poll goes on.
  await expect
    .poll(async () => (await getSent(service, "FillWorkOrderFormValue")).at(-1)?.input.value)
    .toBe("Damp");
});

test("a tap doesn't answer the step that has just been pushed under the finger, unless by the person's own answer", async ({
  page,
  service,
}) => {
  // The clock has to be replaced before the page sets its timers. It keeps running until stopTime;
  // from then on the page's time moves only by runFor, and the moments between a shift and a tap
  // can be set exactly.
  await page.clock.install();
  const workOrderId = await openProcedure(page, service, 10);
  const item = (number: number, name: string) => step(page, number).getByRole("checkbox", { name });
  // Waits until the steps are drawn while time still runs, since loading may itself depend on
  // timers.
  await expect(item(5, "Left")).toBeVisible();
  await stopTime(page);
  // Moves the stopped time on by 20 ms per try until the step shows the given words, which means
  // that it has grown and pushed down what is below. The short timeout ends a try quickly, so that
  // the next one can move the time again.
  async function seeGrown(number: number, words: string) {
    await expect(async () => {
      await page.clock.runFor(20);
      await expect(step(page, number)).toContainText(words, { timeout: 100 });
    }).toPass();
    // The app hears of the new height with the next frame, and reads it by a timer.
    await page.evaluate(
      () => new Promise((resolve) => void new ResizeObserver(resolve).observe(document.body)),
    );
    // Time stands still, so the app's timer for the new height fires only through this. Without it
    // the next tap would come before the app knows that anything has moved.
    await page.clock.runFor(20);
  }

  // A colleague's FAIL adds the prompt for a picture to step 4 and pushes step 5 down. The tap
  // that follows at once was aimed at what was there before, so it must not tick "Left". After 400
  // ms the person has had time to look, and the tap on "Right" counts.
  await fillRow(service, workOrderId, "Step 4", 'value: "FAIL"');
  await seeGrown(4, "You can upload a picture");
  await item(5, "Left").tap();
  await page.clock.runFor(400);
  // Far enough from the first one not to make a double tap of both.
  await item(5, "Right").tap({ position: { x: 20, y: 20 } });
  await expect(item(5, "Right")).toBeChecked();
  await expect(item(5, "Left")).not.toBeChecked();

  // What the person's own answer moves has moved before they aim.
  await step(page, 9).getByRole("radio", { name: "PASS" }).tap();
  await seeGrown(9, "Add note");
  // The tap on "Left" in step 5 didn't count and so sent nothing; the save found here is the one
  // of step 10.
  const saved = nextFill(page, "Left");
  await item(10, "Left").tap();
  await expect(item(10, "Left")).toBeChecked();
  // Lets timers that are due within 20 ms run, as a save that waits for one would otherwise not go
  // out while time is stopped.
  await page.clock.runFor(20);
  await saved;
  // The refusal comes later than the answer it belongs to. The line it adds to step 9 moves step
  // 10 at a moment the person can't foresee, so this shift is treated like a colleague's although
  // the answer was their own.
  await refuse(service, "FillWorkOrderFormValue", "No grades today.");
  await step(page, 9).getByRole("radio", { name: "FLAG" }).tap();
  await seeGrown(9, "No grades today.");
  await item(10, "Right").tap({ position: { x: 20, y: 20 } });
  // The time moves on before the check, so that a tick that came late would be seen as well.
  await page.clock.runFor(400);
  await expect(item(10, "Right")).not.toBeChecked();
});

test("a tap that doesn't count, as a colleague's answer has just moved the step, ends the typing above it", async ({
  page,
  service,
}) => {
  // The inspection stands above both numbers, so that a line added to it moves the two fields.
  const rows = [
    { type: "RADIO_STANDARD_TEST", label: "Panel" },
    { type: "NUMBER", label: "Hours 1" },
    { type: "NUMBER", label: "Hours 2" },
  ];
  const id = await makeWorkOrder(service, "Dryer round", service.people.member, rows);
  // The address leads straight to the work order, so no list has to be searched.
  await signIn(page, service, service.people.member, {}, `/?type=WORK_ORDER&workOrderId=${id}`);
  await press(page, /^Start Procedure/);
  await field(getTop(page), "Hours 1").tap();
  await page.keyboard.type("12480");
  // PASS brings "Add note" into the panel's row, which pushes both fields down. The test waits for
  // it, so that the tap comes just after the shift.
  await fillRow(service, id, "Panel", 'value: "PASS"');
  await group(getTop(page), "Panel").getByText("Add note").waitFor();
  await field(getTop(page), "Hours 2").tap();
  await page.keyboard.type("977");
  // The tap on the second field is dropped, but it still has to take the keyboard away from the
  // first. If it didn't, the digits typed next would be added there, and the field would read
  // 12480977.
  await expect(field(getTop(page), "Hours 1")).toHaveValue("12480");
});

test("steps that are answered in haste all count", async ({ page, service }) => {
  // All are in sight: one that had to be scrolled to would have moved under the finger.
  await page.setViewportSize({ width: 412, height: 1100 });
  await page.clock.install();
  await openProcedure(page, service, 10);
  const pass = step(page, 4).getByRole("radio", { name: "PASS" });
  await expect(pass).toBeVisible();
  await stopTime(page);
  // PASS makes step 4 taller, but by the person's own doing; the shift it causes must not cost
  // them the next taps.
  await pass.tap();
  // Densely packed pixels: a row that is pushed down may be one higher there.
  await page.addStyleTag({ content: '[role=group][aria-label="Step 3"] { margin-bottom: 1px }' });
  // Step 5 comes right below the answered one, step 10 further down. Only 100 ms pass before each
  // tap, which is far less than the 400 ms that are granted after a colleague's change.
  for (const number of [5, 10]) {
    await page.clock.runFor(100);
    const item = step(page, number).getByRole("checkbox", { name: "Left" });
    await item.tap();
    await expect(item).toBeChecked();
  }
});

test("the steps below a failed one move when a file is picked for it, not when it has arrived", async ({
  page,
  service,
}) => {
  await openProcedure(page, service, 5);
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  const prompt = step(page, 4).getByText("You can upload a picture");
  await expect(prompt).toBeVisible();
  // Returns while the request with the file is still held, so the prompt has to go away before
  // anything has arrived. If it went only with the answer, the steps below would move at a moment
  // nobody expects.
  const request = await holdRequest(page, "crack.txt", () => attach(page, 4, "crack.txt"));
  await expect(prompt).toBeHidden();
  await request.continue();
});

test("the last answer of a row counts, also where an earlier one is late", async ({ page, service }) => {
  const workOrderId = await openProcedure(page, service, 5);
  // Only the first answer is slowed down, by a second. If the app sent both without regard to
  // their order, FLAG would be stored first and PASS would then replace it.
  await page.route("**/graphql", async (route) => {
    if (route.request().postData()?.includes('"PASS"')) await page.waitForTimeout(1000);
    await route.continue();
  });
  // Both responses have to be in before the service is asked, or the late PASS could still change
  // the result after the check.
  const answered = Promise.all([nextFill(page, '"PASS"'), nextFill(page, '"FLAG"')]);
  for (const name of ["PASS", "FLAG"]) await step(page, 4).getByRole("radio", { name }).click();
  await answered;
  const { workOrder } = await ask(service, `{ workOrder(id: ${workOrderId}) { form { rows { value } } } }`);
  expect(workOrder.form.rows[3].value).toBe("FLAG");
});

test("what is typed is saved when the screen is left, and a failure is still told", async ({
  page,
  service,
}) => {
  await openProcedure(page, service, 5);
  await step(page, 3).getByRole("textbox").fill("42");
  // Set up before the screen is left, so that the save that leaving causes is the one that is
  // refused. Nothing has been sent until then, as the field still has the focus.
  await refuse(service, "FillWorkOrderFormValue", "Too late.");
  const sent = nextFill(page, '"42"');
  await page.goBack();
  await sent;
  await see(page, "Start Procedure");
  // The row is no longer in sight, so the message itself has to say which step it is about.
  await expect(getAlert(page)).toContainText("Error updating “Step 3”: Too late.");
  await answer(page, "OK");
});

// The comma marks the decimals here and the point groups the thousands, the opposite of what the
// service stores.
test.describe("where people write 1.234,5", () => {
  test.use({ locale: "de-DE" });

  test("a step stores the number that is typed, and shows a colleague's as it is written there", async ({
    page,
    service,
  }) => {
    const workOrderId = await openProcedure(page, service, 10);
    const { workOrder } = await ask(service, `{ workOrder(id: ${workOrderId}) { form { rows { id } } } }`);
    const rowId = workOrder.form.rows[2].id;
    // The service takes a decimal point whatever the person's language: its "12.345" has to appear
    // as "12,345" here. Shown as it is stored, it would read as more than twelve thousand.
    await ask(
      service,
      `mutation { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "12.345" }) { success } }`,
    );
    const stored = step(page, 3).getByRole("textbox");
    await expect(stored).toHaveValue("12,345");
    // The focus goes back to this field whenever typing in step 8 has to end. That is why it must
    // not send anything itself as long as nobody changes it.
    await stored.focus();

    const typed = step(page, 8).getByRole("textbox");
    // The second one may be a keyboard's 2,125 as well as 2125.
    for (const fault of ["86..5", "2.125"]) {
      await typed.fill(fault);
      await stored.focus();
      await expect(step(page, 8)).toContainText("Value must be a number.");
    }
    // From "1.300,5" the grouping point is dropped and the comma turned into a point, which gives
    // "1300.5".
    const saved = nextFill(page, "1300.5");
    await typed.fill("1.300,5");
    await stored.focus();
    await saved;
    const sent = await getSent(service, "FillWorkOrderFormValue");
    // A list with one value shows two things: neither of the two faulty inputs was sent, and
    // passing through the untouched field saved nothing.
    expect(sent.map(({ input }) => input.value)).toEqual(["1300.5"]);

    await stored.fill("12,5");
    // The colleague's value has to reach the app before the field is left. Otherwise the app
    // couldn't know of it when it decides whether to ask. Its "1.234" is shown as "1,234", like
    // any other number here.
    const seen = getAnswer(page, "WorkOrderDetails");
    await fillRow(service, workOrderId, "Step 3", 'value: "1.234"');
    await seen;
    await stored.blur();
    await closeAlert(page, "1,234");
  });
});

test("a colleague's date stays where the calendar is only looked at, and can be cleared", async ({
  page,
  service,
}) => {
  const { me } = await ask(service, "{ me { id } }");
  const { createWorkOrder } = await ask(
    service,
    `mutation { createWorkOrder(input: {
      organizationId: 1
      workOrder: { title: "Check the crane", assigneeIds: [${me.id}] }
      workOrderForm: { title: "Check", rows: [{ type: DATE, label: "Checked on" }] }
    }) { workOrder { form { rows { id } } } } }`,
  );
  const rowId = createWorkOrder.workOrder.form.rows[0].id;
  await signInToTab(page, service, /Work Orders/);
  await openTitled(page, "Check the crane");
  const date = getRow(page, /^Checked on/);
  await date.click();
  // Arrives while the calendar is open. "Done" without a choice must not write back the empty date
  // with which the sheet was opened.
  await ask(
    service,
    `mutation { fillWorkOrderFormRow(rowId: ${rowId}, input: { value: "2026-03-05" }) { success } }`,
  );
  await getInSheet(page, "Done").click();
  await expect(date).toHaveAccessibleName(/2026/);
  // Set up before the sheet is opened again, and looks for an emptied value, so a save of some
  // other date wouldn't pass.
  const cleared = nextFill(page, '"value":""');
  await date.click();
  // The calendar has to start from the colleague's date now, not from the state in which it was
  // first opened.
  await expect(getInSheet(page, /March 5th/)).toHaveAttribute("aria-pressed", "true");
  await getInSheet(page, "Clear").click();
  await cleared;
  // The single save is the clearing. "Done" after merely looking has sent nothing, and the
  // colleague's own answer doesn't count, as it went by a different mutation.
  expect(await getSent(service, "FillWorkOrderFormValue")).toHaveLength(1);
});

test("the moment at which something happened is recorded to the minute", async ({ page, service }) => {
  const rows = [{ type: "DATE", label: "Stopped at", isDateAndTime: true }];
  const id = await makeWorkOrder(service, "Log the outage", service.people.admin, rows);
  await signInToTab(page, service, /Work Orders/);
  await openTitled(page, "Log the outage");
  // The pattern takes the 15th of whichever month the calendar shows, so the test doesn't depend
  // on the day it runs.
  await press(page, /^Stopped at/, / 15th, /, "Set Time");
  await page.getByLabel("Time", { exact: true }).fill("08:03");
  await press(page, "Done");
  // Compares the minutes and seconds and leaves the hour open, since a stored time may be in
  // another zone than the one it was typed in.
  await expect
    .poll(async () => (await getArrived(service, id)).rows)
    .toEqual({
      "Stopped at": [expect.stringMatching(/:03:00/)],
    });
});

test("a number that can't be read waits in its field until it is corrected, wherever the person goes", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 100);
  const number = step(page, 3).getByRole("textbox");
  // Both belong together: the text as it was typed, and the reason why it isn't saved. It is
  // checked after scrolling, after leaving the procedure and after a reload.
  const expectFault = async () => {
    await expect(number).toHaveValue("1.2.3");
    await expect(step(page, 3)).toContainText("Value must be a number.");
  };
  await number.fill("1.2.3");
  await step(page, 8).getByRole("textbox").click();
  // With a hundred steps this takes step 3 far out of sight, where its row need not stay drawn.
  // The typed text must not depend on that.
  await page.mouse.wheel(0, 30_000);
  await expect(step(page, 100)).toBeInViewport();
  await page.mouse.wheel(0, -30_000);
  await expectFault();
  await goBack(page);
  await radio(page, "Done").click();
  // The work order can't be finished while the number waits, and the person is told which step
  // holds them up.
  await closeAlert(page, "Error updating “Step 3”: Value must be a number.");
  await getRow(page, /^(Start|View) Procedure/)
    .first()
    .click();
  await expectFault();
  // Nothing in the page's memory survives this, so the text and its fault have to come from what
  // the app has stored.
  await page.reload();
  await openFromList(page, 100);
  await expectFault();

  const saved = nextFill(page, '"12.3"');
  await number.fill("12.3");
  await step(page, 8).getByRole("textbox").click();
  await saved;
  await expect(step(page, 3)).not.toContainText("Value must be a number.");
  // The unreadable text has never reached the service, neither by leaving the screen nor by the
  // reload.
  expect(await getAnswers(service, workOrderId)).toEqual(["12.3"]);
});

test("blanks are no answer", async ({ page, service }) => {
  const workOrderId = await openProcedure(page, service, 5);
  // Gives the step an answer first, so that the blanks have something to remove.
  await fillRow(service, workOrderId, "Step 2", 'value: "Dry"');
  // Two blanks have to go out as an empty value. Sent as they are, they would count as an answer
  // and the step as done.
  const saved = nextFill(page, '"value":""');
  await step(page, 2).getByRole("textbox").fill("  ");
  await step(page, 3).getByRole("textbox").click();
  await saved;
  expect(await getAnswers(service, workOrderId)).toEqual([]);
});

test("whoever fills in a procedure keeps what they type and have chosen while its author changes it", async ({
  page,
  service,
}) => {
  // One row for each way of answering: typing, choosing one, and ticking several.
  const rows = [
    { type: "TEXT", label: "Remarks" },
    { type: "RADIO", label: "Hose", choices: [{ label: "Good" }, { label: "Worn" }] },
    { type: "CHECKLIST", label: "Replaced", choices: [{ label: "Oil" }, { label: "Belt" }] },
  ];
  // The work order is made from a template here, because the first change comes to it through that
  // template.
  const { createFormTemplate } = await ask(
    service,
    `mutation ($input: CreateFormTemplateInput!) { createFormTemplate(input: $input) { form { id } } }`,
    { input: { form: { title: "Hall round", rows } } },
  );
  const templateId: number = createFormTemplate.form.id;
  const { me } = await ask(service, "{ me { id } }");
  const { createWorkOrder } = await ask(
    service,
    `mutation ($input: CreateWorkOrderInput!) {
      createWorkOrder(input: $input) { workOrder { id form { id } } }
    }`,
    {
      input: {
        workOrder: { title: "Round of the hall", assigneeIds: [me.id] },
        workOrderForm: { formTemplateId: templateId },
      },
    },
  );
  const { id, form } = createWorkOrder.workOrder;
  await signInToTab(page, service, /Work Orders/);
  await openTitled(page, "Round of the hall");

  const remarks = group(getTop(page), "Remarks").getByRole("textbox");
  await remarks.fill("Dry");
  // Fields of one mutation run one after the other: the new row is in the template before open
  // work orders are brought up to date with it.
  await ask(
    service,
    `mutation ($id: Int!) {
      upsertFormTemplateRow(templateId: $id, input: { row: { type: CHECK, label: "Lights" } }) { success }
      updateOpenWorkOrderTemplate(input: { templateId: $id }) { updatedCount }
    }`,
    { id: templateId },
  );
  // Seeing the new row proves that the changed form has reached the page while "Dry" is still
  // being typed. The choices that follow are made on that new form.
  await expect(group(getTop(page), "Lights")).toBeVisible();
  await radio(page, "Worn").click();
  await checkbox(page, "Belt").click();
  // "Dry" was never left by hand; the press on "Worn" ended the typing. A checklist stores its
  // ticks as a JSON list in one string, hence '["Belt"]'.
  await expect.poll(() => getAnswers(service, id)).toEqual(["Dry", "Worn", '["Belt"]']);

  // The ids are asked for after the template's change, so that they are those of the form as it
  // stands now.
  const { workOrder } = await ask(service, `{ workOrder(id: ${id}) { form { rows { id } } } }`);
  // Places 1 and 2 are the hose and the checklist. Each gets a single new choice in place of its
  // old ones, so "Worn" and "Belt" are no longer on offer though they are answered.
  for (const [place, label] of [
    [1, "Leaky"],
    [2, "Chain"],
  ] as const)
    await ask(
      service,
      `mutation ($formId: Int!, $row: FormRowInput!) {
        upsertWorkOrderFormRow(formId: $formId, input: { row: $row }) { success }
      }`,
      { formId: form.id, row: { id: workOrder.form.rows[place].id, choices: [{ label }] } },
    );
  // The new choice shows that the change has arrived. Only then does it mean something that the
  // old answers are still there and ticked.
  await expect(checkbox(page, "Chain")).not.toBeChecked();
  await expect(checkbox(page, "Belt")).toBeChecked();
  await expect(radio(page, "Worn")).toBeChecked();
  await radio(page, "Leaky").click();
  // An option that is no longer offered stays only as long as it is the answer; once another one
  // is chosen, it goes.
  await expect(radio(page, "Worn")).toHaveCount(0);
});

test('the keyboard\'s "next" leads from a number to the row that follows', async ({ page, service }) => {
  await openProcedure(page, service, 5);
  // Enter has to save as well as move on, so both are checked.
  const saved = nextFill(page, '"42"');
  await step(page, 3).getByRole("textbox").fill("42");
  await step(page, 3).getByRole("textbox").press("Enter");
  await saved;
  // Step 4 is an inspection and has no text field open that could take the keyboard. The thicker
  // border is how the row shows that it is the current one.
  await expect(step(page, 4)).toHaveCSS("border-top-width", "2px");
});

test("a half-typed text is saved when the app goes to the background", async ({ page, service }) => {
  await openProcedure(page, service, 5);
  await step(page, 2).getByRole("textbox").fill("Half a sentence");
  // The app doesn't come back in this test, so the text must go out on leaving and can't wait for
  // a return.
  const sent = nextFill(page, '"Half a sentence"');
  await leaveApp(page, { comesBack: false });
  await sent;
});

test("what was typed while a colleague completed the work order is not taken for saved", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  await step(page, 2).getByRole("textbox").fill("Half a sentence");
  await setStatus(service, workOrderId, "DONE");
  // "Next" belongs to open work. That it is gone tells that the app has heard of the completion,
  // before the typing ends.
  await expect(getRow(page, "Next")).toBeHidden();
  // With its answer, the app sends the text in another way.
  await service.control("fail", { name: "WorkOrderDetails", how: "hang", times: 9 });
  // A press on another row ends the typing. The app's reloads hang, so the text can't be
  // confirmed, and the step must say so instead of naming somebody who filled it in.
  await step(page, 1).click();
  await expect(step(page, 2)).toContainText("Error while updating");
  // Lets the hanging answers through. From them the app learns that the text is stored, and the
  // error gives way to the name.
  await service.control("release");
  await expect(step(page, 2)).toContainText("Filled by");
});

test("a finished checklist names nobody whose only tick was taken back", async ({ page, service }) => {
  const workOrderId = await openProcedure(page, service, 5);
  // Leaves a checklist that somebody has touched but that has no tick any more.
  for (const operation of ["ADD", "REMOVE"])
    await fillRow(service, workOrderId, "Step 5", `checklistOperation: ${operation}, value: "Left"`);
  // For comparison: once step 2 shows who filled it in, names are being drawn, and their absence
  // from step 5 is no matter of waiting.
  await fillRow(service, workOrderId, "Step 2", 'value: "Dry"');
  await setStatus(service, workOrderId, "DONE");
  await expect(step(page, 2)).toContainText("Filled by");
  await expect(step(page, 5)).not.toContainText("Filled by");
});

test("what arrives after a colleague has completed the work order isn't told as a failure", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  await step(page, 2).getByRole("textbox").fill("Half a sentence");
  await setStatus(service, workOrderId, "DONE");
  await expect(getRow(page, "Next")).toBeHidden();
  await goBack(page);
  // The text goes out although the work order is finished already, and has to be stored
  // nevertheless.
  await expect.poll(() => getAnswers(service, workOrderId)).toContain("Half a sentence");
  // The timeout of 1 ms asks whether there is an alert right now. With the usual one, the check
  // would wait for an alert to disappear and pass in the end.
  await expect(getAlert(page)).toBeHidden({ timeout: 1 });
});

test("a file that was removed while it was being added doesn't come back", async ({ page, service }) => {
  const workOrderId = await openProcedure(page, service, 5);
  const answered = nextFill(page, '"FAIL"');
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await answered;
  // Holds back the answer to the next save, so that the file is on its way while it is removed.
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  // Listens for the request, not the response, which doesn't come before the release. Awaiting it
  // makes sure that the addition has left before "Remove" is pressed.
  const addition = page.waitForRequest((sent) => !!sent.postData()?.includes('"ADD"'));
  await attach(page, 4, "wrong.txt");
  await addition;
  await step(page, 4).getByRole("button", { name: "Remove wrong.txt" }).click();
  await answer(page, "Remove");
  // The removal has to follow the addition. If the app only took the file off the screen, the
  // addition would still be stored and the file would come back.
  const removal = nextFill(page, '"REMOVE"');
  await service.control("release");
  await removal;
  await expect(step(page, 4).getByText("wrong.txt")).toBeHidden();

  // Here it is stored while the person is asked.
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  // The second round turns the order around: the question is opened while the file is on its way,
  // and answered when it is stored. What the app knew when it asked is out of date by then.
  await attach(page, 4, "late.txt");
  await step(page, 4).getByRole("button", { name: "Remove late.txt" }).click();
  await releaseAnswer(page, service, "FillWorkOrderFormValue");
  await expect.poll(() => getAnswers(service, workOrderId)).toContain("late.txt");
  await answer(page, "Remove");
  await expect.poll(() => getAnswers(service, workOrderId)).not.toContain("late.txt");
});

test("a file that couldn't be added waits in its row, also where the person has left and come back", async ({
  page,
  service,
}) => {
  await openProcedure(page, service, 5);
  const answered = nextFill(page, '"FAIL"');
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await answered;
  // The request with the file is held, and the screen is left and opened again in the meantime.
  // The new screen has to know of a file that an earlier one has sent.
  const sent = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    attach(page, 4, "crack.txt"),
  );
  await goBack(page);
  await getRow(page, "View Procedure").first().click();
  await expect(step(page, 4).getByText("crack.txt")).toBeVisible();
  // The loss is reported when the screen that started the request is long gone; the error and the
  // way to try again have to appear in the present one.
  await loseRequest(page, sent);
  const again = nextFill(page, "crack.txt");
  await step(page, 4).getByText("Tap to try updating again.").click();
  await answer(page, "Try Again");
  await again;
  // The file that waited and the one that arrived are the same, so one entry remains.
  await expect(step(page, 4).getByText("crack.txt")).toHaveCount(1);
});

test("what the end of the app cut off in a procedure is sent at the next start", async ({
  page,
  service,
}) => {
  const id = await openProcedure(page, service, 5);
  const answered = nextFill(page, '"FAIL"');
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await answered;
  await attach(page, 4, "wrong.txt");
  await expect(step(page, 4).getByRole("button", { name: "Remove wrong.txt" })).toBeVisible();
  await expect.poll(() => getAnswers(service, id)).toContain("wrong.txt");
  // Cuts off the saves alone. Other requests pass, so the app can still load and show the work
  // order.
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes("FillWorkOrderFormValue") ? route.abort() : route.fallback(),
  );
  await step(page, 2).getByRole("textbox").fill("Worn on both sides");
  await step(page, 5).getByRole("checkbox", { name: "Left" }).click();
  await step(page, 4).getByRole("button", { name: "Remove wrong.txt" }).click();
  await answer(page, "Remove");
  await attach(page, 4, "crack.txt");
  const failed = getTop(page).getByText("Tap to try updating again.");
  // Three rows, not four changes: the removed file and the added one both belong to step 4.
  await expect(failed).toHaveCount(3);

  // The saves have to be let through before the reload, since the new start sends the kept changes
  // without being asked.
  await page.unrouteAll();
  await page.reload();
  // In the order of the steps: the text of 2, the answer and the file of 4, the tick of 5. That
  // wrong.txt is missing shows that its removal was kept and sent too.
  await expect
    .poll(() => getAnswers(service, id))
    .toEqual(["Worn on both sides", "FAIL", "crack.txt", '["Left"]']);
  await openFromList(page, 5);
  await expect(step(page, 4).getByText("crack.txt")).toHaveCount(1);
  await expect(failed).toHaveCount(0);
});

test("half a number becomes a comment when a colleague finishes the work: it would pass for a reading", async ({
  page,
  service,
}) => {
  const id = await openProcedure(page, service, 5);
  const number = step(page, 3).getByRole("textbox");
  // A first reading that is stored properly, so that there is something a half-typed one could
  // replace.
  await number.fill("26");
  const saved = nextFill(page, '"26"');
  await number.blur();
  await saved;
  // The field still has the focus: "2" may be the beginning of a longer number. It is readable, so
  // nothing but the unfinished typing tells it from a real reading.
  await number.fill("2");
  await setStatus(service, id, "DONE");
  await expect(getRow(page, "Next")).toBeHidden();
  await goBack(page);
  await closeAlert(page, "added to the comments");
  await expect.poll(async () => (await getArrived(service, id)).comments).toEqual([asComment("Step 3", "2")]);
  // The reading stays 26, and the "2" is found among the comments, where nobody takes it for a
  // measurement.
  expect(await getAnswers(service, id)).toEqual(["26"]);
});

test("a number whose field was closed for a while without a connection isn't taken for saved, and can be sent", async ({
  page,
  service,
}) => {
  const id = await openProcedure(page, service, 5);
  // The field isn't left here. The number is still being typed when the work is finished, and the
  // press on step 1 further down ends the typing with no connection.
  await step(page, 3).getByRole("textbox").fill("26");
  await setStatus(service, id, "DONE");
  await expect(getRow(page, "Next")).toBeHidden();
  await page.route(/graphql/, (route) => route.abort());
  await step(page, 1).click();
  await expect(step(page, 3)).toContainText("Not saved yet");
  await setStatus(service, id, "OPEN");
  await page.unrouteAll();
  // Requests that are cut off by a route don't change the browser's own idea of being online, so
  // the event has to be sent by hand.
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await expect(getRow(page, "Next")).toBeVisible();
  await step(page, 3).getByText("Tap to try updating again.").click();
  await answer(page, "Try Again");
  // The work order is open again, so the number goes into its step and no comment is made of it.
  await expect
    .poll(() => getArrived(service, id))
    .toMatchObject({ rows: { "Step 3": ["26"] }, comments: [] });
});

test("a number that was being corrected when the app ended waits in its field, or becomes a comment on finished work", async ({
  page,
  service,
}) => {
  const id = await openProcedure(page, service, 10);
  // Ends the app in the middle of typing. The reload has to wait until the typed text is stored,
  // or there would be nothing to find at the next start.
  const breakOff = async () => {
    // Looks for 17 or 18 as the value of what is typed. The \W+ passes over quotes, colons and
    // escapes, and the last \W makes sure that the number ends there, so "1.7." doesn't match.
    await expect.poll(() => getStored(page)).toMatch(/typed\W+value\W+1[78]\W/);
    await page.unrouteAll();
    await page.reload();
  };
  const number = step(page, 3).getByRole("textbox");
  await number.fill("1.7.");
  await number.blur();
  await expect(step(page, 3)).toContainText("Value must be a number.");
  // A correction that isn't finished: the field keeps the focus when the app ends. It must come
  // back as unsaved and wait for the person, not be sent as if they were done.
  await number.fill("17");
  await breakOff();
  await closeAlert(page, "may not have arrived");
  await openFromList(page, 10);
  await expect(number).toHaveValue("17");
  await expect(step(page, 3)).toContainText("Not saved yet");
  const saved = nextFill(page, '"17"');
  await step(page, 3).getByText("Tap to try updating again.").click();
  await answer(page, "Try Again");
  await saved;

  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes("FillWorkOrderFormValue") ? route.abort() : route.fallback(),
  );
  // This text is complete, unlike the number below. It fails for lack of a connection and is sent
  // at the next start, even though the work is finished then.
  await step(page, 2).getByRole("textbox").fill("Worn");
  await number.fill("-17");
  await number.blur();
  // Now three values compete for step 3: 17 is stored, -17 has failed, and 18 will be in the
  // middle of being typed when the app ends.
  await expect(step(page, 3)).toContainText("Tap to try updating again.");
  await number.fill("18");
  await setStatus(service, id, "DONE");
  await breakOff();
  await closeAlert(page, "may not have arrived");
  await closeAlert(page, "added to the comments");
  // Only the last one typed becomes a comment. The failed -17 was replaced by it and turns up
  // nowhere, while the stored 17 stays the answer.
  await expect
    .poll(async () => (await getArrived(service, id)).comments)
    .toEqual([asComment("Step 3", "18")]);
  await expect.poll(() => getAnswers(service, id)).toEqual(["Worn", "17"]);
});

test("an answer that has arrived doesn't pass for failed, and gives way to a colleague's later one", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  // The service stores the answer, but the page never hears of it. To the page this looks the same
  // as a request that never arrived.
  await loseAnswer(page, "FillWorkOrderFormValue");
  const failure = page.waitForEvent("requestfailed", (request) => !!request.postData()?.includes('"FLAG"'));
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await failure;
  // The app has to find out from the service that FLAG is there, and mustn't offer to send it
  // again.
  await expect(step(page, 4)).not.toContainText("Tap to try updating again.");
  await expect(step(page, 4).getByRole("radio", { name: "FLAG" })).toBeChecked();
  // Nothing of the person's own is waiting any more, so the colleague's answer is simply shown. If
  // FLAG still passed for unsaved, it would cover PASS.
  await fillRow(service, workOrderId, "Step 4", 'value: "PASS"');
  await expect(step(page, 4).getByRole("radio", { name: "PASS" })).toBeChecked();
  await expect(text(page, "Error updating")).toBeHidden();
});

test("a banner names the answer that is still unsaved, and why, until it has arrived; a refused status stays told", async ({
  page,
  service,
}) => {
  await openProcedure(page, service, 5);
  // The route stays in place and asks this flag for each request, so the connection can come back
  // without touching the route.
  let isBroken = true;
  await page.route(/graphql/, (route) =>
    isBroken && route.request().postData()?.includes("FillWorkOrderFormValue")
      ? route.abort()
      : route.fallback(),
  );
  const reconnect = async () => {
    isBroken = false;
    // Tells the app that it may send again; lifting the block alone gives it no sign.
    await page.evaluate(() => dispatchEvent(new Event("online")));
  };
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await see(page, "Error updating “Step 4”");
  await step(page, 5).getByRole("checkbox", { name: "Left" }).click();
  await see(page, "Error updating “Step 5”");
  // Closes the banner about step 5. It must not return on the other screen while nothing new has
  // happened.
  await press(page, "Close");
  await goBack(page);
  await see(page, "0 Steps Completed");
  await expect(text(page, "Error updating")).toBeHidden();
  await getRow(page, "Start Procedure").first().click();
  // Without a message of its own, the refusal says "Not today.". It meets the first save after the
  // connection is back, which is that of step 4; the one of step 5 gets through.
  await refuse(service, "FillWorkOrderFormValue");
  await reconnect();
  await see(page, "Error updating “Step 4”: Not today.");
  await expect(text(page, "Error updating “Step 5”")).toBeHidden();

  // The new answer is still on its way when the screen is left, so its failure has to be told on
  // the other one.
  const request = await holdRequest(page, "FillWorkOrderFormValue", () =>
    step(page, 4).getByRole("radio", { name: "FLAG" }).click(),
  );
  await goBack(page);
  await see(page, /Steps? Completed/);
  await request.abort();
  await page.unrouteAll();
  // A banner with the screen's name would come back without it after the next try, though the person had closed it.
  await closeAlert(page, /#\d+: Error updating “Step 4”: Couldn't connect\./);
  await see(page, "Error updating “Step 4”: Couldn't connect.");
  // A status that was refused isn't sent again by itself, so its message has nothing to wait for.
  // It has to stay beside the answer's banner and outlive it.
  await refuse(service, "ChangeWorkOrderStatus", "No status today.");
  await text(getTop(page), "On Hold").click();
  await see(page, "No status today.");
  await see(page, "Error updating “Step 4”: Couldn't connect.");
  await reconnect();
  // Steps 4 and 5 have both arrived. With that the answer's banner is gone, which must not take
  // the message about the status along.
  await see(page, "2 Steps Completed");
  await expect(text(page, "Error updating")).toBeHidden();
  await see(page, "No status today.");
});

test("an answer that is sent again doesn't replace what a colleague has answered since", async ({
  page,
  service,
}) => {
  // They would tell of the colleague's answer.
  await holdSubscriptions(page);
  const workOrderId = await openProcedure(page, service, 5);
  const failed = getTop(page).getByText("Tap to try updating again.");
  // The first save hangs, so the second answer has to wait behind it in the app.
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  const first = page.waitForRequest((sent) => !!sent.postData()?.includes('"FAIL"'));
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await first;
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  // Releasing the first save is what lets the second one go, and that one is caught by the page's
  // route.
  const second = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    service.control("release"),
  );
  // Carries the request out without giving its response to the page: FLAG is stored. The
  // colleague's PASS then replaces it, and only after that does the page hear that its request
  // failed. Sent again blindly, FLAG would wipe out the later answer.
  await second.fetch();
  await fillRow(service, workOrderId, "Step 4", 'value: "PASS"');
  await second.abort();
  await expect(failed).toBeVisible();
  // The app sends it again by itself.
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await expect(step(page, 4)).toContainText("An answer was changed meanwhile.");
  // The second try was stopped: PASS is still there, and the person's own FLAG is kept aside.
  expect(await getAnswers(service, workOrderId)).toEqual(["PASS"]);
  // Only "Drop the changes" gives the answer up.
  await failed.click();
  // The question has to name the colleague's answer, as nobody can decide without seeing what
  // would be replaced.
  await expect(getAlert(page)).toContainText(/Yours would replace it.*PASS/s);
  await answer(page, "Cancel");
  await expect(step(page, 4).getByRole("radio", { name: "FLAG" })).toBeChecked();
  await failed.click();
  await answer(page, "Drop the changes");
  await expect(failed).toBeHidden();
  await expect(step(page, 4).getByRole("radio", { name: "PASS" })).toBeChecked();

  await fillRow(service, workOrderId, "Step 2", 'value: "Wet"');
  // The app hears nothing of "Wet", since its subscriptions are held. It has to find out when it
  // saves, and show the colleague's text before replacing it.
  await step(page, 2).getByRole("textbox").fill("Dry");
  await step(page, 2).getByRole("textbox").blur();
  await closeAlert(page, "Wet");
  // Whoever takes theirs back leaves the colleague's.
  await step(page, 2).getByRole("textbox").clear();
  await step(page, 2).getByRole("textbox").blur();
  // The emptied field isn't sent as a removal: it gives up the person's own text and shows the one
  // that is stored.
  await expect(step(page, 2).getByRole("textbox")).toHaveValue("Wet");
  expect(await getAnswers(service, workOrderId)).toEqual(["Wet", "PASS"]);
});

test('"Try Again" leaves alone what has arrived while the question was open, and what a colleague answered then', async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  const sent = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    step(page, 4).getByRole("radio", { name: "FAIL" }).click(),
  );
  await sent.abort();
  // Opens the question and leaves it open. All that follows up to "Try Again" happens behind it.
  await step(page, 4).getByText("Tap to try updating again.").click();
  await page.unrouteAll();
  // The app sends the failed answer by itself now, so when the person confirms, there is nothing
  // left to send.
  await page.evaluate(() => dispatchEvent(new Event("online")));
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["FAIL"]);
  const seen = getAnswer(page, "WorkOrderDetails");
  await fillRow(service, workOrderId, "Step 4", 'value: "PASS"');
  // The app must have heard of PASS before the question is answered; otherwise the test would only
  // show that it didn't know.
  await seen;
  await answer(page, "Try Again");
  await expect(step(page, 4).getByRole("radio", { name: "PASS" })).toBeChecked();
  // A save in another step, made after "Try Again". Once it is through, a mistaken second FAIL
  // would have had its chance to be sent, so the check below means something.
  const next = nextFill(page, '"Left"');
  await step(page, 5).getByRole("checkbox", { name: "Left" }).click();
  await next;
  expect(await getAnswers(service, workOrderId)).toContain("PASS");
});

test("what a colleague has answered while somebody typed is shown before it is replaced", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  // Types without leaving the field, lets the colleague answer the same step, and waits until the
  // app has loaded that. The two answers thus meet when the typing ends. The last argument chooses
  // what the colleague fills in, the value or the notes.
  const typeOver = async (number: number, own: string, theirs: string, name = "value") => {
    await step(page, number).getByRole("textbox").fill(own);
    const seen = getAnswer(page, "WorkOrderDetails");
    await fillRow(service, workOrderId, `Step ${number}`, `${name}: "${theirs}"`);
    await seen;
  };
  // "17a" can't be read, so leaving the field sends nothing. The corrected 17 still started before
  // the colleague's 18 was known, and the person has to be shown it.
  await typeOver(3, "17a", "18");
  await step(page, 3).getByRole("textbox").blur();
  await step(page, 3).getByRole("textbox").fill("17");
  await step(page, 3).getByRole("textbox").blur();
  await closeAlert(page, /changed meanwhile.*18/s);
  expect(await getAnswers(service, workOrderId)).toEqual(["18"]);
  const tryAgain = async (number: number) => {
    await step(page, number).getByText("Tap to try updating again.").click();
    await answer(page, "Try Again");
  };
  // The person has seen 18, not 19. Agreeing to replace the one doesn't cover the other, so the
  // first try brings a new question and only the second one stores 17.
  const corrected = getAnswer(page, "WorkOrderDetails");
  await fillRow(service, workOrderId, "Step 3", 'value: "19"');
  await corrected;
  await tryAgain(3);
  await closeAlert(page, "19");
  await tryAgain(3);
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["17"]);

  // A slip of the finger that is taken back is no answer.
  await typeOver(2, "D", "Wet");
  await step(page, 2).getByRole("textbox").clear();
  await step(page, 2).getByRole("textbox").blur();
  await expect(step(page, 2).getByRole("textbox")).toHaveValue("Wet");
  // Whoever was told of a colleague's may still go back to the first one.
  await typeOver(2, "Dry", "Misty");
  await step(page, 2).getByRole("textbox").blur();
  await closeAlert(page, "Misty");
  // "Wet" was the stored text before "Misty". Compared with that older one, nothing would seem to
  // have changed, and the wish to go back to it would be lost.
  await step(page, 2).getByRole("textbox").fill("Wet");
  await step(page, 2).getByRole("textbox").blur();
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["Wet", "17"]);

  // A choice covers nothing, also beside a note.
  await fillRow(service, workOrderId, "Step 4", 'value: "FAIL"');
  // A note is open and unsaved while the colleague changes the answer beside it. The new choice is
  // made with FLAG in sight, so it needs no question, and the note goes with it.
  await step(page, 4).getByText("Add note").click();
  await step(page, 4).getByRole("textbox").fill("Leaks");
  await fillRow(service, workOrderId, "Step 4", 'value: "FLAG"');
  await expect(step(page, 4).getByRole("radio", { name: "FLAG" })).toBeChecked();
  await step(page, 4).getByRole("radio", { name: "PASS" }).click();
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["Wet", "17", "PASS", "Leaks"]);

  // The press that ends the typing still counts.
  await typeOver(2, "Moist", "Damp");
  // The long press ends the typing in step 2, and the question about "Damp" may come up before the
  // release. FAIL in step 4 has to be stored even so, while "Moist" is held back.
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click({ delay: 300 });
  await closeAlert(page, "Damp");
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["Damp", "17", "FAIL", "Leaks"]);

  // A choice right after a note takes the note along, but not over a colleague's.
  await typeOver(4, "Drips", "Sealed", "notes");
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await closeAlert(page, "Sealed");
  // The choice and the note go together, so both are held back: the step keeps FAIL and "Sealed".
  // After the next try both of the person's own are there, FLAG and "Drips".
  expect(await getAnswers(service, workOrderId)).toEqual(["Damp", "17", "FAIL", "Sealed"]);
  await tryAgain(4);
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["Damp", "17", "FLAG", "Drips"]);

  await typeOver(2, "Dry", "Oily");
  // Leaving the screen ends the typing too, and must not replace "Oily" without a word just
  // because the field is gone.
  await goBack(page);
  await closeAlert(page, "Oily");
  expect(await getAnswers(service, workOrderId)).toEqual(["Oily", "17", "FLAG", "Drips"]);
});

test("what a colleague answers while somebody chooses from a long list or a calendar is shown before it is replaced", async ({
  page,
  service,
}) => {
  // With ten choices the step shows a row that opens a list of its own, so there is a time between
  // opening and choosing in which a colleague can answer.
  const choices = Array.from({ length: 10 }, (_, index) => ({ label: `Hose ${index}` }));
  const { me } = await ask(service, "{ me { id } }");
  const { createWorkOrder } = await ask(
    service,
    "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    {
      input: {
        workOrder: { title: "Check the hoses", assigneeIds: [me.id] },
        workOrderForm: {
          title: "Check",
          rows: [
            { type: "RADIO", label: "Worn", choices },
            { type: "DATE", label: "Checked on" },
          ],
        },
      },
    },
  );
  const { id } = createWorkOrder.workOrder;
  await signInToTab(page, service, /Work Orders/);
  await openTitled(page, "Check the hoses");
  // Returns when the app has loaded the colleague's answer, so the choice made afterwards is one
  // that the app knows to be in conflict.
  const answerMeanwhile = async (label: string, value: string) => {
    const seen = getAnswer(page, "WorkOrderDetails");
    await fillRow(service, id, label, `value: "${value}"`);
    await seen;
  };

  await getRow(page, "Choose").click();
  await answerMeanwhile("Worn", "Hose 7");
  await getTop(page).getByText("Hose 3").click();
  await closeAlert(page, /changed meanwhile.*Hose 7/s);
  // The person's own choice, "Hose 3", is shown in the row but not stored yet.
  expect(await getAnswers(service, id)).toEqual(["Hose 7"]);
  // Whoever has seen it may replace it, and correct themselves at once.
  for (const [shown, picked] of [
    ["Hose 3", "Hose 4"],
    ["Hose 4", "Hose 5"],
  ] as const) {
    // The list is opened first and the stored answer awaited after that. In the second turn "Hose
    // 4" therefore arrives while the list is open, and the app mustn't take the person's own
    // answer for a colleague's.
    await getRow(page, shown).click();
    // In the first turn the service still holds the colleague's "Hose 7", in the second the "Hose
    // 4" that was picked just before.
    await expect.poll(() => getAnswers(service, id)).toEqual([shown === "Hose 3" ? "Hose 7" : shown]);
    await getTop(page).getByText(picked).click();
  }
  await expect.poll(() => getAnswers(service, id)).toEqual(["Hose 5"]);

  await getRow(page, /^Checked on/).click();
  await answerMeanwhile("Checked on", "2026-03-05");
  await getInSheet(page, /20th/).click();
  await getInSheet(page, "Done").click();
  await closeAlert(page, "changed meanwhile");
  expect(await getAnswers(service, id)).toEqual(["Hose 5", "2026-03-05"]);
});

test("nobody is asked about their own text whose answer was lost", async ({ page, service }) => {
  // The subscriptions stay unconnected until connect() is called, so the app doesn't learn in the
  // meantime that its text has arrived.
  const connect = await delaySubscriptions(page);
  const workOrderId = await openProcedure(page, service, 5);
  const remarks = step(page, 2).getByRole("textbox");
  // "Dry" is stored, but the app takes it for lost. Once it hears of the text, it could be
  // mistaken for a colleague's, as it differs from what is being typed by then.
  await loseAnswer(page, "FillWorkOrderFormValue");
  await remarks.fill("Dry");
  const lost = page.waitForEvent("requestfailed");
  await remarks.blur();
  await lost;
  await remarks.fill("Dry and");
  connect();
  await expect(step(page, 2)).not.toContainText("Couldn't connect");
  await remarks.fill("Dry and clean");
  await remarks.blur();
  // The text is saved without a question in between; an open one would have held it back.
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["Dry and clean"]);
});

test("an answer that is changed while a lost one is looked for is sent", async ({ page, service }) => {
  const workOrderId = await openProcedure(page, service, 5);
  // This request never reaches the service, but the app can't know that. It has to ask before it
  // sends the next answer.
  const lost = await holdRequest(page, "FillWorkOrderFormValue", () =>
    step(page, 4).getByRole("radio", { name: "PASS" }).click(),
  );
  await lost.abort();
  await page.unrouteAll();
  await see(page, "Tap to try updating again.");
  // Keeps the app waiting for the work order's present state, which it asks for when FLAG is
  // chosen.
  await service.control("fail", { name: "WorkOrderDetails", how: "hang" });
  const asked = page.waitForRequest((sent) => !!sent.postData()?.includes("query WorkOrderDetails("));
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await asked;
  // Chosen while the app is still asking about the first answer. What goes out after the release
  // has to be this one, not the answer that started the question.
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await service.control("release");
  await expect.poll(() => getAnswers(service, workOrderId)).toContain("FAIL");
});

test("an answer that has arrived unnoticed is corrected, also without a connection, and taken back", async ({
  page,
  service,
}) => {
  await holdSubscriptions(page);
  const workOrderId = await openProcedure(page, service, 5);
  const failed = getTop(page).getByText("Tap to try updating again.");
  const input = step(page, 2).getByRole("textbox");
  // Leaves a text that is stored while the page shows it as failed. The held subscriptions keep
  // the page from hearing of it, and the last check makes sure that it really is at the service.
  async function loseText(text: string) {
    await loseAnswer(page, "FillWorkOrderFormValue");
    await input.fill(text);
    await input.blur();
    await expect(failed).toBeVisible();
    expect(await getAnswers(service, workOrderId)).toEqual([text]);
  }
  await loseText("Worn");
  // As far as the page knows, the step was empty before "Worn", so an empty field looks unchanged.
  // The removal has to be sent nevertheless, or "Worn" would stay.
  await input.clear();
  await input.blur();
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual([]);
  await expect(failed).toBeHidden();

  await loseText("Torn");
  // Now even asking fails, so the app can't tell whether "Torn" has arrived. It has to keep "Fine"
  // as unsaved.
  await page.context().setOffline(true);
  await input.fill("Fine");
  const asked = page.waitForEvent("requestfailed");
  await input.blur();
  await asked;
  await expect(failed).toBeVisible();
  await page.context().setOffline(false);
  await failed.click();
  await answer(page, "Try Again");
  // No question is answered in between: "Torn" was the person's own text and may be replaced as it
  // is.
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(["Fine"]);
});

test("a tick whose request was lost is sent after the next one", async ({ page, service }) => {
  const workOrderId = await openProcedure(page, service, 5);
  const item = (name: string) => step(page, 5).getByRole("checkbox", { name });
  // The tick on "Left" is held while "Right" is ticked, and then lost. The app has to remember
  // that one item is missing although a later one has worked.
  const lost = await holdRequest(page, "FillWorkOrderFormValue", () => item("Left").click());
  await item("Right").click();
  await lost.abort();
  await page.unrouteAll();
  // The order tells what happened: "Right" was stored first, and "Left" was added to it
  // afterwards.
  await expect.poll(() => getAnswers(service, workOrderId)).toEqual(['["Right","Left"]']);
});

test("what failed in a field that is removed isn't warned of for ever: its file becomes a comment", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  await refuse(service, "FillWorkOrderFormValue", "Not now.");
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await expect(step(page, 4)).toContainText("Not now.");
  // The block stays in place to the end and also covers the reload. The file can't arrive as an
  // answer, so it has to take another way to the comments.
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes("FillWorkOrderFormValue") ? route.abort() : route.fallback(),
  );
  const lost = page.waitForEvent("requestfailed", (sent) => !!sent.postData()?.includes("crack.txt"));
  await attach(page, 4, "crack.txt");
  await lost;
  // The reload follows soon, and only what is stored by then can be found again.
  await expect.poll(() => getStored(page)).toContain("crack.txt");
  // The ids have to be read before the row is removed; rows[3] is step 4.
  const { id, rows } = await getForm(service, workOrderId);
  await ask(service, `mutation { archiveWorkOrderFormRow(formId: ${id}, rowId: ${rows[3].id}) { success } }`);
  await setStatus(service, workOrderId, "DONE");
  await page.reload();
  // Files among the comments are a message type of their own, so their names have to be asked for
  // by a fragment. The whole reply is then searched as text, without following its nesting.
  const files = "... on UserFileMessage { attachment { fileName } }";
  const query = `{ workOrder(id: ${workOrderId}) { comments { thread { data { ${files} } } } } }`;
  await expect.poll(async () => JSON.stringify(await ask(service, query))).toContain("crack.txt");
  // Once the file is a comment, nothing of the answer may be left behind. Otherwise the app would
  // warn of it at each start.
  await expect.poll(() => getStored(page)).not.toMatch(/answers-|crack/);
  await closeAlert(page, "added to the comments");
  await openTab(page, "More");
  // Signing out has to go through with the one usual question, without another about unsaved
  // changes.
  await press(page, "Account", "Sign Out", "Yes, I want to sign out");
  await expect(page.getByRole("tab")).toHaveCount(0);
});

/**
 * This and the next two give one field of a mutation as text, to be put between braces by the
 * caller. They take the same arguments, so the tests below can swap them.
 */
const removeField = (form: number, row: number) => `archiveWorkOrderFormRow(formId: ${form}, rowId: ${row})`;
const changeKind = (form: number, row: number) =>
  `upsertWorkOrderFormRow(formId: ${form}, input: { row: { id: ${row}, type: CHECK } })`;
/**
 * Takes the form alone; the row that the caller passes as well is ignored.
 */
const removeProcedure = (form: number) => `detachWorkOrderForm(input: { workOrderFormId: ${form} })`;

// The descriptions do more than name the tests: one that ends in "failed" lets the text be refused
// first, and one that ends in "typed" expects the notice about the removed field. Rewording them
// changes what is tested.
for (const [when, change] of [
  ["is removed while it is typed", removeField],
  ["is removed after it has failed", removeField],
  ["becomes a checkbox while it is typed", changeKind],
  ["goes with its procedure", removeProcedure],
] as const)
  test(`a text whose field ${when} becomes a comment`, async ({ page, service }) => {
    const workOrderId = await openProcedure(page, service, 5);
    await step(page, 2).getByRole("textbox").fill("The pump leaks");
    // Here the text has left the field and waits as a failed answer. In the other cases it is
    // still being typed when the field goes.
    if (when.endsWith("failed")) {
      await refuse(service, "FillWorkOrderFormValue", "Not now.");
      await step(page, 2).getByRole("textbox").blur();
      await expect(step(page, 2)).toContainText("Not now.");
    }
    const { workOrder } = await ask(service, `{ workOrder(id: ${workOrderId}) { form { id rows { id } } } }`);
    const { id, rows } = workOrder.form;
    await ask(service, `mutation { ${change(id, rows[1].id)} { success } }`);
    if (when.endsWith("typed")) await see(page, "Field removed!");
    // Whatever became of the field, the comment names the step, as the app still knew its label
    // when the change came.
    await expect
      .poll(async () => (await getArrived(service, workOrderId)).comments)
      .toEqual([asComment("Step 2", "The pump leaks")]);
  });

test("a failed answer names its heading, too, and still does among the comments once its step is removed", async ({
  page,
  service,
}) => {
  // Gives four rows: heading, inspection, heading, inspection. Both inspections have the same
  // label, so only the heading above tells them apart.
  const flues = ["Flue 1", "Flue 2"].flatMap((label) => [
    { type: "HEADER", label },
    { type: "RADIO_STANDARD_TEST", label: "Fire safety" },
  ]);
  const workOrderId = await makeWorkOrder(service, "Sweep the chimney", service.people.admin, flues);
  await signInToTab(page, service, /Work Orders/);
  await openTitled(page, "Sweep the chimney");
  await refuse(service, "FillWorkOrderFormValue", "Not now.");
  await getTop(page).getByRole("radio", { name: "FAIL" }).last().click();
  await see(page, "Error updating “Flue 2: Fire safety”: Not now.");
  const { id, rows } = await getForm(service, workOrderId);
  // rows[3] is the inspection below "Flue 2", the one that was answered.
  await ask(service, `mutation { ${removeField(id, rows[3].id)} { success } }`);
  await expect
    .poll(async () => (await getArrived(service, workOrderId)).comments)
    .toEqual([asComment("Flue 2: Fire safety", "FAIL")]);
});

test("a reading whose field asks for another meter while it is typed becomes a comment", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  const { id, rows } = await getForm(service, workOrderId);
  const { me } = await ask(service, "{ me { organization { meters { data { id name } } } } }");
  // Needs an organization with at least two meters.
  const [own, other] = me.organization.meters.data;
  // Turns the text of step 2 into a reading of the given meter. Called again with another one, it
  // keeps the row and its id and changes only what is measured.
  const setMeter = ({ id: meterId }: { id: number }) =>
    ask(
      service,
      `mutation { upsertWorkOrderFormRow(formId: ${id}, input: { row: { id: ${rows[1].id}, type: METER, meterId: ${meterId} } }) { success } }`,
    );
  await setMeter(own);
  await expect(step(page, 2)).toContainText(own.name);
  await step(page, 2).getByRole("textbox").fill("98765");
  // Saved now, 98765 would count as a reading of the other meter. The app therefore treats the
  // field as a removed one.
  await setMeter(other);
  await see(page, "Field removed!");
  await expect
    .poll(async () => (await getArrived(service, workOrderId)).comments)
    .toEqual([asComment("Step 2", "98765")]);
  expect(await getAnswers(service, workOrderId)).toEqual([]);
});

/** Whoever leaves the page by themselves still saves what they type, and some of that goes past the page's routes. */
async function crash(page: Page, service: Service, meanwhile: () => Promise<unknown>) {
  // A copy of what the app had stored at this moment, which is all that a real crash would leave.
  const stored = await page.evaluate(() => ({ ...localStorage }));
  // Cuts off saves at the service as well, for those that the route in the page doesn't catch.
  // Both have to be in place before the page is left.
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "cut" });
  await page.route(/graphql/, (route) => route.abort());
  await page.goto("about:blank");
  await page.unrouteAll();
  await meanwhile();
  // Puts the copy back before the app's own scripts run, over whatever was written on leaving.
  // Keys that were added in the meantime stay. The script remains in place and runs again at later
  // loads in the same test.
  await page.addInitScript((values) => Object.assign(localStorage, values), stored);
  await service.control("release");
  await page.goBack();
}

// The wording decides what happens: "colleague" in it means that the work is finished, anything
// else that the field is removed.
for (const event of ["its field is removed", "a colleague finishes the work order"])
  test(`a text that was being typed when the app crashed becomes a comment if ${event}`, async ({
    page,
    service,
  }) => {
    const workOrderId = await openProcedure(page, service, 5);
    const { id, rows } = await getForm(service, workOrderId);
    await step(page, 2).getByRole("textbox").fill("The seal is w");
    // What is typed is stored a little later; a crash before that would leave nothing to find.
    await expect.poll(() => getStored(page)).toContain("The seal is w");
    await crash(page, service, () =>
      event.includes("colleague")
        ? setStatus(service, workOrderId, "DONE")
        : ask(service, `mutation { ${removeField(id, rows[1].id)} { success } }`),
    );
    // On finished work the row is still there and gives the comment its name. A removed one can't
    // be looked up after the new start, so the text stands alone.
    await expect
      .poll(async () => (await getArrived(service, workOrderId)).comments)
      .toEqual([event.includes("colleague") ? asComment("Step 2", "The seal is w") : "The seal is w"]);
  });

test("a number that can't be read is there as it was typed after a crash, not its readable beginning", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  const number = step(page, 3).getByRole("textbox");
  await number.fill("7");
  await number.blur();
  await expect(step(page, 3)).toContainText("Saving");
  // The comma can't be read here, but "7" alone can and has been sent. The danger is that the
  // readable part passes for all that was typed.
  await number.fill("7,5");
  await expect.poll(() => getStored(page)).toContain("7,5");
  // Waits until the save of "7" is over, so that the crash meets nothing but the unreadable text.
  await expect.poll(() => getStored(page)).not.toContain("SAVING");
  await crash(page, service, async () => {});
  await openTab(page, /Work Orders/);
  await openFromList(page, 5);
  await expect(step(page, 3).getByRole("textbox")).toHaveValue("7,5");
  await expect(step(page, 3)).toContainText("Value must be a number.");
  // The same text after a second crash, now on finished work. It goes to the comments as it was
  // typed, comma included.
  await crash(page, service, () => setStatus(service, workOrderId, "DONE"));
  await expect
    .poll(async () => (await getArrived(service, workOrderId)).comments)
    .toEqual([asComment("Step 3", "7,5")]);
});

test("after a crash beside a note that was begun, a failed answer doesn't replace a colleague's on finished work", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes("FillWorkOrderFormValue") ? route.abort() : route.fallback(),
  );
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await expect(step(page, 4)).toContainText("Tap to try updating again.");
  // The note is begun and emptied again, and both states are awaited in the storage. What remains
  // is the failed FAIL beside a field that was open but is empty, which mustn't make the app
  // forget that a colleague's answer has to be respected.
  await step(page, 4).getByText("Add note").click();
  await step(page, 4).getByRole("textbox").fill("Lea");
  await expect.poll(() => getStored(page)).toContain("Lea");
  await step(page, 4).getByRole("textbox").fill("");
  await expect.poll(() => getStored(page)).not.toContain("Lea");
  await crash(page, service, async () => {
    await fillRow(service, workOrderId, "Step 4", 'value: "PASS"');
    await setStatus(service, workOrderId, "DONE");
  });
  // The person's own answer isn't lost, but told as a comment, while the step keeps the
  // colleague's.
  await expect
    .poll(async () => (await getArrived(service, workOrderId)).comments)
    .toEqual([asComment("Step 4", "FAIL")]);
  expect(await getAnswers(service, workOrderId)).toEqual(["PASS"]);
});

test("what a colleague's answer has overtaken becomes a comment if they finish the work order", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  await step(page, 2).getByRole("textbox").fill("The pump leaks");
  await fillRow(service, workOrderId, "Step 2", 'value: "Fine"');
  await step(page, 2).getByRole("textbox").blur();
  // The person has seen "Fine", but has not decided. Their own text is still waiting when the work
  // is finished.
  await closeAlert(page, "Fine");
  await setStatus(service, workOrderId, "DONE");
  await page.reload();
  await closeAlert(page, "added to the comments");
  await expect
    .poll(async () => (await getArrived(service, workOrderId)).comments)
    .toEqual([asComment("Step 2", "The pump leaks")]);
});

test("a text that was taken back before its field is removed becomes no comment", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  const { id, rows } = await getForm(service, workOrderId);
  await fillRow(service, workOrderId, "Step 2", 'value: "Worn"');
  const text = step(page, 2).getByRole("textbox");
  await expect(text).toHaveValue("Worn");
  await text.fill("Worn out");
  // Back to what is stored: there was a change, but nothing is left of it to be told.
  await text.fill("Worn");
  await ask(service, `mutation { ${removeField(id, rows[1].id)} { success } }`);
  await expect(text).toBeHidden();
  // Serves as a marker: this one has to become a comment. Once it is there, a mistaken one about
  // step 2, whose field was removed earlier, would have had its time to come too.
  await step(page, 3).getByRole("textbox").fill("42");
  await ask(service, `mutation { ${removeField(id, rows[2].id)} { success } }`);
  await expect
    .poll(async () => (await getArrived(service, workOrderId)).comments)
    .toContainEqual(expect.stringContaining("42"));
  expect((await getArrived(service, workOrderId)).comments).toHaveLength(1);
});

test("a work order isn't done while an answer is unsaved, which it would no longer take", async ({
  page,
  service,
}) => {
  await openProcedure(page, service, 5);
  await refuse(service, "FillWorkOrderFormValue", "Not now.");
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await expect(step(page, 4)).toContainText("Not now.");
  await goBack(page);
  // Four of the five steps are unanswered, so there would be a question about them as well. The
  // unsaved answer has to come first.
  await radio(page, "Done").click();
  // Not after a question about the other steps.
  await see(page, "Error updating “Step 4”: Not now.");
});

test("a work order is done at the first press once the connection is back that an answer had missed", async ({
  page,
  service,
}) => {
  const workOrderId = await openProcedure(page, service, 5);
  // Nothing gets through at all, so the app can't even ask whether its answer has arrived.
  await page.route(/graphql/, (route) => route.abort());
  await step(page, 4).getByRole("radio", { name: "FLAG" }).click();
  await see(page, "Tap to try updating again.");
  await page.unrouteAll();
  await goBack(page);
  // The app gets no "online" event here. The press itself has to send the waiting answer first,
  // and then go on to the question about the other steps.
  await radio(page, "Done").click();
  await answer(page, "Mark as Done");
  await expect(radio(page, "Done")).toBeChecked();
  expect(await getAnswers(service, workOrderId)).toContain("FLAG");
});

test("a file whose answer was lost is added once, also where the row is sent again", async ({
  page,
  service,
}) => {
  // They would tell that the file has arrived.
  await holdSubscriptions(page);
  const workOrderId = await openProcedure(page, service, 5);
  const answered = nextFill(page, '"FAIL"');
  await step(page, 4).getByRole("radio", { name: "FAIL" }).click();
  await answered;
  // The file is stored, but the page believes that it failed and offers to try again.
  await loseAnswer(page, "FillWorkOrderFormValue");
  await attach(page, 4, "crack.txt");
  // Waits for a save that carries changes to files, as the retry sends the row with its file once
  // more.
  const again = nextFill(page, "attachmentOperations");
  await step(page, 4).getByText("Tap to try updating again.").click();
  await answer(page, "Try Again");
  await again;
  const query = `{ workOrder(id: ${workOrderId}) { form { rows { valueAttachments { id } } } } }`;
  const { workOrder } = await ask(service, query);
  // The check is made at the service, as the page could hide a second copy behind one name.
  expect(workOrder.form.rows[3].valueAttachments).toHaveLength(1);
  await expect(step(page, 4).getByText("crack.txt")).toHaveCount(1);
});

test("a file of which nobody has named the type opens from its step", async ({ page, service }) => {
  // A file is stored in two steps: the service signs an address, and the contents are put there.
  // The key returned with it is what the step refers to.
  const { signedUrl, fileKey } = await (
    await fetch(`${service.url}/api/s3/sign?objectName=wiring.dwg`)
  ).json();
  await fetch(signedUrl, { method: "PUT", body: "lines" });
  // The empty type is the point of the test: the app can't choose by it how to open the file.
  const attachment = { fileId: fileKey, fileName: "wiring.dwg", mimeType: "" };
  await makeWorkOrder(service, "Rewire the hall", service.people.admin, [
    { type: "CHECK", label: "Off", attachment },
  ]);
  await signInToTab(page, service, /Work Orders/);
  await openTitled(page, "Rewire the hall");
  // Listens to the whole browser context, not just this page, as the file may be opened in a new
  // one.
  const opened = page.context().waitForEvent("request", (sent) => sent.url().includes(fileKey));
  await group(getTop(page), "Off").getByText("wiring.dwg").click();
  await opened;
});

test("a text that grows beyond the lower edge scrolls, and keeps the keyboard", async ({ page, service }) => {
  await openProcedure(page, service, 20);
  const input = step(page, 7).getByRole("textbox");
  // Six lines, typed key by key, so that the field grows while the keyboard is in use.
  const lines = "Belt\nGuard\nMotor\nSensor\nDrum\nFrame";
  await input.click();
  await page.keyboard.type(lines);
  // If the field lost the focus while it was scrolled, the rest of the text would be missing.
  await expect(input).toHaveValue(lines);
  // A ratio of 1 asks for the whole field, not just an edge of it.
  await expect(input).toBeInViewport({ ratio: 1 });
});

test("a signature right after scrolling leaves the steps around it in place", async ({ page, service }) => {
  const { member } = service.people;
  // Indexes count from zero, so 49 is step 50; all others are plain checks.
  const steps = Array.from({ length: 60 }, (_, index) => ({
    type: index === 49 ? "FILE_SIGNATURE" : "CHECK",
    label: `Step ${index + 1}`,
  }));
  await makeWorkOrder(service, "Long round", member, steps);
  await signInToTab(page, service, /Work Orders/, member);
  await press(page, /^Long round/, "Start Procedure");
  await step(page, 1).waitFor();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 30_000);
  const sign = buttonWith(page, "Tap here to sign");
  await sign.waitFor();
  // Runs inside the page, as presses sent from the test might come too late: the click has to
  // follow the scrolling by 30 ms, before the app regards it as finished.
  await sign.evaluate((it: HTMLElement) => {
    it.scrollIntoView({ block: "center" });
    setTimeout(() => it.click(), 30);
  });
  await page.getByRole("img", { name: "Signature Block" }).waitFor();
  // Only now the app hears of the end of the scrolling.
  await page.waitForTimeout(200);
  // Leaves the signature without signing. The step just above has to be where it was.
  await page.goBack();
  await expect(step(page, 49)).toBeInViewport();
});

test("a long procedure draws only the rows near those in sight, and keeps one that couldn't be saved", async ({
  page,
  service,
}) => {
  await openProcedure(page, service, 350);
  await refuse(service, "FillWorkOrderFormValue", "Not now.");
  // The refused tick makes step 5 a row with something unsaved, which is treated differently from
  // its neighbours below.
  await step(page, 5).getByRole("checkbox", { name: "Left" }).click();
  await expect(step(page, 5)).toContainText("Not now.");

  await page.mouse.wheel(0, 30_000);
  // Step 1 has nothing to lose and is taken out when it is far away. Step 5 stays drawn, so its
  // error and its way to try again remain within reach.
  await expect(step(page, 1)).toHaveCount(0);
  await expect(step(page, 5)).toHaveCount(1);
  await step(page, 5).getByText("Tap to try updating again.").click();
  await answer(page, "Try Again");
  await expect(step(page, 5)).not.toContainText("Not now.");
  await page.mouse.wheel(0, 100_000);
  // Makes step 349 the current one. "Next" leads on from there, even though the row has been
  // scrolled away and step 350 isn't drawn.
  await step(page, 349).getByText("Step 349").click();
  await page.mouse.wheel(0, -20_000);
  await expect(step(page, 350)).toHaveCount(0);
  // Polled, since rows are taken out some time after the scrolling. Fewer than 40 of 350 may
  // remain.
  await expect.poll(() => getTop(page).getByRole("group").count()).toBeLessThan(40);

  // The target doesn't exist on the page at this moment, so the app has to get there without
  // measuring it first.
  await getRow(page, "Next").click();
  await expect(step(page, 350)).toBeInViewport();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 100_000);
  await getRow(page, "Mark as Done").click();
  // Leads to the first step that is still unanswered, from the far end of the list back to step 1.
  await answer(page, "Take me there!");
  await expect(step(page, 1)).toBeInViewport();
});
