import { use, useState } from "react";
import { StyleSheet, View } from "react-native";
import { IOnboardingStep } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { openStep } from "#/onboarding/flow/openNextRoot";
import { PageNote } from "#/onboarding/flow/PageNote";
import { useSetupAnimation } from "#/onboarding/flow/useSetupAnimation";
import { getIndustrySettings } from "#/onboarding/organization/customize/featureSettings";
import { useCustomizationStep } from "#/onboarding/organization/customize/useCustomizationStep";
import { IndustryType, getIndustryTypeOptions } from "#/onboarding/organization/industries";
import { hasRoomForTiles } from "#/platform/device/deviceClasses";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import {
  CommercialServicesIcon,
  FacilityManagementIcon,
  FleetTransportationIcon,
  FoodBeverageIcon,
  HealthcareIcon,
  HospitalityIcon,
  ManufacturingIcon,
  OtherUseIcon,
  PersonalUseIcon,
  PropertyManagementIcon,
} from "#/ui/icons/industries";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { ThemedText } from "#/ui/text/ThemedText";

const icons: Record<IndustryType, IconComponent> = {
  [IndustryType.NONE]: OtherUseIcon,
  [IndustryType.OTHER]: OtherUseIcon,
  [IndustryType.HOSPITALITY]: HospitalityIcon,
  [IndustryType.PROPERTY_MANAGEMENT]: PropertyManagementIcon,
  [IndustryType.FLEET_MANAGEMENT]: FleetTransportationIcon,
  [IndustryType.MANUFACTURING_INDUSTRIAL]: ManufacturingIcon,
  [IndustryType.FOOD_BEVERAGE_RETAIL]: FoodBeverageIcon,
  [IndustryType.COMMERCIAL_SERVICES]: CommercialServicesIcon,
  [IndustryType.FACILITIES_MANAGEMENT]: FacilityManagementIcon,
  [IndustryType.GOVERNMENT]: PropertyManagementIcon,
  [IndustryType.HEALTHCARE]: HealthcareIcon,
  [IndustryType.PERSONAL_USE]: PersonalUseIcon,
};

export function OrgIndustryContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const authUser = use(AuthUserContext);
  const playSetup = useSetupAnimation("Onboarding::OrgIndustryContainer");
  const { organization, query, submitting, onSubmit } = useCustomizationStep({
    componentId,
    tag: "Onboarding::IndustryTypeContainer",
    async onNext(step) {
      // The flow for several work orders plays the set-up animation at its own end.
      if (step !== IOnboardingStep.CreatorCreateMultipleWorkOrderFlow) await playSetup();
      await openStep(step, authUser);
    },
  });
  const [chosen, setChosen] = useState<IndustryType>();
  const industryTypeId = chosen ?? organization?.industry?.id ?? IndustryType.NONE;
  const changes = { industryTypeId, settings: getIndustrySettings(industryTypeId) };

  return (
    <StandardQueryHandlerContainer {...query}>
      {() =>
        organization && (
          <OnboardingPage
            noHorizontalPadding
            isLocked={submitting}
            title={t("onboarding::onboardingOrgIndustry.title")}
            footer={
              <NextBar percentageComplete={80} onPress={() => onSubmit(industryTypeId ? changes : null)} />
            }
          >
            <View role="radiogroup" style={styles.grid}>
              {getIndustryTypeOptions(t).map(({ value, label }) => {
                const Icon = icons[value];
                const isSelected = value === industryTypeId;
                return (
                  <View key={value} style={styles.cell}>
                    <Touchable
                      role="radio"
                      aria-checked={isSelected}
                      style={[styles.tile, isSelected && styles.selected]}
                      onPress={() => setChosen(value)}
                    >
                      <Icon size={32} fill={Colors.iconEmphasis} />
                      <ThemedText
                        color={isSelected ? "textEmphasis" : "textDefault"}
                        size="VerySmall"
                        textAlign="center"
                        numberOfLines={2}
                      >
                        {label}
                      </ThemedText>
                    </Touchable>
                  </View>
                );
              })}
            </View>
            <PageNote>{t("onboarding::onboardingOrgIndustry.weWillCustomize")}</PageNote>
          </OnboardingPage>
        )
      }
    </StandardQueryHandlerContainer>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 1.5 * baseUnit },
  cell: { width: hasRoomForTiles ? "50%" : "100%", padding: baseUnit / 2 },
  tile: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit / 2,
    paddingVertical: baseUnit,
    // So little that "Manufacturing/Industrial" stays whole on a phone 360 wide.
    paddingHorizontal: baseUnit / 2,
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius: baseUnit,
  },
  selected: { borderColor: Colors.accent, backgroundColor: Colors.accentTint },
});
