import { signIn, test } from "../fixture";

test("the meters, a reading with its chart, a trigger, and the form", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap("Meters");
  await phone.tap("Forklift Hours");
  await phone.tap("Edit Change the oil of forklift 07");
  await phone.see("1500 hours");
  await phone.back();

  await phone.tap("Record Reading");
  await phone.type(0, "1501");
  await phone.tap("Submit");
  await phone.see("1,400");
  await phone.tap("1501 hours");
  await phone.see(/This Reading triggered/);
  await phone.back();

  await phone.tap("More", { role: "button" });
  await phone.tap("Edit Meter");
  await phone.tap("Measurement Unit");
  await phone.tap("bar");
  await phone.tap("Update");
  await phone.see("1501 bar");
});
