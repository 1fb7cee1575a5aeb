/*
 * Opens the work orders page in a real browser, changes data at the service while the page is
 * open, and checks what the person then sees. The helpers at the top write through `ask`, often as
 * another person than the one signed in, so a change has to reach the page by itself. Other tests
 * hold back answers, make a named query fail, cut the websocket or move the clock to reach moments
 * that a quick run would pass over. Expected counts such as one assigned work order or four
 * requests rest on the data present when a test starts, and grow or shrink by what the test does.
 */
import type { Page } from "@playwright/test";
import { expect, leaveApp, type Service, test } from "./fixture";
import { waitForCache } from "./support/connection";
import { button, buttonWith, getRow, heading, radio, tab, text } from "./support/find";
import { openTab, press, pressInBar, see, signInToTab } from "./support/screen";
import {
  ask,
  findWorkOrder,
  holdAnswer,
  holdRequest,
  holdSubscriptions,
  makeWorkOrder,
  setStatus,
} from "./support/service";

/**
 * Waiting for the section with its count means that the list has loaded before the test goes on.
 * It holds only while exactly one work order is assigned, so tests that assign more beforehand
 * call `signInToTab` directly.
 */
async function openList(page: Page, service: Service): Promise<void> {
  await signInToTab(page, service, "Work Orders");
  await expect(buttonWith(page, "Assigned to Me (1)")).toBeVisible();
}

/**
 * The assignee is whoever `ask` speaks for by default, while the member creates the work order, so
 * it comes from somebody else. `others` is spread last and can add fields or replace the priority.
 */
async function assignToAdmin(service: Service, title: string, others = {}): Promise<void> {
  const { me } = await ask(service, "{ me { id } }");
  await ask(
    service,
    "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { success } }",
    { input: { workOrder: { title, assigneeIds: [me.id], priority: "HIGH", ...others } } },
    service.people.member,
  );
}

/**
 * Asks as the requester and returns the new id, which `declineRequest` needs.
 */
async function createRequest(service: Service, title: string): Promise<number> {
  const { createWorkRequest } = await ask(
    service,
    "mutation($input: CreateWorkRequestInput!) { createWorkRequest(input: $input) { workRequest { id } } }",
    { input: { workRequest: { title } } },
    service.people.requester,
  );
  return createWorkRequest.workRequest.id;
}

/**
 * Reads the clock of the test process, which `page.clock` doesn't move. At 12:00 UTC,
 * `getTimeIn(5)` gives 12:05 UTC as an ISO string, even after the page has been sent forward.
 */
const getTimeIn = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

const declineRequest = (service: Service, workRequestId: number) =>
  ask(service, "mutation($input: RejectWorkRequestInput!) { rejectWorkRequest(input: $input) { success } }", {
    input: { workRequestId, note: "Oil is on its way" },
  });

/**
 * One request can carry several operations, hence the flattening. A list query counts unless the
 * string "DONE" stands somewhere in its variables, at whatever depth. The total covers everything
 * received so far, so callers compare it with an earlier one.
 */
const countTodoQueries = async (service: Service): Promise<number> =>
  (await service.getReceived()).requests
    .flatMap(({ operations }) => operations)
    .filter(
      ({ name, variables }) => name === "WorkOrderListQuery" && !/"DONE"/.test(JSON.stringify(variables)),
    ).length;

