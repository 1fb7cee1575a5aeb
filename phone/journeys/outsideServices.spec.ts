import { makeNewcomer, NEWCOMER, spareTheTours } from "../../e2e/support/onboardingSteps";
import { fillRow } from "../../e2e/support/offlineWork";
import { ask, makeWorkOrder } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { tap } from "../steps";

test("a notification opens its work order over an unfinished edit, and a sign-out ends push and chat", async ({
  phone,
  service,
}) => {
  Object.assign(phone.device.keys, {
    EXPO_PUBLIC_PUSH_APP_ID: "sample",
    EXPO_PUBLIC_SUPPORT_CHAT_APP: "sample",
    EXPO_PUBLIC_SUPPORT_CHAT_KEY: `android_sdk-${"0".repeat(40)}`,
  });
  const workOrderId = await makeWorkOrder(service, "Grease the lift");
  await signIn(phone, service, service.people.member);
  await phone.see(/^Hello/);
  const openWorkOrder = () => phone.openNotification({ type: "WORK_ORDER", workOrderId, organizationId: 1 });
  await openWorkOrder();
  await phone.tap("Edit");
  await phone.type("Grease the lift", "Grease the crane");
  await openWorkOrder();
  await phone.tap("Edit");
  await phone.see("Grease the lift");
  await phone.back();
  await phone.back();
  await phone.see("Grease the crane");
  await phone.back();
  await phone.back();

  const getAsked = (name: RegExp) => phone.device.asked.filter((it) => name.test(it.name));
  expect(getAsked(/Tag/).at(-1)).toMatchObject({ name: "push.addTag" });
  await phone.tap("More", { role: "tab" });
  await tap(phone, "Account", "Sign Out", "Yes, I want to sign out");
  await phone.see("Try for Free");
  expect(getAsked(/Tag/).at(-1)).toEqual({ name: "push.removeTag", value: ["user_id"] });
  expect(getAsked(/chat.log(in|out)/).map(({ name }) => name)).toEqual([
    "chat.loginUserWithUserAttributes",
    "chat.logout",
    "chat.loginUnidentifiedUser",
  ]);
});

test("what was typed into a sheet is offered again after a notification has led away from it", async ({
  phone,
  service,
}) => {
  phone.device.keys.EXPO_PUBLIC_PUSH_APP_ID = "sample";
  const openNew = async (title: string) => {
    const workOrderId = await makeWorkOrder(service, title);
    await phone.openNotification({ type: "WORK_ORDER", workOrderId, organizationId: 1 });
    await phone.see(title);
  };
  await signIn(phone, service, service.people.member);
  await phone.see(/^Hello/);
  await openNew("Grease the lift");
  await tap(phone, "Other Costs", "Labor", "Next");
  await phone.type("Add a description", "Two tins of grease");
  await openNew("Paint the door");
  await phone.back();
  await tap(phone, "Grease the lift", "Other Costs", "Continue Draft", "Next");
  await phone.see("Two tins of grease");
});

test("a repair that is half written waits below what a notification has opened", async ({
  phone,
  service,
}) => {
  phone.device.keys.EXPO_PUBLIC_PUSH_APP_ID = "sample";
  const { member } = service.people;
  const id = await makeWorkOrder(service, "Inspect kiln 2", member, [
    { type: "RADIO_STANDARD_TEST", label: "Door seal" },
  ]);
  await fillRow(service, id, "Door seal", 'value: "FAIL"');
  const workOrderId = await makeWorkOrder(service, "Paint the door", member);
  await signIn(phone, service, member);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Inspect kiln 2", "Done", "Yes");
  await phone.type("Add a description", "Torn at the lower hinge");
  await phone.openNotification({ type: "WORK_ORDER", workOrderId, organizationId: 1 });
  await phone.see("Paint the door");
  await phone.back();
  await phone.see("Torn at the lower hinge");
});

test("a form that was opened from the greeting is offered again after a notification has closed both", async ({
  phone,
  service,
}) => {
  phone.device.keys.EXPO_PUBLIC_PUSH_APP_ID = "sample";
  phone.device.storage.set("authToken", await makeNewcomer(service));
  const create = `mutation { createOrganization(input: { organization: { name: "Harbour Hotel" } }) { success } }`;
  await ask(service, create, {}, NEWCOMER);
  await spareTheTours(service);
  // Only who comes back is greeted.
  for (const _ of [1, 2]) {
    phone.start();
    await phone.see(/^Hello/);
  }
  await phone.setAppState("background");
  await phone.setAppState("active");
  await phone.tap("Add Asset to track");
  await phone.type("Enter Asset Name", "Lift of the eastern wing");
  await phone.openNotification({ type: "CONVERSATIONS" });
  await phone.tap("Assets", { role: "tab" });
  await tap(phone, "Create", "Continue Draft");
  await phone.see("Lift of the eastern wing");
});
