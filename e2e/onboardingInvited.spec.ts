/*
 * Drives the app as people who arrive by an organization's link or a work order's link, or who
 * were invited to complete a profile. The tests set up accounts, links and failures through the
 * service, act on the page, and then judge by the screen, by localStorage or by the inputs that
 * the service received. A failure has to be armed before the step that sends its request. Restarts
 * are played by a reload or by opening the bare root address; the latter drops the link's
 * parameters, so an invitation that is still offered there was kept outside the page's memory and
 * address.
 */
import type { Page } from "@playwright/test";
import { expect, getSession, openWith, type Service, signIn, test } from "./fixture";
import { button, field, getAlert, getTop, heading, radio, tab, text } from "./support/find";
import {
  addPicture,
  expectTabs,
  makeNewcomer,
  NEWCOMER,
  signUp,
  spareTheTours,
} from "./support/onboardingSteps";
import { closeAlert, dismissFailure, getEmailField, goBack, see } from "./support/screen";
import {
  ask,
  getInputs,
  getPath,
  hideOthersWork,
  makeInviteLink,
  makeWorkOrder,
  refuse,
  setStatus,
} from "./support/service";

const makeOrganizationPath = async (service: Service) => getPath(await makeInviteLink(service));

/**
 * The work order's id stays inside this chain. A test that needs the id later makes the work order
 * and its link itself.
 */
const makeWorkOrderPath = async (service: Service) =>
  getPath(await makeInviteLink(service, await makeWorkOrder(service, "Fix the lift")));

test("somebody without an organization joins by a link, after a lost connection and a restart", async ({
  page,
  service,
}) => {
  // With times at 1 only the first validation is cut off, so the tap on Try again gets through.
  // The route must be set before the link is opened, as opening it already asks for the
  // validation.
  await page.route("**/inviteLink/validate", (route) => route.abort(), { times: 1 });
  const authToken = await makeNewcomer(service);
  await spareTheTours(service);
  await openWith(page, { authToken }, await makeOrganizationPath(service));
  await expect(heading(page, /You are about to join Tidewater/)).toBeVisible();
  await expect(text(page, "Couldn't connect.")).toBeVisible();
  // As long as the link couldn't be validated, nobody may confirm it.
  await expect(button(page, "Confirm")).toBeDisabled();
  await button(page, /Try again/i).click();

  await refuse(service, "JoinOrgViaInviteLink");
  await button(page, "Confirm").click();
  await closeAlert(page);
  // The refused join must not use up the invitation: the bare address carries no token, yet
  // Confirm has to be offered again.
  await page.goto("/");
  await button(page, "Confirm").click();
  await expectTabs(page);
  // Once the join has succeeded, the stored link must be gone, or a later start could offer the
  // same join again. The reload below checks that from the outside.
  expect(await page.evaluate(() => localStorage.getItem("inviteLinkData"))).toBeNull();
  await expect(tab(page, /^Messages/)).toBeVisible();
  await page.reload();
  await expectTabs(page);
});

test("a stranger joins by a link, with a restart before the sign-up and one after it", async ({
  page,
  service,
}) => {
  await page.goto(await makeOrganizationPath(service));
  // The heading shows that the app has taken in the link. Leaving before that would test a start
  // without an invitation.
  await heading(page, "Join Tidewater Group").waitFor();
  await page.goto("/");
  await button(page, "Get Started!").click();
  await signUp(page, service);
  await heading(page, "Add your profile picture").waitFor();
  await page.reload();
  await expectTabs(page);
  // The tabs alone don't tell which organization was joined, so the stored user is looked at as
  // well.
  expect(await page.evaluate(() => localStorage.getItem("authUser"))).toContain("Tidewater Group");
  expect(await page.evaluate(() => localStorage.getItem("inviteLinkData"))).toBeNull();
});

test("a link that has expired can only be cancelled", async ({ page, service }) => {
  // This address is written by hand, and nothing in the test creates its token, so the validation
  // turns it down.
  const link = "/?type=ORGANIZATION_INVITE_LINK&token=old&organization_name=Gone";
  await signIn(page, service, service.people.member, {}, link);
  await expect(text(page, "This invite link is no longer valid.")).toBeVisible();
  await expect(button(page, "Confirm")).toBeDisabled();
  await button(page, "Cancel").click();
  await expectTabs(page);
});

