import type { Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";

const HANNAH = "hannah@tidewater.example";

async function askToSignIn(page: Page, email: string): Promise<void> {
  await page.getByRole("button", { name: "Log In" }).click();
  await page.getByText("Sign in via email address instead").click();
  await page.getByPlaceholder("What’s your work email address?").fill(email);
  await page.getByRole("button", { name: "Sign In", exact: true }).click();
}

/** By the way out that a screen offers whose data doesn't come. */
async function signOut(page: Page, service: Service): Promise<void> {
  await service.control("fail", { name: "WorkOrderListQuery", how: "error", times: 9 });
  await page.getByRole("tab", { name: "Work Orders" }).click();
  await page.getByRole("button", { name: "More actions" }).click();
  await page.getByText("Sign out").click();
  await expect(page.getByRole("button", { name: "Log In" })).toBeVisible();
  await service.control("release");
}

test("a sign-out in one tab of the browser is one in all", async ({ page, context, service }) => {
  await signIn(page, service, service.people.admin);
  const other = await context.newPage();
  await other.goto("/");
  await expect(other.getByRole("tab", { name: "Overview" })).toBeVisible();

  await signOut(other, service);
  await expect(page.getByRole("button", { name: "Log In" })).toBeVisible();
});

test("who goes back isn't signed in any more", async ({ page, service }) => {
  await page.clock.install();
  await page.goto("/");
  await askToSignIn(page, service.people.member);
  await service.control("fail", { name: "code/verify", how: "hang" });
  await page.getByRole("textbox", { name: /We just sent a code/ }).fill(service.code);
  await page.goBack();
  await expect(page.getByPlaceholder("What’s your work email address?")).toBeVisible();

  const answer = page.waitForResponse(/code.verify/);
  await service.control("release");
  await answer;
  // Longer than the check and its mark would take.
  await page.clock.runFor(3000);
  await page.getByPlaceholder("What’s your work email address?").fill(service.people.requester);
  await page.getByRole("button", { name: "Sign In", exact: true }).click();
  await page.getByRole("textbox", { name: /We just sent a code/ }).fill(service.code);
  await expect(page.getByRole("tab", { name: "My Requests" })).toBeVisible();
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
  await directory.getByRole("button", { name: "Sign in" }).click();
  await expect(page.getByRole("tab", { name: "Overview" })).toBeVisible();
  await signOut(page, service);

  await expect((await openDirectory()).getByLabel("Company email address")).toBeVisible();
});
