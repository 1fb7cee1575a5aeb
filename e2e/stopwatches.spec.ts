/*
 * Playwright tests of the stopwatches that count time on work orders, from pausing and logging to
 * handing the work order over. `openWithStopwatches` writes running stopwatches into the stored
 * state, fixes the page's clock and signs in; the function it returns moves that clock, so
 * durations can be checked to the second. Failures are arranged through the service, which can
 * refuse a request or leave it hanging until it is released. What counts in the end is the list of
 * times the service received, or the time it has logged. The hand-over tests build on `openOwn`,
 * which opens a work order of somebody who can't see those of others.
 */
import type { Page } from "@playwright/test";
import {
  expect,
  getEvents,
  getSession,
  getStateKey,
  type Service,
  signIn,
  test,
  toStoredState,
} from "./fixture";
import { getStored } from "./support/connection";
import { button, buttonWith, checkbox, field, getAlert, getTop, radio, tab, text } from "./support/find";
import {
  answer,
  closeAlert,
  expectWhole,
  goBack,
  openTab,
  pickFile,
  PICTURE,
  press,
  seeAnywhere,
  switchOrganization,
} from "./support/screen";
import {
  ask,
  findOpenWorkOrder,
  getInputs,
  getLoggedTime,
  hideOthersWork,
  makeWorkOrder,
  refuse,
  setStatus,
  waitForAssignee,
} from "./support/service";

const MINUTE = 60_000;

/** Opens the list on a device whose stopwatches have been running for so many minutes. Time then stands still. */
async function openWithStopwatches(
  page: Page,
  service: Service,
  email: string,
  minutes: Map<number, number>,
) {
  // The same `now` fixes the clock and dates the starts, before the sign-in loads the app. For 30
  // minutes, `start` lies 1,800,000 ms back, and the timer reads 00:30:00 however slowly the test
  // runs.
  const now = Date.now();
  await page.clock.setFixedTime(now);
  const stopwatches = [...minutes].map(([workOrderId, elapsed]) => {
    const start = now - elapsed * MINUTE;
    const workOrderTimeForm = { workOrderId, type: "WORK" };
    return [
      workOrderId,
      {
        workOrderTimeForm,
        organizationId: 1,
        baseTime: 0,
        startedAt: start,
        startTime: start,
        stoppedAt: 0,
      },
    ];
  });
  const state = toStoredState({ stopwatch: Object.fromEntries(stopwatches) });
  await signIn(page, service, email, { state });
  await openTab(page, "Work Orders");
  // Minutes count from the opening, not from the previous call: 10 and then 12 ends 12 minutes
  // after it, not 22.
  return (later: number) => page.clock.setFixedTime(now + later * MINUTE);
}

/** One stopwatch, which has run for half an hour, and the buttons of its row. */
async function openWithStopwatch(page: Page, service: Service) {
  const { member } = service.people;
  const { id, title } = await findOpenWorkOrder(service, member);
  const setMinutesLater = await openWithStopwatches(page, service, member, new Map([[id, 30]]));
  // Builds a locator without looking anything up yet, so it still works after a reload or on
  // another tab, where the row is a new element. The name must match exactly.
  const find = (name: string) =>
    page.getByRole("group", { name: title }).getByRole("button", { name, exact: true });
  return { id, find, setMinutesLater };
}

/**
 * Lists what was sent, in order, including attempts that were refused or whose answer got lost.
 * Tests can thus tell a time sent twice from one sent once.
 */
const getSentTimes = async (service: Service) =>
  (await getInputs(service, "CreateWorkOrderTime")).map(({ workOrderTime }) => workOrderTime);

