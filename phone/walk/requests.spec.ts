import { signIn, test } from "../fixture";

test("a requester's list, form and details", async ({ phone, service }) => {
  await signIn(phone, service, service.people.requester);
  await phone.see("The tap in room 101 drips");
  await phone.tap("Create");
  await phone.type(0, "The gate is stuck");
  await phone.tap("Create");
  await phone.see("Pending review");
  await phone.tap("Edit");
  await phone.tap("High");
  await phone.tap("Update");
  await phone.see("High Priority");
  await phone.tap("Cancel Request");
  await phone.type("Add a reason (optional)", "It moves again.");
  await phone.tap("Cancel Request");
  await phone.see("Declined");
});
