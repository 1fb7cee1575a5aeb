/*
 * Plays conversations through in the browser, between a page that is used as a person would and a
 * service that changes data or fails behind its back. The tests let messages, files and group
 * changes be refused, cut off or overtaken, and then check on both sides that they arrive once and
 * in order. What is to fail is armed before the action that it has to hit, and blocking routes are
 * taken away before recovery is expected. Much of the proof is read from the service through `ask`
 * and `getInputs`, since the page may show more than has arrived.
 */
import type { Page, WebSocketRoute } from "@playwright/test";
import { expect, leaveApp, type Service, test } from "./fixture";
import { button, buttonWith, checkbox, getTop, heading, tab, text } from "./support/find";
import { assignProcedure, TITLE } from "./support/offlineWork";
import {
  answer,
  closeAlert,
  makeTextFile,
  openTab,
  pickFile,
  press,
  seeAnywhere,
  signInToTab,
} from "./support/screen";
import {
  ask,
  delaySubscriptions,
  getAnswer,
  getInputs,
  holdRequest,
  holdSubscriptions,
  loseTrack,
  refuse,
} from "./support/service";

const GROUP = "Summer Renovation";

async function openMessages(page: Page, service: Service, person = service.people.admin) {
  await signInToTab(page, service, "Messages", person);
}

async function write(page: Page, text: string) {
  await page.getByPlaceholder("Write a message…").fill(text);
  await button(page, "Send").click();
}

/**
 * Returns a thread's address in the form that `service.control("message", …)` takes; some tests
 * use only its `parentId`, as the id for group mutations. The name must match exactly. If none
 * does, `parentId` is undefined and nothing is thrown here, so a mistake shows up only later.
 */
async function findConversation(service: Service, name: string) {
  const data: { me: { conversations: { id: number; displayName: string }[] } } = await ask(
    service,
    "{ me { conversations { id displayName } } }",
  );
  return {
    parentType: "CONVERSATION",
    parentId: data.me.conversations.find(({ displayName }) => displayName === name)?.id,
  };
}

test("two people see each other's messages and unread marks without a touch; a message is deleted", async ({
  page,
  browser,
  service,
}) => {
  // `browser.newPage` makes a browser context of its own, so the second person's session and
  // storage stay apart from the first one's. The test closes this page itself at the end.
  const other = await browser.newPage({ baseURL: service.url });
  await openMessages(other, service, service.people.member);
  await expect(buttonWith(other, "This is the old seal.")).toBeVisible();
  await openMessages(page, service);
  await buttonWith(page, "This is the old seal.").click();
  // A space alone doesn't count as a message, so the button must stay disabled although the field
  // isn't empty.
  await page.getByPlaceholder("Write a message…").fill(" ");
  await expect(button(page, "Send")).toBeDisabled();
  await write(page, "Order a new one");

  await expect(buttonWith(other, "Order a new one").getByLabel("Unread")).toBeVisible();
  await buttonWith(other, "Order a new one").click();
  await expect(text(other, "New", { exact: true })).toBeVisible();
  await write(other, "Ordered");
  await expect(button(page, "Ordered")).toBeVisible();

  // Holding the button down for 700 ms makes this a long press, which brings up the message's
  // actions instead of a plain tap.
  await button(page, "Order a new one").click({ delay: 700 });
  await button(page, "Archive Message").click();
  await expect(text(page, "permanently delete your message?")).toBeVisible();
  await button(page, "Yes").click();
  await expect(button(other, "This message was deleted.")).toBeVisible();
  await other.goBack();
  // The row has to be there before its mark is checked: `toBeHidden` also passes for a row that
  // doesn't exist yet.
  await expect(buttonWith(other, "Ordered")).toBeVisible();
  await expect(buttonWith(other, "Ordered").getByLabel("Unread")).toBeHidden();
  await other.close();
});

