import { expect, leaveApp, test } from "./fixture";
import { getStored } from "./support/connection";
import { buttonWith, field, getAlert, getRow, getTop, text } from "./support/find";
import {
  answer,
  askToSignIn,
  dismissFailure,
  openTab,
  press,
  pressInBar,
  signInToMore,
  signInToTab,
} from "./support/screen";
import { getAnswer } from "./support/service";

const NOTICE = "Zelmorant is under maintenance and we apologize for the inconvenience.";

test("the app opens once a maintenance is over", async ({ page, context, service }) => {
  const eta = new Date(Date.now() + 2 * 60 * 60 * 1000).toISOString();
  await service.control("maintenance", { message: "New machines are moving in.", eta });
  await page.goto("/");
  await expect(text(page, NOTICE)).toBeVisible();
  await expect(text(page, "New machines are moving in.")).toBeVisible();
  await expect(text(page, "The service should resume in about 2 hours.")).toBeVisible();

  const checkStatus = buttonWith(page, "Check Status");
  await context.setOffline(true);
  const failure = page.waitForEvent("requestfailed", (request) => request.url().includes("status.json"));
  await checkStatus.click();
  await failure;
  await expect(checkStatus).toBeEnabled();
  await expect(text(page, NOTICE)).toBeVisible();

  await context.setOffline(false);
  await service.control("maintenance", { on: false });
  await checkStatus.click();
  await expect(text(page, NOTICE)).toBeHidden();
  await expect(checkStatus).toBeHidden();
});

test("what was typed comes back after a maintenance has interrupted an edit", async ({ page, service }) => {
  await signInToTab(page, service, "Work Orders");
  await getRow(page, "Order new carbon filters").click();
  await pressInBar(page, "Edit");
  const title = getTop(page).getByRole("textbox").first();
  await title.fill("Order new paper filters");

  await service.control("maintenance");
  await service.control("fail", { name: "EditWorkOrder", how: "error" });
  await pressInBar(page, "Update");
  await dismissFailure(page);
  await service.control("maintenance", { on: false });
  await buttonWith(page, "Check Status").click();
  await openTab(page, "Work Orders");
  await getRow(page, "Order new carbon filters").click();
  await pressInBar(page, "Edit");
  await expect(title).toHaveValue("Order new paper filters");
});

test("what was typed comes back after the session has been refused, if only once", async ({
  page,
  service,
}) => {
  await signInToMore(page, service, "View Settings");
  await press(page, "Categories", "Create");
  const label = page.getByPlaceholder("Enter Category Name");
  await label.fill("Pool");
  await service.control("fail", { name: "CreateTag", how: "status", status: 401 });
  await press(page, "Create");
  await expect(getAlert(page)).toContainText("Your session has expired");
  // The next answer shows that the session goes on.
  await Promise.all([getAnswer(page, "query"), leaveApp(page)]);
  // The alert has been seen: nothing is told again at the next start.
  await expect.poll(() => getStored(page)).not.toContain("New Category");
  await answer(page, "Sign Out");

  await askToSignIn(page, service.people.admin);
  await field(page, /We just sent a code/).fill(service.code);
  await openTab(page, "More");
  await press(page, /View Settings/, "Categories", "Create", "Continue Draft");
  await expect(label).toHaveValue("Pool");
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
