import type { Page } from "@playwright/test";
import { expect, openWith, type Service, signIn, test } from "./fixture";
import { button, buttonWith, tab, text } from "./support/find";
import { fillRow } from "./support/offlineWork";
import { expectWhole, openTab, signInToMore, signInToTab } from "./support/screen";
import { ask, chooseLanguage, makeWorkOrder, startWorkstation } from "./support/service";

test("a shared device changes its language at once, and keeps it", async ({ page, service }) => {
  await openWith(page, { authTokenOrganization: await startWorkstation(service) });
  await buttonWith(page, "English").click();
  await page.getByRole("dialog").getByText("Français (Bêta)").click();
  await expect(page.getByPlaceholder("Rechercher")).toBeVisible();
  await page.reload();
  await expect(page.getByPlaceholder("Rechercher")).toBeVisible();
});

test("people read their own language and their organization's own words", async ({ page, service }) => {
  const email = "ingrid@lakeside.example";
  await chooseLanguage(service, "es-MX", email);
  await signIn(page, service, email);
  // The change of language builds the tabs anew.
  await expect(tab(page, "Más")).toBeVisible();
  await openTab(page, "Jobs");
  await expect(page.getByPlaceholder("Buscar Jobs")).toBeVisible();

  await chooseLanguage(service, "fr-CA", email);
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

async function openNarrowPhone(page: Page, service: Service, locale: string) {
  await chooseLanguage(service, locale);
  await page.setViewportSize({ width: 360, height: 740 });
  await signIn(page, service, service.people.admin);
}

test("long French texts stay whole on a narrow phone", async ({ page, service }) => {
  await openNarrowPhone(page, service, "fr-CA");
  await openTab(page, "Plus");
  await button(page, "Procédures").click();
  await button(page, "Créer").click();
  await expectWhole(page, "Sauvegarder le champ");

  await page.reload();
  await openTab(page, "Bons de travail");
  await page.getByPlaceholder("Rechercher", { exact: true }).fill("pump 3");
  await buttonWith(page, "Coolant pump 3 is leaking").click();
  await button(page, "Voir la procédure").first().click();
  await text(page, "Before you start").waitFor();
  await expectWhole(page, "Démarrer le chrono");
  await button(page, "Démarrer le chrono").click();
  await text(page, "Remarks").scrollIntoViewIfNeeded();
  await expectWhole(page, "Terminer");
  await expect(button(page, "Pause")).toBeVisible();
});

test("long Spanish buttons take a second line", async ({ page, service }) => {
  await openNarrowPhone(page, service, "es-MX");
  await openTab(page, "Tareas");
  await page.getByPlaceholder("Buscar Tareas").fill("pump 3");
  await buttonWith(page, "Coolant pump 3 is leaking").click();
  await button(page, "Ver Procedimiento").first().click();
  await text(page, "Remarks").scrollIntoViewIfNeeded();
  await expectWhole(page, "Marcar como completado");
  await expectWhole(page, "Iniciar temporizador");
  await button(page, "Iniciar temporizador").click();
  await expect(text(page, "Tiempo de trabajo")).toBeVisible();
  await expectWhole(page, "Marcar como completado");
  await button(page, "Pausar").click();
  await expectWhole(page, "Detener");
  await expectWhole(page, "Reanudar");
});

test("a part names the whole of its machine: long names often differ only at their end", async ({
  page,
  service,
}) => {
  const search = 'assets2(filters: { searchQuery: "Spray Booth" }) { data { id } }';
  const { me } = await ask(service, `{ me { organization { ${search} } } }`);
  const door = `name: "Filter Door", parentId: ${me.organization.assets2.data[0].id}`;
  await ask(service, `mutation { createAsset(input: { asset: { ${door} } }) { success } }`);
  await signInToTab(page, service, "Assets");
  await page.getByPlaceholder("Search", { exact: true }).fill("Filter Door");
  await buttonWith(page, /^Filter Door/).click();
  await expectWhole(page, /Humidity Control$/);
});

test("large letters leave room for the end of a name, which tells two parts apart", async ({
  page,
  service,
}) => {
  // As narrow as letters of 150 % make a usual phone.
  await page.setViewportSize({ width: 274, height: 740 });
  await signInToMore(page, service, /Parts Inventory/);
  await expectWhole(page, "Ball Bearing 6204");
});

test("large letters leave words whole beside a request's priority", async ({ page, service }) => {
  // As narrow as letters of 150 % make a phone whose display is set to large.
  await page.setViewportSize({ width: 214, height: 740 });
  await signIn(page, service, service.people.requester);
  const lines = await text(page, /^Location: Room 101/).evaluate(({ firstChild }) => {
    const word = document.createRange();
    word.setStart(firstChild as Node, 0);
    word.setEnd(firstChild as Node, "Location:".length);
    return word.getClientRects().length;
  });
  expect(lines).toBe(1);
});

test("large letters leave room for the end of a moment, which tells morning from evening", async ({
  page,
  service,
}) => {
  const { member } = service.people;
  const rows = [{ type: "DATE", label: "Stopped at", isDateAndTime: true }];
  const id = await makeWorkOrder(service, "Fix the lift", member, rows);
  await fillRow(service, id, "Stopped at", 'value: "2026-12-24T15:30:00Z"');
  // As narrow as letters of 150 % make a phone whose display is set to large.
  await page.setViewportSize({ width: 214, height: 740 });
  await signIn(page, service, member, {}, `/?type=WORK_ORDER&workOrderId=${id}`);
  await buttonWith(page, /^(Start|View) Procedure/)
    .first()
    .click();
  await expectWhole(page, /10:30.AM/);
});
