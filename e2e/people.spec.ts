/*
 * Drives the screens for members, invitations, profiles and teams, signed in as an administrator,
 * a technician or a requester. Most steps go through openPeople and press, which taps its
 * arguments one after the other. Refused, failing and hanging requests are set up at the service
 * right before the tap they are meant for, and what the app really sent is read back with
 * getInputs. Teams and members that a test changes are counted again later in it, so the order of
 * the steps matters.
 */
import type { Page, Route } from "@playwright/test";
import { expect, type Service, test } from "./fixture";
import { getStored } from "./support/connection";
import { button, checkbox, field, tab, text } from "./support/find";
import {
  closeAlert,
  dismissFailure,
  goBack,
  openTab,
  pickFile,
  PICTURE,
  press,
  signInToTab,
} from "./support/screen";
import { ask, chooseLanguage, expectHeldBack, getInputs, refuse } from "./support/service";

/**
 * Screens below the current one can keep their own search field in the page. Without the filter
 * for visible ones, fill could match several fields, and Playwright refuses to act on more than
 * one.
 */
const search = (page: Page, words: string) =>
  page.getByPlaceholder("Search").filter({ visible: true }).fill(words);

/**
 * The way to the screen for those who see teams. A requester finds "Users" there instead, so the
 * last test takes that path by itself.
 */
async function openPeople(page: Page, service: Service, person = service.people.admin) {
  await signInToTab(page, service, "More", person);
  await press(page, /View Settings/, /Teams \/ Users/);
}

test("without an address book, somebody is invited by hand", async ({ page, service }) => {
  await openPeople(page, service);
  await press(page, "Invite People", "Using my phone contacts");
  await expect(text(page, "Permission is denied")).toBeVisible();
  await press(page, "Ok", "Back", "Invite People", "By entering manually");
  // Enter sends the form just as "Invite" does. With both fields empty the message has to appear
  // twice, once for the name and once for the number.
  await field(page, "Mobile Phone").press("Enter");
  await expect(text(page, "You need to provide the invitee")).toHaveCount(2);
  await field(page, "Full Name").fill("Ada King Lovelace");
  await field(page, "Mobile Phone").fill("12");
  await press(page, "Invite");
  await expect(text(page, /valid/)).toBeVisible();
  // "12" is stopped in the form, but "123" gets past it and is refused by the service. The person
  // has gone back by then, so the refusal has to reach them as an alert outside the form, and the
  // draft must survive it.
  await field(page, "Mobile Phone").fill("123");
  await service.control("fail", { name: "CreateUsers", how: "hang" });
  await press(page, "Invite", "Back");
  await service.control("release");
  await closeAlert(page, /valid/);
  await press(page, "Invite People", "By entering manually", "Continue Draft");
  await field(page, "Mobile Phone").fill("ada@tidewater.example");
  // Waiting until the address is stored keeps the reload from overtaking it. After the reload the
  // draft has to hold the name as well, since only "Invite" is pressed from there on.
  await expect.poll(() => getStored(page)).toContain("ada@tidewater.example");
  await page.reload();
  await openTab(page, "More");
  await press(page, /View Settings/, /Teams \/ Users/);
  await press(page, "Invite People", "By entering manually", "Continue Draft");
  await service.control("fail", { name: "CreateUsers", how: "error" });
  await press(page, "Invite");
  await expect(text(page, /Oops/)).toBeVisible();
  await press(page, "Invite");
  await expect(text(page, "Successfully invited 1 person!")).toBeVisible();
  // The wheel acts on what is under the pointer, so it is first placed over a row of the list. The
  // heading for those who haven't joined is further down.
  await text(page, "Priya Nair").hover();
  await page.mouse.wheel(0, 2000);
  await expect(text(page, "People Who Haven’t Joined Yet (2)")).toBeVisible();
  await press(page, "Back");
  await expect(text(page, "15 Members")).toBeVisible();
});

test.describe("on an Austrian phone", () => {
  test.use({ locale: "en-AT" });

  test("an invitation goes to the Austrian number, wherever the organization is", async ({
    page,
    service,
  }) => {
    await openPeople(page, service);
    await press(page, "Invite People", "By entering manually");
    await field(page, "Full Name").fill("Franz Huber");
    // A national number: the leading 0 gives way to Austria's 43, so 0664 1234567 becomes
    // +436641234567. The region comes from the phone's locale, here en-AT, and its English
    // language has no say in it.
    await field(page, "Mobile Phone").fill("0664 1234567");
    await press(page, "Invite");
    await expect(text(page, "Successfully invited 1 person!")).toBeVisible();
    const [{ users }] = await getInputs(service, "CreateUsers");
    // For an array, toMatchObject also compares the length, so this proves that exactly one person
    // was invited. Fields other than the number may differ.
    expect(users).toMatchObject([{ phoneNumber: "+436641234567" }]);
  });
});

