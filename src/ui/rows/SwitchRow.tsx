import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Switch } from "#/ui/controls/Switch";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  icon?: IconComponent;
  label: ReactNode;
  /** A description under the label. */
  text?: ReactNode;
  value: boolean;
  onValueChange: (value: boolean) => void;
  loading?: boolean;
}

export function SwitchRow({ icon: Icon, label, text, value, onValueChange, loading = false }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.label}>
          {Icon && <Icon size={16} fill={Colors.iconEmphasis} style={styles.icon} />}
          {typeof label === "string" ? (
            <ThemedText color="textDefault" size="Medium" weight="Medium" style={styles.labelText}>
              {label}
            </ThemedText>
          ) : (
            label
          )}
        </View>
        {typeof text === "string" ? (
          <ThemedText color="textDefault" size="Smaller">
            {text}
          </ThemedText>
        ) : (
          text
        )}
      </View>
      <View style={styles.control}>
        {/* Dimmed, not removed: screen readers would lose their place, also with what is quite transparent. */}
        <Switch
          aria-label={typeof label === "string" ? label : undefined}
          value={value}
          onValueChange={onValueChange}
          disabled={loading}
          style={loading && styles.dimmed}
        />
        {loading && <Loader size="large" style={StyleSheet.absoluteFill} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: baseUnit,
    paddingHorizontal: 2 * baseUnit,
  },
  texts: { flex: 1 },
  label: { flexDirection: "row", alignItems: "center", marginBottom: baseUnit },
  labelText: { flexShrink: 1 },
  icon: { marginRight: baseUnit },
  control: { width: 52, minHeight: 44, marginLeft: baseUnit, alignItems: "center", justifyContent: "center" },
  dimmed: { opacity: 0.1 },
});
