import { Animated, StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { RocketPicture } from "#/onboarding/organization/RocketPicture";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { WorkOrdersTabIconV2 } from "#/theme/icons/barIcons";
import { useOneRun } from "#/ui/hooks/useOneRun";
import { AssetIcon, LocationIcon, TeamsIcon } from "#/ui/icons/entities";
import { CheckmarkIcon } from "#/ui/icons/states";
import { ThemedText } from "#/ui/text/ThemedText";

const modules = [WorkOrdersTabIconV2, AssetIcon, LocationIcon, TeamsIcon];

interface Props {
  /** In milliseconds. */
  duration: number;
  onDone: () => void;
}

/** Below a rising rocket, the organization's modules are ticked off one after the other. */
export function OrgSetupAnimation({ duration, onDone }: Props) {
  const { t } = useTranslation();
  const { workOrders, assets, locations, teams } = useEntityLabels();
  const names = [workOrders, assets, locations, teams];
  const progress = useOneRun(duration, onDone);
  const between = (start: number, end: number, outputRange: number[]) =>
    progress.interpolate({ inputRange: [start, end], outputRange, extrapolate: "clamp" });

  return (
    <View role="progressbar" aria-label={t("loading")} style={styles.area}>
      <Animated.View style={[styles.rocket, { transform: [{ translateY: between(0, 1, [0, -32]) }] }]}>
        <RocketPicture />
      </Animated.View>
      {modules.map((Icon, index) => {
        const start = index / (modules.length + 0.5);
        return (
          <Animated.View
            key={index}
            style={[styles.row, { opacity: between(start, start + 0.08, [0.25, 1]) }]}
          >
            <Icon size={24} fill={Colors.iconEmphasis} />
            <ThemedText color="textDefault" size="Normal" numberOfLines={1} style={styles.name}>
              {names[index]}
            </ThemedText>
            <Animated.View style={{ opacity: between(start + 0.16, start + 0.2, [0, 1]) }}>
              <CheckmarkIcon size={20} fill={Colors.success} />
            </Animated.View>
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: "100%", maxWidth: 320, gap: baseUnit },
  rocket: { alignSelf: "center", marginBottom: 2 * baseUnit },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * baseUnit,
    padding: 2 * baseUnit,
    borderRadius: baseUnit,
    backgroundColor: Colors.accentTint,
  },
  name: { flex: 1 },
});
