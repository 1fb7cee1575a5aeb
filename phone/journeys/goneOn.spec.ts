import type { Service } from "../../e2e/fixture";
import { fillRow, withStopwatch } from "../../e2e/support/offlineWork";
import { getSent, hideOthersWork, makeWorkOrder, waitForAssignee } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";
import { tap } from "../steps";

async function openWorkOrder(phone: Phone, service: Service, title: string) {
  await signIn(phone, service, service.people.admin);
  await tap(phone, "Work Orders", title);
}

/** Nothing answers while its person reads a message. */
async function pressDone(phone: Phone, service: Service, title: string) {
  phone.device.keys.EXPO_PUBLIC_PUSH_APP_ID = "sample";
  await openWorkOrder(phone, service, title);
  await service.control("fail", { name: "ChangeWorkOrderStatus", how: "hang" });
  await phone.tap("Done");
  await phone.skip(1000);
  await phone.openNotification({ type: "CONVERSATIONS", organizationId: 1 });
  await phone.see("New Message");
}

test('a "Done" that fails is told on the screen that its person has opened since', async ({
  phone,
  service,
}) => {
  await makeWorkOrder(service, "Grease the pump", service.people.admin);
  await pressDone(phone, service, "Grease the pump");
  await phone.skip(61_000);
  await phone.see(/Couldn't connect/);
});

test("a repair that its person wants opens where they are by then", async ({ phone, service }) => {
  const id = await makeWorkOrder(service, "Inspect the hoist", service.people.admin, [
    { type: "RADIO_STANDARD_TEST", label: "Rope" },
  ]);
  await fillRow(service, id, "Rope", 'value: "FAIL"');
  await pressDone(phone, service, "Inspect the hoist");
  await service.control("release");
  await phone.tap("Yes");
  await phone.see("Repair: Inspect the hoist");
});

test('"Done" asks also about a photo whose upload fails while it waits for an answer', async ({
  phone,
  service,
}) => {
  await makeWorkOrder(service, "Belt check", service.people.admin, [
    { type: "FILE", label: "Belt" },
    { type: "TEXT", label: "Remark" },
  ]);
  await openWorkOrder(phone, service, "Belt check");
  await phone.tap("Start Procedure");
  await service.control("fail", { name: "FillWorkOrderFormValue", how: "hang" });
  await phone.type("Remark", "Worn");
  await tap(phone, "Back", "Done", /^(Start|View) Procedure$/);
  await service.control("fail", { name: "upload", how: "status", status: 500 });
  phone.device.picks.push({ name: "belt.pdf", type: "application/pdf", content: Buffer.from("%PDF") });
  await tap(phone, "Add picture/file", "My Files");
  await phone.see(/Upload failed/);
  await service.control("release");
  await phone.see(/Do you want to continue without them/);
});

test("whoever sees only their own work orders hands one over though they lock the phone while their time is saved", async ({
  phone,
  service,
}) => {
  const { member } = service.people;
  await hideOthersWork(service, member);
  const id = await makeWorkOrder(service, "Grease the crane", member);
  await signIn(phone, service, member, withStopwatch(id));
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Grease the crane", "Edit", /^Assign to/, "Marco Silva", "Grace Okafor", "Done");
  await service.control("fail", { name: "CreateWorkOrderTime", how: "hang" });
  await phone.tap("Update");
  await expect.poll(() => getSent(service, "CreateWorkOrderTime")).toHaveLength(1);
  await phone.setAppState("background");
  await service.control("release");
  await waitForAssignee(service, id, "Grace");
});
