import type { Page } from "@playwright/test";
import { expect, getEvents, type Service, test } from "./fixture";
import { button, buttonWith, field, getAlert, heading, tab, text } from "./support/find";
import { signUp } from "./support/onboardingSteps";
import { closeAlert, getEmailField, goBack, openEmailSignIn, press } from "./support/screen";
import { ask } from "./support/service";

const NO_CONNECTION = "Couldn't connect. Please check your Internet connection.";

async function openSignIn(page: Page): Promise<void> {
  await page.goto("/");
  await openEmailSignIn(page);
}

/** How often the service was asked this. */
async function countRequests(service: Service, path: string): Promise<number> {
  const { requests } = await service.getReceived();
  return requests.filter((request) => request.path.startsWith(`/api/${path}`)).length;
}

test("a person signs in with a code after slips, wrong codes and a lost connection", async ({
  page,
  service,
}) => {
  await openSignIn(page);
  const signIn = button(page, "Sign In");
  const code = field(page, /We just sent a code/);
  await test.step("nothing is sent without a valid address, or without a connection", async () => {
    await signIn.click();
    await expect(text(page, "Email address is required.")).toBeVisible();
    await getEmailField(page).fill("member");
    await signIn.click();
    await expect(text(page, "You need to provide a valid email address.")).toBeVisible();

    await page.context().setOffline(true);
    await getEmailField(page).fill(service.people.member);
    await signIn.click();
    await expect(text(page, NO_CONNECTION)).toBeVisible();
    await page.context().setOffline(false);
  });

  await test.step("a double tap asks for one code", async () => {
    const asked = await countRequests(service, "code/signin");
    await signIn.dblclick();
    await expect(code).toBeFocused();
    expect(await countRequests(service, "code/signin")).toBe(asked + 1);
  });

  await test.step("a wrong code and an old one are refused", async () => {
    await code.fill("000000");
    await expect(page.getByRole("alert")).toHaveText("This code is wrong. Please try again.");
    await service.control("fail", {
      name: "code/verify",
      how: "status",
      status: 401,
      message: "This code has expired.",
    });
    await buttonWith(page, "Verify").click();
    await expect(page.getByRole("alert")).toHaveText("This code has expired.");
  });

  await test.step("the right one signs in, and the next start needs none", async () => {
    // As it is copied from a message, with the blank before it, and pasted where the wrong one stands.
    await code.tap({ position: { x: 20, y: 20 } });
    await page.keyboard.insertText(` ${service.code}`);
    await expect(tab(page, "Overview")).toBeVisible();
    await page.reload();
    await expect(tab(page, "Overview")).toBeVisible();
  });
});

test("a code that doesn't come is sent again, or pasted", async ({ page, context, service }) => {
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  await page.clock.install();
  await openSignIn(page);
  await getEmailField(page).fill(service.people.member);
  await getEmailField(page).press("Enter");
  await expect(buttonWith(page, "Verify")).toBeDisabled();
  const resend = buttonWith(page, "Resend");
  await expect(resend).toBeHidden();
  // From 0:30 down: the page's time goes on while the journey looks.
  const justBegun = /^0:(30|2\d)$/;

  await page.clock.runFor(10_000);
  await expect(page.getByRole("timer")).toHaveText(justBegun);
  await expect(resend).toBeDisabled();
  for (let second = 0; second <= 30; second++) await page.clock.runFor(1000);
  await resend.click();
  await expect(page.getByRole("timer")).toHaveText(justBegun);
  expect(await countRequests(service, "code/signin")).toBe(2);

  const paste = text(page, "Paste from clipboard");
  await page.evaluate(() => navigator.clipboard.writeText("123 456"));
  await paste.click();
  await expect(buttonWith(page, "Verify")).toBeDisabled();
  await page.evaluate((code) => navigator.clipboard.writeText(code), service.code);
  await paste.click();
  await page.clock.runFor(3000);
  await expect(tab(page, "Overview")).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe("");
});

test("a new person signs up with a phone number", async ({ page, service }) => {
  await page.goto("/");
  await buttonWith(page, "Try for Free").dblclick();
  await buttonWith(page, "Next").click();
  await expect(text(page, "Name is required.")).toBeVisible();
  await page.getByPlaceholder("What is your full name?").fill("Ada  King Lovelace");
  await buttonWith(page, "Next").click();
  await expect(text(page, "Hey Ada, sign up with your mobile phone number")).toBeVisible();

  // A complete number of another country moves the country.
  await page.getByPlaceholder("Mobile Phone Number").fill("+44 20 7946 0991");
  await expect(buttonWith(page, "Select country, GB +44")).toBeVisible();
  await button(page, "Sign Up").click();
  await field(page, /We just sent a code/).fill(service.code);

  await expect(text(page, "Complete your profile")).toBeVisible();
  const next = buttonWith(page, "Next");
  await next.click();
  await expect(text(page, "Email address is required.")).toBeVisible();
  await getEmailField(page).fill(service.people.admin);
  await next.click();
  await expect(getAlert(page)).toContainText("This contact is taken already.");
  await buttonWith(page, "OK").click();

  const { requests } = await service.getReceived();
  expect(requests.findLast(({ path }) => path === "/api/code/signup")?.body).toMatchObject({
    firstName: "Ada",
    lastName: "King Lovelace",
    email: service.people.admin,
    phoneNumber: "",
  });

  await getEmailField(page).fill("ada@new.example");
  await next.click();
  await expect(heading(page, /Nice to see you on board Ada/)).toBeVisible();
});

