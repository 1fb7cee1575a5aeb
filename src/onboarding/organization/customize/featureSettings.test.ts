import { expect, test } from "vitest";
import { getIndustrySettings } from "#/onboarding/organization/customize/featureSettings";
import { IndustryType } from "#/onboarding/organization/industries";

const [METERS, PARTS] = ["METER_MODULE_ENABLED", "PARTS_INVENTORY_MODULE_ENABLED"];
const TIME_AND_COST = ["WORK_ORDER_TIME_ENABLED", "WORK_ORDER_EXPENDITURE_ENABLED"];

test.each([
  [IndustryType.FLEET_MANAGEMENT, [METERS, PARTS, ...TIME_AND_COST]],
  [IndustryType.FOOD_BEVERAGE_RETAIL, [PARTS, ...TIME_AND_COST]],
  [IndustryType.GOVERNMENT, [METERS, ...TIME_AND_COST]],
  [IndustryType.HEALTHCARE, TIME_AND_COST],
  [IndustryType.PERSONAL_USE, []],
])("industry %s switches on %s", (industry, ids) => {
  expect(getIndustrySettings(industry)).toEqual(ids.map((id) => ({ id, value: "checked" })));
});
