/*
 * Takes newcomers from the first screen into an organization, by founding one or by being invited,
 * and follows the ways that `createOrganization` can be told to take: one work order, several, the
 * demo or inviting. Apart from the last test, which signs in as an admin, they start with
 * `signUpAndRestart` or `openAsNewcomer`. Many put a failure in the way: `refuse` rejects a
 * request, while a "hang" holds its answer until it is released. Such a failure must be set before
 * the click that sends the request. What the page shows is then often checked against what the
 * service received, through `getInputs`, or now holds, through `ask`.
 */
import { expect, signIn, test } from "./fixture";
import { button, checkbox, getAlert, getInBar, getSheet, getTop, heading, tab, text } from "./support/find";
import {
  addPicture,
  createOrganization,
  expectTabs,
  NEWCOMER,
  openAsNewcomer,
  passAnimation,
  signUpAndRestart,
  spareTheTours,
  takeSharedLink,
} from "./support/onboardingSteps";
import { answer, closeAlert, openTab, PICTURE, pickFile } from "./support/screen";
import { ask, getInputs, holdAnswer, loseTrack, refuse, releaseAnswer } from "./support/service";

test("from the first screen to a shared first work order, with a restart on the way", async ({
  page,
  service,
}) => {
  await signUpAndRestart(page, service);
  await test.step("the organization is named", async () => {
    await button(page, "Create New Organization").click();
    await button(page, "Next").click();
    await expect(text(page, "Organization name is required.")).toBeVisible();
    await page.getByRole("textbox").fill("Harbour Hotel");
    // The first attempt fails with a message, and the second click must succeed with the name that
    // is still in the field.
    await service.control("fail", { name: "CreateOrganization", how: "error", message: "Not today." });
    await button(page, "Next").click();
    await expect(text(page, /Not today|Oops/)).toBeVisible();
    await button(page, "Next").click();
  });

  await test.step("it gets a logo and an industry", async () => {
    // The wait starts before the picture is chosen, because a quick upload could otherwise be
    // answered before anyone listens for it.
    const upload = page.waitForResponse((response) => response.request().method() === "PUT");
    await addPicture(page, "Tap to change");
    await upload;
    await button(page, "Next").click();
    await page.getByRole("radio", { name: "Hospitality" }).click();
    // The industry is being saved when the person goes back to the logo. The late answer must not
    // carry them forward again, which the click on Skip at the logo step then relies on.
    await service.control("fail", { name: "EditOrganization", how: "hang" });
    await button(page, "Next").click();
    await button(page, "Back").click();
    await heading(page, "Add Harbour Hotel’s logo").waitFor();
    await releaseAnswer(page, service, "EditOrganization");
    await button(page, "Skip").click();
    // The industry isn't chosen again, so it must have been remembered. This click sends it a
    // second time, which is why it appears twice in the requests compared at the end.
    await button(page, "Next").click();
    await passAnimation(page, page.getByRole("progressbar", { name: "Loading…" }).getByText("Teams"));
    await heading(page, "Let’s hit the ground running!").waitFor();
  });

  await test.step("the work order is made", async () => {
    await button(page, "Create your first Work Order").click();
    await expect(text(page, "e.g. Replace door battery, Pool chemical check, Room inspection")).toBeVisible();
    await page.getByRole("textbox").fill("Fix the lift");
    // After the refusal the title is not typed again: Enter has to send what the field still
    // holds, and does the same as Next.
    await refuse(service, "CreateWorkOrder");
    await button(page, "Next").click();
    await closeAlert(page);
    await page.getByRole("textbox").press("Enter");
  });

  await test.step("it is renamed and gets pictures", async () => {
    await heading(page, "Want to add some images to “Fix the lift”?").waitFor();
    // The work order exists by now. Going back and changing its title must edit it rather than
    // make a second one, as the first EditWorkOrder request below confirms.
    await button(page, "Back").click();
    await page.getByRole("textbox").fill("Fix the lifts");
    await button(page, "Next").click();
    await heading(page, "Want to add some images to “Fix the lifts”?").waitFor();
    await button(page, "Add or take pictures").click();
    await pickFile(page, "My Photos", [PICTURE, PICTURE]);
    await button(page, "Done").waitFor();
    // Going back with pictures chosen brings up a question, which has to be answered before the
    // page can be used again.
    await page.goBack();
    await answer(page, "Yes");
    await button(page, "Done").click();
    await button(page, /^Remove/)
      .first()
      .waitFor();
    await service.control("fail", { name: "EditWorkOrder", how: "hang" });
    await button(page, "Next").click();
    // Skipping while it is saved would open the next step twice.
    await button(page, "Skip").click();
    await expect(button(page, "Next")).toBeDisabled();
    await service.control("release");
  });

  await test.step("it is shared", async () => {
    await button(page, "Share Work Order Link").click();
    const link = await takeSharedLink(page);
    // Sharing again must hand out the link that was already made, not a new one.
    await button(page, "Share Work Order Link").click();
    expect(await takeSharedLink(page)).toBe(link);
    await button(page, "I’m done sharing").click();
    await passAnimation(page, heading(page, "Done, your first Work Order was created! 💯"));
    await expectTabs(page);
  });

  // The arrays must match in length too, so these are the only three edits: the logo, then the
  // industry before and after going back. The logo has to be an address on the web and not a local
  // file.
  expect(await getInputs(service, "EditOrganization")).toMatchObject([
    { organization: { img: expect.stringMatching(/^http/) } },
    { organization: { industryTypeId: 2 } },
    { organization: { industryTypeId: 2 } },
  ]);
  const picture = { mimeType: expect.stringMatching(/^image/) };
  // Two pictures were picked: the request carries one as the thumbnail and one in the attachments.
  // The rename comes first, in a request of its own.
  expect(await getInputs(service, "EditWorkOrder")).toMatchObject([
    { workOrder: { title: "Fix the lifts" } },
    { workOrder: { attachments: [picture], thumbnail: picture } },
  ]);
  expect(await getInputs(service, "SkipOnboarding")).toEqual([{ user: { onboardingCompleted: true } }]);
});

