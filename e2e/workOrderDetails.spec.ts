import type { Page, Route } from "@playwright/test";
import { expect, getEvents, type Service, signIn, test } from "./fixture";
import { goBack } from "./screen";

const PUMP = "Coolant pump 3 is leaking at the shaft seal";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const radio = (page: Page, name: string) => page.getByRole("radio", { name, exact: true });
const answer = (page: Page, name: string) =>
  page.getByRole("alertdialog").getByRole("button", { name, exact: true }).click();
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

async function choose(page: Page, option: string) {
  await button(page, "More").click();
  await page.getByRole("dialog").getByRole("button", { name: option, exact: true }).click();
}

async function pickFile(page: Page, name: string) {
  const chooser = page.waitForEvent("filechooser");
  await button(page, "My Files").click();
  await (await chooser).setFiles({ name, mimeType: "text/plain", buffer: Buffer.from("One belt") });
}

const ask = async (service: Service, query: string, variables = {}) =>
  Object(await service.control("act", { email: service.people.admin, query, variables })).data;

const getSent = async (service: Service, operation: string) =>
  (await service.getReceived()).requests
    .flatMap(({ operations }) => operations)
    .filter(({ name }) => name === operation)
    .map(({ variables }) => Object(variables));

/** Gives the work order's id. */
async function open(
  page: Page,
  service: Service,
  title: string,
  email = service.people.admin,
): Promise<number> {
  await signIn(page, service, email);
  await page.getByRole("tab", { name: "Work Orders" }).click();
  await page.getByRole("searchbox").fill(title);
  await button(page, new RegExp(title)).first().click();
  await expect(button(page, "More Info")).toBeVisible();
  // The details are asked for by the offline cache too, of other work orders.
  await expect.poll(() => getSent(service, "WorkOrderTimePermissionQuery")).not.toEqual([]);
  return (await getSent(service, "WorkOrderTimePermissionQuery"))[0].id;
}

test("the details follow what others do, and lead to the rest of the work order", async ({
  page,
  service,
}) => {
  const id = await open(page, service, PUMP);
  for (const text of [
    "About a litre an hour",
    "4 Steps Completed",
    "seal-drawing.pdf",
    "2h 15m",
    "Total Cost:",
  ])
    await see(page, text);

  await ask(
    service,
    `mutation { editWorkOrder(input: { workOrderId: ${id}, workOrder: { title: "Pump 3" } }) { success } }`,
  );
  await expect(page.getByRole("heading", { name: "Pump 3", exact: true })).toBeVisible();

  // A click would scroll too, but cover the screen before that is reported.
  await button(page, "More Info").scrollIntoViewIfNeeded();
  await expect(button(page, "Start Timer")).toBeVisible();
  await button(page, /^Categories/).click();
  await see(page, "Damage");
  await page.goBack();
  await button(page, "More Info").click();
  await see(page, "Created By");
  await page.goBack();

  await expect(button(page, "More Info")).toBeInViewport();
  // A click would first scroll to where the tabs stood before they stuck.
  await page.getByRole("tab", { name: "Comments" }).dispatchEvent("click");
  await see(page, "I can help from two o'clock.");
  await expect(button(page, "More")).toBeHidden();
  await page.getByRole("tab", { name: "Details" }).click();
  await expect(button(page, "More Info")).toBeInViewport();
  await expect(button(page, "Edit")).toBeVisible();
});

test("a refused status is taken back; the timer starts the work, and completing it logs the time", async ({
  page,
  service,
}) => {
  await open(page, service, "Lift stops between the floors", service.people.member);
  await service.control("fail", { name: "ChangeWorkOrderStatus", how: "refuse", message: "Not today." });
  await radio(page, "On Hold").click();
  await expect(page.getByRole("alert")).toHaveText("Not today.");
  await expect(radio(page, "Open")).toBeChecked();

  await button(page, "Start Timer").click();
  await expect(radio(page, "In Progress")).toBeChecked();
  await expect(page.getByRole("timer")).toHaveText("00:00:01");
  await button(page, "Pause").click();
  await expect(button(page, "Resume")).toBeVisible();

  await service.control("fail", { name: "ChangeWorkOrderStatus", how: "hang" });
  await radio(page, "Done").dblclick();
  await see(page, "(Updating…)");
  await service.control("release");
  await expect.poll(() => getEvents(page, service)).toContain("WorkOrderDetails::WorkOrderCompleteAnimation");
  expect(await getSent(service, "CreateWorkOrderTime")).toHaveLength(1);
  expect(await getSent(service, "ChangeWorkOrderStatus")).toHaveLength(3);
  await expect(page.getByRole("timer")).toBeHidden();
});

