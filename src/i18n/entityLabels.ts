import { useSyncExternalStore } from "react";
import type { IEntityLabels } from "#/data/schema.generated";
import { getOrgLabels, setOrgLabels } from "#/data/storage/sessionValues";
import {
  addNamespace,
  getCurrentI18n,
  i18n,
  type I18n,
  ObjectCount,
  onTextsChanged,
  useTranslation,
} from "#/i18n/i18n";
import type { Texts } from "#/i18n/texts/Language";
import { keepOrganizationWords } from "#/i18n/organization/keepOrganizationWords";

/** Each kind of entity, with the key of its plural label. */
const pluralKeys = {
  asset: "assets",
  category: "categories",
  location: "locations",
  meter: "meters",
  meterReading: "meterReadings",
  part: "parts",
  procedure: "procedures",
  purchaseOrder: "purchaseOrders",
  request: "requests",
  team: "teams",
  vendor: "vendors",
  workOrder: "workOrders",
} as const;

export type EntityKind = keyof typeof pluralKeys;
type LabelKey = EntityKind | (typeof pluralKeys)[EntityKind];

/** What an organization calls its entities, in its own spelling. */
export interface EntityLabels extends Record<LabelKey, string> {
  district: string;
  /** The name of the module, not of the entity. */
  partsInventory: string;
  procedureLibrary: string;
  plural: Record<EntityKind, string>;
  /** The singular labels for 1, else the plural ones, both by kind. */
  fromCount: (count: number) => Record<EntityKind, string>;
}

const isEntityKind = (key: string): key is EntityKind => Object.hasOwn(pluralKeys, key);

const entityKinds = Object.keys(pluralKeys).filter(isEntityKind);

export const DEFAULT_LABELS: IEntityLabels = {
  __typename: "EntityLabels",
  asset: "Asset",
  assets: "Assets",
  category: "Category",
  categories: "Categories",
  location: "Location",
  locations: "Locations",
  meter: "Meter",
  meters: "Meters",
  meterReading: "Reading",
  meterReadings: "Readings",
  part: "Part",
  parts: "Parts",
  procedure: "Procedure",
  procedures: "Procedures",
  purchaseOrder: "Purchase Order",
  purchaseOrders: "Purchase Orders",
  request: "Request",
  requests: "Requests",
  team: "Team",
  teams: "Teams",
  vendor: "Vendor",
  vendors: "Vendors",
  workOrder: "Work Order",
  workOrders: "Work Orders",
};

export const isDefaultLabel = (key: LabelKey, label: string): boolean => label === DEFAULT_LABELS[key];

/** A label that the organization left at its English default is translated; its own words stay in every language. */
function getEntityLabelsForContext(
  { __typename, ...raw }: IEntityLabels,
  { t }: Pick<I18n, "t">,
): EntityLabels {
  const labels: Record<LabelKey, string> = raw;
  const plural: Record<EntityKind, string> = { ...pluralKeys };
  for (const kind of entityKinds) {
    const pluralKey = pluralKeys[kind];
    if (isDefaultLabel(kind, raw[kind])) labels[kind] = t(`labels.${kind}`, { count: ObjectCount.ONE });
    if (isDefaultLabel(pluralKey, raw[pluralKey])) {
      labels[pluralKey] = t(`labels.${kind}`, { count: ObjectCount.MULTIPLE });
    }
    plural[kind] = labels[pluralKey];
  }
  const { part, parts, procedure, procedures } = labels;
  const isDefaultIn = (kind: EntityKind, label: string) =>
    label === t(`labels.${kind}`, { count: ObjectCount.ONE });
  return {
    ...labels,
    district: t("district"),
    partsInventory: isDefaultIn("part", part) ? t("partsInventory", { parts }) : parts,
    procedureLibrary: isDefaultIn("procedure", procedure)
      ? t("procedureLibrary", { procedure, procedures })
      : procedures,
    plural,
    fromCount: (count) => (count === 1 ? labels : plural),
  };
}

const organizationLabels = keepOrganizationWords(DEFAULT_LABELS, { get: getOrgLabels, set: setOrgLabels });

/** Start-up waits for it: tabs and titles are made of these words. */
export const initLabelProm = organizationLabels.ready;

/** Takes the organization's labels as the service sends them; null brings the defaults back. */
export const setLabels = organizationLabels.set;

let last: { raw: IEntityLabels; speaker: I18n; labels: EntityLabels } | undefined;

/** The labels of this moment, for code outside components. */
export function getLabels(): EntityLabels {
  const raw = organizationLabels.get();
  const speaker = getCurrentI18n();
  if (last?.raw !== raw || last.speaker !== speaker) {
    last = { raw, speaker, labels: getEntityLabelsForContext(raw, speaker) };
  }
  return last.labels;
}

export const subscribeToLabelChange = (listener: (labels: EntityLabels) => void): (() => void) =>
  organizationLabels.subscribe(() => listener(getLabels()));

function subscribe(listener: () => void): () => void {
  const removers = [organizationLabels.subscribe(listener), onTextsChanged(listener)];
  return () => removers.forEach((remove) => remove());
}

export const useEntityLabels = (): EntityLabels => useSyncExternalStore(subscribe, getLabels, getLabels);

/** Lets texts name entities by count: "$t(labels::count.team)". */
addNamespace("labels", () => {
  const labels = getLabels();
  const isOwnName = !isDefaultLabel("workOrders", organizationLabels.get().workOrders);
  const names: Record<string, Texts[string]> = {
    // Tabs and search bars have no room for the long names of some languages.
    workOrdersShort: [
      isOwnName
        ? labels.workOrders
        : i18n.t("labels.workOrder", { count: ObjectCount.MULTIPLE, context: "short" }),
    ],
    district: [labels.district],
    partsInventory: [labels.partsInventory],
    procedureLibrary: [labels.procedureLibrary],
  };
  const count: Record<string, string> = {};
  for (const kind of entityKinds) {
    const pluralKey = pluralKeys[kind];
    names[kind] = [labels[kind]];
    names[pluralKey] = [labels[pluralKey]];
    count[kind] = `$t(labels::${kind})`;
    count[`${kind}_plural`] = `$t(labels::${pluralKey})`;
    count[`${kind}_lc`] = `$t(labels::${kind}, lowercase)`;
    count[`${kind}_lc_plural`] = `$t(labels::${pluralKey}, lowercase)`;
  }
  return { ...names, count };
});

/** "female" where texts about this kind of entity have to agree with a feminine word in the language in use. */
export const getGenderContextForEntityLabel = ({ t }: I18n, kind: EntityKind): "" | "female" =>
  t(`labelGenders.${kind}`) === "F" ? "female" : "";

export const getGenderContextForMaybeEntityLabel = (i18n: I18n, key: string): "" | "female" =>
  isEntityKind(key) ? getGenderContextForEntityLabel(i18n, key) : "";

/** For texts with the organization's words in them: what `useTranslation` gives, and the labels. */
export const useTexts = () => ({ ...useTranslation(), labels: useEntityLabels() });
