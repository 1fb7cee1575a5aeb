import { expect, getEvents, getSession, openWith, signIn, test } from "./fixture";
import { heading, tab, text } from "./support/find";
import { ask, chooseLanguage } from "./support/service";

test("a link opens its screen, in its organization", async ({ page, service }) => {
  const events = () => getEvents(page, service);
  await signIn(page, service, service.people.admin);
  await expect(text(page, "Hello, Amelia!")).toBeVisible();

  const query = "{ me { organization { workOrders(pagination: { limit: 1 }) { data { id } } } } }";
  const { me } = await ask(service, query);
  await page.goto(`/?type=WORK_ORDER&workOrderId=${me.organization.workOrders.data[0].id}&organizationId=1`);
  // Asking for the events sends the app to the background and back: not while it starts.
  await expect(tab(page, "Comments")).toBeVisible();
  await expect.poll(events).toContain("Screen::screens.workorder.details");
  expect(await events()).not.toContain("Screen::screens.switchingorganization");

  await page.goto("/?type=ASSETS&organizationId=2");
  await expect.poll(events).toContain("Screen::screens.switchingorganization");
});

test("a link outlasts the tabs that are built for it, and built again in the person's language", async ({
  page,
  service,
}) => {
  const { token } = await getSession(service, service.people.admin);
  await chooseLanguage(service, "fr-CA");
  const french = { arrive: () => {} };
  const arrival = new Promise<void>((resolve) => (french.arrive = resolve));
  await page.route(/french/, (route) => arrival.then(() => route.continue()));
  await openWith(page, { authToken: token.key }, "/?type=WORK_ORDER_CREATE");
  await expect(heading(page, "New Work Order")).toBeVisible();
  french.arrive();
  await expect(heading(page, /^Nouveau bon/i)).toBeVisible();
});
