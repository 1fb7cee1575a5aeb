import { getIndustryFeatures, type IndustryFeature } from "#/onboarding/organization/industries";

/** The settings that onboarding can change. */
export const ORGANIZATION_FEATURE_IDS = [
  "METER_MODULE_ENABLED",
  "PARTS_INVENTORY_MODULE_ENABLED",
  "VENDOR_MODULE_ENABLED",
  "WORK_ORDER_EXPENDITURE_ENABLED",
  "WORK_ORDER_TIME_ENABLED",
] as const;

export type FeatureId = (typeof ORGANIZATION_FEATURE_IDS)[number];

/** The value of a setting that is on; the empty text is off. */
export const CHECKED = "checked";

const settingsOfFeatures: [IndustryFeature, FeatureId][] = [
  ["meters", "METER_MODULE_ENABLED"],
  ["partsInventory", "PARTS_INVENTORY_MODULE_ENABLED"],
  ["timeAndCostTracking", "WORK_ORDER_TIME_ENABLED"],
  ["timeAndCostTracking", "WORK_ORDER_EXPENDITURE_ENABLED"],
];

/** The settings for an industry. They switch modules on, but none off. */
export const getIndustrySettings = (industry: number): { id: FeatureId; value: string }[] =>
  settingsOfFeatures
    .filter(([feature]) => getIndustryFeatures(industry).includes(feature))
    .map(([, id]) => ({ id, value: CHECKED }));