test("a message that failed can be sent again, and one that a restart or the connection cut off arrives", async ({
  page,
  service,
}) => {
  const failed = button(page, "Failed to send a message.");
  // The clock has to be in place before the app loads, so that the app's timers belong to it and
  // the jumps in time further down reach them.
  await page.clock.install();
  await openMessages(page, service);
  await buttonWith(page, GROUP).click();
  await test.step("one that is refused says why, also to who has left, and can be copied", async () => {
    // The refusal is armed, the request is held on its way, and the thread is left before the
    // request goes on. So the answer finds the person on another screen, where the alert has to
    // quote the message to say which one failed.
    await refuse(service, "CreateUserMessage", "Too long.");
    const request = await holdRequest(page, "CreateUserMessage", () => write(page, "Blue, please"));
    await page.goBack();
    await request.continue();
    await page.unrouteAll();
    expect(await closeAlert(page, "Too long.")).toContain("“Blue, please”");
    await buttonWith(page, GROUP).click();
    await button(page, "Blue, please").click({ delay: 1000 });
    await expect(button(page, "Copy to Clipboard")).toBeVisible();
    await press(page, "Cancel");
  });

  // Asks the service and not the page, so a match proves that the message has arrived. The
  // excerpts come as one string, which is enough to search for a text.
  const getExcerpts = () => ask(service, "{ me { conversations { excerpt } } }").then(JSON.stringify);
  // Sends a message whose request the service leaves hanging. The wait for the request begins
  // before `send()`, because `waitForRequest` doesn't see requests that went out earlier.
  const sendInVain = async (send: () => Promise<void>) => {
    await service.control("fail", { name: "CreateUserMessage", how: "hang" });
    // Its time limit runs from here on.
    const isSent = page.waitForRequest((request) => !!request.postData()?.includes("CreateUserMessage"));
    await send();
    await isSent;
  };
  await test.step("on a slow line it arrives before the next one", async () => {
    await failed.click();
    await sendInVain(() => press(page, "Resend"));
    await expect(failed).toBeHidden();
    await write(page, "Or green");
    // Jumps a minute ahead, so that the hanging attempt runs out of time without the test waiting
    // for it.
    await page.clock.fastForward(60_000);
    await expect.poll(getExcerpts).toContain("Or green");
    // With a list, `toHaveText` compares count and order: the first message may neither come after
    // the second nor show up twice through its resending.
    await expect(page.getByRole("button", { name: /^(Blue, please|Or green)$/ })).toHaveText([
      "Blue, please",
      "Or green",
    ]);
    await sendInVain(() => write(page, "By Friday"));
    await page.getByPlaceholder("Write a message…").fill("The plan");
    // The reload below may only come once the storage holds both the message that is being sent
    // and the half-written text. The pattern takes them in either order, as the order of the
    // stored keys doesn't matter.
    await expect
      .poll(() => page.evaluate(() => JSON.stringify(localStorage)))
      .toMatch(/SENDING.*The plan|The plan.*SENDING/);
  });

  await test.step("all arrives after a restart, and what was half-written is still there", async () => {
    await page.reload();
    await openTab(page, "Messages");
    await expect.poll(getExcerpts).toContain("By Friday");
    await buttonWith(page, GROUP).click();
    // The message was requested before the restart and again after it, yet the thread must show it
    // once.
    await expect(button(page, "By Friday")).toHaveCount(1);
    await expect(page.getByPlaceholder("Write a message…")).toHaveValue("The plan");
  });

  await test.step("one that the connection cuts off arrives later", async () => {
    await page.context().setOffline(true);
    await write(page, "From the cellar");
    await failed.waitFor();
    await page.goBack();
    await page.context().setOffline(false);
    await expect.poll(getExcerpts).toContain("From the cellar");
  });

  await test.step("one whose request breaks on a standing connection arrives later, too", async () => {
    await buttonWith(page, GROUP).click();
    const request = await holdRequest(page, "CreateUserMessage", () => write(page, "From the lift"));
    // Only this request breaks while the browser stays online. So no return of the connection can
    // prompt the app to send again, and the time that passes below has to do it.
    await request.abort();
    await page.unrouteAll();
    await failed.waitFor();
    await page.goBack();
    // The clock reads this as minutes and seconds, so it jumps twenty minutes.
    await page.clock.fastForward("20:00");
    await expect.poll(getExcerpts).toContain("From the lift");
  });

  await test.step("one that is removed is deleted if only its answer was lost", async () => {
    await buttonWith(page, GROUP).click();
    // Without a connection the browser couldn't fetch the code of sheets.
    await press(page, "My Photos", "Cancel");
    await expect(button(page, "Cancel")).toBeHidden();
    const request = await holdRequest(page, "CreateUserMessage", () => write(page, "For somebody else"));
    await page.context().setOffline(true);
    // The sockets are cut as well, so that no push can tell the app that its message has arrived
    // after all.
    await service.control("cut-websockets");
    // `fetch` delivers the request to the service although the page is offline, and `abort` then
    // lets it fail for the page. From here on the service has the message while the app takes it
    // for failed. Removing it therefore has to delete it at the service too, once there is a
    // connection again.
    await request.fetch();
    await request.abort();
    await failed.click();
    await press(page, "Remove Message");
    await expect(text(page, "For somebody else")).toBeHidden();
    await page.unrouteAll();
    await page.context().setOffline(false);
    await expect(button(page, "This message was deleted.")).toBeVisible();
  });
});