test("the stopwatches of a round name their places: a tap on the wrong one would book another customer's time", async ({
  page,
  service,
}) => {
  // Both work orders get the same title and the same machine and differ in their location alone,
  // so nothing but the place can tell their rows apart.
  const machine = 'assets2(filters: { searchQuery: "Spray Booth" }) { data { id } }';
  const { me } = await ask(service, `{ me { organization { ${machine} locations2 { data { id name } } } } }`);
  const places: { id: number; name: string }[] = me.organization.locations2.data.slice(0, 2);
  const assetId = me.organization.assets2.data[0].id;
  const minutes = new Map<number, number>();
  for (const { id: locationId } of places) {
    const workOrder = { title: "Yearly inspection", assetId, locationId };
    const { createWorkOrder } = await ask(
      service,
      "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
      { input: { workOrder } },
    );
    minutes.set(createWorkOrder.workOrder.id, 5);
  }
  await openWithStopwatches(page, service, service.people.admin, minutes);
  for (const { name } of places) await expectWhole(page, new RegExp(`Humidity Control, ${name}`));
});

test("a stopwatch is paused, continued, given a category and a rate, and logged", async ({
  page,
  service,
}) => {
  const { id, title } = await findOpenWorkOrder(service);
  // The first id has no title to show, so its row falls back to the number. It also keeps running
  // while the other stopwatch is paused, which proves that time does move on.
  const minutes = new Map([
    [987_654, 5],
    [id, 60],
  ]);
  const setMinutesLater = await openWithStopwatches(page, service, service.people.admin, minutes);
  const row = page.getByRole("group", { name: title });
  await expect(page.getByRole("timer")).toHaveText(["01:00:00", "00:05:00"]);
  await expect(buttonWith(page, "Work Order (987654)")).toBeVisible();

  await test.step("it is paused and continued", async () => {
    await row.getByRole("button", { name: "Pause" }).click();
    await setMinutesLater(10);
    await expect(page.getByRole("timer")).toHaveText(["01:00:00", "00:15:00"]);
    await row.getByRole("button", { name: "Continue" }).click();
    // Paused at 60 minutes, continued at minute 10, read at minute 12: the ten minutes of the
    // pause don't count, which leaves 62. These are the 3720 seconds logged at the end.
    await setMinutesLater(12);
    await expect(row.getByRole("timer")).toHaveText("01:02:00");
  });

  const sheet = page.getByRole("dialog");
  await test.step("it gets a category and a rate", async () => {
    await row.getByRole("timer").click();
    await sheet.getByRole("radio", { name: "Inspection Time" }).click();
    // Cancelling has to drop the choice: when the sheet opens again, Work Time must still be
    // checked.
    await sheet.getByRole("button", { name: "Cancel" }).click();
    await row.getByRole("timer").click();
    await expect(sheet.getByRole("radio", { name: "Work Time" })).toBeChecked();
    await sheet.getByRole("radio", { name: "Other Time" }).click();
    await sheet.getByLabel("Description").fill("Waiting for the crane");
    await sheet.getByRole("button", { name: "Next" }).click();
    await sheet.getByRole("textbox", { name: "Hourly Rate" }).fill("42.5");
    await sheet.getByRole("button", { name: "Done" }).click();
    await expect(row).toContainText("Other");
  });

  await test.step("it is logged", async () => {
    await row.getByRole("button", { name: "Stop", exact: true }).click();
    await expect(row).toBeHidden();
    // The rate goes out in hundredths, 42.5 as 4250. The row has to be gone before this is read,
    // since the list of sent times isn't polled here.
    expect(await getSentTimes(service)).toMatchObject([
      {
        workOrderId: id,
        duration: 3720,
        type: "OTHER",
        description: "Waiting for the crane",
        hourlyRate: 4250,
      },
    ]);
    await expect.poll(() => getEvents(page, service)).toContain("Mutation::workOrderTime.create");
  });
});