test("a work order stops repeating, is deleted, restored and copied", async ({ page, service }) => {
  await open(page, service, "Clean the pool filter");
  await choose(page, "Stop Repeating");
  await expect(page.getByText("Schedule", { exact: true })).toBeHidden();
  await choose(page, "Delete");
  await answer(page, "Yes");
  await see(page, "This Work Order was deleted.");
  await choose(page, "Restore");
  await answer(page, "Yes");
  await expect(page.getByText("This Work Order was deleted.")).toBeHidden();
  await choose(page, "Copy to New Work Order");
  await expect(page.getByRole("textbox").first()).toHaveValue("Clean the pool filter");
});

test("a repeating work order is skipped, and a second timer logs the first", async ({ page, service }) => {
  await service.control("experimental", { feature: "cancelWorkOrder" });
  await open(page, service, "Order new carbon filters");
  await expect(button(page, "Start Timer")).toBeVisible();
  await choose(page, "Start Timer");
  await expect(radio(page, "In Progress")).toBeChecked();
  await expect(page.getByRole("dialog")).toBeHidden();
  await goBack(page);
  await page.getByRole("searchbox").fill("Clean the pool filter");
  await button(page, /Clean the pool filter/)
    .first()
    .click();
  await button(page, "More Info").scrollIntoViewIfNeeded();
  await button(page, "Start Timer").click();
  await see(page, "You currently have 1 timer running on another");
  await answer(page, "Stop Other");
  await expect.poll(() => getSent(service, "CreateWorkOrderTime")).toHaveLength(1);

  await choose(page, "Skip Work Order");
  await answer(page, "Skip Work Order");
  await expect(radio(page, "Skipped")).toBeChecked();
  await choose(page, "Go to Most Recent in Chain");
  await expect(radio(page, "Open").last()).toBeChecked();
});

test("a procedure that must be filled is, and its failure leads to a corrective action", async ({
  page,
  service,
}) => {
  await open(page, service, "Weekly check of the fire extinguishers");
  await radio(page, "Done").click();
  await see(page, "You need to fill all steps");
  await answer(page, "Take me there!");

  await service.control("fail", { name: "FillWorkOrderFormValue", how: "refuse", message: "Locked." });
  await radio(page, "FAIL").click();
  await see(page, "Error updating “Pressure in the green range”: Locked.");
  await page.getByText("Tap to try updating again.").click();
  await answer(page, "Try Again");
  await expect(page.getByText("Saving…")).toBeVisible();
  await expect(page.getByText("Saving…")).toBeHidden();

  await button(page, "Mark as Done").click();
  await see(page, "There is 1 inspection failure");
  await answer(page, "Yes");
  await expect(page.getByRole("textbox").first()).toHaveValue(/fire extinguishers/);
});

test("each row of a procedure is judged by its own request", async ({ page, service }) => {
  await open(page, service, PUMP);
  await button(page, "View Procedure").first().click();
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  const pressure = page.getByRole("textbox", { name: "Pressure in bar" });
  await pressure.fill("3");
  await pressure.blur();
  const remarks = page.getByRole("textbox", { name: "Remarks" });
  await remarks.focus();
  await remarks.blur();
  await remarks.fill("Dry again");
  await remarks.blur();
  await expect(page.getByText("Saving…")).toHaveCount(2);
  await service.control("release");
  await expect(page.getByText("Saving…")).toHaveCount(0);
  expect(await getSent(service, "FillWorkOrderFormValue")).toMatchObject([
    { input: { value: "3" } },
    { input: { value: "Dry again" } },
  ]);
  await page.goBack();
  await see(page, "5 Steps Completed");
});

test("what fails after the person has moved on is told, and a completion waits for the last answer", async ({
  page,
  service,
}) => {
  await open(page, service, "Weekly check of the fire extinguishers", service.people.member);
  const change = new Promise<Route>(
    (hold) =>
      void page.route(/graphql/, (route) =>
        route.request().postData()?.includes("ChangeWorkOrderStatus") ? hold(route) : route.fallback(),
      ),
  );
  await radio(page, "On Hold").click();
  await page.getByRole("tab", { name: "Comments" }).click();
  await expect(radio(page, "On Hold")).toHaveCount(0);
  await (await change).abort();
  await expect(page.getByRole("alertdialog")).toContainText("Couldn't connect");
  await answer(page, "OK");
  await page.unrouteAll();

  await page.getByRole("tab", { name: "Details" }).click();
  await button(page, /^(View|Start) Procedure/)
    .first()
    .click();
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  await radio(page, "PASS").click();
  await button(page, "Mark as Done").dblclick();
  await service.control("release");
  await expect(radio(page, "Done")).toBeChecked();
  await expect(page.getByRole("alertdialog")).toBeHidden();
  expect(await getSent(service, "ChangeWorkOrderStatus")).toHaveLength(1);
});

