import type { Page } from "@playwright/test";
import { expect, leaveApp, type Service, signIn, test } from "./fixture";
import { button, buttonWith, field, heading, tab, text } from "./support/find";
import { answer, askToSignIn, getEmailField, openTab } from "./support/screen";

const HANNAH = "hannah@tidewater.example";

/** Through the menu of a screen that couldn't be loaded. */
async function signOut(page: Page, service: Service): Promise<void> {
  await service.control("fail", { name: "WorkOrderListQuery", how: "error", times: 9 });
  await openTab(page, "Work Orders");
  await buttonWith(page, "More actions").click();
  await text(page, "Sign out").click();
  await answer(page, "Yes, I want to sign out");
  await expect(buttonWith(page, "Log In")).toBeVisible();
  await service.control("release");
}

test("a second tab says where the app is open, and follows its link once that tab is closed", async ({
  page,
  context,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await page.reload();
  await expect(tab(page, "Overview")).toBeVisible();
  const other = await context.newPage();
  await other.goto("/?type=WORK_ORDER_CREATE");
  await expect(text(other, /open in another tab/)).toBeVisible();

  await leaveApp(other, { comesBack: false });
  await page.reload();
  await expect(tab(page, "Overview")).toBeVisible();
  await other.reload();
  await page.close();
  await expect(heading(other, "New Work Order")).toBeVisible();
});

test("whoever goes back while their code is checked isn't signed in", async ({ page, service }) => {
  await page.clock.install();
  await page.goto("/");
  await askToSignIn(page, service.people.member);
  await service.control("fail", { name: "code/verify", how: "hang" });
  await field(page, /We just sent a code/).fill(service.code);
  await page.goBack();
  await expect(getEmailField(page)).toBeVisible();

  const answer = page.waitForResponse(/code.verify/);
  await service.control("release");
  await answer;
  // Time enough for the check to sign the person in, if it still did.
  await page.clock.runFor(3000);
  await getEmailField(page).fill(service.people.requester);
  await button(page, "Sign In").click();
  await field(page, /We just sent a code/).fill(service.code);
  await expect(tab(page, "My Requests")).toBeVisible();
});

test("a directory asks the next person anew", async ({ page, service }) => {
  const openDirectory = async () => {
    const opened = page.waitForEvent("popup");
    await askToSignIn(page, HANNAH);
    return opened;
  };
  await page.goto("/");
  const directory = await openDirectory();
  await directory.getByLabel("Company email address").fill(HANNAH);
  await buttonWith(directory, "Sign in").click();
  await expect(tab(page, "Overview")).toBeVisible();
  await signOut(page, service);

  await expect((await openDirectory()).getByLabel("Company email address")).toBeVisible();
});
