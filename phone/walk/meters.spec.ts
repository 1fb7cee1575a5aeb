import { ask } from "../../e2e/support/service";
import { signIn, test } from "../fixture";
import { getIds, signInToMore, tap, visit } from "../steps";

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
  await phone.see("1400");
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

test("a new meter, a new trigger, and the long lists of triggers and work orders", async ({
  phone,
  service,
}) => {
  const [meterId] = await getIds(service, "meters", "Forklift");
  // Each passes the trigger.
  for (const value of [1500, 1750, 2000, 2250]) {
    await ask(
      service,
      `mutation { createMeterReading(input: { meterReading: { meterId: ${meterId}, value: ${value} } }) { success } }`,
    );
  }
  await service.control("experimental", { feature: "meterIoT" });
  await signInToMore(phone, service, "Meters");
  await visit(phone, "Create", "Enter Meter Name");
  await phone.tap("Forklift Hours");
  await visit(phone, "See All", "Change the oil of forklift 07");
  await tap(phone, "READING HISTORY", "2250 hours");
  await phone.tap("More", { role: "button" });
  await visit(phone, "Edit Meter Reading", "Submit");
  await phone.back();
  await phone.back();

  await phone.tap("Tank Level");
  await visit(phone, "See All", /^Edit /);
  await tap(phone, "New Work Order Trigger", "Tap to select", "is below", "Advanced Properties");
  await phone.type("Data points", "3");
  await phone.see(/3 out of 3 .* 180 minutes/);
});
