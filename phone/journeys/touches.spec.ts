import { toStoredState } from "../../e2e/fixture";
import { expect, signIn, test } from "../fixture";
import { find } from "../played/screen/find";
import type { View } from "../played/screen/View";
import { signInToMore, tap } from "../steps";

const isBackdrop = ({ props }: View) => props.importantForAccessibility === "no-hide-descendants";

test("the back button closes a sheet, then the screen, and then leaves the app", async ({ phone }) => {
  phone.start();
  await phone.tap("Log In");
  await phone.tap("+1");
  await phone.see("Afghanistan");
  await phone.back();
  await phone.seeNo("Afghanistan");
  await phone.see("Sign in via email");
  await phone.back();
  await phone.see("Try for Free");
  expect(phone.device.asked).not.toContainEqual({ name: "leaveApp" });
  await phone.back();
  expect(phone.device.asked).toContainEqual({ name: "leaveApp" });
});

test("a sheet goes when it is dragged far by its handle or its title", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Filter");
  await phone.tap("Priority");
  await phone.tap("High");

  await phone.tap("Save Filter");
  await phone.dragDown(({ props }) => props.width === 36 && props.height === 4, 300);
  await phone.seeNo("Save to My Filters");

  await phone.tap("Save Filter");
  await phone.dragDown("Save to My Filters", 15);
  await phone.dragDown("Save to My Filters", 300);
  await phone.seeNo("Save to My Filters");
});

test("a drag beside a sheet closes it, and not the sheet below it", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Create", "Create Work Order", "Due Date & Schedule", "15", "Done");
  await tap(phone, "Schedule", "Periodically", "Monthly", "1 month");
  await phone.see("3 months");
  // It follows a finger once it has come in.
  await phone.skip(1000);
  await phone.dragDown(isBackdrop, 600);
  await phone.seeNo("3 months");
  await phone.skip(1000);
  await phone.see("Periodically");
});

test("neither a tap beside a sheet nor a drag on its fields takes away what somebody has put in", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Replace the V-belt of conveyor 1");
  await tap(phone, "Other Costs", "Next");
  await phone.type("Cost", "42.5");
  await phone.switchKeyboard();
  await phone.dragDown(isBackdrop, 0);
  await phone.skip(1000);
  await phone.see("42.5");
  expect(phone.app.screen.focused).toBeUndefined();
  // A step back keeps it, too.
  await phone.back();
  await phone.tap("Next");
  await phone.see("42.5");
  // Nor does a later tap take it away.
  await phone.dragDown(isBackdrop, 0);
  await phone.dragDown("Cost", 300);
  await phone.skip(1000);
  await phone.see("42.5");
  await phone.back();
  await phone.back();
  await phone.seeNo("Next");

  phone.device.picks.push({ name: "Bill.pdf", type: "application/pdf", content: Buffer.from("Bill") });
  await tap(phone, "Other Costs", "Next", "Attach files or pictures", "My Files");
  await phone.see("Bill.pdf");
  await phone.skip(1000);
  await phone.dragDown(isBackdrop, 0);
  await phone.skip(1000);
  await phone.see("Bill.pdf");
  await phone.back();
  await phone.back();
  await phone.seeNo("Next");

  // The search below still has the focus when the next sheet opens.
  await phone.back();
  await phone.type("Search", "belt");
  await phone.tap("Create");
  await phone.see("Create Request");
  await phone.skip(1000);
  await phone.dragDown(isBackdrop, 0);
  await phone.seeNo("Create Request");
});

test("the first tap counts while the keyboard is up", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.type("Search", "lift stops");
  await phone.seeNo("Coolant pump 3");
  expect(phone.app.screen.focused).toBeDefined();
  await phone.tap("Lift stops between the floors");
  await phone.seeNo("Search results");

  // That list has sections; the kit has another for those without.
  await phone.back();
  await phone.tap("More", { role: "tab" });
  await phone.tap("Meters");
  await phone.type("Search", "forklift");
  await phone.seeNo("Pool Water");
  await phone.tap("Forklift Hours");
  await phone.see("Change the oil of forklift 07");
});

