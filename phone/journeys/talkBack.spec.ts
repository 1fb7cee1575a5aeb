import { refuse } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";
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
