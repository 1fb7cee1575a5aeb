/*
 * Plays one long journey through the app in three browser pages: the first person sets up an
 * organization, the second reports a leak there, and the third repairs it. It is a single test
 * because its steps build on each other, from the part and the meter to the procedure that reads
 * that meter, so they can't be reordered or run alone. The pages stay open side by side, and a
 * change made on one is awaited on another without a reload. The helpers at the top wrap sequences
 * that recur or depend on timing, such as getting past the welcome slides or drawing a signature.
 */
import type { Page } from "@playwright/test";
import { expect, type Service, test as base } from "./fixture";
import { GO_ONLINE, goOffline, setConnected, waitForCache, waitForOfflineCode } from "./support/connection";
import {
  button,
  checkbox,
  field,
  getBar,
  getInBar,
  getRow,
  getTop,
  heading,
  radio,
  tab,
  text,
} from "./support/find";
import { passAnimation, signUp } from "./support/onboardingSteps";
import {
  askToSignIn,
  chooseOption,
  goBack,
  openTab,
  pickFile,
  PICTURE,
  press,
  pressInBar,
  see,
} from "./support/screen";

const JOB = "The pool pump leaks";
const COMMENT = "The old seal was cracked.";
/**
 * The roles are picked by their exact words in the invitation form, so they must match what the
 * app shows there.
 */
const TOM = { name: "Tom Reed", email: "tom@harbour.example", role: "Full User" };
const RITA = { name: "Rita Moss", email: "rita@harbour.example", role: "Requester" };

/** Each person has a browser of their own, whose clock the journey can put forward. */
const test = base.extend<{ openBrowser: () => Promise<Page> }>({
  // The test gets a function instead of a page, so it can open each page when the journey needs
  // it. What follows `provide` runs as teardown, once the test has ended.
  openBrowser: async ({ browser, baseURL }, provide) => {
    const pages: Page[] = [];
    const errors: Error[] = [];
    await provide(async () => {
      const page = await browser.newPage({ baseURL });
      pages.push(page);
      page.on("pageerror", (error) => errors.push(error));
      // The clock has to be installed before the first navigation, so that the app's timers and
      // dates use it from the start. It keeps running by itself until a step puts it forward.
      await page.clock.install();
      await page.goto("/");
      return page;
    });
    await Promise.all(pages.map((page) => page.close()));
    // An uncaught exception on any of the pages fails the test, even when each step has passed.
    // Comparing with an empty list prints the errors themselves in the report.
    expect(errors).toEqual([]);
  },
});

test.use({ actionTimeout: 15_000 });

const fieldOnTop = (page: Page, name: string | RegExp) => field(getTop(page), name);
/**
 * With `exact`, "Requests" doesn't also match a longer text such as "Requests Pending Approval:
 * 0".
 */
const pick = (page: Page, words: string) => text(getTop(page), words, { exact: true }).click();

const expectTitle = (page: Page, title: string) =>
  expect(getBar(page).getByRole("heading")).toContainText(title);

/**
 * Waiting for the title makes sure that the earlier screen is back before the next press. Without
 * it, a second step back could still hit the screen that is being left.
 */
async function goBackTo(page: Page, title: string): Promise<void> {
  await goBack(page);
  await expectTitle(page, title);
}

async function logIn(page: Page, service: Service, email: string): Promise<void> {
  await askToSignIn(page, email);
  // No button is pressed afterwards: filling in the code is enough to sign in, and callers wait
  // for what they expect on the screen that follows.
  await field(page, /We just sent a code/).fill(service.code);
}

/** The tour is skipped, and the overview introduces itself. */
async function passWelcome(page: Page): Promise<void> {
  await heading(page, "Welcome to Zelmorant!").waitFor();
  await press(page, "Skip");
  // One locator covers both labels, so it stays valid when the label changes between slides, and
  // "hidden" means that neither button is left.
  const onward = button(page, /^(Next|Take Me There!)$/);
  await onward.waitFor();
  // A press counts only once the slides have come to rest.
  await expect(async () => {
    // Each round clicks once and then gives the button half a second to disappear. While slides
    // remain that check fails, and the next round starts at once because the interval is 0.
    // `isVisible` doesn't wait, so a round that finds the button gone skips the click, and the
    // short click timeout keeps a stuck press from using up the 30 seconds.
    if (await onward.isVisible()) await onward.click({ timeout: 2000 });
    await expect(onward).toBeHidden({ timeout: 500 });
  }).toPass({ intervals: [0], timeout: 30_000 });
}

