import type { Translate } from "#/i18n/Translate";

/** The service's numbers for the industries. */
export enum IndustryType {
  /** None was chosen. */
  NONE = 0,
  OTHER = 1,
  HOSPITALITY = 2,
  PROPERTY_MANAGEMENT = 3,
  FLEET_MANAGEMENT = 4,
  MANUFACTURING_INDUSTRIAL = 5,
  FOOD_BEVERAGE_RETAIL = 6,
  COMMERCIAL_SERVICES = 7,
  FACILITIES_MANAGEMENT = 8,
  GOVERNMENT = 9,
  HEALTHCARE = 10,
  PERSONAL_USE = 11,
}

const offered = [
  [IndustryType.MANUFACTURING_INDUSTRIAL, "manufacturing"],
  [IndustryType.FACILITIES_MANAGEMENT, "facilities"],
  [IndustryType.FOOD_BEVERAGE_RETAIL, "food"],
  [IndustryType.HOSPITALITY, "hospitality"],
  [IndustryType.HEALTHCARE, "healthcare"],
  [IndustryType.PROPERTY_MANAGEMENT, "property"],
  [IndustryType.GOVERNMENT, "government"],
  [IndustryType.FLEET_MANAGEMENT, "fleet"],
  [IndustryType.COMMERCIAL_SERVICES, "commercial"],
  [IndustryType.OTHER, "other"],
  [IndustryType.PERSONAL_USE, "personal"],
] as const;

/** In the order in which they are offered. */
export const getIndustryTypeOptions = (t: Translate): { value: IndustryType; label: string }[] =>
  offered.map(([value, name]) => ({ value, label: t(`onboarding::industryTypes.${name}`) }));

export type IndustryFeature = "timeAndCostTracking" | "partsInventory" | "meters";

const features: Readonly<Record<number, readonly IndustryFeature[] | undefined>> = {
  [IndustryType.FLEET_MANAGEMENT]: ["timeAndCostTracking", "partsInventory", "meters"],
  [IndustryType.MANUFACTURING_INDUSTRIAL]: ["timeAndCostTracking", "partsInventory", "meters"],
  [IndustryType.FOOD_BEVERAGE_RETAIL]: ["timeAndCostTracking", "partsInventory"],
  [IndustryType.GOVERNMENT]: ["timeAndCostTracking", "meters"],
  [IndustryType.PERSONAL_USE]: [],
};

/** The features of an industry beyond the basic ones. An industry that this version doesn't know gets the usual one. */
export const getIndustryFeatures = (industry: number): readonly IndustryFeature[] =>
  features[industry] ?? ["timeAndCostTracking"];
