import { getArrived } from "../../e2e/support/offlineWork";
import { ask, makeWorkOrder } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { CACHE } from "../played/files";
import { PICKED } from "../played/modules/pickers";
import { DRAWING } from "../played/modules/svg";
import { goOffline, signInForOfflineWork, signInToMore, tap } from "../steps";

/** Bytes that no detour through a text would survive. */
const PHOTO = Buffer.from([0xff, 0xd8, 0xff, 0xe0, 0x00, 0x80]);

test("a photo is made smaller, drawn on, and uploaded from its file", async ({ phone, service }) => {
  const getUploads = async () => (await service.getReceived()).uploads;
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.tap("Create");
  await phone.tap("Create Work Order");

  phone.device.picks.push({ name: "Pump #3 é.jpg", type: "image/jpeg", content: PHOTO });
  await phone.tap("Add or take pictures");
  await phone.tap("My Photos");
  await phone.tap("Done");
  await expect.poll(getUploads).toMatchObject([{ size: PHOTO.length }]);

  phone.device.picks.push({
    name: "Leak.jpg",
    type: "image/jpeg",
    content: PHOTO,
    width: 4000,
    height: 3000,
  });
  await phone.tap("Add or take pictures");
  await phone.tap("My Photos");
  await phone.see("Undo");
  expect(phone.device.asked.map(({ name }) => name)).toContain("resize");
  // Past the picture's edge, by a hand that rests on it.
  await phone.dragDown(({ type }) => type === "RNSVGImage", 100, true);
  const paths = phone.app.screen.getViews().map(({ view }) => String(view.props.d));
  const line = paths.findLast((path) => /^M\d+ \d+L/.test(path)) ?? "";
  const heights = line.split("L").map((point) => Number(point.split(" ")[1]));
  expect(heights).toEqual(heights.toSorted((a, b) => a - b));
  expect(new Set(heights).size).toBeGreaterThan(10);
  await phone.tap("Done");
  await expect.poll(getUploads).toMatchObject([{}, { size: DRAWING.length }]);

  // Several are looked through before they go. One may be of a kind that the phone can't read.
  for (const name of ["Left.jpg", "Right.jpg"])
    phone.device.picks.push({ name, type: "image/jpeg", content: PHOTO, width: 4000, height: 3000 });
  const heic = { name: "Old.heic", type: "image/heic", content: Buffer.from("heic") };
  phone.device.picks.push({ ...heic, width: 4000, height: 3000 });
  await phone.tap("Add or take pictures");
  await phone.tap("My Photos");
  await phone.tap("Done");
  await expect.poll(getUploads).toHaveLength(5);
  // What was made smaller doesn't stay in its first size, too.
  const kept = [...phone.device.files.keys()].filter((path) => path.startsWith(`${PICKED}/`));
  expect(kept).toEqual([`${PICKED}/Pump #3 é.jpg`, `${PICKED}/Old.heic`]);
});

test("a photo from the files is drawn on, however large it is", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Messages", { role: "tab" });
  await phone.tap("Marco Silva");
  phone.device.picks.push({ name: "Leak.jpg", type: "image/jpeg", content: PHOTO });
  phone.device.pictureSize = { width: 8160, height: 6120 };
  await phone.tap("My Files");
  await phone.dragDown(({ type }) => type === "RNSVGImage", 40);
  await tap(phone, "Done", "Send");
  await expect
    .poll(async () => (await service.getReceived()).uploads)
    .toMatchObject([{ size: DRAWING.length }]);
});