test("a stranger whose link has expired is told, and founds no organization by mistake", async ({
  page,
  service,
}) => {
  await page.goto("/?type=ORGANIZATION_INVITE_LINK&token=old&organization_name=Gone");
  await button(page, "Get Started!").click();
  await signUp(page, service);
  await expect(text(page, "This invite link is no longer valid.")).toBeVisible();
  await button(page, "Cancel").click();
  // Cancelling leads a stranger to the choice between organizations, still without one. The member
  // in the test above has an organization and gets the tabs instead.
  await expect(button(page, "Join an Existing Organization")).toBeVisible();
});

test("a shared work order waits through a failure, and is then taken beside a colleague", async ({
  page,
  service,
}) => {
  const workOrderId = await makeWorkOrder(service, "Fix the lift");
  const link = getPath(await makeInviteLink(service, workOrderId));
  const { token, user } = await getSession(service, service.people.admin);
  // The failure is armed before the page opens, so the title can't appear until Try again has
  // asked once more.
  await service.control("fail", { name: "OnboardingWorkOrderQuery", how: "error" });
  await openWith(page, { authToken: token.key }, link);
  await button(page, /Try again/i).click();
  await expect(text(page, "Fix the lift")).toBeVisible();

  await refuse(service, "EditWorkOrder");
  await button(page, "Assign This Work Order To Me").click();
  await closeAlert(page);
  // A refused assignment must not end the onboarding, so no skip may have been sent by now.
  expect(await getInputs(service, "SkipOnboarding")).toEqual([]);
  // The colleague is assigned behind the page's back. Whatever the page loaded earlier lacks this
  // assignee, and an edit built on it would throw the colleague out again.
  const { me: colleague } = await ask(service, "{ me { id } }", {}, service.people.member);
  const input = `{ workOrderId: ${workOrderId}, workOrder: { assigneeIds: [${colleague.id}] } }`;
  await ask(service, `mutation { editWorkOrder(input: ${input}) { success } }`);
  // The tap reads the work order anew before it edits. This failure stops it at the reading, so no
  // edit leaves with an outdated list of assignees.
  await service.control("fail", { name: "OnboardingWorkOrderQuery", how: "error" });
  await button(page, "Assign This Work Order To Me").click();
  await dismissFailure(page);
  // On a dead line, whoever has taken it must still get back to their work.
  await service.control("fail", { name: "EditWorkOrder", how: "hang" });
  await button(page, "Assign This Work Order To Me").click();
  // Two edits are expected: the refused one and the one that hangs now. Waiting for the second
  // makes sure that Skip is tapped while a request is really open.
  await expect.poll(() => getInputs(service, "EditWorkOrder")).toHaveLength(2);
  await button(page, "Skip").click();
  await expectTabs(page);
  // Index 1 is the hanging edit. It must hold both ids in this order, which shows that the person
  // was added to the fresh list instead of replacing it.
  expect((await getInputs(service, "EditWorkOrder"))[1]).toMatchObject({
    workOrder: { assigneeIds: [colleague.id, user.id] },
  });
});

test("a stranger signs up through a work order's link, after a restart, and takes it", async ({
  page,
  service,
}) => {
  await page.goto(await makeWorkOrderPath(service));
  await button(page, "View Work Order").click();
  await button(page, "Start Timer").click();
  await page.getByRole("dialog").getByRole("button", { name: "Sign Up" }).click();
  // The question for the name shows that the sign-up has begun, so the restart falls in its midst
  // and not before it.
  await page.getByPlaceholder("What is your full name?").waitFor();
  await page.goto("/");
  await button(page, "Get Started!").click();
  await signUp(page, service);

  await heading(page, "Add your profile picture").waitFor();
  await button(page, "Next").click();
  await expect(heading(page, /Everything is set!/)).toBeVisible();
  // Taking the work order is still ahead, so the progress must stop short of 100%.
  await expect(page.getByRole("progressbar", { name: "90%" })).toBeVisible();
  await button(page, "Assign This Work Order To Me").click();
  await expectTabs(page);
  expect(await getInputs(service, "EditWorkOrder")).toHaveLength(1);
});

/**
 * Signs the member in by email and code while the service gives the profile's flow as the first
 * step. That step is set before the page opens, so the sign-in already meets it. The function
 * returns as soon as the code is filled in, so callers have to wait for the screen they need.
 */