test("a stopwatch keeps its name in another organization, where it gets a category but no rate", async ({
  page,
  service,
}) => {
  const { id, title } = await findOpenWorkOrder(service);
  await openWithStopwatches(page, service, service.people.admin, new Map([[id, 30]]));
  await switchOrganization(page);
  await openTab(page, "Jobs");
  const row = page.getByRole("group", { name: title });
  await row.getByRole("timer").click();
  await radio(page, "Inspection Time").click();
  // Done follows the category directly, where the organization before offers Next and a rate.
  await press(page, "Done");
  await expect(row).toContainText("Inspection");
});

test("a stopwatch that is continued above one list runs above the other", async ({ page, service }) => {
  const { find, setMinutesLater } = await openWithStopwatch(page, service);
  await find("Pause").click();
  await page.reload();
  // Only a list that has come to rest, both in sight and hidden, would miss the change.
  await page.waitForTimeout(1500);
  await tab(page, /Done/i).click();
  await page.waitForTimeout(1500);
  // Paused at 30 minutes and continued from the other list, the stopwatch must read 40 minutes
  // back on the first, which was mounted earlier and has to take over the change.
  await find("Continue").click();
  await setMinutesLater(10);
  await tab(page, /To Do/i).click();
  await expect(page.getByRole("timer")).toHaveText("00:40:00");
  await expect(find("Pause")).toBeVisible();
});

test("time that couldn't be logged is kept, and is sent once however often stop is pressed", async ({
  page,
  service,
}) => {
  const { find, setMinutesLater } = await openWithStopwatch(page, service);
  const stop = find("Stop");

  await service.control("fail", { name: "CreateWorkOrderTime", how: "status", status: 500 });
  await stop.click();
  await expect(text(page, "Couldn't log time. Please try again.")).toBeVisible();
  await button(page, "OK").click();
  // The failed attempt leaves the stopwatch paused at 30 minutes, so this hour must not be added.
  // That is why both attempts carry 1800 seconds.
  await setMinutesLater(60);
  await expect(find("Continue")).toBeVisible();

  await service.control("fail", { name: "CreateWorkOrderTime", how: "hang" });
  // Two presses here and a third on the other tab, all while the request hangs, may add just one
  // request to the refused one. The count is checked again after the release, when a queued repeat
  // would show up.
  await stop.dblclick();
  await openTab(page, /done/i);
  await stop.click();
  await expect(find("Continue")).toBeHidden();
  // Another category would come too late.
  await expect(buttonWith(page, "Work Time")).toBeDisabled();
  await expect.poll(() => getSentTimes(service)).toHaveLength(2);
  await service.control("release");
  await expect(page.getByRole("timer")).toBeHidden();
  expect(await getSentTimes(service)).toMatchObject([{ duration: 1800 }, { duration: 1800 }]);
});

test("a stopwatch that runs on after a colleague has completed the work order is stopped there", async ({
  page,
  service,
}) => {
  const { member } = service.people;
  const id = await makeWorkOrder(service, "Grease the crane", member);
  await openWithStopwatches(page, service, member, new Map([[id, 30]]));
  // Both move the list down when they come.
  await seeAnywhere(page, "Find it faster");
  await page.getByRole("timer").waitFor();
  await buttonWith(page, /Grease the crane.*Requested by/).click();
  await setStatus(service, id, "DONE");
  // The open screen has to show the colleague's change before the stopwatch is touched; otherwise
  // the test could stop it on a work order that still looks open.
  await expect(radio(page, "Done")).toBeChecked();
  await press(page, "Pause", "Stop");
  await expect(page.getByRole("timer")).toBeHidden();
  expect(await getLoggedTime(service, id)).toBe(1800);
});

test("time on a work order that a colleague has deleted can be given up", async ({ page, service }) => {
  const { id, find } = await openWithStopwatch(page, service);
  const stop = find("Stop");
  // The row must be there before the work order is archived, or the list might load without it.
  await stop.waitFor();
  await ask(
    service,
    "mutation($id: Int!) { archiveWorkOrder(workOrderId: $id, archive: true) { success } }",
    {
      id,
    },
  );

  // OK closes the message and keeps the time, which the second round confirms by finding 30
  // minutes again. Discard then removes the stopwatch.
  for (const choice of ["OK", "Discard"]) {
    await expect(page.getByRole("timer")).toHaveText("00:30:00");
    await stop.click();
    await expect(getAlert(page)).toContainText(/30m.*This Work Order was deleted\./);
    await answer(page, choice);
  }
  await expect(page.getByRole("timer")).toBeHidden();
});

