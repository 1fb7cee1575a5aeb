import type { Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";

/** Her organization signs her in through its own directory. */
const HANNAH = "hannah@tidewater.example";

/** Resolves the directory's page, in a window of its own. */
async function openDirectory(page: Page): Promise<Page> {
  await page.goto("/");
  await page.getByRole("button", { name: "Log In" }).click();
  await page.getByText("Sign in via email address instead").click();
  const directory = page.waitForEvent("popup");
  await page.getByPlaceholder("What’s your work email address?").fill(HANNAH);
  await page.getByRole("button", { name: "Sign In", exact: true }).click();
  return directory;
}

async function enter(directory: Page, email: string): Promise<void> {
  await directory.getByLabel("Company email address").fill(email);
  await directory.getByRole("button", { name: "Sign in" }).click();
}

const getPaths = async (service: Service) => (await service.getReceived()).requests.map(({ path }) => path);

test("people of a directory sign in there", async ({ page }) => {
  const directory = await openDirectory(page);
  await enter(directory, "hannah@elsewhere.example");
  await expect(directory.getByRole("alert")).toHaveText("This is no address of the company.");
  await enter(directory, HANNAH);
  await expect(page.getByRole("tab", { name: "Overview" })).toBeVisible();

  // Two hours later the token has expired: one renewal serves all requests.
  let renewals = 0;
  page.on("request", (request) => (renewals += request.url().endsWith("/v1/token") ? 1 : 0));
  await page.clock.install({ time: Date.now() + 2 * 60 * 60 * 1000 });
  await page.reload();
  await expect(page.getByRole("tab", { name: "Overview" })).toBeVisible();
  expect(renewals).toBe(1);
});

test("a newcomer of the directory chooses organizations", async ({ page, service }) => {
  await enter(await openDirectory(page), "newcomer@tidewater.example");
  const join = page.getByRole("button", { name: /^Join/ });
  await expect(join).toBeDisabled();
  await page.getByRole("button", { name: "Select organizations" }).click();
  await page.getByRole("radio", { name: "Lakeside Clinic" }).click();
  await page.getByRole("button", { name: "Close" }).click();

  await service.control("fail", { name: "saml/joinorgs", how: "status", status: 401, message: "Not today." });
  await join.click();
  await expect(page.getByRole("alert")).toHaveText("Not today.");
  await page.getByRole("button", { name: "Join 1 organization(s)" }).click();
  await expect(page.getByRole("tab", { name: "Jobs" })).toBeVisible();
});

test("who closes the window is led back", async ({ page, service }) => {
  await (await openDirectory(page)).close();
  await expect(page.getByRole("alert")).toHaveText("The sign-in was cancelled.");
  await expect(page.getByRole("button", { name: "Try for Free" })).toBeVisible();
  expect(await getPaths(service)).not.toContain("/api/saml/verify");
});

test("whom the service refuses is led back", async ({ page, service }) => {
  await service.control("fail", { name: "saml/verify", how: "status", status: 401, message: "Who is this?" });
  await enter(await openDirectory(page), HANNAH);
  await expect(page.getByRole("alert")).toHaveText("Who is this?");
  await expect(page.getByRole("button", { name: "Try for Free" })).toBeVisible();
});

test("linking an account tells of a refusal, and of a sign-on that can't be verified", async ({
  page,
  service,
}) => {
  async function link() {
    const directory = page.waitForEvent("popup");
    await page.getByRole("button", { name: "SAML/SSO" }).click();
    await enter(await directory, service.people.member);
  }
  await signIn(page, service, service.people.member);
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByRole("button", { name: "Account", exact: true }).click();
  await service.control("fail", { name: "EditUser", how: "refuse", message: "Ask your admin." });
  await link();
  await expect(page.getByRole("alertdialog")).toContainText("Ask your admin.");
  await page.getByRole("button", { name: "OK", exact: true }).click();
  const paths = (await getPaths(service)).filter((path) => /logout|saml.verify/.test(path));
  expect(paths).toEqual(["/api/auth/logout", "/api/saml/verify"]);

  await service.control("fail", { name: "saml/verify", how: "status", status: 401, message: "Not today." });
  await link();
  await expect(page.getByRole("alertdialog")).toContainText("Not today.");
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await expect(page.getByRole("button", { name: "Log In" })).toBeVisible();
});

test("unlinking an account signs out only once it has succeeded", async ({ page, service }) => {
  async function unlink() {
    await page.getByRole("button", { name: "SAML/SSO" }).click();
    await page.getByRole("alertdialog").getByRole("button", { name: "Ok" }).click();
  }
  await enter(await openDirectory(page), HANNAH);
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByRole("button", { name: "Account", exact: true }).click();
  await service.control("fail", { name: "EditUser", how: "refuse", message: "Ask your admin." });
  await unlink();
  await expect(page.getByRole("alertdialog")).toContainText("Ask your admin.");
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await unlink();
  await expect(page.getByRole("button", { name: "Log In" })).toBeVisible();
});
