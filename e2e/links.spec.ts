/*
 * Opens the app at addresses whose query names a kind of screen, a record or an organization, and
 * checks which screen comes up. The events that the service has received from the page show
 * whether the app passed through its switch of organization. The second test holds back the French
 * texts to see a linked screen before and after they arrive.
 */
import { expect, getEvents, signIn, test } from "./fixture";
import { heading, tab, text } from "./support/find";
import { chooseLanguage, findOpenWorkOrder } from "./support/service";

test("a link opens its screen, in its organization", async ({ page, service }) => {
  const events = () => getEvents(page, service);
  await signIn(page, service, service.people.admin);
  await expect(text(page, "Hello, Amelia!")).toBeVisible();

  const { id } = await findOpenWorkOrder(service);
  await page.goto(`/?type=WORK_ORDER&workOrderId=${id}&organizationId=1`);
  // Reading the events sends the app to the background and back, which must not happen while it starts.
  await expect(tab(page, "Comments")).toBeVisible();
  await expect.poll(events).toContain("Screen::screens.workorder.details");
  // The poll above has to succeed first: an event list that is still empty would pass this check
  // as well.
  expect(await events()).not.toContain("Screen::screens.switchingorganization");

  await page.goto("/?type=ASSETS&organizationId=2");
  await expect(tab(page, "Devices").last()).toBeVisible();
  await expect.poll(events).toContain("Screen::screens.switchingorganization");

  // What isn't there is no matter of the connection.
  await page.goto("/?type=WORK_ORDER&workOrderId=999999&organizationId=1");
  await expect(text(page, /can’t be found/)).toBeVisible();
});

test("a link's screen stays open when the tabs are built anew in the person's language", async ({
  page,
  service,
}) => {
  await chooseLanguage(service, "fr-CA");
  const french = { arrive: () => {} };
  // The promise's resolver is kept in `french`, so the routed request stays pending until
  // `arrive()` is called.
  const arrival = new Promise<void>((resolve) => (french.arrive = resolve));
  await page.route(/french/, (route) => arrival.then(() => route.continue()));
  await signIn(page, service, service.people.admin, {}, "/?type=WORK_ORDER_CREATE");
  await expect(heading(page, "New Work Order")).toBeVisible();
  french.arrive();
  await expect(heading(page, /^Nouveau bon/i)).toBeVisible();
});
