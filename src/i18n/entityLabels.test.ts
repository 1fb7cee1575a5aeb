import { afterEach, expect, test, vi } from "vitest";
import { getOrgLabels } from "#/data/storage/sessionValues";
import {
  DEFAULT_LABELS,
  getGenderContextForEntityLabel,
  getLabels,
  initLabelProm,
  setLabels,
  subscribeToLabelChange,
} from "#/i18n/entityLabels";
import { ensureLanguage, i18n } from "#/i18n/i18n";

afterEach(async () => {
  setLabels(null);
  await ensureLanguage("en-US");
});

test("an organization's own words stay in every language, the English ones are translated", async () => {
  await initLabelProm;
  setLabels({ ...DEFAULT_LABELS, workOrder: "Job", workOrders: "Jobs", part: "Spare", parts: "Spares" });
  const before = getLabels();
  expect([before.assets, before.partsInventory, before.procedureLibrary]).toEqual([
    "Assets",
    "Spares",
    "Procedure Library",
  ]);
  await ensureLanguage("fr-CA");
  const { fromCount, plural, ...labels } = getLabels();
  expect(labels).toMatchObject({
    workOrder: "Job",
    assets: "Équipements",
    partsInventory: "Spares",
    procedureLibrary: "Bibliothèque de procédures",
  });
  expect([fromCount(0).team, fromCount(1).team, fromCount(2).workOrder]).toEqual([
    "Équipes",
    "Équipe",
    "Jobs",
  ]);
  expect(plural.procedure).toBe("Procédures");
  expect(getGenderContextForEntityLabel(i18n, "team")).toBe("female");
  expect(i18n.t("conversations::participants.teamsContaining", { count: 3, queryString: "a" })).toContain(
    "Équipes",
  );
});

test("the Spanish tab has a short name of its own, unless the organization has one", async () => {
  await initLabelProm;
  await ensureLanguage("es-MX");
  expect(i18n.t("tabLabels.workOrders", getLabels())).toBe("Tareas");
  setLabels({ ...DEFAULT_LABELS, workOrder: "Job", workOrders: "Jobs" });
  expect(i18n.t("tabLabels.workOrders", getLabels())).toBe("Jobs");
});

test("new words are kept and announced once; signing out brings the defaults back", async () => {
  await initLabelProm;
  const listener = vi.fn<() => void>();
  const removeListener = subscribeToLabelChange(listener);
  const labels = { ...DEFAULT_LABELS, team: "Crew" };
  setLabels(labels);
  setLabels({ ...labels });
  expect(listener).toHaveBeenCalledTimes(1);
  await vi.waitFor(async () => expect(await getOrgLabels()).toEqual(labels));
  setLabels(null);
  expect(getLabels().team).toBe("Team");
  removeListener();
});