test("a completion waits for a file of the procedure", async ({ page, service }) => {
  await open(page, service, "Replace the V-belt of conveyor 1", service.people.member);
  await button(page, "Start Procedure").click();
  await service.control("fail", { name: "upload", how: "hang" });
  await page
    .getByText(/Add.*File/i)
    .first()
    .click();
  await pickFile(page, "belt.txt");
  await expect(async () => {
    await button(page, "Next")
      .click({ timeout: 500 })
      .catch(() => {});
    await expect(button(page, "Mark as Done")).toBeDisabled({ timeout: 200 });
  }).toPass();
  await service.control("release");
  await expect(button(page, "Mark as Done")).toBeEnabled();
});

test("time that is entered by hand survives a refusal, a failure and a lost answer", async ({
  page,
  service,
}) => {
  await open(page, service, "Order new carbon filters");
  await button(page, /^Time/).click();
  await button(page, "Next").click();
  await expect(button(page, "Done")).toBeDisabled();
  await page.getByRole("textbox", { name: "hours" }).fill("8760");
  await page.getByRole("textbox", { name: "Hourly Rate" }).fill("2284");
  await button(page, "Done").click();
  await see(page, "The total cost of this entry is too high.");
  await answer(page, "OK");
  await page.getByRole("textbox", { name: "hours" }).fill("1");
  await page.getByRole("textbox", { name: "Hourly Rate" }).fill("60");
  await service.control("fail", { name: "CreateWorkOrderTime", how: "status", status: 500 });
  await button(page, "Done").click();
  await answer(page, "OK");
  await page.route("**/graphql", async (route) => {
    if (!route.request().postData()?.includes("CreateWorkOrderTime")) return route.continue();
    await route.fetch();
    return route.abort();
  });
  await button(page, "Done").click();
  await answer(page, "OK");
  await page.unrouteAll();
  await button(page, "Done").click();
  await expect(page.getByRole("dialog")).toBeHidden();
  await expect(button(page, /^Time/)).toContainText("$60.00");
});

test("a triggered work order shows its origin, its custom fields, and all of its many time entries", async ({
  page,
  service,
}) => {
  const { title } = Object(await service.control("rareWorkOrders", { email: service.people.admin }));
  await open(page, service, title);
  await see(page, /03\/05\/2026.*10:30/);
  await button(page, "More Info").click();
  await see(page, "Meter: Forklift Hours");
  await page.goBack();

  await button(page, /^Time/).click();
  await button(page, "My Time").click();
  await see(page, "Total Cost: $150.00");
  await button(page, /40s/).first().click();
  await page.getByRole("dialog").getByRole("button", { name: "Edit" }).click();
  await radio(page, "Inspection Time").click();
  await button(page, "Next").click();
  await button(page, "Done").click();
  await expect(button(page, /40s.*Inspection Time/)).toBeVisible();

  await expect(async () => {
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 9000);
    await button(page, "Load More").click({ timeout: 500 });
  }).toPass({ timeout: 15_000 });
  await button(page, /^1h/).click();
  await button(page, "Delete").click();
  await answer(page, "Delete");
  await see(page, "Total Cost: $60.00");
  await page.goBack();
  await expect(page.getByRole("group", { name: "Total Time" })).toContainText("40m");
  await see(page, /Inspection Time .*40s/);
});

