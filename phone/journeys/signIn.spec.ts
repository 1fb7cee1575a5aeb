import { expect, signIn, test } from "../fixture";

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

test("people of a directory sign in in the browser, and come back by a link", async ({ phone }) => {
  const email = "hannah@tidewater.example";
  phone.start();
  await phone.tap("Log In");
  await phone.tap("Sign in via email");
  await phone.type(0, email);
  await phone.tap("Sign In");

  const getPage = () => phone.device.asked.find(({ name }) => name === "openBrowser")?.value;
  await expect.poll(getPage).toBeDefined();
  await phone.setAppState("background");
  const page = new URL(phone.device.resolve(String(getPage())));
  const { headers } = await fetch(page, {
    method: "POST",
    body: `${page.searchParams}&${new URLSearchParams({ email })}`,
    redirect: "manual",
  });
  phone.app.emit("url", { url: headers.get("location") });
  await phone.setAppState("active");
  await phone.see("Overview");
});

test("the app speaks the phone's language, with its inserted values", async ({ phone, service }) => {
  phone.device.locale = "fr-CA";
  await signIn(phone, service, service.people.admin);
  await phone.tap(/^Bons de travail/i, { role: "tab" });
  await phone.see(/par Grace Okafor/);
});