async function addField(page: Page, label: string, type?: string): Promise<void> {
  await press(page, /Add Field/);
  const name = page.getByPlaceholder("Enter Field Name").last();
  // Until the new field is rendered, `last()` still finds the previous one. After "Pressure", for
  // example, the next label would overwrite that name; an empty value shows that the new field is
  // there.
  await expect(name).toHaveValue("");
  await name.fill(label);
  if (!type) return;
  // The group takes its name from the label, so it can be found only after the name has been
  // filled in.
  const row = page.getByRole("group", { name: label });
  await row.getByRole("button").first().click();
  await radio(page, type).click();
  await row.getByRole("button", { name: type }).waitFor();
}

async function choosePicture(page: Page, row: string): Promise<void> {
  await page.getByRole("group", { name: row }).getByRole("button", { name: "Add picture/file" }).click();
  await pickFile(page, "My Photos", PICTURE);
  await press(page, "Done");
}

async function sign(page: Page): Promise<void> {
  await press(page, "Tap here to sign");
  // Hovering puts the pointer in the middle of the block, so the stroke begins inside it. The
  // coordinates of the move count from the corner of the viewport, and its five steps give the
  // stroke several points.
  await page.getByRole("img", { name: "Signature Block" }).hover();
  await page.mouse.down();
  await page.mouse.move(120, 200, { steps: 5 });
  await page.mouse.up();
  await press(page, "Save");
}

async function expectPictures(page: Page): Promise<void> {
  // An image that hasn't loaded, or is broken, has a natural width of 0. The check therefore
  // proves that the picture itself is available, not merely that its element exists.
  for (const name of [/^icon/, /^signature/])
    await expect(getRow(page, name).locator("img")).not.toHaveJSProperty("naturalWidth", 0);
}

