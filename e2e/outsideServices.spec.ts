/*
 * Checks that an uncaught error and the opening of a link are reported, while the invite's token
 * and its creator's name stay out of both reports.
 */
import { expect, test } from "./fixture";
import { text } from "./support/find";

test("reports what happens, but no secrets", async ({ page, service }) => {
  const link = {
    type: "ORGANIZATION_INVITE_LINK",
    token: "SECRET",
    organization_id: "3",
    creator_name: "Ann",
  };
  await page.goto(`/?${new URLSearchParams(link)}`);
  await expect(page).toHaveURL("/");
  // The timer takes the rejection out of evaluate, which would otherwise pass it on to the test
  // instead of leaving it unhandled in the page.
  await page.evaluate(() => void setTimeout(() => Promise.reject(new Error("Nobody caught it"))));

  await expect
    .poll(async () => JSON.stringify((await service.getReceived()).errors))
    .toContain("Nobody caught it");
  await expect(text(page, /Ann/).first()).toBeVisible();
  // Events wait for each other, until the page is left.
  await page.goto("about:blank");
  await expect
    .poll(async () => (await service.getReceived()).analytics)
    .toContainEqual(
      expect.objectContaining({
        event: "Metadata::branch.linkClick",
        properties: { type: "ORGANIZATION_INVITE_LINK", organization_id: "3" },
      }),
    );
  const { analytics, errors } = await service.getReceived();
  // The creator's name was on the screen before, so the app knew it and still kept it out.
  expect(JSON.stringify([analytics, errors])).not.toMatch(/SECRET|Ann/);
});
