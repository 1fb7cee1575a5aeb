import { expect, getSession, openWith, test } from "./fixture";
import { buttonWith, tab } from "./support/find";
import { openTab, signInToTab } from "./support/screen";

test("a shared device changes its language at once, and keeps it", async ({ page, service }) => {
  const query =
    'mutation { startWorkstationMode(input: { deviceId: "1", deviceName: "Workshop" }) { orgToken } }';
  const answer = await service.control("act", { email: service.people.admin, query });
  const authTokenOrganization = /"orgToken":"([^"]+)/.exec(JSON.stringify(answer))?.[1] ?? "";
  await openWith(page, { authTokenOrganization });
  await buttonWith(page, "English").click();
  await page.getByRole("dialog").getByText("Français (Bêta)").click();
  await expect(page.getByPlaceholder("Rechercher")).toBeVisible();
  await page.reload();
  await expect(page.getByPlaceholder("Rechercher")).toBeVisible();
});

test("people read their own language and their organization's own words", async ({ page, service }) => {
  const email = "ingrid@lakeside.example";
  const { token, user } = await getSession(service, email);
  const speak = (locale: string) =>
    service.control("act", {
      email,
      query:
        "mutation Speak($input: SetUserPropertiesInput!) { setUserProperties(input: $input) { user { id } } }",
      variables: { input: { userId: user.id, properties: { locale } } },
    });
  await speak("es-MX");
  await openWith(page, { authToken: token.key });
  // The change of language builds the tabs anew.
  await expect(tab(page, "Más")).toBeVisible();
  await openTab(page, "Jobs");
  await expect(page.getByPlaceholder("Buscar Jobs")).toBeVisible();

  // Chosen on another device.
  await speak("fr-CA");
  await page.reload();
  await expect(tab(page, "Plus")).toBeVisible();
  await openTab(page, "Jobs");
  await expect(page.getByPlaceholder("Rechercher des jobs")).toBeVisible();
});

test("a lost connection only delays the texts", async ({ page, service }) => {
  await page.route(/enLater/, (route) => route.abort(), { times: 1 });
  await signInToTab(page, service, "Work Orders");
  await expect(page.getByPlaceholder("Search Work Orders")).toBeVisible();
});
