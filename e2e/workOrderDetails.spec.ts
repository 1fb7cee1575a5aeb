/*
 * Plays through a work order's life on the page: status, timer, logged time, costs, parts,
 * procedure, reports and mails. A test opens a work order, then holds, refuses or loses requests
 * while the person goes on, leaves the screen, reloads or goes offline, and while direct calls
 * play a colleague. The screen may run ahead of the service, so many checks also read what was
 * stored or count what was sent. A failure has to be arranged before the press that it shall hit,
 * and a held request let go or aborted before its outcome can be expected.
 */
import type { Page } from "@playwright/test";
import { expect, getEvents, leaveApp, type Service, test } from "./fixture";
import { getStored, GO_ONLINE, goOffline, setConnected, signInForOfflineWork } from "./support/connection";
import {
  button,
  checkbox,
  field,
  getAlert,
  getBar,
  getInSheet,
  getSheet,
  getTop,
  group,
  radio,
  tab,
  text,
  getRow,
} from "./support/find";
import { assignProcedure, fillRow, getArrived, TITLE } from "./support/offlineWork";
import {
  answer,
  attachInSheet,
  chooseOption,
  closeAlert,
  goBack,
  makeTextFile,
  openTab,
  pickFile,
  press,
  see,
  seeAnywhere,
  signInToTab,
} from "./support/screen";
import {
  ask,
  expectHeldBack,
  findWorkOrder,
  getAnswer,
  getInputs,
  getLoggedTime,
  getSent,
  holdAnswer,
  holdRequest,
  holdSubscriptions,
  loseAnswer,
  loseRequest,
  loseTrack,
  makeWorkOrder,
  refuse,
  setStatus,
} from "./support/service";

/**
 * Shared by the tests that need a work order with a photo, a procedure, time and costs already on
 * it. Some expect its figures, such as 2h 15m of time or four completed steps, so a change to its
 * data touches them as well.
 */
const PUMP = "Coolant pump 3 is leaking at the shaft seal";

/** Gives the work order's id. */
async function open(
  page: Page,
  service: Service,
  title: string,
  email = service.people.admin,
): Promise<number> {
  // The search narrows the list, then the title serves as a pattern for the button, so characters
  // that are special in regular expressions have to stay out of it. “More Info” in sight means
  // that the details are open. The id is asked of the service, by title.
  await signInToTab(page, service, "Work Orders", email);
  await page.getByRole("searchbox").fill(title);
  await button(page, new RegExp(title)).first().click();
  await expect(button(page, "More Info")).toBeVisible();
  return findWorkOrder(service, title);
}

/** From the work order's details. */
async function beginCost(page: Page): Promise<void> {
  // Goes by way of the person's own costs, so nobody has to be picked from the crew. The sheet is
  // left at its first step or at the question about a draft, and callers press “Next” themselves
  // before they enter an amount.
  await button(page, /^Other Costs/).click();
  await button(page, "My Other Costs").click();
  await button(page, "Create").click();
}

test("a photo that a dead spot has kept away comes once the line is back", async ({ page, service }) => {
  await page.clock.install();
  await page.route(/photo-leak/, (route) => route.abort());
  // Set up before the work order is opened, because the request may fail while `open` still runs.
  // The pattern wants a width of three digits or more: w=640 counts, w=64 doesn't.
  const failure = page.waitForEvent("requestfailed", (request) =>
    /photo-leak.*w=[1-9]\d\d/.test(request.url()),
  );
  await open(page, service, PUMP);
  await failure;
  // The block is lifted while the page is disconnected, so it is the return of the line that has
  // to prompt another attempt at the photo.
  await setConnected(page, false);
  await page.unroute(/photo-leak/);
  await setConnected(page, true);
  // An image that hasn't loaded has a natural width of 0, even if its element is there and
  // visible.
  await expect(getTop(page).locator("img[src*=photo-leak]")).not.toHaveJSProperty("naturalWidth", 0);
});

test("the details follow what others do, and lead to the rest of the work order", async ({
  page,
  service,
}) => {
  const id = await open(page, service, PUMP);
  await test.step("a colleague changes its title and logs time", async () => {
    for (const text of [
      "About a litre an hour",
      "4 Steps Completed",
      "seal-drawing.pdf",
      "2h 15m",
      "Total Cost:",
    ])
      await seeAnywhere(page, text);

    await ask(
      service,
      `mutation { editWorkOrder(input: { workOrderId: ${id}, workOrder: { title: "Pump 3" } }) { success } }`,
    );
    // Without `exact` the old title would pass as well: names are matched in part and regardless
    // of case, and “Coolant pump 3 is leaking…” contains “pump 3”.
    await expect(page.getByRole("heading", { name: "Pump 3", exact: true })).toBeVisible();
    // 3600 seconds on top of the 2h 15m from before make the 3h 15m expected below.
    const workOrderTime = { workOrderId: id, duration: 3600, type: "WORK" };
    await ask(
      service,
      "mutation($input: CreateWorkOrderTimeInput!) { createWorkOrderTime(input: $input) { success } }",
      { input: { workOrderTime } },
    );
    await expect(button(page, /^Time/)).toContainText("3h 15m");
  });

  await test.step("its rows lead on", async () => {
    // A click would scroll too, but open the next screen before this one has noticed.
    await button(page, "More Info").scrollIntoViewIfNeeded();
    await expect(button(page, "Start Timer")).toBeVisible();
    await button(page, /^Categories/).click();
    await seeAnywhere(page, "Damage");
    await page.goBack();
    await button(page, "More Info").click();
    await seeAnywhere(page, "Created By");
    await page.goBack();
    // The machine's successor often has its name.
    await button(page, /^Asset/).click();
    await chooseOption(page, "Delete");
    await answer(page, "Yes");
    await see(page, "This Asset was deleted.");
    await page.goBack();
    await expect(button(page, /^Asset/)).toContainText("This Asset was deleted.");
  });

  await test.step("the comments are read, and the details stand where they were left", async () => {
    // This step is about the scroll position: the button is in sight before the tabs are switched,
    // and has to be again once the details are back.
    await expect(button(page, "More Info")).toBeInViewport();
    // A click would first scroll back to where the tabs stood before they stuck to the top.
    await tab(page, "Comments").dispatchEvent("click");
    await seeAnywhere(page, "I can help from two o'clock.");
    await expect(button(page, "More")).toBeHidden();
    await openTab(page, "Details");
    await expect(button(page, "More Info")).toBeInViewport();
    await expect(button(page, "Edit")).toBeVisible();
  });

  await test.step("on a large screen, two quick steps back lead to the list", async () => {
    // With everything in sight, there is nothing to scroll down to.
    await page.setViewportSize({ width: 900, height: 2400 });
    await expect(button(page, "Start Timer")).toBeVisible();

    await button(page, "More Info").click();
    await seeAnywhere(page, "Created By");
    // The second press comes before the page has heard of the first.
    await page.evaluate(() => {
      history.back();
      history.back();
    });
    // Two steps back lead from “More Info” past the details to the list, which still has the
    // search text in its field. Had one step been dropped, the details would be on the screen
    // instead.
    await expect(page.getByRole("searchbox")).toHaveValue(PUMP);
  });
});

test("a refused status is taken back; the timer starts the work, the last choice counts, and completing it logs the time", async ({
  page,
  service,
}) => {
  const id = await open(page, service, "Lift stops between the floors", service.people.member);
  // No message is passed, and the refusal then reads “Not today.” The page may show the new status
  // at once, but has to return to “Open” when the service declines.
  await refuse(service, "ChangeWorkOrderStatus");
  await radio(page, "On Hold").click();
  await expect(page.getByRole("alert")).toHaveText("Not today.");
  await expect(radio(page, "Open")).toBeChecked();

  // The status that the timer's start sets hangs at the service, so “On Hold” is chosen while it
  // is under way. The second change can go out later than the release, which is why the service is
  // polled for the result.
  await service.control("fail", { name: "ChangeWorkOrderStatus", how: "hang" });
  await button(page, "Start Timer").click();
  // Less than a second isn't logged.
  await expect(page.getByRole("timer")).toHaveText(/^00:00:0[1-9]$/);
  await radio(page, "On Hold").click();
  await seeAnywhere(page, "(Updating…)");
  await service.control("release");
  const getStatus = () => ask(service, "query($id: Int!) { workOrder(id: $id) { status } }", { id });
  await expect.poll(getStatus).toEqual({ workOrder: { status: "ON_HOLD" } });

  // The double press has to count once. A second toggle would set the timer going again and show
  // “Pause” rather than “Resume”.
  await button(page, "Pause").dblclick();
  await expect(button(page, "Resume")).toBeVisible();

  // Completing logs the timer's time before it changes the status. As the time fails here, the
  // status has to stay “On Hold”, and costs can still be added.
  await service.control("fail", { name: "CreateWorkOrderTime", how: "status", status: 500 });
  await radio(page, "Done").click();
  await answer(page, "OK");
  await expect(radio(page, "On Hold")).toBeChecked();
  await expect(button(page, "Other Costs Add")).toBeVisible();

  // The work order is done, though the app isn't told.
  await loseAnswer(page, "ChangeWorkOrderStatus");
  await radio(page, "Done").dblclick();
  await expect.poll(() => getEvents(page, service)).toContain("WorkOrderDetails::WorkOrderCompleteAnimation");
  await expect(page.getByRole("timer")).toBeHidden();
  // Time was sent twice: the try that failed with 500 and the one that went through. Four statuses
  // were sent: the refused “On Hold”, the one from the timer's start, “On Hold” again and “Done”,
  // whose double press counts once. The completion that failed on its time sent none.
  expect(await getSent(service, "CreateWorkOrderTime")).toHaveLength(2);
  expect(await getSent(service, "ChangeWorkOrderStatus")).toHaveLength(4);
});

test("a colleague's later status stands where the answer to the person's own comes last", async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Oil the chain", service.people.member);
  await open(page, service, "Oil the chain", service.people.member);
  // The service takes the person's status first and the colleague's after it, but the answer to
  // the first is kept back until the second shows on the page. An answer that was simply believed
  // would undo the newer status.
  const release = await holdAnswer(page, "ChangeWorkOrderStatus", () => button(page, "Start Timer").click());
  await setStatus(service, id, "DONE");
  await expect(radio(page, "Done")).toBeChecked();
  // The late answer makes the page ask for the details again. The wait for that request begins
  // before the release and ends before the check, so “Done” is looked at once the old answer has
  // been dealt with.
  const asked = page.waitForRequest((request) => !!request.postData()?.includes("query WorkOrderDetails("));
  release();
  await asked;
  await expect(radio(page, "Done")).toBeChecked();
  // Less than a second isn't logged.
  await expect(page.getByRole("timer")).toHaveText(/^00:00:(?!00)/);

  // Also where a timer was to start it, and the question about the other one has stood there for long.
  const nextId = await makeWorkOrder(service, "Tighten the belt", service.people.member);
  await goBack(page);
  await page.getByRole("searchbox").fill("Tighten the belt");
  await button(page, /Tighten the belt/)
    .first()
    .click();
  // The timer of the first work order is still running, so this press raises a question instead of
  // starting at once. The colleague finishes the work order while the question stands.
  await button(page, "Start Timer").click();
  await seeAnywhere(page, "You currently have 1 timer running on another");
  await setStatus(service, nextId, "DONE");
  // What lies beneath an open dialog can be hidden from the accessibility tree, so the radio
  // button is looked for among hidden elements, too. The last one belongs to the screen on top.
  const done = page.getByRole("radio", { name: "Done", exact: true, includeHidden: true }).last();
  await expect(done).toBeChecked();
  await answer(page, "Stop Other");
  await expect.poll(() => getSent(service, "CreateWorkOrderTime")).toHaveLength(1);
  // The one change is from the first timer's start. Stopping the other timer must log its time,
  // but must not set a work order to in progress that is done by now.
  expect(await getSent(service, "ChangeWorkOrderStatus")).toHaveLength(1);
});

