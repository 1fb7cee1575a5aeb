import { makeNewcomer, NEWCOMER, spareTheTours } from "../../e2e/support/onboardingSteps";
import { ask } from "../../e2e/support/service";
import { test } from "../fixture";
import { tap } from "../steps";

test("a new administrator is welcomed back, but not over the form for which they were in the gallery", async ({
  phone,
  service,
}) => {
  const token = await makeNewcomer(service);
  const create = `mutation { createOrganization(input: { organization: { name: "Hotel" } }) { organization { id } } }`;
  await ask(service, create, {}, NEWCOMER);
  await spareTheTours(service);
  phone.device.storage.set("authToken", token);
  phone.start();
  await phone.see("More");
  // Only from the second start on.
  phone.start();
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "New Work Order", "Got it!", "Create Work Order", "Add or take pictures");
  // They go back from the gallery without a picture.
  await phone.tap("My Photos");
  await phone.type(0, "Mend the gate");
  await phone.tap("Create");
  await phone.see("Mend the gate");
  await phone.setAppState("background");
  await phone.setAppState("active");
  await phone.tap("Skip for now");
});
