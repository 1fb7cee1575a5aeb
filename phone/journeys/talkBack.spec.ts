import { refuse, startWorkstation } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";
import { find } from "../played/screen/find";
import { tap } from "../steps";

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

test("TalkBack reads out what a form lacks, each time", async ({ phone, service }) => {
  await signIn(phone, service, service.people.requester);
  await tap(phone, "Create", "Create", "Create");
  const lack = "You need to provide a title for your request.";
  await expect.poll(() => getSaid(phone)).toEqual([lack, lack]);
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
