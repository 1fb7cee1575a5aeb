/*
 * Drives onboarding in a browser: the tip in the work order list, the features sheet, the demo,
 * the tour over the tabs and the explanations for an organization without work orders. A test
 * first arranges the service through `service.control`, `refuse` or `ask`, then signs in and
 * clicks through the page, and often ends by comparing what the service was sent. Where delays
 * matter, the page's clock is installed before signing in, so that the test can run time forward
 * by hand. A reload stands for a restart and shows what is remembered outside the running page.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, getEvents, type Service, signIn, test, toStoredState } from "./fixture";
import { buttonWith, getAlert, heading, tab, text } from "./support/find";
import { stopTime } from "./support/screen";
import { ask, getSent, refuse } from "./support/service";

const DEMO_ORDER = "Check the pressure of the boiler";

/**
 * Playwright refuses to act on a locator that matches several elements, so the last tab of that
 * name is taken.
 */
const getTab = (page: Page, name: string | RegExp) => tab(page, name).last();

/**
 * Waiting for the filter button proves that the list is drawn. Without it, a later check that
 * something is hidden could pass merely because the list isn't there yet.
 */
async function openList(page: Page): Promise<void> {
  await getTab(page, "Work Orders").click();
  await expect(buttonWith(page, /^Assigned to Me/)).toBeVisible();
}

/**
 * Reduces each request to a pair of completed and remaining steps, in the order they were sent, so
 * that a whole history can be compared at once. `Object(input)` is needed because `Reflect.get`
 * throws on anything that is not an object.
 */
const getRecordings = async (service: Service) =>
  (await getSent(service, "UpdateUserTutorials")).map(({ input }) => [
    Reflect.get(Object(input), "completedSteps"),
    Reflect.get(Object(input), "remainingSteps"),
  ]);

/** Opens the app as it is right after an organization was made. */
const openAsCreator = (
  page: Page,
  service: Service,
  onboarding: object,
  person = service.people.admin,
): Promise<void> => signIn(page, service, person, { state: toStoredState({ onboarding }) });

/** Lets time pass in steps too small for any of onboarding's delays, until the page has done what is awaited. */
const passFramesUntil = (page: Page, isDone: () => Promise<boolean>) =>
  expect.poll(() => page.clock.runFor(16).then(isDone), { intervals: [200] }).toBe(true);

async function getMiddle(locator: Locator): Promise<number> {
  const box = await locator.boundingBox();
  // A box at x = 100 that is 50 wide gives 125. Without a box the result is NaN, for which no
  // comparison holds, so the poll in `expectTourAt` fails and tries again.
  return box ? box.x + box.width / 2 : Number.NaN;
}

async function expectTourAt(page: Page, tab: string): Promise<void> {
  await expect(getTab(page, tab)).toHaveAttribute("aria-selected", "true");
  // Both middles are measured anew at each poll, so a highlight that is still moving gets time to
  // arrive. Only the horizontal distance counts: 1 pixel off passes, 2 pixels don't.
  const getDistance = async () =>
    Math.abs((await getMiddle(page.getByTestId("tour-highlight"))) - (await getMiddle(getTab(page, tab))));
  await expect.poll(getDistance).toBeLessThan(1.5);
}

test("shows a tip once, and only counts it when it was in sight", async ({ page, service }) => {
  const tip = heading(page, "Find it faster");
  await signIn(page, service, service.people.admin);
  await expect(getTab(page, /Work Orders, \d/)).toBeVisible();
  // The list has not been opened so far, so this first visit must not use up the tip.
  await page.reload();
  await openList(page);
  await expect(tip).toBeVisible();

  // It is recorded by now, but stays on both lists until it is closed on one of them.
  await getTab(page, /^done$/i).click();
  await expect(text(page, "Completed by").first()).toBeVisible();
  await buttonWith(page, "Take me there!").click();
  await expect(text(page, "Show Unread First")).toBeVisible();
  await buttonWith(page, /^(Back|Cancel)$/).click();
  // The tip was followed from the other list, and must now be gone from this one too.
  await getTab(page, /^to do$/i).click();
  await expect(buttonWith(page, /^Assigned to Me/)).toBeVisible();
  await expect(tip).toBeHidden();
  await page.getByPlaceholder("Search Work Orders").fill("lift");
  // This button shows that the search has taken effect, so the next check is about the searched
  // list and not the one before it.
  await expect(buttonWith(page, "Clear Filters")).toBeVisible();
  await expect(tip).toBeHidden();
  await buttonWith(page, "Clear Filters").click();
  await expect.poll(() => getEvents(page, service)).toContain("tipsAndNews::takeMeThere");

  await page.reload();
  await openList(page);
  await expect(tip).toBeHidden();
});

