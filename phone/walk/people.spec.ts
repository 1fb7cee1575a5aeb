import { signIn, test } from "../fixture";

test("people, invitations, teams and vendors", async ({ phone, service }) => {
  const tap = async (...names: string[]) => {
    for (const name of names) await phone.tap(name);
  };
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await tap("View Settings", "Teams / Users", "Invite People", "By entering manually");
  await phone.type("Full Name", "Ada Lovelace");
  await phone.type("Mobile Phone Number or Email", "ada@tidewater.example");
  await tap("Invite", "Invite People", "Get an invite link to share", "Create Invite Link", "Share Link");
  await phone.back();
  await phone.seeNo("Share Link");

  await tap("Amelia Hart", "ACTIVITY");
  await phone.see("Recent Activity");
  await tap("Edit");
  await phone.type("Last Name", "Hartley");
  await tap("Update", "OK");
  await phone.back();

  await tap("TEAMS", "Create Team");
  await phone.type("Team Name", "Boiler Crew");
  await tap("Create", "Marco Silva", "Done");
  await phone.see("All Locations");
  await tap("Skip");
  await phone.see("All Assets");
  await tap("Skip", "See all 2 members");
  await phone.see("Team Administrator");
  for (let screen = 0; screen < 4; screen++) await phone.back();

  await tap("Vendors", "Skyline Lifts", "Paula Meier", "Edit");
  await phone.type("Role / Area", "Night desk");
  await tap("Update");
  await phone.see("Contact Information");
  await phone.back();
  await tap("Edit");
  await phone.type("Enter Vendor Name", "Skyline Elevators");
  await tap("Update");
  await phone.see("Created By");
});
