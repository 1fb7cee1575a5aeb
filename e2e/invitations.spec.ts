import { expect, getEvents, type Service, signIn, test } from "./fixture";
import { button, buttonWith, field, heading, tab, text } from "./support/find";
import { askToSignIn, closeAlert, dismissFailure, getEmailField, press } from "./support/screen";
import { ask, findOpenWorkOrder, getPath, makeInviteLink } from "./support/service";

test("a shared work order asks its visitor to sign up", async ({ page, service }) => {
  const { id } = await findOpenWorkOrder(service);
  // As on a phone whose navigation bar lies over the foot of the app.
  const devTools = await page.context().newCDPSession(page);
  await devTools.send("Emulation.setSafeAreaInsetsOverride", { insets: { bottom: 48 } });
  // After a failure the screen goes on by itself.
  await service.control("fail", { name: "wosnapshot", how: "status", status: 503 });
  await page.goto(getPath(await makeInviteLink(service, id)));
  await dismissFailure(page);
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

const INGRID = "ingrid@lakeside.example";

/** With names that its sender has made up. */
async function makeFalseLink(service: Service): Promise<string> {
  const link = new URL(await makeInviteLink(service));
  link.searchParams.set("organization_name", "Lakeside Clinic");
  link.searchParams.set("creator_name", "Your boss");
  return getPath(link.href);
}

test("an invitation names its real organization, and makes nobody a member before they agree", async ({
  page,
  service,
}) => {
  await page.goto(await makeFalseLink(service));
  await expect(text(page, "Amelia Hart has invited you to join Tidewater Group")).toBeVisible();
  // The invitation is kept on this device until somebody has signed in.
  await page.reload();
  await buttonWith(page, "Get Started!").click();
  await page.getByPlaceholder("What is your full name?").fill("Ingrid");
  await buttonWith(page, "Next").click();
  await text(page, "Sign up using your email address instead").click();
  await getEmailField(page).fill(INGRID);
  await button(page, "Sign Up").click();
  await field(page, /We just sent a code/).fill(service.code);
  await expect(heading(page, /You are about to join Tidewater Group/)).toBeVisible();
  expect((await ask(service, "{ me { organizations { id } } }", {}, INGRID)).me.organizations).toHaveLength(
    1,
  );
  await press(page, "Confirm");
  await expect(tab(page, "Work Orders")).toBeVisible();
  // She has an account: she was only switched to the other organization.
  await expect.poll(() => getEvents(page, service)).toContain("Screen::screens.switchingorganization");
});

test("whoever declines an invitation after the sign-in works where they did before", async ({
  page,
  service,
}) => {
  await page.goto(await makeFalseLink(service));
  await expect(heading(page, "Join Tidewater Group")).toBeVisible();
  await askToSignIn(page, INGRID);
  await field(page, /We just sent a code/).fill(service.code);
  await expect(heading(page, /You are about to join Tidewater Group/)).toBeVisible();
  await press(page, "Cancel");
  await expect(tab(page, "Devices")).toBeVisible();
  expect((await ask(service, "{ me { organizations { id } } }", {}, INGRID)).me.organizations).toHaveLength(
    1,
  );
});

test("somebody new who chose to log in is asked too, and needs no phone number", async ({
  page,
  service,
}) => {
  await page.goto(await makeFalseLink(service));
  await expect(heading(page, "Join Tidewater Group")).toBeVisible();
  await askToSignIn(page, "ada@new.example");
  await field(page, /We just sent a code/).fill(service.code);
  await page.getByPlaceholder("What is your full name?").fill("Ada King");
  await press(page, "Next");
  await expect(heading(page, /You are about to join Tidewater Group/)).toBeVisible();
  await press(page, "Cancel");
  await expect(text(page, "Create New Organization")).toBeVisible();
});

test("a colleague's link to a work order first asks somebody of another organization to join", async ({
  page,
  service,
}) => {
  const { id, title } = await findOpenWorkOrder(service);
  await signIn(page, service, INGRID, {}, getPath(await makeInviteLink(service, id)));
  await expect(heading(page, /You are about to join Tidewater Group/)).toBeVisible();
  await press(page, "Confirm");
  await expect(text(page, title)).toBeVisible();
  await press(page, "Assign This Work Order To Me");
  await expect(tab(page, "Work Orders")).toBeVisible();
  const query = "query ($id: Int!) { workOrder(id: $id) { assignees { ... on User { email } } } }";
  await expect
    .poll(async () => (await ask(service, query, { id })).workOrder.assignees)
    .toContainEqual({ email: INGRID });
});

test("a link that is no longer valid says so, also after a failure, and leads to the sign-in", async ({
  page,
  service,
}) => {
  for (const name of ["wosnapshot", "inviteLink/validate"])
    await service.control("fail", { name, how: "status", status: 503 });
  await page.goto("/?type=WORK_ORDER_INVITE_LINK&token=x&organization_id=1&work_order_snapshot_uuid=gone");
  await dismissFailure(page);
  await closeAlert(page, "This invite link is no longer valid.");
  await askToSignIn(page, service.people.member);
  await field(page, /We just sent a code/).fill(service.code);
  await closeAlert(page, "This invite link is no longer valid.");
  await expect(tab(page, "Work Orders")).toBeVisible();
});
