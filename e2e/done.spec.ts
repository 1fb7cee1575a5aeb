import type { Page, Route } from "@playwright/test";
import { expect, type Service, test } from "./fixture";
import { button, checkbox, field, getAlert, getRow, getTop, group, radio, text } from "./support/find";
import { goOffline, signInForOfflineWork } from "./support/connection";
import { fillRow, getArrived } from "./support/offlineWork";
import {
  answer,
  chooseOption,
  closeAlert,
  goBack,
  makeTextFile,
  pickFile,
  press,
  signInToTab,
} from "./support/screen";
import {
  getInputs,
  getLoggedTime,
  holdRequest,
  loseRequest,
  makeWorkOrder,
  refuse,
  setStatus,
} from "./support/service";

/** Time that is on its way, its sheet closed. */
async function sendTime(page: Page) {
  await press(page, /^Time/, "Next");
  await field(page, "hours").fill("3");
  const time = await holdRequest(page, "mutation CreateWorkOrderTime(", () => press(page, "Done"));
  await press(page, "Cancel");
  await expect(page.getByRole("dialog")).toBeHidden();
  return time;
}

/** Opens a work order whose procedure has these steps. Resolves its id. */
async function openInspection(page: Page, service: Service, ...rows: object[]): Promise<number> {
  const id = await makeWorkOrder(service, "Inspect the crane", undefined, rows);
  await signInToTab(page, service, "Work Orders", service.people.admin);
  await page.getByRole("searchbox").fill("Inspect");
  await text(page, "Inspect the crane").click();
  return id;
}

test('"Done" waits for an answer that is given while it waits for time', async ({ page, service }) => {
  const id = await openInspection(page, service, { type: "RADIO_STANDARD_TEST", label: "Valve" });
  const time = await sendTime(page);
  await radio(getTop(page), "Done").click();
  await expect(text(page, /Updating/)).toBeVisible();
  await getRow(page, /^Start Procedure/).click();
  const fill = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    group(getTop(page), "Valve").getByRole("radio", { name: "FAIL" }).click(),
  );
  await time.continue();
  await expect.poll(() => getLoggedTime(service, id)).toBe(10_800);
  await page.waitForTimeout(1500);
  await fill.continue();
  await expect(getAlert(page)).toContainText("Corrective Action");
});

test("a cancellation waits for time that is being saved", async ({ page, service }) => {
  const id = await openInspection(page, service, { type: "TEXT", label: "Remark" });
  const time = await sendTime(page);
  await chooseOption(page, "Cancel Work Order");
  await expect(page.getByRole("progressbar")).toBeVisible();
  await time.continue();
  await answer(page, "Cancel Work Order");
  await expect(radio(page, "Canceled")).toBeChecked();
  expect(await getLoggedTime(service, id)).toBe(10_800);
});

test("a cancellation doesn't hide that time was lost meanwhile", async ({ page, service }) => {
  await openInspection(page, service, { type: "TEXT", label: "Remark" });
  const time = await sendTime(page);
  await chooseOption(page, "Cancel Work Order");
  await expect(page.getByRole("progressbar")).toBeVisible();
  await loseRequest(page, time);
  await expect(page.getByRole("progressbar")).toBeHidden();
  await expect(getAlert(page)).toBeHidden();
  await chooseOption(page, "Cancel Work Order");
  await expect(getAlert(page)).toContainText("Time: Not saved yet");
});

test('"Done" asks about another category that somebody is choosing for the timer', async ({
  page,
  service,
}) => {
  const { member } = service.people;
  await makeWorkOrder(service, "Grease the crane", member);
  await signInToTab(page, service, "Work Orders", member);
  await text(page, "Grease the crane").click();
  const time = await sendTime(page);
  await press(page, "Start Timer");
  await radio(getTop(page), "Done").click();
  await page.getByRole("timer").click();
  await radio(page, "Inspection Time").click();
  await time.continue();
  await expect(getAlert(page)).toContainText("Time");
});

test('"Done" goes on where an answer was lost that the app sends again by itself', async ({
  page,
  service,
}) => {
  const choices = [{ label: "Oil" }, { label: "Belt" }];
  const id = await openInspection(page, service, { type: "CHECKLIST", label: "Replaced", choices });
  await getRow(page, /^Start Procedure/).click();
  const first = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    checkbox(getTop(page), "Oil").click(),
  );
  await checkbox(getTop(page), "Belt").click();
  await press(page, "Mark as Done");
  await first.abort();
  await page.unrouteAll();
  await expect
    .poll(() => getArrived(service, id))
    .toMatchObject({ status: "DONE", rows: { Replaced: ['["Belt","Oil"]'] } });
});

/** Presses "Done" while the answer to the only step is on its way. */
async function pressDoneWhileSaving(page: Page) {
  await getRow(page, /^Start Procedure/).click();
  await field(getTop(page), "Remark").fill("Worn");
  const fill = await holdRequest(page, "mutation FillWorkOrderFormValue(", () => goBack(page));
  await radio(getTop(page), "Done").click();
  await expect(text(page, /Updating/)).toBeVisible();
  return fill;
}

test('"Done" says each time that an answer is refused: nobody may notice the banner', async ({
  page,
  service,
}) => {
  await openInspection(page, service, { type: "TEXT", label: "Remark" });
  await getRow(page, /^Start Procedure/).click();
  for (const words of ["Worn", "Worn out"]) {
    await refuse(service, "FillWorkOrderFormValue");
    await field(getTop(page), "Remark").fill(words);
    await press(page, "Mark as Done");
    await closeAlert(page);
  }
});

