import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { PageNote } from "#/onboarding/flow/PageNote";
import { getIndustryTypeOptions, IndustryType } from "#/onboarding/organization/industries";
import { isNarrowDevice } from "#/platform/device/deviceClasses";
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

interface Props {
  selected: number;
  submitting: boolean;
  onSelect: (industry: IndustryType) => void;
  onSubmit: () => void;
}

export function OrgIndustryView({ selected, submitting, onSelect, onSubmit }: Props) {
  const { t } = useTranslation();

  return (
    <OnboardingPage
      noHorizontalPadding
      isLocked={submitting}
      title={t("onboarding::onboardingOrgIndustry.title")}
      footer={<NextBar percentageComplete={80} onPress={onSubmit} />}
    >
      <View role="radiogroup" style={styles.grid}>
        {getIndustryTypeOptions(t).map(({ value, label }) => {
          const Icon = icons[value];
          const isSelected = value === selected;
          return (
            <View key={value} style={styles.cell}>
              <Touchable
                role="radio"
                aria-checked={isSelected}
                style={[styles.tile, isSelected && styles.selected]}
                onPress={() => onSelect(value)}
              >
                <Icon size={32} fill={Colors.iconEmphasis} />
                <ThemedText
                  color={isSelected ? "textEmphasis" : "textDefault"}
                  size="Smaller"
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
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 1.5 * baseUnit },
  cell: { width: isNarrowDevice ? "100%" : "50%", padding: baseUnit / 2 },
  tile: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit / 2,
    padding: baseUnit,
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius: baseUnit,
  },
  selected: { borderColor: Colors.accent, backgroundColor: Colors.accentTint },
});
