import type { Page } from "@playwright/test";
import { expect, openWith, type Service, test } from "./fixture";

const WITH_PIN = { name: "Amelia Hart", pin: "1234" };
const ALSO_WITH_PIN = { name: "Priya Nair", pin: "1234" };
const WITHOUT_PIN = "Marco Silva";

/** Opens the app on a device that people share. */
async function openWorkstation(page: Page, service: Service): Promise<void> {
  const query =
    'mutation { startWorkstationMode(input: { deviceId: "1", deviceName: "Workshop" }) { orgToken } }';
  const answer = await service.control("act", { email: service.people.admin, query });
  const token = /"orgToken":"([^"]+)/.exec(JSON.stringify(answer))?.[1] ?? "";
  await openWith(page, { authTokenOrganization: token });
}

async function enterPin(page: Page, pin: string): Promise<void> {
  for (const digit of pin) await page.getByRole("button", { name: digit, exact: true }).click();
}

async function signInWithPin(page: Page, { name, pin }: { name: string; pin: string }): Promise<void> {
  await page.getByText(name).click();
  await enterPin(page, pin);
  await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
}

const countSignins = async (service: Service): Promise<number> =>
  (await service.getReceived()).requests.filter(({ path }) => path === "/api/workstation/signin").length;

test("signs an idle person out, and the next one in", async ({ page, service }) => {
  await page.clock.install();
  await openWorkstation(page, service);
  await signInWithPin(page, WITH_PIN);

  // A touch counts as activity.
  await page.clock.runFor("09:50");
  await page.getByRole("tab", { name: "More" }).click();
  await page.clock.runFor("09:50");
  await expect(page.getByRole("tab", { name: "More" })).toBeVisible();

  await page.clock.runFor("00:45");
  await expect(page.getByText("Your session has expired due to inactivity.")).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  // Rights and drafts of the person before aren't the next one's.
  const getStored = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(getStored).not.toContain("permissions");
  await signInWithPin(page, ALSO_WITH_PIN);

  // A new start of the app ends the session too.
  await page.reload();
  await expect(page.getByText(WITH_PIN.name)).toBeVisible();
});

test("refuses a wrong PIN and goes on after a lost connection", async ({ page, context, service }) => {
  await openWorkstation(page, service);
  await page.getByText(WITH_PIN.name).click();
  await enterPin(page, "9999");
  await expect(page.getByText("Wrong PIN.")).toBeVisible();
  await expect(page.getByLabel("0 / 4")).toBeVisible();

  await context.setOffline(true);
  const failure = page.waitForEvent("requestfailed", (request) =>
    request.url().endsWith("workstation/signin"),
  );
  await enterPin(page, WITH_PIN.pin);
  await failure;
  await context.setOffline(false);
  await expect(page.getByText("Couldn't connect.")).toBeVisible();
  await expect(page.getByLabel("4 / 4")).toBeVisible();

  // Only the first of the digits that complete the PIN asks.
  await service.control("fail", { name: "workstation/signin", how: "hang" });
  await page.getByRole("button", { name: "Delete" }).click();
  await enterPin(page, "4");
  await page.getByRole("button", { name: "Delete" }).click();
  await enterPin(page, "4");
  expect(await countSignins(service)).toBe(2);
  await service.control("release");
  await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
});

test("sends a first PIN", async ({ page, service }) => {
  await openWorkstation(page, service);
  await page.getByRole("searchbox").fill("nobody");
  await expect(page.getByText("No users with that name.")).toBeVisible();
  await page.getByRole("searchbox").fill("marco");
  await expect(page.getByText(WITH_PIN.name)).toBeHidden();

  await page.getByText(WITHOUT_PIN).click();
  await page.getByRole("button", { name: "Email" }).click();
  await expect(page.getByText("Your PIN has been emailed to you!")).toBeVisible();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  const { emails } = await service.getReceived();
  expect(emails).toHaveLength(1);
  await enterPin(page, emails[0]?.text ?? "");
  await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
});

test("returns to signing in when the workstation's own session has ended", async ({ page, service }) => {
  await openWorkstation(page, service);
  await page.getByText(WITH_PIN.name).click();
  await service.control("fail", { name: "workstation/signin", how: "status", status: 403 });
  await enterPin(page, WITH_PIN.pin);
  await expect(page.getByText("The Workstation Session has expired.")).toBeVisible();
  await page.reload();
  await expect(page.getByText(WITH_PIN.name)).toBeHidden();
});

test("who comes by a link is signed out too, and leaves no question open", async ({ page, service }) => {
  await page.clock.install();
  await openWorkstation(page, service);
  await expect(page.getByText(WITH_PIN.name)).toBeVisible();
  await page.goto(
    `/?${new URLSearchParams({ type: "AUTH", cr: service.people.admin, credentialType: "EMAIL" })}`,
  );
  await page.getByRole("button", { name: "Get Started!" }).click();
  await page.getByRole("button", { name: "Sign In", exact: true }).click();
  await page.getByRole("textbox", { name: /We just sent a code/ }).fill(service.code);
  await page.getByRole("tab", { name: "Work Orders" }).click();
  await page
    .getByRole("button", { name: /Coolant pump 3/ })
    .first()
    .click();
  await page.getByRole("radio", { name: "Done" }).click();
  await expect(page.getByRole("alertdialog")).toBeVisible();

  await page.clock.fastForward("11:00");
  await expect(page.getByRole("alertdialog", { includeHidden: true })).toHaveText([/due to inactivity/]);
});
