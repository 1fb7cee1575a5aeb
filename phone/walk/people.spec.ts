import { ask } from "../../e2e/support/service";
import { signIn, test } from "../fixture";
import { getIds, signInToMore, tap, visit } from "../steps";

test("people, invitations, teams and vendors", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await test.step("invitations", async () => {
    await tap(phone, "View Settings", "Teams / Users", "Invite People", "By entering manually");
    await phone.type("Full Name", "Ada Lovelace");
    await phone.type("Mobile Phone Number or Email", "ada@tidewater.example");
    await tap(
      phone,
      "Invite",
      "Invite People",
      "Get an invite link to share",
      "Create Invite Link",
      "Share Link",
    );
    await phone.back();
    await phone.seeNo("Share Link");
  });

  await test.step("a profile", async () => {
    await tap(phone, "Amelia Hart", "ACTIVITY");
    await phone.see("Recent Activity");
    await tap(phone, "Edit");
    await phone.type("Last Name", "Hartley");
    await tap(phone, "Update", "OK");
    await phone.back();
  });

  await test.step("a new team", async () => {
    await tap(phone, "TEAMS", "Create Team");
    await phone.type("Team Name", "Boiler Crew");
    await tap(phone, "Create", "Marco Silva", "Done");
    await phone.see("All Locations");
    await tap(phone, "Skip");
    await phone.see("All Assets");
    await tap(phone, "Skip", "See all 2 members");
    await phone.see("Team Administrator");
    for (let screen = 0; screen < 4; screen++) await phone.back();
  });

  await test.step("a vendor and its contact", async () => {
    await tap(phone, "Vendors", "Skyline Lifts", "Paula Meier", "Edit");
    await phone.type("Role / Area", "Night desk");
    await tap(phone, "Update");
    await phone.see("Contact Information");
    await phone.back();
    await tap(phone, "Edit");
    await phone.type("Enter Vendor Name", "Skyline Elevators");
    await tap(phone, "Update");
    await phone.see("Created By");
  });
});

test("a person's history, and what a team is in charge of", async ({ phone, service }) => {
  const { me } = await ask(service, "{ me { organization { teams2 { data { id name } } } } }");
  const teams: { id: number; name: string }[] = me.organization.teams2.data;
  await ask(
    service,
    "mutation ($input: EditTeamResponsibilitiesInput!) { editTeamResponsibilities(input: $input) { success } }",
    {
      input: {
        teamId: teams.find(({ name }) => name === "Safety")?.id,
        addLocationIds: await getIds(service, "locations2"),
      },
    },
  );
  await signInToMore(phone, service, "View Settings", "Teams / Users", "Marco Silva", "ACTIVITY");
  // A pattern finds the first of two rows with one name, the name itself the last.
  await visit(phone, /^Show more/, "Grease the gearbox of conveyor 1");
  await visit(phone, "Show more", "Lift stops between the floors");
  await phone.back();

  await tap(phone, "TEAMS", "Mechanical");
  await visit(phone, "See All", "Forklift 07");
  await phone.back();
  await phone.tap("Safety");
  await visit(phone, "See All", "Boiler House");
  await phone.tap("More", { role: "button" });
  await visit(phone, "Edit Team Infos", "Team Name");
});

test("a new vendor with a contact, and all that a vendor looks after", async ({ phone, service }) => {
  const { me } = await ask(service, "{ me { organization { vendors { id name } } } }");
  const vendors: { id: number; name: string }[] = me.organization.vendors;
  await ask(service, "mutation ($input: EditVendorInput!) { editVendor(input: $input) { success } }", {
    input: {
      vendorId: vendors.find(({ name }) => name.startsWith("Northgate"))?.id,
      vendor: {
        assetIds: await getIds(service, "assets2"),
        locationIds: await getIds(service, "locations2"),
      },
    },
  });
  await signInToMore(phone, service, "Vendors", "Northgate Electrical Supply");
  await visit(phone, /^See All/, "Boiler House");
  await visit(phone, "See All", "Boiler 2");
  await visit(phone, /^Parts/, "V-Belt B68");
  await phone.back();

  await tap(phone, "Create", "+ New Contact");
  await phone.type("Full Name", "Ann Lee");
  await phone.type("Email", "ann@acme.example");
  await phone.tap("Create");
  await phone.see("Enter Vendor Name");
  await phone.see("Ann Lee");
});
