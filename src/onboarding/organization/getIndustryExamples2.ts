import type { Translate } from "#/i18n/Translate";
import { IndustryType } from "#/onboarding/organization/industries";

const COMMON = ["common.common3", "common.common2", "common.common1"] as const;

const examples = [
  [
    IndustryType.HOSPITALITY,
    ["hospitality.hospitality2", "hospitality.hospitality1", "hospitality.hospitality3"],
  ],
  [
    IndustryType.PROPERTY_MANAGEMENT,
    ["propertyManagement.propertyManagement1", "common.common4", "propertyManagement.propertyManagement2"],
  ],
  [
    IndustryType.FLEET_MANAGEMENT,
    [
      "fleetManagement.fleetManagement1",
      "fleetManagement.fleetManagement2",
      "fleetManagement.fleetManagement3",
    ],
  ],
  [
    IndustryType.MANUFACTURING_INDUSTRIAL,
    ["manufacturing.manufacturing1", "manufacturing.manufacturing2", "manufacturing.manufacturing3"],
  ],
  [IndustryType.FOOD_BEVERAGE_RETAIL, ["retail.retail1", "retail.retail2", "retail.retail3"]],
  [IndustryType.COMMERCIAL_SERVICES, ["services.services1", "common.common2", "services.services2"]],
  [
    IndustryType.FACILITIES_MANAGEMENT,
    ["common.common1", "common.common2", "facilityManagement.facilityManagement1"],
  ],
  [IndustryType.GOVERNMENT, ["government.government1", "government.government2", "government.government3"]],
  [IndustryType.HEALTHCARE, ["healthcare.healthcare2", "healthcare.healthcare1", "common.common1"]],
  [IndustryType.PERSONAL_USE, ["personal.personal2", "personal.personal1", "common.common4"]],
] as const;

/** Three examples of work-order titles for an industry. */
export function getIndustryExamples2(t: Translate, industry: number): string[] {
  const keys = examples.find(([known]) => known === industry)?.[1] ?? COMMON;
  return keys.map((key) => t(`onboarding::industryExamples.${key}`));
}
