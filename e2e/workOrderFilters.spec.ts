import type { Page } from "@playwright/test";
import { expect, type Service, signIn, test } from "./fixture";

const leak = "Coolant pump 3 is leaking at the shaft seal";
const lift = "Lift stops between the floors";

/** The screen on top: those below stay in the page. */
const getTop = (page: Page) => page.getByRole("main").last();
const getRow = (page: Page, name: string | RegExp) => getTop(page).getByRole("button", { name });
const getWorkOrder = (page: Page, title: string) => page.getByRole("button", { name: title });
const pressInBar = (page: Page, name: string) =>
  page.getByRole("banner").last().getByRole("button", { name, exact: true }).click();

async function openFilters(page: Page, service: Service): Promise<void> {
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: "Work Orders" }).click();
  await expect(getWorkOrder(page, lift)).toBeVisible();
  await pressInBar(page, "Filter");
}

/** Opens the row, chooses, and closes it again. */
async function choose(page: Page, row: RegExp, option: string): Promise<void> {
  await getRow(page, row).click();
  await getTop(page).getByRole("checkbox", { name: option }).click();
  await getRow(page, row).click();
}

test("filters the list once they are applied, and clears them", async ({ page, service }) => {
  await openFilters(page, service);
  await choose(page, /^Status/, "In Progress");
  await getRow(page, "Asset All").click();
  await getTop(page).getByRole("searchbox").fill("coolant pump 3");
  await getTop(page).getByRole("checkbox", { name: "Coolant Pump 3" }).click();
  await pressInBar(page, "Done");

  // The picker shows what the screen holds, though the list doesn't follow yet.
  await getRow(page, "Asset 1 Asset").click();
  await expect(getTop(page).getByRole("checkbox", { name: "Coolant Pump 3" })).toBeChecked();
  await pressInBar(page, "Back");
  await getRow(page, "Apply").click();
  await expect(getWorkOrder(page, leak)).toBeVisible();
  await expect(getWorkOrder(page, lift)).toBeHidden();

  // They outlast a restart.
  await page.reload();
  await expect(getWorkOrder(page, leak)).toBeVisible();
  await pressInBar(page, "Filter");
  await expect(getRow(page, "Status In Progress")).toBeVisible();
  await pressInBar(page, "Clear Filters");
  await expect(getRow(page, "Status Any")).toBeVisible();
  await pressInBar(page, "Back");
  await expect(getWorkOrder(page, lift)).toBeVisible();
});

test("saves filters, applies them, deletes and restores them", async ({ page, service }) => {
  await openFilters(page, service);
  await expect(getRow(page, "Save Filter")).toBeHidden();
  await choose(page, /^Priority/, "High");

  const save = async (name: string) => {
    await getRow(page, "Save Filter").click();
    const sheet = page.getByRole("dialog", { name: "Save to My Filters" });
    await sheet.getByRole("textbox").fill(name);
    // A glove touches twice.
    await sheet.getByRole("button", { name: "Done" }).evaluate(async (button: HTMLElement) => {
      button.click();
      await new Promise(requestAnimationFrame);
      button.click();
    });
  };
  await service.control("fail", {
    name: "SaveWorkOrderFilters",
    how: "refuse",
    message: "Too many filters.",
  });
  await save("Now");
  await expect(page.getByRole("alert")).toContainText("Too many filters.");

  // The new one is chosen already.
  await save("Now");
  await expect(getTop(page).getByRole("radio", { name: "Now" })).toBeChecked();
  await getRow(page, "Apply").click();
  await expect(getWorkOrder(page, lift)).toBeVisible();
  await expect(getWorkOrder(page, "Order new carbon filters")).toBeHidden();

  await pressInBar(page, "Filter");
  await expect(getRow(page, "Save Filter")).toBeHidden();
  await getRow(page, "My Filters Now").click();
  await pressInBar(page, "More");
  await page.getByRole("button", { name: "Delete Now" }).click();
  await expect(page.getByRole("status")).toContainText("was deleted");
  await expect(getRow(page, "Apply")).toBeDisabled();

  // The filters themselves stay, only their name is gone.
  await getTop(page).getByRole("radio", { name: "Now" }).click();
  await pressInBar(page, "More");
  await page.getByRole("button", { name: "Restore Now" }).click();
  await expect(page.getByRole("status")).toContainText("was restored");
  await pressInBar(page, "Back");
  await expect(getRow(page, "My Filters Select")).toBeVisible();
  await expect(getRow(page, "Priority High")).toBeVisible();
});

test("asks the service for what the device can't test, and shows no other rows in its place", async ({
  page,
  service,
}) => {
  const save = (label: string, filters: object) =>
    service.control("act", {
      email: service.people.admin,
      query:
        "mutation($input: SaveWorkOrderFiltersInput!) { saveWorkOrderFilters(input: $input) { success } }",
      variables: { input: { label, filters: JSON.stringify(filters) } },
    });
  await save("Damaged", { tagLabel: ["Damage"] });
  await save("Projects", { tagLabel: ["Project"] });
  const apply = async (label: string) => {
    await getRow(page, /^My Filters/).click();
    await getTop(page).getByRole("radio", { name: label }).click();
    await getRow(page, "Apply").click();
  };

  await openFilters(page, service);
  await apply("Damaged");
  await expect(getWorkOrder(page, leak)).toBeVisible();
  await expect(getWorkOrder(page, "Order new carbon filters")).toBeHidden();

  await pressInBar(page, "Filter");
  await service.control("fail", { name: "WorkOrderListQuery", how: "error", times: 9 });
  await apply("Projects");
  await expect(page.getByText("can't load this view")).toBeVisible();
  await service.control("release");
  await page.getByRole("button", { name: "More actions" }).click();
  await page.getByRole("button", { name: "Try reloading" }).click();
  await expect(getWorkOrder(page, "Paint the corridor")).toBeVisible();
  await expect(getWorkOrder(page, leak)).toBeHidden();
});
