import { type ReactNode, use } from "react";
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { RowLineContext } from "#/ui/rows/Rows";

interface Props {
  leftIcon?: ReactNode;
  body?: ReactNode;
  /** A chevron by default; null for nothing. */
  rightIcon?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** "button" by default. Rows that can be chosen give "radio" or "checkbox", and `aria-checked`. */
  role?: PressableProps["role"];
  "aria-checked"?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The tappable row of lists and pickers. */
function TappableRow({
  leftIcon,
  body,
  rightIcon = <Chevron />,
  onPress,
  disabled,
  role = "button",
  "aria-checked": isChecked,
  style,
}: Props) {
  const hasLine = use(RowLineContext);
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      role={role}
      aria-checked={isChecked}
      underlayColor={Colors.lightGray}
      style={styles.touchable}
    >
      <View style={[styles.row, hasLine && styles.bottomBorder, style]}>
        {!!leftIcon && <View style={styles.leftIcon}>{leftIcon}</View>}
        <View style={styles.body}>{body}</View>
        {rightIcon}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Not `flex: 1`, which would make all rows equally high.
  touchable: { flexGrow: 1, flexShrink: 1 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    paddingVertical: baseUnit,
    paddingLeft: Math.round(1.5 * baseUnit),
    paddingRight: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  leftIcon: { minWidth: 4 * baseUnit, marginRight: baseUnit, alignItems: "center" },
  body: { flex: 1, marginRight: baseUnit },
  simpleText: { fontSize: Fonts.sizeNormal, color: Colors.textDefault },
});

export const ListRow = Object.assign(TappableRow, {
  simpleTextStyle: styles.simpleText,
});