test("shows what others do without a touch", async ({ page, service }) => {
  await openList(page, service);
  // This folds the section up. The row must still be hidden after a request has come and gone, or
  // an update would have unfolded it.
  await buttonWith(page, "Assigned to Me (1)").click();
  await expect(buttonWith(page, "Order new carbon filters")).toBeHidden();

  // A request comes, and somebody declines it.
  const requestId = await createRequest(service, "The door squeaks");
  // Four requests were there before, so the new one makes five, and declining it brings the count
  // back to four.
  await expect(buttonWith(page, "Requests (5)")).toBeVisible();
  await expect(buttonWith(page, "The door squeaks")).toBeVisible();
  await declineRequest(service, requestId);
  await expect(buttonWith(page, "The door squeaks")).toBeHidden();
  await expect(buttonWith(page, "Requests (4)")).toBeVisible();
  await expect(buttonWith(page, "Order new carbon filters")).toBeHidden();

  // A colleague finishes a work order, and takes it up again.
  const title = "Lift stops between the floors";
  const id = await findWorkOrder(service, title);
  await expect(buttonWith(page, title)).toBeVisible();
  await setStatus(service, id, "DONE", service.people.member);
  await expect(buttonWith(page, title)).toBeHidden();
  await openTab(page, /^done$/i);
  // Waits until the done list shows finished work, before looking for the one title in it.
  await expect(text(page, "Completed by").first()).toBeVisible();
  await expect(buttonWith(page, title)).toBeVisible();
  // The done list is in sight now, so the row has to leave it without a change of tab.
  await setStatus(service, id, "OPEN", service.people.member);
  await expect(buttonWith(page, title)).toBeHidden();
  await openTab(page, /^to do$/i);
  await expect(buttonWith(page, title)).toBeVisible();
});

test("misses nothing that others do while an answer is on its way", async ({ page, service }) => {
  // `holdAnswer` hands back the function that lets the answer through. The work order is made
  // between the query and its answer, and must show even if that answer knows nothing of it.
  const showList = await holdAnswer(page, "WorkOrderListQuery", () =>
    signInToTab(page, service, "Work Orders"),
  );
  await makeWorkOrder(service, "Mop up the oil", service.people.admin);
  showList();
  await expect(buttonWith(page, "Mop up the oil")).toBeVisible();

  // Not the person's own: the offline cache would ask for it, too.
  const id = await findWorkOrder(service, "V-belt");
  await page.getByRole("searchbox").fill("V-belt");
  // The text to look for is the variables with this id here, not the name of a query, so the
  // answer held is the one about this work order.
  const showDetails = await holdAnswer(page, `{"id":${id}}`, () => buttonWith(page, /V-belt/).click());
  await setStatus(service, id, "DONE");
  showDetails();
  await expect(radio(page, "Done")).toBeChecked();
});

test("keeps rows in their place while others come in above them", async ({ page, service }) => {
  await openList(page, service);
  const row = buttonWith(page, "Paint the corridor of the first floor");
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 5000);
  await expect(row).toBeVisible();
  const before = await row.boundingBox();
  await assignToAdmin(service, "Look at the new pump");
  // The count on the tab tells that the new work order has arrived. Without this wait the position
  // could be compared before anything had changed, and the test would prove nothing.
  await expect(tab(page, /Work Orders/)).toContainText("8");
  expect(await row.boundingBox()).toEqual(before);
  // Back at the top, the new row must be there: the list took it in above instead of putting it
  // off.
  await page.mouse.wheel(0, -5000);
  await expect(buttonWith(page, "Look at the new pump")).toBeVisible();
});

test("a tap reaches the row that the finger came down on, whatever comes in meanwhile", async ({
  page,
  service,
}) => {
  await openList(page, service);
  const title = "Order new carbon filters";
  const { x = 0, y = 0 } = (await buttonWith(page, title).boundingBox()) ?? {};
  // Playwright's own tap puts the finger down and lifts it in one go. Here the list must change in
  // between, so the touch is sent in two halves through the DevTools protocol, which only Chromium
  // browsers offer.
  const screen = await page.context().newCDPSession(page);
  await screen.send("Input.dispatchTouchEvent", {
    type: "touchStart",
    touchPoints: [{ x: x + 200, y: y + 40 }],
  });
  await assignToAdmin(service, "Look at the new pump");
  await expect(tab(page, /Work Orders/)).toContainText("8");
  // The promise is wrapped in an object because `evaluateHandle` waits for a promise that it is
  // given directly. It would then wait for a click that comes only after the finger is lifted,
  // further down, and the test would hang.
  const tapped = await page.evaluateHandle(() => ({
    text: new Promise((resolve) => {
      const tell = ({ target }: Event) =>
        resolve(target instanceof Element && target.closest("button")?.textContent);
      // Listening in the capture phase hears the click before the handlers of the row itself, even
      // if one of them stops it from going further.
      addEventListener("click", tell, { capture: true });
    }),
  }));
  // A touch that ends has no points left, so the list is empty. The browser makes the click out of
  // this, and the promise above settles.
  await screen.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  expect(await tapped.evaluate(({ text }) => text)).toContain(title);
});

