import { signIn, test } from "../fixture";
import { visit } from "../steps";

test("the More tab, the account, the organization and its categories", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap("Account");
  await phone.tap("First Day of the Week");
  await phone.see("Sunday");
  await phone.back();
  await phone.seeNo("Sunday");
  await visit(phone, "Language", "Español (Beta)");
  await visit(phone, "Offline Settings", "Update cache when:");
  await phone.back();

  await phone.tap("View Settings");
  await phone.tap("Advanced Features");
  await phone.see("Time tracking");
  await phone.back();
  await phone.tap("General Settings");
  await phone.tap("Currency");
  await phone.tap("Euro");
  await phone.see("EUR (€)");
  await phone.seeNo("Select currency");
  await visit(phone, "Date Format", /^YYYY/);
  await phone.back();
  await visit(phone, "Export Data", "Additional Options");
  await visit(phone, "Tidewater Group", "Organization Name");

  await phone.tap("Categories");
  await visit(phone, "Create", "Enter Category Name");
  await phone.tap("Electrical");
  await phone.see("Created On");
  await phone.tap("Edit");
  await phone.type("Enter Category Name", "Wiring");
  await phone.tap("Update");
  await phone.see("Created On");
});
