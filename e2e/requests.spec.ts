/*
 * Plays the life of a work request in a real browser: a requester reports it, the office approves,
 * declines or deletes it, and both sides see the outcome. The tests click through the page, while
 * GraphQL calls sent with `ask` stand for what other people do at the same moment. Lost, held or
 * refused answers are arranged before the press they are meant to hit, and the routes are removed
 * again before a retry that should get through. Tests lean on requests that already exist, such as
 * "Dishwasher smells burnt", and find their ids by title while they are still pending.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";
import { button, getInSheet, getRow, getSheet, getTop, tab, text } from "./support/find";
import {
  answer,
  closeAlert,
  goBack,
  openTab,
  pickFile,
  PICTURE,
  press,
  pressInBar,
  see,
  signInToTab,
} from "./support/screen";
import {
  ask,
  getAnswer,
  getSent,
  holdAnswer,
  holdRequest,
  holdSubscriptions,
  loseAnswer,
  loseRequest,
  loseTrack,
  setStatus,
} from "./support/service";

/**
 * Passes no person to the sign-in, unlike the requester tests. It returns only once a known
 * pending request is visible, so callers can click a row straight away.
 */
async function openAsAdministrator(page: Page, service: Service) {
  await signInToTab(page, service, "More");
  await text(page, "Requests", { exact: true }).click();
  await expect(text(page, "Dishwasher smells burnt")).toBeVisible();
}

/**
 * Searches pending requests only, so the result is undefined once the request is approved or
 * declined. Callers therefore take the id before they decide the request. Of several requests with
 * the same title, the first one returned wins.
 */
async function findRequest(service: Service, title: string) {
  const query = "{ me { organization { workRequests(statuses: [PENDING]) { data { id title } } } } }";
  const pending: { id: number; title: string }[] = (await ask(service, query)).me.organization.workRequests
    .data;
  return pending.find((request) => request.title === title);
}

test("a request with a photo becomes a work order, and its requester sees each step", async ({
  page,
  browser,
  service,
}) => {
  const title = "The gate is stuck";
  // A second browser context has its own session, so office and requester are signed in at the
  // same time and each page can react to what the other does.
  const office = await (await browser.newContext()).newPage();
  await openAsAdministrator(office, service);

  await test.step("the requester reports it with a photo", async () => {
    // On a slow line nobody waits for the photo that they have just sent to come back.
    await page.route(/\/images\/.*icon/, (route) => route.abort());
    await signIn(page, service, service.people.requester);
    await text(page, "The tap in room 101 drips").waitFor();
    await button(page, "Create").click();
    await page.getByRole("textbox").first().fill(title);
    await button(page, "Add or take pictures").click();
    await pickFile(page, "My Photos", PICTURE);
    await button(page, "Done").click();
    await button(page, /^Remove/).waitFor();
    // Has to be in place before the press on Create. The mutation's answer is lost, yet the
    // requester must still end up on the request instead of a failed form.
    await loseAnswer(page, "CreateWorkRequest");
    await button(page, "Create").click();
    await expect(text(page, "Pending review")).toBeVisible();
    // An image that didn't load has a natural width of 0. As the icon addresses are aborted above,
    // the picture can only pass this if the page shows it without fetching its icon.
    await expect(button(page, /icon/).last().locator("img")).not.toHaveJSProperty("naturalWidth", 0);
  });

  await test.step("the office makes it a work order, while the requester adds to it", async () => {
    await text(office, title).click();
    await button(office, "Approve Request").click();
    // The office's form must have taken over the title before the requester edits the request.
    // Otherwise the edit could already be in the form when it opens, and the step would prove
    // nothing about late additions.
    await expect(office.getByRole("textbox").first()).toHaveValue(title);
    await expect(button(office, /^Requested by/)).toBeHidden();
    // Meanwhile, whoever asked adds to the request.
    await button(page, "Edit").click();
    await page.getByPlaceholder("Add a description").fill("Only the left wing moves.");
    await button(page, "Update").click();
    await expect(button(page, "Update")).toBeHidden();
    await expect(text(page, "Only the left wing moves.")).toBeVisible();
    // The office's form was opened before the description existed and nobody types it there, so
    // finding it in the work order shows that the late addition was carried over.
    await button(office, "Create").click();
    await expect(text(office, "In Progress", { exact: true }).last()).toBeVisible();
    await expect(text(office, "Only the left wing moves.").last()).toBeVisible();
    await expect(text(page, /approved the request/)).toBeVisible();
    await goBack(page);
  });

  await test.step("the requester sees it completed, and opened again", async () => {
    // Asks for approved requests because the office has just approved this one, which
    // `findRequest` would no longer find.
    const query = `{ me { organization { workRequests(statuses: [APPROVED]) { data { title workOrder { id thumbnail { id } } } } } } }`;
    const { me } = await ask(service, query);
    const approved: { title: string; workOrder: { id: number; thumbnail: unknown } }[] =
      me.organization.workRequests.data;
    // The fallbacks let a missing request fail at the thumbnail check below instead of throwing
    // while it is taken apart; the id 0 is never used then.
    const { id = 0, thumbnail } = approved.find((request) => request.title === title)?.workOrder ?? {};
    expect(thumbnail).toBeTruthy();
    await setStatus(service, id, "DONE");
    // Only white space may stand between the heading and the title, so the request must be the
    // first entry under "Completed Requests", not merely somewhere on the page.
    await expect(page.locator("body")).toContainText(new RegExp(`Completed Requests\\s*${title}`));
    await setStatus(service, id, "OPEN");
    // Once reopened, the request has to give up the first place under the heading to the older
    // entry, and the count of one below rules out that it is listed in two places.
    await expect(page.locator("body")).toContainText(/Completed Requests\s*The dishwasher/);
    await expect(text(page, title)).toHaveCount(1);
    await office.context().close();
  });
});

