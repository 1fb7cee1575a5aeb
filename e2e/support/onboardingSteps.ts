import type { Locator, Page } from "@playwright/test";
import { expect, getSession, openWith, type Service } from "../fixture";
import { button, field, heading } from "./find";
import { closeAlert, pickFile, PICTURE } from "./screen";
import { ask } from "./service";

/** The browser has no share sheet: an alert shows the address. */
export const takeSharedLink = async (page: Page): Promise<string> =>
  /http\S+/.exec(await closeAlert(page, "Invite link to join"))?.[0] ?? "";

export async function addPicture(page: Page, opener: string): Promise<void> {
  await button(page, opener).click();
  await pickFile(page, /Photos|Library/, PICTURE);
}

/** Needs the page's clock to be installed. */
export async function passAnimation(page: Page, overlay: Locator): Promise<void> {
  await overlay.waitFor();
  await page.clock.fastForward(4000);
}

async function post(service: Service, path: string, body: object) {
  const headers = { "Content-Type": "application/json" };
  return (
    await fetch(`${service.url}/api/${path}`, { method: "POST", headers, body: JSON.stringify(body) })
  ).json();
}

export const NEWCOMER = "ada@new.example";

/** Makes an account without an organization, and resolves its token. */
export async function makeNewcomer(service: Service): Promise<string> {
  const verifiedCredentials = (await getSession(service, NEWCOMER)).token.key;
  const { token } = await post(service, "code/signup", {
    verifiedCredentials,
    firstName: "Ada",
    lastName: "King",
  });
  return token.key;
}

export const openAsNewcomer = async (page: Page, service: Service): Promise<void> =>
  openWith(page, { authToken: await makeNewcomer(service) });

/** Marks the tour and the overview's introduction as seen: they would race with whatever else greets a creator. */
export async function spareTheTours(service: Service): Promise<void> {
  const { me } = await ask(service, "{ me { id } }", {}, NEWCOMER);
  const mutation = `mutation {
    updateUserTutorials(input: { tutorialId: ONBOARDING, platform: NATIVE, completedSteps: [], remainingSteps: [] }) { success }
    setUserProperties(input: { userId: ${me.id}, properties: { hasVisitedModules: ["overview"] } }) { success }
  }`;
  await ask(service, mutation, {}, NEWCOMER);
}

/** From the signed-out first screen to the question for an organization, at which the app is started anew. */
export async function signUpAndRestart(page: Page, service: Service): Promise<void> {
  await page.clock.install();
  await page.goto("/");
  await button(page, "Try for Free").click();
  await signUp(page, service);
  await passAnimation(page, heading(page, /Nice to see you/));
  await heading(page, "Now, let’s enter your organization details").waitFor();
  await page.reload();
}

/** Makes an organization, skips its customization, and so comes to the given step. */
export async function createOrganization(page: Page, service: Service, nextStep: string): Promise<void> {
  await service.control("onboarding", { nextStep });
  await button(page, "Create New Organization").click();
  await page.getByPlaceholder("What’s your organization name?").fill("Harbour Hotel");
  await button(page, "Next").click();
  await heading(page, "Add Harbour Hotel’s logo").waitFor();
  await button(page, "Skip").click();
  await heading(page, "What’s your Organization’s Industry?").waitFor();
  await button(page, "Skip").last().click();
}

/** From the screen that asks for the name up to the new account. */
export async function signUp(page: Page, service: Service): Promise<void> {
  await page.getByPlaceholder("What is your full name?").fill("Ada King");
  await button(page, "Next").click();
  await page.getByPlaceholder("Mobile Phone Number").fill("+44 20 7946 0991");
  await button(page, "Sign Up").click();
  await field(page, /We just sent a code/).fill(service.code);
  await heading(page, "Complete your profile").waitFor();
  await page.getByPlaceholder(/email/i).fill(NEWCOMER);
  await button(page, "Next").click();
}

/** A new person's tabs are soon covered by the tour's welcome or the overview's introduction. */
export const expectTabs = (page: Page) =>
  expect(
    page
      .getByRole("tab", { name: /^More/ })
      .or(button(page, "Start Tour"))
      .or(heading(page, /^Find out what’s happening/))
      .first(),
  ).toBeVisible();