test.describe("on an American phone that speaks Mexican Spanish", () => {
  test.use({ locale: "es-MX" });

  test("numbers are taken for American ones, as the person’s own is", async ({ page, service }) => {
    // The phone's locale says Mexico, while the person's language at the service is set to en-US.
    // The number has to come out with +1 and not with Mexico's 52.
    await chooseLanguage(service, "en-US");
    await openPeople(page, service);
    await press(page, "Invite People", "By entering manually");
    await field(page, "Full Name").fill("Ana López");
    await field(page, "Mobile Phone").fill("(202) 555-0188");
    await press(page, "Invite");
    await expect(text(page, "Successfully invited 1 person!")).toBeVisible();
    const [{ users }] = await getInputs(service, "CreateUsers");
    expect(users).toMatchObject([{ phoneNumber: "+12025550188" }]);

    await openTab(page, "More");
    await press(page, "Vendors", /Harbour Waste/, "+ New Contact");
    await field(page, "Full Name").fill("Bob");
    // The same reading has to hold wherever a number is entered: here for a vendor's contact, and
    // below for the person's own account, where 202 555 0177 is stored as +12025550177.
    await field(page, "Phone Number").fill("202 555 0166");
    await press(page, "Create");
    await expect(text(page, "(202) 555-0166")).toBeVisible();

    await openTab(page, "More");
    await press(page, "Account", /Amelia Hart/);
    await field(page, "Phone Number").fill("202 555 0177");
    await press(page, "Update");
    await closeAlert(page, "Account successfully Updated!");
    expect(await ask(service, "{ me { phoneNumber } }")).toEqual({ me: { phoneNumber: "+12025550177" } });
  });
});

test("whoever opens an invite link joins with its role", async ({ page, browser, service }) => {
  await openPeople(page, service);
  await press(page, "Invite People", "Get an invite link to share");
  await press(page, "Create Invite Link");
  await expect(text(page, "as Full User and never expires")).toBeVisible();
  // The first link has to be deactivated before the settings for another one can be chosen. The
  // second differs in both points, role and duration, so its text can't be left over from the
  // first.
  await press(page, "deactivate the link", "Deactivate");
  await text(page, "7 days").click();
  await text(page, /^Requester$/).click();
  await press(page, "Create Invite Link");
  await expect(text(page, "as Requester and expires in 7 days")).toBeVisible();
  const url = await text(page, /^http/).innerText();

  // browser.newPage opens a context of its own, so the newcomer shares neither session nor storage
  // with the administrator.
  const newcomer = await browser.newPage({ baseURL: service.url });
  // Only the query is taken from the link and opened on the test's own server: from a link that
  // ends in ?a=b, /?a=b is left. What admits the newcomer therefore has to be in the query.
  await newcomer.goto(`/${new URL(url).search}`);
  await press(newcomer, "Get Started!");
  await newcomer.getByPlaceholder("What is your full name?").fill("Ada Lovelace");
  await press(newcomer, "Next");
  await text(newcomer, "Sign up using your email address instead").click();
  await newcomer.getByPlaceholder("What’s your work email address?").fill("ada@tidewater.example");
  await press(newcomer, "Sign Up");
  await field(newcomer, /We just sent a code/).fill(service.code);
  await expect(field(newcomer, /We just sent a code/)).toHaveCount(0);
  // The wait is set up before the tap so that a quick answer isn't missed. It is awaited before
  // the page closes, as closing it earlier could break off the sign-up that the administrator
  // looks for next.
  const joined = newcomer.waitForResponse(/code\/signup/);
  await press(newcomer, "Next");
  await joined;
  await newcomer.close();

  await press(page, "Close");
  await search(page, "ada");
  await press(page, /^Ada Lovelace/);
  await expect(text(page, /^Requester$/)).toBeVisible();
});