test("a requester edits a request, which sends only the change, and then cancels it", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.requester);
  await expect(text(page, "New shelf for the linen room")).toBeVisible();
  await expect(text(page, "Dishwasher smells burnt")).toBeHidden();

  // The number in the tab's label goes from 2 to 1 after one request has been opened and left
  // again, so looking at a request is enough to lower it.
  await expect(tab(page, "My Requests, 2")).toBeVisible();
  await text(page, "Room 102 is too warm").click();
  await goBack(page);
  await expect(tab(page, "My Requests, 1")).toBeVisible();

  await text(page, "New shelf for the linen room").click();
  await expect(button(page, "Approve Request")).toBeHidden();
  await button(page, "Edit").click();
  // Update stays disabled until something differs; clearing the location is the one change that
  // this test makes.
  await expect(button(page, "Update")).toBeDisabled();
  await button(page, "Clear Location").click();
  await button(page, "Update").click();

  await button(page, "Cancel Request").click();
  await page.getByPlaceholder("Add a reason (optional)").fill("We found one.");
  // Two different failures follow each other: first the service refuses the cancellation and the
  // message is closed with OK, then the second attempt goes through but its answer is lost. The
  // page must show the refusal as failed and the lost answer as done.
  await service.control("fail", { name: "RejectWorkRequest", how: "refuse" });
  await button(page, "Cancel Request").last().click();
  await button(page, "OK").click();
  await loseAnswer(page, "RejectWorkRequest");
  await button(page, "Cancel Request").last().click();
  await expect(text(page, /declined the request and left the following note/)).toBeVisible();
  await expect(button(page, "Cancel Request")).toBeHidden();
  await goBack(page);
  await expect(page.locator("body")).toContainText(/Declined Requests\s*New shelf for the linen room/);
  // `toEqual` on the whole list proves two things: the edit was sent once, and it carried nothing
  // but the cleared location with its asset. An unchanged title or priority in the input would
  // fail here.
  expect(await getSent(service, "EditWorkRequest")).toEqual([
    { input: { workRequestId: expect.any(Number), workRequest: { locationId: null, assetId: null } } },
  ]);
});

