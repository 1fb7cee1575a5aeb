import { signIn, test } from "../fixture";
import { tap } from "../steps";

test("the form of a work order, its sheets, and the pickers of people and vendors", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Create");
  await phone.tap("Create Work Order");
  await phone.type("Replace the filter of pump 3", "Check the lift");
  await phone.tap("Assign to");
  await phone.tap("Night Shift");
  await phone.tap("Done");
  await phone.tap("Vendors");
  await phone.tap("Skyline Lifts");
  await phone.tap("Done");
  await tap(phone, "Categories", "Preventive", "Done");
  await tap(phone, "Parts Needed", "Door Sensor", "Next");
  await phone.type("Enter needed quantity", "25");
  await phone.tap("Done");

  await phone.tap("Due Date & Schedule");
  await tap(phone, "15", "Set Due Time");
  // Whoever dismisses the dialog has set no time.
  await phone.back();
  await tap(phone, "Set Due Time", "OK");
  await phone.see(/\d:\d\d.[AP]M/);
  await phone.tap("Done");
  await phone.tap("Schedule");
  await phone.tap("Periodically");
  await phone.tap("Monthly");
  await phone.tap("1 month");
  await phone.tap("3 months");
  await phone.tap("Done");
  await phone.tap("Start Date");
  await phone.tap("Done");
  await phone.see("1 day before");
  await phone.tap("Create");
  await phone.tap("Edit");
  await phone.see("Update");
});

test("what the organization requires is told under each row", async ({ phone, service }) => {
  const email = service.people.admin;
  await service.control("form-fields", { email, required: ["location", "assignees", "tags", "attachments"] });
  await signIn(phone, service, email);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Create");
  await phone.tap("Create Work Order");
  await phone.see("Assign Location");
  await phone.tap("Create");
  await phone.see("At least one category is required.");
});