test("a file arrives with its text after refusals, and also when its thread was left", async ({
  page,
  service,
}) => {
  await openMessages(page, service);
  await buttonWith(page, GROUP).click();
  await page.getByPlaceholder("Write a message…").fill("The plan");
  await service.control("fail", { name: "upload", how: "status", status: 400 });
  await pickFile(page, "My Files", {
    name: "plan.pdf",
    mimeType: "application/pdf",
    buffer: Buffer.from("%PDF"),
  });
  await expect(text(page, "Tap to remove")).toBeVisible();
  await button(page, "Send").click();
  // At first the upload is refused, then the message with the uploaded file.
  await closeAlert(page, "Unable to upload file");
  await refuse(service, "CreateUserMessage");
  // The second tap of the double click must not send the file and its text a second time. The
  // count of "The plan" at the end of this part would show it.
  await text(page, "Failed to upload. Tap to Retry").dblclick();
  await closeAlert(page);
  await text(page, "Failed to upload. Tap to Retry").click();
  await expect(text(page, "PDF File")).toBeVisible();
  await expect(button(page, "The plan")).toHaveCount(1);

  // The upload hangs until the thread has been left, so the message with the file can only be sent
  // while its thread is closed.
  await service.control("fail", { name: "upload", how: "hang" });
  await pickFile(page, "My Files", makeTextFile("late.txt"));
  await button(page, "Send").click();
  await expect(text(page, /^Uploading/)).toBeVisible();
  await page.goBack();
  await expect(buttonWith(page, GROUP)).toBeVisible();
  await service.control("release");
  // Reads the file names from what the service was sent. Messages without a file have no
  // attachment and give undefined.
  const getFiles = async () =>
    (await getInputs(service, "CreateUserMessage")).map(({ message }) => message.attachment?.fileName);
  await expect.poll(getFiles).toContain("late.txt");
});

