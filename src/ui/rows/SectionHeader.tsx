import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { lineAbove } from "#/ui/rows/Rows";
import { CountBadge } from "#/ui/text/CountBadge";
import { ThemedText } from "#/ui/text/ThemedText";

export type SectionHeaderAction =
  | { type: "RENDER"; node: ReactNode }
  /** "NAVIGATE" is followed by a chevron. */
  | { type: "INLINE" | "NAVIGATE"; text: string; onPress: () => void };

interface Props {
  title: string;
  /** Shown after the title; 0 is hidden. */
  badge?: number;
  collapsibleState?: "OPEN" | "CLOSED";
  onCollapse?: () => void;
  action?: SectionHeaderAction;
}

/** The shaded line above a section of a list. */
export function SectionHeader({ title, badge, collapsibleState, onCollapse, action }: Props) {
  const isOpen = collapsibleState === "OPEN";
  return (
    <View style={styles.header}>
      <Touchable
        onPress={onCollapse}
        hitSlop={baseUnit}
        aria-expanded={collapsibleState && isOpen}
        style={styles.titleArea}
      >
        <ThemedText
          role="heading"
          aria-level={2}
          color={badge ? "textEmphasis" : "textDefault"}
          size="Small"
          weight="SemiBold"
          style={styles.title}
        >
          {title}
        </ThemedText>
        <CountBadge count={badge} hideIfZero />
        {collapsibleState && (
          <Chevron direction={isOpen ? "up" : "down"} fill={Colors.accent} style={styles.collapse} />
        )}
      </Touchable>
      {action && (
        <View style={styles.action}>{action.type === "RENDER" ? action.node : <Action {...action} />}</View>
      )}
    </View>
  );
}

function Action({ type, text, onPress }: Exclude<SectionHeaderAction, { type: "RENDER" }>) {
  return (
    <Touchable onPress={onPress} hitSlop={2 * baseUnit} style={styles.inlineAction}>
      <ThemedText color={type === "INLINE" ? "textEmphasis" : "textSupporting"} size="Small">
        {text}
      </ThemedText>
      {type === "NAVIGATE" && <Chevron fill={Colors.iconDefault} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    backgroundColor: Colors.backgroundShade,
    ...lineAbove,
  },
  // As high as a small loader, so that the rows below don't move when one comes or goes.
  titleArea: { flex: 1, flexDirection: "row", alignItems: "center", minHeight: 20 },
  title: { flexShrink: 1 },
  collapse: { flexShrink: 0, marginLeft: baseUnit },
  action: { marginLeft: 2 * baseUnit },
  inlineAction: { flexDirection: "row", alignItems: "center", gap: 4, paddingRight: 4 },
});