test("whoever pressed Done just before the app ended is told where, also if it was waiting for an answer", async ({
  page,
  service,
}) => {
  await open(page, service, "Weekly check of the fire extinguishers", service.people.member);
  await button(page, /^(View|Start) Procedure/)
    .first()
    .click();
  // With the row's answer held on its way, “Mark as Done” has something to wait for. The button is
  // disabled meanwhile, and the app ends in this state.
  await holdRequest(page, "mutation FillWorkOrderFormValue(", () => radio(page, "PASS").click());
  await press(page, "Mark as Done");
  await expect(button(page, "Mark as Done")).toBeDisabled();
  // A new page in the same context stands for the next start of the app: it shares the storage
  // with the closed one, but none of its memory.
  await page.close();
  const next = await page.context().newPage();
  await next.goto("/");
  await closeAlert(next, "Your last change here may not have arrived");
  // The message has been read, so the following start must not bring it again.
  await next.reload();
  await openTab(next, "More");
  await expect(getAlert(next)).toBeHidden();
});

test("what Done still asks names its work order elsewhere, and is told of at the next start if nobody saw it", async ({
  page,
  service,
}) => {
  await assignProcedure(service);
  await open(page, service, TITLE, service.people.member);
  // The number is kept because the alerts on other screens have to name it. If none is found, the
  // fallback text makes the checks below fail, where an empty string would be contained in
  // whatever is shown.
  const [name = "No number"] = /#\d+/.exec(await getBar(page).innerText()) ?? [];
  await press(page, "Start Procedure");
  const request = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    checkbox(page, "Power is off").click(),
  );
  await goBack(page);
  await radio(page, "Done").click();
  await goBack(page);
  await page.getByRole("searchbox").fill("Weekly check");
  await button(page, /Weekly check/)
    .first()
    .click();
  // The app goes to the background before the held answer is let go, so the question about missing
  // steps comes up while nobody is looking. After the reload it has to be told once more, under
  // the same number.
  await leaveApp(page, { comesBack: false });
  await request.continue();
  await expect(getAlert(page)).toContainText(`${name}: Some steps have not been completed`);
  await page.reload();
  expect(await closeAlert(page, "Your last change here may not have arrived")).toContain(name);
});

test("time that is left while it is saved, and entered again, counts once", async ({ page, service }) => {
  const id = await makeWorkOrder(service, "Oil the chain");
  await open(page, service, "Oil the chain");
  const enter = async () => {
    await button(page, "Time Add").click();
    await getInSheet(page, "Next").click();
    await field(page, "minutes").fill("20");
    await getInSheet(page, "Done").click();
  };
  // The first entry is held, its sheet closed and the work order left, then the same 20 minutes
  // are entered again. Once the held request goes on, both must come to one entry: 1200 seconds,
  // not 2400.
  const first = await holdRequest(page, "mutation CreateWorkOrderTime(", enter);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();
  await goBack(page);
  await button(page, /Oil the chain/)
    .first()
    .click();
  await enter();
  await first.continue();
  await expect(page.getByRole("dialog")).toBeHidden();
  expect(await getLoggedTime(service, id)).toBe(20 * 60);
});

test("a reopened work order can be worked on at once, also where no websocket gets through", async ({
  page,
  service,
}) => {
  // Held from before the sign-in, so no update comes over a websocket. The page has to offer the
  // timer and the parts on the strength of the answer to its own change.
  await holdSubscriptions(page);
  await signInToTab(page, service, "Work Orders", service.people.member);
  await openTab(page, /done/i);
  await button(page, /^Grease the gearbox/).click();
  await expect(radio(page, "Done")).toBeChecked();
  await expect(button(page, "Start Timer")).toBeHidden();
  await radio(page, "Open").click();
  await expect(button(page, "Start Timer")).toBeVisible();
  await expect(button(page, /^Parts/)).toBeVisible();
});

test("a work order stops repeating, is deleted, restored and copied; deleting it logs its time", async ({
  page,
  service,
}) => {
  await open(page, service, "Clean the pool filter");
  await chooseOption(page, "Stop Repeating");
  await expect(text(page, "Schedule", { exact: true })).toBeHidden();
  await chooseOption(page, "Delete");
  await answer(page, "Yes");
  await seeAnywhere(page, "This Work Order was deleted.");
  await expect(button(page, "Start Timer")).toBeHidden();
  await expect(button(page, "Time Add")).toBeHidden();
  await chooseOption(page, "Restore");
  await answer(page, "Yes");
  await expect(text(page, "This Work Order was deleted.")).toBeHidden();
  await expect(button(page, "Time Add")).toBeVisible();
  // Afterwards it takes no more time.
  await chooseOption(page, "Start Timer");
  // The pattern waits for the first full second, so that the deletion below has some time to log.
  await expect(page.getByRole("timer")).toHaveText(/^00:00:0[1-9]$/);
  await chooseOption(page, "Delete");
  await answer(page, "Yes");
  await seeAnywhere(page, "This Work Order was deleted.");
  // This entry is the running timer's, logged on the second deletion. The first one, with no timer
  // running, had nothing to log.
  expect(await getSent(service, "CreateWorkOrderTime")).toHaveLength(1);
  await chooseOption(page, "Copy to New Work Order");
  await expect(page.getByRole("textbox").first()).toHaveValue("Clean the pool filter");
});

test("a repeating work order is skipped, and a second timer logs the first", async ({ page, service }) => {
  await service.control("experimental", { feature: "cancelWorkOrder" });
  await open(page, service, "Order new carbon filters");
  await expect(button(page, "Start Timer")).toBeVisible();
  await chooseOption(page, "Start Timer");
  await expect(radio(page, "In Progress")).toBeChecked();
  await expect(page.getByRole("dialog")).toBeHidden();
  // Less than half a second counts as no time.
  await expect(page.getByRole("timer")).toContainText(/[1-9]/);
  await goBack(page);
  await page.getByRole("searchbox").fill("Clean the pool filter");
  await button(page, /Clean the pool filter/)
    .first()
    .click();
  await button(page, "More Info").scrollIntoViewIfNeeded();
  await button(page, "Start Timer").click();
  // The timer of the other work order runs on although its screen was left, so a second one can't
  // start without this question. The first start, with no timer running, went without a dialog.
  await seeAnywhere(page, "You currently have 1 timer running on another");
  await answer(page, "Stop Other");
  await expect.poll(() => getSent(service, "CreateWorkOrderTime")).toHaveLength(1);
  await expect(page.getByRole("timer")).toContainText(/[1-9]/);

  await chooseOption(page, "Skip Work Order");
  await answer(page, "Skip Work Order");
  await expect(radio(page, "Skipped")).toBeChecked();
  // “Stop Other” logged the first entry; skipping has stopped the second timer and logged the
  // other.
  expect(await getSent(service, "CreateWorkOrderTime")).toHaveLength(2);
  await chooseOption(page, "Go to Most Recent in Chain");
  // The most recent work order opens above the skipped one, so the last “Open” in the page is its
  // own.
  await expect(radio(page, "Open").last()).toBeChecked();
});

test("a work order isn't done before its procedure is, and a failure in it leads to a corrective action", async ({
  page,
  service,
}) => {
  await open(page, service, "Weekly check of the fire extinguishers");
  await radio(page, "Done").click();
  await seeAnywhere(page, "You need to fill all steps");
  await answer(page, "Take me there!");

  // The third argument is the service's message, which the page shows behind the label of the row
  // that failed.
  await refuse(service, "FillWorkOrderFormValue", "Locked.");
  await radio(page, "FAIL").click();
  await seeAnywhere(page, "Error updating “Pressure in the green range”: Locked.");
  await text(page, "Tap to try updating again.").click();
  // The second try hangs, so the procedure is marked as done while its answer is still being
  // saved, and both screens are left before the release.
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  await answer(page, "Try Again");
  await expect(text(page, "Saving…")).toBeVisible();

  await loseAnswer(page, "ChangeWorkOrderStatus");
  await button(page, "Mark as Done").click();
  // Nothing draws the answer any more once it arrives.
  await goBack(page);
  await goBack(page);
  await service.control("release");
  // The question comes up after the work order was left, so it begins with the number. “Yes” opens
  // a form whose title is already filled in from the inspection.
  await expect(getAlert(page)).toContainText(/#\d+.*: .*There is 1 inspection failure/);
  await answer(page, "Yes");
  await expect(page.getByRole("textbox").first()).toHaveValue(/fire extinguishers/);
});

/**
 * Makes a work order with one pass-or-fail row for each key of `found`, then fills the rows one
 * after another with their values. `{ Rope: "FAIL", Hook: "FAIL" }` thus gives two failures before
 * the page has opened it. Resolves to the id.
 */
async function inspectHoist(service: Service, found: Record<string, string>): Promise<number> {
  const rows = Object.keys(found).map((label) => ({ label, type: "RADIO_STANDARD_TEST" }));
  const id = await makeWorkOrder(service, "Inspect the hoist", undefined, rows);
  for (const [label, value] of Object.entries(found)) await fillRow(service, id, label, `value: "${value}"`);
  return id;
}

test("a corrective action that the service creates opens, though its answer was lost", async ({
  page,
  service,
}) => {
  await inspectHoist(service, { Rope: "FAIL", Hook: "FAIL" });
  await open(page, service, "Inspect the hoist");
  await radio(page, "Done").click();
  // The service creates the repair, but the page doesn't hear of it. It has to find and open that
  // work order by itself; the single mutation counted below shows that it didn't create a second.
  await loseAnswer(page, "CreateCorrectiveAction");
  await answer(page, "Yes");
  await expect(radio(page, "Open").last()).toBeChecked();
  await expect(getAlert(page)).toBeHidden();
  expect(await getSent(service, "CreateCorrectiveAction")).toHaveLength(1);
});

test("whoever presses Done again on the next screen while an answer is on its way is asked about a repair once", async ({
  page,
  service,
}) => {
  await inspectHoist(service, { Rope: "PASS" });
  await open(page, service, "Inspect the hoist");
  await button(page, "Start Timer").click();
  await expect(radio(page, "In Progress")).toBeChecked();
  await button(page, "View Procedure").first().click();
  // The row was filled with PASS, so the failure is known to the page alone while this request is
  // held. A completion that didn't wait would go by the older answer and ask about no repair.
  const sent = await holdRequest(page, "mutation FillWorkOrderFormValue(", () => radio(page, "FAIL").click());
  await button(page, "Mark as Done").click();
  await goBack(page);
  // A completion from the procedure is already waiting for the held answer. This press must join
  // it rather than begin another, or the question would come twice.
  await radio(page, "Done").click();
  await sent.continue();
  await answer(page, "No");
  await expect(radio(page, "Done")).toBeChecked();
  await expect(getAlert(page)).toBeHidden();
  // The timer's start sent a status, too, so the inputs are narrowed to “DONE” before they are
  // counted.
  const inputs = await getInputs(service, "ChangeWorkOrderStatus");
  expect(inputs.filter(({ status }) => status === "DONE")).toHaveLength(1);
});

test("a status that is taken back while it is on its way is taken back at the service", async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Oil the hinge");
  await open(page, service, "Oil the hinge");
  await holdRequest(page, "mutation ChangeWorkOrderStatus(", () => radio(page, "On Hold").click());
  // As far as the service knows, the work order is still open, so this could pass for no change at
  // all. But “On Hold” is on its way and needs a second mutation to follow it.
  await radio(page, "Open").click();
  await page.unrouteAll();
  await expect.poll(() => getSent(service, "ChangeWorkOrderStatus")).toHaveLength(2);
  expect((await ask(service, `{ workOrder(id: ${id}) { status } }`)).workOrder).toEqual({ status: "OPEN" });
});

