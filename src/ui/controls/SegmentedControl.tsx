import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  values: string[];
  selectedIndex: number;
  /** Not called for the segment that is already selected. */
  onTabPress: (index: number) => void;
  badges?: (string | number | null | undefined)[];
  theme?: "default" | "gray";
  activeTabStyle?: StyleProp<ViewStyle>;
}

export function SegmentedControl({
  values,
  selectedIndex,
  onTabPress,
  badges = [],
  theme = "default",
  activeTabStyle,
}: Props) {
  const isGray = theme === "gray";
  return (
    // Without a view of its own, the chosen segment would lie above the form's fields, and take the keyboard from them.
    <View collapsable={false} role="tablist" style={styles.control}>
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        const badge = badges[index];
        return (
          <Touchable
            key={value}
            role="tab"
            aria-selected={isSelected}
            activeOpacity={1}
            hitSlop={8}
            hasNeighbours
            onPress={() => {
              if (!isSelected) onTabPress(index);
            }}
            style={[
              styles.segment,
              isGray && styles.graySegment,
              index === 0 ? styles.first : styles.next,
              index === values.length - 1 && styles.last,
              isSelected && [styles.selected, activeTabStyle],
            ]}
          >
            <ThemedText
              numberOfLines={2}
              // Beyond that a word is wider than its segment.
              maxFontSizeMultiplier={1.3}
              textAlign="center"
              style={[styles.label, isGray && styles.grayLabel, isSelected && styles.selectedLabel]}
            >
              {value}
            </ThemedText>
            {!!badge && (
              <View style={[styles.badge, isSelected && styles.selectedBadge]}>
                <ThemedText style={[styles.badgeText, isSelected && styles.selectedBadgeText]}>
                  {badge}
                </ThemedText>
              </View>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const RADIUS = 5;

const styles = StyleSheet.create({
  control: { flexDirection: "row" },
  // A long word takes room from short ones.
  segment: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 30,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: Colors.accent,
    backgroundColor: Colors.white,
  },
  graySegment: { minHeight: 32, borderColor: Colors.borderDefault },
  first: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  // Neighbours share their border.
  next: { marginLeft: -1 },
  last: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  selected: { backgroundColor: Colors.accent, borderColor: Colors.accent, zIndex: 1 },
  label: { flexShrink: 1, color: Colors.textEmphasis, fontSize: Fonts.sizeVerySmall },
  grayLabel: { color: Colors.textDefault, fontSize: Fonts.sizeMedium, fontWeight: Fonts.weightMedium },
  selectedLabel: { color: Colors.white },
  badge: {
    marginLeft: 5,
    paddingTop: 2,
    paddingHorizontal: 5,
    borderRadius: 20,
    backgroundColor: Colors.accent,
  },
  selectedBadge: { backgroundColor: Colors.white },
  badgeText: {
    color: Colors.textInverted,
    fontSize: Fonts.sizeVerySmall,
    lineHeight: Fonts.sizeVerySmall + 2,
    fontWeight: "bold",
  },
  selectedBadgeText: { color: Colors.textEmphasis },
});
