import { signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";

/** Pushes what a builder of `src/layouts` makes, as a row of the overview would. */
function push(phone: Phone, file: string, builder: string, ...values: unknown[]): void {
  const { app } = phone;
  const { navigation } = app.require("src/platform/navigation/navigation.ts");
  const { HOME_TAB_ID } = app.require("src/layouts/tabs.ts");
  const layout = Object(app.require(`src/layouts/${file}.ts`))[builder](...values);
  void Object(navigation).push(Object(HOME_TAB_ID).TAB_OVERVIEW, layout);
}

// These four have a name and a builder, but no button, link or step of onboarding calls it.
test("the screens to which nothing leads", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.see("Hello, Amelia!");

  push(phone, "offline", "getOfflineSyncingWorkOrder", 1, 1);
  await phone.see('Syncing status: "Not Started"');
  push(phone, "onboarding", "getOnboardingFeatures");
  await phone.see("Plus All These Manufacturing/Industrial Features");
  push(phone, "onboarding", "getOnboardingPickFeatures");
  await phone.see("Select the ones you need below");
  push(phone, "workOrders", "getWorkOrderListFocusedPicker", { values: [{ id: 1, text: "Boiler" }] });
  await phone.tap("Boiler");
  await phone.see(/^1 selected/i);
});