test("a picked file outlives a start at which the device can't read what was saved", async ({
  page,
  service,
}) => {
  await openMessages(page, service);
  await buttonWith(page, GROUP).click();
  await service.control("fail", { name: "upload", how: "hang" });
  await pickFile(page, "My Files", makeTextFile("proof.txt"));
  await press(page, "Send");
  await seeAnywhere(page, /^Uploading/);
  await page.addInitScript(() => {
    // The init script runs at each load of the page. `sessionStorage` outlives a reload, so the
    // first reload sets the flag and gets the broken `getItem`, while the second one returns here
    // and reads normally.
    if (sessionStorage.getItem("restarted")) return;
    sessionStorage.setItem("restarted", "yes");
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function read(key) {
      if (key.startsWith("root")) throw new Error("The database is locked.");
      return getItem.call(this, key);
    };
  });
  // It comes when the app looks through the files.
  const code = page.waitForResponse(/PhotoEditor/);
  await page.reload();
  await closeAlert(page, "can’t be read just now");
  await code;
  await openTab(page, "Overview");
  // The warning on signing out shows that the app still knows of unsent work although it couldn't
  // read what it had saved. Cancelling keeps that work for the next start.
  await press(page, "Account", "Sign Out");
  await seeAnywhere(page, /other work of yours hasn’t been sent/);
  await answer(page, "Cancel");
  await service.control("release");
  // At this start the storage can be read again and the upload no longer hangs, so the file has to
  // go out without being picked anew.
  await page.reload();
  await expect
    .poll(async () => (await getInputs(service, "CreateUserMessage")).at(-1)?.message.attachment?.fileName)
    .toBe("proof.txt");
});

test("a long thread opens at its end, and neither older pages, new messages nor a glance at another app move what is in sight", async ({
  page,
  service,
}) => {
  const thread = { ...(await findConversation(service, GROUP)), email: service.people.admin };
  // Makes a thread far longer than what is loaded at first, so that the list has to be scrolled
  // and older messages fetched.
  await service.control("message", { ...thread, text: "Line", count: 3000 });
  await openMessages(page, service);
  await buttonWith(page, GROUP).click();
  await expect(button(page, "Line 3000")).toBeInViewport();
  const oldest = button(page, "Line 2941");
  // This leaps over rows whose heights were only estimated.
  await button(page, "Load More").evaluate((node) => node.scrollIntoView());
  // A trial click does nothing but wait until the row is in sight and has stopped moving. Measured
  // earlier, its position could still change by itself.
  await oldest.click({ trial: true });
  const before = await oldest.boundingBox();
  // The oldest row is higher than estimated and pushes the button partly out of sight: `click` would scroll to it.
  await button(page, "Load More").dispatchEvent("click");
  await expect(button(page, "Line 2940")).toBeVisible();
  await expect.poll(() => oldest.boundingBox()).toEqual(before);

  // Climbs from the message to its row and takes the height of the element that holds the rows. If
  // the row isn't found, the result is 0.
  const getListHeight = () =>
    oldest.evaluate((node) => node.closest("[data-key]")?.parentElement?.offsetHeight ?? 0);
  // Lets a message arrive from outside and waits until the list has grown by more than 30 pixels.
  // Only then does comparing the position mean anything: before the new row is laid out, nothing
  // could have moved.
  async function receive(message: string) {
    const height = await getListHeight();
    await service.control("message", { ...thread, text: message });
    await expect.poll(getListHeight).toBeGreaterThan(height + 30);
    await expect.poll(() => oldest.boundingBox()).toEqual(before);
  }
  await receive("Meanwhile");
  // The wait for the answer is set up before the app is left, so that a quick refresh isn't
  // missed. The next message then meets a list that has just been refreshed.
  const newestPage = getAnswer(page, '"operationName":"Conversation"');
  await leaveApp(page);
  await newestPage;
  await receive("Afterwards");
  // Writing a message oneself is the exception: it does take the person to the end of the thread.
  await write(page, "Enough");
  await expect(button(page, "Enough")).toBeInViewport();
});

