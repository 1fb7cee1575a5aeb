import type { ReactNode } from "react";
import { type PressableProps, StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { RowContainer, type RowContainerProps } from "#/ui/rows/RowContainer";

interface Props extends Omit<RowContainerProps, "children"> {
  leftIcon?: ReactNode;
  body?: ReactNode;
  /** A chevron by default; null for nothing. */
  rightIcon?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** "button" by default. Rows that can be chosen give "radio" or "checkbox", and `aria-checked`. */
  role?: PressableProps["role"];
  "aria-checked"?: boolean;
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
  ...props
}: Props) {
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      role={role}
      aria-checked={isChecked}
      underlayColor={Colors.lightGray}
      style={styles.touchable}
    >
      <RowContainer {...props} style={[styles.row, styles.contentLeftPadding, style]}>
        {!!leftIcon && <View style={styles.leftIcon}>{leftIcon}</View>}
        <View style={styles.body}>{body}</View>
        {rightIcon}
      </RowContainer>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Not `flex: 1`, which would make all rows equally high.
  touchable: { flexGrow: 1, flexShrink: 1 },
  row: { minHeight: 44 },
  leftIcon: { minWidth: 4 * baseUnit, marginRight: baseUnit, alignItems: "center" },
  body: { flex: 1, marginRight: baseUnit },
  simpleText: { fontSize: Fonts.sizeNormal, color: Colors.textDefault },
  simpleRow: { height: 5.5 * baseUnit },
  highlighted: { backgroundColor: Colors.successTint },
  contentLeftPadding: { paddingLeft: Math.round(1.5 * baseUnit) },
});

export const ListRow = Object.assign(TappableRow, {
  simpleTextStyle: styles.simpleText,
  simpleRowStyle: styles.simpleRow,
  highlightedStyle: styles.highlighted,
  contentLeftPaddingStyle: styles.contentLeftPadding,
});