test("somebody without an organization gets into the one that has invited them meanwhile", async ({
  page,
  service,
}) => {
  await openAsNewcomer(page, service);
  await button(page, "Join an Existing Organization").click();
  await expect(getAlert(page)).toContainText("Your email hasn't been linked");
  // The invitation is made behind the page's back, by adding a user with the newcomer's address,
  // so only Refresh can bring it to light.
  await ask(
    service,
    `mutation { createUsers(input: { users: [{ firstName: "Ada", email: "${NEWCOMER}", role: MEMBER }] }) { users { id } } }`,
  );
  await button(page, "Refresh").click();
  await expectTabs(page);
});

test("several work orders: each has its own link, status and people", async ({ page, service }) => {
  await openAsNewcomer(page, service);
  await createOrganization(page, service, "CREATOR_CREATE_MULTIPLE_WORK_ORDER_FLOW");
  const input = page.getByPlaceholder("What needs to be done?");
  await test.step("two are made, one in spite of a refusal", async () => {
    await input.fill("Fix the lift");
    await refuse(service, "CreateWorkOrder");
    await input.press("Enter");
    await closeAlert(page);
    // The refused title must still be in the field, since it is added here without being typed
    // again. The field is emptied only after success.
    await button(page, "Add").click();
    await expect(input).toHaveValue("");
    await input.fill("Paint the hall");
    await input.press("Enter");
    await button(page, "Paint the hall").waitFor();
  });

  await test.step("each has a link of its own", async () => {
    const links = [];
    // The first row is visited twice, so the third link can be compared with the first and the
    // second with another work order's.
    for (const row of [0, 1, 0]) {
      await button(page, "Assign").nth(row).click();
      await button(page, "Share Work Order Link").click();
      links.push(await takeSharedLink(page));
    }
    expect(links[1]).not.toBe(links[0]);
    expect(links[2]).toBe(links[0]);
  });

  await test.step("leaving asks for people as long as none is assigned", async () => {
    // No work order is assigned yet.
    await button(page, "Done").click();
    await expect(button(page, "Add Users")).toBeVisible();
    await button(page, "Skip").click();
  });

  await test.step("one is assigned and put on hold", async () => {
    // Playwright would click the middle of the row by default; a spot near its left end is chosen
    // instead.
    await button(page, "Fix the lift").click({ position: { x: 100, y: 20 } });
    await button(page, /Link shared, not accepted yet/).click();
    // The first attempt to assign is refused. The choice must then be open to a second attempt by
    // the same way, and only that one shows the name.
    await refuse(service, "EditWorkOrder");
    await button(page, /Assign to someone/i).click();
    await button(page, "Assign to me").click();
    await closeAlert(page);
    await button(page, /Assign to someone/i).click();
    await button(page, "Assign to me").click();
    await expect(button(page, "Ada King")).toBeVisible();

    await button(page, "Open").first().click();
    await button(page, "On Hold").click();
    await expect(page.getByRole("dialog")).toBeHidden();
    await expect(button(page, "On Hold")).toBeVisible();
  });

  await test.step("the other is deleted", async () => {
    await button(page, "Paint the hall").click({ position: { x: 100, y: 20 } });
    await openTab(page, /Comments/i);
    await button(page, "More").click();
    await button(page, "Delete").click();
    await button(page, "Yes").click();
    await expect(button(page, "Paint the hall")).toBeHidden();
    // Until then the field lies behind it.
    await expect(page.getByRole("dialog")).toBeHidden();
  });

  await test.step("on a slow line, the last status that was chosen counts", async () => {
    await service.control("fail", { name: "ChangeWorkOrderStatus", how: "hang" });
    // With the answers held, Done is chosen first and then the entry that carries the check mark.
    // The second round looks for the button by Open or On Hold, so the old status is still on it
    // while the change is pending.
    for (const status of ["Done", /✓$/]) {
      await button(getTop(page), /^(Open|On Hold)$/).click();
      await button(getSheet(page), status).click();
      await expect(page.getByRole("dialog")).toBeHidden();
    }
    await service.control("release");
    // The last request decides what the service keeps. If choosing the marked entry were dropped
    // as no change, DONE would remain the last one sent.
    await expect
      .poll(async () => (await getInputs(service, "ChangeWorkOrderStatus")).at(-1).status)
      .not.toBe("DONE");
  });
  await input.fill("Sweep");
  // The work order "Sweep" is on its way while the field is overwritten with a longer title. Its
  // answer must not empty the field and take the new text along.
  const release = await holdAnswer(page, "mutation CreateWorkOrder(", () => input.press("Enter"));
  await input.press("Control+A");
  await input.pressSequentially("Sweep the yard");
  release();
  await button(page, "Sweep").waitFor();
  // Add is not pressed for the second title. Leaving must still make a work order of what is in
  // the field, which the last CreateWorkOrder request proves.
  await getInBar(page, "Done").click();
  await expectTabs(page);
  expect((await getInputs(service, "CreateWorkOrder")).at(-1).workOrder.title).toBe("Sweep the yard");
});