test("an administrator changes what a colleague may do, and removes them", async ({ page, service }) => {
  await openPeople(page, service);
  await press(page, /^Marco Silva/, "Edit Permissions", "Limited Visibility");
  await expect(text(page, "Full User (Limited Visibility)")).toBeVisible();
  await openTab(page, "Activity");
  await button(page, /Show more/i)
    .first()
    .click();
  await expect(checkbox(page, "Show Comments")).toBeVisible();
  await press(page, "Back", /Show more/i);
  await expect(text(page, /^Work Order History$/)).toBeVisible();
  await press(page, "Back");
  await openTab(page, "Account");

  // The first promotion is refused, and the failure is dismissed before the next attempt. Had the
  // role been changed on screen for good, "Full User (Current)" wouldn't be on offer a few lines
  // below.
  await service.control("fail", { name: "EditUserRole", how: "refuse" });
  await press(page, "Change Role", "Administrator", "Promote");
  await dismissFailure(page);
  // The role that is still shown takes back the one that is being saved.
  await service.control("fail", { name: "EditUserRole", how: "hang" });
  await press(page, "Change Role", "Requester", "Change", "Change Role", "Full User (Current)");
  await service.control("release");
  // The hanging request asks for the requester's role. Choosing the current role must not be
  // skipped as "no change": a later request has to carry MEMBER, or the first would win once it is
  // released. Polling covers the time until it is sent.
  await expect.poll(async () => (await getInputs(service, "EditUserRole")).at(-1)?.role).toBe("MEMBER");
  await press(page, "Change Role", "Administrator", "Promote");
  // An administrator has no permissions to be edited one by one, so the button goes with the
  // promotion. Marco then counts among the 3 administrators, and his removal brings them to 2.
  await expect(button(page, "Edit Permissions")).toHaveCount(0);
  await press(page, "Back");
  await expect(text(page, "Administrators (3)")).toBeVisible();
  await press(page, /^Marco Silva/, "Remove from Organization", "Remove");
  await expect(text(page, "Administrators (2)")).toBeVisible();

  await search(page, "nad");
  await press(page, /^Nadia/, "Resend Invite", "Send");
  await expect(text(page, "Invitation has been resent!")).toBeVisible();
});

test("a technician edits their own profile, and only looks at others and their teams", async ({
  page,
  service,
}) => {
  await openPeople(page, service, service.people.member);
  await press(page, /^Priya Nair/);
  // A count of zero is also met by a page that hasn't loaded. "Last Visit" shows that the profile
  // is there before the missing tab and buttons are checked.
  await expect(text(page, "Last Visit")).toBeVisible();
  await expect(tab(page, "Activity").or(button(page, /^(Edit|Change Role|Remove from.*)$/))).toHaveCount(0);
  await press(page, "Back", /^Marco Silva/, "Edit");
  await expect(button(page, "Update")).toBeDisabled();
  await field(page, "Phone Number").fill("12");
  await press(page, "Update");
  await expect(text(page, /valid/)).toBeVisible();
  // Only the service knows whether it still minds.
  await press(page, "Update");
  // Unlike the invitation form, this one passes "12" on to the service. The old message must not
  // block the button: the second tap has to send a second request, though the number is unchanged.
  await expect.poll(async () => (await getInputs(service, "EditUser")).length).toBe(2);
  await field(page, "Phone Number").fill("+12025550177");
  await field(page, /Email/).fill("marco@tidewater.example");
  // The new address has to be verified, so the update ends in a message to confirm. The profile
  // can then be opened for editing again, where "Resend" asks for another verification.
  await press(page, "Update", "OK");
  await expect(text(page, /555.0177/)).toBeVisible();
  await press(page, "Edit", "Resend");
  await expect(text(page, "Verification sent!")).toBeVisible();
  await press(page, "OK", "Account", "Back");

  await openTab(page, "Teams");
  // A team's member can be looked up, but the sheet offers the profile only. Its button is awaited
  // first, so that the count of zero isn't met before the sheet has opened.
  await press(page, /Electrical/, "See all 3 members", /Priya Nair/);
  await expect(button(page, "View Profile")).toBeVisible();
  await expect(button(page, /^(Add|Remove from Team)$/)).toHaveCount(0);
});