test("a cancellation stands though the status before it arrives late", async ({ page, service }) => {
  const id = await makeWorkOrder(service, "Oil the hinge");
  await open(page, service, "Oil the hinge");
  const status = await holdRequest(page, "mutation ChangeWorkOrderStatus(", () =>
    radio(page, "On Hold").click(),
  );
  await chooseOption(page, "Cancel Work Order");
  // The cancellation is kept back until the status before it is through. If it went ahead, “On
  // Hold” could arrive last and stand in its place.
  await expectHeldBack(page, "mutation CancelWorkOrder(", () => answer(page, "Cancel Work Order"));
  await status.continue();
  await expect(radio(page, "Canceled")).toBeChecked();
  // The service stores a canceled work order with the status DONE, while the page tells the two
  // apart.
  expect((await ask(service, `{ workOrder(id: ${id}) { status } }`)).workOrder).toEqual({ status: "DONE" });
});

test("a repair that is half-written mends what has failed since, too", async ({ page, service }) => {
  const id = await inspectHoist(service, { Rope: "FAIL", Hook: "PASS" });
  await open(page, service, "Inspect the hoist");
  await setStatus(service, id, "DONE");
  await expect(radio(page, "Done")).toBeChecked();
  await chooseOption(page, "Create a Corrective Action");
  // The form has one row so far, for the rope. It is reworded by hand, which the later failure of
  // the hook must not undo.
  await getRow(page, /^Repaired/).click();
  await group(page, "Rope").getByRole("textbox").fill("Rope and clamp");
  await press(page, "Save Field", "Done", "No");
  // While the form is open.
  await setStatus(service, id, "OPEN");
  await fillRow(service, id, "Hook", 'value: "FAIL"');
  await press(page, "Create");
  await expect.poll(() => getInputs(service, "CreateWorkOrder")).toHaveLength(1);
  // The description lists the failed rows under their own labels. The rows of the repair keep the
  // person's wording for the rope and gain one for the hook, which failed while the form was open.
  const [{ workOrder, workOrderForm }] = await getInputs(service, "CreateWorkOrder");
  expect(workOrder.description).toBe("Rope\nHook");
  expect(workOrderForm.rows).toMatchObject([{ label: "Rope and clamp" }, { label: "Hook" }]);
});

test("a repair names the machine of a round that has failed", async ({ page, service }) => {
  // Both looms have a row called “Reed”, so that label alone wouldn't tell which machine failed.
  // The second one fails here, and the header has to come before the label: “Loom 2: Reed”.
  const rows = ["Loom 1", "Loom 2"].flatMap((label) => [
    { label, type: "HEADER" },
    { label: "Reed", type: "RADIO_STANDARD_TEST" },
  ]);
  await makeWorkOrder(service, "Inspect the looms", undefined, rows);
  await open(page, service, "Inspect the looms");
  await press(page, "Start Procedure");
  await radio(page, "PASS").first().click();
  await radio(page, "FAIL").last().click();
  await button(page, "Mark as Done").click();
  await answer(page, "Yes");
  await getRow(page, /^Repaired/).click();
  await expect(group(page, "Loom 2: Reed")).toBeVisible();
});

test("a procedure that somebody takes off the work order closes", async ({ page, service }) => {
  const id = await open(page, service, "Weekly check of the fire extinguishers", service.people.member);
  // The screen asks for the procedure again: this answer, if it came late, would bring it back.
  const refreshed = getAnswer(page, "query WorkOrderDetails(");
  await button(page, "Start Procedure").click();
  await expect(radio(page, "PASS")).toBeVisible();
  await refreshed;
  const { workOrder } = await ask(service, "query($id: Int!) { workOrder(id: $id) { form { id } } }", { id });
  // `workOrder.form` is an object with the `id` that the mutation takes as `$id`, so it serves as
  // the variables just as it is.
  await ask(
    service,
    "mutation($id: Int!) { detachWorkOrderForm(input: { workOrderFormId: $id }) { success } }",
    workOrder.form,
  );
  await seeAnywhere(page, "This Procedure was deleted.");
  await expect(button(page, "More Info")).toBeVisible();
});

test("each row of a procedure is judged by its own request", async ({ page, service }) => {
  await open(page, service, PUMP);
  await button(page, "View Procedure").first().click();
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  const pressure = field(page, "Pressure in bar");
  await pressure.fill("3");
  await pressure.blur();
  const remarks = field(page, "Remarks");
  // Entering and leaving the field without typing must send nothing. Three fields are left in all,
  // counting this visit, but two requests are expected: “3” and “Dry again”.
  await remarks.focus();
  await remarks.blur();
  await remarks.fill("Dry again");
  await remarks.blur();
  await expect(text(page, "Saving…")).toHaveCount(2);
  await service.control("release");
  await expect(page.getByText("Saving…")).toHaveCount(0);
  expect(await getSent(service, "FillWorkOrderFormValue")).toMatchObject([
    { input: { value: "3" } },
    { input: { value: "Dry again" } },
  ]);
  await page.goBack();
  // This work order starts with four completed steps, so the two rows written here bring the count
  // up by one.
  await seeAnywhere(page, "5 Steps Completed");
});

test("what fails after the person has moved on is told, and a completion waits for the last answer", async ({
  page,
  service,
}) => {
  await open(page, service, "Weekly check of the fire extinguishers", service.people.member);
  // The request is held until the comments are open and the radio buttons are gone. Its loss thus
  // has to be told without the place where the status is shown.
  const change = await holdRequest(page, "ChangeWorkOrderStatus", () => radio(page, "On Hold").click());
  await openTab(page, "Comments");
  await expect(radio(page, "On Hold")).toHaveCount(0);
  await loseRequest(page, change);

  await openTab(page, "Details");
  await button(page, /^(View|Start) Procedure/)
    .first()
    .click();
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  await radio(page, "PASS").click();
  await button(page, "Mark as Done").dblclick();
  await service.control("release");
  await expect(radio(page, "Done")).toBeChecked();
  await expect(getAlert(page)).toBeHidden();
  // The lost “On Hold” didn't get to the service, and the double press on “Mark as Done” counts
  // once, so the completion is the one status on record.
  expect(await getSent(service, "ChangeWorkOrderStatus")).toHaveLength(1);
});

test("a file that fails once its person is at the next work order names its own", async ({
  page,
  service,
}) => {
  await makeWorkOrder(service, "Next one");
  const title = "Weigh the fire extinguishers";
  await makeWorkOrder(service, title, undefined, [{ type: "FILE", label: "Protocol" }]);
  await open(page, service, title);
  // The number is read before the work order is left. The fallback can't match an alert, so a
  // missing number shows up as a failure at the end.
  const [number = "No number"] = /#\d+/.exec(await getBar(page).innerText()) ?? [];
  await button(page, /^Start Procedure/).click();
  await service.control("fail", { name: "upload", how: "hang" });
  await addFile(page);
  await goBack(page);
  await goBack(page);
  await page.getByRole("searchbox").fill("Next one");
  await button(page, /Next one/).click();
  // Releasing the upload lets the file be entered in its row, so the release is the action that
  // brings forth the mutation. Aborting that mutation makes the file fail after the next work
  // order was opened.
  const file = await holdRequest(page, "mutation FillWorkOrderFormValue(", () => service.control("release"));
  await file.abort();
  await closeAlert(page, `${number}: Error updating “Protocol”`);
});

test("what fails late names the person whom it is about, not the work order that led to them", async ({
  page,
  service,
}) => {
  await makeWorkOrder(service, "Gate check", service.people.member);
  await open(page, service, "Gate check");
  await button(page, /^Assigned to/).click();
  await button(page, /Marco Silva/).click();
  // The person's screen was reached through the work order. After the step back, the alert has to
  // begin with the person's name and not with a work order's number.
  const role = await holdRequest(page, "mutation EditUserRole(", () =>
    press(page, "Change Role", "Administrator", "Promote"),
  );
  await goBack(page);
  await role.abort();
  await closeAlert(page, "Marco Silva: Couldn't connect");
});

