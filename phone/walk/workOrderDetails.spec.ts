import { signIn, test } from "../fixture";
import { visit } from "../steps";

test("a work order's details, procedure, parts, time, costs and exports", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Coolant pump 3 is leaking at the shaft seal");

  await visit(phone, "More Info", "Created By");
  await visit(phone, "Categories", "Damage");

  await phone.tap("Parts");
  await phone.tap("Edit");
  await phone.type("Enter needed quantity", "2");
  await phone.tap("Done");
  await phone.see("Updated successfully!");
  await phone.back();

  await phone.tap("Time");
  await phone.tap("My Time");
  await phone.tap("Create time entry");
  await phone.tap("Next");
  await phone.type("minutes", "20");
  await phone.tap("Done");
  await phone.see("Time Entry");
  await phone.back();
  await phone.back();

  await phone.tap("Other Costs");
  await phone.tap("Create");
  await phone.see("Select User");
  await phone.back();
  await visit(phone, "My Other Costs", "User Other Costs");
  await phone.back();

  await phone.tap("More");
  await visit(phone, "Export to PDF", "Image Size");
  await phone.tap("More");
  await visit(phone, "Email to Vendors", "Custom Message");

  await phone.tap("Done");
  await phone.tap("Take me there!");
  await phone.tap("Start Timer");
  await phone.tap("Pause");
  await phone.see("Resume");

  // The keyboard hides the footer, but not the sheet that was opened from it.
  await phone.tap("Work Time");
  await phone.tap("Next");
  await phone.type("Hourly Rate", "45");
  await phone.tap("Done");
  await phone.seeNo("Set Hourly Rate");

  // The field still has the focus as its screen goes.
  await phone.type("Remarks", "Dry again");
  await phone.tap("Back");
  await phone.see("5 Steps Completed");
  await phone.tap("COMMENTS");
  await phone.see("I can help from two o'clock.");
});