test("a team is created and filled step by step", async ({ page, service }) => {
  await openPeople(page, service);
  await openTab(page, "Teams");
  await test.step("the picture of a form that was left goes with it", async () => {
    await press(page, "Create Team", "Tap to add");
    // The promise resolves with the route itself, which keeps the upload waiting until continue()
    // is called. The form can so be left in between. "void" drops the promise of page.route, as
    // the callback has nothing to return.
    const upload = new Promise<Route>((hold) => void page.route(/uploads/, hold));
    await pickFile(page, "My Photos", PICTURE);
    const held = await upload;
    await goBack(page);
    await press(page, "Create Team");
    // The picture arrives while a second, new form is open. Waiting for the response first gives
    // the app the chance to do it wrong; "Tap to add" then shows that the picture of the first
    // form hasn't slipped into this one.
    const uploaded = page.waitForResponse(/uploads/);
    await held.continue();
    await uploaded;
    await field(page, "Team Name").fill("Night Watch");
    await expect(button(page, "Tap to add")).toBeVisible();
    await goBack(page);
  });
  await test.step("a search without a hit gives the new team its name", async () => {
    await search(page, "Boiler Crew");
    await expect(text(page, "No team found with that name")).toBeVisible();
    await press(page, "Create Team");
    await expect(field(page, "Team Name")).toHaveValue("Boiler Crew");
    await press(page, "Create");
  });

  await test.step("members come from the list and by invitation", async () => {
    await checkbox(page, "Wei Zhang").click();
    await search(page, "Hugo");
    // Wei Zhang is ticked but not yet saved when the invitation is started. The tap has to add him
    // first, and that is what is refused here; after the second tap the form for the invitation
    // opens.
    await service.control("fail", { name: "AddUsersToTeam", how: "refuse" });
    await press(page, "Invite “hugo”");
    await dismissFailure(page);
    await press(page, "Invite “hugo”");
    await field(page, "Mobile Phone").fill("hugo@tidewater.example");
    await service.control("fail", { name: "AddUsersToTeam", how: "refuse" });
    await press(page, "Invite");
    // An invitation takes two requests, one to create the person and one to add them to the team.
    // Here the first succeeds and the second is refused, and the message has to say both.
    await expect(text(page, "Hugo was invited, but not added to Boiler Crew")).toBeVisible();
    await goBack(page);
    await dismissFailure(page);
    // He has his invitation: the next form isn't his.
    await search(page, "Ada");
    await press(page, "Invite “ada”");
    await expect(field(page, "Full Name")).toHaveValue("Ada");
    await field(page, "Mobile Phone").fill("ada@tidewater.example");
    // If she were invited again, the service would refuse her as known.
    await service.control("fail", { name: "AddUsersToTeam", how: "refuse" });
    await press(page, "Invite");
    await expect(text(page, "Ada was invited, but not added to Boiler Crew")).toBeVisible();
    // From here a CreateUsers request would meet an error. The repeated "Invite" has to leave it
    // out and only add Ada to the team, as she already has her invitation.
    await service.control("fail", { name: "CreateUsers", how: "error" });
    await press(page, "Invite", "OK", "Skip");
  });

  await test.step("it is put in charge of a location", async () => {
    await expect(text(page, "All Locations")).toBeVisible();
    await checkbox(page, /./).first().click();
    // The refusal must leave the ticked location alone: "Done" is pressed again without ticking
    // anew, and the team ends with one location. "Skip" then passes over the assets, which are
    // assigned in the next step.
    await refuse(service, "EditTeamResponsibilities", "Not now");
    await press(page, "Done");
    await expect(text(page, "Not now")).toBeVisible();
    await press(page, "Done", "Skip");
    await expect(button(page, "See all 3 members")).toBeVisible();
    await expect(text(page, "Locations (1)")).toBeVisible();
  });

  await test.step("what it is in charge of changes later", async () => {
    await press(page, "More", "Assign Assets");
    await text(page, "2 Sub Assets").click();
    await expect(checkbox(page, /./)).toHaveCount(2);
    await checkbox(page, /./).first().click();
    await press(page, "Done");
    await expect(text(page, "Assets (1)")).toBeVisible();
    await press(page, "More", "Assign Locations");
    // Playwright insists on a single match here, so this also proves that just the one location
    // from the step before is ticked. Clicking it leaves the team without any.
    await page.getByRole("checkbox", { checked: true }).click();
    const { me } = await ask(service, "{ me { organization { teams2 { data { name assets { id } } } } } }");
    const teams: { name: string; assets: { id: number }[] }[] = me.organization.teams2.data;
    // If the team or its asset weren't found, the text "undefined" would get into the mutation and
    // no asset would be archived.
    const assetId = teams.find(({ name }) => name === "Boiler Crew")?.assets[0]?.id;
    await ask(service, `mutation { archiveAsset(assetId: ${assetId}, archive: true) { success } }`);
    await press(page, "Done");
    // The person only took away the location, while the asset was archived behind their back. Both
    // lists have to be empty after "Done", so the app must also show what has changed at the
    // service since.
    await expect(button(page, "Add Locations to the team")).toBeVisible();
    await expect(button(page, "Add Assets to the team")).toBeVisible();
  });
});