test("whoever leaves before they can have read that a status has failed reads it elsewhere", async ({
  page,
  service,
}) => {
  await open(page, service, "Lift stops between the floors", service.people.member);
  await refuse(service, "ChangeWorkOrderStatus");
  await radio(page, "On Hold").click();
  // Until the screen is left, the failure stands in it as an element with the role “alert”.
  // Leaving at once turns it into a dialog, which `getAlert` waits for.
  await page.getByRole("alert").waitFor();
  await page.goBack();
  await getAlert(page).waitFor();
  // Nor does the next blank of somebody who is typing answer it. A second Escape makes the browser open it anew.
  for (const key of ["Escape", "Escape", "Space"]) await page.keyboard.press(key);
  // Neither the keys nor a further step back may dismiss the message; it has to be there for
  // `closeAlert`, with the number and the place of the work order.
  await page.goBack();
  await closeAlert(page, /#\d+ \(Guest Lift, Seaview Hotel\): Not today\./);

  await button(page, /Lift stops between the floors/).click();
  await refuse(service, "ChangeWorkOrderStatus");
  await radio(page, "On Hold").click();
  await page.getByRole("alert").waitFor();
  // The second press works: there is nothing left to tell.
  await radio(page, "On Hold").click();
  await expect(radio(page, "On Hold")).toBeChecked();
  await page.goBack();
  await expect(button(page, "More Info")).toBeHidden();
  await expect(getAlert(page)).toBeHidden();
});

/**
 * Puts “belt.txt” into the first file row on the screen. It is done once the file is picked and
 * doesn't wait for the upload, so a caller can make that hang or fail beforehand.
 */
async function addFile(page: Page): Promise<void> {
  await page
    .getByText(/Add.*File/i)
    .first()
    .click();
  await pickFile(page, "My Files", makeTextFile("belt.txt", "One belt"));
}

/** A technician begins a procedure and adds a file, whose upload hangs until the service releases it. */
async function startWithSlowFile(page: Page, service: Service): Promise<void> {
  await open(page, service, "Replace the V-belt of conveyor 1", service.people.member);
  await button(page, "Start Procedure").click();
  // Arranged before the file is picked, as the upload would otherwise go through. The caller has
  // to release it.
  await service.control("fail", { name: "upload", how: "hang" });
  await addFile(page);
}

/** At the end of a procedure of several pages. */
async function markDone(page: Page): Promise<void> {
  // “Next” is pressed until “Mark as Done” can be, however many pages there are. The last page has
  // no “Next”, so that failure is swallowed, and the short timeouts keep a round to about 0.7
  // seconds before `toPass` tries again.
  await expect(async () => {
    await button(page, "Next")
      .click({ timeout: 500 })
      .catch(() => {});
    await button(page, "Mark as Done").click({ timeout: 200 });
  }).toPass();
  // The disabled button shows that the press was taken and the completion is waiting.
  await expect(button(page, "Mark as Done")).toBeDisabled();
}

test("a completion waits for the time that was just entered, but for nothing of another work order", async ({
  page,
  service,
}) => {
  const { member } = service.people;
  const id = await makeWorkOrder(service, "Grease the crane", member);
  const other = await makeWorkOrder(service, "Oil the gate", member);
  await open(page, service, "Grease the crane", member);
  await press(page, /^Time/, "Next");
  await field(page, "hours").fill("2");
  // The time is held on its way and its sheet closed. “Done” then waits for it, but that wait must
  // stay with this work order: the other one is finished in the meantime.
  const time = await holdRequest(page, "mutation CreateWorkOrderTime(", () => press(page, "Done"));
  await press(page, "Cancel");
  await radio(page, "Done").click();
  await expect(text(page, /Updating/)).toBeVisible();
  await goBack(page);
  await page.getByRole("searchbox").fill("Oil the gate");
  await button(page, /Oil the gate/).click();
  await radio(page, "Done").click();
  await expect.poll(async () => (await getArrived(service, other)).status).toBe("DONE");

  // With the time lost, the completion that waited for it is given up. The person reads so on the
  // other work order's screen, and the service still has the first one open.
  await time.abort();
  await seeAnywhere(page, /: Details: Not saved yet/);
  expect((await getArrived(service, id)).status).toBe("OPEN");
});

test("a completion asks about time and costs that couldn't be saved, but not once they are", async ({
  page,
  service,
}) => {
  const { member } = service.people;
  const id = await makeWorkOrder(service, "Grease the crane", member);
  await signInForOfflineWork(page, service, member);
  await text(page, "Grease the crane").click();
  await button(page, /^Time/).waitFor();
  await setConnected(page, false);
  // Without a connection, the time and the cost fail in turn. Closing the sheet keeps the draft of
  // either one, and these two drafts are what “Done” asks about further down.
  for (const [row, input] of [
    [/^Time/, "hours"],
    [/^Other Costs/, "Cost"],
  ] as const) {
    await press(page, row, "Next");
    await field(page, input).fill("3");
    await press(page, "Done");
    await closeAlert(page, "Couldn't connect");
    await press(page, "Back", "Cancel");
    await expect(page.getByRole("dialog")).toBeHidden();
  }
  await goBack(page);
  await goOffline(page);
  await text(page, "Grease the crane").click();
  // Both unsaved entries are named in a single question. “Cancel” withdraws the completion, so the
  // work order is still open when the connection returns.
  await radio(getTop(page), "Done").click();
  await expect(getAlert(page)).toContainText(/Time, Other Costs.*may not have arrived/);
  await answer(page, "Cancel");
  await goBack(page);
  await setConnected(page, true);
  await text(page, GO_ONLINE).click();

  await text(page, "Grease the crane").click();
  await press(page, /^Other Costs/);
  await answer(page, "Continue Draft");
  await press(page, "Next", "Done");
  await expect(button(page, /^Other Costs/)).toContainText("1 entry");
  await press(page, /^Time/);
  await answer(page, "Continue Draft");
  await press(page, "Next");
  // The cost has been saved by now, and the time is under way. The completion waits for it and
  // then goes through without a question, since no draft is left.
  const time = await holdRequest(page, "mutation CreateWorkOrderTime(", () => press(page, "Done"));
  await press(page, "Cancel");
  await radio(getTop(page), "Done").click();
  await expect(text(page, /Updating/)).toBeVisible();
  await time.continue();
  await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
});

test("a completion and a cancellation tell of a correction of time that was refused, until the time is deleted", async ({
  page,
  service,
}) => {
  const { member } = service.people;
  const id = await makeWorkOrder(service, "Grease the crane", member);
  await open(page, service, "Grease the crane", member);
  await press(page, /^Time/, "Next");
  await field(page, "hours").fill("3");
  await press(page, "Done");
  await expect(button(page, /^Time/)).toContainText("3h");
  await press(page, /^Time/, "My Time", /^3h 0m/);
  await button(page, "Edit").last().click();
  await press(page, "Next");
  await field(page, "hours").fill("2");
  // The 3 hours are stored, and their correction to 2 is refused. From here on the person has a
  // correction that the service lacks, although an entry does exist.
  await refuse(service, "EditWorkOrderTime");
  await press(page, "Done");
  await closeAlert(page);
  await press(page, "Back", "Cancel");
  await expect(page.getByRole("dialog")).toBeHidden();
  // Steps back until the screen on top offers “Done”, so it doesn't matter how many screens lie
  // above the details. The timeout of one second ends a try on a screen without it.
  const complete = () =>
    expect(async () => {
      await goBack(page);
      await radio(getTop(page), "Done").click({ timeout: 1000 });
    }).toPass();
  await complete();
  await expect(getAlert(page)).toContainText(/Time.*may not have arrived/);
  await answer(page, "Cancel");
  await chooseOption(page, "Cancel Work Order");
  await expect(getAlert(page)).toContainText("Time: Not saved yet");
  await answer(page, "Back");
  // With the entry itself deleted, its refused correction has nothing left to correct, and the
  // next completion has to go through without asking.
  await press(page, /^Time/, "My Time", /^3h 0m/, "Delete");
  await answer(page, "Delete");
  await expect(text(getTop(page), /^3h/)).toHaveCount(0);
  await complete();
  await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
});

test("a completion waits until time and costs are deleted", async ({ page, service }) => {
  const { member } = service.people;
  const id = await makeWorkOrder(service, "Grease the crane", member);
  await open(page, service, "Grease the crane", member);
  // Time and costs take the same course with their own labels, mutation and confirmation: “Delete”
  // confirms the one and “Yes” the other.
  for (const [row, input, mine, entry, mutation, yes] of [
    [/^Time/, "hours", "My Time", /^3h/, "ArchiveWorkOrderTime", "Delete"],
    [/^Other Costs/, "Cost", "My Other Costs", /^\$3\.00/, "ArchiveWorkOrderExpenditure", "Yes"],
  ] as const) {
    await press(page, row, "Next");
    await field(page, input).fill("3");
    await press(page, "Done");
    await expect(page.getByRole("dialog")).toBeHidden();
    await press(page, row, mine, entry, "Delete");
    // The entry may vanish from the page at once, but the service still has it until this request
    // is through. “Done” has to wait for that.
    const request = await holdRequest(page, `mutation ${mutation}(`, () => answer(page, yes));
    await goBack(page);
    await goBack(page);
    await radio(getTop(page), "Done").click();
    await expect(text(page, /Updating/)).toBeVisible();
    await request.continue();
    await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
    // Prepares the next round: the hold is removed and a colleague reopens the work order. The
    // page has to show “Open” first, because a finished work order offers no new entry.
    await page.unrouteAll();
    await setStatus(service, id, "OPEN");
    await expect(radio(getTop(page), "Open")).toBeChecked();
  }
});

test("a work order that was told to stop repeating isn't repeated by a completion right after", async ({
  page,
  service,
}) => {
  const id = await open(page, service, "Clean the pool filter");
  // Completing a repeating work order creates its successor. The completion therefore has to wait
  // until the service knows that this one repeats no more; had it gone ahead, `next` would not be
  // null.
  const edit = await holdRequest(page, "mutation EditWorkOrder(", () => chooseOption(page, "Stop Repeating"));
  await radio(page, "Done").click();
  await expect(text(page, /Updating/)).toBeVisible();
  await edit.continue();
  await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
  const { workOrder } = await ask(service, `{ workOrder(id: ${id}) { next { id } } }`);
  expect(workOrder.next).toBeNull();
});

test("a completion waits for a file of the procedure", async ({ page, service }) => {
  await startWithSlowFile(page, service);
  await markDone(page);
  await expect(getAlert(page)).toBeHidden();
  await goBack(page);
  // Once the file is in, the waiting completion goes on and finds steps that aren't filled. Its
  // question is answered on the details, although “Mark as Done” was pressed in the procedure.
  await service.control("release");
  await answer(page, "Take me there!");
  expect(await getSent(service, "FillWorkOrderFormValue")).toHaveLength(1);

  // The details know of the file, too.
  await service.control("fail", { name: "upload", how: "status", status: 500 });
  await addFile(page);
  await text(page, /Upload failed/).waitFor();
  await page.goBack();
  await radio(page, "Done").click();
  // The upload that failed with 500 is tried again from the question itself. The name then shows
  // twice: once for the file from the first part, once for this one.
  await answer(page, "Retry upload");
  await expect(text(page, "belt.txt")).toHaveCount(2);
  await expect(text(page, /Upload/)).toHaveCount(0);
  // Two presses on “Done” ended in a question about the procedure, so the service was sent no
  // status.
  expect(await getSent(service, "ChangeWorkOrderStatus")).toHaveLength(0);
});

test("a completion that waits for a file gives way to what is chosen meanwhile", async ({
  page,
  service,
}) => {
  await startWithSlowFile(page, service);
  await markDone(page);
  await goBack(page);
  // Another choice withdraws the completion that waits for the file. When the upload is released,
  // no question about open steps may come, and the one status sent is “On Hold”.
  await radio(page, "On Hold").click();
  await expect(radio(page, "On Hold")).toBeChecked();
  await service.control("release");
  await expect.poll(() => getSent(service, "FillWorkOrderFormValue")).toHaveLength(1);
  await expect(getAlert(page)).toBeHidden();
  expect(await getSent(service, "ChangeWorkOrderStatus")).toHaveLength(1);
});

test("time that is entered by hand survives a refusal, a failure and a lost answer", async ({
  page,
  service,
}) => {
  const id = await open(page, service, "Order new carbon filters");
  await button(page, /^Time/).click();
  await button(page, "Next").click();
  await expect(button(page, "Done")).toBeDisabled();
  // 8760 hours at a rate of 2284 come to 20,007,840, which is turned down as too high. One hour at
  // 60 follows in the same sheet and ends up as $60.00.
  await field(page, "hours").fill("8760");
  await field(page, "Hourly Rate").fill("2284");
  await button(page, "Done").click();
  await seeAnywhere(page, "The total cost of this entry is too high.");
  await answer(page, "OK");
  await field(page, "hours").fill("1");
  await field(page, "Hourly Rate").fill("60");
  await service.control("fail", { name: "CreateWorkOrderTime", how: "status", status: 500 });
  await button(page, "Done").click();
  await answer(page, "OK");
  // After the failure with status 500 the entry is sent again, and this time it is stored without
  // its answer. The sheet has to close as after a normal save, because the page finds the entry
  // there.
  await loseAnswer(page, "CreateWorkOrderTime");
  await button(page, "Done").click();
  await expect(page.getByRole("dialog")).toBeHidden();
  await expect(button(page, /^Time/)).toContainText("$60.00");

  await test.step("a colleague's minutes are shown before the person's hours go over them", async () => {
    await button(page, /^Time/).click();
    await button(page, "My Time").click();
    await button(page, /^1h 0m/).click();
    await button(page, "Edit").last().click();
    await button(page, "Next").click();
    await field(page, "hours").fill("2");
    const query = "query ($id: Int!) { workOrder(id: $id) { timeInfo { trackedTimes { data { id } } } } }";
    const workOrderTimeId = (await ask(service, query, { id })).workOrder.timeInfo.trackedTimes.data[0].id;
    await ask(
      service,
      "mutation ($input: EditWorkOrderTimeInput!) { editWorkOrderTime(input: $input) { success } }",
      { input: { workOrderTimeId, workOrderTime: { duration: 5400 } } },
    );
    // The colleague has made the entry 5400 seconds, the 1h 30m that the alert shows. After that,
    // the person's 1 hour replaces it as a whole: the entry reads 1h 0m, with none of the 30
    // minutes left in it.
    await button(page, "Done").click();
    await closeAlert(page, "1h 30m");
    await field(page, "hours").fill("1");
    await button(page, "Done").click();
    await expect(button(page, /^1h 0m/)).toBeVisible();
  });
});

test("time that is typed over what has arrived without an answer doesn't replace it unasked", async ({
  page,
  service,
}) => {
  await open(page, service, PUMP);
  await button(page, /^Time/).click();
  await button(page, /^Tomás Herrera/).click();
  await press(page, "Create", "Next");
  await field(page, "hours").fill("4");
  // Both the mutation's answer and the query for the logged times are cut off, so the page can't
  // find out that the 4 hours have arrived.
  await loseTrack(page, "CreateWorkOrderTime", "WorkOrderLoggedTimesQuery");
  await press(page, "Done");
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  await field(page, "hours").fill("1");
  await press(page, "Done");
  // The service has 4 hours, and the form now says 1. Whether that corrects the entry or comes on
  // top of it can't be told, so the page asks, and here both have to stand.
  await answer(page, "Add another");
  for (const time of [/^4h 0m/, /^1h 0m/]) await expect(button(page, time)).toBeVisible();
});

test("time that moves to a colleague costs what they earn, and so does an emptied rate", async ({
  page,
  service,
}) => {
  const id = await open(page, service, "Order new carbon filters");
  const query = `{ workOrder(id: ${id}) { timeInfo { totalCost } } }`;
  // The service counts in hundredths: 2 hours at 42.00 are 8400.
  const getCost = async () => (await ask(service, query)).workOrder.timeInfo.totalCost;
  await button(page, /^Time/).click();
  await press(page, "Next");
  await field(page, "hours").fill("2");
  await press(page, "Done");
  await button(page, /^Time.*2h/).click();
  // The entry shows the person's own rate of 62, which was not typed in. Moved to the colleague,
  // it has to take on the 42 that they earn.
  await press(page, "My Time", /^2h 0m.*62/, "Edit");
  await getInSheet(page, "Back").click();
  await text(page, "Marco Silva").click();
  await press(page, "Next", "Done");
  await expect.poll(getCost).toBe(2 * 4200);

  await goBack(page);
  await press(page, /^Marco Silva/, /^2h 0m.*42/, "Edit", "Next");
  await field(page, "Hourly Rate").fill("50");
  await press(page, "Done");
  await expect.poll(getCost).toBe(2 * 5000);
  await test.step("whoever picks somebody else by mistake changes no rate", async () => {
    await press(page, /^2h 0m.*50/, "Edit");
    // Two picks end at the colleague who was chosen before. The rate of 50 was typed by hand for
    // them and has to survive the detour.
    for (const name of ["Grace Okafor", "Marco Silva"]) {
      await getInSheet(page, "Back").click();
      await text(getSheet(page), name).click();
    }
    await press(page, "Next");
    await expect(field(page, "Hourly Rate")).toHaveValue("50");
  });
  // An empty rate stands for what the colleague earns, so the cost returns to twice 42. A rate of
  // 0, tried next, is a value of its own and makes the entry cost nothing.
  await field(page, "Hourly Rate").fill("");
  await press(page, "Done");
  await expect.poll(getCost).toBe(2 * 4200);

  await press(page, /^2h 0m.*42/, "Edit", "Next");
  await field(page, "Hourly Rate").fill("0");
  await press(page, "Done");
  await expect.poll(getCost).toBe(0);
  await press(page, /^2h 0m/, "Edit", "Next");
  await expect(field(page, "Hourly Rate")).toHaveValue("0");
  await field(page, "Hourly Rate").fill("");
  await loseAnswer(page, "EditWorkOrderTime");
  await press(page, "Done");
  await closeAlert(page, "Couldn't connect");
  // What has arrived doesn't pass for a colleague's.
  await press(page, "Done");
  await expect(button(page, /^2h 0m.*42/)).toBeVisible();
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("time that was typed for one colleague isn't offered for another", async ({ page, service }) => {
  await open(page, service, PUMP);
  await button(page, /^Time/).click();
  await button(page, /^Tomás Herrera/).click();
  await button(page, "Create").click();
  await button(page, "Next").click();
  await field(page, "hours").fill("4");
  // With GraphQL requests cut off, the 4 hours can't be stored and stay behind as a draft when the
  // sheet is closed.
  await page.route(/graphql/, (route) => route.abort());
  await button(page, "Done").click();
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();
  await goBack(page);

  await button(page, /^Marco Silva/).click();
  await button(page, "Create").click();
  await button(page, "Next").click();
  // A draft belongs to the colleague whose time it is. This one's form opens empty and without a
  // question; the first colleague's offers the 4 hours again.
  await expect(field(page, "hours")).toHaveValue("");
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();
  await goBack(page);

  await button(page, /^Tomás Herrera/).click();
  await button(page, "Create").click();
  await answer(page, "Continue Draft");
  await button(page, "Next").click();
  await button(page, "Done").click();
  await expect(button(page, /^4h 0m/)).toBeVisible();
});

test("a triggered work order shows its origin, its custom fields, and all of its many time entries", async ({
  page,
  service,
}) => {
  // `Object` hands an object on as it is and turns null or undefined into an empty one, so taking
  // `title` out of the result can't throw.
  const { title } = Object(await service.control("rare-work-orders", { email: service.people.admin }));
  await open(page, service, title);
  await seeAnywhere(page, /03\/05\/2026.*10:30/);
  await button(page, "More Info").click();
  await seeAnywhere(page, "Meter: Forklift Hours");
  await page.goBack();

  await button(page, /^Time/).click();
  await button(page, "My Time").click();
  await seeAnywhere(page, "Total Cost: $150.00");
  await button(page, /40s/).first().click();
  await page.getByRole("dialog").getByRole("button", { name: "Edit" }).click();
  await radio(page, "Inspection Time").click();
  await button(page, "Next").click();
  await button(page, "Done").click();
  await expect(button(page, /40s.*Inspection Time/)).toBeVisible();

  // The entry of one hour is far down in a list that grows while it is scrolled, so the wheel is
  // turned until it is in sight. The mouse has to be over the list for the wheel to move it.
  await expect(async () => {
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 9000);
    await expect(button(page, /^1h/)).toBeInViewport({ timeout: 500 });
  }).toPass({ timeout: 15_000 });
  await button(page, /^1h/).click();
  await button(page, "Delete").click();
  await answer(page, "Delete");
  // The deleted hour accounted for $90.00: the total goes from $150.00 to $60.00.
  await seeAnywhere(page, "Total Cost: $60.00");
  await page.goBack();
  await expect(page.getByRole("group", { name: "Total Time" })).toContainText("40m");
  await seeAnywhere(page, /Inspection Time .*40s/);
});

test("whoever logs time or a cost for the crew sees whose it will be", async ({ page, service }) => {
  await makeWorkOrder(service, "Rewire the hall", service.people.member);
  await open(page, service, "Rewire the hall");
  const sheet = getSheet(page);
  await button(page, /^Time/).click();
  // The sheet opens with the person's own name on it. One step back leads to the choice among the
  // crew, and after “Next” the colleague's name has to stand there instead.
  await expect(text(sheet, "Amelia Hart")).toBeVisible();
  await press(page, "Back");
  await text(sheet, "Marco Silva").click();
  await press(page, "Next");
  await expect(text(sheet, "Marco Silva")).toBeVisible();
  await field(sheet, "Hours").fill("2");
  await press(page, "Done");
  await button(page, /^Other Costs/).click();
  await text(sheet, "Jonas Lindqvist").click();
  await press(page, "Next");
  await expect(text(sheet, "Jonas Lindqvist")).toBeVisible();
  await field(sheet, "Cost").fill("9");
  await refuse(service, "CreateWorkOrderExpenditure");
  await press(page, "Done");
  await closeAlert(page);
  await press(page, "Back", "Back", "Cancel");
  await expect(sheet).toBeHidden();
  await button(page, /^Other Costs/).click();
  // Discarding the draft forgets the chosen colleague as well: “Next” is disabled until somebody
  // is picked anew.
  await answer(page, "Discard");
  await expect(button(sheet, "Next")).toBeDisabled();
  await expect(radio(sheet, "Jonas Lindqvist")).toBeVisible();
});

test("the screen of a work order's time offers to log some again after a lost answer, and once the work is reopened", async ({
  page,
  service,
}) => {
  const id = await open(page, service, PUMP, service.people.member);
  // As long as the question about the permission has failed, no new entry is offered. Leaving the
  // app and returning makes the page ask again, and from then on the button follows the work
  // order's status.
  await service.control("fail", { name: "WorkOrderTimePermissionQuery", how: "error" });
  await button(page, /^Time/).click();
  await seeAnywhere(page, "Total Time");
  const create = button(page, "Create");
  await expect(create).toBeHidden();
  await leaveApp(page);
  await expect(create).toBeVisible();
  await setStatus(service, id, "DONE");
  await expect(create).toBeHidden();
  await setStatus(service, id, "OPEN");
  await expect(create).toBeVisible();
});

test("of time that was logged twice, two people delete only one", async ({ page, service }) => {
  const id = await open(page, service, PUMP);
  const log =
    "mutation ($id: Int!) { createWorkOrderTime(input: { workOrderTime: { workOrderId: $id, duration: 5700, type: WORK } }) { workOrderTime { id } } }";
  await ask(service, log, { id });
  // The two entries are alike, 5700 seconds or 1h 35m each. The id of this second one is kept, so
  // exactly one of them is deleted, and the list has to go from two equal rows to one.
  const { createWorkOrderTime } = await ask(service, log, { id });
  await button(page, /^Time/).click();
  await button(page, "My Time").click();
  await expect(button(page, /^1h 35m/)).toHaveCount(2);
  const remove =
    "mutation ($id: Int!) { archiveWorkOrderTime(workOrderTimeId: $id, archive: true) { success } }";
  await ask(service, remove, createWorkOrderTime.workOrderTime);
  await expect(button(page, /^1h 35m/)).toHaveCount(1);
});

test("whoever looks through old time keeps their place when a colleague logs some", async ({
  page,
  service,
}) => {
  const id = await open(page, service, PUMP);
  const log = (minutes: number) =>
    ask(
      service,
      "mutation ($input: CreateWorkOrderTimeInput!) { createWorkOrderTime(input: $input) { success } }",
      { input: { workOrderTime: { workOrderId: id, duration: minutes * 60, type: "WORK" } } },
    );
  // Logged one after another, so the entry of 2 minutes ends up among the oldest and appears after
  // “Load More”.
  for (let minutes = 1; minutes <= 61; minutes++) await log(minutes);
  await button(page, /^Time/).click();
  await button(page, "My Time").click();
  await button(page, "Load More").click();
  const old = button(page, /^2m 0s/);
  await old.scrollIntoViewIfNeeded();
  await log(95);
  // The minutes from 1 to 61 add up to 1891, and the 95 logged last make 1986, or 33h 6m. The new
  // total shows that the list has been refreshed before the old entry's place is checked.
  await seeAnywhere(page, /^33h 6m/);
  await expect(old).toBeVisible();
});

/** The newest one of the work order, as a colleague would change it. */
async function editCost(service: Service, workOrderId: number, workOrderExpenditure: object) {
  const { workOrder } = await ask(
    service,
    "query ($id: Int!) { workOrder(id: $id) { expenditureInfo { expenditures { data { id } } } } }",
    { id: workOrderId },
  );
  // The highest id counts as the newest. There has to be at least one cost, since `Math.max`
  // without arguments gives -Infinity.
  const ids = workOrder.expenditureInfo.expenditures.data.map(({ id }: { id: number }) => id);
  await ask(
    service,
    "mutation ($input: EditWorkOrderExpenditureInput!) { editWorkOrderExpenditure(input: $input) { success } }",
    { input: { workOrderExpenditureId: Math.max(...ids), workOrderExpenditure } },
  );
}

test("a cost waits for its file, is edited, and its deletion reaches the totals", async ({
  page,
  service,
}) => {
  const id = await open(page, service, PUMP);
  const cost = field(page, "Cost");

  await test.step("a cost is entered", async () => {
    await button(page, /^Other Costs/).click();
    await button(page, "My Other Costs").click();
    await button(page, "Create").click();
    await radio(page, "Travel").click();
    await button(page, "Next").click();
    await cost.fill("much");
    await seeAnywhere(page, "Enter a valid cost.");
    await cost.fill("12.5");
  });

  await test.step("it waits for its receipt", async () => {
    await service.control("fail", { name: "upload", how: "hang" });
    await button(page, "Attach files or pictures").click();
    await pickFile(page, "My Files", makeTextFile("receipt.txt", "One belt"));
    // While the upload hangs, the cost can't be saved, or it would go out without its receipt.
    await expect(button(page, "Done")).toBeDisabled();
    await service.control("release");
    await loseAnswer(page, "CreateWorkOrderExpenditure");
    await button(page, "Done").click();
    await expect(page.getByRole("dialog")).toBeHidden();
    await seeAnywhere(page, "receipt.txt");
  });

  await test.step("it is edited while a colleague does the same", async () => {
    await button(page, /^\$12\.50/).click();
    await page.getByRole("dialog").getByRole("button", { name: "Edit" }).click();
    await button(page, "Next").click();
    await cost.fill("-2");
    // A colleague adds a file to the same cost meanwhile, and so does this person.
    const [{ workOrderExpenditure }] = await getInputs(service, "CreateWorkOrderExpenditure");
    const [receipt] = workOrderExpenditure.attachments;
    const { workOrder } = await ask(
      service,
      "query ($id: Int!) { workOrder(id: $id) { attachments { id } } }",
      { id },
    );
    // The receipt's entry is copied and pointed at a file that the work order already has, so the
    // colleague can attach it without an upload.
    const drawing = { ...receipt, fileId: `file-${workOrder.attachments.at(-1).id}` };
    await editCost(service, id, { description: "V-belt", attachments: [receipt, drawing] });
    await attachInSheet(page, "My Files", makeTextFile("bill.txt"));
    await button(page, "Done").click();
    // The save has to bring both sides together: the receipt from before, the colleague's drawing
    // and description, and the person's new bill.
    for (const kept of ["receipt.txt", "seal-drawing.pdf", "bill.txt", "V-belt"])
      await seeAnywhere(page, kept);
  });

  await test.step("it is deleted", async () => {
    await button(page, /^-\$2\.00/).click();
    await button(page, "Delete").click();
    await seeAnywhere(page, "“Travel additional cost of -$2.00”");
    await answer(page, "Yes");
    await expect(text(page, "receipt.txt")).toBeHidden();
    await page.goBack();
    // The total is the one without this cost; with the -$2.00 it would read $40.50.
    await expect(page.getByRole("group", { name: "Other Costs Total" })).toContainText("$42.50");
    await expect(text(page, /^Travel.*2\.00/)).toBeHidden();
  });
});

test("a cost can be finished though a colleague completes the work order meanwhile", async ({
  page,
  service,
}) => {
  const id = await open(page, service, PUMP, service.people.member);
  await beginCost(page);
  await button(page, "Next").click();
  await field(page, "Cost").fill("3");
  // The “Create” button of the screen beneath tells when the colleague's status has reached the
  // page. The sheet above stays open, and its cost is still taken.
  const create = page.getByLabel("Create", { exact: true }).filter({ visible: true });
  await expect(create).toHaveCount(1);
  await setStatus(service, id, "DONE");
  await expect(create).toHaveCount(0);
  await button(page, "Done").click();
  await seeAnywhere(page, "$3.00");
});

test("a cost whose sheet was closed before its answer got lost is booked once", async ({ page, service }) => {
  await open(page, service, PUMP);
  await beginCost(page);
  await button(page, "Next").click();
  await field(page, "Cost").fill("3");

  const request = await holdRequest(page, "mutation CreateWorkOrderExpenditure(", () =>
    button(page, "Done").click(),
  );
  await page.goBack();
  await expect(page.getByRole("dialog")).toBeHidden();
  // The service books the cost, but the page is given a failure. Further requests are blocked
  // before that, so it can't look the cost up and keeps a draft of something that exists already.
  await request.fetch();
  await page.route(/graphql/, (route) => route.abort());
  await request.abort();
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();

  // The app ends.
  await page.reload();
  await page.getByRole("searchbox").fill(PUMP);
  await button(page, new RegExp(PUMP)).first().click();
  await beginCost(page);
  await answer(page, "Continue Draft");
  await button(page, "Next").click();
  await expect(field(page, "Cost")).toHaveValue("3");
  await button(page, "Done").click();
  await expect(button(page, /^\$3\.00/)).toHaveCount(1);
  // The count covers the time before and after the reload: the draft is matched with the booked
  // cost instead of being sent again.
  expect(await getSent(service, "CreateWorkOrderExpenditure")).toHaveLength(1);
});

test("a cost that is saved in the background isn't offered again after the system has ended the app", async ({
  page,
  service,
}) => {
  await open(page, service, PUMP);
  await beginCost(page);
  await button(page, "Next").click();
  await field(page, "Cost").fill("3");
  const release = await holdAnswer(page, "mutation CreateWorkOrderExpenditure(", () =>
    button(page, "Done").click(),
  );
  // Nothing moves in the background.
  await page.evaluate(() => void (Element.prototype.animate = () => new Animation()));
  // Without animations, the sheet may not finish closing. The draft therefore has to be cleared by
  // the answer itself, not by the end of the sheet.
  const answered = getAnswer(page, "mutation CreateWorkOrderExpenditure(");
  release();
  await answered;
  // The draft is JSON inside a stored string, hence the escaped quotes. The storage has to be free
  // of it before the reload, which would otherwise cut the clearing short.
  await expect.poll(() => getStored(page)).not.toContain('cost\\":\\"3');
  await page.reload();
  await page.getByRole("searchbox").fill(PUMP);
  await button(page, new RegExp(PUMP)).first().click();
  await beginCost(page);
  await expect(button(page, "Next")).toBeVisible();
  await expect(getAlert(page)).toBeHidden();
});

test("a late answer leaves the cost that is entered next alone", async ({ page, service }) => {
  await open(page, service, PUMP);
  await button(page, /^Other Costs/).click();
  await button(page, "My Other Costs").click();
  // Stops with the amount entered and the sheet open, so that the test decides when to press
  // “Done”.
  async function enter(amount: string) {
    await button(page, "Create").click();
    await button(page, "Next").click();
    await field(page, "Cost").fill(amount);
  }
  await enter("3");
  await service.control("fail", { name: "CreateWorkOrderExpenditure", how: "hang" });
  await button(page, "Done").click();
  await expect.poll(() => getSent(service, "CreateWorkOrderExpenditure")).toHaveLength(1);
  // A correction would come too late, and close with the sheet as if it were saved.
  await expect(field(page, "Cost").click({ trial: true, timeout: 1000 })).rejects.toThrow("intercepts");
  // The first sheet is closed while its mutation hangs, and the answer comes when the second one
  // already holds 5. It may neither close that sheet nor empty it, and both costs have to be
  // listed in the end.
  await getInSheet(page, "Cancel").click();
  await expect(page.getByRole("dialog")).toBeHidden();
  await enter("5");
  await service.control("release");
  await button(page, "Done").click();
  await expect(button(page, /^\$5\.00/)).toBeVisible();
  await expect(button(page, /^\$3\.00/)).toBeVisible();
});

test("offline, a procedure is filled, a file added and the work completed; all of it arrives", async ({
  page,
  service,
}) => {
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  await button(page, /Replace the V-belt/).click();
  await seeAnywhere(page, "Using Offline Cache");
  await button(page, "Start Procedure").click();
  await page.getByRole("checkbox").first().click();
  await seeAnywhere(page, "Data will be synced when going out of offline mode");
  await page
    .getByText(/Add.*File/i)
    .first()
    .click();
  await pickFile(page, "My Files", makeTextFile("note #1.txt", "One belt"));
  await seeAnywhere(page, "note #1.txt");
  await page.goBack();
  // The ticked box and the added file make the two steps, though neither has reached the service
  // yet.
  await seeAnywhere(page, "2 Steps Completed");
  await radio(page, "Done").click();
  await answer(page, "Mark as Done");
  await expect(radio(page, "Done")).toBeChecked();

  await page.goBack();
  await setConnected(page, true);
  await button(page, GO_ONLINE).click();
  const id = await findWorkOrder(service, "Replace the V-belt");
  // What was done offline is sent after going online, so the service is polled until the status
  // and both rows are there. The file “note #1.txt” arrives as “note1.txt”, without the blank and
  // the “#”.
  await expect
    .poll(() => getArrived(service, id))
    .toMatchObject({
      status: "DONE",
      rows: { "Power is off": ["checked"], "Delivery note": ["note1.txt"] },
    });
});

test("parts are picked and counted, and come back after a refusal", async ({ page, service }) => {
  await open(page, service, "Order new carbon filters");
  await button(page, /^Parts/).click();
  await text(page, "Pump Seal Kit").click();
  await button(page, "Next").click();
  const quantity = field(page, "Enter needed quantity");
  await quantity.fill("999");
  await seeAnywhere(page, "Quantity needed is more than the quantity available.");
  // A click into the field has to select its content, so that typing 2 gives “2” and not “9992”.
  // Filling has left the focus in the field, and Tab takes it out first.
  await page.locator("body").press("Tab");
  await quantity.click();
  await expect.poll(() => page.evaluate(() => getSelection()?.toString())).toBe("999");
  await page.keyboard.type("2");
  await refuse(service, "EditWorkOrder", "No.");
  await button(page, "Done").click();
  await answer(page, "OK");
  await expect(quantity).toHaveValue("2");
  await service.control("fail", { name: "EditWorkOrder", how: "hang" });
  await button(page, "Done").click();
  await seeAnywhere(page, "Updating…");
  await expect(button(page, "Edit")).toBeHidden();
  await service.control("release");
  await seeAnywhere(page, "Updated successfully!");
  await expect(button(page, "Edit")).toBeVisible();
  await seeAnywhere(page, /2 units x/);

  await button(page, "Edit").click();
  await quantity.fill("3");
  // The parts are held on their way while the person goes back and presses “Done”. When they fail,
  // that completion has to ask before it goes on.
  const sent = await holdRequest(page, "mutation EditWorkOrder(", () => button(page, "Done").click());
  await goBack(page);
  await radio(page, "Done").click();
  await sent.abort();
  // A work order that is done would take them no more.
  await answer(page, "Cancel");
  // The person has left the parts by then, so the message begins with the work order's number, its
  // title in brackets and the name of the screen.
  expect(await closeAlert(page, "Couldn't connect")).toMatch(/^#\d+ \(.+\), Parts Needed: /m);
  await page.unrouteAll();
  await button(page, /^Parts/).click();
  await answer(page, "Continue Draft");
  await expect(quantity).toHaveValue("3");
  await button(page, "Done").click();
  await seeAnywhere(page, /3 units x/);
  // A count that was saved must also leave the stored drafts, or the next visit would offer it
  // again.
  await expect.poll(() => getStored(page)).not.toContain('quantityUsed\\":\\"3');

  await button(page, "Edit").click();
  await quantity.fill("30");
  await loseAnswer(page, "EditWorkOrder");
  await button(page, "Done").click();
  await closeAlert(page, "Couldn't connect");
  // Two visits, because the draft must not be used up by the first one that opens it and goes back
  // without saving.
  for (const _visit of [1, 2]) {
    await goBack(page);
    await goBack(page);
    await button(page, /^Parts/).click();
    await answer(page, "Continue Draft");
    await expect(quantity).toHaveValue("30");
  }
  // The page last knew of 3, but the service has taken the 30 without an answer. So 3 is a change
  // after all and has to be sent.
  await quantity.fill("3");
  await button(page, "Done").click();
  await seeAnywhere(page, "Updated successfully!");
  await seeAnywhere(page, /3 units x/);

  await button(page, "Edit").click();
  await quantity.fill("4");
  await goBack(page);
  await button(page, "Edit").click();
  // The whole storage is searched for this figure. One as unusual as 5125 won't turn up there by
  // chance, as a 4 might.
  await quantity.fill("5125");
  await expect.poll(() => getStored(page)).toContain("5125");
  await page.reload();
  await text(page, "Order new carbon filters").click();
  await button(page, /^Parts/).click();
  await answer(page, "Continue Draft");
  await expect(quantity).toHaveValue("5125");
  // Going back from the restored draft gives it up: the screen shows the 3 units that are stored,
  // and 5125 is gone from the storage.
  await goBack(page);
  await seeAnywhere(page, /3 units x/);
  expect(await getStored(page)).not.toContain("5125");

  await button(page, "Edit").click();
  await quantity.fill("4");
  await loseAnswer(page, "EditWorkOrder");
  await button(page, "Done").click();
  await closeAlert(page, "Couldn't connect");
  await goBack(page);
  await seeAnywhere(page, /4 units x/);
  await goBack(page);
  await radio(page, "Done").click();
  // They have arrived, so nothing is asked.
  await expect(radio(page, "Done")).toBeChecked();
});

test("beside a part that another client has booked twice, one is removed", async ({ page, service }) => {
  const id = await open(page, service, "Order new carbon filters");
  const { organization } = (await ask(service, "{ me { organization { parts { data { id } } } } }")).me;
  const [partId, other] = organization.parts.data.map((part: { id: number }) => part.id);
  // The quantities follow the position: 1 for the other part, then 2 and 3 for the one that is
  // booked twice. With the first row removed, the first quantity left must be 2; mixing up the two
  // equal parts would show something else.
  const partsUsed = [other, partId, partId].map((each, index) => ({ partId: each, quantityUsed: index + 1 }));
  await ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
    input: { workOrderId: id, workOrder: { partsUsed } },
  });
  await press(page, /^Parts.*\$/, "Edit");
  await button(page, "Remove").first().click();
  const quantities = field(page, "Enter needed quantity");
  await expect(quantities).toHaveCount(2);
  await expect(quantities.first()).toHaveValue("2");
});

/** Resolves the work order's id, once the form asks how many of a part are needed. */
async function beginPartCount(page: Page, service: Service): Promise<number> {
  const id = await open(page, service, "Order new carbon filters");
  await button(page, /^Parts/).click();
  await text(page, "Pump Seal Kit").click();
  await button(page, "Next").click();
  return id;
}

/**
 * Starts from the details and takes the quantity that the form suggests. It doesn't wait for the
 * save, so a caller can hold or fail it, and has to see to the order itself.
 */
async function addPart(page: Page, name: string): Promise<void> {
  await press(page, /^Parts/);
  await checkbox(page, name).click();
  await press(page, "Next", "Done");
}

test("the only part can still be removed after a refusal", async ({ page, service }) => {
  await open(page, service, "Order new carbon filters");
  await addPart(page, "Pump Seal Kit");
  await press(page, "Edit", "Remove");
  // The refusal leaves the form without a part while the service still has it. The second “Done”
  // must send the removal again rather than take the empty form for unchanged.
  await refuse(service, "EditWorkOrder");
  await press(page, "Done");
  await closeAlert(page);
  await press(page, "Done");
  await see(page, "There are no Parts on this Work Order");
});

test("a first part that arrived unnoticed, or from a colleague, can be removed", async ({
  page,
  service,
}) => {
  const id = await open(page, service, "Order new carbon filters");
  await loseAnswer(page, "EditWorkOrder");
  await addPart(page, "Pump Seal Kit");
  await closeAlert(page, "An error occurred");
  // To the page this work order had no part before, so the emptied form looks like its beginning.
  // The service has one, though, and the removal has to go out, even after a refusal.
  await refuse(service, "EditWorkOrder");
  await press(page, "Remove", "Done");
  await closeAlert(page);
  await press(page, "Done");
  await see(page, "There are no Parts on this Work Order");

  await goBack(page);
  await press(page, /^Parts/);
  await goBack(page);
  const { parts } = (await ask(service, "{ me { organization { parts { data { id } } } } }")).me.organization;
  const workOrder = `{ partsUsed: [{ partId: ${parts.data[0].id}, quantityUsed: 1 }] }`;
  await ask(
    service,
    `mutation { editWorkOrder(input: { workOrderId: ${id}, workOrder: ${workOrder} }) { success } }`,
  );
  await see(page, "1 unit x");
  await press(page, "Edit", "Remove", "Done");
  await see(page, "There are no Parts on this Work Order");
});

test("parts that are added one after the other on a slow line are all there before the work order is done", async ({
  page,
  service,
}) => {
  const id = await open(page, service, "Order new carbon filters");
  const names = ["Pump Seal Kit", "Door Sensor", "Gearbox Oil"] as const;
  // The first save hangs while two more parts are added, one of them within the work order's own
  // form. A later save has to include the parts before it; one based on what the service had so
  // far would drop them.
  await service.control("fail", { name: "EditWorkOrder", how: "hang" });
  await addPart(page, names[0]);
  await goBack(page);
  await press(page, "Edit");
  await addPart(page, names[1]);
  await press(page, "Update");
  await goBack(page);
  await addPart(page, names[2]);
  await goBack(page);
  await radio(page, "Done").click();
  await service.control("release");
  const query = `{ workOrder(id: ${id}) { status parts { part { name } } } }`;
  const read = async () => (await ask(service, query)).workOrder;
  // The parts are read once the status is “DONE”, since the completion has to come after the three
  // saves. They are expected in the order in which they were added.
  await expect.poll(async () => (await read()).status).toBe("DONE");
  expect((await read()).parts).toEqual(names.map((name) => ({ part: { name } })));
});

test("whoever presses Done is asked about a second part that couldn't be saved, too", async ({
  page,
  service,
}) => {
  await open(page, service, "Order new carbon filters");
  const first = await holdRequest(page, "mutation EditWorkOrder(", () => addPart(page, "Pump Seal Kit"));
  await goBack(page);
  await addPart(page, "Door Sensor");
  await goBack(page);
  await radio(page, "Done").click();
  // The second save goes out when the first is through, so letting the first one continue is the
  // action that brings it forth. “Done” was pressed before that and still has to ask about it.
  const second = await holdRequest(page, "mutation EditWorkOrder(", () => first.continue());
  await second.abort();
  await answer(page, "Cancel");
  await closeAlert(page, "Couldn't connect");
  await expect(radio(page, "Done")).not.toBeChecked();
});

test("whoever counts parts while a colleague finishes the work order reads why they aren't saved", async ({
  page,
  service,
}) => {
  const id = await beginPartCount(page, service);
  await setStatus(service, id, "DONE");
  await button(page, "Done").click();
  await closeAlert(page, /while its status is .Done/);
});

test("what a colleague has counted or written, too, is shown before it is replaced", async ({
  page,
  service,
}) => {
  const id = await beginPartCount(page, service);
  const quantity = field(page, "Enter needed quantity");
  await quantity.fill("2");
  const query = "query ($id: Int!) { workOrder(id: $id) { parts { part { id } quantityUsed } } }";
  const getParts = async () => (await ask(service, query, { id })).workOrder.parts;
  const { organization } = (await ask(service, "{ me { organization { parts { data { id name } } } } }")).me;
  const { id: partId } = organization.parts.data.find(
    ({ name }: { name: string }) => name === "Pump Seal Kit",
  );
  // Sets the count as a colleague; `others` puts further fields of the work order into the same
  // mutation.
  const count = (quantityUsed: number, others = {}) =>
    ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
      input: { workOrderId: id, workOrder: { partsUsed: [{ partId, quantityUsed }], ...others } },
    });

  // The form was opened before the work order had a part, and now says 2. The first save stops and
  // shows the colleague's 3; after that, the person's 5 replaces it.
  await count(3);
  await button(page, "Done").click();
  await closeAlert(page, /Not saved yet.*Pump Seal Kit: 3/s);
  await quantity.fill("5");
  await button(page, "Done").click();
  await seeAnywhere(page, /5 units x/);
  expect(await getParts()).toEqual([{ part: { id: partId }, quantityUsed: 5 }]);

  await goBack(page);
  await button(page, "Edit").click();
  await button(page, /^Part Needed/).click();
  await quantity.fill("6");
  await button(page, "Done").click();
  const permit = field(page, "Permit number");
  await permit.fill("P-1");
  await button(page, "Update").click();
  await expect(permit).toBeHidden();
  const values = "query ($id: Int!) { workOrder(id: $id) { customFieldValues { workOrderFieldId value } } }";
  const getPermit = async () => (await ask(service, values, { id })).workOrder.customFieldValues[0];

  await button(page, "Edit").click();
  await permit.fill("P-2");
  await count(7, { customFieldValues: [{ ...(await getPermit()), value: "P-3" }] });
  await button(page, /^Part Needed/).click();
  await quantity.fill("8");
  // The colleague counts a second time while the person's 8 is already typed. The alert has to
  // show this 9 and not the 7 from before.
  await count(9);
  await button(page, "Done").click();
  await button(page, "Update").click();
  // Both conflicts come in one message, the permit and the part; the `s` flag lets `.*` run across
  // the line breaks between them. The next “Update” then stores the person's P-2 and 8.
  await closeAlert(page, /Not saved yet.*P-3.*Pump Seal Kit: 9/s);
  await button(page, "Update").click();
  await expect(permit).toBeHidden();
  expect(await getParts()).toEqual([{ part: { id: partId }, quantityUsed: 8 }]);
  expect(await getPermit()).toMatchObject({ value: "P-2" });
});

