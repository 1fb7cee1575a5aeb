import { expect, getEvents, test } from "./fixture";
import { button, buttonWith, field, getAlert, tab, text } from "./support/find";
import { getEmailField } from "./support/screen";
import { findOpenWorkOrder, getPath, makeInviteLink } from "./support/service";

test("a shared work order asks its visitor to sign up", async ({ page, service }) => {
  const { id } = await findOpenWorkOrder(service);
  // As on a phone whose navigation bar lies over the foot of the app.
  const devTools = await page.context().newCDPSession(page);
  await devTools.send("Emulation.setSafeAreaInsetsOverride", { insets: { bottom: 48 } });
  await page.goto(getPath(await makeInviteLink(service, id)));
  await expect(text(page, /has assigned you the following work order in Tidewater Group/)).toBeVisible();
  await buttonWith(page, "View Work Order").click();

  const startTimer = buttonWith(page, "Start Timer");
  const { y = 0, height = 0 } = (await startTimer.boundingBox()) ?? {};
  expect(y + height).toBeLessThan((page.viewportSize()?.height ?? 0) - 48);

  const sheet = page.getByRole("dialog");
  for (const touched of [
    page.getByRole("radio", { name: "Done" }),
    tab(page, "Comments"),
    text(page, "View assignees"),
    startTimer,
    buttonWith(page, "Edit"),
  ]) {
    await touched.click();
    await expect(sheet).toContainText("sign up to the Tidewater Group team.");
    await sheet.getByRole("button", { name: "Close" }).click();
    await expect(sheet).toBeHidden();
  }
  await text(page, "More Info").click();
  await sheet.getByRole("button", { name: "Sign Up", exact: true }).click();
  await expect(text(page, "Join Tidewater Group and get your work done!")).toBeVisible();

  await buttonWith(page, "Support").click();
  await buttonWith(page, "Ignore Invite Link").click();
  await expect(buttonWith(page, "Try for Free")).toBeVisible();
  await page.reload();
  await expect(buttonWith(page, "Try for Free")).toBeVisible();
});

test("an invitation leads into its organization", async ({ page, service }) => {
  await page.goto(getPath(await makeInviteLink(service)));
  await expect(text(page, "Amelia Hart has invited you to join Tidewater Group")).toBeVisible();
  // The invitation is kept on this device until somebody has signed in.
  await page.reload();
  await buttonWith(page, "Get Started!").click();
  await page.getByPlaceholder("What is your full name?").fill("Ingrid");
  await buttonWith(page, "Next").click();
  await text(page, "Sign up using your email address instead").click();
  await getEmailField(page).fill("ingrid@lakeside.example");
  await button(page, "Sign Up").click();
  await field(page, /We just sent a code/).fill(service.code);
  await expect(tab(page, "Work Orders")).toBeVisible();
  // She has an account: she was only switched to the other organization.
  await expect.poll(() => getEvents(page, service)).toContain("Screen::screens.switchingorganization");
});

test("a link that is no longer valid says so", async ({ page }) => {
  await page.goto("/?type=WORK_ORDER_INVITE_LINK&token=x&organization_id=1&work_order_snapshot_uuid=gone");
  await expect(getAlert(page)).toContainText("This invite link is no longer valid.");
});