test("whoever adds to a request while it is being approved is told so", async ({ page, service }) => {
  await signIn(page, service, service.people.requester);
  await text(page, "New shelf for the linen room").click();
  await button(page, "Edit").click();
  await page.getByPlaceholder("Add a description").fill("One metre wide.");
  // The id is read before the mutation below, since the request stops being pending with it.
  const input = {
    workRequestId: (await findRequest(service, "New shelf for the linen room"))?.id,
    workOrder: { title: "Shelf" },
  };
  // Approves the request behind the back of the page, whose edit form is already open and filled
  // in. Update must come afterwards to meet a request that can't be edited any more.
  await ask(
    service,
    "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { success } }",
    { input },
  );
  await press(page, "Update");
  await closeAlert(page, /New shelf.*can’t be edited.*Approved/);
});

/** The service has the request, but its form tells of a failure. */
async function loseAnswerToRequest(page: Page, service: Service) {
  // Leaves the page on the filled-in form after the alert, with the network working again. Tests
  // that build on it can press Create at once as the second attempt.
  await signIn(page, service, service.people.requester);
  await text(page, "The tap in room 101 drips").waitFor();
  await press(page, "Create");
  await page.getByRole("textbox").first().fill("The gate is stuck");
  // Names the list query besides the mutation. When only the mutation's answer is lost, as in the
  // first test, the page still reaches the request; here it must end in "Couldn't connect".
  await loseTrack(page, "CreateWorkRequest", "WorkRequestListQuery");
  await press(page, "Create");
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
}

test("another report that is typed over one whose answer was lost doesn't replace it", async ({
  page,
  service,
}) => {
  await loseAnswerToRequest(page, service);
  // Overwrites the title in the same form, so the next Create could be meant as a correction of
  // the first report or as a new one. The app has to ask, and after "Add another" both titles must
  // be in the list.
  await page.getByRole("textbox").first().fill("A window is broken");
  await press(page, "Create");
  await answer(page, "Add another");
  await see(page, "Pending review");
  await goBack(page);
  await see(page, "A window is broken");
  await see(page, "The gate is stuck");
});

/** The requester still has the form when the office has approved the request. */
async function approveBeforeAnswer(page: Page, service: Service) {
  await loseAnswerToRequest(page, service);
  // Must run before the approval, because `findRequest` sees pending requests only. The page
  // itself isn't touched and learns nothing from this function.
  const workRequestId = (await findRequest(service, "The gate is stuck"))?.id;
  await ask(
    service,
    "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { success } }",
    { input: { workRequestId, workOrder: { title: "Gate" } } },
  );
}

test("whoever was sending a request when the app ended is told, and finds it in the form", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "Requests", service.people.requester);
  await press(page, "Create");
  await getTop(page).getByRole("textbox").first().fill("Leak in room 5");
  // The press is handed over as a function, so that the mutation it triggers is the one being
  // held.
  await holdRequest(page, "mutation CreateWorkRequest(", () => pressInBar(page, "Create"));
  // Reloading while the mutation is held stands for the app ending in the middle of sending. The
  // routes go only afterwards, so the held request can't slip through before the page is gone.
  await page.reload();
  await page.unrouteAll();
  await closeAlert(page, "New Request");
  await press(page, "Create");
  await answer(page, "Continue Draft");
  await pressInBar(page, "Create");
  await see(page, "Leak in room 5");
});

test("a request isn't made twice though it was approved before its requester got an answer", async ({
  page,
  service,
}) => {
  await approveBeforeAnswer(page, service);
  // Many people may report through one account.
  const others = Array.from(
    { length: 30 },
    (_, index) =>
      `r${index}: createWorkRequest(input: { workRequest: { title: "Lamp ${index}" } }) { success }`,
  );
  // The aliases r0 to r29 let one mutation create thirty requests, all from the same requester and
  // all newer than the gate's. A search for the lost one that looks only at the latest few would
  // miss it and report the gate twice.
  await ask(service, `mutation { ${others.join(" ")} }`, {}, service.people.requester);
  await press(page, "Create");
  // The text belongs to the history of a request that was approved, so seeing it means that Create
  // led to the existing request and not to a fresh one.
  await see(page, "approved the request");
});

