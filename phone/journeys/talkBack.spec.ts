import { assignProcedure, getArrived, TITLE } from "../../e2e/support/offlineWork";
import { ask, makeWorkOrder, refuse, startWorkstation } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";
import { find } from "../played/screen/find";
import { goOffline, signInForOfflineWork, tap } from "../steps";

const getSaid = ({ device }: Phone) =>
  device.asked.filter(({ name }) => name === "announce").map(({ value }) => value);

test("TalkBack reads out that a change was refused: the button alone sounds as if it had worked", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Coolant pump 3 is leaking at the shaft seal");
  await refuse(service, "ChangeWorkOrderStatus");
  await phone.tap("On Hold");
  await expect.poll(() => getSaid(phone)).toEqual(["Not today."]);
});

test("TalkBack reads out what was refused while the phone was locked once it is back in the hand", async ({
  phone,
  service,
}) => {
  const id = await makeWorkOrder(service, "Grease the hoist", service.people.member);
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Grease the hoist");
  await service.control("fail", { name: "ChangeWorkOrderStatus", how: "hang" });
  await phone.tap("On Hold");
  await phone.setAppState("background");
  await ask(service, `mutation { archiveWorkOrder(workOrderId: ${id}, archive: true) { success } }`);
  await service.control("release");
  const refusal = "You are not allowed to do this.";
  await phone.see(refusal);
  await phone.skip(1000);
  expect(getSaid(phone)).toEqual([]);
  await phone.setAppState("active");
  await expect.poll(() => getSaid(phone)).toEqual([refusal]);
});

test("TalkBack reads out what a form lacks, each time", async ({ phone, service }) => {
  await signIn(phone, service, service.people.requester);
  await tap(phone, "Create", "Create", "Create");
  const lack = "You need to provide a title for your request.";
  await expect.poll(() => getSaid(phone)).toEqual([lack, lack]);
});

test("TalkBack reads out once on each screen what was refused since offline: after a tick it would sound as if that had failed", async ({
  phone,
  service,
}) => {
  const id = await assignProcedure(service);
  await signInForOfflineWork(phone, service);
  await goOffline(phone);
  await tap(phone, TITLE, "Start Procedure");
  await phone.type("Remarks", "x".repeat(4100));
  await phone.back();
  await phone.back();
  await phone.setOnline(true);
  await phone.skip(11_000);
  await phone.tap("go online");
  await phone.see("1 error during synchronization.");
  await tap(phone, TITLE, "Start Procedure", "Worn", "PASS");
  await expect.poll(async () => (await getArrived(service, id)).rows).toMatchObject({ Valve: ["PASS"] });
  const refusal = "Failed to sync: This must have at most 4096 characters.";
  expect(getSaid(phone).filter((text) => text === refusal)).toHaveLength(2);
});

test("whoever works with TalkBack on a shared tablet stays signed in: its presses come without a touch", async ({
  phone,
  service,
}) => {
  await service.control("long-procedure", { fields: 10 });
  phone.device.storage.set("authTokenOrganization", await startWorkstation(service));
  phone.start();
  await phone.tap("Amelia Hart");
  for (const digit of "1234") await phone.tap(digit, { role: "button" });
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Audit of 10 steps", "Start Procedure");
  for (const step of ["PASS", "FLAG", "FAIL"]) {
    await phone.skip(5 * 60_000);
    const { view, parents = [] } = find(phone.app.screen.getViews(), step) ?? {};
    const button = [...parents, view].findLast((it) => it?.props.accessible);
    if (button) phone.app.screen.fire(button, "topClick");
  }
  await phone.skip(30_000);
  await phone.see("FAIL");
});
