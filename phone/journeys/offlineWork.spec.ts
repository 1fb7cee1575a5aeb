import type { Service } from "../../e2e/fixture";
import { assignProcedure, getArrived, TITLE } from "../../e2e/support/offlineWork";
import { ask, chooseLanguage, getSent, makeWorkOrder } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { CACHE } from "../played/files";
import type { Phone } from "../played/Phone";
import { getStored, goOffline, goOnline, signInForOfflineWork, tap } from "../steps";

/** Bytes that no detour through a text would survive. */
const PHOTO = Buffer.from([0xff, 0xd8, 0xff, 0xe0, 0x00, 0x80]);
const FILTER = Buffer.from("The type of the filter");

/** As the system does when it needs some. */
function makeRoom({ device }: Phone): void {
  for (const path of device.files.keys()) if (path.startsWith(`${CACHE}/`)) device.files.delete(path);
}

test("a work order is done offline, lies in the phone's files over a restart, and arrives once", async ({
  phone,
  service,
}) => {
  const id = await assignProcedure(service);
  const getPending = () =>
    [...phone.device.files.keys()].filter((path) => path.includes(`/wo_pending/${id}/`));
  // The app speaks no German. A start must not build the tabs anew for that: offline they wouldn't come back.
  await chooseLanguage(service, "de-DE", service.people.member);
  await signInForOfflineWork(phone, service);
  await goOffline(phone);

  await test.step("the work is timed", async () => {
    await phone.tap(TITLE);
    await phone.tap("Start Procedure");
    await phone.tap("Start Timer");
    await phone.skip(20 * 60_000);
    await phone.tap("Pause");
    await phone.tap("Stop");
  });

  await test.step("its procedure is filled, with a photo and a signature", async () => {
    await phone.tap("Power is off");
    await phone.type("Remarks", "Dusty");
    for (const choice of ["Belt", "Worn"]) await phone.tap(choice);
    phone.device.picks.push({ name: "Gauge #3 é.jpg", type: "image/jpeg", content: PHOTO });
    await phone.tap("Add picture/file");
    await phone.tap("My Photos");
    await phone.tap("Done");
    await phone.tap("PASS");
    await phone.tap("Tap here to sign");
    await phone.dragDown("Signature Block", 40);
    await phone.tap("Save");
    await phone.see(/^signature-app/);
    await phone.type("Pressure", "7.5");
    // If the app ends here, only the number that was being typed waits for another try.
    phone.start();
    await tap(phone, TITLE, "View Procedure", /Tap to try updating again/, "Try Again");
    await phone.seeNo(/Tap to try updating again/);
    await phone.back();
  });

  await test.step("it is put on hold, with a comment and a file", async () => {
    await phone.tap("On Hold");
    await phone.tap("COMMENTS");
    await phone.type("Write a comment…", "Waiting for a filter");
    await phone.tap("Send");
    await expect.poll(() => getStored(phone)).toContain("PRISTINE");
    phone.device.picks.push({ name: "Filter #2.pdf", type: "application/pdf", content: FILTER });
    await phone.tap("My Files");
    await phone.tap("Send");
    await expect.poll(() => getStored(phone)).toContain("/messages/");
    // The record, the photo and the signature.
    expect(getPending()).toHaveLength(3);
  });

  await test.step("all is there after a restart", async () => {
    makeRoom(phone);
    phone.start();
    await phone.tap(TITLE);
    await phone.see("20m");
    await phone.tap("Done");
    await phone.tap("Take me there!");
    for (const text of ["Dusty", "7.5", /Gauge #3/, /^signature-app/]) await phone.see(text);
    await phone.back();
    await phone.tap("COMMENTS");
    await phone.see("Waiting for a filter");
    await phone.back();
  });

  await test.step("all arrives, once", async () => {
    await goOnline(phone);
    expect(await getArrived(service, id)).toEqual({
      status: "ON_HOLD",
      time: expect.closeTo(1200, -2),
      comments: ["Waiting for a filter"],
      rows: {
        "Power is off": ["checked"],
        Remarks: ["Dusty"],
        Pressure: ["7.5"],
        Replaced: ['["Belt"]'],
        Hose: ["Worn"],
        Valve: [expect.stringMatching(/pass/i)],
        Gauge: [expect.stringContaining("Gauge")],
        Signature: [expect.stringMatching(/^signature/)],
      },
    });
    const sizes = (await service.getReceived()).uploads.map(({ size }) => size);
    expect(sizes).toEqual(expect.arrayContaining([PHOTO.length, FILTER.length]));
    expect(getPending()).toEqual([]);
  });
});

test("a photo and a signature that fail without a connection arrive by themselves once it is back", async ({
  phone,
  service,
}) => {
  const id = await assignProcedure(service);
  const expectArrived = (rows: object) =>
    expect.poll(async () => (await getArrived(service, id)).rows, { timeout: 15_000 }).toEqual(rows);
  async function reconnect() {
    await phone.setOnline(true);
    await phone.skip(15_000);
  }
  await signInForOfflineWork(phone, service);
  await tap(phone, TITLE, "Start Procedure");
  await phone.see("Gauge");

  // The connection breaks in the middle of the file.
  await service.control("fail", { name: "upload", how: "cut" });
  phone.device.picks.push({ name: "Gauge.jpg", type: "image/jpeg", content: PHOTO });
  await tap(phone, "Add picture/file", "My Photos", "Done");
  await phone.see("Failed to Upload");
  await phone.setOnline(false);
  await phone.back();
  makeRoom(phone);
  await reconnect();
  await expectArrived({ Gauge: ["Gauge.jpg"] });

  // There is none from the start, and the field stays in sight.
  await phone.tap("View Procedure");
  await phone.setOnline(false);
  await phone.tap("Tap here to sign");
  await phone.dragDown("Signature Block", 40);
  await phone.tap("Save");
  await phone.see("Failed to Upload");
  await reconnect();
  await expectArrived({ Gauge: ["Gauge.jpg"], Signature: [expect.stringMatching(/^signature/)] });
  await phone.seeNo("Failed to Upload");
});

test("what is assigned while the phone is in a dead spot is there in offline mode later", async ({
  phone,
  service,
}) => {
  await signInForOfflineWork(phone, service);
  await phone.see("Lift stops between the floors");
  await phone.setOnline(false);
  await makeWorkOrder(service, "Grease the lift", service.people.member);
  await phone.setOnline(true);
  await phone.see("Grease the lift");
  // Until the next round, and until it has ended.
  await phone.skip(60_000);
  await expect.poll(() => [...phone.device.files.values()].join()).toContain("Grease the lift");
  await goOffline(phone);
  await phone.see("Grease the lift");
});

test("a whole day's work reaches the phone though it is pocketed at once", async ({ phone, service }) => {
  for (let number = 1; number <= 12; number++)
    await makeWorkOrder(service, `Check crane ${number}`, service.people.member);
  // The first few are lost, each at both tries.
  await service.control("fail", { name: "WorkOrderDetails", how: "status", status: 503, times: 10 });
  await service.control("fail", { name: "WorkOrderDetails", how: "hang" });
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Check crane 12");
  await expect.poll(async () => (await getSent(service, "WorkOrderDetails")).length).toBeGreaterThan(10);
  // Whatever would begin anew now gets no further.
  await service.control("fail", {
    name: "WorkOrderOfflineCachingQuery",
    how: "status",
    status: 503,
    times: 2,
  });
  await phone.setAppState("background");
  await service.control("release");
  const countCopies = () =>
    new Set([...phone.device.files.values()].flatMap((file) => String(file).match(/Check crane \d+/g) ?? []))
      .size;
  await expect.poll(countCopies, { timeout: 20_000 }).toBe(12);
});

test("work that a busy service held back at first reaches the phone before its person leaves", async ({
  phone,
  service,
}) => {
  const name = "WorkOrderOfflineCachingQuery";
  // Each request is tried twice.
  await service.control("fail", { name, how: "status", status: 503, times: 2 });
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Lift stops between the floors");
  await expect.poll(() => getSent(service, name)).toHaveLength(2);
  await phone.skip(10_000);
  await phone.setAppState("background");
  await expect
    .poll(() => [...phone.device.files.values()].some((file) => file?.includes("Lift stops between")))
    .toBe(true);
});

/** Gives its work order. */
async function writeComment(phone: Phone, service: Service, comment: string): Promise<number> {
  const id = await makeWorkOrder(service, "Grease the lift", service.people.member);
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Grease the lift", "COMMENTS");
  await phone.type(0, comment);
  return id;
}

test("a comment from a dead spot leaves at the next start though the phone is pocketed before the screen has loaded", async ({
  phone,
  service,
}) => {
  const id = await writeComment(phone, service, "It squeaks");
  await phone.setOnline(false);
  await phone.tap("Send");
  await phone.see(/Failed|again/i);

  phone.device.isOnline = true;
  await service.control("fail", { name: "WorkOrderListQuery", how: "hang" });
  phone.start();
  await phone.see("Work Orders");
  await phone.setAppState("background");
  await expect.poll(async () => (await getArrived(service, id)).comments).toEqual(["It squeaks"]);
});

test("a comment that a weak line has lost leaves when its person pockets the phone", async ({
  phone,
  service,
}) => {
  const id = await writeComment(phone, service, "It squeaks");
  await service.control("fail", { name: "CreateUserMessage", how: "status", status: 503 });
  await phone.tap("Send");
  await phone.see(/Failed|again/i);
  await phone.setAppState("background");
  await expect.poll(async () => (await getArrived(service, id)).comments).toEqual(["It squeaks"]);
});

test("without a connection a screen offers offline mode, and one that can't follow leads back", async ({
  phone,
  service,
}) => {
  await signInForOfflineWork(phone, service);
  await phone.setOnline(false);
  await phone.tap("Lift stops between the floors");
  // The request is tried again for a while.
  await phone.skip(20_000);
  await phone.see("Seems like we can't load this view.");
  await phone.tap("Go offline");
  await phone.see("COMMENTS");
  await phone.back();

  await phone.tap("Assets", { role: "tab" });
  await phone.see("Unreachable");
  await phone.setOnline(true);
  await phone.tap("Go back online");
  await phone.see("Filling Machine");
});

test("whoever stays on the overview has their work offline, too, also what came last", async ({
  phone,
  service,
}) => {
  const { files } = phone.device;
  const expectCopy = (text: string) =>
    expect
      .poll(() => [...files.values()].some((file) => file?.includes(text)), { timeout: 20_000 })
      .toBe(true);
  await signIn(phone, service, service.people.member);
  await expectCopy("Lift stops between the floors");
  await makeWorkOrder(service, "Mend the gate", service.people.member);
  await expectCopy("Mend the gate");
});

test("what was begun on somebody else's work order goes on offline, and can be sent again", async ({
  phone,
  service,
}) => {
  const id = await makeWorkOrder(service, "Grease the gate");
  const workOrderForm = { title: "Gate", rows: [{ type: "CHECK", label: "Greased" }] };
  await ask(
    service,
    "mutation ($input: AttachWorkOrderInput!) { attachWorkOrderForm(input: $input) { success } }",
    { input: { workOrderId: id, workOrderForm } },
  );
  await signInForOfflineWork(phone, service);
  await tap(phone, "Grease the gate", "Start Procedure");
  await phone.see("Greased");
  await phone.setOnline(false);
  await phone.tap("Greased");
  await phone.see(/Tap to try updating again/);
  await phone.back();
  await phone.back();
  await goOffline(phone);
  await tap(phone, "Grease the gate", "COMMENTS");
  await phone.see(/this view is not available/);
  await tap(phone, "DETAILS", "On Hold");
  await phone.back();

  await service.control("fail", { name: "SyncWorkOrderFields", how: "error", times: 9 });
  await phone.setOnline(true);
  await phone.skip(11_000);
  await tap(phone, /Tap here to go online/, "1 error during synchronization.");
  await phone.see(/Grease the gate/);
  // Soon after the connection is back the app tries by itself, too: a success before the press would take the button away.
  await phone.skip(2000);
  await phone.see("Retry All");
  await service.control("release");
  await phone.tap("Retry All");
  await expect.poll(async () => (await getArrived(service, id)).rows).toEqual({ Greased: ["checked"] });
});
