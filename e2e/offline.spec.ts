/*
 * Runs the app in a browser against a test service and checks that work on work orders survives
 * lost connections, restarts, full storage, expired sessions and shared devices. Most scenarios
 * create work through `service`, sign in and let the device cache it, break something, work in the
 * page, reconnect, and then compare what the service holds (`getArrived`, `getLoggedTime`,
 * `getSent`) with what was entered. Faults come from three places: `service.control("fail")` makes
 * the service misbehave, routes and held requests stop traffic in the browser, and replaced
 * storage methods make the device seem full. These stay in force until they are used up, released
 * or removed, so a test lifts them before it expects data to arrive. Waits for a request, an
 * answer or a stored value stand between steps because the app saves and sends in the background.
 */
import type { Page } from "@playwright/test";
import { expect, getSession, getStateKey, leaveApp, openWith, type Service, signIn, test } from "./fixture";
import {
  getStored,
  GO_ONLINE,
  goOffline,
  setConnected,
  signInForOfflineWork,
  waitForCache,
  waitForOfflineCode,
} from "./support/connection";
import {
  button,
  buttonWith,
  checkbox,
  field,
  getAlert,
  getInSheet,
  getInBar,
  getTop,
  group,
  heading,
  radio,
  tab,
  text,
} from "./support/find";
import { asComment, assignProcedure, fillRow, getArrived, TITLE, withStopwatch } from "./support/offlineWork";
import {
  answer,
  askToSignIn,
  chooseOption,
  closeAlert,
  goBack,
  makeTextFile,
  openTab,
  pickFile,
  PICTURE,
  press,
  see,
  signInToTab,
  switchOrganization,
} from "./support/screen";
import {
  ask,
  expectHeldBack,
  getAnswer,
  getLoggedTime,
  getPath,
  getSent,
  holdAnswer,
  holdRequest,
  holdSubscriptions,
  loseAnswer,
  makeInviteLink,
  makeWorkOrder,
  refuse,
  setStatus,
  startWorkstation,
} from "./support/service";

/**
 * The assignee decides whether a work order belongs in the member's offline copy. `makeWorkOrder`
 * without a third argument makes one that isn't theirs, which some tests use as a contrast.
 */
const assignWork = (service: Service, title: string): Promise<number> =>
  makeWorkOrder(service, title, service.people.member);

/** The member's list, once it is cached, with a stopwatch on the work order "Grease the lift". */
async function openCachedList(page: Page, service: Service): Promise<number> {
  // The work order has to exist before the sign-in: the stopwatch that is put into the app's state
  // refers to its id. That stopwatch reads 30 minutes, so the tests that log it expect 1800
  // seconds at the service.
  const id = await assignWork(service, "Grease the lift");
  await signInForOfflineWork(page, service, service.people.member, withStopwatch(id));
  return id;
}

/** The member's procedure, with all that offline mode needs. Resolves its work order's id. */
async function startProcedure(page: Page, service: Service): Promise<number> {
  // The procedure is assigned before the sign-in so that it is part of what gets cached. The steps
  // after that are taken online, and the last wait makes sure that the form is on the screen
  // before a caller fills it or cuts the connection.
  const id = await assignProcedure(service);
  await signInForOfflineWork(page, service, service.people.member);
  await buttonWith(page, TITLE).click();
  await button(page, "Start Procedure").click();
  await checkbox(page, "Power is off").waitFor();
  return id;
}

/** The device's copy isn't renewed after that. */
async function answerBesideOldCopy(page: Page, service: Service): Promise<number> {
  // The copy has to be complete before its renewal is stopped. From then on up to nine requests
  // for `WorkOrderDetails` hang, while the answer to "Remarks" still reaches the service. The
  // service is thus ahead of the device, which is the state that the callers need. They wait for
  // the arrival of "Dusty" themselves.
  const id = await startProcedure(page, service);
  await service.control("fail", { name: "WorkOrderDetails", how: "hang", times: 9 });
  await field(page, "Remarks").fill("Dusty");
  // Leaving the field is what sends the answer; `fill` alone leaves it half-typed. Tests that want
  // an unfinished entry leave this step out.
  await field(page, "Remarks").blur();
  return id;
}

/** As `startProcedure`, in offline mode. */
async function startProcedureOffline(page: Page, service: Service): Promise<number> {
  const id = await assignProcedure(service);
  await signInForOfflineWork(page, service, service.people.member);
  // Offline mode begins before the work order is opened, so its details and its procedure have to
  // come from the device. `startProcedure` opens both online instead.
  await goOffline(page);
  await buttonWith(page, TITLE).click();
  await button(page, "Start Procedure").click();
  return id;
}

/**
 * The browser still gets the page and its code, but no answers from the service. The app opens the tab that was used last,
 * and may ask something at once.
 */
async function restartWithoutService(page: Page): Promise<void> {
  // Lets through the page itself at "/" and whatever lies under "/assets/", and aborts the rest.
  // The routes stay on the page after this function returns, so a caller has to call
  // `page.unrouteAll()` before the service can be reached again.
  await page.route(
    ({ pathname }) => pathname !== "/" && !pathname.startsWith("/assets/"),
    (route) => route.abort(),
  );
  // A reload needs the network for the page and its code. The browser's own offline switch would
  // block those as well, so it is turned off and the routes alone keep the service away.
  await page.context().setOffline(false);
  // Code that is on its way when the routes go never arrives.
  const code = waitForOfflineCode(page);
  // The wait for the code is set up before the reload and awaited after it. Set up later, it could
  // miss code that had loaded in the meantime.
  await page.reload();
  await code;
}

/**
 * Waits until the timer is gone, because that is the sign that the time was taken over: on a full
 * device the timer stays. Without the wait, a following restart or time-out could come before the
 * time is recorded.
 */
async function logStopwatch(page: Page): Promise<void> {
  await button(page, "Stop").click();
  await expect(page.getByRole("timer")).toBeHidden();
}

test("work goes on without a connection and through a restart, and arrives once", async ({
  page,
  service,
}) => {
  const id = await openCachedList(page, service);
  await goOffline(page);
  await expect(tab(page, "Work Orders")).toContainText("OFF");
  await expect(heading(page, "Assigned to Me")).toBeVisible();
  // The copy is fresh here, so neither warning may show. Further down the clock is moved on by 60
  // × 86,400,000 ms, which is 60 days, and then the age of the cache has to be told.
  await expect(text(page, /may be missing|Cache last updated/)).toBeHidden();
  // The search has to work on the device's copy alone. "grease the l" is in lower case and breaks
  // off within a word, yet has to find "Grease the lift" and nothing else; "giraffe" has to give
  // the message for no results.
  await page.getByPlaceholder("Search Work Orders").fill("grease the l");
  await expect(buttonWith(page, "Requested by")).toHaveText([/Grease the lift/]);
  await page.getByPlaceholder("Search Work Orders").fill("giraffe");
  await expect(text(page, "no work orders corresponding to your search")).toBeVisible();
  await page.getByPlaceholder("Search Work Orders").clear();
  await logStopwatch(page);

  // Work of two months ago doesn't pass for today's.
  await page.clock.setSystemTime(Date.now() + 60 * 86_400_000);
  await leaveApp(page);
  await expect(text(page, /^Using Offline Cache\s+Cache last updated: /)).toBeVisible();

  await restartWithoutService(page);
  await expect(buttonWith(page, "Grease the lift")).toBeVisible();
  // Its photo and the assignee's.
  const pictures = buttonWith(page, "Lift stops between the floors").locator("img");
  // An image that couldn't be loaded has a natural width of 0, even though its element is visible.
  // Loading takes a moment, hence the poll, and the exact array also demands that there are two
  // pictures.
  await expect
    .poll(() => pictures.evaluateAll((all: HTMLImageElement[]) => all.map((one) => one.naturalWidth > 0)))
    .toEqual([true, true]);
  await buttonWith(page, "Syncing Status").click();
  await expect(text(page, "- 30m 0s will be logged.")).toBeVisible();
  await page.goBack();
  // Nothing may have reached the service yet. Without this check, a time that was sent too early
  // would look the same at the end as one that was sent on reconnecting.
  expect(await getLoggedTime(service, id)).toBe(0);

  // Takes away the routes that `restartWithoutService` has left behind. With them in place, the
  // requests of the synchronization would be aborted even though the connection is back.
  await page.unrouteAll();
  await setConnected(page, true);
  // The request is made to hang so that the progress message stays long enough to be seen. It has
  // to be set before the press, and `release` then lets the synchronization finish.
  await service.control("fail", { name: "SyncWorkOrderFields", how: "hang" });
  await buttonWith(page, GO_ONLINE).click();
  await expect(buttonWith(page, "Syncing in Progress…")).toBeVisible();
  await service.control("release");
  const success = page.getByRole("status").filter({ hasText: "Synchronized 1 Work Order" });
  await success.getByRole("button").click();
  await expect(success).toBeHidden();
  await expect(buttonWith(page, "Filter").first()).toBeVisible();
  await expect(buttonWith(page, "Syncing Status")).toBeHidden();
  // Accepts one run of digits in the tab's text and no second one: a label followed by "3" passes,
  // a label with "3" and a separate "1" doesn't. Nothing may be left there that counts waiting
  // work apart from the usual number.
  await expect(tab(page, "Work Orders")).toHaveText(/^\D*\d+\D*$/);
  // 30 minutes are 1800 seconds. Had the stopwatch been sent twice, the sum would be 3600, so the
  // exact value also proves that it arrived once.
  expect(await getLoggedTime(service, id)).toBe(1800);
});

test("whoever leaves before all work orders are on the device is told that some are missing", async ({
  page,
  service,
}) => {
  // Ten work orders of the member's own fill the first request for details, so that what else is
  // assigned to them needs a second one. The test depends on there being such a second request.
  for (let number = 1; number <= 10; number++) await assignWork(service, `Check hydrant ${number}`);
  let requests = 0;
  // The first one asks for ten.
  await page.route(/graphql/, (route) => {
    if (route.request().postData()?.includes("query WorkOrderDetails(")) requests += 1;
    // Returning without answering, continuing or aborting leaves a request hanging. Once the
    // second request for details has been counted, that happens to whatever GraphQL request comes
    // next, not just to details. The first batch has been let through by then, so the device ends
    // up with a part of the work.
    return requests > 1 ? undefined : route.fallback();
  });
  await page.clock.install();
  const code = waitForOfflineCode(page);
  await signIn(page, service, service.people.member);
  await openTab(page, "Work Orders");
  await code;
  // Going offline has to wait for the second request. Before it, the app might not have begun on
  // the rest, and the test would no longer be about a download that was cut short.
  await expect.poll(() => requests).toBe(2);
  await goOffline(page);
  await expect(buttonWith(page, "Check hydrant 10")).toBeVisible();
  await expect(text(page, "Some Work Orders may be missing.")).toBeVisible();
});