test("what is added to a request after that reaches the office with another one", async ({
  page,
  service,
}) => {
  await approveBeforeAnswer(page, service);
  await page.getByPlaceholder("Add a description").fill("It blocks the ambulance.");
  await press(page, "Create");
  // "Replace" can't work, as the office has approved the request meanwhile, and the alert says so.
  // The form must survive that, because the second Create sends the same text as another request.
  await answer(page, "Replace");
  await closeAlert(page, /The gate is stuck.*can’t be edited.*Approved/);
  await press(page, "Create");
  await answer(page, "Add another");
  await see(page, "It blocks the ambulance.");
  await see(page, "Pending review");
});

test("a tap on a request's options counts while the request is still loading", async ({ page, service }) => {
  await signIn(page, service, service.people.requester);
  // The details query hangs until the release below, which puts the tap on More between the two.
  // There is no second tap, so the sheet with Delete can only come from the early one.
  await service.control("fail", { name: "WorkRequestDetailsQuery", how: "hang" });
  await text(page, "New shelf for the linen room").click();
  await button(page, "More").click();
  await service.control("release");
  await expect(button(getSheet(page), "Delete")).toBeVisible();
});

test("older open requests are reached, searched, and leave the list when deleted", async ({
  page,
  service,
}) => {
  // Eighty-five newer requests push the older ones out of the part of the list that is loaded
  // first, so "Show more" is needed to reach them.
  const creates = Array.from(
    { length: 85 },
    (_, index) =>
      `r${index}: createWorkRequest(input: { organizationId: 1, workRequest: { title: "Bulb ${index}" } }) { success }`,
  );
  await ask(service, `mutation { ${creates.join(" ")} }`, {}, service.people.requester);
  await signInToTab(page, service, "More");
  await text(page, "Requests", { exact: true }).click();
  // The wheel scrolls whatever lies under the mouse, so the pointer has to rest on the list first.
  await text(page, /^Bulb/).first().hover();
  // "Show more" may not be there after a single scroll. The click gives up after two seconds, and
  // `toPass` then repeats scroll and click together until both succeed.
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    await text(page, "Show more").first().click({ timeout: 2000 });
  }).toPass();

  // Typed in capitals on purpose: the heading shows the words in lower case, and "Dishwasher
  // smells burnt" must match all the same.
  await page.getByRole("searchbox").fill("BURNT");
  await expect(text(page, "Requests containing “burnt”")).toBeVisible();
  // Only what is loaded is searched.
  await press(page, "Show more");
  await text(page, "Dishwasher smells burnt").click();
  await expect(text(page, "Pending review")).toBeVisible();
  await button(page, "More").click();
  await button(page, "Delete").click();
  await button(page, "Yes").click();
  await expect(text(page, "This Request was deleted.")).toBeVisible();
  await expect(button(page, "Approve Request")).toBeHidden();
  await goBack(page);
  await expect(text(page, "Dishwasher smells burnt")).toBeHidden();
});

test("whoever looks for a request that was closed long ago finds it", async ({ page, service }) => {
  // Closes two requests in turn, the window before the tap. The tap's is expected in the list
  // right away, while the window's is looked for through the search.
  for (const title of ["The window is broken", "The tap drips"]) {
    const { createWorkRequest } = await ask(
      service,
      `mutation { createWorkRequest(input: { workRequest: { title: "${title}" } }) { workRequest { id } } }`,
      {},
      service.people.requester,
    );
    const input = `{ workRequestId: ${createWorkRequest.workRequest.id}, note: "Not today" }`;
    await ask(service, `mutation { rejectWorkRequest(input: ${input}) { success } }`);
  }
  await signInToTab(page, service, /Requests/, service.people.requester);
  await expect(text(page, "The tap drips")).toBeVisible();
  const search = page.getByRole("searchbox");
  await service.control("fail", { name: "WorkRequestListQuery", how: "error" });
  // Listening starts together with the typing, so a quick answer isn't missed. Waiting for it also
  // makes sure that the failure is spent on "wind"; the search for "window" must then recover by
  // itself.
  await Promise.all([getAnswer(page, "WorkRequestListQuery"), search.fill("wind")]);
  await search.fill("window");
  await expect(text(page, "The window is broken")).toBeVisible();
});