test("on a round, work orders of one title name their machines, and those of one name their rooms", async ({
  page,
  service,
}) => {
  const steps = [{ type: "CHECK", label: "Filter cleaned" }];
  const { me } = await ask(service, "{ me { organization { locations2 { data { id name } } } } }");
  const [first, second]: { id: number; name: string }[] = me.organization.locations2.data;
  // Both rounds use the same title and the same machine name, so the room is all that tells the
  // two rows apart.
  for (const room of [first, second]) {
    const asset = `{ name: "Hand Dryer", locationId: ${room?.id} }`;
    const { createAsset } = await ask(
      service,
      `mutation { createAsset(input: { asset: ${asset} }) { asset { id } } }`,
    );
    const id = await makeWorkOrder(service, "Inspect the dryer", service.people.admin, steps);
    const place = `{ assetId: ${createAsset.asset.id}, locationId: ${room?.id} }`;
    await ask(
      service,
      `mutation { editWorkOrder(input: { workOrderId: ${id}, workOrder: ${place} }) { success } }`,
    );
  }

  await signInToTab(page, service, "Work Orders");
  await getRow(page, "Inspect the dryer")
    .filter({ hasText: `(Hand Dryer, ${first?.name})` })
    .click();
  await press(page, "Start Procedure");
  // The closing bracket is left out, so more text may follow the room on this screen.
  await see(page, `(Hand Dryer, ${first?.name}`);
});

test("rooms of one name in two houses are told apart by their houses", async ({ page, service }) => {
  for (const house of ["North House", "South House"]) {
    const { createLocation: parent } = await ask(
      service,
      `mutation { createLocation(input: { location: { name: "${house}" } }) { location { id } } }`,
    );
    // Both rooms bear the same name, and only the parent differs.
    const room = `{ name: "Room 7", parentId: ${parent.location.id} }`;
    const { createLocation } = await ask(
      service,
      `mutation { createLocation(input: { location: ${room} }) { location { id } } }`,
    );
    await assignToAdmin(service, "Shower drips", { locationId: createLocation.location.id });
  }
  await signInToTab(page, service, "Work Orders");
  for (const house of ["North House", "South House"])
    await expect(getRow(page, "Shower drips").filter({ hasText: `(Room 7, ${house})` })).toBeVisible();
});

test("parts of one name are told apart by their machines, in the list and in the form", async ({
  page,
  service,
}) => {
  const { me } = await ask(service, "{ me { organization { locations2 { data { id } } } } }");
  const locationId = me.organization.locations2.data[0].id;
  const add = async (asset: { name: string; parentId?: number }): Promise<number> => {
    const { createAsset } = await ask(
      service,
      "mutation ($asset: AssetInput!) { createAsset(input: { asset: $asset }) { asset { id } } }",
      { asset: { ...asset, locationId } },
    );
    return createAsset.asset.id;
  };
  for (const locker of ["Locker 30", "Locker 31"]) {
    // The inner call runs first: the locker is created, and its id becomes the parent of the door.
    // Each door thus has the same name but a locker of its own.
    const assetId = await add({ name: "Door 5", parentId: await add({ name: locker }) });
    await assignToAdmin(service, "Lock jams", { assetId, locationId });
  }
  await signInToTab(page, service, "Work Orders");
  // The comma and space at the end demand that something more follows the locker within the
  // brackets.
  for (const locker of ["Locker 30", "Locker 31"])
    await expect(getRow(page, "Lock jams").filter({ hasText: `(Door 5, ${locker}, ` })).toBeVisible();
  await getRow(page, "Lock jams").filter({ hasText: "Locker 31" }).click();
  await pressInBar(page, "Edit");
  await see(page, "Door 5, Locker 31");
});

