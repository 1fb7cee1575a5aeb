import { getSession, toStoredState } from "../../e2e/fixture";
import { ask } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { toPath } from "../played/files";

const MINUTE = 60_000;

test("time that is logged offline lies in the phone's files over a restart, and arrives once", async ({
  phone,
  service,
}) => {
  const email = service.people.member;
  const { user } = await getSession(service, email);
  const { createWorkOrder } = await ask(
    service,
    "mutation ($input: CreateWorkOrderInput!) { createWorkOrder(input: $input) { workOrder { id } } }",
    { input: { workOrder: { title: "Grease the lift", assigneeIds: [user.id] } } },
  );
  const { id } = createWorkOrder.workOrder;
  const start = Date.now() - 60 * MINUTE;
  const stopwatch = {
    workOrderTimeForm: { workOrderId: id, type: "WORK" },
    baseTime: 0,
    startedAt: start,
    startTime: start,
    stoppedAt: start + 30 * MINUTE,
  };
  phone.device.storage.set("root", toStoredState({ stopwatch: { [id]: stopwatch } }));
  await signIn(phone, service, email);
  await phone.tap("Work Orders", { role: "tab" });
  await expect.poll(() => phone.device.storage.get("root"), { timeout: 20_000 }).toContain("lastSync");

  await phone.setOnline(false);
  await phone.skip(6000);
  await phone.tap("Go offline?");
  await phone.see("Using Offline Cache");
  await phone.tap("Stop");
  await phone.seeNo("00:30:00");
  await phone.setAppState("background");

  phone.start();
  await phone.see("Grease the lift");
  const pictures = phone.app.screen
    .getViews()
    .flatMap(({ view }) => (view.type === "RCTImageView" ? Object(view.props.source)[0].uri : []))
    .filter((uri) => uri.startsWith("file:"));
  expect(pictures).not.toEqual([]);
  expect([...phone.device.files.keys()]).toEqual(expect.arrayContaining(pictures.map(toPath)));
  await phone.tap("Syncing Status");
  await phone.see("30m 0s will be logged");
  await phone.back();

  await phone.setOnline(true);
  await phone.skip(11_000);
  await phone.tap("go online");
  await phone.see("Synchronized 1 Work Order");
  const { workOrder } = await ask(
    service,
    "query ($id: Int!) { workOrder(id: $id) { timeInfo { totalTime } } }",
    {
      id,
    },
  );
  expect(workOrder.timeInfo.totalTime).toBe(1800);
});