test("a whole work order is done offline, is all there after a restart, and arrives once", async ({
  page,
  service,
}) => {
  // Picks a file in a row of the procedure. The row is found by its group name, since several rows
  // have a button for adding files; `source` is the entry to choose in the menu that opens.
  async function pick(row: string, source: string, file: { name: string; mimeType: string; buffer: Buffer }) {
    await page.getByRole("group", { name: row }).getByRole("button").click();
    await pickFile(page, source, file);
  }
  // Serves twice: to fill the fields, and to check them after the restart. "Advice" is added
  // later, when it is typed without being finished, so that the same loop covers it too.
  const texts: Record<string, string> = { Remarks: "Dusty", Pressure: "7.5", Cost: "12", Hours: "99999" };
  const id = await assignProcedure(service);
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  // These views have nothing to show without the service. The test visits them first and returns
  // to the work orders, where the next step begins.
  await test.step("what needs the service says so", async () => {
    await openTab(page, "Messages");
    await expect(text(page, "this view is not available.")).toBeVisible();
    await openTab(page, "More");
    await button(page, "Meters").click();
    await expect(heading(page, "Meters")).toBeVisible();
    await expect(text(page, "this view is not available.")).toBeVisible();
    await openTab(page, "Work Orders");
  });

  await test.step("the work is timed, and its procedure filled", async () => {
    await buttonWith(page, TITLE).click();
    await button(page, "Start Procedure").click();
    await button(page, "Start Timer").click();
    // "20:00" is twenty minutes on the page's clock, not in real time. The time is paused and
    // logged, and is expected as about 1200 seconds at the end and as "20m" after the restart.
    await page.clock.fastForward("20:00");
    await button(page, "Pause").click();
    await logStopwatch(page);
    await checkbox(page, "Power is off").click();
    for (const [name, text] of Object.entries(texts)) {
      await field(page, name).fill(text);
      await field(page, name).blur();
    }
    await buttonWith(page, "Next service").click();
    await buttonWith(page, " 15th, ").click();
    await button(page, "Done").click();
    await checkbox(page, "Belt").click();
    for (const name of ["Worn", "Yes", "PASS"]) await radio(page, name).click();
    await page.getByRole("group", { name: "Valve" }).getByRole("button", { name: "Add note" }).click();
    await field(page, "Enter Note").fill("Hisses");
    await field(page, "Enter Note").blur();
    await pick("Report", "My Files", {
      name: "report.txt",
      mimeType: "text/plain",
      buffer: Buffer.from("Fine"),
    });
    // A screenshot serves as the photo because it is a real PNG. The test later checks the natural
    // width of the picture, which plain text under an image's name would fail.
    await pick("Gauge", "My Photos", {
      name: "gauge.png",
      mimeType: "image/png",
      buffer: await page.screenshot(),
    });
  });

  await test.step("an answer for which the device has no room is given again", async () => {
    // The device has room for the photo, but not for the record that names it.
    await page.evaluate(() => {
      // The original method is kept so that the replacement can call it and put it back. It is
      // called with `createWritable.call(this)` because it needs the file handle as its receiver;
      // for the same reason the replacement is a `function` and not an arrow function.
      const { createWritable } = FileSystemFileHandle.prototype;
      FileSystemFileHandle.prototype.createWritable = function refuseRecord() {
        if (this.name !== "work_order.json") return createWritable.call(this);
        // The original returns before the refusal is given, so exactly one write of
        // "work_order.json" fails. The answer then shows that it wasn't saved, and "Try Again"
        // succeeds without further preparation.
        FileSystemFileHandle.prototype.createWritable = createWritable;
        return Promise.reject(new DOMException("", "QuotaExceededError"));
      };
    });
    await button(page, "Done").click();
    await button(page, "OK").click();
    await buttonWith(page, "Tap to try updating again.").click();
    await button(page, "Try Again").click();
    await expect(buttonWith(page, "Tap to try updating again.")).toBeHidden();
    await button(page, "Tap here to sign").click();
    // The signature is drawn with the mouse: hovering puts the pointer on the block, and the move
    // is split into five steps so that the block gets several points of a line and not just its
    // end.
    await page.getByRole("img", { name: "Signature Block" }).hover();
    await page.mouse.down();
    await page.mouse.move(120, 200, { steps: 5 });
    await page.mouse.up();
    await button(page, "Save").click();
    await expect(buttonWith(page, /^signature-app/)).toBeVisible();
  });

  await test.step("the status is changed, and a comment written", async () => {
    await page.goBack();
    await radio(page, "On Hold").click();
    // Once it is shown, it is stored on the device.
    await expect(radio(page, "On Hold")).toBeChecked();
    // The event is dispatched to the tab itself, so the press doesn't depend on where the pointer
    // would land or on what lies over the tab.
    await tab(page, "Comments").dispatchEvent("click");
    await expect(text(page, "created the work order.")).toBeVisible();
    await page.getByPlaceholder("Write a comment…").fill("Waiting for a filter");
    await button(page, "Send").click();
    // The comment is written to the device after the press. The restart below could come before
    // that, so the test waits until the stored state contains "PRISTINE".
    await expect.poll(() => getStored(page)).toMatch(/PRISTINE/);
  });

  await test.step("all is there after a restart, also what was being typed", async () => {
    await tab(page, "Details").dispatchEvent("click");
    await button(page, "View Procedure").first().click();
    // There is no blur here, on purpose: the restart interrupts the typing. The text has to come
    // back all the same, and to arrive with the finished answers.
    await field(page, "Advice").fill("Change the hose");
    texts.Advice = "Change the hose";
    await restartWithoutService(page);
    await buttonWith(page, TITLE).click();
    await expect(radio(page, "On Hold")).toBeChecked();
    await expect(text(page, /^20m/)).toBeVisible();
    await button(page, "View Procedure").first().click();
    for (const name of ["Power is off", "Belt"]) await expect(checkbox(page, name)).toBeChecked();
    for (const name of ["Worn", "Yes", "PASS"]) await expect(radio(page, name)).toBeChecked();
    // The stored text is used as a pattern, so a field may show more than was typed. For "12" in
    // "Cost", a display such as "12.00" passes as well.
    for (const [name, text] of Object.entries(texts))
      await expect(field(page, name)).toHaveValue(new RegExp(text));
    await expect(text(page, "Hisses")).toBeVisible();
    await expect(text(page, "report.txt")).toBeVisible();
    for (const name of [/^gauge/, /^signature-app/]) {
      const picture = buttonWith(page, name).locator("img");
      await expect
        .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
        .toBeGreaterThan(0);
    }
    // In its own proportions, as online.
    const signature = await buttonWith(page, /^signature-app/).boundingBox();
    // The line was drawn across a wide block, so a picture that keeps its proportions is more than
    // twice as wide as it is high. A square thumbnail would fail. If there is no box, the
    // comparison is with an undefined width and fails too.
    expect(signature?.width).toBeGreaterThan(2 * (signature?.height ?? 0));
    await page.goBack();
    await tab(page, "Comments").dispatchEvent("click");
    await expect(text(page, "Waiting for a filter").first()).toBeVisible();
    await page.goBack();
    // Checked while the service is still out of reach: status, time, rows and comments have to be
    // untouched. What is found there after reconnecting can then only come from the
    // synchronization.
    expect(await getArrived(service, id)).toEqual({ status: "OPEN", time: 0, rows: {}, comments: [] });
  });

  await test.step("all arrives, once", async () => {
    await page.unrouteAll();
    await setConnected(page, true);
    // With the synchronization hanging, the work order can be opened in the middle of it. "See
    // Status" has to be there at that moment; after the release the status that was chosen offline
    // has to stand.
    await service.control("fail", { name: "SyncWorkOrderFields", how: "hang" });
    await buttonWith(page, GO_ONLINE).click();
    await buttonWith(page, TITLE).click();
    await expect(button(page, "See Status")).toBeVisible();
    await service.control("release");
    await expect(radio(page, "On Hold")).toBeChecked();
    // `toEqual` compares the whole object, so an additional row or a second copy of the comment
    // fails. The time may be off by less than 50 seconds, because a precision of -2 means half of
    // 10², which leaves room for seconds that pass between the presses. Each row lists its value
    // first and then its note or files, as in "Valve" with "Hisses".
    expect(await getArrived(service, id)).toEqual({
      status: "ON_HOLD",
      time: expect.closeTo(1200, -2),
      comments: ["Waiting for a filter"],
      rows: {
        "Power is off": ["checked"],
        Remarks: ["Dusty"],
        Advice: ["Change the hose"],
        Pressure: ["7.5"],
        Cost: [expect.stringMatching(/^12/)],
        Hours: ["99999"],
        "Next service": [expect.stringMatching(/^\d{4}-/)],
        Replaced: ['["Belt"]'],
        Hose: ["Worn"],
        Quiet: [expect.stringMatching(/yes/i)],
        Valve: [expect.stringMatching(/pass/i), "Hisses"],
        Report: ["report.txt"],
        Gauge: [expect.stringMatching(/^gauge/)],
        Signature: [expect.stringMatching(/^signature/)],
      },
    });
  });
});

test("answers that couldn't be sent without a connection are kept in offline mode, and arrive", async ({
  page,
  service,
}) => {
  const id = await startProcedure(page, service);

  const report = page.getByRole("group", { name: "Report" });
  await report.getByRole("button").click();
  await pickFile(page, "My Files", makeTextFile("wrong.txt"));
  // "wrong.txt" has to be at the service before the connection goes. Removing it is then a change
  // of something that was saved, and not merely the withdrawal of an upload.
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Report: ["wrong.txt"] });
  // A single refusal, while still online, leaves "Gauge" with a failure of another kind than the
  // ones that follow. Both kinds have to be carried over into offline mode.
  await refuse(service, "FillWorkOrderFormValue");
  await page.getByRole("group", { name: "Gauge" }).getByRole("button").click();
  await pickFile(page, "My Files", makeTextFile("gauge.txt"));
  await expect(text(page, "Tap to try updating again.")).toBeVisible();

  await setConnected(page, false);
  await button(report, "Remove wrong.txt").click();
  await button(getAlert(page), "Remove").click();
  await checkbox(page, "Power is off").click();
  await field(page, "Remarks").fill("Dusty");
  await checkbox(page, "Belt").click();
  // Five marks: the refused file in "Gauge", the removal of "wrong.txt", "Power is off", "Remarks"
  // and "Belt". "Remarks" has no blur of its own; the press on "Belt" takes the focus from it and
  // so sends it.
  await expect(text(page, "Tap to try updating again.")).toHaveCount(5);
  await report.getByRole("button", { name: "Add" }).click();
  await pickFile(page, "My Files", makeTextFile("report.txt"));
  await expect(text(page, /Upload failed/)).toBeVisible();
  await page.goBack();
  await page.goBack();
  await buttonWith(page, "Internet is not reachable. Go offline?").click();
  await buttonWith(page, TITLE).click();
  await button(page, "View Procedure").first().click();
  await expect(checkbox(page, "Belt")).toBeChecked();
  // In offline mode these answers count as recorded and wait for the synchronization, so no mark
  // may be left. The removed file must not come back from the device's older copy either.
  await expect(text(page, "Tap to try updating again.")).toHaveCount(0);
  await expect(text(page, "wrong.txt")).toBeHidden();
  await page.goBack();
  await page.goBack();

  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect(text(page, "Synchronized 1 Work Order")).toBeVisible();
  // The rows have to match exactly. "Report" holds the new file alone, which shows that the
  // removal arrived as well as the addition, and "Gauge" has the file that was refused at first.
  expect((await getArrived(service, id)).rows).toEqual({
    "Power is off": ["checked"],
    Remarks: ["Dusty"],
    Replaced: ['["Belt"]'],
    Gauge: ["gauge.txt"],
    Report: ["report.txt"],
  });
});

