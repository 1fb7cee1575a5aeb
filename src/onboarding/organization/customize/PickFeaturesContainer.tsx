import { use, useState } from "react";
import { StyleSheet, View } from "react-native";
import { MAX_COLUMN_WIDTH } from "#/auth/shared/columnWidth";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { type EntityLabels, useTexts } from "#/i18n/entityLabels";
import type { Translate } from "#/i18n/Translate";
import { NextBar } from "#/onboarding/flow/NextBar";
import { openStep } from "#/onboarding/flow/openNextRoot";
import {
  CHECKED,
  type FeatureId,
  ORGANIZATION_FEATURE_IDS,
} from "#/onboarding/organization/customize/featureSettings";
import { useCustomizationStep } from "#/onboarding/organization/customize/useCustomizationStep";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";
import { ScrollView } from "#/ui/containers/ScrollView";
import { CheckBox } from "#/ui/controls/CheckBox";
import { Touchable } from "#/ui/controls/Touchable";
import { ClockIcon } from "#/ui/icons/actions";
import { MetersIcon, PartsInventoryIcon, PriceIcon, VendorsIcon } from "#/ui/icons/entities";
import { EntityRowTexts } from "#/ui/lists/EntityRowTexts";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const TEXTS = "onboarding::onboardingPickFeatures";

const getFeatures = (t: Translate, labels: EntityLabels): [FeatureId, IconComponent, string, string][] => [
  [
    "PARTS_INVENTORY_MODULE_ENABLED",
    PartsInventoryIcon,
    t("partsInventory", labels),
    t(`${TEXTS}.partInventory`, labels),
  ],
  [
    "WORK_ORDER_TIME_ENABLED",
    ClockIcon,
    t(`${TEXTS}.timeTracking`),
    t(`${TEXTS}.timeTrackingDescription`, labels),
  ],
  ["VENDOR_MODULE_ENABLED", VendorsIcon, labels.vendors, t(`${TEXTS}.vendorDescription`, labels)],
  [
    "WORK_ORDER_EXPENDITURE_ENABLED",
    PriceIcon,
    t(`${TEXTS}.costTracking`),
    t(`${TEXTS}.costTrackingDescription`, labels),
  ],
  ["METER_MODULE_ENABLED", MetersIcon, labels.meters, t(`${TEXTS}.meterDescription`, labels)],
];

export function PickFeaturesContainer({ componentId }: ComponentProps) {
  const { t, labels } = useTexts();
  const authUser = use(AuthUserContext);
  const { organization, query, submitting, onSubmit } = useCustomizationStep({
    componentId,
    tag: "Onboarding::PickFeaturesContainer",
    onNext: (step) => openStep(step, authUser),
  });
  const [changed, setChanged] = useState<Partial<Record<FeatureId, string>>>({});
  // Settings without a value are left out: the service would refuse them.
  const settings = ORGANIZATION_FEATURE_IDS.flatMap((id) => {
    const value = changed[id] ?? organization?.settings?.find((setting) => setting.id === id)?.value;
    return typeof value === "string" ? { id, value } : [];
  });

  return (
    <StandardQueryHandlerContainer {...query}>
      {() =>
        organization && (
          <SafeAreaContainer>
            <ScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.content}>
              <OnboardingFormLayout.Title textAlign="center">
                {t(`${TEXTS}.title`)}
              </OnboardingFormLayout.Title>
              <View style={styles.subtitle}>
                <OnboardingFormLayout.Subtitle textAlign="center">
                  {t(`${TEXTS}.subtitle`)}
                </OnboardingFormLayout.Subtitle>
              </View>
              {getFeatures(t, labels).map(([id, Icon, label, description]) => {
                const isChecked = settings.some((setting) => setting.id === id && setting.value === CHECKED);
                return (
                  <Touchable
                    key={id}
                    role="checkbox"
                    aria-checked={isChecked}
                    style={[styles.card, isChecked && styles.checked]}
                    onPress={() => setChanged({ ...changed, [id]: isChecked ? "" : CHECKED })}
                  >
                    <Icon size={32} fill={Colors.iconEmphasis} />
                    <View style={styles.texts}>
                      <EntityRowTexts text={label} subText={description} />
                    </View>
                    <CheckBox isChecked={isChecked} size={24} />
                  </Touchable>
                );
              })}
            </ScrollView>
            <NextBar percentageComplete={70} disabled={submitting} onPress={() => onSubmit({ settings })} />
          </SafeAreaContainer>
        )
      }
    </StandardQueryHandlerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: "100%", maxWidth: MAX_COLUMN_WIDTH, alignSelf: "center", padding: 2 * baseUnit },
  subtitle: { paddingBottom: 2 * baseUnit, backgroundColor: Colors.backgroundDefault },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * baseUnit,
    marginBottom: baseUnit,
    padding: 2 * baseUnit,
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius: baseUnit,
  },
  checked: { borderColor: Colors.accent, backgroundColor: Colors.accentTint },
  texts: { flex: 1 },
});
