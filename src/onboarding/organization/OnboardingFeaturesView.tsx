import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { describeFeatures } from "#/onboarding/organization/describeFeatures";
import type { IndustryFeature } from "#/onboarding/organization/industries";
import { RocketPicture } from "#/onboarding/organization/RocketPicture";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { WorkOrdersTabIconV2 } from "#/theme/icons/barIcons";
import type { IconComponent } from "#/theme/icons/Icon";
import { ClockIcon } from "#/ui/icons/actions";
import { MetersIcon, PartsInventoryIcon } from "#/ui/icons/entities";
import { ThemedText } from "#/ui/text/ThemedText";

const icons: Record<IndustryFeature, IconComponent> = {
  partsInventory: PartsInventoryIcon,
  timeAndCostTracking: ClockIcon,
  meters: MetersIcon,
};

/** What the app offers an organization of this industry. */
export function OnboardingFeaturesView({ industry }: { industry?: number }) {
  const { t, labels } = useTexts();
  const additional = describeFeatures(t, labels, industry);
  return (
    <View style={styles.view}>
      <RocketPicture style={styles.rocket} />
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
        {t("onboarding::titles.onboardingFeatures")}
      </ThemedText>
      <FeatureRow
        icon={WorkOrdersTabIconV2}
        heading={t("onboarding::onboardingFeatures.header")}
        text={t("onboarding::onboardingFeatures.createTrackManage", labels)}
      />
      {additional && (
        <View style={styles.divider}>
          <Dash />
          <ThemedText color="textSupporting" size="Smaller" textAlign="center" style={styles.dividerTitle}>
            {additional.title}
          </ThemedText>
          <Dash />
        </View>
      )}
      {additional?.rows.map(({ feature, ...texts }) => (
        <FeatureRow key={feature} icon={icons[feature]} {...texts} />
      ))}
      <ThemedText color="textSupporting" size="Smaller" textAlign="center">
        {t("onboarding::onboardingFeatures.youCanCustomize")}
      </ThemedText>
    </View>
  );
}

const Dash = () => (
  <ThemedText aria-hidden color="borderDefault" size="Smaller" style={styles.dash}>
    ——
  </ThemedText>
);

interface RowProps {
  icon: IconComponent;
  heading: string;
  text: string;
}

function FeatureRow({ icon: Icon, heading, text }: RowProps) {
  return (
    <View style={styles.row}>
      <Icon size={24} fill={Colors.iconEmphasis} />
      <View style={styles.texts}>
        <ThemedText color="textDefault" size="Medium" weight="Medium">
          {heading}
        </ThemedText>
        <ThemedText color="textDefault" size="Small" lineHeightMultiple={1.4}>
          {text}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: 2.5 * baseUnit, paddingHorizontal: 3 * baseUnit, paddingBottom: 3 * baseUnit },
  rocket: { alignSelf: "center" },
  divider: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: baseUnit },
  dividerTitle: { flexShrink: 1 },
  dash: { flexShrink: 0 },
  row: { flexDirection: "row", gap: 2 * baseUnit },
  texts: { flex: 1, gap: baseUnit / 2, paddingTop: baseUnit / 4 },
});