/** Resolves while the report still waits for what was changed before. */
async function beginExport(page: Page): Promise<void> {
  await chooseOption(page, "Export to PDF");
  await button(page, "Export").click();
  await expect(text(page, "Exporting…")).toBeVisible();
}

/**
 * Lets the change to “On Hold” fail while an export waits for it, then closes both alerts. The
 * export screen stays open and the hold's route in place, so callers clear the routes before they
 * go on.
 */
async function failStatusDuringExport(page: Page): Promise<void> {
  const status = await holdRequest(page, "mutation ChangeWorkOrderStatus(", () =>
    radio(page, "On Hold").click(),
  );
  await beginExport(page);
  await status.abort();
  // The status hasn't been changed, and the report isn't made.
  await expect(getAlert(page)).toContainText(["Couldn't connect", "Not saved yet"]);
  // The alerts lie one above the other. The last in the page is on top and has to be closed first.
  for (const _ of ["report", "status"]) await button(getAlert(page).last(), "OK").click();
}

test("a report waits for the comment that it is about, and isn't made without it", async ({
  page,
  service,
}) => {
  await open(page, service, "Weekly check of the fire extinguishers");
  await tab(getTop(page), /Comments/i).click();
  await page.getByPlaceholder("Write a comment…").fill("Mind the label");
  const comment = await holdRequest(page, "mutation CreateUserMessage(", () => press(page, "Send"));
  await tab(getTop(page), "Details").click();
  await beginExport(page);
  // While the comment is held, the service must not have been asked for a report. The wait for the
  // report is set up before the comment goes on, so the request can't slip by.
  expect(await getSent(service, "DownloadWorkOrder")).toEqual([]);
  const report = page.waitForRequest((request) => !!request.postData()?.includes("DownloadWorkOrder("));
  await comment.continue();
  await report;
  await page.unrouteAll();

  await goBack(page);
  await tab(getTop(page), /Comments/i).click();
  await refuse(service, "CreateUserMessage", "Not today.");
  await page.getByPlaceholder("Write a comment…").fill("See the picture");
  await press(page, "Send");
  await closeAlert(page, "Not today.");
  await tab(getTop(page), "Details").click();
  await chooseOption(page, "Export to PDF");
  await button(page, "Export").click();
  await seeAnywhere(page, "Comments: Not saved yet");
  // The one report is from the first half of the test; the refused comment has kept the second
  // from being made.
  expect(await getSent(service, "DownloadWorkOrder")).toHaveLength(1);
});

