import { expect, signIn, test } from "./fixture";
import { buttonWith, getInSheet, getRow, getSheet, getTop, heading, text } from "./support/find";
import {
  attachInSheet,
  goBack,
  makeTextFile,
  press,
  pressInBar,
  signInToMore,
  signInToTab,
} from "./support/screen";

test("a sheet takes the focus, closes on Back, Escape and a drag, and gives the focus back", async ({
  page,
}) => {
  await page.goto("/");
  await buttonWith(page, "Log In").click();
  const country = buttonWith(page, /\+1/);
  const sheet = page.getByRole("dialog");
  const close = [
    () => page.goBack(),
    () => page.keyboard.press("Escape"),
    async () => {
      const heading = sheet.getByRole("heading", { name: "Select country" });
      // Waits until the sheet stands still.
      await heading.hover();
      const top = await heading.boundingBox();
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

test("a click beside a sheet closes it, also where it begins with a search", async ({ page, service }) => {
  await signInToMore(page, service, /View Settings/);
  await press(page, "General Settings", /^Currency/);
  const sheet = page.getByRole("dialog");
  await expect(sheet.getByRole("searchbox")).toBeInViewport();
  await page.mouse.click(8, 8);
  await expect(sheet).toBeHidden();
});

test("a sheet waits under a screen that opens over it, and Back closes one after the other", async ({
  page,
  service,
}) => {
  await page.clock.install();
  await signIn(page, service, service.people.member);
  const sheet = page.getByRole("dialog");
  await getRow(page, "Assigned To My Teams").click();
  await sheet.getByRole("radio").first().click();
  // As a notification would open it: no finger reaches the page under a sheet.
  await page.getByLabel("Message", { exact: true }).dispatchEvent("click");
  await expect(heading(page, "New Message")).toBeVisible();
  await expect(sheet).toBeHidden();
  // The covered screen is no longer drawn by then.
  await page.clock.fastForward(2000);

  await goBack(page);
  await expect(sheet.getByRole("radio").first()).toBeChecked();
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(text(page, "Hello, Marco!")).toBeVisible();

  // The next press would leave the page, but not while a sheet is open.
  await page.goBack();
  await expect.poll(() => page.evaluate(() => history.state)).toBeNull();
  await getRow(page, "Assigned To My Teams").click();
  await expect(sheet).toBeVisible();
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(text(page, "Hello, Marco!")).toBeVisible();
});

test("a custom field keeps a value that is no date until it is cleared", async ({ page, service }) => {
  const email = service.people.admin;
  await service.control("equipment", { email, assets: 0 });
  // The value dates from when the field was a text.
  await page.route("**/graphql", async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll("2024-03-05T09:30:00.000Z", "Pump 12");
    await route.fulfill({ response, body });
  });
  await signInToTab(page, service, "Assets", email);
  await getRow(page, /^Crane/).click();
  await pressInBar(page, "Edit");
  const warning = text(getTop(page), /“Pump 12”/);

  await getRow(page, /^Last inspection/).click();
  await page.getByRole("dialog").press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();
  await expect(warning).toBeVisible();

  await getRow(page, /^Last inspection/).click();
  await page.getByRole("dialog").getByText("15", { exact: true }).click();
  await getInSheet(page, "Clear").click();
  await expect(warning).toBeHidden();
  await page.unrouteAll({ behavior: "ignoreErrors" });
});

test("a long sheet still scrolls once the tablet is turned", async ({ page, service }) => {
  await page.setViewportSize({ width: 800, height: 1280 });
  await signInToTab(page, service, "Work Orders");
  await getRow(page, /^Clean the pool filter/).click();
  await pressInBar(page, "Edit");
  await getRow(page, /^Schedule/).click();
  await page.setViewportSize({ width: 1280, height: 800 });
  await getSheet(page).getByText("Monthly").click();
  await getInSheet(page, /^Every:/).click();
  const last = page.getByRole("radio", { name: "24 months" });
  const finger = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
    finger.send("Input.dispatchTouchEvent", { type, touchPoints: y ? [{ x: 640, y }] : [] });
  await page.getByRole("radio", { name: "12 months" }).hover();
  await touch("touchStart", 700);
  for (let y = 680; y > 40; y -= 40) await touch("touchMove", y);
  await touch("touchEnd");
  await expect(last).toBeInViewport();
});

test("half a screen still shows which file a cost has", async ({ page, service }) => {
  await signInToTab(page, service, "Work Orders");
  await getRow(page, /^Order new carbon filters/).click();
  await getRow(page, /^Other Costs/).click();
  await page.getByRole("radio", { name: "Amelia Hart" }).click();
  await getInSheet(page, "Next").click();
  await page.setViewportSize({ width: 412, height: 457 });
  await attachInSheet(page, "My Files", makeTextFile("invoice.txt"));
  await expect(text(page, "invoice.txt")).toBeInViewport({ ratio: 1 });
});