test("a request that a colleague deletes or decides meanwhile leaves the work order that was begun before it", async ({
  page,
  service,
}) => {
  // A locator is looked up anew at each use, so this one serves both the plain work order's form
  // and the one opened by an approval.
  const title = getTop(page).getByRole("textbox").first();
  await signInToTab(page, service, "Work Orders");
  await press(page, "Create", "Create Work Order");
  await title.fill("Grease the hoist");
  // Leaves a half-filled work order behind. The approval that follows uses the same kind of form
  // and must not overwrite this draft, which is checked at the very end.
  await goBack(page);
  await openTab(page, "More");
  await press(page, "Requests");
  await text(page, "Dishwasher smells burnt").click();
  await press(page, "Approve Request");
  await expect(title).toHaveValue("Dishwasher smells burnt");

  const id = (await findRequest(service, "Dishwasher smells burnt"))?.id;
  // Called with true to delete the request as a colleague would, and with false to bring it back,
  // so that the same open form can meet a second obstacle: a request that was declined.
  const archive = (isArchived: boolean) =>
    ask(service, `mutation { archiveWorkRequest(workRequestId: ${id}, archive: ${isArchived}) { success } }`);
  await archive(true);
  await press(page, "Create");
  await closeAlert(page, "was deleted");
  await archive(false);
  await ask(service, `mutation { rejectWorkRequest(input: { workRequestId: ${id}, note: "" }) { success } }`);
  await press(page, "Create");
  await closeAlert(page, "Somebody has decided");
  // After the alert, going back must show the request with its new state, not the pending one from
  // which the approval was begun.
  await goBack(page);
  await see(page, "declined the request");
  await goBack(page);

  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order");
  await answer(page, "Continue Draft");
  await expect(title).toHaveValue("Grease the hoist");
});

test("what was added to a request while approving it is there again after another look at it, and after the app's end", async ({
  page,
  service,
}) => {
  const title = getTop(page).getByRole("textbox").first();
  const description = getTop(page).getByPlaceholder("Add a description");
  const approve = async () => {
    await text(page, "Dishwasher smells burnt").click();
    await press(page, "Approve Request");
  };
  await openAsAdministrator(page, service);
  await approve();
  await description.fill("Call Ann first.");
  await goBack(page);
  // The form was left without sending, so approving the same request again has to offer the draft
  // with the added description.
  await press(page, "Approve Request");
  await answer(page, "Continue Draft");
  await expect(description).toHaveValue("Call Ann first.");

  // The reload empties the page's memory; whatever "Continue Draft" brings back afterwards must
  // have been stored.
  await page.reload();
  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order");
  // A second, unrelated draft is begun in between, to show that the request's own draft isn't
  // replaced by the latest one.
  await title.fill("Grease the hoist");
  await goBack(page);
  const id = (await findRequest(service, "Dishwasher smells burnt"))?.id;
  // Changes the request after the draft was made, in a field that the draft has filled in and in
  // one that it hasn't. Both cases are checked at the end.
  await ask(
    service,
    `mutation { editWorkRequest(input: { workRequestId: ${id}, workRequest: { priority: LOW, description: "It smokes, too." } }) { success } }`,
  );
  await openTab(page, "More");
  await press(page, "Requests");
  await approve();
  await answer(page, "Continue Draft");
  await expect(title).toHaveValue("Dishwasher smells burnt");
  // The first Create stops to show the colleague's new description, and only the second one sends.
  // The result mixes both sides: the typed description stays, while the low priority comes from
  // the changed request.
  await press(page, "Create");
  await closeAlert(page, "It smokes, too.");
  await press(page, "Create");
  await see(page, "Call Ann first.");
  await see(page, "Low Priority");
});