test("a section stays folded up when the one above it goes", async ({ page, service }) => {
  await openList(page, service);
  // Folds the second section up, while the one above it stays open.
  await buttonWith(page, "Assigned To My Teams (1)").click();
  const id = await findWorkOrder(service, "Order new carbon filters");
  await setStatus(service, id, "DONE", service.people.member);
  // The only work order assigned to the person is done, so the first section goes and the folded
  // one moves up. If folding were kept by position, the wrong section would be open or shut now.
  await expect(buttonWith(page, /^Assigned to Me/)).toBeHidden();
  await expect(buttonWith(page, "Assigned To My Teams (1)")).toHaveAttribute("aria-expanded", "false");
  await expect(buttonWith(page, "Lift stops between the floors")).toBeVisible();
});

// Four requests plus two make six, and the oldest has no room. A seventh comes, then two are
// declined: five are left, the oldest appears, and "See All" has nothing more to offer.
test("requests that had no room move up when others are decided", async ({ page, service }) => {
  await createRequest(service, "The door squeaks");
  const requestId = await createRequest(service, "The window rattles");
  await openList(page, service);
  const oldest = buttonWith(page, "New shelf for the linen room");
  await expect(buttonWith(page, "Requests (6)")).toBeVisible();
  await expect(oldest).toBeHidden();
  const another = await createRequest(service, "The roof leaks");
  await expect(buttonWith(page, "Requests (7)")).toBeVisible();
  for (const id of [another, requestId]) await declineRequest(service, id);
  await expect(oldest).toBeVisible();
  await expect(buttonWith(page, "See All")).toBeHidden();
});

test("searches the rows on the device, in both lists", async ({ page, service }) => {
  // Held before sign-in, so that no live update can set off a list query and spoil the count
  // compared below.
  await holdSubscriptions(page);
  await openList(page, service);
  const queries = await countTodoQueries(service);
  const search = page.getByRole("searchbox", { name: "Search Work Orders" });
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 5000);
  // The list must really have been scrolled away from its top, or the next check of the search
  // heading would pass without any scrolling back.
  await expect(buttonWith(page, "Assigned to Me (1)")).not.toBeInViewport();
  await search.fill("e");
  await expect(buttonWith(page, /^Search results/)).toBeInViewport();
  // `fill` replaces what was there, so the search is for " pump" alone. The space in front mustn't
  // keep the row from being found.
  await search.fill(" pump");
  await expect(buttonWith(page, "Search results (1)")).toBeVisible();
  await expect(buttonWith(page, "Coolant pump 3 is leaking")).toBeVisible();
  await search.fill("#17");
  await expect(buttonWith(page, "Lift stops between the floors")).toBeVisible();
  await search.fill("giraffe");
  const nothingFound = text(page, "no work orders corresponding to your search");
  // The text may be in the page more than once, and an expectation fails when its locator matches
  // several elements, so only the visible one is taken.
  await expect(nothingFound.filter({ visible: true })).toBeVisible();
  // Four searches later the number of queries for open work is the same, so the rows were found on
  // the device.
  expect(await countTodoQueries(service)).toBe(queries);

  await openTab(page, /^done$/i);
  await search.fill("feed");
  await expect(buttonWith(page, "Inspect the feed pump")).toBeVisible();
  await buttonWith(page, "Clear Filters").click();
  await expect(search).toHaveValue("");
  await expect(buttonWith(page, /^Done Work Orders/)).toBeVisible();
});

