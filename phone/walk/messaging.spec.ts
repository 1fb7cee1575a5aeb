import { getInputs } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { tap, visit } from "../steps";

test("conversations, a thread, its details and a new message", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Messages", { role: "tab" });
  await phone.tap("Summer Renovation");
  await phone.type("Write a message…", "Blue, please");
  await phone.tap("Send");
  await phone.see("Blue, please");
  await phone.tap("Group Chat");
  await phone.see("Members (4)");
  await phone.tap("Add Members");
  await phone.tap("Cancel");
  await phone.tap("Edit Group Info");
  await phone.tap("Save");
  await phone.see("Members (4)");
  // Its only picture is a member's, and mustn't become the group's.
  expect((await getInputs(service, "EditConversation"))[0]).not.toHaveProperty("img");
  await phone.back();
  await phone.back();
  await tap(phone, "Everybody", "Everybody");
  await visit(phone, "See All", "Amelia Hart");
  await phone.back();
  await phone.back();
  await phone.tap("New Message");
  await phone.see("People");
});

test("the activity stream", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap(/View Settings/);
  await phone.tap("Recent Activity");
  await phone.tap("Show Comments");
  await phone.see("Show All Updates");
});

test("a direct conversation with a picture and a file, and the other's details", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Messages", { role: "tab" });
  await phone.tap("Marco Silva");
  await phone.see("This is the old seal.");
  phone.device.picks.push({ name: "plan.pdf", type: "application/pdf", content: Buffer.from("%PDF") });
  await tap(phone, "My Files", "Send");
  await phone.see("plan.pdf");
  await phone.tap("Marco Silva", { role: "button" });
  await phone.see(service.people.member);
});
