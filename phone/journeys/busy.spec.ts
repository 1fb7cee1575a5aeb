import { assignProcedure, getArrived, TITLE } from "../../e2e/support/offlineWork";
import { makeWorkOrder } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { signInToMore, tap } from "../steps";

test("a press saves the letters and taps that came just before it", async ({ phone, service }) => {
  await signInToMore(phone, service, "Meters", "Boiler Temperature", "Record Reading");
  await phone.type(0, "150");
  await phone.hurry([0, "1501"], "Submit");
  await phone.see("1501 °C");

  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Create", "Create Work Order", /^Assign to/);
  await phone.hurry("Grace Okafor", "Marco Silva", "Done");
  await phone.type(0, "Pump le");
  await phone.hurry([0, "Pump leaks badly"], "Create");
  await phone.see("DETAILS");
  expect(phone.read()).toEqual(expect.arrayContaining(["Pump leaks badly", "Grace Okafor", "+1"]));
});

test("the next answer saves the last digits of a number", async ({ phone, service }) => {
  const id = await assignProcedure(service);
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, TITLE, "Start Procedure");
  await phone.type("Pressure", "7");
  await phone.hurry(["Pressure", "7.5"], "PASS");
  await expect
    .poll(() => getArrived(service, id))
    .toMatchObject({ rows: { Pressure: ["7.5"], Valve: ["PASS"] } });
});

test("a press together with a slip that disables its button doesn't close the sheet", async ({
  phone,
  service,
}) => {
  const id = await makeWorkOrder(service, "Fix the lift");
  phone.device.initialUrl = `${service.url}/?type=WORK_ORDER&workOrderId=${id}`;
  await signIn(phone, service, service.people.admin);
  await tap(phone, "Other Costs", "Amelia Hart", "Travel", "Next");
  await phone.type("Cost", "12.5");
  await tap(phone, "Done", "$12.50", "My Other Costs", /^Travel/, "Edit", "Next");
  await phone.type("Cost", "15");
  await phone.hurry(["Cost", "15a"], "Done");
  await phone.see("Enter a valid cost.");
  await phone.type("Cost", "15");
  await phone.tap("Done");
  await phone.see("$15.00");
});

test("what is typed into two fields at once counts in both", async ({ phone, service }) => {
  const id = await makeWorkOrder(service, "Fix the lift");
  phone.device.initialUrl = `${service.url}/?type=WORK_ORDER&workOrderId=${id}`;
  await signIn(phone, service, service.people.admin);
  await tap(phone, "Time", "Work Time", "Next");
  await phone.hurry(["hours", "2"], ["minutes", "30"], "Done");
  await phone.see("2h 30m 0s");
});

test("Enter sends the letters that came just before it", async ({ phone, service }) => {
  phone.start();
  await tap(phone, "Log In", "Sign in via email address instead");
  await phone.type(0, "a");
  await phone.hurry([0, `${service.people.member}\n`]);
  await phone.see(`We just sent a code to ${service.people.member}. What is it?`);
});
