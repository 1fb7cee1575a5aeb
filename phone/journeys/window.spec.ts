import { ask, makeWorkOrder } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { find } from "../played/screen/find";
import { tap } from "../steps";

test("a window that is made anew shows the app again, and it stays live", async ({ phone, service }) => {
  const email = service.people.admin;
  await signIn(phone, service, email);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Lift stops between the floors");

  await phone.makeWindowAnew();
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Lift stops between the floors");
  // The cache draws the list before it listens again, and of what happens until then it isn't told.
  await expect(async () => {
    await makeWorkOrder(service, "Grease the lift", email);
    await expect.poll(() => phone.read(), { timeout: 3000 }).toContain("Grease the lift");
  }).toPass({ timeout: 20_000 });
});

test("a version that is locked out stays so in a new window", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.see("Hello, Amelia!");
  await service.control("versions", { deactivatedBeforeBuild: 1_000_000 });
  phone.start();
  await phone.see("Get it on the Play Store");
  await phone.makeWindowAnew();
  await phone.see("Get it on the Play Store");
});

test("what was typed outlives the window", async ({ phone, service }) => {
  await signIn(phone, service, service.people.requester);
  await phone.tap("Create");
  await phone.type(0, "The roof leaks");
  await phone.makeWindowAnew();
  await tap(phone, "Create", "Continue Draft");
  await phone.see("The roof leaks");
  await phone.replaceWindow();
  await tap(phone, "Create", "Continue Draft");
  await phone.see("The roof leaks");
  await tap(phone, "Cancel", "Create", "Discard");
  await phone.see("What needs to be done?");
  await phone.seeNo("The roof leaks");
});

test("a link or a notification that brings a new window is followed there", async ({ phone, service }) => {
  phone.device.keys.EXPO_PUBLIC_PUSH_APP_ID = "sample";
  await signIn(phone, service, service.people.admin);
  await phone.see("Hello, Amelia!");
  await phone.makeWindowAnew();
  await phone.openLink(`${service.url}/?type=PARTS`);
  await phone.see("Air Filter G4");
  await phone.makeWindowAnew(() => phone.openNotification({ type: "PARTS" }));
  await phone.see("Air Filter G4");
});

test("an app that ends during a switch of organization begins in the one that the person came from", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.see("Hello, Amelia!");
  await phone.setOnline(false);
  await phone.openLink(`${service.url}/?type=WORK_ORDERS&organizationId=2`);
  await phone.see(/^Switching Organization/);
  phone.start();
  await phone.setOnline(true);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Lift stops between the floors");
});

test("time and a cost are booked once, though the app ends as their answers arrive", async ({
  phone,
  service,
}) => {
  const id = await makeWorkOrder(service, "Fix the lift", service.people.member);
  phone.device.initialUrl = `${service.url}/?type=WORK_ORDER&workOrderId=${id}`;
  await signIn(phone, service, service.people.member);
  const { storage } = phone.device;
  const write = storage.set.bind(storage);
  for (const row of ["Time", "Other Costs"]) {
    await tap(phone, row, "Next");
    await phone.type(0, "3");
    let isSent = false;
    let isAnswered = false;
    // Of what the answer changes, the device takes only the first state.
    storage.set = (key, text) => {
      if (!isAnswered) write(key, text);
      const isNoted = text.includes("attempt");
      isAnswered ||= isSent && (!isNoted || text.includes('"unanswered":"{}"'));
      isSent ||= isNoted;
      return storage;
    };
    await phone.tap("Done");
    await expect.poll(() => isAnswered).toBe(true);
    storage.set = write;
    phone.start();
    await tap(phone, row, "Create", "Continue Draft", "Next", "Done");
    await phone.seeNo("Next");
    await phone.back();
  }
  const { workOrder } = await ask(
    service,
    "query ($id: Int!) { workOrder(id: $id) { timeInfo { totalTime } expenditureInfo { totalCost } } }",
    { id },
  );
  expect(workOrder).toEqual({ timeInfo: { totalTime: 10_800 }, expenditureInfo: { totalCost: 300 } });
});

test("back from a journey into another time zone, the app begins anew, unless somebody brings a photo", async ({
  phone,
  service,
}) => {
  const wasReloaded = () => phone.device.asked.some(({ name }) => name === "reload");
  const { TZ = "UTC" } = process.env;
  async function travelTo(timeZone: string) {
    await phone.setAppState("background");
    process.env.TZ = timeZone;
    await phone.setAppState("active");
  }
  await signIn(phone, service, service.people.requester);
  await tap(phone, "Create", "Add or take pictures");
  try {
    await travelTo(TZ);
    expect(wasReloaded()).toBe(false);
    phone.device.lostPicks.push({ name: "Leak.jpg", type: "image/jpeg", content: Buffer.from("A leak") });
    await phone.tap("Camera");
    await travelTo("America/Chicago");
    expect(wasReloaded()).toBe(false);
    phone.start();
    await phone.tap("OK");
    await travelTo("Asia/Tokyo");
    expect(wasReloaded()).toBe(true);
  } finally {
    process.env.TZ = TZ;
  }
});

test("in landscape the bars and the screen keep clear of the system's, once", async ({ phone, service }) => {
  phone.device.window = { width: 915, height: 412 };
  phone.device.insets = { top: 24, right: 48, bottom: 0, left: 32 };
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Lift stops between the floors");

  for (const name of ["Schedule", "Lift stops between the floors", "Overview"]) {
    const parents = find(phone.app.screen.getViews(), name)?.parents ?? [];
    const sum = (side: string) => parents.reduce((total, { props }) => total + Number(props[side] ?? 0), 0);
    // Less than a second inset is left for the design's own padding.
    expect(Math.floor(sum("paddingLeft") / 32), name).toBe(1);
    expect(Math.floor(sum("paddingRight") / 48), name).toBe(1);
  }
});
