import { beforeEach, expect, test, vi } from "vitest";
import { setSelectedLanguage } from "#/data/storage/appValues";

// A busy machine takes its time to read all the texts of a language, and each start reads them anew.
vi.setConfig({ testTimeout: 20_000 });

/** The app as it starts anew on a device that speaks these languages. */
async function start(languages: string[]) {
  vi.resetModules();
  vi.spyOn(navigator, "languages", "get").mockReturnValue(languages);
  const { safeToUseStorage, waitUntilI18nInitialized } = await import("#/i18n/startUpGates");
  const started = await import("#/i18n/i18n");
  safeToUseStorage();
  await waitUntilI18nInitialized();
  await started.waitForAllTexts();
  return started;
}

beforeEach(async () => {
  vi.spyOn(console, "info").mockReturnValue();
  await setSelectedLanguage(null);
});

test.each<[languages: string[], stored: string | null, locale: string, text: string]>([
  [["fr-FR", "en-US"], null, "fr-FR", "Annuler"],
  [["de-DE", "es"], null, "es", "Cancelar"],
  [["de-DE"], null, "en-GB", "Cancel"],
  [["en-US"], "es-MX", "es-MX", "Cancelar"],
  [["en-US"], "de-DE", "en-US", "Cancel"],
])("a device that prefers %o, with %s stored, speaks %s", async (languages, stored, locale, text) => {
  await setSelectedLanguage(stored);
  const { getCurrentLocale, i18n } = await start(languages);
  expect(getCurrentLocale()).toBe(locale);
  expect(i18n.t("actions.cancel")).toBe(text);
});

test("a chosen language is spoken at once, announced, and kept for the next start", async () => {
  const { ensureLanguage, i18n, onLanguageChanged } = await start(["en-US"]);
  const listener = vi.fn<() => void>();
  onLanguageChanged(listener);
  // The later choice wins, also where its texts are there earlier.
  await Promise.all([ensureLanguage("fr-CA"), ensureLanguage("es-MX")]);
  expect(i18n.t("actions.cancel")).toBe("Cancelar");
  expect(document.documentElement.lang).toBe("es-MX");
  expect(listener).toHaveBeenCalledTimes(1);
  await ensureLanguage("es-MX");
  expect(listener).toHaveBeenCalledTimes(1);
  expect((await start(["en-US"])).i18n.language).toBe("es-MX");
});

test("an account's language without texts of its own announces no change: every start would build the tabs anew", async () => {
  const { ensureLanguage, i18n, onLanguageChanged } = await start(["en-US"]);
  const listener = vi.fn<() => void>();
  onLanguageChanged(listener);
  await ensureLanguage("de-DE");
  expect(i18n.t("actions.cancel")).toBe("Cancel");
  expect(listener).not.toHaveBeenCalled();
  await ensureLanguage("es-MX");
  await ensureLanguage("de-DE");
  expect(i18n.t("actions.cancel")).toBe("Cancel");
  expect(listener).toHaveBeenCalledTimes(2);
});

test("the compiler refuses keys that don't exist and texts without their variables", async () => {
  const { i18n } = await start(["en-US"]);
  // @ts-expect-error -- no such key
  expect(i18n.t("actions.none")).toBe("actions.none");
  // @ts-expect-error -- English needs a date
  expect(i18n.t("deletedOn")).toBe("Deleted on .");
  // @ts-expect-error -- the plural needs more than the singular
  expect(i18n.t("countEntitySelected", { count: 1, entity: "Job" })).toBe("1 Job selected");
  // @ts-expect-error -- French needs the singular too
  expect(i18n.t("overview::noOverdueWorkOrders", { workOrders: "Jobs" })).toBe("There are no Overdue Jobs");
});