test("doesn't count a tip that came while another tab was open", async ({ page, service }) => {
  // The answer is held back so that the test decides which tab is open when the tip arrives.
  await service.control("fail", { name: "TipsAndNewsQuery", how: "hang" });
  await page.clock.install();
  await signIn(page, service, service.people.admin);
  await getTab(page, "Work Orders").click();
  // The request has to be on its way before the tab is changed, or there would be no held answer
  // to release behind the other tab.
  await expect.poll(() => getSent(service, "TipsAndNewsQuery")).toHaveLength(1);
  // A covered screen goes on rendering for half a second.
  await stopTime(page);
  await getTab(page, "Assets").click();
  await service.control("release");
  // It is drawn in a tab that nobody sees.
  await passFramesUntil(page, async () => (await page.getByText("Find it faster").count()) > 0);
  await page.clock.resume();

  await page.reload();
  await openList(page);
  // The click waits for the button, so it also proves that the tip has come again after being
  // drawn out of sight.
  await buttonWith(page, "Close").click();
  await expect(heading(page, "Find it faster")).toBeHidden();
});

test("presents the industry's features a moment after the tabs, once", async ({ page, service }) => {
  const sheet = page.getByRole("dialog", { name: "We have customized Zelmorant for you:" });
  await page.clock.install();
  await openAsCreator(page, service, { shouldShowFeaturesSheet: true });
  // Time is run only once the features have been asked for; otherwise it could pass before the
  // page has anything to wait with.
  await expect.poll(() => getSent(service, "OrganizationFormQuery")).toHaveLength(1);
  await page.clock.runFor(3000);
  await expect(sheet).toContainText("Plus All These Manufacturing/Industrial Features");
  await sheet.getByRole("button", { name: "Done" }).click();
  await expect(sheet).toBeHidden();

  await page.reload();
  await openList(page);
  // This is longer than the 3000 milliseconds that brought the sheet the first time, so a second
  // showing would have had its chance.
  await page.clock.runFor(4000);
  await expect(sheet).toBeHidden();
  // The count covers both loads of the page: still 1 means that the restart didn't even ask for
  // the features.
  expect(await getSent(service, "OrganizationFormQuery")).toHaveLength(1);
});

for (const { answer, isKept } of [
  { answer: "Erase Sample Content", isKept: false },
  { answer: "Keep Content", isKept: true },
])
  test(`starts the demo, and ends it with "${answer}"`, async ({ page, service }) => {
    const banner = text(page, "You’re on Demo Mode.");
    await page.clock.install();
    // The first start fails, and the offer has to survive that: the same button is pressed again
    // after the alert is closed.
    await refuse(service, "StartDemoMode", "Not just now.");
    await openAsCreator(page, service, { shouldShowDemoModeStartModal: true });
    await expect(getTab(page, /Work Orders, \d/)).toBeVisible();
    await page.clock.runFor(3000);
    await buttonWith(page, "Start Demo").click();
    await expect(getAlert(page)).toContainText("Not just now.");
    await buttonWith(page, "OK").click();
    await buttonWith(page, "Start Demo").click();
    await expect(buttonWith(page, "Start Demo")).toBeHidden();

    await openList(page);
    // The search stays in place while the demo ends, so the counts before and after are taken from
    // the same filtered list.
    await page.getByPlaceholder("Search Work Orders").fill("pressure of the boiler");
    await expect(buttonWith(page, DEMO_ORDER)).toHaveCount(1);
    await buttonWith(page, "Learn More").click();
    await expect(text(page, "Never Miss Preventive Maintenance")).toBeVisible();
    await buttonWith(page, "End Demo").click();
    await buttonWith(page, answer).click();

    // The filter is still set, so a count of 0 below comes from the erased content and a count of
    // 1 from the kept one.
    await expect(buttonWith(page, "Clear Filters")).toBeVisible();
    await expect(banner).toHaveCount(0);
    await expect(buttonWith(page, DEMO_ORDER)).toHaveCount(isKept ? 1 : 0);
  });

