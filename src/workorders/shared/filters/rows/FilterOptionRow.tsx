/*
 * Draws one option that can be pressed, with its label, a mark for its state and, below, whatever
 * the caller adds as children. A press is only reported, so the mark changes when the caller
 * passes a new isSelected.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CheckBox, CheckMark } from "#/ui/controls/CheckBox";
import { ThemedText } from "#/ui/text/ThemedText";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";

interface Props {
  label: string;
  isSelected: boolean;
  /** "CHECKBOX" where several options can be chosen. */
  type: "CHECKMARK" | "CHECKBOX" | "NONE";
  /** "SECONDARY" rows stand below the primary one that they belong to. */
  indentation?: "PRIMARY" | "SECONDARY";
  onPress: () => void;
  children?: ReactNode;
}

export function FilterOptionRow({
  label,
  isSelected,
  type,
  indentation = "PRIMARY",
  onPress,
  children,
}: Props) {
  // With "NONE" there is no mark, and only the colour and weight of the label show that the row is
  // chosen. The children stand outside the Touchable, so a press on them doesn't choose this
  // option.
  return (
    <>
      <Touchable
        role={type === "CHECKBOX" ? "checkbox" : "radio"}
        aria-checked={isSelected}
        underlayColor={Colors.lightGray}
        style={[styles.row, indentation === "SECONDARY" && styles.secondary]}
        onPress={onPress}
      >
        <ThemedText
          color={isSelected ? "textEmphasis" : "textDefault"}
          size="Normal"
          weight={isSelected ? "SemiBold" : "Normal"}
          style={styles.label}
        >
          {label}
        </ThemedText>
        {type === "CHECKMARK" && <CheckMark isChecked={isSelected} size={24} />}
        {type === "CHECKBOX" && <CheckBox isChecked={isSelected} size={24} />}
      </Touchable>
      {children && <View>{children}</View>}
    </>
  );
}

/**
 * The left padding of secondary rows overrides the horizontal one: 4 units instead of 2, while the
 * right edge stays in line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 6 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
  },
  secondary: { paddingLeft: 4 * baseUnit, backgroundColor: Colors.backgroundShade },
  label: { flex: 1, marginRight: 2 * baseUnit },
});