test("a report waits for the time and the status that were changed just before, and isn't made without them", async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Count the spare belts");
  await open(page, service, "Count the spare belts");
  await failStatusDuringExport(page);
  expect(await getSent(service, "DownloadWorkOrder")).toEqual([]);
  await page.unrouteAll();
  await goBack(page);

  await press(page, "Start Timer");
  // Less than a second isn't logged.
  await expect(page.getByRole("timer")).toHaveText(/^00:00:0[1-9]$/);
  // Completing logs the timer's time first and changes the status after it, so holding the time
  // holds back both. When the report is asked for, the service has to have the work order as done.
  const time = await holdRequest(page, "mutation CreateWorkOrderTime(", () => radio(page, "Done").click());
  await beginExport(page);
  const report = page.waitForRequest((request) => !!request.postData()?.includes("DownloadWorkOrder("));
  await time.continue();
  await report;
  const { workOrder } = await ask(service, `{ workOrder(id: ${id}) { status } }`);
  expect(workOrder.status).toBe("DONE");
});

test("a report waits for a file of the procedure, and isn't made if the status fails meanwhile", async ({
  page,
  service,
}) => {
  await startWithSlowFile(page, service);
  await expect(text(page, /Uploading/)).toBeVisible();
  await goBack(page);
  await failStatusDuringExport(page);
  await page.unrouteAll();

  // A fresh export from the same screen, with the upload still hanging. The status that failed
  // before no longer stands in its way, but the file does until it is released.
  await button(page, "Export").click();
  await expect(text(page, "Exporting…")).toBeVisible();
  expect(await getSent(service, "DownloadWorkOrder")).toEqual([]);
  await service.control("release");
  await expect.poll(() => getSent(service, "DownloadWorkOrder")).toHaveLength(1);
  expect(await getSent(service, "FillWorkOrderFormValue")).toHaveLength(1);
});

