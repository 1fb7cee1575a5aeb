import { expect, test } from "./fixture";
import { button, field, getAlert, getInBar, getInSheet, getRow, getTop, tab } from "./support/find";
import { goBack, signInToTab } from "./support/screen";

// A device that is only touched gives up the focus with its keyboard.
test.use({ hasTouch: false });

test("the keyboard keeps its place", async ({ page, service }) => {
  await signInToTab(page, service, /Work Orders/);

  await test.step("in a text that Enter ends", async () => {
    const search = page.getByRole("searchbox").last();
    await search.fill("carbon");
    const leaving = await search.evaluateHandle((input) => ({
      left: new Promise((resolve) => input.addEventListener("blur", () => resolve(true))),
    }));
    await search.press("Enter");
    await leaving.evaluate(({ left }) => left);
    await expect(search).toBeFocused();
  });

  await getRow(page, /Order new carbon filters/).press("Enter");

  await test.step("when an alert is answered that a menu has opened", async () => {
    await getInBar(page, "More").press("Enter");
    await getInSheet(page, "Delete").press("Enter");
    // It has the focus itself, so that this is what a screen reader says.
    await expect(getAlert(page)).toHaveAccessibleName(/want to delete/);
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
    await expect(tab(page, /More/)).toBeFocused();
    await getRow(page, /View Settings/).press("Enter");
    await getRow(page, "Advanced Features").press("Enter");
    const setting = getTop(page).getByRole("switch", { name: "Meters" });
    await setting.press(" ");
    await expect(setting).not.toBeChecked();
    await expect(setting).toBeFocused();
  });
});

test("screen readers hear which screen has opened, and how much a search leaves", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, /Work Orders/, service.people.member);
  const heard = page.evaluateHandle(() => {
    const names: (string | null)[] = [];
    addEventListener("focusin", ({ target }) => {
      if (target instanceof Element) names.push(target.ariaLabel);
    });
    return names;
  });
  const expectToHear = (name: string) =>
    expect.poll(async () => (await heard).evaluate((names) => names.at(-1))).toBe(name);

  // The title is loaded with the work order.
  await getRow(page, /^Coolant pump 3/).press("Enter");
  await expectToHear("#13");
  // This screen has none.
  await getRow(page, /View Procedure/)
    .first()
    .press("Enter");
  await expectToHear("“Monthly Pump Inspection”");
  await expect(page).toHaveTitle(/^“Monthly Pump Inspection”/);
  await goBack(page);
  // Nor has a form for edits, whose first heading is that of a field.
  await getInBar(page, "Edit").press("Enter");
  await expectToHear("Edit");
  await goBack(page);
  await goBack(page);

  await page.getByRole("searchbox").last().fill("pump");
  await expect(getTop(page).getByRole("status").filter({ hasText: "Results: 1" })).toBeAttached();
});
