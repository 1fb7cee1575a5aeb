import { type ReactNode, use } from "react";
import { StyleSheet, View } from "react-native";
import { hasLargeLetters } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { Chevron } from "#/ui/rows/Chevron";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

interface ContentProps {
  /** The value: a text, or an element. */
  content?: ReactNode;
  /** Draws `content` as text although it is an element. */
  contentIsText?: boolean;
  /** Draws the value in the plain text colour. Otherwise it looks like a link, as "Choose" does in an empty row. */
  contentAccent?: boolean;
  /** Under the value. */
  subText?: string;
  /** By default the value is shown in full: names that follow a scheme often differ only at their end. */
  textContentMaxLines?: number;
}

export interface SectionRowProps extends ContentProps {
  label?: ReactNode;
  labelNormal?: boolean;
  labelAccent?: boolean;
  labelDanger?: boolean;
  labelFullWidth?: boolean;
  /** Below label and value: a text, or an element. */
  helpText?: ReactNode;
  errorText?: string;
  /** Replaces the chevron of a tappable row. */
  icon?: ReactNode;
  /** Replaces the chevron with something that can be pressed by itself: `onPress` isn't called for it. */
  sideAction?: ReactNode;
  chevronAccent?: boolean;
  chevronDanger?: boolean;
  inheritBackgroundColor?: boolean;
  /** For screen readers, where label and value don't say enough. */
  "aria-label"?: string;
  onPress?: () => void;
  /** Without `onPress`, a tap calls it too. */
  onLongPress?: () => void;
}

/** A label and its value. */
function Row({
  label,
  labelNormal,
  labelAccent,
  labelDanger,
  labelFullWidth,
  helpText,
  errorText,
  icon,
  sideAction,
  chevronAccent,
  chevronDanger,
  inheritBackgroundColor,
  "aria-label": ariaLabel,
  onPress,
  onLongPress,
  ...content
}: SectionRowProps) {
  const hasLine = use(RowLineContext);
  const isTappable = !!(onPress ?? onLongPress);
  const labelColor = labelAccent ? "textEmphasis" : "textDefault";
  const chevronColor = chevronAccent ? Colors.iconEmphasis : Colors.iconDefault;
  return (
    <View style={[styles.outer, !inheritBackgroundColor && styles.background]}>
      <View style={[styles.line, hasLine && styles.topBorder]}>
        <Touchable
          onPress={onPress ?? onLongPress}
          onLongPress={onLongPress}
          aria-label={ariaLabel}
          underlayColor={Colors.backgroundShadeLegacy}
          style={styles.row}
        >
          <View style={styles.firstLine}>
            <View style={styles.labelAndValue}>
              <ThemedText
                numberOfLines={2}
                maxFontSizeMultiplier={2}
                color={labelDanger ? "red" : labelColor}
                size="Normal"
                weight={labelNormal ? "Normal" : "SemiBold"}
                style={[styles.label, !labelFullWidth && styles.halfWidth]}
              >
                {label}
              </ThemedText>
              <Content {...content} />
            </View>
            {isTappable &&
              !sideAction &&
              (icon ?? <Chevron fill={chevronDanger ? Colors.error : chevronColor} style={styles.chevron} />)}
          </View>
          {typeof helpText === "string" ? <FieldInfoText>{helpText}</FieldInfoText> : helpText}
          <FieldInfoText errorText={errorText} />
        </Touchable>
        {sideAction}
      </View>
    </View>
  );
}

/** The value of a row by itself. */
function Content({ content, contentIsText, contentAccent, subText, textContentMaxLines }: ContentProps) {
  const isText = contentIsText || typeof content === "string" || typeof content === "number";
  return (
    <View style={[styles.value, typeof content === "string" && styles.textValue]}>
      {isText ? (
        <ThemedText
          numberOfLines={textContentMaxLines}
          textAlign="right"
          size="Small"
          color={contentAccent ? "textDefault" : "textEmphasis"}
          weight={contentAccent ? "Normal" : "Medium"}
        >
          {content}
        </ThemedText>
      ) : (
        <View style={styles.element}>{content}</View>
      )}
      {!!subText && (
        <ThemedText textAlign="right" size="VerySmall" color="textSupporting">
          {subText}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { paddingHorizontal: baseUnit },
  background: { backgroundColor: Colors.backgroundDefault },
  line: { flexDirection: "row", alignItems: "center" },
  row: { flex: 1, paddingHorizontal: baseUnit, paddingVertical: 2 * baseUnit },
  topBorder: { borderTopWidth: borderWidth, borderTopColor: Colors.borderSubtle },
  firstLine: { flexDirection: "row", alignItems: "center" },
  labelAndValue: {
    flex: 1,
    // The value stands below its label where both need the whole width.
    ...(!hasLargeLetters && { flexDirection: "row", alignItems: "center" }),
    minHeight: 24,
  },
  label: { flexShrink: 1, paddingRight: 2 * baseUnit },
  halfWidth: { maxWidth: hasLargeLetters ? "100%" : "50%" },
  value: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: hasLargeLetters ? "auto" : 0,
    alignItems: "flex-end",
    justifyContent: "center",
  },
  // Leaves it some room beside a label that takes the full width.
  textValue: { minWidth: "30%" },
  element: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
  },
  chevron: { marginLeft: baseUnit, marginVertical: 6 },
});

export const SectionRow = Object.assign(Row, { Content });