test("nothing is sent while what was picked for it is still being copied", async ({ phone, service }) => {
  const pick = (name: string, type = "image/jpeg") => phone.device.picks.push({ name, type, content: PHOTO });
  phone.device.copyTime = 2000;

  pick("Bill.jpg");
  await signInToMore(phone, service, "Parts Inventory", "Ball Bearing 6204", "Restock");
  // The photo editor opens a moment after the gallery has closed. Its "Done" comes before the form's.
  await tap(phone, "Quantity +1", "Attach files or pictures", "My Photos", "Done", "Done");
  await phone.tap("USAGE HISTORY");
  await phone.see("Bill.jpg");

  await phone.tap("Messages", { role: "tab" });
  await phone.tap("Marco Silva");
  await phone.type("Write a message…", "The manual");
  pick("Manual.pdf", "application/pdf");
  await tap(phone, "My Files", "Send");
  await phone.see("Manual.pdf");
  await phone.seeNo("Tap to remove");
});

test("photos arrive in their field although the person goes on while they are being copied", async ({
  phone,
  service,
}) => {
  const rows = [{ type: "FILE", label: "Belt" }];
  const id = await makeWorkOrder(service, "Belt check", service.people.member, rows);
  // They are uploaded at the same time, and either may be there first.
  const expectArrived = (status: string, ...files: string[]) =>
    expect
      .poll(() => getArrived(service, id))
      .toMatchObject({ status, rows: { Belt: expect.arrayContaining(files) } });
  const pick = (name: string) => phone.device.picks.push({ name, type: "application/pdf", content: PHOTO });
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Belt check", "Start Procedure");
  phone.device.copyTime = 2000;

  phone.device.picks.push({ name: "Left.jpg", type: "image/jpeg", content: PHOTO });
  await tap(phone, "Add picture/file", "Camera");
  await phone.see("Add another");
  phone.device.picks.push({ name: "Right.jpg", type: "image/jpeg", content: PHOTO });
  await tap(phone, "Add another", "Done");
  await expectArrived("OPEN", "Left.jpg", "Right.jpg");

  pick("Size.pdf");
  await tap(phone, "Add picture/file", "My Files", "Back");
  await expectArrived("OPEN", "Left.jpg", "Right.jpg", "Size.pdf");

  pick("Bill.pdf");
  await tap(phone, "View Procedure", "Add picture/file", "My Files", "Mark as Done");
  await expectArrived("DONE", "Left.jpg", "Right.jpg", "Size.pdf", "Bill.pdf");
});

test("two photos are both edited and uploaded though they have been copied at the same time", async ({
  phone,
  service,
}) => {
  phone.device.copyTime = 30_000;
  await signInToMore(phone, service, "Vendors", "Create");
  for (const name of ["Left.jpg", "Right.jpg"]) {
    phone.device.picks.push({ name, type: "image/jpeg", content: PHOTO });
    await tap(phone, "Add or take pictures", "My Photos");
  }
  // The one is copied, the other, and both are in the editor.
  for (const time of [29_500, 1000, 400]) await phone.skip(time);
  await tap(phone, "Done", "Done");
  await expect.poll(async () => (await service.getReceived()).uploads).toHaveLength(2);
});

test("a work order is done although a file for a comment is still being copied", async ({
  phone,
  service,
}) => {
  const id = await makeWorkOrder(service, "Belt check", service.people.member);
  await signIn(phone, service, service.people.member);
  await phone.tap("Work Orders", { role: "tab" });
  phone.device.copyTime = 30_000;
  phone.device.picks.push({ name: "Manual.pdf", type: "application/pdf", content: PHOTO });
  await tap(phone, "Belt check", "COMMENTS", "My Files", "DETAILS", "Done");
  await expect.poll(() => getArrived(service, id)).toMatchObject({ status: "DONE" });
});

test("a template that is chosen while photos are being copied is attached", async ({ phone, service }) => {
  await makeWorkOrder(service, "Belt check", service.people.admin);
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Belt check", "Edit");
  phone.device.copyTime = 30_000;
  phone.device.picks.push({ name: "Belt.jpg", type: "image/jpeg", content: PHOTO });
  await tap(phone, "Add or take pictures", "My Photos");
  await tap(phone, "Add Procedure", "Select Procedure Template", "Room Turnover");
  await phone.see("Room Turnover was added successfully");
});

