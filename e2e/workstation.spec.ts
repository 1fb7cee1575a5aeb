/*
 * Tests a device that several people share: each chooses their name and types a four-digit PIN,
 * and the next person must neither be disturbed by what the last one did nor cause its loss. The
 * helpers at the top open the app in this mode, sign somebody in, and bring about a sign-out while
 * a change is still unanswered. The tests steer the service by making requests fail, hang or go
 * on, and then ask it what has arrived. Idle time is passed on a fake clock, which has to be
 * installed before the app opens.
 */
import type { Page } from "@playwright/test";
import { expect, leaveApp, openWith, type Service, test } from "./fixture";
import {
  button,
  buttonWith,
  checkbox,
  field,
  getAlert,
  getSheet,
  getTop,
  radio,
  tab,
  text,
} from "./support/find";
import { assignProcedure, getArrived, TITLE } from "./support/offlineWork";
import {
  answer,
  chooseOption,
  closeAlert,
  dismissFailure,
  goBack,
  makeTextFile,
  openTab,
  pickFile,
  PICTURE,
  press,
  see,
  signInToMore,
} from "./support/screen";
import {
  ask,
  getAnswer,
  getPath,
  getSent,
  getSentInput,
  holdRequest,
  loseTrack,
  makeInviteLink,
  makeWorkOrder,
  startWorkstation,
} from "./support/service";

/**
 * Both people have the same PIN, so it can't tell them apart: whose session begins depends on the
 * name that was chosen.
 */
const WITH_PIN = { name: "Amelia Hart", pin: "1234" };
const ALSO_WITH_PIN = { name: "Priya Nair", pin: "1234" };
const WITHOUT_PIN = "Marco Silva";

/** Opens the app on a device that people share. */
const openWorkstation = async (page: Page, service: Service): Promise<void> =>
  openWith(page, { authTokenOrganization: await startWorkstation(service) });

/**
 * There is no key to confirm with: the last digit sends the PIN. Fewer than four digits therefore
 * leave it half entered, which some tests do on purpose.
 */
async function enterPin(page: Page, pin: string): Promise<void> {
  for (const digit of pin) await button(page, digit).click();
}

async function signInWithPin(page: Page, { name, pin }: { name: string; pin: string }): Promise<void> {
  await text(page, name).click();
  await enterPin(page, pin);
  await expect(tab(page, "More")).toBeVisible();
}

/** With a clock that the test moves. */
async function beginShift(page: Page, service: Service): Promise<void> {
  await page.clock.install();
  await openWorkstation(page, service);
  // Time that passes earlier cuts off this question, and "Create" then offers no choice.
  const rights = getAnswer(page, "OrganizationPermissionsProviderQuery");
  // The wait for the answer is already running here, because signing in is what makes the app ask.
  await signInWithPin(page, WITH_PIN);
  await rights;
}

const titleField = (page: Page) => page.getByRole("textbox").first();

/** Those that the browser keeps for the app. */
const countPickedFiles = (page: Page): Promise<number> =>
  page.evaluate(
    () =>
      new Promise((resolve) => {
        // Opening without a version takes the database as the app has made it. Call this only
        // after the app has created its store, since the transaction needs "files" to exist.
        const opening = indexedDB.open("localFiles");
        opening.addEventListener("success", () => {
          const counting = opening.result.transaction("files").objectStore("files").count();
          counting.addEventListener("success", () => {
            // A connection left open would block the app if it wanted to upgrade or delete the
            // database.
            opening.result.close();
            resolve(counting.result);
          });
        });
      }),
  );

/**
 * Counts the attempts that have reached the service, whatever came of them: a wrong PIN counts, an
 * attempt without a connection doesn't.
 */
const countSignins = async (service: Service): Promise<number> =>
  (await service.getReceived()).requests.filter(({ path }) => path === "/api/workstation/signin").length;