test("no message is missed while the app connects or refreshes a thread", async ({ page, service }) => {
  const thread = { ...(await findConversation(service, GROUP)), email: service.people.admin };
  // Unlike the function of the same name above, this one writes through the service, so the page
  // learns of the message only from outside.
  const write = (message: string) => service.control("message", { ...thread, text: message });
  const connect = await delaySubscriptions(page);
  await openMessages(page, service);
  await buttonWith(page, GROUP).click();
  await expect(button(page, "I like the second one.")).toBeVisible();
  // The thread has been loaded and there is no subscription yet, so this message falls into the
  // gap between the two. The app has to close it once it is connected.
  await write("Before the first connection");
  connect();
  await expect(button(page, "Before the first connection")).toBeVisible();

  const connectAgain = await delaySubscriptions(page);
  const early = getAnswer(page, '"operationName":"Conversation"');
  await leaveApp(page);
  // People don't wait for the connection to see what is new.
  await early;
  await write("Before the next one");
  const refresh = await holdRequest(page, '"operationName":"Conversation"', async () => connectAgain());
  // The answer is fetched here but kept from the page. It holds "Before the next one", and lacks
  // the message that is written right after it.
  const response = await refresh.fetch();
  await write("Not in the answer");
  await expect(button(page, "Not in the answer")).toBeVisible();
  // Now the older answer arrives after the newer message. Putting it in place of the thread would
  // make "Not in the answer" vanish again.
  await refresh.fulfill({ response });
  await expect(button(page, "Before the next one")).toBeVisible();
  await expect(button(page, "Not in the answer")).toBeVisible();
});

test("messages come in again after the connection has died silently or was refused", async ({
  page,
  service,
}) => {
  // Each connection adds two entries, first the page's end and then the service's. So `at(-2)` is
  // the page's end of the latest connection.
  const ends: WebSocketRoute[] = [];
  await page.routeWebSocket(/subscriptions/, (socket) => {
    ends.push(socket, socket.connectToServer());
  });
  // An end with a handler of its own no longer passes messages or its closing on to the other end.
  // With empty handlers on both, the connection looks open while nothing comes through.
  // Connections that are made later aren't affected.
  const die = () => {
    for (const end of ends) {
      end.onMessage(() => {});
      end.onClose(() => {});
    }
  };
  await page.clock.install();
  await openMessages(page, service);
  await buttonWith(page, GROUP).click();
  const thread = { ...(await findConversation(service, GROUP)), email: service.people.admin };
  const receive = (message: string) => service.control("message", { ...thread, text: message });
  await expect(button(page, "I like the second one.")).toBeVisible();
  await receive("Hello");
  await expect(button(page, "Hello")).toBeVisible();
  die();
  await receive("Anybody there?");
  // `runFor` fires the timers one after another as they fall due, also those that are set on the
  // way, where `fastForward` would fire each at most once. Noticing a silent connection may take
  // several of them in a row.
  await page.clock.runFor(40_000);
  await expect(button(page, "Anybody there?")).toBeVisible();
  await receive("Good.");
  await expect(button(page, "Good.")).toBeVisible();

  die();
  // In both rounds the message is sent only after the refreshed thread has been answered. So that
  // answer can't contain it, and seeing it takes a connection that works again.
  for (const [message, interrupt] of [
    ["After a glance", () => leaveApp(page)],
    ["After a refusal", () => ends.at(-2)?.close({ code: 1011 })],
  ] as const) {
    const refreshed = getAnswer(page, '"operationName":"Conversation"');
    await interrupt();
    await refreshed;
    await receive(message);
    await expect(button(page, message)).toBeVisible();
  }
});