test("a report waits for the procedure's answers, and isn't made without one that can't be saved", async ({
  page,
  service,
}) => {
  await open(page, service, "Weekly check of the fire extinguishers");
  await press(page, "Start Procedure");
  // The refusal is prepared at the service and the request held before it gets there. So the
  // failure comes at the moment when the test lets it continue, with both a mail and an export
  // waiting for it.
  await refuse(service, "FillWorkOrderFormValue");
  const filling = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    radio(page, "FAIL").click(),
  );
  await goBack(page);
  await chooseOption(page, "Email to Vendors");
  await page.getByRole("textbox").last().fill("Bring two ladders");
  await checkbox(page, /Northgate/).click();
  await button(page, "Send").click();
  await seeAnywhere(page, /^Preparing PDF/);
  await goBack(page);
  await beginExport(page);
  await filling.continue();
  await seeAnywhere(page, "Procedure: Not saved yet");
  // Whoever has left believes that the mail is on its way.
  await seeAnywhere(page, "Email to Vendors: Procedure: Not saved yet");
  expect(await getSent(service, "DownloadWorkOrder")).toEqual([]);
  expect(await getSent(service, "SendWorkOrderAsEmail")).toEqual([]);
  // Closes alerts until none is left, without relying on their number. The check gives up after
  // 100 milliseconds so that the next “OK” follows quickly.
  await expect(async () => {
    await press(page, "OK");
    await expect(getAlert(page)).toHaveCount(0, { timeout: 100 });
  }).toPass();
  await goBack(page);
  await chooseOption(page, "Email to Vendors");
  await answer(page, "Continue Draft");
  await expect(page.getByRole("textbox").last()).toHaveValue("Bring two ladders");
});