test("leads a new person over the tabs to their first work order", async ({ page, service }) => {
  await service.control("tour", { email: service.people.admin });
  await signIn(page, service, service.people.admin);
  await buttonWith(page, "Start Tour").click();
  await expectTourAt(page, "Work Orders");
  await buttonWith(page, "Next").click();
  await expectTourAt(page, "Assets");
  // A step is recorded when it is left, and the remaining steps still begin with it. Assets is on
  // show by now but not yet among the completed ones. Comparing the whole list also rules out
  // additional requests.
  await expect
    .poll(() => getRecordings(service))
    .toEqual([
      [["INTRO"], ["INTRO", "WORK_ORDERS", "ASSETS", "CONVERSATIONS", "TEAMS_PEOPLE"]],
      [["WORK_ORDERS"], ["WORK_ORDERS", "ASSETS", "CONVERSATIONS", "TEAMS_PEOPLE"]],
    ]);

  // After a restart the tour goes on where it was. The tabs stay usable, and the highlight leads back to the tour.
  await page.reload();
  await expectTourAt(page, "Assets");
  await getTab(page, "Overview").click();
  await expect(getTab(page, "Overview")).toHaveAttribute("aria-selected", "true");
  await page.getByTestId("tour-highlight").click();
  // Another window size moves the tabs, so the highlight has to follow to the new place.
  await page.setViewportSize({ width: 1280, height: 800 });
  await expectTourAt(page, "Assets");

  await buttonWith(page, "Next").click();
  await expectTourAt(page, "Messages");
  await buttonWith(page, "Next").click();
  await expectTourAt(page, "More");
  await buttonWith(page, "Create your first Work Order").click();
  await expect(heading(page, "New Work Order")).toBeVisible();
  await expect(buttonWith(page, "Skip")).toBeHidden();
  await expect.poll(async () => (await getRecordings(service)).at(-1)?.[0]).toContain("TEAMS_PEOPLE");
});

test("leaves out a tab that the person doesn't have, and records nothing after a Skip", async ({
  page,
  service,
}) => {
  await service.control("deny-messaging", { email: service.people.member });
  await service.control("tour", { email: service.people.member, passed: ["INTRO"] });
  await page.clock.install();
  await openAsCreator(page, service, { shouldShowDemoModeStartModal: true }, service.people.member);
  await expect(buttonWith(page, "Start Demo")).toBeVisible();

  await stopTime(page);
  // INTRO counts as passed, so the tour begins at the tabs. Two clicks reach the last step, where
  // the full tour needs three, because Messages is left out.
  await buttonWith(page, "Next").click();
  await buttonWith(page, "Next").click();
  // The demo is offered only once, so the tour must not close the offer.
  await expect(buttonWith(page, "Start Demo")).toBeVisible();
  await buttonWith(page, "Close").last().click();
  await expect(buttonWith(page, "Create your first Work Order")).toBeVisible();
  await buttonWith(page, "Skip").click();
  await page.clock.runFor(2000);
  await page.clock.resume();

  await expect(getTab(page, "More")).toHaveAttribute("aria-selected", "true");
  await openList(page);
  await expect(buttonWith(page, "Skip")).toBeHidden();
  // Exactly one request is expected, with both lists empty: nothing completed and nothing
  // remaining. The two tabs passed before the Skip must not appear in a request of their own.
  await expect.poll(() => getRecordings(service)).toEqual([[[], []]]);
});

test("explains work orders to an organization that has none", async ({ page, service }) => {
  // The organization has to exist before signing in, so that the app opens with it and its empty
  // list.
  await ask(
    service,
    'mutation { createOrganization(input: { organization: { name: "Harbour Works" } }) { success } }',
  );
  await signIn(page, service, service.people.admin);
  await getTab(page, "Work Orders").click();
  await buttonWith(page, "Learn More").click();
  await expect(text(page, "Track your Work Orders", { exact: true })).toBeVisible();
  // The form is opened and cancelled once before the explanation is checked, so an abandoned form
  // must not keep the explanation from coming.
  await buttonWith(page, "New Work Order").click();
  await buttonWith(page, "Cancel").click();

  await buttonWith(page, "New Work Order").click();
  await expect(heading(page, "Creating a first Work Order for Harbour Works")).toBeVisible();
  await buttonWith(page, "Got it!").click();
  await buttonWith(page, "Create Work Order").click();
  await expect(heading(page, "New Work Order")).toBeVisible();
});
