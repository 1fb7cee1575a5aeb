import type { Page } from "@playwright/test";
import { getStored, GO_ONLINE, goOffline, setConnected, waitForCache } from "./connection";
import { expect, getSession, openWith, type Service, test, toStoredState } from "./fixture";
import { assignProcedure, getArrived, TITLE } from "./offlineWork";

// They start the app more than once, and wait for its caching.
test.describe.configure({ timeout: 60_000 });

const getButton = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const getTab = (page: Page) => page.getByRole("tab", { name: "Work Orders" });

const ask = async (service: Service, query: string, variables = {}) =>
  Object(await service.control("act", { email: service.people.admin, query, variables })).data;

const getLoggedTime = async (service: Service, id: number): Promise<number> =>
  (await ask(service, "query($id: Int!) { workOrder(id: $id) { timeInfo { totalTime } } }", { id })).workOrder
    .timeInfo.totalTime ?? 0;

async function assignWork(service: Service, title: string): Promise<number> {
  const { user } = await getSession(service, service.people.member);
  const { createWorkOrder } = await ask(
    service,
    "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    { input: { workOrder: { title, assigneeIds: [user.id] } } },
  );
  return createWorkOrder.workOrder.id;
}

/** The store of a device on which a stopwatch was paused after half an hour. */
function withStopwatch(workOrderId: number, organizationId?: number): string {
  const start = Date.now() - 3_600_000;
  const stopwatch = {
    workOrderTimeForm: { workOrderId, type: "WORK" },
    organizationId,
    baseTime: 0,
    startedAt: start,
    startTime: start,
    stoppedAt: start + 1_800_000,
  };
  return toStoredState({ stopwatch: { [workOrderId]: stopwatch } });
}

/** The member's list, once it is cached, with a stopwatch on the work order "Grease the lift". */
async function openCachedList(page: Page, service: Service): Promise<number> {
  const id = await assignWork(service, "Grease the lift");
  const { token } = await getSession(service, service.people.member);
  await page.clock.install();
  await openWith(page, { authToken: token.key, root: withStopwatch(id) });
  await waitForCache(page);
  return id;
}

/** The page itself has to come from somewhere; nothing else does. */
async function restartWithoutService(page: Page): Promise<void> {
  await page.route(
    ({ pathname }) => pathname !== "/" && !pathname.startsWith("/assets/"),
    (route) => route.abort(),
  );
  await page.context().setOffline(false);
  await page.reload();
  await getTab(page).click();
}

async function logStopwatch(page: Page): Promise<void> {
  await page.getByRole("button", { name: "Stop", exact: true }).click();
  await expect(page.getByRole("timer")).toBeHidden();
}

test("work goes on without a connection and through a restart, and arrives once", async ({
  page,
  service,
}) => {
  const id = await openCachedList(page, service);
  await goOffline(page);
  await expect(getTab(page)).toContainText("OFF");
  await expect(page.getByRole("heading", { name: "Assigned to Me" })).toBeVisible();
  await page.getByPlaceholder("Search Work Orders").fill("grease the l");
  await expect(getButton(page, "Requested by")).toHaveText([/Grease the lift/]);
  await page.getByPlaceholder("Search Work Orders").clear();
  await logStopwatch(page);

  await restartWithoutService(page);
  await expect(getButton(page, "Grease the lift")).toBeVisible();
  // Its photo and the assignee's.
  const pictures = getButton(page, "Lift stops between the floors").locator("img");
  await expect
    .poll(() => pictures.evaluateAll((all: HTMLImageElement[]) => all.map((one) => one.naturalWidth > 0)))
    .toEqual([true, true]);
  await getButton(page, "Syncing Status").click();
  await expect(page.getByText("- 30m 0s will be logged.")).toBeVisible();
  await page.goBack();
  expect(await getLoggedTime(service, id)).toBe(0);

  await page.unrouteAll();
  await setConnected(page, true);
  await service.control("fail", { name: "SyncWorkOrderFields", how: "hang" });
  await getButton(page, GO_ONLINE).click();
  await expect(getButton(page, "Syncing in Progress…")).toBeVisible();
  await service.control("release");
  const success = page.getByRole("status").filter({ hasText: "Synchronized 1 Work Order" });
  await success.getByRole("button").click();
  await expect(success).toBeHidden();
  await expect(getButton(page, "Filter").first()).toBeVisible();
  await expect(getButton(page, "Syncing Status")).toBeHidden();
  await expect(getTab(page)).toHaveText(/^\D*\d+\D*$/);
  expect(await getLoggedTime(service, id)).toBe(1800);
});