test("a cost waits for its file, is edited, and its deletion reaches the totals", async ({
  page,
  service,
}) => {
  await open(page, service, PUMP);
  await button(page, /^Other Costs/).click();
  await button(page, "My Other Costs").click();
  await button(page, "Create").click();
  await radio(page, "Travel").click();
  await button(page, "Next").click();
  const cost = page.getByRole("textbox", { name: "Cost" });
  await cost.fill("much");
  await see(page, "Enter a valid cost.");
  await cost.fill("12.5");

  await service.control("fail", { name: "upload", how: "hang" });
  await button(page, "Attach files or pictures").click();
  await pickFile(page, "receipt.txt");
  await expect(button(page, "Done")).toBeDisabled();
  await service.control("release");
  await button(page, "Done").click();
  await expect(page.getByRole("dialog")).toBeHidden();
  await see(page, "receipt.txt");

  await button(page, /^\$12\.50/).click();
  await page.getByRole("dialog").getByRole("button", { name: "Edit" }).click();
  await button(page, "Next").click();
  await cost.fill("-2");
  await button(page, "Done").click();
  await button(page, /^-\$2\.00/).click();
  await button(page, "Delete").click();
  await see(page, "“Travel additional cost of -$2.00”");
  await answer(page, "Yes");
  await expect(page.getByText("receipt.txt")).toBeHidden();
  await page.goBack();
  await expect(page.getByRole("group", { name: "Other Costs Total" })).toContainText("$42.50");
  await expect(page.getByText(/^Travel.*2\.00/)).toBeHidden();
});

test("offline, a procedure is filled, a file added and the work completed; all of it arrives", async ({
  page,
  service,
}) => {
  await page.clock.install();
  const id = await open(page, service, "Replace the V-belt of conveyor 1", service.people.member);
  await page.goBack();
  await page.getByRole("searchbox").clear();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem("root")), { timeout: 15_000 })
    .toContain("lastSync");
  await page.context().setOffline(true);
  await page.clock.fastForward(5000);
  await button(page, "Internet is not reachable. Go offline?").click();
  await button(page, /Replace the V-belt/).click();
  await see(page, "Using Offline Cache");
  await button(page, "Start Procedure").click();
  await page.getByRole("checkbox").first().click();
  await see(page, "Data will be synced when going out of offline mode");
  await page
    .getByText(/Add.*File/i)
    .first()
    .click();
  await pickFile(page, "note #1.txt");
  await see(page, "note #1.txt");
  await page.goBack();
  await see(page, "2 Steps Completed");
  await radio(page, "Done").click();
  await answer(page, "Mark as Done");
  await expect(radio(page, "Done")).toBeChecked();

  await page.goBack();
  await page.context().setOffline(false);
  await page.clock.fastForward(10_000);
  await button(page, /Tap here to go online/).click();
  const query = `{ workOrder(id: ${id}) { status form { rows { value valueAttachments { ... on FileAttachment { fileName } } } } } }`;
  await expect
    .poll(async () => JSON.stringify(await ask(service, query)))
    .toMatch(/DONE.*checked.*note1.txt/);
});

test("parts are picked and counted, and come back after a refusal", async ({ page, service }) => {
  await open(page, service, "Order new carbon filters");
  await button(page, /^Parts/).click();
  await page.getByText("Pump Seal Kit").click();
  await button(page, "Next").click();
  const quantity = page.getByRole("textbox", { name: "Enter needed quantity" });
  await quantity.fill("999");
  await see(page, "Quantity needed is more than the quantity available.");
  await quantity.fill("2");
  await service.control("fail", { name: "EditWorkOrder", how: "refuse", message: "No." });
  await button(page, "Done").click();
  await answer(page, "OK");
  await expect(quantity).toHaveValue("2");
  await button(page, "Done").click();
  await see(page, "Updated successfully!");
  await see(page, /2 units x/);
});

test("a work order is exported, and sent to its vendor", async ({ page, service }) => {
  await open(page, service, "Order new carbon filters");
  await choose(page, "Export to PDF");
  await page.getByRole("checkbox", { name: "Include Basic Information" }).click();
  await expect(page.getByRole("checkbox", { name: "Include Location Address" })).toBeHidden();
  await button(page, "Export").click();
  await expect
    .poll(() => getSent(service, "DownloadWorkOrder"))
    .toMatchObject([
      {
        input: {
          exportOptions: {
            includeBasicInformation: false,
            includedCustomFields: expect.arrayContaining(["Permit number"]),
          },
        },
      },
    ]);
  await page.goBack();

  await choose(page, "Email to Vendors");
  await expect(page.getByRole("checkbox", { name: /Northgate/ })).toBeChecked();
  await button(page, "Send").click();
  await see(page, "Sent to vendors!");
  await button(page, "Send").click();
  await see(page, "You need to select at least one");
  expect(await getSent(service, "SendWorkOrderAsEmail")).toMatchObject([
    { input: { exportOptions: { includeBasicInformation: true, comments: false } } },
  ]);
});
