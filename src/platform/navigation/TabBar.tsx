import type { Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Pressable } from "#/platform/controls/Pressable";
import { useOptions } from "#/platform/navigation/hooks";
import { selectTab } from "#/platform/navigation/navigation";
import type { Tabs } from "#/platform/navigation/tree";
import type { BottomTabsOptions } from "#/platform/navigation/types";

/** By the id of their stack, for what points at a tab. */
export const tabViews = new Map<string, View | null>();

export function TabBar({ tabs }: { tabs: Tabs }) {
  const { right, bottom, left } = useSafeAreaInsets();
  const { bottomTabs = {} } = useOptions(tabs.id);
  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        { paddingRight: right, paddingBottom: bottom, paddingLeft: left },
        { backgroundColor: bottomTabs.backgroundColor },
      ]}
    >
      {tabs.stacks.map((stack, index) => (
        <Tab
          key={stack.id}
          ref={(view) => void tabViews.set(stack.id, view)}
          componentId={stack.screens[0]?.id ?? stack.id}
          isSelected={index === tabs.selected}
          colors={bottomTabs}
          onPress={() => selectTab(index)}
        />
      ))}
    </View>
  );
}

interface TabProps {
  ref: Ref<View>;
  componentId: string;
  isSelected: boolean;
  colors: BottomTabsOptions;
  onPress: () => void;
}

function Tab({ ref, componentId, isSelected, colors, onPress }: TabProps) {
  const { bottomTab = {} } = useOptions(componentId);
  const { text, badge, badgeColor, selectedIcon, selectedIconColor } = bottomTab;
  const Icon = isSelected ? (selectedIcon ?? bottomTab.icon) : bottomTab.icon;
  const color = isSelected ? colors.selectedColor : colors.color;
  return (
    <Pressable
      ref={ref}
      role="tab"
      aria-selected={isSelected}
      aria-label={badge ? `${text}, ${badge}` : text}
      onPress={onPress}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      {Icon && <Icon size={24} fill={isSelected ? (selectedIconColor ?? color) : color} />}
      <Text numberOfLines={1} maxFontSizeMultiplier={1.1} style={[styles.text, { color }]}>
        {text}
      </Text>
      {/* After the text, as in the name: voice control looks for what is written. */}
      {!!badge && (
        <View style={[styles.badge, { backgroundColor: badgeColor }]}>
          <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.badgeText}>
            {badge}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", justifyContent: "center", borderTopWidth: 1, borderTopColor: "#0000001f" },
  // In some languages a tab has a long name: it takes room from those with short ones.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    // The badge stands in the right half, which must hold two letters.
    minWidth: 56,
    maxWidth: 168,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    paddingHorizontal: 2,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: 12 },
  badge: {
    position: "absolute",
    top: 2,
    left: "50%",
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 4,
    alignItems: "center",
    justifyContent: "center",
  },
  badgeText: { color: "white", fontSize: 11, fontWeight: "bold" },
});
