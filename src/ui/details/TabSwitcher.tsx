import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

/** For screens that scroll a row into view below a switcher that sticks to the top. */
const HEIGHT = 42;

interface Tab {
  title: string;
  /** Shown as a dot, unless it is absent or 0. */
  badge?: unknown;
}

interface Props {
  tabs: readonly Tab[];
  currentTabIndex: number;
  onTabChange: (index: number) => void;
}

function Switcher({ tabs, currentTabIndex, onTabChange }: Props) {
  const { i18n } = useTranslation();
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ title, badge }, index) => {
        const isCurrent = index === currentTabIndex;
        return (
          <Touchable
            key={title}
            role="tab"
            aria-selected={isCurrent}
            disabled={isCurrent}
            hitSlop={4}
            style={[styles.tab, isCurrent && styles.currentTab]}
            onPress={() => onTabChange(index)}
          >
            {!!badge && (
              <View style={styles.badge}>
                <View style={styles.dot} />
              </View>
            )}
            <ThemedText
              numberOfLines={2}
              maxFontSizeMultiplier={1.3}
              textAlign="center"
              color={isCurrent ? "textEmphasis" : "textSupporting"}
              size="Small"
              weight={isCurrent ? "SemiBold" : "Normal"}
              style={styles.title}
            >
              {isAndroid ? title.toLocaleUpperCase(i18n.language) : title}
            </ThemedText>
            {/* As wide as the dot's box, so that the title stays in the middle. */}
            {!!badge && <View style={styles.badge} />}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    minHeight: HEIGHT,
    borderBottomWidth: borderWidth,
    borderBottomColor: Colors.borderDefault,
    backgroundColor: Colors.backgroundDefault,
  },
  tab: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    marginTop: 2,
    paddingHorizontal: baseUnit,
    // So little that a title of two lines fits into the height.
    paddingVertical: 1,
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
  },
  currentTab: { borderBottomColor: Colors.accent },
  badge: { width: 2 * baseUnit },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.accent },
  title: { flexShrink: 1 },
});

export const TabSwitcher = Object.assign(Switcher, { HEIGHT });