test("a thread and its read mark follow a lost connection", async ({ page, service }) => {
  await page.clock.install();
  await openMessages(page, service);
  // The browser must have fetched the thread's code by then.
  await buttonWith(page, GROUP).click();
  await button(page, "I like the second one.").waitFor();
  await page.goBack();
  await page.context().setOffline(true);
  await buttonWith(page, "This is the old seal.").click();
  await expect(button(page, "Go offline")).toBeVisible();
  const isUnread = buttonWith(page, "This is the old seal.").getByLabel("Unread");
  // Breaks nothing but the request that marks the thread as read. `fallback` lets the others
  // through, so the thread itself loads as soon as the browser is online.
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes("MarkEntityRead") ? route.abort() : route.fallback(),
  );
  const markIsLost = page.waitForEvent("requestfailed", (request) =>
    Boolean(request.postData()?.includes("MarkEntityRead")),
  );
  await page.context().setOffline(false);
  await expect(button(page, "Yes, right after lunch.")).toBeVisible();
  await markIsLost;
  await page.goBack();
  await expect(isUnread).toBeVisible();
  await page.unroute(/graphql/);
  // The mark is still owed at this point. Cutting the sockets makes the app connect anew, and the
  // ten seconds give its timers room to do so and to send the mark again.
  await service.control("cut-websockets");
  await page.clock.runFor(10_000);
  await expect(isUnread).toBeHidden();
});

test("where no websocket gets through, the tab still counts what is unread", async ({ page, service }) => {
  await holdSubscriptions(page);
  await openMessages(page, service, service.people.member);
  const messages = tab(page, "Messages").last();
  // The member starts with two unread threads: reading the first leaves one in the tab's name,
  // reading the second leaves none. A plain string must match the whole name, so "Messages"
  // wouldn't accept "Messages, 1".
  for (const [row, name] of [
    [/Mechanical/, "Messages, 1"],
    [/Everybody/, "Messages"],
  ] as const) {
    await buttonWith(page, row).click();
    await page.getByPlaceholder("Write a message…").waitFor();
    await press(page, "Back");
    await expect(messages).toHaveAccessibleName(name);
  }
});

test("a picture that doesn't come can be saved later", async ({ page, service }) => {
  await page.clock.install();
  await openMessages(page, service);
  await buttonWith(page, "This is the old seal.").click();
  await buttonWith(getTop(page), "This is the old seal.").click();
  // A handler that does nothing leaves its request pending, so what the page fetches neither
  // arrives nor fails, and saving has to end by its time limit. Other kinds of requests go
  // through.
  await page.route(/./, (route) =>
    route.request().resourceType() === "fetch" ? undefined : route.fallback(),
  );
  await button(page, "Save").click();
  await expect(text(page, "Saving")).toBeVisible();
  await page.clock.fastForward(60_000);
  await closeAlert(page, "Couldn't connect");
  await page.unrouteAll();
  const download = page.waitForEvent("download");
  await button(page, "Save").click();
  await download;
  await expect(text(page, "Saved ✔")).toBeVisible();
});

