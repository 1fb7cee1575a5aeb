import type { Locator, Page } from "@playwright/test";
import { expect, getSession, openWith, type Service, signIn, test } from "./fixture";

const button = (scope: Page | Locator, name: string | RegExp) =>
  scope.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("group", { name, exact: true });
const text = (page: Page, shown: string | RegExp) => page.getByText(shown).filter({ visible: true });
const names = (page: Page) => page.getByPlaceholder("Enter Field Name");

async function openLibrary(page: Page, service: Service) {
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: /More/ }).click();
  await button(page, "Procedures").click();
}

async function openTemplate(page: Page, service: Service, title: string) {
  await openLibrary(page, service);
  await text(page, title).click();
  await expect(page.getByRole("heading", { name: `“${title}”` })).toBeVisible();
}

async function choose(page: Page, option: string) {
  await button(page, "More").click();
  await button(page, option).click();
}

/** The template's rows as the service has them. */
async function getLabels(service: Service, title: string) {
  const query = `{ me { organization { procedureTemplates(filters: { title: "${title}" }, pagination: { limit: 5 }) { data { rows { label choices { label } } } } } } }`;
  const answer = JSON.stringify(await service.control("act", { email: service.people.admin, query }));
  return [...answer.matchAll(/"label":"(.*?)"/g)].map(([, label]) => label);
}

async function drag(page: Page, label: string, distance: number) {
  const row = button(page, label);
  const box = await row.boundingBox();
  if (!box) throw new Error(`"${label}" isn't in sight.`);
  await page.mouse.move(box.x + 40, box.y + 28);
  await page.mouse.down();
  await expect(row.locator("> div")).not.toHaveCSS("transform", "none");
  await page.mouse.move(box.x + 40, box.y + 28 + distance, { steps: 12 });
  await page.mouse.up();
}

test("a template is composed, survives as a draft and a refusal, and is created", async ({
  page,
  service,
}) => {
  await openLibrary(page, service);
  await button(page, "Create").click();
  await page.getByPlaceholder("Enter Procedure Name").fill("Roof Walk");
  await button(page, "Save Field").click();
  await button(page, "Create").click();
  await expect(text(page, "At least one field is required.")).toBeVisible();
  await button(page, "OK").click();

  await button(page, /Add Heading/).click();
  await page.keyboard.type("Outside");
  await button(page, /Add Field/).click();
  await page.keyboard.type("Gutters");
  await button(page, "Checkbox").click();
  await page.getByRole("radio", { name: "Multiple Choice" }).click();
  // No moment in which "Add Field" is in reach and would hand on the kind from before.
  await page.waitForFunction(() => !document.querySelector("dialog[open]"));
  expect(await button(page, "Checkbox").count()).toBe(0);
  await page.getByPlaceholder("Option 1").fill("Clear");
  await page.keyboard.press("Enter");
  await expect(page.getByPlaceholder("Option 2")).toBeFocused();
  await page.keyboard.type("Blocked");
  await button(page, "Reorder Options").click();
  await drag(page, "Clear", 60);
  await button(page, "Done Reordering").click();
  await expect(page.getByPlaceholder("Option 1")).toHaveValue("Blocked");

  await button(page, /Cancel|Back/).click();
  await button(page, "Create").click();
  await button(page, "Continue Draft").click();
  await service.control("fail", { name: "CreateFormTemplate", how: "refuse", message: "Not today." });
  await button(page, "Create").click();
  await expect(text(page, "Not today.")).toBeVisible();
  await button(page, "OK").click();
  await button(page, "Create").click();
  await expect(page.getByRole("radio", { name: "Blocked" })).toBeVisible();
  expect(await getLabels(service, "Roof Walk")).toEqual(["Outside", "Gutters", "Blocked", "Clear"]);
  await button(page, /Back/).click();
  await expect(text(page, "Roof Walk")).toBeVisible();
});

