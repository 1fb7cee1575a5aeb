import type { Page } from "@playwright/test";
import { expect, type Service, test } from "./fixture";
import { button, buttonWith, field, getAlert, getRow, getTop, group, radio, text } from "./support/find";
import { goOffline, signInForOfflineWork } from "./support/connection";
import { getArrived } from "./support/offlineWork";
import { closeAlert, goBack, press, signInToTab } from "./support/screen";
import { ask, getLoggedTime, holdRequest, makeWorkOrder, refuse } from "./support/service";

async function open(page: Page, service: Service, title: string, email = service.people.admin) {
  await signInToTab(page, service, "Work Orders", email);
  await page.getByRole("searchbox").fill(title);
  await buttonWith(page, new RegExp(title)).first().click();
  await button(page, "More Info").waitFor();
}
const openProcedure = (page: Page) =>
  getRow(page, /^(Start|View|Continue) Procedure/)
    .first()
    .click();

/** Time that is on its way, its sheet closed. */
async function sendTime(page: Page) {
  await press(page, /^Time/, "Next");
  await field(page, "hours").fill("3");
  const time = await holdRequest(page, "mutation CreateWorkOrderTime(", () => press(page, "Done"));
  await press(page, "Cancel");
  await expect(page.getByRole("dialog")).toBeHidden();
  return time;
}

test('"Done" waits for an answer that is given while it waits for time', async ({ page, service }) => {
  const { createWorkOrder } = await ask(
    service,
    "mutation($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    {
      input: {
        workOrder: { title: "Inspect the crane" },
        workOrderForm: { title: "Check", rows: [{ type: "RADIO_STANDARD_TEST", label: "Valve" }] },
      },
    },
  );
  await open(page, service, "Inspect the crane");
  const time = await sendTime(page);
  await radio(getTop(page), "Done").click();
  await expect(text(page, /Updating/)).toBeVisible();
  await openProcedure(page);
  const fill = await holdRequest(page, "mutation FillWorkOrderFormValue(", () =>
    group(getTop(page), "Valve").getByRole("radio", { name: "FAIL" }).click(),
  );
  await time.continue();
  await expect.poll(() => getLoggedTime(service, createWorkOrder.workOrder.id)).toBe(10_800);
  await page.waitForTimeout(1500);
  await fill.continue();
  await expect(getAlert(page)).toContainText("Corrective Action");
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

test('"Done" asks nothing about time that was deleted after a refused correction', async ({
  page,
  service,
}) => {
  const { member } = service.people;
  const id = await makeWorkOrder(service, "Grease the crane", member);
  await open(page, service, "Grease the crane", member);
  await press(page, /^Time/, "Next");
  await field(page, "hours").fill("3");
  await press(page, "Done");
  await expect(button(page, /^Time/)).toContainText("3h");
  await press(page, /^Time/, "My Time", /^3h 0m/);
  await button(page, "Edit").last().click();
  await press(page, "Next");
  await field(page, "hours").fill("2");
  await refuse(service, "EditWorkOrderTime");
  await press(page, "Done");
  await closeAlert(page);
  await press(page, "Back", "Cancel");
  await expect(page.getByRole("dialog")).toBeHidden();
  await press(page, /^3h 0m/);
  await button(page, /Delete/)
    .last()
    .click();
  await button(getAlert(page), /Delete/).click();
  await expect.poll(() => getLoggedTime(service, id)).toBe(0);
  await expect(async () => {
    await goBack(page);
    await radio(getTop(page), "Done").click({ timeout: 1000 });
  }).toPass();
  await expect.poll(async () => (await getArrived(service, id)).status).toBe("DONE");
});