test("whoever declines a request reads first what was added to it meanwhile", async ({ page, service }) => {
  await openAsAdministrator(page, service);
  await text(page, "Dishwasher smells burnt").click();
  await press(page, "Decline Request");
  await getTop(page).getByRole("textbox").fill("It is old.");
  // The decline form is already open with its note when the request changes, so the page has to
  // notice the change when the note is sent.
  const id = (await findRequest(service, "Dishwasher smells burnt"))?.id;
  const edit = `{ workRequestId: ${id}, workRequest: { description: "It smokes, too." } }`;
  await ask(service, `mutation { editWorkRequest(input: ${edit}) { success } }`);
  await pressInBar(page, "Decline Request");
  await closeAlert(page, /has changed this meanwhile\.\s+Dishwasher smells burnt\s+It smokes, too\./);
  // Having shown the new text once, the same press now goes through; the note doesn't have to be
  // typed again.
  await pressInBar(page, "Decline Request");
  await see(page, "declined the request");
});

test("whoever has gone on from an approval that is on its way keeps the form that they fill in", async ({
  page,
  service,
}) => {
  await openAsAdministrator(page, service);
  await text(page, "Dishwasher smells burnt").click();
  await press(page, "Approve Request");
  // Holds back the answer and returns the function that lets it go, so that the test can move on
  // to another form first.
  const approve = await holdAnswer(page, "mutation CreateWorkOrder(", () => press(page, "Create"));
  await goBack(page);
  await press(page, /^Asset/);
  await pressInBar(page, "Edit");
  const name = getTop(page).getByRole("textbox").first();
  await name.fill("Dishwasher 2");
  // Starts listening before the answer is released; the other way round it could arrive unnoticed
  // and the wait would hang.
  const approved = getAnswer(page, "mutation CreateWorkOrder(");
  approve();
  await approved;
  // The name is in the field already, so the check below would pass at once. The pause gives a
  // late jump to the new work order time to happen and be caught.
  await page.waitForTimeout(500);
  await expect(name).toHaveValue("Dishwasher 2");
});

test("an approval that is corrected after its answer was lost changes the request's work order", async ({
  page,
  service,
}) => {
  const description = getTop(page).getByPlaceholder("Add a description");
  await openAsAdministrator(page, service);
  await text(page, "Dishwasher smells burnt").click();
  await press(page, "Approve Request");
  await expect(getTop(page).getByRole("textbox").first()).toHaveValue("Dishwasher smells burnt");
  // Both the mutation's answer and the query for the request's work order are lost, so the page
  // can't find out that the approval worked and has to report a failure.
  await loseTrack(page, "CreateWorkOrder", "WorkOrderOfRequestQuery");
  await press(page, "Create");
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  // Corrects the form after the service has already made the work order. The second Create must
  // bring this description into it instead of failing because the request is approved.
  await description.fill("Call Ann first.");
  await press(page, "Create");
  await see(page, "Start Timer");
  await see(page, "Call Ann first.");
});

test("of two reports in the same words, each becomes a work order of its own, also where the line breaks", async ({
  page,
  service,
}) => {
  const report =
    'mutation { createWorkRequest(input: { workRequest: { title: "Lift broken" } }) { success } }';
  // Two people send identical words, so the rows differ only by who reported them, and the title
  // alone can't tell the requests apart.
  for (const person of [service.people.member, service.people.requester])
    await ask(service, report, {}, person);
  const approve = async (requester: RegExp) => {
    await getRow(page, requester).click();
    await press(page, "Approve Request");
    await expect(getTop(page).getByRole("textbox").first()).toHaveValue("Lift broken");
  };
  await openAsAdministrator(page, service);
  // The `s` flag lets the dot match line breaks, as title and reporter stand on different lines of
  // the row.
  await approve(/Lift broken.*Marco/s);
  const request = await holdRequest(page, "mutation CreateWorkOrder(", () => press(page, "Create"));
  // Of several matching routes, Playwright asks the latest first. This one lets all further calls
  // pass while the first approval, caught by the earlier route, stays held.
  await page.route(/graphql/, (route) => route.continue());
  await goBack(page);
  await goBack(page);
  await approve(/Lift broken.*Renée/s);
  await press(page, "Create");
  await see(page, "Start Timer");
  // Drops the held approval only after the second one has succeeded. The first request is thus
  // still pending, although the page once tried to send it.
  await loseRequest(page, request);

  await goBack(page);
  await openTab(page, "More");
  await approve(/Lift broken.*Marco/s);
  await answer(page, "Continue Draft");
  await press(page, "Create");
  await see(page, "Start Timer");
  // Undefined means that no request with this title is pending any more, so the second approval
  // didn't stand in for the first and each has been decided.
  expect(await findRequest(service, "Lift broken")).toBeUndefined();
});