test("sorts each section as the person wants", async ({ page, service }) => {
  await openList(page, service);
  // Given a list of patterns, `toHaveText` demands exactly that many rows in exactly that order,
  // so narrowing the rows to two titles checks which comes first.
  const getRows = (titles: RegExp) => buttonWith(page, /Requested by/).filter({ hasText: titles });
  await expect(getRows(/Lift stops|Coolant pump 3/)).toHaveText([/Lift stops/, /Coolant pump 3/]);

  await button(page, "Filter").click();
  await buttonWith(page, /^Sort by/).click();
  await text(page, "Due Date", { exact: true }).first().click();
  await text(page, "Earliest first").click();
  await buttonWith(page, "Back").click();
  await expect(getRows(/Coolant pump 3|Find out why/)).toHaveText([/Find out why/, /Coolant pump 3/]);
});

test("shows a month, and the work orders of a day", async ({ page, service }) => {
  await openList(page, service);
  // A single press shows a day, as in the tests further down; the second press goes on to the
  // month.
  await buttonWith(page, "Schedule").dblclick();
  await expect(heading(page, /^[A-Z][a-z]+ \d{4}$/)).toBeVisible();
  await buttonWith(page, "Lift stops between the floors").waitFor();
  await makeWorkOrder(service, "Sweep the yard");
  await expect(buttonWith(page, "Sweep the yard")).toBeVisible();

  await buttonWith(page, "Create").click();
  await buttonWith(page, "Create Work Order").click();
  await page.getByRole("textbox").first().fill("Wax the floor");
  await buttonWith(page, "Create").click();
  await buttonWith(page, "More Info").waitFor();
  await buttonWith(page, "Back").click();
  await expect(buttonWith(page, "Wax the floor")).toBeVisible();

  // A planned one doesn't exist yet: there is only the one that it repeats. That one is due tomorrow, which may lie in
  // the next month.
  const nextMonth = buttonWith(page, /^[A-Z][a-z]+ \d{4}$/).last();
  await nextMonth.click();
  await nextMonth.click();
  await buttonWith(page, "Clean the pool filter").click();
  await buttonWith(page, "Go to the latest Work Order").click();
  await expect(buttonWith(page, "More Info")).toBeVisible();
  await buttonWith(page, "Back").click();
  await buttonWith(page, "Schedule").dblclick();
  await expect(buttonWith(page, "Assigned to Me (1)")).toBeVisible();
});

test("work that begins while the list is open comes in, though nobody has changed anything", async ({
  page,
  service,
}) => {
  // The clock is put in place before the page opens, so that the timers the app starts there obey
  // `fastForward` later.
  await page.clock.install();
  await openList(page, service);
  const dueDate = { date: getTimeIn(600), isFullDay: false };
  await assignToAdmin(service, "Open the sluice", { startDate: getTimeIn(5), dueDate });
  // Made after the sluice that starts in five minutes, but without a start. Once this one shows,
  // the other is absent because its time hasn't come, not because the news is late.
  await assignToAdmin(service, "Check the sluice");
  await expect(buttonWith(page, "Check the sluice")).toBeVisible();
  await expect(buttonWith(page, "Open the sluice")).toBeHidden();
  // The service is moved past the start before the page is. If the page went first, it could ask
  // while the service still held the work to be in the future.
  await service.control("clock", { time: getTimeIn(20) });
  await page.clock.fastForward("20:00");
  await expect(buttonWith(page, "Open the sluice")).toBeVisible();
});

test("whoever has left the schedule open finds the new day on the next morning", async ({
  page,
  service,
}) => {
  await page.clock.install();
  await openList(page, service);
  await buttonWith(page, "Schedule").click();
  const shownDay = text(page, /^[A-Z][a-z]+day, /);
  const yesterday = await shownDay.innerText();
  // A whole day passes without a touch or a reload, so whatever day was shown, its text must be
  // another one afterwards.
  await page.clock.fastForward("24:00:00");
  await expect(shownDay).not.toHaveText(yesterday);
});