/** Resolves the request of the person's last change, which the service doesn't have yet. */
async function signOutBeforeAnswer(page: Page) {
  await openTab(page, "More");
  await press(page, /^Parts Inventory/, /^Ball Bearing/);
  // The deletion is started inside the callback so that its request can be caught on the way. The
  // caller decides what becomes of it: let it continue, answer it, or leave it hanging.
  const request = await holdRequest(page, "ArchivePart", async () => {
    await chooseOption(page, "Delete Part");
    await answer(page, "Yes");
  });
  // Two steps back lead from the part to the menu with the sign-out button. The app then holds the
  // sign-out back because of the open request, so callers have to expect the list of people or a
  // question.
  await press(page, "Back", "Back", "Sign Out of Workstation Mode");
  return request;
}

test("signs an idle person out, and the next one in; each finds their own draft", async ({
  page,
  service,
}) => {
  await beginShift(page, service);

  // A touch counts as activity.
  await page.clock.runFor("08:00");
  await openTab(page, "More");
  // The two stretches add up to 16 minutes, more than the 10:45 that ends a session further down.
  // Still being signed in shows that the touch in between started the count anew.
  await page.clock.runFor("08:00");
  await expect(tab(page, "More")).toBeVisible();

  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order");
  await titleField(page).fill("Grease the lift");

  await page.clock.runFor("10:45");
  await expect(text(page, "Your session has expired due to inactivity.")).toBeVisible();
  await button(page, "OK").click();
  await signInWithPin(page, ALSO_WITH_PIN);
  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order");
  // The draft belongs to the person, not to the device, so the next one starts with an empty form.
  await expect(titleField(page)).toHaveValue("");

  // A new start of the app ends the session too.
  await page.reload();
  await signInWithPin(page, WITH_PIN);
  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order", "Continue Draft");
  await expect(titleField(page)).toHaveValue("Grease the lift");

  // Whoever walks away at once leaves no question to the next person.
  await openTab(page, "More");
  await press(page, "Sign Out of Workstation Mode");
  await signInWithPin(page, WITH_PIN);
  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order", "Continue Draft");
  await expect(titleField(page)).toHaveValue("Grease the lift");
});

test("a mail to vendors contains only what its own sender has ticked", async ({ page, service }) => {
  await openWorkstation(page, service);
  // Both people open the same work order, so a tick kept with the form or the work order would
  // show up for the second one.
  async function beginMail(person: typeof WITH_PIN): Promise<void> {
    await signInWithPin(page, person);
    await openTab(page, "Work Orders");
    await text(page, "Order new carbon filters").click();
    await chooseOption(page, "Email to Vendors");
  }
  await beginMail(WITH_PIN);
  await checkbox(page, "Comments").click();
  await press(page, "Send");
  await expect(text(page, "Sent to vendors!")).toBeVisible();
  await goBack(page);
  await goBack(page);
  await openTab(page, "More");
  await press(page, "Sign Out of Workstation Mode");
  await beginMail(ALSO_WITH_PIN);
  await expect(checkbox(page, "Comments")).not.toBeChecked();
});

test("whoever takes over from a colleague who is still signed in sees whose time and costs they enter", async ({
  page,
  service,
}) => {
  await openWorkstation(page, service);
  await signInWithPin(page, ALSO_WITH_PIN);
  await openTab(page, "Work Orders");
  await press(page, /^Find out why line 2 stops/);
  for (const kind of [/^Time/, /^Other Costs/]) {
    await press(page, kind, "Next");
    await expect(text(getSheet(page), ALSO_WITH_PIN.name)).toBeVisible();
    // These are steps back in the browser's history: the first leaves the page after "Next", the
    // second closes the sheet. The sheet must be gone before the next kind is pressed.
    await page.goBack();
    await page.goBack();
    await expect(getSheet(page)).toBeHidden();
  }
});

