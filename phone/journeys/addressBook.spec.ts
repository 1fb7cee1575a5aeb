import { makeInviteLink, makeWorkOrder } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { tap } from "../steps";

test("people are invited from the address book, and who is refused stays chosen", async ({
  phone,
  service,
}) => {
  phone.device.contacts.push(
    {
      givenName: "Ada",
      middleName: "King",
      familyName: "Lovelace",
      phones: [{ label: "work", number: "+12025550181" }, { number: "+12025550182" }],
      emails: [{ address: "info@otto.example" }],
    },
    { givenName: "Bob", phones: [{ number: "12" }] },
    { givenName: "Dora", phones: [{ number: "+12025550183" }], emails: [{ address: "info@otto.example" }] },
    { givenName: "Cleo", emails: [{ address: "cleo@tidewater.example" }] },
  );
  await test.step("without permission the app says so", async () => {
    phone.device.allowsContacts = false;
    await signIn(phone, service, service.people.admin);
    await phone.tap("More", { role: "tab" });
    await phone.tap("Invite Members");
    await phone.tap("Using my phone contacts");
    await phone.see("Permission is denied");
    await phone.tap("Ok");
    await phone.back();
  });

  await test.step("three are chosen, and one is refused", async () => {
    phone.device.allowsContacts = true;
    await phone.tap("Invite Members");
    await phone.tap("Using my phone contacts");
    await phone.tap("Ada King Lovelace");
    await phone.tap("+12025550181 (work)");
    await phone.tap("Requester");
    await phone.seeNo("Cleo");
    await phone.tap("Bob");
    await phone.tap("Full User");
    await phone.tap("Dora");
    await phone.tap("Full User");
    await phone.tap("Invite");
    await phone.see("Some invites could not be sent, see above.");
    await phone.see(/^12 – /);
  });

  await test.step("the others are invited, though they share an address", async () => {
    await phone.tap("Bob");
    await phone.seeNo("Selected contacts");
    await phone.back();
    await phone.tap("View Settings");
    await phone.tap("Teams / Users");
    await phone.type("Search", "Lovelace");
    await phone.tap("Ada King Lovelace");
    await phone.see("Requester");
    await phone.see(/555.0181/);
    expect([...phone.device.grantedPermissions]).toEqual(["android.permission.READ_CONTACTS"]);
  });
});

test("a work order goes to those who could be invited, though another one was refused", async ({
  phone,
  service,
}) => {
  phone.device.contacts.push(
    { givenName: "Ada", familyName: "Lovelace", phones: [{ number: "+12025550181" }] },
    { givenName: "Bob", phones: [{ number: "12" }] },
  );
  await makeInviteLink(service, await makeWorkOrder(service, "Fix the lift"));
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  // It stands among the last rows, which aren't always drawn.
  await phone.type("Search Work Orders", "lift");
  await tap(phone, "Fix the lift", "Assigned to", "Assign to Someone", "Choose from Phone Contacts");
  await tap(phone, "Ada Lovelace", "Full User", "Bob", "Full User", "Invite");
  await phone.see("Some invites could not be sent, see above.");
  await phone.back();
  await phone.see("DETAILS");
  await phone.see("Ada Lovelace");
});
