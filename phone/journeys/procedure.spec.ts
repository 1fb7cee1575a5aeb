import { signIn, test } from "../fixture";

test("a reading is saved when the procedure is left with the keyboard up, and waits there if it is no number", async ({
  phone,
  service,
}) => {
  await service.control("long-procedure", { fields: 350 });
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Audit of 350 steps");
  await phone.tap("Start Procedure");
  await phone.type("Step 3", "4.2.");
  await phone.tap("Back");
  await phone.tap("Start Procedure");
  await phone.see("Value must be a number.");
  await phone.type("Step 3", "42");
  await phone.tap("Back");
  await phone.see("1 Step Completed");
});
