import { makeWorkOrder } from "../../e2e/support/service";
import { signIn, test } from "../fixture";
import { tap, visit } from "../steps";

test("a work order's details, procedure, parts, time, costs and exports", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Coolant pump 3 is leaking at the shaft seal");

  await test.step("more info and categories", async () => {
    await visit(phone, "More Info", "Created By");
    await visit(phone, "Categories", "Damage");
  });

  await test.step("parts", async () => {
    await phone.tap("Parts");
    await phone.tap("Edit");
    await phone.type("Enter needed quantity", "2");
    await phone.tap("Done");
    await phone.see("Updated successfully!");
    await phone.back();
  });

  await test.step("time", async () => {
    await phone.tap("Time");
    await phone.tap("My Time");
    await phone.tap("Create time entry");
    await phone.tap("Next");
    await phone.type("minutes", "20");
    await phone.tap("Done");
    await phone.see("Time Entry");
    await phone.back();
    await phone.back();
  });

  await test.step("costs", async () => {
    await phone.tap("Other Costs");
    await phone.tap("Create");
    await phone.see("Select User");
    await phone.back();
    await visit(phone, "My Other Costs", "User Other Costs");
    await phone.back();
  });

  await test.step("exports", async () => {
    await phone.tap("More");
    await visit(phone, "Export to PDF", "Image Size");
    await phone.tap("More");
    await visit(phone, "Email to Vendors", "Custom Message");
  });

  await test.step("the timer and its sheet", async () => {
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
  });

  await test.step("the procedure and the comments", async () => {
    // The field still has the focus as its screen goes.
    await phone.type("Remarks", "Dry again");
    await phone.tap("Back");
    await phone.see("5 Steps Completed");
    await phone.tap("COMMENTS");
    await phone.see("I can help from two o'clock.");
  });
});

test("time and costs are edited, and the work is completed", async ({ phone, service }) => {
  const id = await makeWorkOrder(service, "Fix the lift");
  phone.device.initialUrl = `${service.url}/?type=WORK_ORDER&workOrderId=${id}`;
  await signIn(phone, service, service.people.admin);
  await tap(phone, "Time", "Next");
  await phone.type("minutes", "20");
  await tap(phone, "Done", "20m 0s", "My Time", /^Work Time - /, "Edit", "Inspection Time", "Next", "Done");
  await phone.see("Inspection Time");
  await phone.back();
  await phone.back();

  await tap(phone, "Other Costs", "Amelia Hart", "Travel", "Next");
  await phone.type("Cost", "12.5");
  await tap(phone, "Done", "$12.50", "My Other Costs", /^Travel/, "Edit", "Next");
  await phone.type("Cost", "14");
  await phone.tap("Done");
  await phone.see("$14.00");
  await phone.back();
  await phone.back();

  await phone.see("Start Timer");
  await phone.tap("Done");
  await phone.seeNo("Start Timer");
});