test("a drag on the few rows that a search has left hides the keyboard, and opens none", async ({
  phone,
  service,
}) => {
  const isTyping = () => !!phone.app.screen.focused;
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.type("Search", "lift stops");
  await phone.seeNo("Coolant pump 3");
  await phone.dragDown("Lift stops between the floors", -15);
  await expect.poll(isTyping).toBe(false);
  await phone.see("Search results");

  // That list has sections; the kit has another for those without.
  await phone.tap("More", { role: "tab" });
  await phone.tap("Meters");
  await phone.type("Search", "forklift");
  await phone.seeNo("Pool Water");
  await phone.dragDown("Forklift Hours", -15);
  await expect.poll(isTyping).toBe(false);
  await phone.see("Meters containing “forklift”");

  // Whoever writes a comment may look back meanwhile.
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Lift stops between the floors", /^Comments/i);
  await phone.type("Write a comment", "Hello");
  await phone.dragDown(/^Nobody is inside/, -15);
  await phone.skip(500);
  expect(isTyping()).toBe(true);
});

test("the first tap counts in a sheet that is drawn from inside a list", async ({ phone, service }) => {
  const stopwatch = {
    workOrderTimeForm: { workOrderId: 987_654, type: "WORK" },
    baseTime: 0,
    startedAt: 1000,
    startTime: 1000,
    stoppedAt: 61_000,
  };
  await signIn(phone, service, service.people.admin, toStoredState({ stopwatch: { 987_654: stopwatch } }));
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("00:01:00");
  await phone.tap("Other Time");
  await phone.type("Add a description", "Waiting for the crane");
  await phone.tap("Next");
  await phone.type("Hourly Rate", "42.5");
  await phone.tap("Done");
  await phone.seeNo("Hourly Rate");
});

test("the keyboard stays with its option when another one above it is removed", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await tap(phone, "Procedures", "Create", "＋ Add Field", "Checkbox", "Checklist");
  await phone.type("Option 1", "Oil");
  await phone.type("Option 2", "Rus");
  await phone.tap(/^Close$/);
  await phone.seeNo("Oil");
  const { screen } = phone.app;
  expect(find(screen.getViews(), "Rus")?.view.tag).toBe(screen.focused?.tag);
});

test("the keyboard stays with its field when the banner above it goes, or a choice above it changes", async ({
  phone,
  service,
}) => {
  // The phone itself calls it a fault when a field loses the keyboard so.
  await signInToMore(phone, service, "Meters", "Create", "Measurement Unit", "bar");
  await phone.tap("Create");
  await phone.see("You need provide a name");
  await phone.type("Enter Meter Name", "P");
  await phone.seeNo("You need provide a name");
  await phone.tap("Day");
  await phone.type("Expect a reading every", "3");
  await phone.tap("Week");
  await phone.see("Weeks");
});

test("a button stays above the keyboard that the next screen's field takes over", async ({ phone }) => {
  phone.start();
  await phone.tap("Try for Free");
  await phone.type("What is your full name?", "Ada King Lovelace");
  await phone.tap("Next");
  await phone.see("Mobile Phone Number");
  const getRoomBelow = () =>
    find(phone.app.screen.getViews(), "Sign Up")?.parents.some(
      ({ props }) => Number(props.paddingBottom) > 300,
    );
  await expect.poll(getRoomBelow).toBe(true);
  await phone.hideKeyboard();
  await expect.poll(getRoomBelow).toBe(false);
});

test("after a search for a location the keyboard doesn't type into the title", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Create", "Create Work Order", "Assign Location");
  await phone.type(0, "Hall");
  await phone.tap("Production Hall");
  await phone.see("New Work Order");
  expect(phone.app.screen.focused?.props).toBeUndefined();
});

test("the Enter of a scan that no field takes closes neither a sheet nor a form", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Create");
  await phone.see("Create Request");
  await phone.skip(1000);
  await phone.pressEnter();
  await phone.skip(1000);
  await phone.tap("Create Request");
  await phone.type(0, "Pump leaks");
  await phone.pressEnter();
  await phone.pressEnter();
  await phone.see("Pump leaks");
});
