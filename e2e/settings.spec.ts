import { expect, startService, test } from "./fixture";
import { button, field, getRow, tab, text } from "./support/find";
import {
  closeAlert,
  dismissFailure,
  getEmailField,
  openTab,
  press,
  see,
  signInToMore,
  signInToTab,
} from "./support/screen";
import { ask, getInputs, getSent, loseAnswer } from "./support/service";

test("a requester gets neither modules nor the organization's settings, and signs out", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "More", service.people.requester);
  await expect(button(page, "Get Desktop App")).toBeVisible();
  await expect(button(page, /^(Invite Members|Procedures|Meters|Vendors|Backend Switcher)$/)).toHaveCount(0);
  await press(page, /View Settings/);
  await expect(button(page, "Recent Activity")).toBeVisible();
  await expect(button(page, /^(Categories|General Settings|Export Data)$/)).toHaveCount(0);
  await openTab(page, "More");
  await press(page, "Account", "Sign Out", "Yes, I want to sign out");
  await expect(page.getByRole("tab")).toHaveCount(0);
});

test("a pause of the notifications ends by itself, and one that fails says so", async ({ page, service }) => {
  await page.clock.install();
  await signInToTab(page, service, "More");
  await press(page, "Pause Notifications");
  await service.control("fail", { name: "UpsertPushToken", how: "error" });
  await press(page, "Pause for 30 minutes");
  await dismissFailure(page);
  await press(page, "Pause Notifications", "Pause for 30 minutes");
  await expect(text(page, "Notifications paused until")).toBeVisible();
  await page.clock.fastForward("31:00");
  await expect(button(page, "Pause Notifications")).toBeVisible();

  // The service has done it all the same.
  await loseAnswer(page, "UpsertPushToken");
  await press(page, "Pause Notifications", "Pause for 30 minutes");
  await closeAlert(page, "Couldn't connect");
  await expect(button(page, "Resume Notifications")).toBeVisible();
});

test("the account's preferences are saved, or their failure is told", async ({ page, service }) => {
  await signInToTab(page, service, "More");
  await press(page, "Account", "Offline Settings", "Back", "First Day of the Week");
  await service.control("fail", { name: "EditUserProperties", how: "refuse" });
  await page.getByRole("radio", { checked: false }).first().click();
  await dismissFailure(page);

  // The last choice wins, however late the first one arrives. English, still shown, takes French back.
  await service.control("fail", { name: "EditUserProperties", how: "hang" });
  for (const language of [/^Français/, /^English/, /^Español/]) {
    await press(page, "Language");
    await page.getByRole("radio", { name: language }).click();
    await expect(page.getByRole("radio")).toHaveCount(0);
  }
  await service.control("release");
  await expect(tab(page, "Más")).toBeVisible();
  await expect
    .poll(async () => (await ask(service, "{ me { properties { localizationInformation { locale } } } }")).me)
    .toMatchObject({ properties: { localizationInformation: { locale: "es-MX" } } });
});

test("whoever exports the last month sees where the range ends, though the calendar doesn't show it", async ({
  page,
  service,
}) => {
  await page.clock.setFixedTime("2027-01-04T15:00:00Z");
  await signInToMore(page, service, "View Settings");
  await press(page, "Export Data", "December 2026", /December 1st/);
  await see(page, "12/01/2026 – 01/31/2027");
  await press(page, /December 31st/, /December 1st/);
  await see(page, "12/01/2026 – 12/31/2026");
  await press(page, "Export");
  await expect
    .poll(() => getSent(service, "DownloadReportingWorkOrderListQuery"))
    .toMatchObject([
      { params: { period: { from: "2026-12-01T05:00:00.000Z", to: "2027-01-01T04:59:59.999Z" } } },
    ]);
});

test("the organization's name, currency and modules show on the screens below", async ({ page, service }) => {
  await signInToTab(page, service, "More");
  await expect(button(page, "Meters")).toBeVisible();
  await press(page, /View Settings/, "General Settings", /^Currency/);
  await page.getByRole("dialog").getByPlaceholder("Search").fill("EURO");
  await button(page, /^EUR/).dblclick();
  await expect(text(page, "EUR (€)")).toBeVisible();
  expect(await getInputs(service, "EditOrganizationLocalization")).toHaveLength(1);
  await press(page, /^Date Format/);
  await page.getByRole("radio", { name: /^YYYY/ }).click();
  await expect(button(page, /^Date Format.*YYYY-MM-DD/)).toBeVisible();

  await press(page, "Back", "Advanced Features");
  const meters = page.getByRole("switch", { name: "Meters" });
  await service.control("fail", { name: "EditOrganization", how: "refuse" });
  await meters.click();
  await closeAlert(page, "Refused by a test.");
  await expect(meters).toBeChecked();
  await meters.click();
  await expect(meters).not.toBeChecked();

  await press(page, "Back", "Workstation Mode", "Back", "Export Data", /^(Back|Cancel)$/);
  await button(page, "Tidewater Group").click();
  await expect(button(page, "Update")).toBeDisabled();
  await page.getByPlaceholder("Organization Name").fill(" ");
  await press(page, "Update");
  await expect(text(page, "Organization name is required.")).toBeVisible();
  await page.getByPlaceholder("Organization Name").fill("Seaside Inn");
  await service.control("fail", { name: "EditOrganization", how: "refuse" });
  await press(page, "Update");
  await closeAlert(page, "Refused by a test.");
  const { me } = await ask(service, "{ me { organization { id } } }");
  const rename =
    "mutation ($input: EditOrganizationInput!) { editOrganization(input: $input) { organization { id } } }";
  await ask(service, rename, {
    input: { organizationId: me.organization.id, organization: { name: "Harbour Inn" } },
  });
  await press(page, "Update");
  await closeAlert(page, /Somebody else has changed this meanwhile.*Harbour Inn/s);
  await press(page, "Update");
  await expect(text(page, "Organization updated!")).toBeVisible();
  await press(page, "Back", "Back");
  await expect(button(page, /Seaside Inn.*View Settings/)).toBeVisible();
  await expect(button(page, "Meters")).toHaveCount(0);
});