test("a stored template is saved field by field, and a new field only once", async ({ page, service }) => {
  const title = "Conveyor Belt Replacement";
  await openTemplate(page, service, title);
  await button(page, "Edit").click();
  await service.control("fail", {
    name: "UpsertFormTemplateRow",
    how: "refuse",
    message: "Locked by audit.",
  });
  await names(page).first().fill("Power is locked off");
  await button(page, "Save").click();
  await expect(text(page, "Error: Locked by audit.")).toBeVisible();
  await button(page, "Done").click();
  await expect(page.getByRole("alertdialog")).toContainText("Locked by audit.");
  await button(page, "OK").click();
  await names(page).first().click();
  await button(page, "Save Field").click();
  await expect(text(page, "Field saved!")).toBeVisible();

  await service.control("fail", { name: "UpsertFormTemplateRow", how: "hang" });
  await button(page, /Add Field/).click();
  await page.keyboard.type("Guard");
  await button(page, "Save").click();
  await names(page).last().fill("Guard is back");
  await button(page, "Save").click();
  await service.control("release");
  await expect
    .poll(async () => (await getLabels(service, title)).filter((label) => label?.startsWith("Guard")))
    .toEqual(["Guard is back"]);

  await button(page, "Reorder").click();
  await drag(page, "Power is locked off", 115);
  await expect.poll(async () => (await getLabels(service, title)).indexOf("Power is locked off")).toBe(2);
  await service.control("fail", { name: "UpsertFormTemplateRow", how: "refuse", message: "It stays." });
  await drag(page, "Delivery note", -115);
  await expect(text(page, "It stays.")).toBeVisible();
  await button(page, "Done Reordering").click();

  await button(page, /Add Heading/).click();
  await button(page, "Remove").click({ delay: 100 });
  await button(page.getByRole("alertdialog"), "Remove").click();
  await names(page).first().click();
  await button(page, "Remove").click();
  await button(page.getByRole("alertdialog"), "Remove").click();
  await expect(text(page, "Field removed!")).toBeVisible();
  await button(page, "Done").click();
  await expect(page.getByRole("checkbox", { name: "Power is locked off" })).toBeVisible();
  await expect(field(page, "Cost of the belt")).toBeHidden();
});

test("fields are tried out; a signature is drawn, uploaded and shown", async ({ page, service }) => {
  await openTemplate(page, service, "Room Turnover");
  await page.getByRole("checkbox", { name: "Soap" }).click();
  await expect(page.getByRole("checkbox", { name: "Soap" })).toBeChecked();
  await page.getByRole("radio", { name: "No", exact: true }).click();
  await button(page, /Add note/).click();
  await page.keyboard.type("Rattles");
  await expect(page.getByRole("radio", { name: "No", exact: true })).toBeChecked();

  await button(page, "Tap here to sign").click();
  await expect(button(page, "Save")).toBeDisabled();
  await page.getByRole("img", { name: "Signature Block" }).hover();
  await page.mouse.down();
  await page.mouse.move(120, 200, { steps: 5 });
  await page.mouse.move(280, 150, { steps: 5 });
  await page.mouse.up();
  await button(page, "Save").click();
  const picture = button(page, /^signature-app-\d+\.png$/).locator("img");
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth > image.naturalHeight))
    .toBe(true);
  await button(page, /^Remove signature/).click();
  await button(page, "Remove").click();
  await expect(button(page, "Tap here to sign")).toBeVisible();
});

test("a template is pushed to open work orders, copied, deleted and restored", async ({ page, service }) => {
  await openTemplate(page, service, "Yearly Boiler Service");
  await service.control("fail", { name: "UpdateOpenWorkOrderTemplate", how: "refuse", message: "Too many." });
  await choose(page, "Update in Open Work Orders");
  await expect(text(page, "Too many.")).toBeVisible();
  await choose(page, "Update in Open Work Orders");
  await expect(text(page, "Updated 0 Work Orders")).toBeVisible();

  await choose(page, "Delete");
  await button(page, "Yes").click();
  await expect(text(page, "This Procedure Template was deleted.")).toBeVisible();
  await choose(page, "See Procedure Details");
  await expect(text(page, "6 steps")).toBeVisible();
  await button(page, /Back/).click();
  await choose(page, "Restore");
  await button(page, "Yes").click();
  await expect(text(page, "This Procedure Template was deleted.")).toBeHidden();

  await choose(page, "Copy to New Template");
  await button(page, "Copy Template").click();
  await expect(page.getByRole("heading", { name: /Copy/ })).toBeVisible();
  await button(page, /Back/).click();
  await expect(text(page, "Yearly Boiler Service")).toHaveCount(2);
});

