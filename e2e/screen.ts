import { expect, type FileChooser, type Page } from "@playwright/test";

/** The screen on top: those below stay in the page. */
export const getTop = (page: Page) => page.getByRole("main").last();

export const getRow = (page: Page, name: string | RegExp) => getTop(page).getByRole("button", { name });

export const getInBar = (page: Page, name: string | RegExp) =>
  page.getByRole("banner").last().getByRole("button", { name, exact: true });

export const pressInBar = (page: Page, name: string | RegExp) => getInBar(page, name).click();

/** The back button may carry the name of the screen below. */
export const goBack = (page: Page) => page.getByRole("banner").last().getByRole("button").first().click();

export const getInSheet = (page: Page, name: string | RegExp) =>
  page.getByRole("dialog").last().getByRole("button", { name });

export const answer = (page: Page, name: string) =>
  page.getByRole("alertdialog").getByRole("button", { name }).click();

export const see = (page: Page, text: string | RegExp) =>
  expect(getTop(page).getByText(text).first()).toBeVisible();

export async function chooseOption(page: Page, name: string): Promise<void> {
  await pressInBar(page, "More");
  await getInSheet(page, name).click();
}

/** Of the next mutation of this name. */
export async function getSentInput(page: Page, operation: string) {
  const request = await page.waitForRequest((sent) => !!sent.postData()?.includes(`mutation ${operation}(`));
  // Operations travel in batches.
  return [request.postDataJSON()].flat().find(({ operationName }) => operationName === operation).variables
    .input;
}

/** Picks a file in a sheet that takes attachments. */
export async function attachInSheet(
  page: Page,
  source: "My Photos" | "My Files",
  file: Parameters<FileChooser["setFiles"]>[0],
): Promise<void> {
  await getInSheet(page, "Attach files or pictures").click();
  const chooser = page.waitForEvent("filechooser");
  await getInSheet(page, source).click();
  await (await chooser).setFiles(file);
}
