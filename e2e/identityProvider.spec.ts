import type { Page } from "@playwright/test";
import { expect, type Service, test } from "./fixture";
import { button, buttonWith, getAlert, tab } from "./support/find";
import { getEmailField, goBack, openEmailSignIn, openTab, signInToTab } from "./support/screen";
import { refuse } from "./support/service";

/** Her organization signs her in through its own directory. */
const HANNAH = "hannah@tidewater.example";

/** Resolves the directory's page, in a window of its own. */
async function openDirectory(page: Page): Promise<Page> {
  await page.goto("/");
  await openEmailSignIn(page);
  const directory = page.waitForEvent("popup");
  await getEmailField(page).fill(HANNAH);
  await button(page, "Sign In").click();
  return directory;
}

async function enter(directory: Page, email: string): Promise<void> {
  await directory.getByLabel("Company email address").fill(email);
  await buttonWith(directory, "Sign in").click();
}

const getPaths = async (service: Service) => (await service.getReceived()).requests.map(({ path }) => path);

test("the people of a company's directory sign in through it", async ({ page }) => {
  const directory = await openDirectory(page);
  await enter(directory, "hannah@elsewhere.example");
  await expect(directory.getByRole("alert")).toHaveText("This is no address of the company.");
  await enter(directory, HANNAH);
  await expect(tab(page, "Overview")).toBeVisible();

  // Half a minute before the token expires, one renewal serves all requests.
  // This page would hear of the new time, too, and renew once more.
  await page.goto("about:blank");
  let renewals = 0;
  page.on("request", (request) => (renewals += request.url().endsWith("/v1/token") ? 1 : 0));
  await page.clock.install({ time: Date.now() + 59.5 * 60 * 1000 });
  await page.goto("/");
  await expect(tab(page, "Overview")).toBeVisible();
  expect(renewals).toBe(1);
});

for (const path of ["openid-configuration", "v1/token"])
  test(`a provider that is once too busy ends no session (${path})`, async ({ page }) => {
    await enter(await openDirectory(page), HANNAH);
    await expect(tab(page, "Overview")).toBeVisible();
    // Else this page would hear of the new time, too, and might take the refusal along when it goes.
    await page.goto("about:blank");
    await page.clock.install({ time: Date.now() + 60.5 * 60 * 1000 });
    await page.route(`**/${path}`, (route) => route.fulfill({ status: 429, json: { errorCode: "BUSY" } }), {
      times: 1,
    });
    const refusal = page.waitForResponse((response) => response.status() === 429);
    const renewal = page.waitForResponse((response) => response.ok() && response.url().endsWith("/v1/token"));
    await page.goto("/");
    await refusal;
    await openTab(page, "Assets");
    await renewal;
    await expect(buttonWith(page, "Boiler 2")).toBeVisible();
  });

test("a newcomer of the directory chooses organizations", async ({ page, service }) => {
  await enter(await openDirectory(page), "newcomer@tidewater.example");
  const join = buttonWith(page, /^Join/);
  await expect(join).toBeDisabled();
  await buttonWith(page, "Select organizations").click();
  await page.getByRole("radio", { name: "Lakeside Clinic" }).click();
  await buttonWith(page, "Close").click();

  await service.control("fail", { name: "saml/joinorgs", how: "status", status: 401, message: "Not today." });
  await join.click();
  await expect(page.getByRole("alert")).toHaveText("Not today.");
  await page.route("**/saml/joinorgs", (route) => route.fulfill({ json: { step: "SIGNUP" } }), { times: 1 });
  await join.click();
  await expect(page.getByRole("alert")).toHaveText("Oops! Unexpected error…");
  await buttonWith(page, "Join 1 organization(s)").click();
  await expect(tab(page, "Jobs")).toBeVisible();
});

test("closing the directory's window leads back to the first screen", async ({ page, service }) => {
  await (await openDirectory(page)).close();
  await expect(page.getByRole("alert")).toHaveText("The sign-in was cancelled.");
  await expect(buttonWith(page, "Try for Free")).toBeVisible();
  expect(await getPaths(service)).not.toContain("/api/saml/verify");
});

test("a sign-in that the service refuses leads back to the first screen", async ({ page, service }) => {
  await service.control("fail", { name: "saml/verify", how: "status", status: 401, message: "Who is this?" });
  await enter(await openDirectory(page), HANNAH);
  await expect(page.getByRole("alert")).toHaveText("Who is this?");
  await expect(buttonWith(page, "Try for Free")).toBeVisible();
});

test("linking an account tells of a refusal, and of a sign-on that can't be verified", async ({
  page,
  service,
}) => {
  async function link() {
    const directory = page.waitForEvent("popup");
    await buttonWith(page, "SAML/SSO").dblclick();
    await enter(await directory, service.people.member);
  }
  await signInToTab(page, service, "More", service.people.member);
  await button(page, "Account").click();
  // On a phone the second tap of a double tap would fail, since the first one's page is open.
  let openedPages = 0;
  page.context().on("request", (request) => {
    if (request.method() === "GET" && request.url().includes("/authorize?")) openedPages += 1;
  });
  await refuse(service, "EditUser", "Ask your admin.");
  await link();
  await expect(getAlert(page)).toContainText("Ask your admin.");
  expect(openedPages).toBe(1);
  await button(page, "OK").click();
  const paths = (await getPaths(service)).filter((path) => /logout|saml.verify/.test(path));
  expect(paths).toEqual(["/api/auth/logout", "/api/saml/verify"]);

  await service.control("fail", { name: "saml/verify", how: "status", status: 401, message: "Not today." });
  await link();
  await expect(getAlert(page)).toContainText("Not today.");
  await button(page, "OK").click();
  await expect(buttonWith(page, "Log In")).toBeVisible();
});

test("an organization that somebody has joined is no longer offered to them", async ({ page }) => {
  await enter(await openDirectory(page), HANNAH);
  await openTab(page, "More");
  await button(page, "Account").click();
  await buttonWith(page, "Join SSO Organizations").click();
  await page.getByRole("radio", { name: "Lakeside Clinic" }).click();
  await buttonWith(page, "Close").click();
  await buttonWith(getAlert(page), "Ok").click();
  await expect(buttonWith(page, "Join SSO Organizations")).toBeHidden();
  await goBack(page);
  await expect(buttonWith(page, "Switch Organization")).toBeVisible();
});

test("unlinking an account signs out only once it has succeeded", async ({ page, service }) => {
  async function unlink() {
    await buttonWith(page, "SAML/SSO").click();
    await buttonWith(getAlert(page), "Ok").click();
  }
  await enter(await openDirectory(page), HANNAH);
  await openTab(page, "More");
  await button(page, "Account").click();
  await refuse(service, "EditUser", "Ask your admin.");
  await unlink();
  await expect(getAlert(page)).toContainText("Ask your admin.");
  await button(page, "OK").click();
  await unlink();
  await expect(buttonWith(page, "Log In")).toBeVisible();
});