test("what was saved just before the connection went is there in offline mode, also after a restart", async ({
  page,
  service,
}) => {
  const id = await answerBesideOldCopy(page, service);
  await page.getByRole("group", { name: "Report" }).getByRole("button").click();
  await pickFile(page, "My Files", makeTextFile("report.txt"));
  const rows = { Remarks: ["Dusty"], Report: ["report.txt"] };
  // First the service has to have both answers, then the "Saving…" marks have to go. The second
  // wait is for the app, which learns of the success later than the service does.
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual(rows);
  await expect(text(page, "Saving…")).toHaveCount(0);
  await page.goBack();
  await tab(page, "Comments").dispatchEvent("click");
  await page.getByPlaceholder("Write a comment…").fill("Waiting for a filter");
  await button(page, "Send").click();
  await expect.poll(async () => (await getArrived(service, id)).comments).toEqual(["Waiting for a filter"]);
  // One copy of the comment, not two: the one that was written here and the one that the service
  // has returned must have become the same entry.
  await expect(text(page, "Waiting for a filter")).toHaveCount(1);
  await tab(page, "Details").dispatchEvent("click");
  await button(page, "Time Add").click();
  await button(page, "Next").click();
  await field(page, "hours").fill("2");
  await button(page, "Done").click();
  // The button for adding time is hidden as long as the work order isn't back on the screen or the
  // form hasn't closed over it in the expected way, so the test waits for this state before it
  // opens the costs.
  await expect(button(page, "Time Add")).toBeHidden();
  await button(page, "Other Costs Add").click();
  await button(page, "Next").click();
  await field(page, "Cost").fill("12");
  await button(page, "Done").click();
  await expect(button(page, "Other Costs Add")).toBeHidden();
  await radio(page, "On Hold").click();
  // Two hours are 7200 seconds. Status and time have to be at the service before the line is cut,
  // because the test is about work that was saved and yet is missing in the device's copy.
  await expect.poll(() => getArrived(service, id)).toMatchObject({ status: "ON_HOLD", time: 7200 });

  await setConnected(page, false);
  await page.goBack();
  await buttonWith(page, "Internet is not reachable. Go offline?").click();
  // Starts at the list and ends at the comments of the work order. It runs once in the session
  // that did the work and once after the restart, which begins at the list again, so memory alone
  // can't satisfy it. "2 Steps Completed" stands for "Remarks" and "Report".
  async function expectSaved() {
    await expect(buttonWith(page, TITLE)).toContainText("On Hold");
    await buttonWith(page, TITLE).click();
    await expect(text(page, "2h 0m 0s")).toBeVisible();
    await expect(text(page, "1 entry")).toBeVisible();
    await expect(text(page, "2 Steps Completed")).toBeVisible();
    await button(page, "View Procedure").first().click();
    await expect(field(page, "Remarks")).toHaveValue("Dusty");
    await expect(text(page, "report.txt")).toBeVisible();
    await page.goBack();
    await tab(page, "Comments").dispatchEvent("click");
    await expect(text(page, "Waiting for a filter")).toHaveCount(1);
  }
  await expectSaved();
  await restartWithoutService(page);
  await expectSaved();
});

test("an answer that was saved just before the app ended is there in offline mode", async ({
  page,
  service,
}) => {
  const id = await answerBesideOldCopy(page, service);
  // As above, the arrival and the end of "Saving…" are both awaited, so that the restart hits an
  // answer that the app knows to be saved and not one that is still on its way.
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Remarks: ["Dusty"] });
  await expect(text(page, "Saving…")).toHaveCount(0);
  await restartWithoutService(page);
  // Unlike after `goOffline`, the app starts in online mode here and finds no service. It
  // therefore has to offer the way into offline mode itself.
  await button(page, "Go offline").click();
  await buttonWith(page, TITLE).click();
  // Either label is accepted: which one the button has depends on whether the work order on the
  // screen already counts the answer. What matters is the value in the field.
  await button(page, /^(Start|View) Procedure/)
    .first()
    .click();
  await expect(field(page, "Remarks")).toHaveValue("Dusty");
});

test("a photo that was tapped while it waited among the comments arrives with its text", async ({
  page,
  service,
}) => {
  await assignWork(service, "Grease the lift");
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  await buttonWith(page, "Grease the lift").click();
  await tab(page, "Comments").dispatchEvent("click");
  await page.getByPlaceholder("Write a comment…").fill("The bearing is hot");
  await pickFile(page, "My Files", makeTextFile("bearing.txt"));
  await button(page, "Send").click();
  // Tapping the file while offline tries to upload it, which fails. That changes the state of the
  // waiting comment, and the text that belongs to it must not be lost by this.
  await text(page, "bearing.txt").click();
  await expect(text(page, "Failed to upload. Tap to Retry")).toBeVisible();
  await goBack(page);
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  // `toMatchObject` also compares the length of an array, so exactly one message may have been
  // sent, and it has to carry the text.
  await expect
    .poll(() => getSent(service, "CreateUserMessage"))
    .toMatchObject([{ input: { message: { content: "The bearing is hot" } } }]);
});

test("a comment that arrives just before the connection breaks again is there in offline mode", async ({
  page,
  service,
}) => {
  const id = await assignWork(service, "Grease the lift");
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  await buttonWith(page, "Grease the lift").click();
  await tab(page, "Comments").dispatchEvent("click");
  await page.getByPlaceholder("Write a comment…").fill("The bearing is hot");
  await button(page, "Send").click();
  // It waits: nothing has failed.
  await button(page, "The bearing is hot").click();
  await expect(button(page, "Remove Message")).toBeVisible();
  await expect(text(page, "Failed to Upload…")).toBeHidden();
  await press(page, "Cancel");
  await goBack(page);
  await setConnected(page, true);
  let isBroken = false;
  await page.route(/graphql/, async (route) => {
    if (isBroken) return route.abort();
    if (!route.request().postData()?.includes("mutation CreateUserMessage(")) return route.fallback();
    // The flag is set before the message is forwarded, so whatever else is asked from this moment
    // on is aborted. The message itself reaches the service, and its answer reaches the app. The
    // app thus knows that the comment arrived but can't load the comments anew.
    isBroken = true;
    return route.fulfill({ response: await route.fetch() });
  });
  await buttonWith(page, GO_ONLINE).click();
  await expect.poll(async () => (await getArrived(service, id)).comments).toEqual(["The bearing is hot"]);
  // Waits until the comment has left the stored state, which means that it no longer waits to be
  // sent. Only then is the copy for offline mode its sole source, and the single match at the end
  // tells whether it was lost or doubled.
  await expect.poll(() => getStored(page)).not.toContain("The bearing is hot");
  await setConnected(page, false);
  await buttonWith(page, "Internet is not reachable. Go offline?").click();
  await buttonWith(page, "Grease the lift").click();
  await tab(page, "Comments").dispatchEvent("click");
  await expect(text(page, "The bearing is hot")).toHaveCount(1);
});

test("time, costs and a cancellation from before the connection went are there in offline mode", async ({
  page,
  service,
}) => {
  await assignProcedure(service);
  await signInForOfflineWork(page, service, service.people.member);
  await buttonWith(page, TITLE).click();
  async function log(row: string, name: string, value: string) {
    await button(page, `${row} Add`).click();
    await button(page, "Next").click();
    await field(page, name).fill(value);
    // The wait for the renewed details is set up before "Done" is pressed, since the answer could
    // otherwise pass unnoticed. Awaiting it ensures that the time or the cost is in an answer that
    // the app got before renewal is stopped further down.
    const copy = page.waitForResponse(
      (answer) => !!answer.request().postData()?.includes("WorkOrderDetails("),
    );
    await button(page, "Done").click();
    await copy;
    await expect(button(page, `${row} Add`)).toBeHidden();
  }
  await log("Time", "hours", "2");
  await log("Other Costs", "Cost", "12");
  // The device's copy isn't renewed any more.
  await service.control("fail", { name: "WorkOrderDetails", how: "hang", times: 9 });
  await chooseOption(page, "Cancel Work Order");
  // The cancellation comes after the renewals have begun to hang. Time and costs may be in the
  // device's copy, but the status has to be added to it by the app.
  await answer(page, "Cancel Work Order");
  await expect(radio(page, "Canceled")).toBeChecked();
  await goBack(page);
  await goOffline(page);
  await expect(buttonWith(page, TITLE)).toContainText("Canceled");
  await buttonWith(page, TITLE).click();
  await expect(text(page, "2h 0m 0s")).toBeVisible();
  await expect(text(page, "1 entry")).toBeVisible();
});

test("what online has failed or is on its way goes along with a work order that is done offline", async ({
  page,
  service,
}) => {
  const id = await startProcedure(page, service);
  // The first answer fails with a server error and the second one below is refused. Together with
  // two requests that hang and an upload without a connection, this gives the different ways in
  // which an answer can be unfinished when offline mode begins.
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "status", status: 500 });
  await checkbox(page, "Power is off").click();
  await expect(text(page, "Tap to try updating again.")).toBeVisible();
  await refuse(service, "FillWorkOrderFormValue");
  await page.getByRole("group", { name: "Gauge" }).getByRole("button").click();
  await pickFile(page, "My Files", makeTextFile("gauge.txt"));
  await expect(text(page, "Tap to try updating again.")).toHaveCount(2);
  // Each call presses a button and keeps back the request that this causes, so that the test can
  // decide when it fails. `late` is the "PASS" of "Valve"; `early` is recognized by the "Worn" in
  // its body.
  const late = await holdRequest(page, "mutation FillWorkOrderFormValue(", () => radio(page, "PASS").click());
  const early = await holdRequest(page, '"Worn"', () => radio(page, "Worn").click());
  await setConnected(page, false);
  await page.getByRole("group", { name: "Report" }).getByRole("button").click();
  await pickFile(page, "My Files", makeTextFile("report.txt"));
  await expect(text(page, /Upload failed/)).toBeVisible();
  await page.goBack();
  await page.goBack();
  await buttonWith(page, "Internet is not reachable. Go offline?").click();
  // Nobody is told: the answer is recorded.
  await early.abort();
  await buttonWith(page, TITLE).click();
  // The five are "Power is off", "Gauge", "Valve", "Hose" and "Report". None of them has been
  // confirmed to the app, so the number shows that each was carried over into the offline record.
  await expect(text(page, "5 Steps Completed")).toBeVisible();
  await button(page, "View Procedure").first().click();
  await radio(page, "FLAG").click();
  // The old request for "PASS" fails after "FLAG" has been chosen offline. Its failure must not
  // bring "PASS" back or put it over the newer answer.
  await late.abort();
  await page.unrouteAll();
  await expect(radio(page, "FLAG")).toBeChecked();
  await page.goBack();
  await radio(page, "Done").click();
  await button(page, "Mark as Done").click();
  await expect(radio(page, "Done")).toBeChecked();
  await page.goBack();

  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect(text(page, "Synchronized 1 Work Order")).toBeVisible();
  const arrived = await getArrived(service, id);
  // "DONE" and the rows are checked together: a status that was sent without the earlier failures
  // would leave the work order closed with answers missing.
  expect(arrived).toMatchObject({
    status: "DONE",
    rows: {
      "Power is off": ["checked"],
      Hose: ["Worn"],
      Valve: ["FLAG"],
      Gauge: ["gauge.txt"],
      Report: ["report.txt"],
    },
  });
});

