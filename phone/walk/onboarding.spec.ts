import type { Service } from "../../e2e/fixture";
import { ask, makeInviteLink, makeWorkOrder } from "../../e2e/support/service";
import { makeNewcomer, NEWCOMER, spareTheTours } from "../../e2e/support/onboardingSteps";
import { signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";
import { signInToMore, tap, visit } from "../steps";

/** Longer than any of the animations. */
const ANIMATION = 4000;

async function signUp(phone: Phone, code: string) {
  phone.start();
  await phone.tap("Try for Free");
  await phone.type("What is your full name?", "Ada King");
  await phone.tap("Next");
  await phone.type("Mobile Phone Number", "+44 20 7946 0991");
  await phone.tap("Sign Up", { role: "button" });
  await phone.type(/We just sent a code/, code);
  await phone.see("Complete your profile");
  await phone.type(/email/i, "ada@new.example");
  await phone.tap("Next");
}

async function createOrganization(phone: Phone, code: string) {
  await signUp(phone, code);
  await phone.see(/Nice to see you/);
  await phone.skip(ANIMATION);

  await phone.type("What’s your organization name?", "Harbour Hotel");
  await phone.tap("Next");
  await phone.see("Add Harbour Hotel’s logo");
  await phone.tap("Next");
  await phone.tap("Hospitality");
  await phone.tap("Next");
}

test("a first work order is shared", async ({ phone, service }) => {
  await createOrganization(phone, service.code);
  await phone.tap("Create your first Work Order");
  await phone.type("What needs to be done?", "Fix the lift");
  await phone.tap("Next");
  await phone.see("Add or take pictures");
  await phone.tap("Next");
  await phone.tap("Share Work Order Link");
  await phone.tap("I’m done sharing");
  await phone.see(/your first Work Order was created/);
  await phone.skip(ANIMATION);
  await phone.see("Start Tour");
});

test("several work orders, and their sheet", async ({ phone, service }) => {
  await service.control("onboarding", { nextStep: "CREATOR_CREATE_MULTIPLE_WORK_ORDER_FLOW" });
  await createOrganization(phone, service.code);
  await phone.type("What needs to be done?", "Fix the lift");
  await phone.tap("Add");
  await phone.see("Assign");
  await phone.tap("Done");
  await phone.see("Add Users");
  await phone.tap("Skip");
  await phone.tap("Fix the lift", { role: "button" });
  await phone.tap("Assign Work Order");
  await phone.tap("Assign to Me");
  await phone.see("Assigned to");
});

test("inviting from the address book", async ({ phone, service }) => {
  phone.device.contacts.push({ givenName: "Bo", familyName: "Dam", phones: [{ number: "+14155550142" }] });
  await service.control("onboarding", { nextStep: "CREATOR_INVITE_FLOW" });
  await createOrganization(phone, service.code);
  await visit(phone, "Add details manually", "Full Name (required)");
  await phone.tap("Choose from your Contacts");
  await phone.tap(/Bo Dam/);
  await phone.tap("Next");
  await phone.tap("Send Invites");
  await phone.see("Start Tour");
});

test("the tour over the tabs", async ({ phone, service }) => {
  await service.control("tour", { email: service.people.admin });
  await signIn(phone, service, service.people.admin);
  await tap(phone, "Start Tour", "Next", "Next", "Next");
  await phone.see("Create your first Work Order");
});

test("the modals of the More tab", async ({ phone, service }) => {
  await service.control("experimental", { feature: "onboardingFlows" });
  await signIn(phone, service, service.people.admin);
  await phone.tap("More", { role: "tab" });
  await phone.tap("Reporting");
  await phone.tap("Send me the link");
  await phone.see("Link sent! Check your inbox.");
  await phone.back();
  await phone.tap("Show Reopen App Modal");
  await phone.see(/Invite Members to Organization/);
});

test("an invited person's profile", async ({ phone, service }) => {
  await service.control("onboarding", { firstStep: "INVITED_USER_ACTIVATE_PROFILE_FLOW" });
  await signUp(phone, service.code);
  await phone.see("What’s your work email address?");
  await phone.see("70%");
  await phone.tap("Skip");
  await phone.see("Add your profile picture");
  await phone.tap("Next");
  await phone.see("Create New Organization");
});

/** Signed in to an organization that holds nothing yet, without the tours. */
async function openEmptyOrganization(phone: Phone, service: Service) {
  phone.device.storage.set("authToken", await makeNewcomer(service));
  const query = `mutation { createOrganization(input: { organization: { name: "Harbour Hotel" } }) { organization { id } } }`;
  await ask(service, query, {}, NEWCOMER);
  await spareTheTours(service);
  phone.start();
}

test("what follows a first location", async ({ phone, service }) => {
  await openEmptyOrganization(phone, service);
  await phone.tap("Assets", { role: "tab" });
  await phone.tap(/Locations/i, { role: "tab" });
  await phone.tap("Create");
  await phone.type(0, "Lobby");
  await phone.tap("Create");
  await phone.tap("Link to a Vendor");
  await phone.see("Add Vendors");
  await phone.back();
  await phone.tap("Skip for now");
  await phone.seeNo("Skip for now");
});

test("what explains a first work order, and what follows it and a first asset", async ({
  phone,
  service,
}) => {
  await openEmptyOrganization(phone, service);
  await phone.tap("Work Orders", { role: "tab" });
  await visit(phone, "Learn More", "Track your Work Orders");
  await tap(phone, "New Work Order", "Got it!", "Create Work Order");
  await phone.type(0, "Fix the lift");
  await phone.tap("Create");
  await phone.see("You’ve created “Fix the lift” successfully!");
  await phone.tap("Skip for now");
  await phone.back();

  await phone.tap("Assets", { role: "tab" });
  await phone.tap("Create");
  await phone.type(0, "Lift");
  await phone.tap("Create");
  await phone.see("You’ve created “Lift” successfully!");
});

test("the industry's features, and the demo from its start to its end", async ({ phone, service }) => {
  await service.control("experimental", { feature: "onboardingFlows" });
  await signInToMore(phone, service);
  await visit(phone, "Show Onboarding Features Sheet", "Plus All These Manufacturing/Industrial Features");
  await tap(phone, "Show Demo Mode Start Modal", "Start Demo", "Learn More");
  await phone.see("Never Miss Preventive Maintenance");
  await tap(phone, "End Demo", "Erase Sample Content");
  await phone.see("TO DO");
  await phone.seeNo("You’re on Demo Mode.");
});

test("somebody without an organization joins by a link", async ({ phone, service }) => {
  phone.device.storage.set("authToken", await makeNewcomer(service));
  await spareTheTours(service);
  phone.start();
  await phone.see("Create New Organization");
  await phone.openLink(await makeInviteLink(service));
  await phone.see("You are about to join Tidewater");
  await phone.tap("Confirm");
  await phone.see("Hello, Ada!");
});

test("a shared work order is taken", async ({ phone, service }) => {
  phone.device.initialUrl = await makeInviteLink(service, await makeWorkOrder(service, "Fix the lift"));
  await signIn(phone, service, service.people.admin);
  await phone.tap("Assign This Work Order To Me");
  await phone.see("Overview");
});
