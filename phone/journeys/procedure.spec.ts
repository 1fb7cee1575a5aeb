import type { Service } from "../../e2e/fixture";
import { assignProcedure, fillRow, getArrived, TITLE } from "../../e2e/support/offlineWork";
import { makeWorkOrder, refuse } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";
import { goOffline, goOnline, signInForOfflineWork, signInToMore, tap } from "../steps";

async function startProcedure(phone: Phone, service: Service): Promise<number> {
  const id = await assignProcedure(service);
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, TITLE, "Start Procedure");
  return id;
}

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

test("a reading that was being typed when the app ended waits in its field", async ({ phone, service }) => {
  const { workOrderId } = Object(await service.control("long-procedure", { fields: 10 }));
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Audit of 10 steps", "Start Procedure");
  // A slip that was taken back doesn't.
  for (const text of ["D", ""]) await phone.type("Step 2", text);
  await phone.type("Step 3", "42");
  await phone.setAppState("background");
  phone.start();
  await phone.see("Your last change here may not have arrived. Please check.");
  await phone.tap("OK");
  await tap(phone, "Audit of 10 steps", "Start Procedure");
  await phone.see("42");
  await fillRow(service, workOrderId, "Step 2", 'value: "Wet"');
  await phone.see("Wet");
  await tap(phone, /Tap to try updating again/, "Try Again", "Back");
  await phone.see("2 Steps Completed");
});

test("a note that was being typed when the app ended is saved with the step's next answer", async ({
  phone,
  service,
}) => {
  const id = await startProcedure(phone, service);
  await tap(phone, "FLAG", "Add note");
  await phone.type("Enter Note", "Seal leaks");
  phone.start();
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, TITLE, /^(Start|View) Procedure$/);
  await phone.see("Seal leaks");
  await phone.tap("FAIL");
  await expect
    .poll(async () => (await getArrived(service, id)).rows)
    .toMatchObject({ Valve: ["FAIL", "Seal leaks"] });
});

test("a remark that was being typed when the phone was locked reaches the service meanwhile", async ({
  phone,
  service,
}) => {
  const id = await startProcedure(phone, service);
  await phone.type("Remarks", "Dusty");
  await phone.setAppState("background");
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Remarks: ["Dusty"] });
});

test("a note that is being typed stays while the answer above it is changed", async ({ phone, service }) => {
  const id = await assignProcedure(service);
  const getAnswers = async () => (await getArrived(service, id)).rows;
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, TITLE, "Start Procedure", "FAIL", "Add note");
  await phone.type("Enter Note", "Leaks");
  await phone.tap("FLAG");
  await expect.poll(getAnswers).toEqual({ Valve: ["FLAG"] });
  // Until the field has stopped saying that it saves.
  await phone.skip(3000);
  await refuse(service, "FillWorkOrderFormValue");
  await tap(phone, "PASS", /Tap to try updating again/, "Drop the changes", "Back");
  await expect.poll(getAnswers).toEqual({ Valve: ["FLAG", "Leaks"] });
});

test("a note doesn't replace a colleague's either where a choice has failed while it was typed", async ({
  phone,
  service,
}) => {
  const id = await startProcedure(phone, service);
  await tap(phone, "FLAG", "Add note");
  await phone.type("Enter Note", "Leaks");
  await fillRow(service, id, "Valve", 'notes: "Sealed"');
  await fillRow(service, id, "Remarks", 'value: "Wet"');
  await phone.see("Wet");
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "cut" });
  await tap(phone, "FAIL", "Back");
  await phone.see(/changed meanwhile.*Sealed/s);
  expect((await getArrived(service, id)).rows).toMatchObject({ Valve: ["FLAG", "Sealed"] });
});