test("what has arrived is no longer to be done, though the list was asked for just before", async ({
  page,
  service,
}) => {
  // They would tell of it.
  await holdSubscriptions(page);
  await assignWork(service, "Grease the lift");
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  await buttonWith(page, "Grease the lift").click();
  await radio(page, "Done").click();
  await goBack(page);
  await setConnected(page, true);
  const goOnline = () => buttonWith(page, GO_ONLINE).click();
  // The answer to the list is kept back, not the request, so it shows the work order as it was
  // before the status arrived. It is delivered after the synchronization has been reported, when
  // it is out of date, and must not bring the finished work order back.
  const release = await holdAnswer(page, "query WorkOrderListQuery", goOnline);
  await expect(text(page, "Synchronized 1 Work Order")).toBeVisible();
  release();
  await expect(buttonWith(page, "Grease the lift")).toBeHidden();
});

test("a colleague's later change stands, though the answer to the person's own one was lost", async ({
  page,
  service,
}) => {
  // They would tell that the answers have arrived.
  await holdSubscriptions(page);
  const id = await startProcedure(page, service);

  const answers = [
    async () => {
      await field(page, "Remarks").fill("Dusty");
      await field(page, "Remarks").blur();
    },
    () => checkbox(page, "Belt").click(),
    () => checkbox(page, "Power is off").click(),
    () => radio(page, "FAIL").click(),
  ];
  // Each answer is saved by the service, but the app doesn't hear of it and takes it for failed.
  // One more mark per round shows that the failure has been noticed before the next answer is
  // given.
  for (const [index, answer] of answers.entries()) {
    await loseAnswer(page, "FillWorkOrderFormValue");
    await answer();
    await expect(text(page, "Tap to try updating again.")).toHaveCount(index + 1);
  }
  // Proves that the answers did arrive. The conflict below is therefore between a saved answer and
  // a later change of it, not between an unsent answer and another person's.
  const { rows } = await getArrived(service, id);
  expect(rows).toEqual({
    "Power is off": ["checked"],
    Remarks: ["Dusty"],
    Replaced: ['["Belt"]'],
    Valve: ["FAIL"],
  });
  await setConnected(page, false);
  await fillRow(service, id, "Remarks", 'value: "Clean"');
  // A checklist is changed by operations on single entries, so the colleague removes "Belt"
  // instead of setting a value. The row then holds an empty list, "[]", while "Power is off" with
  // an empty text is left out of the rows.
  await fillRow(service, id, "Replaced", 'value: "Belt", checklistOperation: REMOVE');
  await fillRow(service, id, "Power is off", 'value: ""');
  await fillRow(service, id, "Valve", 'value: "FLAG"');

  await page.goBack();
  await page.goBack();
  await buttonWith(page, "Internet is not reachable. Go offline?").click();
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect(buttonWith(page, "1 error during synchronization.")).toBeVisible();
  const getRows = async () => (await getArrived(service, id)).rows;
  // The synchronization has to leave the colleague's values as they are. Sending the failed
  // answers once more would restore "Dusty", "Belt", "checked" and "FAIL".
  expect(await getRows()).toEqual({ Remarks: ["Clean"], Replaced: ["[]"], Valve: ["FLAG"] });

  // Nobody knows whether the colleague has seen them: the person decides.
  // At its edge: "View Procedure" comes under the middle, where the next tap would pass for a double one.
  await buttonWith(page, TITLE).click({ position: { x: 20, y: 20 } });
  await expect(text(page, /^Failed to sync: An answer was changed meanwhile\.$/)).toBeVisible();
  // Until the latest answers are there, it offers to start, and the only such button leads down to it.
  await expect(text(page, "2 Steps Completed")).toBeVisible();
  await button(page, "View Procedure").first().click();
  const marks = buttonWith(page, "An answer was changed meanwhile.");
  // The marks follow the order of the form: "Power is off", "Remarks", "Replaced" and "Valve". The
  // steps below pick them by this position.
  await expect(marks).toHaveCount(4);
  // A file beside an answer decides nothing.
  await group(page, "Valve").getByRole("button", { name: "Add picture/file" }).click();
  await pickFile(page, "My Files", makeTextFile("crack.txt"));
  await expect.poll(getRows).toMatchObject({ Valve: ["FLAG", "crack.txt"] });
  // The third mark is dealt with before the first one. A locator is looked up anew at each use, so
  // dropping the first would move the mark of "Belt" from index 2 to index 1, and the test would
  // press another one.
  for (const [name, mark] of [
    ["Belt", marks.nth(2)],
    ["Power is off", marks.first()],
  ] as const) {
    await expect(checkbox(page, name)).toBeChecked();
    await mark.click();
    await button(getAlert(page), "Drop the changes").click();
    await expect(checkbox(page, name)).not.toBeChecked();
  }
  // With the two dropped changes gone, "Remarks" is first, and its mark shows the colleague's
  // value. The loop below presses "Try Again" on it, and then on "Valve", which has moved to the
  // front by then.
  await expect(marks.first()).toContainText("Clean");
  for (const left of [1, 0]) {
    await marks.first().click();
    await button(getAlert(page), "Try Again").click();
    await expect(marks).toHaveCount(left);
  }
  await expect(text(page, /^Failed to sync: /)).toBeHidden();
  // Dropped changes leave the colleague's values: "Replaced" stays empty and "Power is off"
  // absent. Those that were tried again win, and "crack.txt" stays beside the new answer.
  expect(await getRows()).toEqual({ Remarks: ["Dusty"], Replaced: ["[]"], Valve: ["FAIL", "crack.txt"] });
});

test("what was half-typed offline when the app ended doesn't go over a colleague's answer, and what was cleared stays so", async ({
  page,
  service,
}) => {
  const id = await startProcedureOffline(page, service);
  // They go on typing while the device still records the answer.
  await field(page, "Remarks").evaluate((input) => {
    for (const letter of ["D", "u"]) {
      input.blur();
      input.focus();
      document.execCommand("insertText", false, letter);
    }
  });
  await expect(field(page, "Remarks")).toHaveValue("Du");
  await field(page, "Remarks").clear();
  await field(page, "Remarks").blur();
  // Until it is recorded.
  await expect.poll(() => getStored(page)).not.toContain("answers-");
  // Typed but not left, so the restart finds an entry that was never finished. "4" stands for the
  // beginning of a longer number.
  await field(page, "Pressure").fill("4");
  await restartWithoutService(page);
  await closeAlert(page, "may not have arrived");
  // The colleague's answer is given before the person goes online, so the device can't know of it
  // when the draft is sent.
  await fillRow(service, id, "Pressure", 'value: "42"');
  await page.unrouteAll();
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await buttonWith(page, TITLE).click();
  await button(page, "View Procedure").first().click();
  await buttonWith(page, "Tap to try updating again.").click();
  await button(getAlert(page), "Try Again").click();
  // The first attempt has to be turned into a question that shows the colleague's "42". The `s`
  // flag lets the dot match line breaks, because message and value may stand on different lines.
  await expect(buttonWith(page, /changed meanwhile.*42/s)).toBeVisible();
  // "Pressure" still has the colleague's value, and "Remarks" is absent, so neither the "Du" nor a
  // part of it was sent after the field had been cleared.
  expect((await getArrived(service, id)).rows).toEqual({ Pressure: ["42"] });
});

test("an answer that the service refuses stays behind alone, and is put right in its field", async ({
  page,
  service,
}) => {
  const id = await startProcedureOffline(page, service);
  await checkbox(page, "Power is off").click();
  // The service refuses texts of 4100 characters in these rows, while the app lets them be
  // recorded offline. The refusal therefore comes only during the synchronization.
  for (const name of ["Remarks", "Advice"]) {
    await field(page, name).fill("x".repeat(4100));
    await field(page, name).blur();
  }
  await page.goBack();
  await radio(page, "Done").click();
  await button(page, "Mark as Done").click();
  await expect(radio(page, "Done")).toBeChecked();
  await page.goBack();

  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect(buttonWith(page, "1 error during synchronization.")).toBeVisible();
  // The good answer isn't held up by the two bad ones, but the status is: the work order stays
  // open as long as answers are missing.
  expect(await getArrived(service, id)).toMatchObject({
    status: "OPEN",
    rows: { "Power is off": ["checked"] },
  });

  await buttonWith(page, TITLE).click();
  await expect(text(page, /^Failed to sync: /)).toBeVisible();
  // It would no longer take them.
  await radio(page, "Done").click();
  await closeAlert(page, "Error updating “Remarks”");
  await button(page, "View Procedure").first().click();
  await expect(buttonWith(page, "Tap to try updating again.")).toHaveCount(2);
  // As the service has it.
  await field(page, "Advice").clear();
  await field(page, "Advice").blur();
  await expect(buttonWith(page, "Tap to try updating again.")).toHaveCount(1);
  await field(page, "Remarks").fill("Dusty");
  // On a slow line, the person is gone before the answer has arrived.
  const late = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    field(page, "Remarks").blur(),
  );
  // The person leaves while the request is still held, so no screen of the procedure is there to
  // take its result. The error has to remain in the list until the request goes through, and the
  // waiting "DONE" has to follow it.
  await page.goBack();
  await page.goBack();
  await expect(buttonWith(page, "during synchronization")).toBeVisible();
  await late.continue();
  await expect(text(page, "Synchronized 1 Work Order")).toBeVisible();
  expect(await getArrived(service, id)).toMatchObject({ status: "DONE", rows: { Remarks: ["Dusty"] } });
});

test("a status that is chosen online replaces the one that has waited since offline", async ({
  page,
  service,
}) => {
  const id = await startProcedureOffline(page, service);
  // The overlong text is there to make the answer fail, which keeps "Done" waiting on the device.
  // Without that, the status would arrive at once and there would be nothing to replace.
  await field(page, "Remarks").fill("x".repeat(4100));
  await field(page, "Remarks").blur();
  await page.goBack();
  await radio(page, "Done").click();
  await button(page, "Mark as Done").click();
  await expect(radio(page, "Done")).toBeChecked();

  await setConnected(page, true);
  await page.goBack();
  await buttonWith(page, GO_ONLINE).click();
  await expect(buttonWith(page, "1 error during synchronization.")).toBeVisible();
  await buttonWith(page, TITLE).click();
  // The newer choice has to take the place of the waiting one. When "Remarks" is put right below,
  // the way is free for a waiting status, and a leftover "Done" would then overwrite "On Hold".
  await radio(page, "On Hold").click();
  await button(page, "Start Procedure").click();
  await field(page, "Remarks").fill("Dusty");
  await field(page, "Remarks").blur();
  await page.goBack();
  await expect(text(page, /^Failed to sync: /)).toBeHidden();
  expect(await getArrived(service, id)).toMatchObject({ status: "ON_HOLD", rows: { Remarks: ["Dusty"] } });
});