test("a whole work order is done offline, is all there after a restart, and arrives once", async ({
  page,
  service,
}) => {
  const exactly = (name: string) => page.getByRole("button", { name, exact: true });
  const radio = (name: string) => page.getByRole("radio", { name, exact: true });
  const field = (name: string) => page.getByRole("textbox", { name });
  async function pick(row: string, source: string, file: { name: string; mimeType: string; buffer: Buffer }) {
    await page.getByRole("group", { name: row }).getByRole("button").click();
    const chooser = page.waitForEvent("filechooser");
    await exactly(source).click();
    await (await chooser).setFiles(file);
  }
  const id = await assignProcedure(service);
  await page.clock.install();
  await openWith(page, { authToken: (await getSession(service, service.people.member)).token.key });
  const code = page.waitForResponse(/PhotoEditor/);
  await waitForCache(page);
  await code;
  await page.waitForLoadState("networkidle");
  await goOffline(page);

  await getButton(page, TITLE).click();
  await exactly("Start Procedure").click();
  await exactly("Start Timer").click();
  await page.clock.fastForward("20:00");
  await exactly("Pause").click();
  await logStopwatch(page);
  await page.getByRole("checkbox", { name: "Power is off" }).click();
  const texts = { Remarks: "Dusty", Pressure: "7.5", Cost: "12", Hours: "99999" };
  for (const [name, text] of Object.entries(texts)) {
    await field(name).fill(text);
    await field(name).blur();
  }
  await getButton(page, "Next service").click();
  await getButton(page, " 15th, ").click();
  await exactly("Done").click();
  await page.getByRole("checkbox", { name: "Belt" }).click();
  for (const name of ["Worn", "Yes", "PASS"]) await radio(name).click();
  await page.getByRole("group", { name: "Valve" }).getByRole("button", { name: "Add note" }).click();
  await field("Enter Note").fill("Hisses");
  await field("Enter Note").blur();
  await pick("Report", "My Files", {
    name: "report.txt",
    mimeType: "text/plain",
    buffer: Buffer.from("Fine"),
  });
  await pick("Gauge", "My Photos", {
    name: "gauge.png",
    mimeType: "image/png",
    buffer: await page.screenshot(),
  });
  await exactly("Done").click();
  await exactly("Tap here to sign").click();
  await page.getByRole("img", { name: "Signature Block" }).hover();
  await page.mouse.down();
  await page.mouse.move(120, 200, { steps: 5 });
  await page.mouse.up();
  await exactly("Save").click();
  await expect(getButton(page, /^signature-app/)).toBeVisible();
  await page.goBack();
  await radio("On Hold").click();
  await page.getByRole("tab", { name: "Comments" }).dispatchEvent("click");
  await page.getByPlaceholder("Write a comment…").fill("Waiting for a filter");
  await exactly("Send").click();
  await expect.poll(() => getStored(page)).toMatch(/PRISTINE/);

  await restartWithoutService(page);
  await getButton(page, TITLE).click();
  await expect(radio("On Hold")).toBeChecked();
  await expect(page.getByText(/^20m/)).toBeVisible();
  await exactly("View Procedure").first().click();
  for (const name of ["Power is off", "Belt"])
    await expect(page.getByRole("checkbox", { name })).toBeChecked();
  for (const name of ["Worn", "Yes", "PASS"]) await expect(radio(name)).toBeChecked();
  for (const [name, text] of Object.entries(texts)) await expect(field(name)).toHaveValue(new RegExp(text));
  await expect(page.getByText("Hisses")).toBeVisible();
  await expect(page.getByText("report.txt")).toBeVisible();
  for (const name of [/^gauge/, /^signature-app/]) {
    const picture = getButton(page, name).locator("img");
    await expect
      .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
  }
  await page.goBack();
  await page.getByRole("tab", { name: "Comments" }).dispatchEvent("click");
  await expect(page.getByText("Waiting for a filter").first()).toBeVisible();
  await page.goBack();
  expect(await getArrived(service, id)).toEqual({ status: "OPEN", time: 0, rows: {}, comments: [] });

  await page.unrouteAll();
  await setConnected(page, true);
  await service.control("fail", { name: "SyncWorkOrderFields", how: "hang" });
  await getButton(page, GO_ONLINE).click();
  await getButton(page, TITLE).click();
  await expect(exactly("See Status")).toBeVisible();
  await service.control("release");
  await expect(radio("On Hold")).toBeChecked();
  expect(await getArrived(service, id)).toEqual({
    status: "ON_HOLD",
    time: expect.closeTo(1200, -2),
    comments: ["Waiting for a filter"],
    rows: {
      "Power is off": ["checked"],
      Remarks: ["Dusty"],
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

for (const [choice, logged] of [
  ["Retry", 1800],
  ["Drop the changes", 0],
] as const) {
  test(`a failed synchronization waits through a restart for "${choice}"`, async ({ page, service }) => {
    const id = await openCachedList(page, service);
    await goOffline(page);
    await logStopwatch(page);
    await service.control("fail", {
      name: "SyncWorkOrderFields",
      how: "refuse",
      message: "The books are closed.",
    });
    await setConnected(page, true);
    await getButton(page, GO_ONLINE).click();
    await expect.poll(() => getStored(page)).toContain("The books are closed.");

    await page.reload();
    await getTab(page).click();
    await getButton(page, "1 error during synchronization.").click();
    await getButton(page, "Failed to sync: The books are closed.").click();
    await page.getByRole("button", { name: choice, exact: true }).click();
    await expect(page.getByText("All Set! There is nothing to synchronize. :)")).toBeVisible();
    await page.goBack();
    await expect(getButton(page, "during synchronization")).toBeHidden();
    expect(await getLoggedTime(service, id)).toBe(logged);
  });
}

test("what is assigned while the list or the calendar is shown is there offline", async ({
  page,
  service,
}) => {
  const isCached = (id: number) => async () =>
    (await service.getReceived()).requests
      .flatMap(({ operations }) => operations)
      .some(({ name, variables }) => name === "WorkOrderDetails" && variables.id === id);
  await openCachedList(page, service);
  await expect.poll(isCached(await assignWork(service, "Seal the roof"))).toBe(true);

  await getButton(page, "Schedule").click();
  await expect(page.getByRole("tab", { name: /^To Do/ })).toBeHidden();
  // Of what happens before the calendar listens, it isn't told.
  await expect(async () => {
    await expect.poll(isCached(await assignWork(service, "Paint the gate")), { timeout: 1000 }).toBe(true);
  }).toPass();

  await goOffline(page);
  await expect(getButton(page, "Seal the roof")).toBeVisible();
  await expect(getButton(page, "Paint the gate").first()).toBeVisible();
});

test("the settings choose what is cached, and clearing the cache loses no work", async ({
  page,
  service,
}) => {
  const id = await openCachedList(page, service);
  await goOffline(page);
  await logStopwatch(page);
  await getButton(page, "Offline Caching").click();
  const cached = page.getByText(/^Cached on:/);
  await expect(cached.first()).toBeVisible();
  await expect(getButton(page, "Save Work Orders assigned to:")).toBeHidden();

  await service.control("fail", { name: "SyncWorkOrderFields", how: "error" });
  await setConnected(page, true);
  await page.getByRole("switch", { name: "Is Offline" }).click();
  await expect(getButton(page, "Pending Work Orders")).toContainText("Tap to see the status.");
  await expect(getButton(page, "Tap to update cache")).toBeVisible();
  const all = await cached.count();

  const choose = async (option: string) => {
    await getButton(page, "Save Work Orders assigned to:").click();
    await page.getByRole("dialog").getByRole("button", { name: option, exact: true }).click();
  };
  await choose("Me");
  await expect.poll(() => cached.count()).toBeLessThan(all);
  await getButton(page, "Clear local cache").click();
  await expect(cached).toHaveCount(0);
  await getButton(page, "Never. Update now").click();
  await expect(cached.first()).toBeVisible();
  await choose("Disable caching");
  await expect(page.getByText("Caching is currently disabled.")).toBeVisible();

  await getButton(page, "Pending Work Orders").click();
  await expect(getButton(page, "Drop 1 Pending Work Order")).toBeVisible();
  await getButton(page, "Retry All").click();
  await expect(page.getByText("All Set!")).toBeVisible();
  expect(await getLoggedTime(service, id)).toBe(1800);
});

test("on a shared device, work that a lost token, a restart or a time-out interrupts waits for its person", async ({
  page,
  service,
}) => {
  const id = await assignWork(service, "Grease the lift");
  const { startWorkstationMode } = await ask(
    service,
    'mutation { startWorkstationMode(input: { deviceId: "1", deviceName: "Workshop" }) { orgToken } }',
  );
  async function signInAs(name: string) {
    await page.getByText(name).click();
    for (const digit of "1234") await page.getByRole("button", { name: digit, exact: true }).click();
    await waitForCache(page);
  }
  async function timeOut() {
    await page.clock.fastForward("11:00");
    await page.getByRole("button", { name: "OK", exact: true }).click();
    await expect.poll(() => getStored(page)).not.toContain("lastSync");
  }
  await page.clock.install();
  // Her last session has lost its token.
  const authUser = JSON.stringify({ user: (await getSession(service, service.people.admin)).user });
  await openWith(page, {
    authTokenOrganization: startWorkstationMode.orgToken,
    authUser,
    root: withStopwatch(id),
  });
  await signInAs("Priya Nair");
  await expect(page.getByRole("timer")).toBeHidden();
  await timeOut();

  await signInAs("Amelia Hart");
  await page.clock.fastForward("11:00");
  await expect(page.getByRole("timer")).toHaveText("00:30:00");
  await page.reload();
  await signInAs("Amelia Hart");
  await goOffline(page);
  await expect(page.getByRole("tab", { name: "More" })).toContainText("WS");
  await logStopwatch(page);
  await setConnected(page, true);
  await timeOut();

  await signInAs("Priya Nair");
  await goOffline(page);
  await getButton(page, "Syncing Status").click();
  await expect(page.getByText("All Set!")).toBeVisible();
  await setConnected(page, true);
  await timeOut();
  expect(await getLoggedTime(service, id)).toBe(0);

  await signInAs("Amelia Hart");
  await expect(page.getByText("Synchronized 1 Work Order")).toBeVisible();
  expect(await getLoggedTime(service, id)).toBe(1800);
});

test("a full device says so, and keeps the stopwatch", async ({ page, service }) => {
  await openCachedList(page, service);
  await goOffline(page);
  await page.evaluate(() => {
    FileSystemFileHandle.prototype.createWritable = () =>
      Promise.reject(new DOMException("", "QuotaExceededError"));
  });
  await page.getByRole("button", { name: "Stop", exact: true }).click();
  await expect(page.getByRole("alertdialog")).toContainText("couldn’t be saved on the device");
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await expect(page.getByRole("timer")).toHaveText("00:30:00");
  await getButton(page, "Syncing Status").click();
  await expect(page.getByText("All Set!")).toBeVisible();
});

test("a session that has expired keeps its person's work", async ({ page, service }) => {
  const id = await assignWork(service, "Grease the lift");
  const { token } = await getSession(service, service.people.member);
  await openWith(page, { authToken: token.key, root: withStopwatch(id) });
  await expect(getTab(page)).toBeVisible();
  await fetch(`${service.url}/api/auth/logout`, {
    method: "POST",
    headers: { authorization: `Bearer ${token.key}` },
  });
  await getTab(page).click();
  await getButton(page, "Sign Out").click();

  await getButton(page, "Log In").click();
  await page.getByText("Sign in via email address instead").click();
  await page.getByPlaceholder("What’s your work email address?").fill(service.people.member);
  await page.getByRole("button", { name: "Sign In", exact: true }).click();
  await page.getByRole("textbox", { name: /We just sent a code/ }).fill(service.code);
  await getTab(page).click();
  await expect(page.getByRole("timer")).toHaveText("00:30:00");
});

test("a stopwatch that is stopped offline in another organization arrives in its own", async ({
  page,
  service,
}) => {
  const email = service.people.admin;
  const askClinic = async (query: string) =>
    Object(await service.control("act", { email, organizationId: 2, query })).data;
  const { me } = await askClinic("{ me { organization { workOrders { data { id } } } } }");
  const { id } = me.organization.workOrders.data[0];
  await page.clock.install();
  await openWith(page, {
    authToken: (await getSession(service, email)).token.key,
    root: withStopwatch(id, 2),
  });
  await waitForCache(page);
  await goOffline(page);
  await logStopwatch(page);
  await setConnected(page, true);
  await getButton(page, GO_ONLINE).click();
  await expect.poll(() => getStored(page)).toContain('isOffline\\":false');

  await page.goto("/?type=WORK_ORDERS&organizationId=2");
  await expect(page.getByText("Synchronized 1 Job")).toBeVisible({ timeout: 15_000 });
  expect(
    (await askClinic(`{ workOrder(id: ${id}) { timeInfo { totalTime } } }`)).workOrder.timeInfo.totalTime,
  ).toBe(1800);
});