test("from the first screen to a list of work orders, with a restart before it and one within", async ({
  page,
  service,
}) => {
  await signUpAndRestart(page, service);
  await createOrganization(page, service, "CREATOR_CREATE_MULTIPLE_WORK_ORDER_FLOW");
  await page.getByPlaceholder("What needs to be done?").fill("Fix the lift");
  await button(page, "Add").click();
  await button(page, "Fix the lift").click({ position: { x: 100, y: 20 } });
  await button(page, "Assign Work Order").click();
  await button(page, "Assign to Me").click();
  await button(page, /^Assigned to/).click();
  // The person was assigned a moment ago, so this click takes them off again and the button
  // returns to Assign.
  await checkbox(page, /Ada King/).click();
  await button(page, "Done").last().click();
  await expect(button(page, "Assign")).toBeVisible();

  // The organization exists by now, so a restart within this step leads to the tabs and not back
  // into onboarding.
  await page.reload();
  await expectTabs(page);
  // Index 1 is the second edit, the one that takes the person off. Both lists must be sent as
  // empty, because leaving them out would not say that nobody is assigned.
  expect((await getInputs(service, "EditWorkOrder"))[1]).toMatchObject({
    workOrder: { assigneeIds: [], teamIds: [] },
  });
});

test("a founder who assigns first work orders to themselves joins whoever has taken them meanwhile", async ({
  page,
  service,
}) => {
  await openAsNewcomer(page, service);
  await createOrganization(page, service, "CREATOR_CREATE_MULTIPLE_WORK_ORDER_FLOW");
  const link =
    "mutation { createInviteLink(input: { type: ORGANIZATION_INVITE_LINK }) { inviteLink { url } } }";
  // The founder makes the invitation and the member joins with its token, so both belong to the
  // same organization before any work order is assigned.
  const { createInviteLink } = await ask(service, link, {}, NEWCOMER);
  const token = new URL(createInviteLink.inviteLink.url).searchParams.get("token");
  const join = `mutation { joinOrgViaInviteLink(token: "${token}") { success } }`;
  await ask(service, join, {}, service.people.member);
  const { me: colleague } = await ask(service, "{ me { id } }", {}, service.people.member);
  const { me: founder } = await ask(service, "{ me { id } }", {}, NEWCOMER);

  // Each entry is a title with the buttons that lead to assigning it. The last button is the one
  // that assigns; those before it only open the way there, once from the list and once from the
  // work order itself.
  for (const [title, ways] of [
    ["Fix the lift", ["Assign", "Assign This Work Order To Me"]],
    ["Paint the hall", ["Paint the hall", "Assign Work Order", "Assign to Me"]],
  ] as const) {
    await page.getByPlaceholder("What needs to be done?").fill(title);
    await button(page, "Add").click();
    await button(page, title).waitFor();
    for (const way of ways.slice(0, -1))
      await button(page, way)
        .first()
        .click({ position: { x: 20, y: 10 } });
    // The assigning button must be on screen before the colleague is added, so that the page has
    // been opened with nobody assigned and knows nothing of the change.
    await button(page, ways.at(-1) ?? "").waitFor();
    const query = "{ me { organization { workOrders { data { id } } } } }";
    const { me } = await ask(service, query, {}, NEWCOMER);
    // The work order just made is taken to be the one with the highest id: of 4 and 7 it would be
    // 7.
    const workOrderId = Math.max(...me.organization.workOrders.data.map(({ id }: { id: number }) => id));
    const input = `{ workOrderId: ${workOrderId}, workOrder: { assigneeIds: [${colleague.id}] } }`;
    await ask(service, `mutation { editWorkOrder(input: ${input}) { success } }`, {}, NEWCOMER);
    await button(page, ways.at(-1) ?? "").click();
    // The page sends the full list of people, so sending only the founder would throw the
    // colleague out. Both ids are expected, the colleague's first.
    await expect
      .poll(async () => (await getInputs(service, "EditWorkOrder")).at(-1))
      .toMatchObject({ workOrderId, workOrder: { assigneeIds: [colleague.id, founder.id] } });
  }
});

