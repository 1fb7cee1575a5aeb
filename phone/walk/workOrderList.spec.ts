import { signIn, test } from "../fixture";

test("the lists of work orders, their calendar and their filters", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Requested by Grace Okafor");
  await phone.tap("DONE");
  await phone.seeNo("Lift stops between the floors");
  await phone.tap("TO DO");

  await phone.tap("Schedule");
  await phone.seeNo("TO DO");
  await phone.tap("Schedule");

  await phone.tap("Filter");
  await phone.tap("Asset");
  await phone.see("Guest Lift");
  await phone.back();
  await phone.tap("Priority");
  await phone.tap("High");
  await phone.tap("Save Filter");
  await phone.type(0, "Urgent work");
  await phone.tap("Done");
  await phone.seeNo("Save to My Filters");
  await phone.tap("Urgent work");
  await phone.see("Urgent work");
});
