import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

const SectionBorderSeparator = () => <View style={styles.topBorder} />;

/** The grey gap between two sections. */
export const SectionSeparator = ({ type = "single" }: { type?: "single" | "double" }) => (
  <View style={[styles.separator, type === "double" && styles.doubleSeparator]} />
);

interface TitleProps {
  children?: ReactNode;
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

export const SectionTitle = ({ children, action, style, styleText }: TitleProps) => (
  <View style={[styles.title, style]}>
    <ThemedText
      role="heading"
      aria-level={2}
      color="textDefault"
      size="Normal"
      weight="SemiBold"
      style={[styles.titleText, styleText]}
    >
      {children}
    </ThemedText>
    {action}
  </View>
);

export function SectionTitleSeeAll({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable onPress={onPress} hitSlop={1.5 * baseUnit} style={styles.seeAll}>
      <ThemedText color="textEmphasis" size="Small">
        {t("common::actions.seeAll")}{" "}
      </ThemedText>
      <Chevron fill={Colors.iconEmphasis} />
    </Touchable>
  );
}

interface Props {
  /** A strip of the section's ground above its title. */
  showTopSpacer?: boolean;
  title?: string;
  titleAction?: ReactNode;
  /** A smaller title in capitals. */
  showTitleV2?: boolean;
  transparentBackground?: boolean;
  /** Draws the content without a background, and with space at its sides. */
  showContentSpacing?: boolean;
  /** Lays the content out as tiles, as many in a line as fit. */
  showActionBlocks?: boolean;
  /** Puts the content into a box with round corners. */
  showWrappedRow?: boolean;
  showBottomSpacer?: boolean;
  children?: ReactNode;
}

/** A block of a details or settings screen. */
function SectionBlock({
  showTopSpacer = true,
  title,
  titleAction,
  showTitleV2 = false,
  transparentBackground = false,
  showContentSpacing = false,
  showActionBlocks = false,
  showWrappedRow = false,
  showBottomSpacer = true,
  children,
}: Props) {
  const background = transparentBackground && styles.transparent;
  return (
    <View>
      {showTopSpacer && <View style={[styles.strip, background]} />}
      {title !== undefined && (
        <SectionTitle
          action={titleAction}
          style={[showTitleV2 && styles.titleV2, background]}
          styleText={showTitleV2 && styles.titleTextV2}
        >
          {title}
        </SectionTitle>
      )}
      <View
        style={[
          styles.content,
          showContentSpacing && styles.spacedContent,
          showActionBlocks && styles.blocks,
          showWrappedRow && styles.box,
        ]}
      >
        {children}
      </View>
      {showBottomSpacer && <View style={styles.strip} />}
    </View>
  );
}

export const Section = Object.assign(SectionBlock, {
  Separator: SectionSeparator,
  BorderSeparator: SectionBorderSeparator,
  Title: SectionTitle,
  Row: ActionSectionRow,
});

const styles = StyleSheet.create({
  strip: { height: baseUnit, backgroundColor: Colors.backgroundDefault },
  topBorder: { borderTopWidth: borderWidth, borderTopColor: Colors.borderSubtle },
  separator: { height: baseUnit, backgroundColor: Colors.backgroundShadeLegacy },
  doubleSeparator: { height: 2 * baseUnit },
  title: {
    flexDirection: "row",
    alignItems: "flex-start",
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  titleText: { flex: 1 },
  titleV2: { paddingHorizontal: 2.25 * baseUnit, paddingVertical: 2 * baseUnit },
  titleTextV2: { fontSize: Fonts.sizeSmaller, textTransform: "uppercase" },
  seeAll: { flexDirection: "row", alignItems: "center", paddingBottom: 4 },
  transparent: { backgroundColor: "transparent" },
  content: { backgroundColor: Colors.backgroundDefault },
  spacedContent: {
    marginHorizontal: 2 * baseUnit,
    marginBottom: 2 * baseUnit,
    gap: 2 * baseUnit,
    backgroundColor: "transparent",
  },
  blocks: { flexDirection: "row", flexWrap: "wrap" },
  box: {
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    overflow: "hidden",
    backgroundColor: Colors.backgroundDefault,
  },
});
