import { expect, getSession, openWith, signIn, test } from "./fixture";

test("a shared device changes its language at once, and keeps it", async ({ page, service }) => {
  const query =
    'mutation { startWorkstationMode(input: { deviceId: "1", deviceName: "Workshop" }) { orgToken } }';
  const answer = await service.control("act", { email: service.people.admin, query });
  const authTokenOrganization = /"orgToken":"([^"]+)/.exec(JSON.stringify(answer))?.[1] ?? "";
  await openWith(page, { authTokenOrganization });
  await page.getByRole("button", { name: "English" }).click();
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
  await expect(page.getByRole("tab", { name: "Más" })).toBeVisible();
  await page.getByRole("tab", { name: "Jobs" }).click();
  await expect(page.getByPlaceholder("Buscar Jobs")).toBeVisible();

  // Chosen on another device.
  await speak("fr-CA");
  await page.reload();
  await expect(page.getByRole("tab", { name: "Plus" })).toBeVisible();
  await page.getByRole("tab", { name: "Jobs" }).click();
  await expect(page.getByPlaceholder("Rechercher des jobs")).toBeVisible();
});

test("a lost connection only delays the texts", async ({ page, service }) => {
  await page.route(/enLater/, (route) => route.abort(), { times: 1 });
  await signIn(page, service, service.people.admin);
  await page.getByRole("tab", { name: "Work Orders" }).click();
  await expect(page.getByPlaceholder("Search Work Orders")).toBeVisible();
});