test("a group is created, filled, renamed and left", async ({ page, service }) => {
  const people = page.getByRole("checkbox");
  await openMessages(page, service);
  await test.step("it is created, though refused once", async () => {
    await button(page, "New Message").click();
    const peopleWithoutPicture = [/^Jonas/, /^Hannah/, /^Lucía/, /^Nadia/, /^Oliver/];
    for (const name of peopleWithoutPicture) await checkbox(page, name).click();
    await page.getByPlaceholder("Conversation Name (optional)").fill("Roof");
    await refuse(service, "CreateConversationFromParticipants", "Not now.");
    await button(page, "Create").click();
    await expect(text(page, "Not now.")).toBeVisible();
    await button(page, "OK").click();
    // It exists by then, and isn't made again, though it is corrected.
    await page.getByPlaceholder("Conversation Name (optional)").fill("Rof");
    // The same click adds or removes a person. Here Oliver is taken out, and after the lost answer
    // he is put back and the name corrected. So the service holds "Rof" with four members while
    // the form says "Roof" with five.
    await checkbox(page, /^Oliver/).click();
    await loseTrack(page, "CreateConversationFromParticipants", "ConversationParticipantsQuery");
    await button(page, "Create").click();
    await closeAlert(page, "Couldn't connect");
    await page.unrouteAll();
    await checkbox(page, /^Oliver/).click();
    await page.getByPlaceholder("Conversation Name (optional)").fill("Roof");
    // By then it has its new name.
    await refuse(service, "AddParticipantsToConversation");
    // Replacing first renames the group, and then the refusal stops the adding of Oliver. The next
    // attempt finds the right name but still a member too few, and therefore asks once more.
    await button(page, "Create").click();
    await answer(page, "Replace");
    await closeAlert(page);
    await button(page, "Create").click();
    await answer(page, "Replace");
    await buttonWith(page, "Group Chat").click();
    // The two are the refused creation and the one whose answer was lost; both later taps on
    // "Create" changed the existing group. The five chosen people and the creator make six
    // members.
    expect(await getInputs(service, "CreateConversationFromParticipants")).toHaveLength(2);
    await expect(text(page, "Members (6)")).toBeVisible();
  });

  await test.step("a member comes and goes", async () => {
    await button(page, "Add Members").click();
    await expect(people).toHaveCount(8);
    await people.first().click();
    await button(page, "Done").click();
    await expect(text(page, "Members (7)")).toBeVisible();
    await buttonWith(page, "See All").click();
    // Finds a member's row, whichever role it has, by a text of exactly two words. `\w` covers
    // plain Latin letters only, so a name with an accent isn't picked.
    await page
      .getByRole("radio")
      .or(page.getByRole("button"))
      .filter({ hasText: /^\w+ \w+$/ })
      .last()
      .click();
    await button(page, "Remove From Group").click();
    await expect(button(page, "Remove From Group")).toBeHidden();
    await button(page, "Back").click();
    await expect(text(page, "Members (6)")).toBeVisible();
  });

  await test.step("it is renamed", async () => {
    await button(page, "Edit Group Info").click();
    await page.getByLabel("Group Name").fill(" ");
    await expect(text(page, "You need to provide a name for your group")).toBeVisible();
    await page.getByLabel("Group Name").fill("Gutters");
    // The new name is only typed so far, so the service still knows the group as "Roof".
    const { parentId: conversationId } = await findConversation(service, "Roof");
    const rename =
      "mutation ($input: EditConversationInput!) { editConversation(input: $input) { success } }";
    const { me } = await ask(service, "{ me { organization { id } } }");
    await ask(service, rename, {
      input: { conversationId, organizationId: me.organization.id, name: "Rooftop" },
    });
    // The service now has "Rooftop", which the form has never shown. The first save therefore only
    // reports it, and the second one replaces it knowingly.
    await button(page, "Save").click();
    await closeAlert(page, /Somebody else has changed this meanwhile.*Rooftop/s);
    await button(page, "Save").click();
    await expect(heading(page, "Gutters")).toBeVisible();
    // Not the picture: the only one is that of the member who came last.
    const id = expect.any(Number);
    // The comparison takes in the whole input, so a picture sent along would make it fail.
    const changes = { conversationId: id, organizationId: id, name: "Gutters" };
    expect(await getInputs(service, "EditConversation")).toContainEqual(changes);
  });

  await test.step("the person leaves it", async () => {
    await button(page, "More").click();
    await button(page, "Leave group").click();
    await answer(page, "Leave group");
    await expect(buttonWith(page, GROUP)).toBeVisible();
    await expect(buttonWith(page, "Gutters")).toBeHidden();
  });
});

