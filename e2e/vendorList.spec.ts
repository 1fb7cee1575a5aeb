import { expect, signIn, test } from "./fixture";

test("the vendors are searched on the device, and a miss offers to create one", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("Vendors", { exact: true }).click();
  await expect(page.getByText("Harbour Waste")).toBeVisible();

  await page.getByRole("searchbox").fill("WAVE");
  await expect(page.getByText("Vendors containing “wave”")).toBeVisible();
  await expect(page.getByText("BlueWave Pools")).toBeVisible();
  await expect(page.getByText("Harbour Waste")).toBeHidden();

  await page.getByRole("searchbox").fill("nobody");
  await expect(page.getByRole("button", { name: "New Vendor" })).toBeVisible();
});
