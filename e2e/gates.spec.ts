import { expect, test } from "./fixture";
import { buttonWith, text } from "./support/find";

const NOTICE = "Zelmorant is under maintenance and we apologize for the inconvenience.";

test("waits out a maintenance", async ({ page, context, service }) => {
  const eta = new Date(Date.now() + 2 * 60 * 60 * 1000).toISOString();
  await service.control("maintenance", { message: "New machines are moving in.", eta });
  await page.goto("/");
  await expect(text(page, NOTICE)).toBeVisible();
  await expect(text(page, "New machines are moving in.")).toBeVisible();
  await expect(text(page, "The service should resume in about 2 hours.")).toBeVisible();

  const checkStatus = buttonWith(page, "Check Status");
  await context.setOffline(true);
  await checkStatus.click();
  await expect(checkStatus).toBeEnabled();
  await expect(text(page, NOTICE)).toBeVisible();

  await context.setOffline(false);
  await service.control("maintenance", { on: false });
  await checkStatus.click();
  await expect(text(page, NOTICE)).toBeHidden();
  await expect(checkStatus).toBeHidden();
});

test("locks out versions that the service no longer supports", async ({ page, context, service }) => {
  await service.control("versions", { deactivatedBeforeBuild: 1_000_000 });
  await context.route(/play\.google/, (route) => route.fulfill({ body: "The store" }));
  await page.goto("/");
  await expect(
    text(page, /The version of the application you are using .* is no longer supported/),
  ).toBeVisible();

  const store = context.waitForEvent("page");
  await buttonWith(page, "Get it on the Play Store").click();
  await expect(await store).toHaveURL(/id=com\.pellam\.zelmorant/);
});
