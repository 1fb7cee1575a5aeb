import { signIn, test } from "../fixture";
import { tap, visit } from "../steps";

test("the library, a template's fields and signature block, and the editors", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap("Procedures");
  await phone.tap("Yearly Boiler Service");
  await phone.tap("Choose an option");
  await phone.seeNo("Choose an option");
  await phone.back();
  await phone.tap("More", { role: "button" });
  await visit(phone, "See Procedure Details", "6 steps");
  await phone.back();

  await phone.tap("Room Turnover");
  await phone.tap("Soap");
  await phone.tap("Tap here to sign");
  await phone.see("Sign below:");
  await phone.tap("Close");

  await phone.tap("Edit");
  await phone.type("Enter Procedure Name", "Room Check");
  await phone.tap("Save Field");
  await phone.see("Name saved!");
  await phone.tap("Reorder");
  await phone.tap("Done Reordering");
  await phone.tap("Done");
  await phone.back();

  await phone.tap("Create");
  await phone.tap("＋ Add Field");
  await phone.type("Enter Field Name", "Gutters");
  await phone.tap("Checkbox");
  await phone.tap("Checklist");
  await phone.type("Option 1", "Clear");
  await tap(phone, /Add Option/);
  await phone.type("Option 2", "Blocked");
  await tap(phone, "Reorder Options", "Done Reordering", "Save Field");
  await phone.tap("Create");
  await phone.see("Use in new Work Order");
});

test("a work order's own procedure asks for a meter, and is edited afterwards", async ({
  phone,
  service,
}) => {
  phone.device.initialUrl = `${service.url}/?type=WORK_ORDER_CREATE`;
  await signIn(phone, service, service.people.admin);
  await phone.type("Replace the filter of pump 3", "Walk the roof");
  await phone.tap("Add Procedure");
  await visit(phone, "Select Procedure Template", "Monthly Pump Inspection");
  await tap(phone, "Add Procedure", "Create New Procedure");
  await phone.type("Enter Field Name", "Water");
  await tap(phone, "Checkbox", /^Meter/, /Select.* Meter/, "Pool Water", "Save Field", "Done", "No");
  await tap(phone, "Create", "Edit", /^Steps/);
  await phone.see("Enter Field Name");
});

test("a procedure of the public library is imported", async ({ phone, service }) => {
  phone.device.initialUrl = `${service.url}/?type=GPL_IMPORT_PROCEDURE&gpl_procedure_uid=forklift`;
  await signIn(phone, service, service.people.admin);
  await tap(phone, "Tidewater Group", "Confirm", "Take me to the Procedure");
  await phone.see("Brakes");
});