test("a procedure of the public library is imported; a failure leads home and comes back at the next start", async ({
  page,
  service,
}) => {
  const { token } = await getSession(service, service.people.admin);
  await service.control("fail", { name: "ImportProcedureFromGpl", how: "status", status: 500 });
  await openWith(page, { authToken: token.key, gplProcedureUid: '"forklift"' });

  async function confirm() {
    await page.getByRole("radio", { name: /Tidewater/ }).click();
    await button(page, "Confirm").click();
  }
  await page.getByRole("tab", { name: /Work Orders/ }).click();
  await confirm();
  await button(page, "OK").click();
  await page.getByRole("tab", { name: /Work Orders/ }).click();
  await expect(text(page, "TO DO")).toBeVisible();

  await page.reload();
  await confirm();
  await button(page, "Take me to the Procedure").click();
  await expect(field(page, "Brakes")).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem("gplProcedureUid"))).toBeNull();
});

test("a work order gets a procedure of its own, which is then edited live and saved as a template", async ({
  page,
  service,
}) => {
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: /Work Orders/ }).click();
  await button(page, "Create").click();
  await button(page, /^Create Work Order/).click();
  await page.getByRole("textbox").first().fill("Walk the roof");
  await button(page, "Add Procedure").click();
  await button(page, "Create New Procedure").click();
  await button(page, "Done").click();
  await expect(text(page, "All fields must have a name.")).toBeVisible();
  await button(page, "OK").click();
  await names(page).fill("Hatch is shut");
  await button(page, "Save Field").click();
  await button(page, "Done").click();
  await button(page, "No").click();
  await expect(text(page, "1 step")).toBeVisible();
  await button(page, "Create").click();

  await button(page, "Edit").click();
  await button(page, /^Steps/).click();
  await names(page).fill("Hatch is locked");
  await button(page, "Save").click();
  await expect(text(page, "Field saved!")).toBeVisible();
  await expect(text(page, "Field saved!")).toBeHidden();
  await choose(page, "Save as a Template");
  await expect(page.getByRole("checkbox", { name: "Hatch is locked" })).toBeVisible();
});

test("a finger drags a field to the edge, where the list scrolls on", async ({ page, service }) => {
  const rows = Array.from({ length: 25 }, (_none, index) => `{ type: CHECK, label: "Door ${index + 1}" }`);
  const query = `mutation { createFormTemplate(input: { organizationId: 1, form: { title: "Doors", rows: [${rows}] } }) { success } }`;
  await service.control("act", { email: service.people.admin, query });
  await openTemplate(page, service, "Doors");
  await button(page, "Edit").click();
  await button(page, "Reorder").click();

  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints: y ? [{ x: 44, y }] : [] });
  const top = ((await button(page, "Door 1").boundingBox())?.y ?? 0) + 28;
  const edge = (page.viewportSize()?.height ?? 0) - 2;
  await touch("touchStart", top);
  await expect(button(page, "Door 1").locator("> div")).not.toHaveCSS("transform", "none");
  for (const share of [0.05, 0.2, 0.5, 0.9, 1]) await touch("touchMove", top + share * (edge - top));
  await expect(button(page, "Door 25")).toBeInViewport();
  await touch("touchEnd");
  await expect.poll(async () => (await getLabels(service, "Doors")).indexOf("Door 1")).toBeGreaterThan(20);
});
