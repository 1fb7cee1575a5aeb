import { withStopwatch } from "../../e2e/support/offlineWork";
import { getLoggedTime, makeWorkOrder } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import { toPath } from "../played/files";
import { goOffline, goOnline, signInForOfflineWork, signInToMore, tap } from "../steps";

test("time that is logged offline lies in the phone's files over a restart, and arrives once", async ({
  phone,
  service,
}) => {
  const id = await makeWorkOrder(service, "Grease the lift", service.people.member);
  await signInForOfflineWork(phone, service, withStopwatch(id));
  await goOffline(phone);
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

  await goOnline(phone);
  expect(await getLoggedTime(service, id)).toBe(1800);
});

test("a file of the service opens in another app", async ({ phone, service }) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, /^Coolant pump 3/, "seal-drawing.pdf", "seal-drawing.pdf");
  await expect.poll(() => phone.device.asked.at(-1)).toMatchObject({ name: "openURL" });
});

test("an export that gets ready while the phone is locked opens as soon as the person is back", async ({
  phone,
  service,
}) => {
  await signInToMore(phone, service, "View Settings", "Export Data");
  await service.control("fail", { name: "DownloadReportingWorkOrderListQuery", how: "hang" });
  await phone.tap("Export");
  await phone.setAppState("background");
  await service.control("release");
  // Until the answer is there.
  await phone.skip(0);
  await phone.setAppState("active");
  await expect.poll(() => phone.device.asked.at(-1)).toMatchObject({ name: "openURL" });
});