test("a work order is exported, and sent to its vendor", async ({ page, service }) => {
  await open(page, service, "Order new carbon filters");
  await chooseOption(page, "Export to PDF");
  // The location's address is part of the basic information, so its own option has to disappear
  // along with it.
  await checkbox(page, "Include Basic Information").click();
  await expect(checkbox(page, "Include Location Address")).toBeHidden();
  await button(page, "Export").click();
  await expect
    .poll(() => getSent(service, "DownloadWorkOrder"))
    .toMatchObject([
      {
        input: {
          exportOptions: {
            includeBasicInformation: false,
            includedCustomFields: expect.arrayContaining(["Permit number"]),
          },
        },
      },
    ]);
  await page.goBack();

  await chooseOption(page, "Email to Vendors");
  await expect(checkbox(page, /Northgate/)).toBeChecked();
  const mail = await holdRequest(page, "SendWorkOrderAsEmail(", () => button(page, "Send").click());
  // Otherwise the next mail would be dropped, and seem to have gone out with this one.
  await expect(button(page, "Send")).toBeDisabled();
  await mail.continue();
  await seeAnywhere(page, "Sent to vendors!");
  await page.unrouteAll();
  // Once the mail has gone out, no vendor is ticked any more. A second press therefore sends
  // nothing and asks for a choice, and one mail stays on record.
  await button(page, "Send").click();
  await seeAnywhere(page, "You need to select at least one");
  // The mail has options of its own: basic information was switched off for the export and is
  // still included here.
  expect(await getSent(service, "SendWorkOrderAsEmail")).toMatchObject([
    { input: { exportOptions: { includeBasicInformation: true, comments: false } } },
  ]);

  // A PDF takes its time: many leave before it was sent.
  await checkbox(page, /BlueWave/).click();
  await checkbox(page, "Costs").click();
  const first = await holdRequest(page, "SendWorkOrderAsEmail(", () => button(page, "Send").click());
  await page.goBack();
  await expect(button(page, "Send")).toBeHidden();
  // The wait for the answer starts together with the request, so an answer that comes at once
  // isn't missed.
  await Promise.all([getAnswer(page, "SendWorkOrderAsEmail("), first.continue()]);
  await page.unrouteAll();

  // The next mail begins with the options of the last one, also if the app ends.
  await chooseOption(page, "Email to Vendors");
  // The work order's own vendor is ticked when the screen opens, so this click takes it out, and
  // the next one ticks the other vendor instead.
  await checkbox(page, /Northgate/).click();
  await checkbox(page, /BlueWave/).click();
  const message = getTop(page).getByRole("textbox").last();
  await message.fill("Bring two of them.");
  const request = await holdRequest(page, "SendWorkOrderAsEmail(", () => button(page, "Send").click());
  await page.goBack();
  await expect(button(page, "Send")).toBeHidden();
  await loseRequest(page, request);
  await page.reload();
  await text(page, "Order new carbon filters").click();
  await chooseOption(page, "Email to Vendors");
  // The request was lost after the screen was left, so the page can't tell whether the mail went
  // out. The draft has to bring back the text and the vendor, and “Costs” stays off from the mail
  // before.
  await expect(getAlert(page)).toContainText("We don’t know whether this was sent");
  await answer(page, "Continue Draft");
  await expect(message).toHaveValue("Bring two of them.");
  await expect(checkbox(page, /BlueWave/)).toBeChecked();
  await expect(checkbox(page, /Northgate/)).not.toBeChecked();
  await expect(checkbox(page, "Costs")).not.toBeChecked();
  await loseAnswer(page, "SendWorkOrderAsEmail");
  await button(page, "Send").click();
  await seeAnywhere(page, /^We don’t know whether this was sent/);
});

test("a work order isn't sent to its vendor once they are deleted", async ({ page, service }) => {
  await open(page, service, "Order new carbon filters");
  const { me } = await ask(service, "{ me { organization { vendors { id name } } } }");
  const vendors: { id: number; name: string }[] = me.organization.vendors;
  const id = vendors.find(({ name }) => name.startsWith("Northgate"))?.id;
  // The work order still refers to the vendor, but once deleted it must not be ticked in advance.
  // “Send” therefore finds nobody chosen.
  await ask(service, `mutation { archiveVendor(vendorId: ${id}, archive: true) { success } }`);
  await chooseOption(page, "Email to Vendors");
  await expect(checkbox(page, /BlueWave/)).toBeVisible();
  await press(page, "Send");
  await seeAnywhere(page, "You need to select at least one");
});

test("a due date's day is named by the clock, also on a screen that lay under another", async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Count the spare belts");
  const tomorrow = new Date(Date.now() + 24 * 60 * 60 * 1000);
  await ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
    input: { workOrderId: id, workOrder: { dueDate: { date: tomorrow.toISOString(), isFullDay: true } } },
  });
  // Installed before the page is loaded, so that the app takes its time from this clock.
  await page.clock.install();
  await open(page, service, "Count the spare belts");
  await see(page, "Tomorrow");
  // A jump of 24 hours turns the due date from tomorrow into today, without any change at the
  // service.
  await page.clock.fastForward("24:00:00");
  await see(page, "Today");
  await button(page, "More Info").click();
  await expect(text(getTop(page), "Today")).toBeHidden();
  // This second day passes while “More Info” covers the details. The day's name has to be renewed
  // by the time they are shown again.
  await page.clock.fastForward("24:00:00");
  await goBack(page);
  await see(page, "Yesterday");
});
