import { expect, test } from "./fixture";
import { button, field, getAlert, getInBar, getInSheet, getRow, getTop, tab } from "./support/find";
import { goBack, signInToTab } from "./support/screen";

test("the keyboard keeps its place", async ({ page, service }) => {
  await signInToTab(page, service, /Work Orders/);
  await getRow(page, /Order new carbon filters/).press("Enter");

  await test.step("when an alert is answered that a menu has opened", async () => {
    await getInBar(page, "More").press("Enter");
    await getInSheet(page, "Delete").press("Enter");
    await button(getAlert(page), "No").press("Enter");
    await expect(getInBar(page, "More")).toBeFocused();
  });

  await test.step("on a tab that leads to another view with the same tabs", async () => {
    await tab(getTop(page), /Comments/i).press("Enter");
    await expect(tab(getTop(page), /Comments/i)).toBeFocused();
  });

  await test.step("on a button that has done its work", async () => {
    await field(page, "Write a comment").fill("They have arrived.");
    await button(page, "Send").press("Enter");
    await expect(button(page, "Send")).toBeDisabled();
    await expect(button(page, "Send")).toBeFocused();
  });

  await test.step("on the row that opened a screen", async () => {
    await goBack(page);
    await expect(getRow(page, /Order new carbon filters/)).toBeFocused();
  });

  await test.step("on a setting while it is saved", async () => {
    await tab(page, /More/).press("Enter");
    await getRow(page, /View Settings/).press("Enter");
    await getRow(page, "Advanced Features").press("Enter");
    const setting = getTop(page).getByRole("switch", { name: "Meters" });
    await setting.press(" ");
    await expect(setting).not.toBeChecked();
    await expect(setting).toBeFocused();
  });
});
