import { join } from "node:path";
import type { Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";
import { getSentVariables } from "./sentVariables";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const goBack = (page: Page) => button(page, "Back").click();

async function openAsAdministrator(page: Page, service: Service) {
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("Requests", { exact: true }).click();
  await expect(page.getByText("Dishwasher smells burnt")).toBeVisible();
}

test("a request with a photo becomes a work order, and its requester sees each step", async ({
  page,
  browser,
  service,
}) => {
  const title = "The gate is stuck";
  const office = await (await browser.newContext()).newPage();
  await openAsAdministrator(office, service);

  await signIn(page, service, service.people.requester);
  await page.getByText("The tap in room 101 drips").waitFor();
  await button(page, "Create").click();
  await page.getByRole("textbox").first().fill(title);
  const chooser = page.waitForEvent("filechooser");
  await button(page, "Add or take pictures").click();
  await button(page, "My Photos").click();
  await (await chooser).setFiles(join(__dirname, "../assets/app/icon.png"));
  await button(page, "Done").click();
  await button(page, /^Remove/).waitFor();
  await button(page, "Create").click();
  await expect(page.getByText("Pending review")).toBeVisible();

  await office.getByText(title).click();
  await button(office, "Approve Request").click();
  await expect(office.getByRole("textbox").first()).toHaveValue(title);
  await expect(button(office, /^Requested by/)).toBeHidden();
  await button(office, "Create").click();
  await expect(office.getByText("In Progress", { exact: true }).last()).toBeVisible();
  await expect(page.getByText(/approved the request/)).toBeVisible();
  await goBack(page);

  const { admin: email } = service.people;
  const query = `{ me { organization { workRequests(statuses: [APPROVED]) { data { title workOrder { id thumbnail { id } } } } } } }`;
  const approved: { title: string; workOrder: { id: number; thumbnail: unknown } }[] = Object(
    await service.control("act", { email, query }),
  ).data.me.organization.workRequests.data;
  const workOrder = approved.find((request) => request.title === title)?.workOrder;
  expect(workOrder?.thumbnail).toBeTruthy();
  const setStatus = (status: string) =>
    service.control("act", {
      email,
      query: `mutation { changeWorkOrderStatus(input: { workOrderId: ${workOrder?.id}, status: ${status} }) { success } }`,
    });
  await setStatus("DONE");
  await expect(page.locator("body")).toContainText(new RegExp(`Completed Requests\\s*${title}`));
  await setStatus("OPEN");
  await expect(page.locator("body")).toContainText(/Completed Requests\s*The dishwasher/);
  await expect(page.getByText(title)).toHaveCount(1);
  await office.context().close();
});

test("a requester edits a request, which sends only the change, and then cancels it", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.requester);
  await expect(page.getByText("New shelf for the linen room")).toBeVisible();
  await expect(page.getByText("Dishwasher smells burnt")).toBeHidden();
  await page.getByText("New shelf for the linen room").click();
  await expect(button(page, "Approve Request")).toBeHidden();
  await button(page, "Edit").click();
  await expect(button(page, "Update")).toBeDisabled();
  await button(page, "Clear Location").click();
  await button(page, "Update").click();

  await button(page, "Cancel Request").click();
  await page.getByPlaceholder("Add a reason (optional)").fill("We found one.");
  await service.control("fail", { name: "RejectWorkRequest", how: "refuse" });
  await button(page, "Cancel Request").last().click();
  await button(page, "OK").click();
  await button(page, "Cancel Request").last().click();
  await expect(page.getByText(/declined the request and left the following note/)).toBeVisible();
  await expect(button(page, "Cancel Request")).toBeHidden();
  await goBack(page);
  await expect(page.locator("body")).toContainText(/Declined Requests\s*New shelf for the linen room/);
  const workRequest = { locationId: null, assetId: null };
  expect(await getSentVariables(service, "EditWorkRequest")).toEqual([
    { input: { workRequestId: expect.any(Number), workRequest } },
  ]);
});

test("older open requests are reached, searched, and leave the list when deleted", async ({
  page,
  service,
}) => {
  const creates = Array.from(
    { length: 45 },
    (_, index) =>
      `r${index}: createWorkRequest(input: { organizationId: 1, workRequest: { title: "Bulb ${index}" } }) { success }`,
  );
  await service.control("act", {
    email: service.people.requester,
    query: `mutation { ${creates.join(" ")} }`,
  });
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("Requests", { exact: true }).click();
  await page.getByText(/^Bulb/).first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    await page.getByText("Show more").first().click({ timeout: 2000 });
  }).toPass();

  await page.getByRole("searchbox").fill("BURNT");
  await expect(page.getByText("Requests containing “burnt”")).toBeVisible();
  await page.getByText("Dishwasher smells burnt").click();
  await expect(page.getByText("Pending review")).toBeVisible();
  await button(page, "More").click();
  await button(page, "Delete").click();
  await button(page, "Yes").click();
  await expect(page.getByText("This Request was deleted.")).toBeVisible();
  await expect(button(page, "Approve Request")).toBeHidden();
  await goBack(page);
  await expect(page.getByText("Dishwasher smells burnt")).toBeHidden();
});

test("with the picture field hidden, a photo is sent as a file", async ({ page, service }) => {
  const email = service.people.requester;
  await service.control("form-fields", { email, hiddenInRequests: ["images", "priority"] });
  await signIn(page, service, email);
  await page.getByText("The tap in room 101 drips").waitFor();
  await button(page, "Create").click();
  await page.getByRole("textbox").first().fill("The gate is stuck");
  await expect(button(page, "Add or take pictures")).toBeHidden();
  const chooser = page.waitForEvent("filechooser");
  await button(page, /^Files/).click();
  await button(page, "My Photos").click();
  await (await chooser).setFiles(join(__dirname, "../assets/app/icon.png"));
  await button(page, "Done").click();
  await button(page, /^Remove/).waitFor();
  await button(page, "Create").click();
  await expect(page.getByText("Pending review")).toBeVisible();
  expect(await getSentVariables(service, "CreateWorkRequest")).toMatchObject([
    { input: { workRequest: { thumbnail: { fileName: expect.any(String) } } } },
  ]);
});

test("no link leads a requester to somebody else's request, or to the form of a work order", async ({
  page,
  service,
}) => {
  const query = `mutation { createWorkRequest(input: { organizationId: 1, workRequest: { title: "Not hers" } }) { workRequest { id } } }`;
  const { data } = Object(await service.control("act", { email: service.people.admin, query }));
  await signIn(page, service, service.people.requester);
  await page.getByText("The tap in room 101 drips").waitFor();
  await page.goto(`/?type=WORK_REQUEST&workRequestId=${data.createWorkRequest.workRequest.id}`);
  await expect(button(page, "Try reloading")).toBeVisible();

  await page.goto("/?type=WORK_ORDER_CREATE");
  await page.getByText("The tap in room 101 drips").click();
  await expect(page.getByText("Pending review")).toBeVisible();
});
