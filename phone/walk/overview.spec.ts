import { signIn, test } from "../fixture";
import { visit } from "../steps";

test("the overview, its first visit and its sheets", async ({ phone, service }) => {
  await service.control("forget-overview", { email: service.people.member });
  await signIn(phone, service, service.people.member);
  await phone.see("Find out what you need to get done at a glance!");
  await phone.back();
  await phone.see("First Steps With Zelmorant");
  await phone.see("Recent Activity");

  await phone.tap("Assigned To My Teams");
  await phone.tap("Cancel");
  await phone.seeNo("Select a Team");
  await visit(phone, /^Overdue Work Orders: /, /#\d+/);
  await phone.tap("Create");
  await phone.see("What would you like to Create?");
  await phone.tap("Request");
  await phone.see("New Request");
  // The sheet closes under the form, on a screen that is soon no longer drawn.
  await phone.skip(2000);
  await phone.back();
  await phone.see("Recent Activity");
  await phone.seeNo("What would you like to Create?");
  await phone.tap("View All");
  await phone.see("Paint the corridor of the first floor");
});