test('a file that was picked offline and is refused fails in its field, and "Done" waits for it', async ({
  page,
  service,
}) => {
  const id = await startProcedureOffline(page, service);
  for (const name of ["Report", "Gauge"]) {
    await page.getByRole("group", { name }).getByRole("button").click();
    await pickFile(page, "My Files", makeTextFile(`${name}.txt`));
    await expect(text(page, `${name}.txt`)).toBeVisible();
  }
  await page.goBack();
  await radio(page, "Done").click();
  await button(page, "Mark as Done").click();
  await expect(radio(page, "Done")).toBeChecked();
  await page.goBack();

  // Two uploads are refused with HTTP status 413, one for each file. The third upload, which the
  // person starts by tapping, is therefore accepted.
  await service.control("fail", { name: "upload", how: "status", status: 413, times: 2 });
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect(buttonWith(page, "1 error during synchronization.")).toBeVisible();
  await buttonWith(page, TITLE).click();
  await closeAlert(page, "Error updating “Report”");
  // The failures have to outlast a reload, and so does the status that waits for them. What
  // follows is read from the device, not from the session that met the refusal.
  await page.reload();
  await openTab(page, "Work Orders");
  await buttonWith(page, TITLE).click();
  await expect(text(page, /^Failed to sync: The status “Done” will be sent/)).toBeVisible();
  await button(page, "Start Procedure").click();
  await expect(text(page, /Upload failed/)).toHaveCount(2);
  expect(await getArrived(service, id)).toMatchObject({ status: "OPEN", rows: {} });
  // The first of the two is "Report", which is tried again and succeeds. The status still has to
  // wait then, because "Gauge" is unfinished.
  await text(page, /Upload failed/)
    .first()
    .click();
  await expect(text(page, /Upload failed/)).toHaveCount(1);
  await expect
    .poll(() => getArrived(service, id))
    .toMatchObject({ status: "OPEN", rows: { Report: ["Report.txt"] } });
  // Removing a file settles its failure just as an upload does. It was the last one, so "DONE" is
  // sent now without a further press.
  await page
    .getByRole("group", { name: "Gauge" })
    .getByRole("button", { name: /Remove/ })
    .click();
  await expect
    .poll(() => getArrived(service, id))
    .toMatchObject({ status: "DONE", rows: { Report: ["Report.txt"] } });
});

test("a file whose upload was stopped isn't sent unless the person says so, also by way of offline mode", async ({
  page,
  service,
}) => {
  const id = await startProcedure(page, service);
  for (const name of ["Report", "Gauge"]) {
    // One hanging upload is ordered per file, before the file is picked. While it hangs, the row
    // offers to remove the file, and pressing that stops the upload but keeps the file as failed.
    await service.control("fail", { name: "upload", how: "hang" });
    await page.getByRole("group", { name }).getByRole("button").click();
    await pickFile(page, "My Files", makeTextFile(`${name}.txt`));
    await button(page, `Remove ${name}.txt`).click();
  }
  await expect(text(page, /Upload failed/)).toHaveCount(2);
  await page.goBack();
  await page.goBack();

  await goOffline(page);
  await buttonWith(page, TITLE).click();
  await button(page, /(Start|View) Procedure/)
    .first()
    .click();
  // The person taps "Report" alone. Tapping it in offline mode counts as consent to send it later,
  // whereas "Gauge" stays stopped.
  await text(page, /Upload failed/)
    .first()
    .click();
  await expect(text(page, /Upload failed/)).toHaveCount(1);
  await page.goBack();
  await page.goBack();
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  // The exact rows show both halves of the rule: "Report" was sent on returning online, and
  // "Gauge" wasn't.
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Report: ["Report.txt"] });

  await buttonWith(page, TITLE).click();
  await radio(page, "Done").click();
  // One file is still unsent, so the test has to confirm with "Continue" before it can mark the
  // work order as done. Afterwards it is opened again to check that the stopped file has been
  // given up and isn't offered any more.
  await button(page, "Continue").click();
  await button(page, "Mark as Done").click();
  await expect.poll(() => getArrived(service, id)).toMatchObject({ status: "DONE" });
  await radio(page, "Open").click();
  await button(page, "View Procedure").first().click();
  await expect(text(page, "Report.txt")).toBeVisible();
  await expect(text(page, "Gauge.txt")).toBeHidden();
});

test("a synchronization that breaks goes on by itself, also by way of offline mode", async ({
  page,
  service,
}) => {
  // The device has no copy of a colleague's work order.
  const id = await makeWorkOrder(service, "Grease the lift", service.people.admin);
  await signInForOfflineWork(page, service, service.people.member, withStopwatch(id));
  await goOffline(page);
  await logStopwatch(page);
  await setConnected(page, true);
  // The first attempt is caught at its opening question, `WorkOrderSyncState`, before any time is
  // sent. Going offline while it hangs, and only then aborting it, checks that an abandoned
  // attempt doesn't block the next one.
  const hanging = await holdRequest(page, "WorkOrderSyncState", () => buttonWith(page, GO_ONLINE).click());
  await expect(buttonWith(page, "Syncing in Progress…")).toBeVisible();
  await goOffline(page);
  await hanging.abort();
  await page.unrouteAll();
  await setConnected(page, true);
  // The second attempt is caught one step later, at the request that carries the time. The route
  // that is added afterwards takes precedence over the earlier one, so a repeated request is
  // aborted and can't slip through as a success.
  const request = await holdRequest(page, "SyncWorkOrderFields", () => buttonWith(page, GO_ONLINE).click());
  // A second attempt may follow at once.
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes("SyncWorkOrderFields") ? route.abort() : route.fallback(),
  );
  await request.abort();
  await buttonWith(page, "1 error during synchronization.").click();
  await expect(text(page, "There is a Work Order with data to synchronize")).toBeVisible();
  await page.goBack();
  // With the routes gone the service can be reached, but nothing tells the app so. The jump of
  // five minutes and one second is what makes it try again by itself.
  await page.unrouteAll();
  // The connection seems to have stood all the time.
  await page.clock.fastForward("05:01");
  await expect(text(page, "Synchronized 1 Work Order")).toBeVisible();
  // The time was held or aborted in several attempts and must still be logged once: 1800 seconds,
  // not a multiple.
  expect(await getLoggedTime(service, id)).toBe(1800);
  // Few people close that banner before the next cellar.
  await goOffline(page);
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect(buttonWith(page, "Filter").first()).toBeVisible();
  await expect(text(page, "Synchronized 1 Work Order")).toBeHidden();
});

test("a refusal that the person has read isn't told again each time that the app tries the rest", async ({
  page,
  service,
}) => {
  await startProcedure(page, service);
  // With 99 refusals the service goes on refusing for as long as the test runs. What changes is
  // whether the app tells of it, not whether it happens.
  const refuseAll = (name: string, message: string) =>
    service.control("fail", { name, how: "refuse", message, times: 99 });
  await refuseAll("FillWorkOrderFormValue", "Too many files.");
  await group(page, "Report").getByRole("button").click();
  await pickFile(page, "My Files", makeTextFile("Report.txt"));
  // The message appears in two places: in a banner, and beside the file in its row. The test
  // closes the banner by its last button and then expects one text on the page, the one in the
  // row.
  const banner = page.getByRole("alert").filter({ hasText: "Too many files." });
  await banner.getByRole("button").last().click();
  await page.clock.fastForward("05:01");
  // A jump fires what was due within it, but a timer that is set as a result needs another one.
  // The short second jump gives such a follow-up the chance to run.
  await page.clock.fastForward("00:02");
  // The first request and one repetition. Waiting for the second proves that the app did try
  // again, without which a hidden banner would mean nothing.
  await expect.poll(() => getSent(service, "FillWorkOrderFormValue")).toHaveLength(2);
  await expect(text(page, "Too many files.")).toHaveCount(1);
  await expect(banner).toBeHidden();
  await service.control("release");
  await page.goBack();
  await page.goBack();

  await goOffline(page);
  await buttonWith(page, "Lift stops between the floors").click();
  await radio(page, "On Hold").click();
  await tab(page, "Comments").click();
  await page.getByPlaceholder("Write a comment…").fill("The oil is out");
  await button(page, "Send").click();
  await page.goBack();
  // The two requests fail in different ways: the comment is refused for good reason given, the
  // work order's fields fail with an unexpected error. The app has to repeat the second and leave
  // the first alone.
  await refuseAll("CreateUserMessage", "No comments.");
  await service.control("fail", { name: "SyncWorkOrderFields", how: "error", times: 99 });
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await closeAlert(page, "No comments.");
  // The number is taken after the message about the comment was closed, so that only later
  // attempts count. Its growth shows that another round took place, and the one
  // `CreateUserMessage` shows that this round left the comment out.
  const count = (await getSent(service, "SyncWorkOrderFields")).length;
  await page.clock.fastForward("05:01");
  await page.clock.fastForward("00:02");
  await expect
    .poll(async () => (await getSent(service, "SyncWorkOrderFields")).length)
    .toBeGreaterThan(count);
  expect(await getSent(service, "CreateUserMessage")).toHaveLength(1);
});

// One test for each way out of a failed synchronization. "Retry" has to end with the offline
// status at the service, "Drop the changes" with the one that was there before; `shown` is the
// same status as the list words it.
for (const [choice, status, shown] of [
  ["Retry", "ON_HOLD", "On Hold"],
  ["Drop the changes", "OPEN", "Open"],
] as const) {
  test(`a failed synchronization waits through a restart for "${choice}"`, async ({ page, service }) => {
    const id = await openCachedList(page, service);
    await goOffline(page);
    await buttonWith(page, "Grease the lift Requested by").click();
    await radio(page, "On Hold").click();
    await expect(radio(page, "On Hold")).toBeChecked();
    await goBack(page);
    // Also when it is tried again because the connection is back, and at the start.
    const message = "The books are closed.";
    await service.control("fail", { name: "SyncWorkOrderFields", how: "refuse", message, times: 99 });
    await setConnected(page, true);
    await buttonWith(page, GO_ONLINE).click();
    // The reason has to be on the device before the page is reloaded, because the screen after the
    // restart reads it from there.
    await expect.poll(() => getStored(page)).toContain(message);

    // They would tell of what arrives.
    await holdSubscriptions(page);
    await page.reload();
    await openTab(page, "Work Orders");
    await buttonWith(page, "1 error during synchronization.").click();
    await buttonWith(page, "Failed to sync: The books are closed.").click();
    const choose = () => button(page, choice).click();
    // Dropping needs no request, so it is simply pressed. For "Retry" the held request makes sure
    // that the press has been taken, and only then are the refusals ended and the routes removed.
    if (choice === "Retry") {
      // The app tries by itself, too: a success before the press would take the button away.
      await holdRequest(page, "mutation SyncWorkOrderFields(", choose);
      await service.control("release");
      await page.unrouteAll();
    } else await choose();
    await expect(text(page, "All Set! There is nothing to synchronize. :)")).toBeVisible();
    await page.goBack();
    await expect(buttonWith(page, "during synchronization")).toBeHidden();
    await expect(buttonWith(page, "Grease the lift Requested by")).toContainText(shown);
    // The list could show the right word while the service has another, so the service is asked as
    // well.
    expect((await ask(service, `{ workOrder(id: ${id}) { status } }`)).workOrder).toEqual({ status });
  });
}

