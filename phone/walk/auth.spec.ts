import { expect, test } from "../fixture";

test("signing up", async ({ phone, service }) => {
  phone.start();
  await phone.tap("Try for Free");
  await phone.type("What is your full name?", "Ada King Lovelace");
  await phone.tap("Next");
  await phone.see("Hey Ada, sign up with your mobile phone number");
  await phone.type("Mobile Phone Number", "+44 20 7946 0991");
  await phone.see("Select country, GB +44");
  await phone.tap("Sign Up", { role: "button" });
  await phone.type(/We just sent a code/, service.code);

  await phone.see("Complete your profile");
  await phone.type(/email/i, service.people.admin);
  await phone.tap("Next");
  await phone.see("This contact is taken already.");
});

test("a workstation's people and their PIN", async ({ phone, service }) => {
  const query =
    'mutation { startWorkstationMode(input: { deviceId: "1", deviceName: "Workshop" }) { orgToken } }';
  const { data } = Object(await service.control("act", { email: service.people.admin, query }));
  phone.device.storage.set("authTokenOrganization", data.startWorkstationMode.orgToken);
  phone.start();
  await phone.type(0, "amelia");
  await phone.tap("Amelia Hart");
  for (const digit of "1234") await phone.tap(digit, { role: "button" });
  await phone.see("Overview");
});

test("the gates: a maintenance, and a version that is too old", async ({ phone, service }) => {
  const eta = new Date(Date.now() + 2 * 60 * 60 * 1000).toISOString();
  await service.control("maintenance", { message: "New machines are moving in.", eta });
  phone.start();
  await phone.see("The service should resume in about 2 hours.");

  await service.control("maintenance", { on: false });
  await service.control("versions", { deactivatedBeforeBuild: 1_000_000 });
  phone.start();
  await phone.tap("Get it on the Play Store");
  expect(phone.device.asked).toContainEqual({
    name: "openURL",
    value: expect.stringContaining("com.pellam.zelmorant"),
  });
});
