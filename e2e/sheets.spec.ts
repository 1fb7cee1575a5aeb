import { expect, test } from "./fixture";

test("a sheet takes the focus, goes on back, Escape and a drag, and gives the focus back", async ({
  page,
}) => {
  await page.goto("/");
  await page.getByRole("button", { name: "Log In" }).click();
  const country = page.getByRole("button", { name: /\+1/ });
  const sheet = page.getByRole("dialog");
  const close = [
    () => page.goBack(),
    () => page.keyboard.press("Escape"),
    async () => {
      const top = await sheet.getByRole("heading", { name: "Select country" }).boundingBox();
      if (!top) throw new Error("The sheet has no heading");
      await page.mouse.move(top.x, top.y - 20);
      await page.mouse.down();
      await page.mouse.move(top.x, top.y + 500, { steps: 5 });
      await page.mouse.up();
    },
  ];
  for (const leave of close) {
    await country.click();
    await expect(sheet.getByText("Afghanistan")).toBeInViewport();
    for (let press = 0; press < 3; press += 1) await page.keyboard.press("Tab");
    await expect(sheet.locator(":focus")).toHaveCount(1);

    await leave();
    await expect(sheet).toBeHidden();
    await expect(country).toBeFocused();
  }
});
