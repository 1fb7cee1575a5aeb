import { StyleSheet, View } from "react-native";
import { ITriggerState } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

const looks = {
  [ITriggerState.Inactive]: { label: "meters::triggerState.inactive", color: "mediumGray" },
  [ITriggerState.InsufficientData]: { label: "meters::triggerState.insuffData", color: "important" },
  [ITriggerState.Pending]: { label: "meters::triggerState.pending", color: "darkBlue" },
  [ITriggerState.Stable]: { label: "meters::triggerState.stable", color: "success" },
  [ITriggerState.Triggered]: { label: "meters::triggerState.triggered", color: "error" },
} as const;

export function TriggerStateBadge({ state }: { state: ITriggerState }) {
  const { t } = useTranslation();
  const look = looks[state];
  // A newer service may send one that this version doesn't know.
  if (!look) return null;
  const { label, color } = look;
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: Colors[color] }]} />
      <ThemedText color={color} size="Smaller">
        {t(label)}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: baseUnit / 2 },
  dot: { width: baseUnit, height: baseUnit, borderRadius: baseUnit / 2 },
});
