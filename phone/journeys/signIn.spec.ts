import { expect, test } from "../fixture";

test("signing in with a code lasts over a restart, and the token lies in the secure store alone", async ({
  phone,
  service,
}) => {
  phone.start();
  await phone.tap("Log In");
  expect(phone.device.asked).toContainEqual({ name: "hideSplashScreen" });
  await phone.tap("Sign in via email");
  await phone.type(0, service.people.member);
  await phone.setOnline(false);
  await phone.tap("Sign In");
  await phone.see("Couldn't connect");

  await phone.setOnline(true);
  await phone.tap("Sign In");
  await phone.see(`We just sent a code to ${service.people.member}`);
  await phone.type(0, "000000");
  await phone.see("This code is wrong");
  await phone.type(0, service.code);
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Lift stops between the floors");

  const { secrets, storage } = phone.device;
  expect(secrets.size).toBeGreaterThan(0);
  for (const secret of secrets.values()) expect([...storage.values()].join()).not.toContain(secret);

  phone.start();
  await phone.tap("Work Orders", { role: "tab" });
  await phone.see("Lift stops between the floors");
});
