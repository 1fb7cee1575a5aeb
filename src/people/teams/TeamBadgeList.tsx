/*
 * Shows teams as coloured badges that wrap onto further lines, cut to `showAtMost` until somebody
 * asks for the rest. Both the badges and the chip's number are derived from `teams` and one flag
 * at each render, so they follow a changed list.
 */
import { StyleSheet, View } from "react-native";
import type { ITeamLogoFragment } from "#/data/fragments/TeamLogoFragment.generated";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { LabelBadge } from "#/workorders/shared/rows/LabelBadge";

interface Props {
  teams: readonly ITeamLogoFragment[];
  showAtMost?: number;
  isCentered?: boolean;
}

/** If there are more teams than `showAtMost`, a chip ("+3") shows the others when tapped. */
export function TeamBadgeList({ teams, showAtMost = 2, isCentered = false }: Props) {
  const { t } = useTranslation();
  // Nothing here sets this back, so an expanded list stays expanded while it is mounted.
  const [showsAll, showAll] = useBooleanState();
  // With 5 teams and `showAtMost` 2, two badges and "+3" appear. After the tap `shown` is the
  // whole list, `hidden` is 0 and the chip goes away.
  const shown = showsAll ? teams : teams.slice(0, showAtMost);
  const hidden = teams.length - shown.length;
  return (
    <View style={[styles.row, isCentered && styles.centered]}>
      {shown.map(({ id, name, color }) => (
        <LabelBadge key={id} label={name} color={Colors.white} bgColor={color || Colors.accent} />
      ))}
      {hidden > 0 && (
        <Touchable aria-label={t("actions.showMore")} hitSlop={12} onPress={showAll}>
          <LabelBadge label={`+${hidden}`} bgColor={Colors.backgroundShade} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: baseUnit / 2 },
  centered: { justifyContent: "center" },
});