/** From an open procedure back to the list, where the connection returns. */
async function putOnHoldWithRemark(page: Page): Promise<void> {
  await field(page, "Remarks").fill("The valve leaks");
  await field(page, "Remarks").blur();
  await page.goBack();
  await radio(page, "On Hold").click();
  // Both the remark and the status are recorded before the connection returns, and nothing is sent
  // yet: the caller still has to press the button for going online, and can prepare its failures
  // before that.
  await page.goBack();
  await setConnected(page, true);
}

test("the list shows the status that has arrived, though an answer was refused", async ({
  page,
  service,
}) => {
  // They would tell of it.
  await holdSubscriptions(page);
  await assignProcedure(service);
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  await buttonWith(page, TITLE).click();
  await button(page, "Start Procedure").click();
  await putOnHoldWithRemark(page);
  // Both together, then the answer by itself.
  await service.control("fail", { name: "SyncWorkOrderFields", how: "refuse", message: "No.", times: 2 });
  // The two refusals are used up by the joint attempt and by the answer alone, so the status gets
  // through in between. The list must show it even though the answer has failed.
  await buttonWith(page, GO_ONLINE).click();
  // A second attempt may follow at once, and succeed.
  await expect(text(page, /^(1 error during|Synchronized 1)/).first()).toBeVisible();
  await expect(buttonWith(page, TITLE)).toContainText("On Hold");
});

test("time that is refused reaches the work order as a comment", async ({ page, service }) => {
  await openCachedList(page, service);
  await goOffline(page);
  await logStopwatch(page);
  const message = "You are not allowed to do this.";
  // The refusals concern `SyncWorkOrderFields` alone. The time can thus still reach the work order
  // in another form, as a comment with the text "Work Time: 30m 0s", and the work order counts as
  // synchronized.
  await service.control("fail", { name: "SyncWorkOrderFields", how: "refuse", message, times: 9 });
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await closeAlert(page, message);
  await expect(text(page, "Synchronized 1 Work Order")).toBeVisible();
  await buttonWith(page, "Grease the lift").click();
  await tab(page, "Comments").click();
  await expect(text(page, "Work Time: 30m 0s")).toBeVisible();
});

test("what somebody did offline reaches the comments, though they only report by now", async ({
  page,
  service,
}) => {
  const id = await assignProcedure(service);
  // "Belt" is checked beforehand so that the press offline takes it away. The comment then has to
  // say "✗ Belt", which a list of the checked entries couldn't express.
  await fillRow(service, id, "Replaced", 'checklistOperations: [{ op: ADD, value: "Belt" }]');
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  await buttonWith(page, TITLE).click();
  await button(page, "View Procedure").first().click();
  await checkbox(page, "Belt").click();
  await putOnHoldWithRemark(page);
  // Aborting this query stops the synchronization early, so the work is still waiting when the
  // person's role is changed.
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes("WorkOrderSyncStateQuery") ? route.abort() : route.fallback(),
  );
  await buttonWith(page, GO_ONLINE).click();
  await expect(buttonWith(page, "1 error during synchronization.")).toBeVisible();
  await page.unrouteAll();

  const { user } = await getSession(service, service.people.member);
  const edit = "mutation ($input: EditUserRoleInput!) { editUserRole(input: $input) { success } }";
  // As a requester the person may no longer fill the procedure or set the status. The reload makes
  // the app start with the new role, and it has to turn the waiting work into comments.
  await ask(service, edit, { input: { organizationId: 1, userId: user.id, role: "REQUESTER" } });
  await page.reload();
  await expect(tab(page, /^My Requests/)).toBeVisible();
  await closeAlert(page, "What the procedure didn’t take was added to the comments.");
  // The order of the comments doesn't matter and others may be among them; each change has to be
  // there as its own text.
  expect((await getArrived(service, id)).comments).toEqual(
    expect.arrayContaining([
      asComment("Remarks", "The valve leaks"),
      asComment("Replaced", "✗ Belt"),
      "Status: On Hold",
    ]),
  );
});

/** For `expect.poll`, as long as nobody opens the work order. */
const isCached = (service: Service, workOrderId: number) => async () =>
  (await getSent(service, "WorkOrderDetails")).some(({ id }) => id === workOrderId);

test("what is assigned while the list or the calendar is shown is there offline", async ({
  page,
  service,
}) => {
  await openCachedList(page, service);
  // The work order is made before the polling starts, as its id is an argument. `isCached` returns
  // a function because `expect.poll` calls it anew for each attempt.
  await expect.poll(isCached(service, await assignWork(service, "Seal the roof"))).toBe(true);

  await buttonWith(page, "Schedule").click();
  await expect(tab(page, /^To Do/)).toBeHidden();
  // The calendar isn't told of what happens before it listens.
  await expect(async () => {
    // Each round makes another work order, as one that was made before the calendar listens would
    // go unnoticed forever. The limit of one second keeps a failed round short. Several may exist
    // in the end, which is why the check below takes the first.
    const id = await assignWork(service, "Paint the gate");
    await expect.poll(isCached(service, id), { timeout: 1000 }).toBe(true);
  }).toPass();

  await goOffline(page);
  await expect(buttonWith(page, "Seal the roof")).toBeVisible();
  await expect(buttonWith(page, "Paint the gate").first()).toBeVisible();
});

test("what a colleague has finished is open again once it is reopened offline", async ({ page, service }) => {
  const id = await assignWork(service, "Seal the roof");
  await signInForOfflineWork(page, service, service.people.member);
  // The wait is set up before the colleague's change, because the change itself triggers the
  // renewed request. Once it is answered, the device can know the work order as completed.
  const cached = getAnswer(page, "WorkOrderDetails");
  await setStatus(service, id, "DONE");
  await cached;
  await goOffline(page);
  await buttonWith(page, "Seal the roof Completed by").click();
  await radio(page, "Open").click();
  await button(page, "Start Timer").click();
  await goBack(page);
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  // Opening it again and starting the timer both have to survive the synchronization, so the list
  // shows it as in progress and not with the colleague's status.
  await expect(buttonWith(page, /^Seal the roof .*In Progress/)).toBeVisible();
});

test("what is handed to somebody else or deleted while the person is online is gone offline", async ({
  page,
  service,
}) => {
  const countUpdates = async () => (await getSent(service, "WorkOrderOfflineCachingQuery")).length;
  const roof = await assignWork(service, "Seal the roof");
  const gate = await assignWork(service, "Paint the gate");
  await signInForOfflineWork(page, service, service.people.member);
  const before = await countUpdates();
  // One that was never theirs is no reason to ask.
  await makeWorkOrder(service, "Sweep the yard");
  await assignWork(service, "Grease the lift");
  // News of "Grease the lift" comes after that of "Sweep the yard". Once it is shown, the earlier
  // one has been dealt with too, and the second that passes on the clock lets an update that was
  // wrongly planned for it run before the changes below.
  await expect(buttonWith(page, "Grease the lift").first()).toBeVisible();
  await page.clock.fastForward(1000);
  const updated = getAnswer(page, "WorkOrderOfflineCachingQuery");
  // One request changes two work orders in different ways: one loses its assignee, the other is
  // archived. Both have to disappear, but with a single update of the cache, so the final count is
  // `before + 1`.
  await ask(
    service,
    `mutation {
      editWorkOrder(input: { workOrderId: ${roof}, workOrder: { assigneeIds: [] } }) { success }
      archiveWorkOrder(workOrderId: ${gate}, archive: true) { success }
    }`,
  );
  await updated;

  await goOffline(page);
  await expect(heading(page, "Assigned to Me")).toBeVisible();
  await expect(buttonWith(page, "Seal the roof")).toBeHidden();
  await expect(buttonWith(page, "Paint the gate")).toBeHidden();
  // Somebody may change hundreds at once.
  expect(await countUpdates()).toBe(before + 1);
});

test("offline, another organization has its own words, and what is assigned meanwhile comes, or is said to be missing, once the person is back", async ({
  page,
  service,
}) => {
  const countUpdates = async () => (await getSent(service, "WorkOrderOfflineCachingQuery")).length;
  await signInForOfflineWork(page, service, service.people.admin);
  const before = await countUpdates();
  await switchOrganization(page);
  // The switch starts an update of the cache for the other organization. Its request is awaited so
  // that the work order below is made afterwards and can't be part of it.
  await expect.poll(countUpdates).toBeGreaterThan(before);
  const id = await makeWorkOrder(service, "Seal the roof", service.people.admin);
  await openTab(page, "Jobs");
  const job = buttonWith(page, "Check the emergency generator");
  await job.waitFor();
  await goOffline(page);
  await expect(job).toContainText("Emergency");
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  // One request for details fails. The work order is then known from the list but lacks its
  // details, which is why offline mode has to say that some may be missing.
  await service.control("fail", { name: "WorkOrderDetails", how: "error" });
  await switchOrganization(page);
  await expect.poll(isCached(service, id)).toBe(true);
  await openTab(page, "Work Orders");
  await buttonWith(page, "Seal the roof").first().waitFor();
  await goOffline(page);
  await expect(text(page, "Some Work Orders may be missing.")).toBeVisible();
});

test("whoever loses the line on the way back into an organization reaches their cached work there", async ({
  page,
  service,
}) => {
  await signInForOfflineWork(page, service, service.people.admin);
  await switchOrganization(page);
  await tab(page, "Jobs").waitFor();
  // The wait begins before the switch, since the answer comes in the course of it. The connection
  // is cut right after this answer: the app knows its new organization but may not have loaded
  // anything else there.
  const answer = getAnswer(page, "OrganizationSwitchQuery");
  await switchOrganization(page);
  await answer;
  await setConnected(page, false);
  await openTab(page, "Work Orders");
  await button(page, "Go offline").click();
  await expect(buttonWith(page, "Order new carbon filters")).toBeVisible();
});

test("the settings choose what is cached, and clearing the cache loses no work", async ({
  page,
  service,
}) => {
  const id = await openCachedList(page, service);
  await goOffline(page);
  // Leaves time on the device that hasn't been sent. This is the work that clearing the cache and
  // switching it off must not touch.
  await logStopwatch(page);
  await buttonWith(page, "Offline Caching").click();
  const cached = text(page, /^Cached on:/);
  await expect(cached.first()).toBeVisible();
  await expect(buttonWith(page, "Save Work Orders assigned to:")).toBeHidden();

  // Also when it is tried again because the connection is back.
  await service.control("fail", { name: "SyncWorkOrderFields", how: "error", times: 9 });
  await setConnected(page, true);
  await page.getByRole("switch", { name: "Is Offline" }).click();
  await expect(buttonWith(page, "Pending Work Orders")).toContainText("Tap to see the status.");
  await expect(buttonWith(page, "Tap to update cache")).toBeVisible();
  // The number with the former setting is the measure for the next choice: saving the person's own
  // work orders has to leave fewer than this.
  const all = await cached.count();

  const choose = async (option: string) => {
    await buttonWith(page, "Save Work Orders assigned to:").click();
    // The exact name is needed because a text is otherwise matched as a part and without regard to
    // case, so "Me" would also find a name such as "James".
    await page.getByRole("dialog").getByRole("button", { name: option, exact: true }).click();
  };
  await choose("Me");
  await expect.poll(() => cached.count()).toBeLessThan(all);
  await buttonWith(page, "Clear local cache").click();
  // Only the one whose time hasn't been sent yet is left.
  await expect(cached).toHaveCount(1);
  await buttonWith(page, "Never. Update now").click();
  await expect(cached.nth(1)).toBeVisible();
  // Switching the cache off removes copies, but the waiting time has to stay listed as pending.
  // "Retry All" then sends it, and the 1800 seconds show that it outlived both the clearing and
  // this setting.
  await choose("Disable caching");
  await expect(text(page, "Caching is currently disabled.")).toBeVisible();

  await buttonWith(page, "Pending Work Orders").click();
  await expect(buttonWith(page, "Failed to sync, unexpected error.")).toBeVisible();
  await service.control("release");
  await buttonWith(page, "Retry All").click();
  await expect(text(page, "All Set!")).toBeVisible();
  expect(await getLoggedTime(service, id)).toBe(1800);
});