test("of many reports in the same words, a tap opens the one that the finger came down on", async ({
  page,
  service,
}) => {
  const report = (description: string) =>
    ask(
      service,
      `mutation { createWorkRequest(input: { workRequest: { title: "Lift broken", description: "${description}" } }) { success } }`,
      {},
      service.people.requester,
    );
  // Raw touch events keep the finger down while other steps run, which an ordinary click or tap
  // can't do. The session speaks Chromium's protocol, so this test needs a Chromium browser.
  const screen = await page.context().newCDPSession(page);
  const tapDuringReport = async (row: Locator, query: string, description: string) => {
    // Once it stands still.
    await row.first().click({ trial: true });
    // Measured before the new report arrives, because the row moves then. A row at x 0 and y 300
    // gives a touch at 200, 340, well inside the row and away from its left edge.
    const { x = 0, y = 0 } = (await row.first().boundingBox()) ?? {};
    const touchPoints = [{ x: x + 200, y: y + 40 }];
    await screen.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
    const badge = await tab(page, /Work Orders/).innerText();
    const asked = getAnswer(page, query);
    await report(description);
    await asked;
    // A changed badge shows that the page has taken in the new report, so the list may have
    // shifted before the finger is lifted.
    await expect(tab(page, /Work Orders/)).not.toHaveText(badge);
    await screen.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  };
  await report("Ann is stuck in it.");
  await openAsAdministrator(page, service);
  // The first row is Ann's report when the finger comes down, and "It hums." comes in during the
  // touch. Lifting the finger must still open the former.
  await tapDuringReport(getRow(page, /^Lift broken/), "WorkRequestListQuery", "It hums.");
  await see(page, "Ann is stuck in it.");

  await goBack(page);
  await openTab(page, "Overview");
  await press(page, /^Requests Pending Approval: /);
  // Now "It hums." is the newest and on top, so it is the one expected to open, although "It
  // smokes." arrives during the touch. This repeats the check for the sheet, which has a query of
  // its own.
  await tapDuringReport(getInSheet(page, /^Lift broken/), "OverviewWorkRequestListQuery", "It smokes.");
  await see(page, "It hums.");
});

test("a request whose work was canceled doesn't pass for done", async ({ page, service }) => {
  const { createWorkRequest } = await ask(
    service,
    'mutation { createWorkRequest(input: { workRequest: { title: "Chapel is ice cold" } }) { workRequest { id } } }',
    {},
    service.people.requester,
  );
  const workOrder = { title: "Chapel is ice cold" };
  // Passing the request's id along with the work order is what approves the request; cancelling
  // that work order next leaves an approved request whose work was never done.
  const { createWorkOrder } = await ask(
    service,
    "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    { input: { workOrder, workRequestId: createWorkRequest.workRequest.id } },
  );
  await ask(
    service,
    `mutation { cancelWorkOrder(workOrderId: ${createWorkOrder.workOrder.id}) { success } }`,
  );
  await signIn(page, service, service.people.requester);
  await expect(getRow(page, "Chapel is ice cold")).toContainText("Canceled – Reviewed by Amelia Hart");
});