test("a picture is saved to the app's album, though the person keeps their photos to themselves", async ({
  phone,
  service,
}) => {
  const { albums, files } = phone.device;
  phone.device.allowsPhotos = false;
  await signIn(phone, service, service.people.admin);
  await phone.tap("Messages", { role: "tab" });
  await tap(phone, "Marco Silva", "part-6.jpg");
  // The first makes the album, the second finds it.
  for (const count of [1, 2]) {
    await phone.tap("Save");
    await phone.see("Saved");
    expect(albums.get("Zelmorant")).toHaveLength(count);
    await phone.back();
    await phone.tap("part-6.jpg");
  }
  expect([...files.keys()].filter((path) => path.startsWith(`${CACHE}/`))).toEqual([]);
});

test("a picture is saved to the album without a connection", async ({ phone, service }) => {
  await signInForOfflineWork(phone, service);
  await goOffline(phone);
  await tap(phone, "Lift stops between the floors", "lift-2.jpg", "Save");
  await phone.see("Saved");
  expect(phone.device.albums.get("Zelmorant")).toHaveLength(1);
});

test("photos that were taken for a form when Android ended the app can be picked after the next start", async ({
  phone,
  service,
}) => {
  const { albums, lostPicks, picks } = phone.device;
  phone.device.allowsPhotos = false;
  await signIn(phone, service, service.people.requester);
  await tap(phone, "Create", "Add or take pictures");
  picks.push({ name: "Leak.jpg", type: "image/jpeg", content: PHOTO });
  await phone.tap("Camera");
  await phone.see("Add another");
  lostPicks.push({ name: "Valve.jpg", type: "image/jpeg", content: PHOTO });
  await phone.tap("Add another");
  await expect.poll(() => lostPicks).toEqual([]);
  phone.start();
  await phone.see("My Photos");
  await phone.tap("OK");
  expect(albums.get("Zelmorant")).toEqual([PHOTO, PHOTO]);

  // Each only once. It may also be the window alone that goes.
  phone.start();
  await phone.see("The tap in room 101 drips");
  await tap(phone, "Create", "Add or take pictures");
  picks.push({ name: "Seal.jpg", type: "image/jpeg", content: PHOTO });
  await phone.tap("Camera");
  await phone.see("Add another");
  lostPicks.push({ name: "Pipe.jpg", type: "image/jpeg", content: PHOTO });
  await phone.tap("Add another");
  await expect.poll(() => lostPicks).toEqual([]);
  await phone.makeWindowAnew();
  await phone.see("My Photos");
  expect(albums.get("Zelmorant")).toHaveLength(4);
});

test("a photo that is added to a form leaves what a colleague attaches while it is picked", async ({
  phone,
  service,
}) => {
  const id = await makeWorkOrder(service, "Belt check", service.people.admin);
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Belt check", "Edit", "Add or take pictures");
  await phone.see("My Photos");
  const { me } = await ask(
    service,
    '{ me { organization { workOrders(filters: { searchQuery: "Coolant pump 3" }) { data { attachments { id } } } } } }',
  );
  const attachment = `{ fileId: "file-${me.organization.workOrders.data[0].attachments[0].id}" }`;
  await ask(
    service,
    `mutation { editWorkOrder(input: { workOrderId: ${id}, workOrder: { attachments: [${attachment}] } }) { success } }`,
  );
  await phone.skip(2000);
  phone.device.picks.push({ name: "Belt.jpg", type: "image/jpeg", content: PHOTO });
  await tap(phone, "My Photos", "Done", "Update");
  await phone.see("DETAILS");
  const question = `{ workOrder(id: ${id}) { attachments { fileName } } }`;
  const getFiles = async () => (await ask(service, question)).workOrder.attachments;
  await expect.poll(getFiles).toHaveLength(2);
});
