/*
 * Checks the vendor search through the page: a query typed in another case narrows the list to the
 * vendor whose name contains it, and one that matches nothing brings up the button for creating a
 * vendor.
 */
import { expect, test } from "./fixture";
import { buttonWith, text } from "./support/find";
import { signInToTab } from "./support/screen";

test("the vendors are searched on the device, and a miss offers to create one", async ({ page, service }) => {
  await signInToTab(page, service, "More");
  await text(page, "Vendors", { exact: true }).click();
  await expect(text(page, "Harbour Waste")).toBeVisible();

  await page.getByRole("searchbox").fill("WAVE");
  await expect(text(page, "Vendors containing “wave”")).toBeVisible();
  await expect(text(page, "BlueWave Pools")).toBeVisible();
  await expect(text(page, "Harbour Waste")).toBeHidden();

  await page.getByRole("searchbox").fill("nobody");
  await expect(buttonWith(page, "New Vendor")).toBeVisible();
});
