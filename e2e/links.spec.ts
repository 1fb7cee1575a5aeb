import { expect, getEvents, signIn, test } from "./fixture";

test("a link opens its screen, in its organization", async ({ page, service }) => {
  const events = () => getEvents(page, service);
  await signIn(page, service, service.people.admin);
  await expect(page.getByText("Hello, Amelia!")).toBeVisible();

  await page.goto("/?type=WORK_ORDER&workOrderId=1&organizationId=1");
  // Asking for the events sends the app to the background and back: not while it starts.
  await expect(page.getByRole("tab", { name: "Comments" })).toBeVisible();
  await expect.poll(events).toContain("Screen::screens.workorder.details");
  expect(await events()).not.toContain("Screen::screens.switchingorganization");

  await page.goto("/?type=ASSETS&organizationId=2");
  await expect.poll(events).toContain("Screen::screens.switchingorganization");
});
