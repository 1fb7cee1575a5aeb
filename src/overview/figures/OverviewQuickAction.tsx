/*
 * Draws one shortcut: an icon in a tinted circle, its label beneath and a count badge above. It
 * keeps no state; the parent supplies the icon, the texts, the count and the handler. The badge is
 * taken out of the layout, so a count that comes or goes moves neither the icon nor the label.
 */
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { CountBadge } from "#/ui/text/CountBadge";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  Icon: IconComponent;
  label: string;
  /**
   * A missing count or 0 leaves the spoken label without a number; 5 makes it "label: 5".
   */
  badgeCount?: number;
  badgeDanger?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export const OverviewQuickAction = ({ Icon, label, badgeCount, badgeDanger, disabled, onPress }: Props) => (
  <Touchable
    aria-label={badgeCount ? `${label}: ${badgeCount}` : label}
    disabled={disabled}
    style={styles.action}
    // Without the event: some of the actions take options.
    onPress={() => onPress()}
  >
    <View style={styles.circle}>
      <Icon size={26} fill={Colors.iconEmphasis} />
    </View>
    <ThemedText color="textDefault" size="VerySmall" weight="SemiBold" textAlign="center">
      {label}
    </ThemedText>
    <View style={styles.badge}>
      <CountBadge count={badgeCount} max={99} danger={badgeDanger} hideIfZero v2 />
    </View>
  </Touchable>
);

/**
 * The badge starts one unit right of the middle, so it stays over the circle's right half at
 * whatever width the parent gives.
 */
const styles = StyleSheet.create({
  action: { alignItems: "center", gap: baseUnit, paddingTop: baseUnit / 2 },
  circle: {
    width: 6 * baseUnit,
    height: 6 * baseUnit,
    borderRadius: 3 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accentTint,
  },
  badge: { position: "absolute", top: 0, left: "50%", marginLeft: baseUnit },
});