test("a group that the person was removed from leaves their list", async ({ page, service }) => {
  await openMessages(page, service);
  await buttonWith(page, GROUP).waitFor();
  const { parentId: conversationId } = await findConversation(service, GROUP);
  const { me } = await ask(service, "{ me { id } }");
  const colleague = "grace@tidewater.example";
  // Removes the signed-in person from the group, or adds them again, in a colleague's name. The
  // page isn't involved and has to learn of it from the service.
  const changeMembers = (operation: string) =>
    ask(
      service,
      `mutation { ${operation}(input: { conversationId: ${conversationId}, userIds: [${me.id}] }) { success } }`,
      {},
      colleague,
    );
  // The list may ask again at any moment, and then lacks the group.
  const request = await holdRequest(page, '"operationName":"Conversation"', () =>
    buttonWith(page, GROUP).click(),
  );
  // The person is removed while the request for the thread is held, so the service gets it for a
  // group that they no longer belong to.
  await changeMembers("removeParticipantsFromConversation");
  await request.continue();
  await page.unrouteAll();
  await text(page, /^This can’t be found/).waitFor();
  await page.goBack();
  await expect(buttonWith(page, "This is the old seal.")).toBeVisible();
  await expect(buttonWith(page, GROUP)).toBeHidden();

  const composer = page.getByPlaceholder("Write a message…");
  await changeMembers("addParticipantsToConversation");
  await buttonWith(page, GROUP).click();
  await expect(composer).toBeVisible();
  await changeMembers("removeParticipantsFromConversation");
  await expect(text(page, "was removed from the conversation.").last()).toBeVisible();
  await expect(composer).toBeHidden();
  await changeMembers("addParticipantsToConversation");
  // With an empty field, the removal above took the composer away. Now that something is typed,
  // the composer has to stay with its text, and goes only after the service has refused to take
  // the message.
  await composer.fill("The keys are in the office");
  await changeMembers("removeParticipantsFromConversation");
  // One line for each of the three removals so far, the first of which happened before the thread
  // was ever shown.
  await expect(text(page, "was removed from the conversation.")).toHaveCount(3);
  await expect(composer).toHaveValue("The keys are in the office");
  await button(page, "Send").click();
  await closeAlert(page, "You are not allowed to do this.");
  await expect(composer).toBeHidden();
  const refreshed = getAnswer(page, '"operationName":"Conversation"');
  await leaveApp(page);
  await refreshed;
  await expect(button(page, "I like the second one.")).toBeVisible();
  await page.goBack();
  await expect(buttonWith(page, "This is the old seal.")).toBeVisible();
  await expect(buttonWith(page, GROUP)).toBeHidden();
});

test("the activity stream follows its check boxes and hears what others do", async ({ page, service }) => {
  const workOrderId = await assignProcedure(service);
  const { createLocation } = await ask(
    service,
    'mutation { createLocation(input: { location: { name: "Mill" } }) { location { id } } }',
  );
  // The order gets a location because the stream has to name it beside the title at the end of
  // this test.
  const workOrder = `{ locationId: ${createLocation.location.id} }`;
  const input = `{ workOrderId: ${workOrderId}, workOrder: ${workOrder} }`;
  await ask(service, `mutation { editWorkOrder(input: ${input}) { success } }`);
  const thread = { parentType: "WORK_ORDER", parentId: workOrderId, email: service.people.admin };
  await service.control("message", { ...thread, text: "Note", count: 20 });
  const comments = checkbox(page, "Show Comments");
  const comment = text(page, "commented: The belt is worn");
  await signInToTab(page, service, "More");
  await button(page, /View Settings/).click();
  await button(page, "Recent Activity").click();
  await expect(text(page, "commented: Note 20")).toBeInViewport();
  await service.control("message", { ...thread, text: "The belt is worn" });
  await expect(comment).toBeInViewport();
  // A dispatched event doesn't scroll to the button first, as `click` would.
  await button(page, "Load Older").dispatchEvent("click");
  await expect(button(page, "Load Older")).toBeHidden();

  await comments.click();
  await expect(text(page, "created the work order.").first()).toBeInViewport();
  await expect(comment).toBeHidden();
  await checkbox(page, "Show All Updates").click();
  await comments.click();
  await expect(comment).toHaveCount(1);
  // On a round, all work orders have one title.
  await expect(buttonWith(page, TITLE).first()).toContainText(/#\d+ \(Mill\)/);
  await buttonWith(page, TITLE).first().click();
  await expect(tab(page, "Comments")).toBeVisible();
});