test("a text that somebody was called away from is saved for the others", async ({ page, service }) => {
  const id = await assignProcedure(service);
  await beginShift(page, service);
  await openTab(page, "Work Orders");
  await page.getByRole("searchbox").fill(TITLE);
  await press(page, new RegExp(TITLE), "Start Procedure");
  await field(page, "Remarks").fill("Hose 12 leaks");
  // The cursor stays in the field, as when somebody is called away. The passing minute alone has
  // to save the text.
  await page.clock.runFor("01:00");
  const rows = { Remarks: ["Hose 12 leaks"] };
  // Polled because the request takes real time to arrive, although the app's clock is a fake one.
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual(rows);
  // Half a number would pass for a reading.
  await field(page, "Pressure").fill("4");
  await page.clock.runFor("01:00");
  expect((await getArrived(service, id)).rows).toEqual(rows);
});

test("refuses a wrong PIN and goes on after a lost connection", async ({ page, context, service }) => {
  await openWorkstation(page, service);
  await text(page, WITH_PIN.name).click();
  await enterPin(page, "9999");
  await expect(text(page, "Wrong PIN.")).toBeVisible();
  // A wrong PIN empties the boxes, so that the person can start again at once.
  await expect(page.getByLabel("0 / 4")).toBeVisible();

  await context.setOffline(true);
  const failure = page.waitForEvent("requestfailed", (request) =>
    request.url().endsWith("workstation/signin"),
  );
  await enterPin(page, WITH_PIN.pin);
  await failure;
  // The connection returns as soon as the request has failed, so the later attempts do reach the
  // service.
  await context.setOffline(false);
  await expect(text(page, "Couldn't connect.")).toBeVisible();
  // Unlike after a wrong PIN, the digits stay, since nothing has shown them to be wrong.
  await expect(page.getByLabel("4 / 4")).toBeVisible();

  // The PIN is completed twice, but sent once.
  await service.control("fail", { name: "workstation/signin", how: "hang" });
  // Deleting and retyping the last digit completes the PIN and sends it. The second round does the
  // same while the first request hangs, and must not send another.
  await buttonWith(page, "Delete").click();
  await enterPin(page, "4");
  await buttonWith(page, "Delete").click();
  await enterPin(page, "4");
  // The wrong PIN was the first attempt and this is the second; the one made offline never
  // arrived.
  await expect.poll(() => countSignins(service)).toBe(2);
  await service.control("release");
  await expect(tab(page, "More")).toBeVisible();
  // Counted again after signing in, because an attempt that had only been put off would have
  // arrived by now.
  expect(await countSignins(service)).toBe(2);

  // Without a connection nobody could sign in, so the app asks first. Then the list of people says that it couldn't be loaded.
  await context.setOffline(true);
  await buttonWith(page, "Sign Out of Workstation Mode").click();
  await getAlert(page).getByRole("button", { name: "Yes, I want to sign out" }).click();
  await expect(button(page, "English")).toBeVisible();
  await expect(button(page, "Try Again")).toBeVisible();
  await context.setOffline(false);
  // Nobody presses "Try Again": the list loads by itself once the connection is back.
  await expect(text(page, WITH_PIN.name)).toBeVisible();
});