test("with the picture field hidden, photos are sent as files, and none is lost without a question", async ({
  page,
  service,
}) => {
  const email = service.people.requester;
  await service.control("form-fields", { email, hiddenInRequests: ["images", "priority"] });
  // Begun before the sign-in so that the answer can't go by unheard, and awaited further down.
  const fields = getAnswer(page, "OrganizationWorkRequestFormFieldsQuery");
  await signIn(page, service, email);
  // Before the form is open: its fields would move under the finger.
  await fields;
  await button(page, "Create").click();
  await page.getByRole("textbox").first().fill("The gate is stuck");
  await expect(button(page, "Add or take pictures")).toBeHidden();
  // The uploads fail with a server error until the retry, which lets the test meet each moment at
  // which a photo could be dropped: leaving the picker and pressing Create.
  await service.control("fail", { name: "upload", how: "status", status: 500 });
  await button(page, /^Files/).click();
  await pickFile(page, "My Photos", [PICTURE, PICTURE]);
  await button(page, "Done").waitFor();
  // The browser's own back step, not the `goBack` helper, since leaving in this way must also
  // raise the question.
  await page.goBack();
  await answer(page, "Yes");
  await button(page, "Done").click();
  await text(page, /Upload failed/).waitFor();
  await button(page, "Create").click();
  await answer(page, "Retry upload");
  // Neither a running nor a failed upload may be left on the form before Create is pressed again.
  await expect(text(page, /Upload/)).toHaveCount(0);
  await button(page, "Create").click();
  await expect(text(page, "Pending review")).toBeVisible();
  const file = { fileName: expect.any(String) };
  // Two pictures were picked: one must arrive as the thumbnail and the other as the only
  // attachment. An array has to match in length here, so a lost or doubled photo fails the check.
  expect(await getSent(service, "CreateWorkRequest")).toMatchObject([
    { input: { workRequest: { thumbnail: file, attachments: [file] } } },
  ]);
});

test("requests that the service couldn't read aren't shown as none", async ({ page, service }) => {
  await holdSubscriptions(page);
  await page.route("**/graphql", async (route) => {
    // Other calls go through untouched. A request without a body gives undefined here and is
    // passed on as well.
    if (!route.request().postData()?.includes("WorkRequestListQuery")) return route.continue();
    const response = await route.fetch();
    // The reviver visits every key at any depth, so `workRequests` becomes null wherever it is
    // nested while the rest of the real answer is kept.
    const answers: object[] = JSON.parse(await response.text(), (key, value: unknown) =>
      key === "workRequests" ? null : value,
    );
    const errors = [{ message: "Too busy" }];
    // The body is a list because calls are sent in batches. Every answer in it gets the error,
    // while status and headers stay those of the real response, so only the content tells of the
    // failure.
    await route.fulfill({ response, json: answers.map((answer) => ({ ...answer, errors })) });
  });
  await signIn(page, service, service.people.requester);
  await expect(button(page, "Try reloading")).toBeVisible();
  await page.unrouteAll();
  await button(page, "Try reloading").click();
  await expect(text(page, "The tap in room 101 drips")).toBeVisible();
});

test("no link leads a requester to somebody else's request, to parts or procedures, or to the form of a work order", async ({
  page,
  service,
}) => {
  // Made without naming the requester, so it belongs to somebody else, and its id is one that
  // really exists.
  const query = `mutation { createWorkRequest(input: { organizationId: 1, workRequest: { title: "Not hers" } }) { workRequest { id } } }`;
  const { createWorkRequest } = await ask(service, query);
  await signIn(page, service, service.people.requester);
  await text(page, "The tap in room 101 drips").waitFor();
  for (const link of [
    `WORK_REQUEST&workRequestId=${createWorkRequest.workRequest.id}`,
    "PARTS",
    "PROCEDURE&procedureId=1",
  ]) {
    await page.goto(`/?type=${link}`);
    await expect(text(page, /^This can’t be found/)).toBeVisible();
  }

  // Unlike the links above, this one gives no message: the requester must land on their own list,
  // where an existing request can be opened as usual.
  await page.goto("/?type=WORK_ORDER_CREATE");
  await text(page, "The tap in room 101 drips").click();
  await expect(text(page, "Pending review")).toBeVisible();
});

test("a dead line leads no requester into the offline mode, where they could report nothing", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "My Requests", service.people.requester);
  await press(page, "Create");
  await press(page, /^Location/);
  await see(page, "Harbour Plant");
  // The line is cut only after the locations have loaded, so the next level of the list is what
  // fails. The form must stay open and offer a reload there.
  await page.context().setOffline(true);
  await getTop(page).getByText("4 Sub Locations").click();
  await expect(button(page, "Try reloading")).toBeVisible();
});