test("a member who logs in with a new number is told that it has no account", async ({ page, service }) => {
  await page.goto("/");
  await press(page, "Log In");
  await page.getByPlaceholder("Mobile Phone Number").fill("2125550199");
  await press(page, "Sign In");
  await field(page, /We just sent a code/).fill(service.code);
  await expect(text(page, "(212) 555-0199 has no account yet.")).toBeVisible();
});

test("a new person whose account was made without an answer goes back, and signs in with the code", async ({
  page,
  service,
}) => {
  await page.goto("/");
  await button(page, "Try for Free").click();
  await page.route(
    "**/code/signup",
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await signUp(page, service);
  await closeAlert(page, NO_CONNECTION);
  await buttonWith(page, "Next").click();
  await closeAlert(page, "Your code has expired.");
  await goBack(page);
  await button(page, "Verify").click();
  await expect(button(page, "Create New Organization")).toBeVisible();
});

test("a new person signs up with an email address on one screen", async ({ page, service }) => {
  await service.control("onboarding", { signUpFlow: "SIGNUP_EMAIL_FLOW_V1" });
  const signUp = button(page, "Sign Up");
  await expect(async () => {
    await page.goto("/");
    await buttonWith(page, "Try for Free").click();
    // The app waits 300 ms for the service's choice, which a busy machine may miss.
    await expect(signUp).toBeVisible({ timeout: 3000 });
  }).toPass();
  await signUp.click();
  await expect(text(page, "Name is required.")).toBeVisible();
  await expect(text(page, "Email address is required.")).toBeVisible();
  await page.getByPlaceholder("What is your full name?").fill("Ada");
  await getEmailField(page).fill("ada@new.example");
  await signUp.click();

  await page.route("**/code/signup", (route) => route.abort(), { times: 1 });
  // On a keyboard that types Arabic digits.
  const code = service.code.replaceAll(/\d/g, (digit) => String.fromCharCode(0x660 + Number(digit)));
  await field(page, /We just sent a code/).fill(code);
  await expect(getAlert(page)).toContainText(NO_CONNECTION);
  await buttonWith(page, "OK").click();
  await buttonWith(page, "Verify").click();
  await expect(text(page, "Tell us about your Organization")).toBeVisible();
});

test("an email address from a link is filled in, also one that begins with digits", async ({
  page,
  service,
}) => {
  await service.control("onboarding", { signUpFlow: "SIGNUP_EMAIL_FLOW_V1" });
  const address = "24seven@new.example";
  await expect(async () => {
    await page.goto(`/?type=AUTH&credentialType=EMAIL&cr=${encodeURIComponent(address)}`);
    await buttonWith(page, "Get Started!").click();
    await expect(getEmailField(page)).toHaveValue(address);
    await page.goBack();
    await buttonWith(page, "Try for Free").click();
    // A busy machine may miss the service's choice of this form.
    await expect(getEmailField(page)).toHaveValue(address, { timeout: 3000 });
  }).toPass();
});

test("the sign-up opens although the service is slow to choose its kind", async ({ page, service }) => {
  await service.control("fail", { name: "rest/v1/onboardingsignupinitialize", how: "hang" });
  await page.goto("/");
  await buttonWith(page, "Try for Free").click();
  await expect(page.getByPlaceholder("What is your full name?")).toBeVisible();
  await service.control("release");
});

test("the slides turn by themselves, from the last to the first", async ({ page, service }) => {
  await page.clock.install();
  await page.goto("/");
  const getSlide = (title: string) => heading(page, title).first();
  await expect(getSlide("Maintenance Work Orders")).toBeInViewport();
  for (const title of ["Corrective Actions", "Parts Inventory", "Daily Operations", "Work Orders"]) {
    await page.clock.runFor(3000);
    await expect(getSlide(title)).toBeInViewport({ ratio: 1 });
  }
  await buttonWith(page, "Log In").click();
  const event = "Onboarding::AuthCarouselExit";
  await expect.poll(() => getEvents(page, service)).toContain(event);
  const { analytics } = await service.getReceived();
  expect(analytics).toContainEqual(
    expect.objectContaining({ event, properties: { slidesSeen: expect.any(Number), seenAllSlides: true } }),
  );
});

test("a phone number is corrected in its middle, and deleted", async ({ page }) => {
  await page.goto("/");
  await buttonWith(page, "Log In").click();
  const number = page.getByRole("textbox");
  await number.pressSequentially("2025990130");
  await expect(number).toHaveValue("(202) 599-0130");
  for (const key of [...Array<string>(5).fill("ArrowLeft"), "Backspace", "Backspace", "5", "5"])
    await number.press(key);
  await expect(number).toHaveValue("(202) 555-0130");
  await number.press("End");
  for (const _ of "(202) 555-0130") await number.press("Backspace");
  await expect(number).toHaveValue("");
});

test("a number that was typed before its country was picked is its person's", async ({ page, service }) => {
  const { me } = await ask(service, "{ me { id } }", {}, service.people.member);
  const change = `{ userId: ${me.id}, user: { phoneNumber: "+442079460991" } }`;
  await ask(service, `mutation { editUser(input: ${change}) { success } }`, {}, service.people.member);
  await page.goto("/");
  await buttonWith(page, "Log In").click();
  await page.getByRole("textbox").fill("02079460991");
  await press(page, /^Select country/, /United Kingdom/, "Sign In");
  await field(page, /We just sent a code/).fill(service.code);
  await expect(tab(page, "Overview")).toBeVisible();
});

test.describe("on Guam, where neighbours leave out the area code", () => {
  test.use({ locale: "en-GU" });

  test("a number can be typed with it", async ({ page }) => {
    await page.goto("/");
    await buttonWith(page, "Log In").click();
    const number = page.getByRole("textbox");
    await number.pressSequentially("6713001234");
    await expect(number).toHaveValue("(671) 300-1234");
  });
});