test("finds people on later pages, and sends a first PIN", async ({ page, context, service }) => {
  const shortenFirstPage = () =>
    page.route(
      /workstation\/users/,
      async (route) => {
        const response = await route.fetch();
        const all = await response.json();
        // The real answer is cut down to one person and claims that more follow. The rule applies
        // to one request only, so the next one gets the service's own answer.
        const json = { ...all, data: all.data.slice(0, 1), cursor: "1", hasMore: true };
        await route.fulfill({ response, json });
      },
      { times: 1 },
    );
  await shortenFirstPage();
  await openWorkstation(page, service);
  await expect(text(page, WITH_PIN.name)).toBeVisible();
  // Others of that name may be on later pages. The search goes on by itself once the connection is back.
  await context.setOffline(true);
  // The one person loaded so far matches "ar" too, so the app has a result to show and still has
  // to ask for the rest.
  await page.getByRole("searchbox").fill("ar");
  await dismissFailure(page);
  // The earlier rule was used up by the first request, so the first page of the renewed search
  // needs one of its own.
  await shortenFirstPage();
  await context.setOffline(false);
  await expect(text(page, WITHOUT_PIN)).toBeVisible();
  await page.getByRole("searchbox").fill("nobody");
  await expect(text(page, "No users with that name.")).toBeVisible();
  // The device has lain there since somebody was invited.
  const newcomer =
    '{ firstName: "Nobody", lastName: "Wilson", email: "nobody@tidewater.example", role: MEMBER }';
  // The newcomer is created directly through the service, so the app on the device knows nothing
  // of it yet.
  await ask(service, `mutation { createUsers(input: { users: [${newcomer}] }) { users { id } } }`);
  await leaveApp(page);
  // The search for "nobody" is still in place. It had no match before and now finds the newcomer,
  // which shows that the list was loaded again.
  await expect(text(page, "Nobody Wilson")).toBeVisible();
  await page.getByRole("searchbox").fill("marco");
  await expect(text(page, WITH_PIN.name)).toBeHidden();

  // An answer without success sends nothing, and must not leave the person waiting.
  await page.route(/sendpin/, (route) => route.fulfill({ json: { success: false } }), { times: 1 });
  await text(page, WITHOUT_PIN).click();
  await buttonWith(page, "Email").click();
  await expect(text(page, "Oops! Unexpected error…")).toBeVisible();
  await button(page, "OK").click();

  await text(page, WITHOUT_PIN).click();
  // This second try reaches the service, because the refusal above was for one request. The wait
  // for the new list has to begin before the press that brings it about.
  const renewedList = page.waitForResponse(/workstation\/users/);
  await buttonWith(page, "Email").click();
  await expect(text(page, "Your PIN has been emailed to you!")).toBeVisible();
  await button(page, "OK").click();
  // Somebody who has a PIN now isn't offered a first one again.
  await renewedList;
  await button(page, "Back").click();
  await text(page, WITHOUT_PIN).click();
  const { emails } = await service.getReceived();
  const pins = emails.filter(({ subject }) => subject === "Your PIN");
  // Exactly one mail: the refused try sent none.
  expect(pins).toHaveLength(1);
  // The text of the mail is typed character by character, so it must consist of the PIN alone. The
  // fallback only satisfies the type checker, as the length has just been checked.
  await enterPin(page, pins[0]?.text ?? "");
  await expect(tab(page, "More")).toBeVisible();
});

test("the late answer about somebody's first PIN leaves the next person alone", async ({ page, service }) => {
  await openWorkstation(page, service);
  await service.control("fail", { name: "workstation/sendpin", how: "hang" });
  await text(page, WITHOUT_PIN).click();
  await buttonWith(page, "Email").click();
  await text(page, WITH_PIN.name).click();
  // Half the PIN is entered when the late answer arrives. The remaining "34" completes 1234 only
  // if that answer has neither emptied the boxes nor changed the chosen person.
  await enterPin(page, "12");
  const renewedList = page.waitForResponse(/workstation\/users/);
  await service.control("release");
  // The renewed list is the sign that the app has received the answer, so the rest of the PIN is
  // typed after it and not by chance before.
  await renewedList;
  await enterPin(page, "34");
  await expect(tab(page, "More")).toBeVisible();
  await expect(getAlert(page)).toBeHidden();
  // The list has learnt of the PIN all the same.
  await openTab(page, "More");
  await press(page, "Sign Out of Workstation Mode");
  await text(page, WITHOUT_PIN).click();
  // Being asked for a PIN, instead of being offered a first one, shows that the list now knows of
  // it.
  await expect(page.getByLabel("0 / 4")).toBeVisible();
});

test("whoever goes back while their first PIN is saved keeps the device to themselves", async ({
  page,
  service,
}) => {
  const member = service.people.member;
  const { me } = await ask(service, "{ me { id } }", {}, member);
  // The role is changed before the app opens, so that the app starts with the new rights.
  await ask(service, `mutation { editUserRole(input: { userId: ${me.id}, role: ADMIN }) { success } }`);
  await signInToMore(page, service, "View Settings", member);
  await press(page, "Workstation Mode", "Got it!", "Turn this Device into a Workstation");
  await enterPin(page, "1234");
  const request = await holdRequest(page, "EditUserPin", () => press(page, "Create PIN"));
  // The order matters: the person leaves while the PIN is on its way, and only then does its
  // request go on.
  await goBack(page);
  await request.continue();
  await closeAlert(page, "Your PIN has been successfully changed!");
  await expect(button(page, "Change your PIN")).toBeVisible();
  // The PIN was saved, as the message and the changed button show, but leaving has cancelled what
  // was to follow it: the device doesn't become a shared one.
  expect(await getSent(service, "StartWorkstationMode")).toHaveLength(0);
});