test("on a shared device, work that a lost token, a restart or a time-out interrupts waits for its person", async ({
  page,
  service,
}) => {
  const id = await assignWork(service, "Grease the lift");
  // Each person enters the code "1234" digit by digit. Waiting for the cache makes sure that the
  // test can go offline at any time after this.
  async function signInAs(name: string) {
    await text(page, name).click();
    for (const digit of "1234") await button(page, digit).click();
    await waitForCache(page);
  }
  async function timeOut() {
    await page.clock.fastForward("11:00");
    await button(page, "OK").click();
    // The device is handed over once the stored state has no "lastSync" any more. Signing in the
    // next person before that could mix the old session with the new one.
    await expect.poll(() => getStored(page)).not.toContain("lastSync");
  }
  await page.clock.install();
  await test.step("the next person doesn't see it", async () => {
    // The device knows who was signed in last, but her token is gone.
    const authUser = JSON.stringify({ user: (await getSession(service, service.people.admin)).user });
    // The stopwatch lies in the general state and not under a person's key, and `authUser` names
    // the person it belongs to. There is a token for the organization but none for her, as on a
    // shared device whose last session was lost.
    await openWith(page, {
      authTokenOrganization: await startWorkstation(service),
      authUser,
      root: withStopwatch(id),
    });
    await signInAs("Priya Nair");
    await expect(page.getByRole("timer")).toBeHidden();
    await timeOut();
  });

  await test.step("its person logs it without a connection", async () => {
    await signInAs("Amelia Hart");
    // The time-out is reached, but its message isn't confirmed; the page is reloaded instead. The
    // stopwatch has to come through this interruption as well, still reading half an hour.
    await page.clock.fastForward("11:00");
    await expect(page.getByRole("timer")).toHaveText("00:30:00");
    await page.reload();
    await signInAs("Amelia Hart");
    await goOffline(page);
    await expect(tab(page, "More")).toContainText("WS");
    await logStopwatch(page);
    await timeOut();
    await setConnected(page, true);
  });

  await test.step("the next person doesn't send it", async () => {
    await signInAs("Priya Nair");
    await goOffline(page);
    await buttonWith(page, "Syncing Status").click();
    await expect(text(page, "All Set!")).toBeVisible();
    await setConnected(page, true);
    await timeOut();
    // The second person was online with the first one's work on the device. The time must still be
    // zero at the service, and her own list of waiting work has to be empty.
    expect(await getLoggedTime(service, id)).toBe(0);
  });

  await test.step("it arrives once its person is back", async () => {
    await signInAs("Amelia Hart");
    await expect(text(page, "Synchronized 1 Work Order")).toBeVisible();
    expect(await getLoggedTime(service, id)).toBe(1800);
  });
});

test("what was done offline on a shared device arrives when its person hands it over", async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Gate check", "priya@tidewater.example", [
    { type: "TEXT", label: "Remarks" },
  ]);
  await openWith(page, { authTokenOrganization: await startWorkstation(service) });
  await text(page, "Priya Nair").click();
  for (const digit of "1234") await button(page, digit).click();
  await waitForCache(page);
  await goOffline(page);
  await buttonWith(page, "Gate check").click();
  await press(page, "Start Procedure");
  await field(page, "Remarks").fill("Lock 4 sticks");
  await field(page, "Remarks").blur();
  await page.goBack();
  await page.goBack();
  await setConnected(page, true);
  await openTab(page, "More");
  // Signing out is the hand-over: the work is still waiting, and nobody has pressed the button for
  // going online.
  await press(page, "Sign Out of Workstation Mode");
  await see(page, "Amelia Hart");
  // Asked once, without polling. The answer has to be at the service by the time that the next
  // person's name can be chosen, or it would be left on a device that is no longer theirs.
  expect(await getArrived(service, id)).toMatchObject({ rows: { Remarks: ["Lock 4 sticks"] } });
});

/** From now on the device has no room for what it holds of work orders. */
const fillDevice = (page: Page) =>
  page.evaluate(() => {
    const { createWritable } = FileSystemFileHandle.prototype;
    FileSystemFileHandle.prototype.createWritable = function refuseRecord() {
      // Writes of "work_order.json" fail until `makeRoom` is called; other files are still
      // written. The condition is looked up at each call, so room can be made without putting the
      // original method back. The replacement lives in the page, so a reload ends it too.
      if (this.name !== "work_order.json" || "hasRoom" in window) return createWritable.call(this);
      return Promise.reject(new DOMException("", "QuotaExceededError"));
    };
  });

/** The device records "Dusty" offline, but has no room for the newer "Clean" and for a file. Resolves the work order's id. */
async function answerWithoutRoom(page: Page, service: Service): Promise<number> {
  // "Dusty" has to be recorded before the device is filled, which the message about syncing
  // confirms. The device then holds an older answer on disk and a newer one that it couldn't
  // write. Each failed write opens a message, which has to be closed before the test can go on.
  const id = await startProcedureOffline(page, service);
  await field(page, "Remarks").fill("Dusty");
  await field(page, "Remarks").blur();
  await expect(text(page, "Data will be synced")).toBeVisible();
  await fillDevice(page);
  await field(page, "Remarks").fill("Clean");
  await field(page, "Remarks").blur();
  await button(page, "OK").click();
  await page.getByRole("group", { name: "Report" }).getByRole("button").click();
  await pickFile(page, "My Files", makeTextFile("report.txt"));
  await button(page, "OK").click();
  await page.goBack();
  await page.goBack();
  return id;
}

/**
 * The replaced methods test whether the property exists, not what it holds. It belongs to the
 * page's `window` and is gone after a reload.
 */
const makeRoom = (page: Page) => page.evaluate(() => Reflect.set(window, "hasRoom", true));

test("what the device had no room for offline is sent once the person is online", async ({
  page,
  service,
}) => {
  const id = await answerWithoutRoom(page, service);
  await makeRoom(page);
  await setConnected(page, true);
  // The first request carries what the device had recorded and is held until the test lets it go.
  // "Clean" has to follow it, so that the older answer isn't the last one to arrive.
  const older = await holdRequest(page, "mutation SyncWorkOrderFields(", () =>
    buttonWith(page, GO_ONLINE).click(),
  );
  await older.continue();
  await page.unrouteAll();
  await expect.poll(async () => (await getArrived(service, id)).rows.Remarks).toEqual(["Clean"]);
  // The name of a file could be saved without the file itself. An `originalUrl` that starts with
  // "http" shows that the upload took place and didn't leave a reference to the device.
  const query = `{ workOrder(id: ${id}) { form { rows { valueAttachments { originalUrl } } } } }`;
  await expect
    .poll(async () => JSON.stringify((await ask(service, query)).workOrder.form.rows))
    .toContain('{"originalUrl":"http');
});

test("an older answer that can't be sent yet doesn't go over a newer one later", async ({
  page,
  service,
}) => {
  const id = await answerWithoutRoom(page, service);
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  // The device is still full. The file arrives, but "Remarks" has to stay absent: "Dusty" is out
  // of date and must not be sent in place of "Clean". The longer limit leaves time for the app's
  // own attempts.
  await expect
    .poll(async () => (await getArrived(service, id)).rows, { timeout: 15_000 })
    .toEqual({ Report: ["report.txt"] });
  await makeRoom(page);
  await page.reload();
  // After the reload the newer answer has to have been kept, and to arrive without another press.
  // "Dusty" would show here if the recorded answer had been sent later.
  await expect
    .poll(async () => (await getArrived(service, id)).rows, { timeout: 15_000 })
    .toEqual({ Remarks: ["Clean"], Report: ["report.txt"] });
});

test("a correction that fails online is kept offline, though the device's copy is older than what it corrects", async ({
  page,
  service,
}) => {
  const id = await assignProcedure(service);
  await signInForOfflineWork(page, service, service.people.member);
  // The device is full before the procedure is started, so its copy can't take in "Dusty",
  // although the service has it. The correction "Clean" therefore meets a copy in which the field
  // is still empty.
  await fillDevice(page);
  await buttonWith(page, TITLE).click();
  await button(page, "Start Procedure").click();
  await field(page, "Remarks").fill("Dusty");
  await field(page, "Remarks").blur();
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Remarks: ["Dusty"] });
  await setConnected(page, false);
  await field(page, "Remarks").fill("Clean");
  await field(page, "Remarks").blur();
  await expect(text(page, "Tap to try updating again.")).toBeVisible();
  await page.goBack();
  await page.goBack();
  await buttonWith(page, "Internet is not reachable. Go offline?").click();
  // Going offline tries to record the failed correction, which the full device refuses. Room is
  // made only after this message, so the app has to keep the correction by other means until it
  // can be written.
  await button(page, "OK").click();
  await makeRoom(page);
  await buttonWith(page, TITLE).click();
  await button(page, /^(Start|View) Procedure/)
    .first()
    .click();
  await expect(field(page, "Remarks")).toHaveValue("Clean");
  await page.goBack();
  await page.goBack();
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Remarks: ["Clean"] });
});