for (const [field, answer, correction, theirs] of [
  ["Remarks", "Dry", "Dry now", "Wet"],
  ["Pressure", "42", "4..3", "77"],
] as const)
  test(`a correction of "${field}" that was given up neither replaces nor hides what a colleague answers then`, async ({
    phone,
    service,
  }) => {
    const id = await startProcedure(phone, service);
    await refuse(service, "FillWorkOrderFormValue");
    await phone.type(field, answer);
    await tap(phone, "Back", "OK", "Start Procedure");
    await phone.type(field, correction);
    await tap(phone, /Tap to try updating again/, "Drop the changes");
    await fillRow(service, id, field, `value: "${theirs}"`);
    await phone.see(theirs);
    await tap(phone, "Back", "View Procedure", "PASS");
    await expect
      .poll(async () => (await getArrived(service, id)).rows)
      .toEqual({ [field]: [theirs], Valve: ["PASS"] });
  });

test("a number is saved as soon as the next step is answered, though the keyboard is still up", async ({
  phone,
  service,
}) => {
  const id = await startProcedure(phone, service);
  await phone.type("Pressure", "7.5");
  await phone.tap("PASS");
  await expect
    .poll(async () => (await getArrived(service, id)).rows)
    .toEqual({ Pressure: ["7.5"], Valve: ["PASS"] });
});

test("whoever leaves with the keyboard up replaces no colleague's text unseen", async ({
  phone,
  service,
}) => {
  const id = await startProcedure(phone, service);
  await phone.type("Remarks", "Dry");
  await fillRow(service, id, "Remarks", 'value: "Wet"');
  // It brings the colleague's text along.
  await fillRow(service, id, "Valve", 'value: "FLAG"');
  await phone.see(/show the flagged issue/);
  await phone.tap("Back");
  await phone.see(/replace it\.\sWet/);
  expect((await getArrived(service, id)).rows).toEqual({ Remarks: ["Wet"], Valve: ["FLAG"] });
});

test("an answer that is changed offline after a note is shown", async ({ phone, service }) => {
  await assignProcedure(service);
  await signInForOfflineWork(phone, service);
  await goOffline(phone);
  await tap(phone, TITLE, "Start Procedure", "FAIL", "Add note");
  await phone.type("Enter Note", "Leaks");
  await phone.tap("FLAG");
  await phone.type("Remarks", "Dry");
  await phone.see(/show the flagged issue/i);
  await phone.tap("PASS");
  await phone.seeNo(/show the flagged issue/i);
});

test("a press on another section of the editor takes the keyboard from the one that was typed in", async ({
  phone,
  service,
}) => {
  await signInToMore(phone, service, "Procedures", "Yearly Boiler Service", "Edit");
  await phone.type("Restarted at", "Begun at");
  await phone.tap("Reading will be entered here");
  await phone.type("Begun at", "Begun on");
  await tap(phone, "Save Field", "Done");
  await phone.see("Use in new Work Order");
  await phone.see("Begun on");
});

for (const connection of ["online", "offline"])
  test(`what is being typed with a tablet's own keyboard counts when the work is marked as done ${connection}`, async ({
    phone,
    service,
  }) => {
    const rows = [{ type: "NUMBER", label: "Pressure" }];
    const id = await makeWorkOrder(service, "Check the hoist", service.people.member, rows);
    phone.device.hasKeyboard = true;
    await signInForOfflineWork(phone, service);
    if (connection === "offline") await goOffline(phone);
    await tap(phone, "Check the hoist", "Start Procedure");
    await phone.type("Pressure", "4..2");
    await phone.tap("Mark as Done");
    await phone.see(/must be a number/);
    await phone.tap("OK");
    await phone.type("Pressure", "42");
    await phone.tap("Mark as Done");
    if (connection === "offline") {
      await phone.see(/^Data will be synced/);
      await tap(phone, "Back", "Back");
      await goOnline(phone);
    }
    await expect
      .poll(() => getArrived(service, id))
      .toMatchObject({ status: "DONE", rows: { Pressure: ["42"] } });
  });
