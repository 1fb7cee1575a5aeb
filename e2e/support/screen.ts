import { join } from "node:path";
import { expect, type FileChooser, type Page } from "@playwright/test";
import { type Service, signIn } from "../fixture";
import {
  button,
  getAlert,
  getBar,
  getInBar,
  getInSheet,
  getRow,
  getSheet,
  getTop,
  type Name,
  tab,
  text,
} from "./find";

/** Presses one button after another. Where two have the same name, the last one lies on top. */
export async function press(page: Page, ...names: Name[]): Promise<void> {
  for (const name of names) await button(page, name).last().click();
}

export const pressInBar = (page: Page, name: Name) => getInBar(page, name).click();

/** The back button may carry the name of the screen below. */
export const goBack = (page: Page) => getBar(page).getByRole("button").first().click();

/** From the options behind the bar's "More". */
export async function chooseOption(page: Page, name: Name): Promise<void> {
  await pressInBar(page, "More");
  await button(getSheet(page), name).click();
}

export const answer = (page: Page, name: string) => button(getAlert(page), name).click();

/** Resolves all that the alert said. */
export async function closeAlert(page: Page, words: Name = "Not today."): Promise<string> {
  await expect(getAlert(page)).toContainText(words);
  const told = await getAlert(page).innerText();
  await answer(page, "OK");
  return told;
}

export const dismissFailure = (page: Page) => closeAlert(page, "An error occurred");

/** On the screen on top. */
export const see = (page: Page, words: Name) => expect(text(getTop(page), words).first()).toBeVisible();

/** Also in the bar, a sheet, an alert or a toast. */
export const seeAnywhere = (page: Page, words: Name) => expect(text(page, words).first()).toBeVisible();

/** No end of the text is cut off. */
export async function expectWhole(page: Page, words: Name) {
  await expect(text(page, words)).toBeInViewport({ ratio: 1 });
  const hidden = await text(page, words).evaluate((label) => [
    label.scrollWidth - label.clientWidth,
    label.scrollHeight - label.clientHeight,
  ]);
  expect(hidden).toEqual([0, 0]);
}

export const openTab = (page: Page, name: Name) => tab(page, name).last().click();

/**
 * From now on the page's time passes only as far as the journey lets it. Its clock must be installed. A busy machine may
 * need a second try.
 */
export const stopTime = (page: Page) =>
  expect(async () => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000)).toPass();

/** To the other of the administrator's two organizations. */
export async function switchOrganization(page: Page): Promise<void> {
  await openTab(page, "More");
  await press(page, "Switch Organization");
  await page.getByRole("radio", { checked: false }).first().click();
}

export async function signInToTab(
  page: Page,
  service: Service,
  name: Name,
  person = service.people.admin,
): Promise<void> {
  await signIn(page, service, person);
  await openTab(page, name);
}

/** To what a row of the tab "More" opens. */
export async function signInToMore(
  page: Page,
  service: Service,
  row: Name,
  person = service.people.admin,
): Promise<void> {
  await signInToTab(page, service, "More", person);
  await getRow(page, row).click();
}

/** From the signed-out first screen. */
export async function openEmailSignIn(page: Page): Promise<void> {
  await press(page, "Log In");
  await text(page, "Sign in via email address instead").click();
}

export const getEmailField = (page: Page) => page.getByPlaceholder("What’s your work email address?");

/** From the signed-out first screen until the code is asked for, or the company's own sign-in opens. */
export async function askToSignIn(page: Page, email: string): Promise<void> {
  await openEmailSignIn(page);
  await getEmailField(page).fill(email);
  await press(page, "Sign In");
}

export const PICTURE = join(__dirname, "../../assets/app/icon.png");

type Files = Parameters<FileChooser["setFiles"]>[0];

export const makeTextFile = (name: string, content = name) => ({
  name,
  mimeType: "text/plain",
  buffer: Buffer.from(content),
});

/** In a sheet that asks where the file comes from. */
export async function pickFile(page: Page, source: Name, file: Files): Promise<void> {
  const chooser = page.waitForEvent("filechooser");
  await press(page, source);
  await (await chooser).setFiles(file);
}

/** In a sheet that takes attachments. */
export async function attachInSheet(page: Page, source: Name, file: Files): Promise<void> {
  await getInSheet(page, "Attach files or pictures").click();
  await pickFile(page, source, file);
}