test("what a colleague renames and hides reaches who has the app open", async ({ page, service }) => {
  const { member, admin: email } = service.people;
  await signInToTab(page, service, "Work Orders", member);
  await service.control("words", { email, labels: { workOrders: "Jobs", vendors: "Contractors" } });
  await service.control("hide-modules", { email, flags: ["formTemplates"] });
  await openTab(page, "More");
  await expect(button(page, "Contractors")).toBeVisible();
  await expect(button(page, "Procedures")).toHaveCount(0);
  await openTab(page, "Jobs");
  await expect(getRow(page, "Lift stops")).toBeVisible();
});

test("another organization is entered from the top bar, and left for good", async ({ page, service }) => {
  await signInToTab(page, service, "More");
  await press(page, "Switch Organization");
  await page.getByRole("radio", { checked: false }).first().click();
  await expect(tab(page, "Devices")).toBeVisible();
  await openTab(page, "More");
  await press(page, /View Settings/, /^Quit/, "Yes, I want to quit");
  await expect(tab(page, "Assets")).toBeVisible();
});

test("a category is created, renamed, deleted and restored", async ({ page, service }) => {
  await signInToTab(page, service, "More");
  await press(page, /View Settings/, "Categories", /^(Create|New|Add)/);
  const label = page.getByPlaceholder("Enter Category Name");
  await label.fill("Pool");
  await press(page, "Create", "Pool", "Edit");
  await label.fill("Safety");
  await press(page, "Update");
  await expect(button(page, /exists already, tap here to edit it/)).toBeVisible();
  await label.fill("Pools");
  await press(page, "Update", "More", "Delete", "Yes");
  await expect(text(page, "This Category was deleted.")).toBeVisible();
  await press(page, "More", "Restore", "Yes");
  await expect(button(page, "Use in new Work Order")).toBeVisible();
  await press(page, "Back");
  await expect(button(page, "Pools")).toHaveCount(1);
  await press(page, "Pools", "More", "Delete", "Yes", "Back");
  await expect(button(page, "Safety")).toBeVisible();
  await expect(button(page, "Pools")).toHaveCount(0);

  const { me } = await ask(service, "{ me { organization { tags { id label } } } }");
  for (const { id, label } of me.organization.tags)
    if (["Safety", "Inspection"].includes(label))
      await ask(service, `mutation { archiveTag(tagId: ${id}, archive: true) { success } }`);
  await press(page, "Safety");
  await expect(text(page, "This Category was deleted.")).toBeVisible();
  await press(page, "Back");
  await expect(button(page, "Electrical")).toBeVisible();
  await expect(button(page, /^(Safety|Inspection)$/)).toHaveCount(0);
});

test("a work order is begun from a category, and takes another that is made in its picker", async ({
  page,
  service,
}) => {
  await signInToTab(page, service, "More");
  await press(
    page,
    /View Settings/,
    "Categories",
    "Preventive",
    "Use in new Work Order",
    "Categories Preventive",
  );
  await page.getByRole("main").last().getByPlaceholder("Search").fill("Pool");
  await press(page, "Create Category");
  await expect(page.getByPlaceholder("Enter Category Name")).toHaveValue("Pool");
  await press(page, "Create", "Done");
  await expect(button(page, "Categories Preventive, +1")).toBeVisible();
  await page.getByRole("main").last().getByRole("textbox").first().fill("Clean the gutters");
  await press(page, "Create");
  await text(page, "#18").waitFor();
  await press(page, "Back");
  await page.getByRole("main").last().getByRole("tab", { name: "Work Orders" }).click();
  await expect(text(page, "Clean the gutters")).toBeVisible();
});

test("the backend switcher leads to another service", async ({ page, service }) => {
  const beta = await startService();
  page.on("close", beta.stop);
  await page.route("http://beta.zelmorant.example/**", async (route) => {
    const url = beta.service.url + new URL(route.request().url()).pathname;
    const headers = { ...route.request().headers(), origin: beta.service.url };
    const response = await route.fetch({ url, headers });
    await route.fulfill({
      response,
      headers: { ...response.headers(), "access-control-allow-origin": service.url },
    });
  });
  await service.control("experimental", { feature: "backendSwitcher" });
  await signInToTab(page, service, "More");
  await press(page, "Backend Switcher", "Default (Production)");
  await expect(text(page, "This is already your current backend.")).toBeVisible();
  await press(page, "OK", "Backend Switcher", "Production – Beta", /Ephemeral Storage/);
  // The carousel opens twice: after the sign-out, and for the other service.
  await expect(async () => {
    await button(page, "Log In").click({ timeout: 2000 });
    await text(page, "Sign in via email address instead").click({ timeout: 2000 });
  }).toPass();
  await getEmailField(page).fill(beta.service.people.member);
  await press(page, "Sign In");
  await field(page, /We just sent a code/).fill(beta.service.code);
  await openTab(page, "More");
  // The other service hasn't this feature, but the row stays for the way back.
  await expect(button(page, "Backend Switcher")).toBeVisible();
  const { requests } = await beta.service.getReceived();
  expect(requests.map(({ path }) => path)).toContain("/api/graphql");
  await page.unrouteAll({ behavior: "ignoreErrors" });
});