/** As somebody who sees only their own work orders, with a stopwatch running. Resolves its id. */
async function openOwn(page: Page, service: Service): Promise<number> {
  const { member } = service.people;
  // The restriction comes before the sign-in, and the work order is assigned to the member, who
  // couldn't see it otherwise.
  await hideOthersWork(service, member);
  const id = await makeWorkOrder(service, "Grease the crane", member);
  await openWithStopwatches(page, service, member, new Map([[id, 30]]));
  // Both push the rows down when they come.
  await text(page, "Find it faster").waitFor();
  await page.getByRole("timer").waitFor();
  await buttonWith(page, /Grease the crane.*Requested by/).click();
  return id;
}

async function giveToColleague(page: Page): Promise<void> {
  await press(page, "Edit", /^Assign to/);
  // A click toggles, so the outcome depends on who is assigned beforehand. Calling this twice on
  // the same form would undo the change.
  for (const name of ["Marco Silva", "Grace Okafor"]) await checkbox(page, name).click();
  await press(page, "Done", "Update");
}

/** It waits for a photo. Resolves the work order's id. */
async function handOver(page: Page, service: Service): Promise<number> {
  const id = await openOwn(page, service);
  await tab(getTop(page), /Comments/i).click();
  // The upload must be blocked before Send is pressed. It stays blocked when this function
  // returns, so a caller that wants the hand-over to finish has to call `release`.
  await service.control("fail", { name: "upload", how: "hang" });
  await press(page, "My Photos");
  await button(page, "Camera").waitFor();
  await pickFile(page, "My Photos", PICTURE);
  await press(page, "Done", "Send");
  await tab(getTop(page), "Details").click();
  await giveToColleague(page);
  // The 30 minutes arrive while the photo is still held back: the time doesn't wait for the
  // upload.
  await expect.poll(() => getLoggedTime(service, id)).toBe(1800);
  return id;
}

test("whoever sees only their own work orders hands one over with their time, and the photo that is on its way", async ({
  page,
  service,
}) => {
  const id = await handOver(page, service);
  await service.control("release");
  await button(page, "Edit").waitFor();
  await expect(page.getByRole("timer")).toBeHidden();
  const { workOrder } = await ask(
    service,
    `{ workOrder(id: ${id}) { comments { thread { data { __typename } } } } }`,
  );
  expect(workOrder.comments.thread.data).toContainEqual({ __typename: "UserImageMessage" });
});

async function enterRefusedCost(page: Page, service: Service): Promise<void> {
  await press(page, /^Other Costs/, "Next");
  await field(page, "Cost").fill("3");
  // Refusing starts just before Done, so that it hits this cost. The entry survives as a draft,
  // which callers can continue or leave behind.
  await refuse(service, "CreateWorkOrderExpenditure");
  await press(page, "Done");
  await closeAlert(page);
  await press(page, "Back", "Cancel");
}

test("whoever sees only their own work orders first saves their costs and comment, then hands one over", async ({
  page,
  service,
}) => {
  const id = await openOwn(page, service);
  await enterRefusedCost(page, service);
  await tab(getTop(page), /Comments/i).click();
  await field(getTop(page), /comment/i).fill("The key is in the shed");
  await tab(getTop(page), "Details").click();
  await giveToColleague(page);
  // Both unsaved things are named in one message, and the hand-over stops there. The steps after
  // it save the cost, send the comment and then pick up the edit from its own draft, with the new
  // assignee still chosen.
  await closeAlert(page, "Other Costs, Comments: Not saved yet");

  await goBack(page);
  await press(page, /^Other Costs/);
  await answer(page, "Continue Draft");
  await press(page, "Next", "Done");
  await expect(button(page, /^Other Costs/)).toContainText("1 entry");
  await tab(getTop(page), /Comments/i).click();
  await press(page, "Send");
  await tab(getTop(page), "Details").click();
  await press(page, "Edit");
  await answer(page, "Continue Draft");
  await press(page, "Update");
  await waitForAssignee(service, id, "Grace");
});

