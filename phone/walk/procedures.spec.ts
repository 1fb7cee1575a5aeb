import { signIn, test } from "../fixture";

test("the library, a template's fields and signature block, and the editors", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap("Procedures");
  await phone.tap("Yearly Boiler Service");
  await phone.see("Choose an option");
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
  await phone.tap("Save Field");
  await phone.tap("Create");
  await phone.see("Use in new Work Order");
});