test("the schedule shows neither an empty day nor another search's before the service has said so", async ({
  page,
  service,
}) => {
  await openList(page, service);
  await buttonWith(page, "Schedule").click();
  const lift = buttonWith(page, "Lift stops between the floors").first();
  await expect(lift).toBeVisible();
  const search = page.getByRole("searchbox", { name: "Search Work Orders" });
  await service.control("fail", { name: "WorkOrderCalendarQuery", how: "error" });
  await search.fill("pump");
  await expect(text(page, "Oops! Unexpected error")).toBeVisible();
  // The rows of the former search mustn't stay under the new one, even when its answer is an
  // error.
  await expect(lift).toBeHidden();
  await search.fill("giraffe");
  await expect(text(page, "no work orders corresponding to your search")).toBeVisible();
  await search.fill("");
  await expect(lift).toBeVisible();

  // Waits until nothing is loading any more, so that no query still on its way uses up one of the
  // failures planned next.
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  // Two failures, because the double click below moves on twice and each month may ask for itself.
  await service.control("fail", { name: "WorkOrderCalendarQuery", how: "error", times: 2 });
  const nextMonth = buttonWith(page, /^[A-Z][a-z]+ \d{4}$/).last();
  await nextMonth.dblclick();
  const empty = text(page, "There are no work orders that were created");
  // Looks once, at this very moment. `toBeHidden` would keep trying until the text had gone, and
  // so would miss an empty day shown for an instant before the error.
  expect(await empty.count()).toBe(0);
  await expect(text(page, "Oops! Unexpected error")).toBeVisible();
  await expect(empty).toBeHidden();
});

test("a day of the schedule shows who has the work by now, and nobody's only where nobody has it", async ({
  page,
  service,
}) => {
  await page.clock.install();
  await openList(page, service);
  const title = "Lift stops between the floors";
  const id = await findWorkOrder(service, title);
  const faces = buttonWith(page, title).first().locator("img[src*=person]");

  const name = "WorkOrderCalendarItemsDetailsQuery";
  // The details fail first, so the face can only appear once coming back to the app has made it
  // ask again.
  await service.control("fail", { name, how: "error" });
  await buttonWith(page, "Schedule").click();
  await expect(text(page, "Oops! Unexpected error")).toBeVisible();
  await leaveApp(page);
  await expect(faces).toHaveAttribute("src", /member/);

  // The app stays in the background while five seconds pass on the page's clock and the assignee
  // is changed, so the new face must come from what it does on its return.
  await leaveApp(page, { comesBack: false });
  await page.clock.fastForward(5000);
  const { me } = await ask(service, "{ me { id } }");
  await ask(service, "mutation ($input: EditWorkOrderInput!) { editWorkOrder(input: $input) { success } }", {
    input: { workOrderId: id, workOrder: { assigneeIds: [me.id] } },
  });
  await leaveApp(page);
  await expect(faces).toHaveAttribute("src", /admin/);
});

test("keeps what it has when the connection breaks", async ({ page, service }) => {
  await openList(page, service);
  const queries = await countTodoQueries(service);
  await service.control("fail", { name: "WorkOrderListQuery", how: "cut", times: 5 });
  await leaveApp(page);
  // Waits until a query has really been sent into the broken connection. Otherwise the checks
  // below could pass before anything had failed.
  await expect.poll(() => countTodoQueries(service)).toBeGreaterThan(queries);
  await openTab(page, /^done$/i);
  await expect(buttonWith(page, "Inspect the feed pump")).toBeVisible();
  await openTab(page, /^to do$/i);
  await expect(buttonWith(page, "Order new carbon filters")).toBeVisible();

  // But a session that has ended is told.
  await service.control("release");
  // A 401 is an answer from the service, unlike a cut connection, so here the person has to be
  // told instead of being left with the old rows.
  await service.control("fail", { name: "WorkOrderListQuery", how: "status", status: 401, times: 5 });
  await leaveApp(page);
  await expect(text(page, "Your session has expired, please sign in again.")).toBeVisible();
});