test("changes to a team show at once and are taken back where they fail", async ({ page, service }) => {
  await openPeople(page, service);
  await openTab(page, "Teams");
  await press(page, /Mechanical/);
  await press(page, "See all 4 members", /Wei Zhang/, "Promote to Team Administrator");
  await expect(button(page, /Wei Zhang.*Team Administrator/)).toBeVisible();
  await service.control("fail", { name: "RemoveUsersFromTeam", how: "refuse" });
  await press(page, /Wei Zhang/, "Remove from Team");
  await dismissFailure(page);
  // The refused removal brought Wei Zhang back, or he couldn't be tapped again. Now the request
  // hangs, and he has to be gone from the list without waiting for the answer.
  await service.control("fail", { name: "RemoveUsersFromTeam", how: "hang" });
  await press(page, /Wei Zhang/, "Remove from Team");
  await expect(button(page, /Wei Zhang/)).toHaveCount(0);
  await press(page, "Add");
  await checkbox(page, "Wei Zhang").click();
  // Adding him must wait until his removal is through. If both were under way, the service could
  // handle the removal last, and he would be missing although the list shows him.
  await expectHeldBack(page, "mutation AddUsersToTeam(", () => press(page, "Done"));
  await service.control("release");
  await press(page, /Wei Zhang/, "Remove from Team");
  await expect(button(page, /Wei Zhang/)).toHaveCount(0);

  // The same holds for assets: the forklift goes from the list at once, while its request is still
  // hanging.
  await press(page, "Back", "See All");
  await press(page, /Forklift/);
  await service.control("fail", { name: "EditTeamResponsibilities", how: "hang" });
  await press(page, "Unassign from Team");
  await expect(button(page, /Forklift/)).toHaveCount(0);
  await service.control("release");

  await press(page, "Back", "More", "Edit Team Infos");
  await field(page, "Team Name").fill("Mechanics");
  await press(page, "Update", "More", "Delete Team", "Yes");
  await expect(text(page, /was deleted/)).toBeVisible();
  // The lists are right without being fetched anew.
  await service.control("fail", { name: "OrganizationTeamListQuery", how: "hang", times: 2 });
  await press(page, "More", "Restore Team", "Yes");
  await expect(text(page, /was deleted/)).toHaveCount(0);
  await press(page, "Back");
  await expect(text(page, "Other Teams (4)")).toBeVisible();
  await expect(button(page, /Mechanics.*3 Members/)).toBeVisible();
});

test("whoever is removed from the organization leaves the team below", async ({ page, service }) => {
  await openPeople(page, service);
  await openTab(page, "Teams");
  // The profile is reached through the team's member list, which stays below it. After the removal
  // the person lands on that list again, and it must have lost him too, though nothing was done to
  // the team itself.
  await press(page, /Mechanical/, "See all 4 members", /Wei Zhang/, "View Profile");
  await press(page, "Remove from Organization", "Remove");
  // Priya Nair shows that the list is back on screen. Without this wait, the count of zero could
  // be met by a page that shows no members at all.
  await expect(button(page, /Priya Nair/)).toBeVisible();
  await expect(button(page, /Wei Zhang/)).toHaveCount(0);
});

test("a requester sees the people, but no teams and no way to invite", async ({ page, service }) => {
  // Requesters have a different entry in the settings, "Users" alone, so openPeople would look in
  // vain for "Teams / Users".
  await signInToTab(page, service, "More", service.people.requester);
  await press(page, /View Settings/, "Users");
  await expect(text(page, "Administrators (2)")).toBeVisible();
  // The heading with the administrators is awaited first, since tabs and buttons are missing from
  // an unloaded page as well. The same goes for "Last Visit" on the profile below.
  await expect(tab(page, "Teams").or(button(page, "Invite People"))).toHaveCount(0);
  await press(page, /^Amelia Hart/);
  await expect(text(page, "Last Visit")).toBeVisible();
  await expect(tab(page, "Activity").or(button(page, /^(Edit|Remove from.*)$/))).toHaveCount(0);
});