test('"Done" counts while the work order is still being reopened', async ({ page, service }) => {
  const id = await openInspection(page, service, { type: "TEXT", label: "Remark" });
  await setStatus(service, id, "DONE");
  await expect(radio(getTop(page), "Done")).toBeChecked();
  await service.control("fail", { name: "ChangeWorkOrderStatus", how: "hang" });
  await radio(getTop(page), "Open").click();
  await radio(getTop(page), "Done").click();
  await answer(page, "Mark as Done");
  await service.control("release");
  await expect
    .poll(async () => (await getInputs(service, "ChangeWorkOrderStatus")).at(-1).status)
    .toBe("DONE");
});

test('"Done" asks about a photo that has failed, though a colleague was faster', async ({
  page,
  service,
}) => {
  const id = await openInspection(page, service, { type: "FILE", label: "Belt" });
  await getRow(page, /^Start Procedure/).click();
  const upload = new Promise<Route>((hold) => void page.route(/api\/uploads/, hold));
  await press(page, "Add picture/file");
  await pickFile(page, "My Files", makeTextFile("belt.txt"));
  const request = await upload;
  await goBack(page);
  await radio(getTop(page), "Done").click();
  await expect(text(page, /Updating/)).toBeVisible();
  await setStatus(service, id, "DONE");
  await expect(radio(getTop(page), "Done")).toBeChecked();
  await request.fulfill({ status: 413 });
  await answer(page, "Continue");
  await expect(getAlert(page)).toBeHidden();
  await getRow(page, /^View Procedure/).click();
  await text(page, "No picture or file was uploaded").waitFor();
});

test('whoever presses the last button under each question of "Done" loses neither a photo nor time', async ({
  page,
  service,
}) => {
  const id = await openInspection(
    page,
    service,
    { type: "FILE", label: "Belt" },
    { type: "TEXT", label: "Remark" },
  );
  await service.control("fail", { name: "upload", how: "status", status: 500 });
  await getRow(page, /^Start Procedure/).click();
  await press(page, "Add picture/file");
  await pickFile(page, "My Files", makeTextFile("belt.txt"));
  await text(page, /Upload failed/).waitFor();
  await goBack(page);
  await refuse(service, "CreateWorkOrderTime");
  await press(page, /^Time/, "Next");
  await field(page, "hours").fill("3");
  await press(page, "Done");
  await closeAlert(page);
  await press(page, "Back", "Back", "Cancel");

  const pressLast = async (words: string) => {
    await expect(getAlert(page)).toContainText(words);
    await getAlert(page).getByRole("button").last().click();
  };
  await radio(getTop(page), "Done").click();
  await pressLast("Some files couldn’t be uploaded");
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Belt: ["belt.txt"] });
  await goBack(page);
  await radio(getTop(page), "Done").click();
  await pressLast("Some steps have not been completed");
  await pressLast("may not have arrived");
  await press(page, /^Time/, "Continue Draft", "Next", "Next");
  await expect(field(page, "hours")).toHaveValue("3");
  expect((await getArrived(service, id)).status).toBe("OPEN");
});

test('"Done" says nothing where a colleague was faster', async ({ page, service }) => {
  const id = await openInspection(page, service, { type: "TEXT", label: "Remark" });
  const fill = await pressDoneWhileSaving(page);
  await setStatus(service, id, "DONE");
  await expect(radio(getTop(page), "Done")).toBeChecked();
  await fill.continue();
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Remark: ["Worn"] });
  await expect(getAlert(page)).toBeHidden();
});

test('a photo that fails while "Done" is being sent can still go to the comments', async ({
  page,
  service,
}) => {
  await openInspection(page, service, { type: "FILE", label: "Belt" });
  await radio(getTop(page), "Done").click();
  const done = await holdRequest(page, "mutation ChangeWorkOrderStatus(", () => answer(page, "Mark as Done"));
  await getRow(page, /^View Procedure/).click();
  await service.control("fail", { name: "upload", how: "status", status: 500 });
  await press(page, "Add picture/file");
  await pickFile(page, "My Files", makeTextFile("belt.txt"));
  await text(page, /Upload failed/).waitFor();
  await done.continue();
  await expect(button(page, "Add picture/file")).toBeHidden();
  await text(page, /Upload failed/).click();
  await closeAlert(page, "added to the comments");
});

test('a failed "Done" is forgotten once the procedure is marked as done', async ({ page, service }) => {
  const id = await openInspection(page, service, { type: "TEXT", label: "Remark" });
  await fillRow(service, id, "Remark", 'value: "Worn"');
  await refuse(service, "ChangeWorkOrderStatus");
  await radio(getTop(page), "Done").click();
  await expect(page.getByRole("alert")).toContainText("Not today.");
  await getRow(page, /^View Procedure/).click();
  await press(page, "Mark as Done");
  await expect(radio(getTop(page), "Done")).toBeChecked();
  await expect(page.getByRole("alert")).toBeHidden();
});

test('without a line, "Done" asks about time that has no answer', async ({ page, service }) => {
  const { member } = service.people;
  await makeWorkOrder(service, "Grease the crane", member);
  await signInForOfflineWork(page, service, member);
  await text(page, "Grease the crane").click();
  await sendTime(page);
  await goBack(page);
  await goOffline(page);
  await text(page, "Grease the crane").click();
  await radio(getTop(page), "Done").click();
  await expect(getAlert(page)).toContainText("Time");
});
