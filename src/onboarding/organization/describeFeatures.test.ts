import { expect, test } from "vitest";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { describeFeatures } from "#/onboarding/organization/describeFeatures";
import { IndustryType } from "#/onboarding/organization/industries";

const [PARTS, TIME, METERS] = ["Parts Inventory:", "Time & Cost Tracking:", "Meters:"];

test.each([
  [undefined, undefined, undefined],
  [IndustryType.NONE, undefined, undefined],
  [IndustryType.PERSONAL_USE, undefined, undefined],
  [IndustryType.HOSPITALITY, "Plus These Additional Features", [TIME]],
  [99, "Plus These Additional Features", [TIME]],
  [IndustryType.FOOD_BEVERAGE_RETAIL, "Plus All These Food & Beverage - Retail Features", [PARTS, TIME]],
  [IndustryType.GOVERNMENT, "Plus All These Government Features", [TIME, METERS]],
  [IndustryType.FLEET_MANAGEMENT, "Plus All These Fleet Management Features", [PARTS, TIME, METERS]],
])("industry %s has %s", (industry, title, headings) => {
  const features = describeFeatures(i18n.t, getLabels(), industry);
  expect(features?.title).toBe(title);
  expect(features?.rows.map(({ heading }) => heading)).toEqual(headings);
});
