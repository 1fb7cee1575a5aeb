import { type ReactNode, use } from "react";
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import type { IconComponent, IconProps } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

export interface ActionSectionRowProps {
  onPress?: () => void;
  disabled?: boolean;
  text?: string;
  textMaxLines?: number;
  subText?: ReactNode;
  warning?: boolean;
  danger?: boolean;

  /** An icon in the left circle, in the colour `color`. */
  SvgIcon?: IconComponent;
  color?: ColorValue;
  /** An icon in the left circle, in the colour of emphasis or danger. */
  icon?: IconComponent;
  iconProps?: IconProps;
  /** Anything else in the left circle. */
  leftContent?: ReactNode;
  /** Background of the left circle. */
  backgroundColor?: ColorValue;
  /** Replaces the whole left part. */
  left?: ReactNode;

  /** Replaces the texts. */
  body?: ReactNode;
  /** Replaces the chevron; null for nothing. */
  chevron?: ReactNode;
  customRightIcon?: ReactNode;
  /** Replaces the texts and the chevron. */
  rightContent?: ReactNode;
  rightStyle?: StyleProp<ViewStyle>;

  minHeight?: number;
  /** A paler line instead, with space at both its ends. */
  showSeparator?: boolean;
  /** A card with a border of its own. */
  showSpacing?: boolean;
  inheritBackgroundColor?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of a section: a round icon, a text with its sub-text, and a chevron. */
export function ActionSectionRow({
  onPress,
  disabled,
  body,
  rightContent,
  rightStyle,
  minHeight = 72,
  showSeparator = false,
  showSpacing = false,
  inheritBackgroundColor = false,
  style,
  ...props
}: ActionSectionRowProps) {
  const hasLine = use(RowLineContext);
  return (
    <>
      <Touchable
        onPress={onPress}
        disabled={disabled}
        underlayColor={Colors.backgroundShadeLegacy}
        style={[
          styles.row,
          { minHeight },
          !inheritBackgroundColor && styles.background,
          showSpacing && styles.card,
          style,
        ]}
      >
        <Left {...props} />
        <View style={[styles.right, hasLine && !showSeparator && styles.bottomBorder, rightStyle]}>
          {rightContent ?? (
            <>
              <View style={styles.body}>{body ?? <Texts {...props} />}</View>
              {!showSpacing && <RightIcon {...props} />}
            </>
          )}
        </View>
      </Touchable>
      {showSeparator && !showSpacing && <View style={styles.separator} />}
    </>
  );
}

function Left(props: ActionSectionRowProps) {
  const { left, leftContent, icon: Picture, iconProps, SvgIcon, color, backgroundColor, danger } = props;
  if (left !== undefined) return left;
  if (!leftContent && !Picture && !SvgIcon) return null;
  return (
    <View style={[styles.circle, backgroundColor !== undefined && { backgroundColor }]}>
      {leftContent}
      {SvgIcon && <SvgIcon size={22} fill={color} />}
      {Picture && <Picture size={22} fill={danger ? Colors.danger : Colors.iconEmphasis} {...iconProps} />}
    </View>
  );
}

function Texts({ text, textMaxLines = 1, subText, warning, danger }: ActionSectionRowProps) {
  const color = danger ? "error" : warning && "warning";
  return (
    <>
      <ThemedText numberOfLines={textMaxLines} size="Normal" color={color || "textDefault"}>
        {text}
      </ThemedText>
      {typeof subText === "string" && subText !== "" ? (
        <ThemedText size="Small" color={color || "textSupporting"} style={styles.subText}>
          {subText}
        </ThemedText>
      ) : (
        subText
      )}
    </>
  );
}

function RightIcon({ customRightIcon, chevron, danger }: ActionSectionRowProps) {
  if (customRightIcon) return customRightIcon;
  if (chevron !== undefined) return chevron;
  return <Chevron fill={danger ? Colors.danger : Colors.iconEmphasis} style={styles.chevron} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", width: "100%", paddingLeft: 2 * baseUnit },
  background: { backgroundColor: Colors.backgroundDefault },
  card: {
    width: "auto",
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius: 6,
  },
  circle: {
    height: 40,
    minWidth: 40,
    borderRadius: 20,
    marginRight: 2 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accentTint,
  },
  right: {
    flex: 1,
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 1.5 * baseUnit,
    paddingRight: 2 * baseUnit,
  },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  separator: { height: 1, marginHorizontal: 2 * baseUnit, backgroundColor: Colors.borderSubtle },
  body: { flex: 1 },
  subText: { marginTop: baseUnit / 2 },
  chevron: { marginLeft: baseUnit },
});