async function signInToActivate(page: Page, service: Service): Promise<void> {
  await service.control("onboarding", { firstStep: "INVITED_USER_ACTIVATE_PROFILE_FLOW" });
  await page.goto("/");
  await button(page, "Log In").click();
  await button(page, /email/i).click();
  await page.getByPlaceholder(/email/i).fill(service.people.member);
  await page.getByPlaceholder(/email/i).press("Enter");
  await field(page, /We just sent a code/).fill(service.code);
}

test("a restart amid the profile's steps leads into the organization", async ({ page, service }) => {
  await signInToActivate(page, service);
  await button(page, "Skip").click();
  await heading(page, "Add your profile picture").waitFor();
  await page.reload();
  // After the reload the remaining steps aren't taken up again; the person goes straight to the
  // tabs.
  await expectTabs(page);
});

test("the profile's steps can be skipped while the service fails", async ({ page, service }) => {
  // A count of 99 outlasts the retries in this test, so both taps on Skip have to work without the
  // person's data.
  await service.control("fail", { name: "AuthUserProviderQuery", how: "error", times: 99 });
  await signInToActivate(page, service);
  await button(page, "Try reloading").waitFor();
  await button(page, "Skip").click();
  // Back shows that the first step has been left. Without this wait, the second Skip could still
  // hit the first step's button.
  await button(page, "Back").waitFor();
  // In the browser the bar is there before the code of its screen.
  await button(getTop(page), "Try reloading").waitFor();
  await button(page, "Skip").click();
  await expectTabs(page);
});

test("an invited person completes their profile", async ({ page, service }) => {
  await signInToActivate(page, service);
  const email = getEmailField(page);
  await email.fill("nobody");
  await button(page, "Next").click();
  await expect(text(page, /valid/)).toBeVisible();
  // This address is well formed, so it passes the check that stopped "nobody" and is turned down
  // because another account holds it. Both complaints belong in the form, hence no alert.
  await email.fill(service.people.admin);
  await button(page, "Next").click();
  await expect(text(page, /taken/)).toBeVisible();
  await expect(getAlert(page)).toBeHidden();
  await email.fill("new@tidewater.example");
  await button(page, "Next").click();

  await heading(page, "Add your profile picture").waitFor();
  // The listener is set up before the picture is chosen, as a quick upload could otherwise be
  // answered unseen. Awaiting it keeps Next from overtaking the upload.
  const upload = page.waitForResponse((response) => response.request().method() === "PUT");
  await addPicture(page, "Tap to change");
  await upload;
  await refuse(service, "EditUser");
  await button(page, "Next").click();
  await closeAlert(page);
  await button(page, "Next").click();
  await expectTabs(page);
});

test("somebody who has an organization already is switched to the one they join", async ({
  page,
  service,
}) => {
  const authToken = await makeNewcomer(service);
  const query = `mutation { createOrganization(input: { organization: { name: "Harbour Hotel" } }) { organization { id } } }`;
  // The newcomer founds an organization before the link is opened, so that joining has something
  // to switch away from.
  await ask(service, query, {}, NEWCOMER);
  await openWith(page, { authToken }, await makeOrganizationPath(service));
  await button(page, "Confirm").click();
  await expectTabs(page);
  // The stored user may change a moment after the tabs appear, hence the poll. The pattern allows
  // no further opening brace before the name, so {"id":3,"name":"Tidewater Group"} matches, while
  // the same name inside a later object doesn't.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem("authUser")))
    .toMatch(/"organization":\{[^{]*"Tidewater Group"/);
});

test("whoever opens a shared work order that is done by now, or not theirs to take, learns that", async ({
  page,
  service,
}) => {
  const workOrderId = await makeWorkOrder(service, "Fix the lift");
  const link = getPath(await makeInviteLink(service, workOrderId));
  await setStatus(service, workOrderId, "DONE");
  await signIn(page, service, service.people.member, {}, link);
  // A finished work order opens as itself, with its status, and isn't offered for taking.
  await expect(radio(page, "Done")).toBeChecked();

  await refuse(service, "SkipOnboarding");
  await hideOthersWork(service, service.people.member);
  // The same link is opened again, now by somebody who can't see the work order and whose skip is
  // refused. The alert comes first and has to be closed before the screen beneath is looked at.
  await page.goto(link);
  await closeAlert(page, "Oops!");
  await see(page, /can’t be found/);
  await goBack(page);
  await expectTabs(page);
  // Refused skips are received too. Two in all shows that the refusal didn't set off a row of
  // repeats.
  expect(await getInputs(service, "SkipOnboarding")).toHaveLength(2);
});
