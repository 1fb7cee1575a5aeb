import { makeInviteLink, makeWorkOrder, startWorkstation } from "../../e2e/support/service";
import { expect, test } from "../fixture";
import { signInToMore, tap, visit } from "../steps";

test("signing up", async ({ phone, service }) => {
  phone.start();
  await phone.tap("Try for Free");
  await phone.type("What is your full name?", "Ada King Lovelace");
  await phone.tap("Next");
  await phone.see("Hey Ada, sign up with your mobile phone number");
  await phone.type("Mobile Phone Number", "+44 20 7946 0991");
  await phone.see("Select country, GB +44");
  await phone.tap("Sign Up", { role: "button" });
  await phone.type(/We just sent a code/, service.code);

  await phone.see("Complete your profile");
  await phone.type(/email/i, service.people.admin);
  await phone.tap("Next");
  await phone.see("This contact is taken already.");
});

test("a workstation's people and their PIN", async ({ phone, service }) => {
  phone.device.storage.set("authTokenOrganization", await startWorkstation(service));
  phone.start();
  await phone.type(0, "amelia");
  await phone.tap("Amelia Hart");
  for (const digit of "1234") await phone.tap(digit, { role: "button" });
  await phone.see("Overview");
});

test("the gates: a maintenance, and a version that is too old", async ({ phone, service }) => {
  const eta = new Date(Date.now() + 2 * 60 * 60 * 1000).toISOString();
  await service.control("maintenance", { message: "New machines are moving in.", eta });
  phone.start();
  await phone.see("The service should resume in about 2 hours.");

  await service.control("maintenance", { on: false });
  await service.control("versions", { deactivatedBeforeBuild: 1_000_000 });
  phone.start();
  await phone.tap("Get it on the Play Store");
  expect(phone.device.asked).toContainEqual({
    name: "openURL",
    value: expect.stringContaining("com.pellam.zelmorant"),
  });
});

test("the short sign-up, which asks for everything at once", async ({ phone, service }) => {
  // The first screen waits only a moment for the service's choice; the developers' row needs none.
  await service.control("experimental", { feature: "onboardingFlows" });
  await signInToMore(phone, service, "Reload on Email First Onboarding Flow");
  await phone.type(0, "Ada King");
  await phone.type(1, "ada@new.example");
  await phone.tap("Sign Up", { role: "button" });
  await phone.see("ada@new.example");
  await phone.see("40%");
  await phone.type(0, service.code);
  await phone.see("Tell us about your Organization");
});

test("a stranger looks at a shared work order, and is asked to sign up", async ({ phone, service }) => {
  phone.device.initialUrl = await makeInviteLink(service, await makeWorkOrder(service, "Fix the lift"));
  phone.start();
  await phone.see("has assigned you the following work order in Tidewater Group");
  await tap(phone, "View Work Order", "Start Timer");
  await phone.see("sign up to the Tidewater Group team.");
  await phone.tap("Sign Up", { role: "button" });
  await phone.see("Join Tidewater Group and get your work done!");
  await phone.type("What is your full name?", "Ada King");
  await phone.tap("Next");
  await visit(phone, /^Select country/, "Albania");
});

test("another organization is entered from the top bar, and a link leads back", async ({
  phone,
  service,
}) => {
  const workOrderId = await makeWorkOrder(service, "Fix the lift");
  await signInToMore(phone, service, "Switch Organization", "Lakeside Clinic");
  await phone.see("Devices");
  await phone.openLink(`${service.url}/?type=WORK_ORDER&organizationId=1&workOrderId=${workOrderId}`);
  await phone.see("Fix the lift");
  await phone.see("COMMENTS");
});

test("a new PIN is chosen, and the device becomes a workstation", async ({ phone, service }) => {
  await signInToMore(phone, service, "View Settings", "Workstation Mode", "Change your PIN");
  for (const digit of "4321") await phone.tap(digit, { role: "button" });
  await tap(phone, "Change your PIN", "OK", "Turn this Device into a Workstation", "Continue", "Marco Silva");
  await phone.tap("Email");
  await phone.see("Your PIN has been emailed to you!");
});