test("from the first screen into the demo, with a restart on the way", async ({ page, service }) => {
  await signUpAndRestart(page, service);
  await spareTheTours(service);
  await createOrganization(page, service, "CREATOR_DEMO_MODE_FLOW");
  await button(page, "Start Demo").click();
  await expect(tab(page, /^Messages/)).toBeVisible();
  await expect(button(page, "Learn More").first()).toBeVisible();
});

test("an organization isn't made twice when the answer is lost", async ({ page, service }) => {
  await openAsNewcomer(page, service);
  await button(page, "Create New Organization").click();
  await page.getByRole("textbox").fill("Harbour Hotel");
  await page.route("**/graphql", async (route) => {
    if (!route.request().postData()?.includes("mutation CreateOrganization(")) return route.continue();
    // The request does reach the service, which makes the organization; only the answer is
    // dropped. The page can't tell this from a request that never arrived.
    await route.fetch();
    // The query that follows is held before the connection breaks, so that the state in between
    // can be seen: Next stays disabled until the page knows whether the organization exists.
    await service.control("fail", { name: "AuthUserProviderQuery", how: "hang" });
    return route.abort();
  });
  await button(page, "Next").click();
  await expect(text(page, "Couldn't connect.")).toBeVisible();
  await expect(button(page, "Next")).toBeDisabled();
  await service.control("release");
  await expectTabs(page);
});

test("nor when the connection stays away for a while", async ({ page, service }) => {
  await openAsNewcomer(page, service);
  await button(page, "Create New Organization").click();
  await page.getByRole("textbox").fill("Harbour Hotel");
  // Here the follow-up question is lost as well, so the page can't find out by itself and has to
  // let the person try again.
  await loseTrack(page, "CreateOrganization", "AuthUserProviderQuery");
  await button(page, "Next").click();
  await text(page, "Couldn't connect.").waitFor();
  // Then it has asked in vain.
  await expect(button(page, "Next")).toBeEnabled();
  await page.unrouteAll();
  // This second click must find the organization that the first one made. The count of 1 at the
  // end shows that it didn't make another.
  await button(page, "Next").click();
  await expectTabs(page);
  const { me } = await ask(service, "{ me { organizations { name } } }", {}, NEWCOMER);
  expect(me.organizations).toHaveLength(1);
});