test("a cost that can't be saved is told before a hand-over, but doesn't hold it up for ever", async ({
  page,
  service,
}) => {
  const id = await openOwn(page, service);
  await enterRefusedCost(page, service);
  await giveToColleague(page);
  // The first Update ends in this warning; pressing it once more goes through with the cost still
  // unsaved. The `s` flag lets `.*` span line breaks in the message.
  await closeAlert(page, /Other Costs: Not saved yet.*you can’t add it any more/s);
  await press(page, "Update");
  await waitForAssignee(service, id, "Grace");
});

test("a completion goes, unasked, before a hand-over that waits for a photo", async ({ page, service }) => {
  const id = await handOver(page, service);
  await goBack(page);
  await radio(getTop(page), "Done").click();
  const query = `{ workOrder(id: ${id}) { status } }`;
  // The photo is still blocked, and no question is answered on the way, so the status reaches the
  // service ahead of the hand-over.
  await expect.poll(async () => (await ask(service, query)).workOrder.status).toBe("DONE");
});

test("time is logged once where its answer is lost, and the connection with it", async ({
  page,
  service,
}) => {
  const { find, setMinutesLater } = await openWithStopwatch(page, service);
  let isLost = false;
  await page.route("**/graphql", async (route) => {
    // Once the time has been sent, this stays true, and later requests lose their answers as well.
    // `route.fetch()` still delivers each to the service before `abort()` hides the answer, so the
    // service has the time while the app sees a failure.
    isLost ||= !!route.request().postData()?.includes("CreateWorkOrderTime");
    if (!isLost) return route.continue();
    await route.fetch();
    return route.abort();
  });
  await find("Stop").click();
  await button(page, "OK").click();
  await page.unrouteAll();
  await find("Continue").click();
  await setMinutesLater(5);
  await find("Stop").click();
  await expect(page.getByRole("timer")).toBeHidden();
  // The first 30 minutes did arrive, so after five more the app must send 300 seconds. Sending
  // 2100 would book the first half hour twice.
  expect(await getSentTimes(service)).toMatchObject([{ duration: 1800 }, { duration: 300 }]);
});

test("a logged stopwatch that comes back and is continued logs what it has counted since", async ({
  page,
  service,
}) => {
  const { find, setMinutesLater } = await openWithStopwatch(page, service);
  await find("Pause").click();
  // 30 minutes in milliseconds. The copy may be taken only after the pause has been stored, or it
  // would hold a stopwatch that still runs.
  await expect.poll(() => getStored(page)).toContain("1800000");
  const paused = await getStored(page);
  await find("Stop").click();
  await expect(page.getByRole("timer")).toBeHidden();

  // As if the app had ended before it stored that.
  const { user } = await getSession(service, service.people.member);
  // An init script runs before the page's own scripts, so after the reload the app finds the old
  // state, in which the logged stopwatch is still paused at 30 minutes. Writing it without a
  // reload would leave the running app with its newer state.
  await page.addInitScript(([key, state]) => localStorage.setItem(key, state), [
    getStateKey(user.id),
    paused,
  ] as const);
  await page.reload();
  await openTab(page, "Work Orders");
  await find("Continue").click();
  await setMinutesLater(5);
  await find("Stop").click();
  await expect(page.getByRole("timer")).toBeHidden();
  expect(await getSentTimes(service)).toMatchObject([{ duration: 1800 }, { duration: 300 }]);
});