test("what changed while the websocket was broken is fetched when it is back", async ({ page, service }) => {
  // Shared by the route and `miss`: `cut` closes the latest socket and does nothing until there is
  // one.
  const network = { isUp: true, cut: () => {} };
  await page.routeWebSocket("**/subscriptions", (socket) => {
    network.cut = () => void socket.close({ code: 4000 });
    // While the network is down, each new attempt to connect is closed at once, so the app can't
    // get back before the change has been made.
    if (network.isUp) socket.connectToServer();
    else network.cut();
  });
  await openList(page, service);

  // The order matters: `isUp` goes down before the cut, or the app could reconnect in time to hear
  // of the change. Afterwards the next attempt gets through, and the checks that follow wait for
  // its effect.
  async function miss(change: () => Promise<unknown>) {
    network.isUp = false;
    network.cut();
    await change();
    network.isUp = true;
  }
  await miss(() => assignToAdmin(service, "Bleed the brakes"));
  await expect(buttonWith(page, "Bleed the brakes")).toBeVisible();

  // Also for the list that isn't in sight.
  await openTab(page, /done/i);
  await miss(() => assignToAdmin(service, "Check the horn"));
  await openTab(page, /to do/i);
  await expect(buttonWith(page, "Check the horn")).toBeVisible();
});

test("a done list that didn't come isn't called empty", async ({ page, service }) => {
  await holdSubscriptions(page);
  // The done list is asked for first.
  await service.control("fail", { name: "WorkOrderListQuery", how: "error" });
  await openList(page, service);
  await openTab(page, /done/i);
  await expect(text(page, "Oops! Unexpected error…")).toBeVisible();
  // The error must leave a way out: asking again brings the rows that failed to come.
  await buttonWith(page, "Try reloading").click();
  await expect(buttonWith(page, "Grease the gearbox of conveyor 1")).toBeVisible();

  // After a start it is asked for a little later: somebody quick looks at the list before that.
  await openTab(page, /to do/i);
  // Set up without waiting, since it is the reload below that brings the request about.
  void holdRequest(page, '"includeCanceled":true');
  await page.reload();
  await openTab(page, /done/i);
  // The heading stands although the rows are still held back, so the tab already shows a done list
  // instead of an empty one.
  await expect(text(page, "Done Work Orders (Most Recent First)")).toBeVisible();
});

test("nobody is all caught up while requests may wait that didn't come", async ({ page, service }) => {
  const { me } = await ask(service, "{ me { organization { workOrders { data { id } } } } }");
  const archive = ({ id }: { id: number }) =>
    ask(service, `mutation { archiveWorkOrder(workOrderId: ${id}, archive: true) { success } }`);
  // With every work order archived, only the requests can keep the list from being empty.
  await Promise.all(me.organization.workOrders.data.map(archive));
  await signInToTab(page, service, "Work Orders");
  await expect(buttonWith(page, "Requests (4)")).toBeVisible();
  await holdSubscriptions(page);
  await service.control("fail", { name: "PendingWorkRequestListQuery", how: "error" });
  await page.reload();
  // The requests failed to load, so the page may only speak of work orders, about which it does
  // know.
  await expect(text(page, "There are no work orders assigned to you.")).toBeVisible();
});

test("whoever was made an administrator finds the requests when they come back to the app", async ({
  page,
  service,
}) => {
  const { member } = service.people;
  await signInToTab(page, service, "Work Orders", member);
  // By then the app has asked what the person may do.
  await waitForCache(page);
  // The id is asked for as the member, but the role is changed by the default account. The
  // member's page stays signed in and isn't reloaded; leaving the app and coming back has to be
  // enough.
  const { me } = await ask(service, "{ me { id } }", {}, member);
  await ask(service, `mutation { editUserRole(input: { userId: ${me.id}, role: ADMIN }) { success } }`);
  await leaveApp(page);
  await expect(buttonWith(page, "Requests (4)")).toBeVisible();
});