test("a shared device can be taken back though the organization has switched the mode off since", async ({
  page,
  service,
}) => {
  await openWorkstation(page, service);
  const { me } = await ask(service, "{ me { organization { id } } }");
  const settings = '{ id: "WORKSTATION_MODULE", value: "" }';
  const input = `{ organizationId: ${me.organization.id}, organization: { settings: [${settings}] } }`;
  // The mode is switched off only after the device has entered it. The device is then still a
  // workstation in an organization that no longer offers any.
  await ask(service, `mutation { editOrganization(input: ${input}) { success } }`);
  await signInWithPin(page, WITH_PIN);
  await openTab(page, "More");
  await press(page, /View Settings/, "Workstation Mode", "Stop Workstation Mode", "Continue");
  await expect(button(page, "Turn this Device into a Workstation")).toBeVisible();
  await press(page, "Back");
  // Waits until the menu is there. Without this, the count of 0 below could pass on a screen that
  // hasn't been drawn yet.
  await expect(button(page, "Recent Activity")).toBeVisible();
  await expect(button(page, "Workstation Mode")).toHaveCount(0);
});

test("returns to signing in when the workstation's own session has ended", async ({ page, service }) => {
  await openWorkstation(page, service);
  await text(page, WITH_PIN.name).click();
  // A 403 here means that the device's own session is over, which the app has to tell from a wrong
  // PIN.
  await service.control("fail", { name: "workstation/signin", how: "status", status: 403 });
  await enterPin(page, WITH_PIN.pin);
  await expect(text(page, "The Workstation Session has expired.")).toBeVisible();
  await page.reload();
  // The reload leads to the ordinary login instead of the list of people, so the ended session
  // wasn't kept on the device.
  await expect(buttonWith(page, "Log In")).toBeVisible();
});

test("links leave the list of people as it is, and are nobody's who signs in later", async ({
  page,
  service,
}) => {
  await openWorkstation(page, service);
  // An invitation, a procedure to import and a sign-in: three kinds of link that would otherwise
  // leave something for the app to do.
  for (const link of [
    getPath(await makeInviteLink(service)),
    "/?type=GPL_IMPORT_PROCEDURE&gpl_procedure_uid=forklift",
    `/?${new URLSearchParams({ type: "AUTH", cr: service.people.admin, credentialType: "EMAIL" })}`,
  ]) {
    await page.goto(link);
    await expect(text(page, WITH_PIN.name)).toBeVisible();
  }
  await signInWithPin(page, WITH_PIN);
  // Checked after somebody has signed in, since a key left behind by a link would be acted on in
  // that person's name.
  expect(await page.evaluate(() => Object.keys(localStorage))).not.toContainEqual(
    expect.stringMatching(/inviteLinkData|gplProcedureUid/),
  );
});