test("on a full device, the stopwatch and a comment stay where they are", async ({ page, service }) => {
  await openCachedList(page, service);
  await goOffline(page);
  await page.evaluate(() => {
    // Here no file at all can be written, whatever its name. This replacement has no condition, so
    // `makeRoom` doesn't end it.
    FileSystemFileHandle.prototype.createWritable = () =>
      Promise.reject(new DOMException("", "QuotaExceededError"));
  });
  // `logStopwatch` can't be used here because it waits for the timer to disappear. The timer has
  // to stay, with its 30 minutes, and nothing may be listed as waiting.
  await button(page, "Stop").click();
  await expect(getAlert(page)).toContainText("couldn’t be saved on the device");
  await button(page, "OK").click();
  await expect(page.getByRole("timer")).toHaveText("00:30:00");
  await buttonWith(page, "Syncing Status").click();
  await expect(text(page, "All Set!")).toBeVisible();
  await page.goBack();

  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function refuse(...item) {
      // Storage for short texts is refused as well, until `makeRoom` is called. `setItem` throws
      // at once where `createWritable` returns a rejected promise, so the app has to cope with
      // both.
      if ("hasRoom" in window) return setItem.apply(this, item);
      throw new DOMException("", "QuotaExceededError");
    };
  });
  await buttonWith(page, "Grease the lift Requested").click();
  await tab(page, "Comments").dispatchEvent("click");
  await page.getByPlaceholder("Write a comment…").fill("Waiting");
  await expect(getAlert(page)).toContainText("Your device is full.");
  await button(page, "OK").click();
  await button(page, "Send").click();
  await expect(getAlert(page)).toContainText("couldn’t be saved on the device");
  await button(page, "OK").click();
  await expect(page.getByPlaceholder("Write a comment…")).toHaveValue("Waiting");
  await button(page, "My Photos").click();
  // The wait for the file chooser starts before the press that opens it and is awaited after it.
  // Awaiting it at once would block the test, since the chooser would never be opened.
  const chooser = page.waitForEvent("filechooser");
  await getInSheet(page, "My Photos").click();
  // The same picture is picked twice, and two failures have to be shown: each pick counts on its
  // own, even when the files are alike.
  await (await chooser).setFiles([PICTURE, PICTURE]);
  await button(page, "Done").click();
  await closeAlert(page, "couldn’t be saved on the device");
  await expect(text(page, /^Failed to upload/)).toHaveCount(2);

  await page.getByPlaceholder("Write a comment…").fill("Later");
  await makeRoom(page);
  await button(page, "Send").click();
  await expect(text(page, "Later")).toBeVisible();
  await expect(page.getByPlaceholder("Write a comment…")).toHaveValue("");
  // Files still can't be written at this point, so the comment has to be kept in the other
  // storage. The pattern allows either order because only the presence of both texts matters.
  await expect.poll(() => getStored(page)).toMatch(/Later.*PRISTINE|PRISTINE.*Later/);
});

test("a session that has expired keeps its person's work", async ({ page, service }) => {
  const id = await assignWork(service, "Grease the lift");
  const { token, user } = await getSession(service, service.people.member);
  // The stopwatch is stored under the key of this person, so that signing in again can find it by
  // the same person's id.
  await openWith(page, { authToken: token.key, [getStateKey(user.id)]: withStopwatch(id) });
  const beginCost = async () => {
    await openTab(page, "Work Orders");
    await buttonWith(page, /^Grease the lift/).click();
    await buttonWith(page, /^Other Costs/).click();
  };
  await beginCost();
  await button(page, "Next").click();
  await field(page, "Cost").fill("12.5");
  // The session is ended at the service directly, behind the app's back. The app still holds the
  // token and has to find out by itself that it is no longer valid.
  await fetch(`${service.url}/api/auth/logout`, {
    method: "POST",
    headers: { authorization: `Bearer ${token.key}` },
  });
  await leaveApp(page);
  await buttonWith(page, "Sign Out").click();

  await askToSignIn(page, service.people.member);
  await field(page, /We just sent a code/).fill(service.code);
  await openTab(page, "Work Orders");
  await expect(page.getByRole("timer")).toHaveText("00:30:00");
  // The same way to the costs as before. The stopwatch and the draft have to belong to the person
  // and not to the session, so both are there after a new sign-in.
  await beginCost();
  await answer(page, "Continue Draft");
  await button(page, "Next").click();
  await expect(field(page, "Cost")).toHaveValue("12.5");
});

test("a stopwatch that is stopped offline in another organization arrives in its own", async ({
  page,
  service,
}) => {
  const email = service.people.admin;
  // Asks the service on behalf of the admin in organization 2, whereas `ask` is used for the first
  // one. `Object(...)` returns the same object but has the type `any`, which lets the tests read
  // `data` without a type of its own.
  const askClinic = async (query: string) =>
    Object(await service.control("act", { email, organizationId: 2, query })).data;
  const { me } = await askClinic("{ me { organization { workOrders { data { id } } } } }");
  const { id } = me.organization.workOrders.data[0];
  // The stopwatch names organization 2, but the person signs in to another one and stays there.
  // The synchronization has to send the time by the stopwatch's organization and not by the
  // current one.
  await signInForOfflineWork(page, service, email, withStopwatch(id, 2));
  await goOffline(page);
  await logStopwatch(page);
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  const getTime = async () =>
    (await askClinic(`{ workOrder(id: ${id}) { timeInfo { totalTime } } }`)).workOrder.timeInfo.totalTime;
  await expect.poll(getTime).toBe(1800);
});

test("a screen loads while its code is fetched, says if that needs a connection, and goes on with it", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "Assets");
  await page.route(/AssetCreateScreen/, async (route) => {
    // The checks run while the code of the screen is held back, which is the only moment when the
    // progress bar is certain to be there. The code is let go after "Create" has been pressed, and
    // the complaint about the missing name shows that the press wasn't lost.
    await expect(getTop(page).getByRole("progressbar")).toBeVisible();
    // The bar is there already: the screen hears of the press when it comes.
    await getInBar(page, "Create").click();
    await route.continue();
  });
  await button(page, "Create").click();
  await expect(text(page, "You need to provide a name for your asset").first()).toBeVisible();
  await goBack(page);

  // The code for the details hasn't been fetched yet, so opening the boiler needs the network. The
  // screen has to say so, and to go on when the connection is back without being pressed again.
  await page.context().setOffline(true);
  await buttonWith(page, /^Boiler 2/).click();
  await expect(text(page, "Internet is currently")).toBeVisible();
  await page.context().setOffline(false);
  // A browser that never asks again for a file that has failed begins anew.
  await expect(tab(page, "Details").or(text(page, /^Hello, Amelia!/))).toBeVisible();
});

test("code that can't be fetched takes nobody away from what they type elsewhere", async ({
  page,
  service,
}) => {
  await page.clock.install();
  await page.route(/resumeOfflineWork/, (route) => route.abort());
  let failures = 0;
  // Each message on the console that names the blocked code counts as one failed attempt. The
  // count goes on for the whole test.
  page.on("console", (message) => message.text().includes("resumeOfflineWork") && failures++);
  const seeFailures = (count: number) =>
    expect
      .poll(async () => {
        // Each poll moves the clock by eight seconds, so that the app's waits between attempts
        // pass quickly. The poll ends when there are more failures than `count`, not as many.
        await page.clock.fastForward(8000);
        return failures;
      })
      .toBeGreaterThan(count);
  await signInToTab(page, service, "Assets");
  // Nor from a screen whose own code is only slow.
  await page.route(/AssetCreateScreen/, async (route) => {
    // At least five failures have to happen while the code of the new screen is still held. If the
    // app started anew because of them, the screen would not come.
    await seeFailures(4);
    await route.continue();
  });
  await button(page, "Create").click();
  const name = getTop(page).getByRole("textbox").first();
  await name.fill("Paint mixer");
  // The number is read at the time of the call, so four more failures are needed while the name is
  // in the field. The text would be gone if one of them had reloaded the page.
  await seeFailures(failures + 3);
  await expect(name).toHaveValue("Paint mixer");
});

test('"Done" counts offline though the one that was pressed before still hangs', async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Gate check", service.people.member);
  await signInForOfflineWork(page, service, service.people.member);
  await buttonWith(page, "Gate check").click();
  // The first "Done" is kept on its way for the whole time offline. The second one has to be
  // recorded on its own, without relying on the first to arrive.
  const hanging = await holdRequest(page, "ChangeWorkOrderStatus", () => radio(page, "Done").click());
  await goBack(page);
  await goOffline(page);
  await buttonWith(page, "Gate check").click();
  await radio(page, "Done").click();
  await see(page, "Data will be synced when going out of offline mode");
  await goBack(page);
  // The first request fails only now, after the second press. Its failure is reported, but it must
  // not undo the status that was recorded offline.
  await hanging.abort();
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  await setConnected(page, true);
  await buttonWith(page, GO_ONLINE).click();
  await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
});

test('"Done" counts offline though the time of the timer still hangs, which is logged once', async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Gate check", service.people.member);
  await signInForOfflineWork(page, service, service.people.member);
  // The work order can be on the page more than once while its timer runs, so the last match is
  // taken.
  const open = () => buttonWith(page, "Gate check").last().click();
  await open();
  await press(page, "Start Timer");
  await page.clock.fastForward(60_000);
  // With a timer running, "Done" logs the time first. That request is held, so it is unknown
  // whether the minute will be logged when the person goes offline and presses "Done" again.
  const hanging = await holdRequest(page, "mutation CreateWorkOrderTime(", () => radio(page, "Done").click());
  await goBack(page);
  await goOffline(page);
  await open();
  await radio(page, "Done").click();
  await see(page, "Data will be synced when going out of offline mode");
  await goBack(page);
  await setConnected(page, true);
  // The synchronization has to wait for the request that hangs. If it were sent now, the minute
  // could be logged twice: once by it and once by the held request.
  await expectHeldBack(page, "SyncWorkOrderFields", () => buttonWith(page, GO_ONLINE).click());
  await hanging.continue();
  await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
  // The timer ran for 60,000 ms, so one entry gives about 60 seconds and two would give at least
  // 120. The limit of 100 tells them apart and allows for real seconds that passed.
  expect(await getLoggedTime(service, id)).toBeLessThan(100);
});

test("an answer that still hangs when it is corrected offline doesn't replace the correction", async ({
  page,
  service,
}) => {
  const otherId = await assignWork(service, "Gate check");
  const id = await startProcedure(page, service);
  const hanging = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    radio(page, "PASS").click(),
  );
  await goBack(page);
  await goBack(page);
  await goOffline(page);
  await buttonWith(page, TITLE).last().click();
  await button(page, /^(Start|View) Procedure/)
    .first()
    .click();
  await radio(page, "FAIL").click();
  await goBack(page);
  await see(page, "Data will be synced when going out of offline mode");
  await goBack(page);
  await buttonWith(page, "Gate check").last().click();
  await radio(page, "Done").click();
  await goBack(page);
  await setConnected(page, true);
  // The beginning of the request's data for this work order. It leaves the other work order's
  // request out, so that only the correction is expected to be held back.
  const correction = `{"workOrderId":${id},"workOrderData"`;
  await expectHeldBack(page, correction, () => buttonWith(page, GO_ONLINE).click());
  // That one doesn't hold up the rest of a round.
  await expect.poll(async () => (await getArrived(service, otherId)).status).toBe("DONE");
  // The old "PASS" is let through before the correction, so "FAIL" is the last to arrive. The
  // other way round, the older answer would have replaced it.
  await hanging.continue();
  await see(page, "Synchronized 2 Work Orders");
  expect((await getArrived(service, id)).rows).toEqual({ Valve: ["FAIL"] });
});

test("a link to a shared work order sends whoever is in offline mode online first", async ({
  page,
  service,
}) => {
  // The work order isn't assigned to the member, so it isn't among what their device holds. The
  // link leads to something that has to be asked of the service.
  const link = getPath(await makeInviteLink(service, await makeWorkOrder(service, "Pump out the cellar")));
  await signInForOfflineWork(page, service, service.people.member);
  await goOffline(page);
  await setConnected(page, true);
  await page.goto(link);
  await closeAlert(page, "Please connect to the internet and try again.");
  await buttonWith(page, GO_ONLINE).click();
  await expect(getInBar(page, "Filter")).toBeVisible();
  // The first visit was turned away, and going online leads to the list, not to the link. It
  // therefore has to be opened once more, and the enabled button shows that the shared work order
  // has been loaded.
  await page.goto(link);
  await expect(button(page, "Assign This Work Order To Me")).toBeEnabled();
});