test("a working day: from a new organization to the PDF of its first work order", async ({
  openBrowser,
  service,
}) => {
  test.setTimeout(240_000);
  const ada = await openBrowser();

  await test.step("Ada signs up and sets up her organization", async () => {
    await press(ada, "Try for Free");
    await signUp(ada, service);
    await passAnimation(ada, heading(ada, /Nice to see you/));
    await ada.getByPlaceholder("What’s your organization name?").fill("Harbour Hotel");
    await press(ada, "Next");
    await heading(ada, "Add Harbour Hotel’s logo").waitFor();
    await press(ada, "Skip");
    await radio(ada, "Hospitality").click();
    await press(ada, "Next");
    await passAnimation(ada, ada.getByRole("progressbar", { name: "Loading…" }).getByText("Teams"));
    await heading(ada, "Let’s hit the ground running!").waitFor();
    await press(ada, "Skip");
    await ada.getByRole("dialog", { name: /We have customized/ }).waitFor();
    await press(ada, "Done");
    await passWelcome(ada);
    await see(ada, "Welcome to Harbour Hotel");
  });

  await test.step("she makes an asset", async () => {
    await openTab(ada, "Assets");
    await getTop(ada).getByRole("searchbox").waitFor();
    await press(ada, "Create");
    await getTop(ada).getByRole("textbox").first().fill("Pool Pump");
    await pressInBar(ada, "Create");
    await expect(heading(ada, "You’ve created “Pool Pump” successfully!")).toBeVisible();
    await press(ada, "Skip for now");
  });

  await test.step("she puts a part in stock", async () => {
    await openTab(ada, "More");
    await press(ada, /Parts Inventory/, "Create");
    await ada.getByPlaceholder("Enter Part Name").fill("Shaft Seal");
    // The pattern is anchored so that a longer label containing "Quantity" doesn't match. Of these
    // 10 units the technician later uses 2, which leaves the 8 checked near the end.
    await fieldOnTop(ada, /^Quantity$/).fill("10");
    await pressInBar(ada, "Create");
    await see(ada, "10 units");
    await goBackTo(ada, "Parts");
    // The first step back leads to the list and this one to the menu, where the next step presses
    // "Meters".
    await goBack(ada);
  });

  await test.step("she makes a meter", async () => {
    await press(ada, /Meters/, "Create");
    await ada.getByPlaceholder("Enter Meter Name").fill("Pump Pressure");
    await press(ada, /^Measurement Unit/);
    await getTop(ada).getByRole("searchbox").fill("bar");
    // The list may offer the unit itself or a button to use the typed word; either will do. The
    // anchors keep out other units whose names contain "bar".
    await press(ada, /^(bar|Use bar Unit)$/);
    await pressInBar(ada, "Create");
    await expect(getInBar(ada, "Record Reading")).toBeVisible();
    await goBackTo(ada, "Meters");
    await goBack(ada);
  });

  await test.step("she writes a procedure that reads the meter", async () => {
    await press(ada, "Procedures", "Create");
    await ada.getByPlaceholder("Enter Procedure Name").fill("Seal Change");
    await press(ada, "Save Field", /Add Field/);
    // No type is chosen for this field, yet the technician finds it as a checkbox: that is what a
    // new field is here.
    await ada.getByPlaceholder("Enter Field Name").fill("Power is off");
    await addField(ada, "Pressure", "Meter Reading");
    await press(ada, "Select Meter");
    await pick(ada, "Pump Pressure");
    // The name inside the field's own group shows that the field has taken the meter, not just
    // that the meter was listed.
    await ada.getByRole("group", { name: "Pressure" }).getByText("Pump Pressure").waitFor();
    await addField(ada, "Photo", "Picture/File Field");
    await addField(ada, "Signature", "Signature Block");
    await press(ada, "Save Field", "Create");
    await expect(heading(ada, "“Seal Change”")).toBeVisible();
    await goBackTo(ada, "Procedure");
    await goBack(ada);
  });

  await test.step("she invites a technician and a requester", async () => {
    await press(ada, /View Settings/, /Teams \/ Users/);
    for (const [index, { name, email, role }] of [TOM, RITA].entries()) {
      await press(ada, "Invite People", "By entering manually");
      await fieldOnTop(ada, "Full Name").fill(name);
      // Despite its label, this field is given the email address with which the person signs in
      // later.
      await fieldOnTop(ada, "Mobile Phone").fill(email);
      await pick(ada, role);
      await press(ada, "Invite");
      // The heading counts the open invitations: 1 after the first round, 2 after the second.
      await see(ada, `People Who Haven’t Joined Yet (${index + 1})`);
    }
    await goBackTo(ada, "Settings");
    await goBack(ada);
  });

  const rita = await openBrowser();

  await test.step("Rita signs in and reports a leak", async () => {
    await logIn(rita, service, RITA.email);
    await see(rita, "You don’t have any open requests.");
    await press(rita, "Create", "Got it!");
    await getTop(rita).getByRole("textbox").first().fill(JOB);
    await press(rita, /^Asset/);
    await pick(rita, "Pool Pump");
    await pressInBar(rita, "Create");
    await see(rita, "Pending review");
  });

  await test.step("Ada makes the request a work order for Tom", async () => {
    await pick(ada, "Requests");
    await pick(ada, JOB);
    await press(ada, "Approve Request", "Add Procedure", "Select Procedure Template");
    await pick(ada, "Seal Change");
    await press(ada, /^Assign to/);
    await checkbox(ada, TOM.name).click();
    await press(ada, "Done", "Create");
    await expect(getRow(ada, `Assigned to ${TOM.name}`)).toBeVisible();
    await expect(getRow(ada, "Asset Pool Pump")).toBeVisible();
    // Nothing is done on the requester's page, so the news of the approval has to reach it by
    // itself.
    await see(rita, /approved the request/);
  });

  const tom = await openBrowser();

  await test.step("Tom signs in, and takes his work to where there is no connection", async () => {
    // The wait begins before signing in and is awaited only later, so that offline code arriving
    // during the welcome isn't missed. Both it and the cache must be complete before the
    // connection is cut, since nothing can be fetched afterwards.
    const offlineCode = waitForOfflineCode(tom);
    await logIn(tom, service, TOM.email);
    await passWelcome(tom);
    await waitForCache(tom);
    await offlineCode;
    await goOffline(tom);
  });

  await test.step("he works through the procedure, with a photo and a signature", async () => {
    await getRow(tom, JOB).click();
    await press(tom, "Start Procedure", "Start Timer");
    await tom.getByRole("checkbox", { name: "Power is off" }).click();
    await fieldOnTop(tom, "Pressure").fill("2.5");
    // Leaving the field marks the number as finished. A number is not sent while the cursor is
    // still in its field, as the tests of the shared device show.
    await fieldOnTop(tom, "Pressure").blur();
    await choosePicture(tom, "Photo");
    await sign(tom);
    await expectPictures(tom);
  });

  await test.step("he logs his time and leaves a comment", async () => {
    // Only this page's clock moves, by 20 minutes. The timer was started in the previous step, so
    // the work order and the activity list later show "20m".
    await tom.clock.fastForward("20:00");
    await press(tom, "Pause", "Stop");
    await expect(tom.getByRole("timer")).toBeHidden();
    await goBackTo(tom, "#1");
    // A click would first scroll back to where the tabs stood before they stuck to the top.
    await tom.getByRole("tab", { name: "Comments" }).dispatchEvent("click");
    await tom.getByPlaceholder("Write a comment…").fill(COMMENT);
    await press(tom, "Send");
    await expect(tom.getByPlaceholder("Write a comment…")).toHaveValue("");
    await goBack(tom);
    // The owner's page still counts no steps, which proves that the work has stayed on the
    // technician's device. Otherwise the count after synchronizing would prove nothing.
    await see(ada, "0 Steps Completed");
  });

  await test.step("back in reach, his work arrives on Ada's screen", async () => {
    await setConnected(tom, true);
    // A restored connection alone doesn't end offline mode; the technician has to ask for it, and
    // the connection must be back by then.
    await tom.getByRole("button", { name: GO_ONLINE }).click();
    const success = tom.getByRole("status").filter({ hasText: "Synchronized 1 Work Order" });
    await success.getByRole("button").click();
    // The procedure has four fields: the checkbox, the pressure, the photo and the signature.
    await see(ada, "4 Steps Completed");
  });

  await test.step("he adds the part that he used, and is done", async () => {
    await getRow(tom, JOB).click();
    await press(tom, /^Parts/);
    await pick(tom, "Shaft Seal");
    await press(tom, "Next");
    await fieldOnTop(tom, "Enter needed quantity").fill("2");
    await press(tom, "Done");
    await expect(getRow(tom, /^Shaft Seal 2 units/)).toBeVisible();
    await goBackTo(tom, "#1");
    await radio(tom, "Done").click();
    // The status is set on the technician's page and must show on the owner's, which is still open
    // on the same work order.
    await expect(radio(ada, "Done")).toBeChecked();
  });

  await test.step("Rita sees her request completed", async () => {
    await goBack(rita);
    // The job must directly follow the heading of the completed requests. `\s*` allows for the two
    // texts being joined with or without white space.
    await expect(getTop(rita)).toContainText(new RegExp(`Completed Requests\\s*${JOB}`));
  });

  await test.step("Ada finds his time, his answers and his comment", async () => {
    await expect(getRow(ada, /^Time/)).toContainText("20m");
    await getRow(ada, "View Procedure").first().click();
    await expect(checkbox(ada, "Power is off")).toBeChecked();
    await expectPictures(ada);
    await goBackTo(ada, "#1");
    await tab(ada, "Comments").dispatchEvent("click");
    await see(ada, COMMENT);
    await openTab(ada, "Details");
  });

  await test.step("she downloads the PDF", async () => {
    await chooseOption(ada, "Export to PDF");
    await checkbox(ada, "Include Basic Information").waitFor();
    // Some browsers save it, others show it.
    const opened = ada.context().waitForEvent("request", (it) => it.url().includes(".pdf"));
    // The listener is set before this press so that it can't miss the request. It sits on the
    // context because the PDF may open in another tab.
    await pressInBar(ada, "Export");
    const pdf = await (await fetch((await opened).url())).text();
    expect(pdf).toMatch(/^%PDF-/);
    // Finding the title in the raw file works only while the PDF keeps its text uncompressed.
    expect(pdf).toContain(JOB);
    await goBackTo(ada, "#1");
    await goBack(ada);
  });

  await test.step("the stock has fallen, and the meter has its reading", async () => {
    await openTab(ada, "More");
    // The tab still shows the list from which the request was approved, so one step back is needed
    // to reach the menu.
    await expectTitle(ada, "Requests");
    await goBack(ada);
    await press(ada, /Parts Inventory/);
    await expect(getRow(ada, /^Shaft Seal/)).toContainText("8 units");
    await goBack(ada);
    await press(ada, /Meters/, /^Pump Pressure/);
    // The reading typed into the procedure offline has become a reading of the meter, with the
    // meter's own unit.
    await see(ada, "2.5 bar");
  });

  await test.step("the overview and its activity show the day's work", async () => {
    // The overview keeps the figures of its start until it is refreshed.
    await ada.reload();
    await expect(button(ada, "Completed This Week: 1")).toBeVisible();
    await expect(button(ada, "Requests Pending Approval: 0")).toBeVisible();
    for (const told of [`${RITA.name} requested`, `${TOM.name} logged 20m`, `${TOM.name} Completed`])
      await expect(getTop(ada)).toContainText(told);
  });
});