test("nothing that somebody has begun reaches the next person: no camera, no question, no late refusal", async ({
  page,
  service,
}) => {
  await beginShift(page, service);
  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order", "Add or take pictures", "Camera");
  await expect(button(page, "Take picture")).toBeVisible();
  // Jumps ahead in one go, past the limit for idle time, while the camera is open.
  await page.clock.fastForward("11:00");
  await closeAlert(page, "due to inactivity");
  await expect(button(page, "Take picture")).toBeHidden();

  await signInWithPin(page, WITH_PIN);
  await openTab(page, "Work Orders");
  await press(page, "Create", "Create Work Order");
  await titleField(page).fill("Paint the fence");
  await loseTrack(page, "CreateWorkOrder", "WorkOrderListQuery");
  await press(page, "Create");
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  // The new title makes this a different work order from the one whose fate is unknown. The app
  // has to ask about "Paint the fence" before it goes on.
  await titleField(page).fill("Paint the gate");
  await press(page, "Create");
  await expect(getAlert(page)).toContainText("Paint the fence");
  await page.clock.fastForward("11:00");
  await closeAlert(page, "due to inactivity");

  await signInWithPin(page, WITH_PIN);
  // The work order that waited for their answer.
  await closeAlert(page, "New Work Order");
  const request = await signOutBeforeAnswer(page);
  await answer(page, "Yes, I want to sign out");
  await text(page, ALSO_WITH_PIN.name).click();
  // Digits that were left in the boxes would help the next one to guess.
  await enterPin(page, "123");
  // Just over half a minute without another digit empties the boxes.
  await page.clock.fastForward("00:31");
  await expect(page.getByLabel("0 / 4")).toBeVisible();
  const refusal = { success: false, errors: [{ error: "Amelia still needs this." }] };
  // The refusal answers the deletion of the person who has left. It arrives while somebody else is
  // about to enter their PIN, and must not show up as an alert for them.
  await request.fulfill({ json: [{ data: { archivePart: refusal } }] });
  await enterPin(page, ALSO_WITH_PIN.pin);
  await expect(tab(page, "More")).toBeVisible();
  await expect(getAlert(page)).toBeHidden();
});

test("a sign-out that waits for the last change goes on by itself once that has arrived", async ({
  page,
  service,
}) => {
  await beginShift(page, service);
  const request = await signOutBeforeAnswer(page);
  // After five seconds without an answer the app stops waiting silently and says so.
  await page.clock.fastForward(5000);
  await expect(getAlert(page)).toContainText("Your last change may not have arrived.");
  // Nobody answers the question: the arrival of the change alone completes the sign-out and closes
  // the alert.
  await request.continue();
  await expect(text(page, ALSO_WITH_PIN.name)).toBeVisible();
  await expect(getAlert(page)).toBeHidden();
});

test('"Done" that hangs at a sign-out holds up no later person', async ({ page, service }) => {
  const id = await makeWorkOrder(service, "Gate check");
  await beginShift(page, service);
  const markDone = async () => {
    await openTab(page, "Work Orders");
    await page.getByRole("searchbox").fill("Gate check");
    await buttonWith(page, "Gate check").click();
    await radio(getTop(page), "Done").click();
  };
  // The first two changes of status hang, one for each round of the loop. The third, after the
  // loop, goes through.
  await service.control("fail", { name: "ChangeWorkOrderStatus", how: "hang", times: 2 });
  // The first person marks the work done and hands over to the second, who does the same and hands
  // back. A hanging change must not keep the next person from signing in.
  for (const next of [ALSO_WITH_PIN, WITH_PIN]) {
    await markDone();
    await goBack(page);
    await openTab(page, "More");
    await press(page, "Sign Out of Workstation Mode");
    await page.clock.fastForward(5000);
    await answer(page, "Yes, I want to sign out");
    await signInWithPin(page, next);
  }
  // The first person is back and learns that their change may be lost, so they mark the work done
  // again.
  await closeAlert(page, "Your last change here may not have arrived.");
  await markDone();
  await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
});

test("what is still being uploaded at a sign-out arrives, and what waits for it", async ({
  page,
  service,
}) => {
  const id = await makeWorkOrder(service, "Nightly fridge check", service.people.admin, [
    { type: "FILE_IMG", label: "Display" },
  ]);
  await openWorkstation(page, service);
  await signInWithPin(page, WITH_PIN);
  await openTab(page, "Work Orders");
  await text(page, "Nightly fridge check").click();
  await tab(page, "COMMENTS").click();
  // From here on uploads hang, so the file for the comments and the picture for the procedure are
  // both still under way at the sign-out.
  await service.control("fail", { name: "upload", how: "hang" });
  await pickFile(page, "My Files", makeTextFile("alarm.txt"));
  await press(page, "Send");
  await page.getByPlaceholder(/^Write a/).fill("Blood moved to fridge 5");
  await press(page, "Send");
  await tab(page, "DETAILS").click();
  await press(page, /^Start Procedure/, "Add picture/file");
  await pickFile(page, "My Photos", PICTURE);
  await press(page, "Done");
  await goBack(page);
  await radio(getTop(page), "Done").click();
  await goBack(page);
  await openTab(page, "More");
  await press(page, "Sign Out of Workstation Mode");
  // Released only after the sign-out was pressed, so the app has to wait for the uploads and for
  // the changes that depend on them.
  await service.control("release");
  await expect(text(page, ALSO_WITH_PIN.name)).toBeVisible();
  // Read once, without polling: when the list of people appears, everything must already have
  // arrived.
  const { status, comments } = await getArrived(service, id);
  expect({ status, comments }).toEqual({ status: "DONE", comments: ["Blood moved to fridge 5"] });
});

