import type { EntityLabels } from "#/i18n/entityLabels";
import type { Translate } from "#/i18n/Translate";
import {
  getIndustryFeatures,
  getIndustryTypeOptions,
  type IndustryFeature,
} from "#/onboarding/organization/industries";

interface AdditionalFeatures {
  title: string;
  rows: { feature: IndustryFeature; heading: string; text: string }[];
}

const TEXTS = "onboarding::onboardingFeatures";

/** The industry's features beyond the basic ones; undefined if there are none. */
export function describeFeatures(
  t: Translate,
  labels: EntityLabels,
  industry: number | undefined,
): AdditionalFeatures | undefined {
  const features = industry ? getIndustryFeatures(industry) : [];
  if (features.length === 0) return undefined;

  const rows: AdditionalFeatures["rows"] = [
    {
      feature: "partsInventory",
      heading: `${t("partsInventory", labels)}:`,
      text: t(`${TEXTS}.trackParts`, labels),
    },
    {
      feature: "timeAndCostTracking",
      heading: t(`${TEXTS}.timeAndCost`),
      text: t(`${TEXTS}.trackTime`, { ...labels, parts: labels.parts.toLowerCase() }),
    },
    {
      feature: "meters",
      heading: `${labels.meters}:`,
      text: t(`${TEXTS}.trackMeters`, { ...labels, readings: labels.meterReadings }),
    },
  ];
  const option = getIndustryTypeOptions(t).find(({ value }) => value === industry);
  return {
    title: t(`${TEXTS}.additionalFeatures`, { count: features.length, industry: option?.label ?? "" }),
    rows: rows.filter(({ feature }) => features.includes(feature)),
  };
}
