import { getSent } from "../../e2e/support/service";
import { expect, signIn, test } from "../fixture";
import type { Phone } from "../played/Phone";
import { tap } from "../steps";

/** Her organization signs her in through its own directory. */
const HANNAH = "hannah@tidewater.example";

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

test("a phone whose system has broken its key lets people sign in again, for good", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.member);
  await phone.see("Hello, Marco!");
  phone.device.isKeyBroken = true;
  phone.start();
  await tap(phone, "Log In", "Sign in via email");
  await phone.type(0, service.people.member);
  await phone.tap("Sign In");
  await phone.see(/^We just sent a code/);
  await phone.type(0, service.code);
  for (const isRestart of [false, true]) {
    if (isRestart) phone.start();
    await phone.tap("Work Orders", { role: "tab" });
    await phone.see("Lift stops between the floors");
  }
});

test("a build without any keys starts, signs in and out, and leaves the outside services alone", async ({
  phone,
  service,
}) => {
  phone.device.keys = {};
  phone.start();
  await tap(phone, "Log In", "Sign in via email");
  await phone.type(0, service.people.member);
  await phone.tap("Sign In");
  await phone.see("We just sent a code");
  await phone.type(0, service.code);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, "Create", "Create Work Order");
  await phone.type("Replace the filter of pump 3", "Check the lift");
  await phone.tap("Create");
  await phone.see("COMMENTS");
  await phone.back();
  await phone.tap("More", { role: "tab" });
  await tap(phone, "Account", "Sign Out", "Yes, I want to sign out");
  await phone.see("Try for Free");
});

test("whoever has looked for the code in another app can have a new one sent at once", async ({
  phone,
  service,
}) => {
  phone.start();
  await tap(phone, "Log In", "Sign in via email");
  await phone.type(0, service.people.member);
  await phone.tap("Sign In");
  await phone.see(/^We just sent a code/);
  await phone.setAppState("background");
  await phone.skip(60_000);
  await phone.setAppState("active");
  await phone.tap("Resend");
  await phone.see("0:29");
});

/** The app is told Hannah's address, and the directory's page this one. */
async function signInAtDirectory(phone: Phone, email: string): Promise<void> {
  phone.start();
  await phone.tap("Log In");
  await phone.tap("Sign in via email");
  await phone.type(0, HANNAH);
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
}

test("people of a directory sign in in the browser, and come back by a link", async ({ phone }) => {
  await signInAtDirectory(phone, HANNAH);
  await phone.see("Overview");
});

test("a newcomer of the directory chooses an organization", async ({ phone }) => {
  await signInAtDirectory(phone, "newcomer@tidewater.example");
  await tap(phone, "Select organizations", "Lakeside Clinic", "Close", "Join 1 organization(s)");
  await phone.see("Welcome to Zelmorant!");
});

test("the app speaks the phone's language, with its inserted values", async ({ phone, service }) => {
  phone.device.locale = "fr-CA";
  await signIn(phone, service, service.people.admin);
  await phone.tap(/^Bons de travail/i, { role: "tab" });
  await phone.see(/par Grace Okafor/);
});

test("one alert says that the session has expired, however much has failed for it", async ({
  phone,
  service,
}) => {
  await signIn(phone, service, service.people.admin);
  await phone.tap("Work Orders", { role: "tab" });
  await tap(phone, /^Order new carbon filters/, /Comments/i);
  await phone.setOnline(false);
  for (const comment of ["They have arrived.", "All of them."]) {
    await phone.type("Write a comment", comment);
    await phone.tap("Send");
  }
  await service.control("fail", { name: "CreateUserMessage", how: "status", status: 401, times: 9 });
  await phone.setOnline(true);
  // Until the connection counts as stable.
  await phone.skip(11_000);
  await phone.see("Your session has expired");
  await expect
    .poll(async () => JSON.stringify(await getSent(service, "CreateUserMessage")))
    .toMatch("All of them.");
  // The system can't close another one: it would stand over the sign-in.
  await phone.tap("Sign Out");
  await phone.see("Log In");
});