test("whoever left before their last change had arrived is told when they are back, as after a reload", async ({
  page,
  service,
}) => {
  await beginShift(page, service);
  await signOutBeforeAnswer(page);
  await page.clock.fastForward(5000);
  await answer(page, "Yes, I want to sign out");
  await signInWithPin(page, ALSO_WITH_PIN);
  // Lifts the hold on requests, so that a later round can set up its own.
  await page.unrouteAll();
  await openTab(page, "More");
  await press(page, "Sign Out of Workstation Mode");
  await signInWithPin(page, WITH_PIN);
  await closeAlert(page, /^Ball Bearing/);

  await signOutBeforeAnswer(page);
  // This time a reload takes the place of the sign-out question. The app can tell the person
  // afterwards only if it has noted the open change on the device, not just in memory.
  await page.reload();
  await page.unrouteAll();
  await signInWithPin(page, WITH_PIN);
  await closeAlert(page, /^Ball Bearing/);
});

test("a picture that isn't uploaded yet outlives a time-out and the next person, as its form does", async ({
  page,
  service,
}) => {
  await page.clock.install();
  await openWorkstation(page, service);
  // Stops at the press on "Create Work Order", because the first visit gets an empty form and the
  // second is asked about the draft.
  const openForm = async () => {
    await signInWithPin(page, WITH_PIN);
    await openTab(page, "Work Orders");
    await button(page, "Create").click();
    await button(page, "Create Work Order").click();
  };
  await openForm();
  await page.getByRole("textbox").first().fill("Mend the pump");
  // The failed upload leaves the picture in the browser alone, so losing it there would lose it
  // for good.
  await service.control("fail", { name: "upload", how: "status", status: 500 });
  await button(page, "Add or take pictures").click();
  await pickFile(page, "My Photos", PICTURE);
  await button(page, "Done").click();
  await expect(button(page, "icon.png, Failed to Upload")).toBeVisible();
  await page.clock.fastForward("11:00");
  await button(page, "OK").click();
  await signInWithPin(page, ALSO_WITH_PIN);
  await openTab(page, "More");
  // Another person has signed in and out in between, and neither may clear away the first one's
  // picture.
  await buttonWith(page, "Sign Out of Workstation Mode").click();

  await openForm();
  await answer(page, "Continue Draft");
  await button(page, "Create").click();
  await answer(page, "Retry upload");
  // The button becomes available again once the repeated upload has succeeded.
  await expect(button(page, "Create")).toBeEnabled();
  const input = getSentInput(page, "CreateWorkOrder");
  await button(page, "Create").click();
  // The work order that is sent names the picture, so it was uploaded from the browser's copy and
  // not dropped along with the failure.
  expect((await input).workOrder).toMatchObject({ thumbnail: { fileName: "icon.png" } });

  await see(page, "Mend the pump");
  await goBack(page);
  await openTab(page, "More");
  await buttonWith(page, "Sign Out of Workstation Mode").click();
  await expect(text(page, WITH_PIN.name)).toBeVisible();
  // Once the picture is with the service, no copy may stay behind on a shared device. It is polled
  // because the clearing may end after the list of people appears.
  await expect.poll(() => countPickedFiles(page)).toBe(0);
});