test("nor when its founder goes back and begins again while it is made", async ({ page, service }) => {
  await openAsNewcomer(page, service);
  await service.control("fail", { name: "CreateOrganization", how: "hang" });
  // The first round sends the request and leaves it hanging; the second goes back and submits the
  // same name again while it is still pending. One organization must come of both.
  for (const isBack of [false, true]) {
    if (isBack) await button(page, "Back").click();
    await button(page, "Create New Organization").click();
    await page.getByRole("textbox").fill("Harbour Hotel");
    await button(page, "Next").click();
  }
  await releaseAnswer(page, service, "CreateOrganization");
  await heading(page, "Add Harbour Hotel’s logo").waitFor();
  const { me } = await ask(service, "{ me { organizations { name } } }", {}, NEWCOMER);
  expect(me.organizations).toHaveLength(1);
});

test("whoever signs out while their organization is made stays signed out", async ({ page, service }) => {
  await openAsNewcomer(page, service);
  await button(page, "Create New Organization").click();
  await page.getByRole("textbox").fill("Harbour Hotel");
  await service.control("fail", { name: "CreateOrganization", how: "hang" });
  await button(page, "Next").click();
  await button(page, "Back").click();
  await button(page, "Sign Out").click();
  await answer(page, "Yes, I want to sign out");
  await button(page, "Try for Free").waitFor();
  // The answer is released only after the signed-out screen is there, so it arrives when nobody is
  // signed in and must not bring the person back in.
  await releaseAnswer(page, service, "CreateOrganization");
  await button(page, "Log In").click();
  await expect(button(page, /email/i)).toBeVisible();
});

test("from the first screen to inviting, which keeps those whom the service refuses", async ({
  page,
  service,
}) => {
  await signUpAndRestart(page, service);
  await createOrganization(page, service, "CREATOR_INVITE_FLOW");
  async function enter(name: string, number: string) {
    await page.getByLabel("Full Name (required)").fill(name);
    await page.getByLabel("Mobile Phone Number (required)").fill(number);
    await button(page, "Next").click();
  }

  await expect(button(page, "Send Invites")).toBeDisabled();
  await button(page, "Add details manually").click();
  // Blanks count as an empty entry, so the form stays open with its message and can be filled in
  // again by the next call.
  await enter(" ", " ");
  await expect(text(page, "Mobile Phone number is required.")).toBeVisible();
  await enter("Bo van Dam", "(415) 555-0142");
  await button(page, /Add Another/i).click();
  await button(page, "By entering manually").click();
  await enter("Cy", "12");
  await button(page, "Send Invites").click();
  await expect(text(page, "Some team members could not be invited, see errors above.")).toBeVisible();
  // The invitations are judged one by one. The refused entry stays, with a reason behind the dash,
  // while the accepted one leaves the list and can't be invited twice.
  await expect(button(page, /^Cy 12 – /)).toBeVisible();
  await expect(text(page, "Bo van Dam")).toBeHidden();

  // Finishing can fail as well. The person then stays on this step, and the second Skip gets them
  // to the tabs.
  await refuse(service, "SkipOnboarding");
  await button(page, "Skip").click();
  await closeAlert(page, "Oops!");
  await button(page, "Skip").click();
  await expectTabs(page);
});

test("sharing from a work order's options is no part of onboarding", async ({ page, service }) => {
  await signIn(page, service, service.people.admin);
  await expectTabs(page);
  await page.goto("/?type=WORK_ORDER_CREATE");
  await page.getByRole("textbox").first().fill("Fix the lift");
  await button(page, "Create").click();
  await button(page, "More").click();
  await button(page, "Share Work Order Link").click();
  await heading(page, /Send this work order as a link/).waitFor();
  await expect(button(page, "Skip")).toBeHidden();
  // The link is still being made when the person goes back. Its late answer must neither disturb
  // the work order on screen nor block sharing when it is opened again.
  await service.control("fail", { name: "CreateInviteLink", how: "hang" });
  await button(page, "Share Work Order Link").click();
  await button(page, "Back").click();
  await button(page, "More").waitFor();
  await releaseAnswer(page, service, "CreateInviteLink");
  await button(page, "More").click();
  await button(page, "Share Work Order Link").click();
  await heading(page, /Send this work order as a link/).waitFor();
  await button(page, "Share Work Order Link").click();
  await takeSharedLink(page);
  // Outside onboarding, finishing leads back to the work order. The empty list below confirms that
  // onboarding isn't reported as completed from here.
  await button(page, "I’m done sharing").click();
  await expect(heading(page, "Fix the lift")).toBeVisible();
  await expect(button(page, /Link shared, not accepted yet/)).toBeVisible();
  expect(await getInputs(service, "SkipOnboarding")).toEqual([]);
});
