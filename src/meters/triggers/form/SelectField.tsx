import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  value?: string | null;
  placeholder: string;
  errorText?: string;
  onPress: () => void;
}

/** Looks like an input, and opens a choice. */
export const SelectField = ({ value, placeholder, errorText, onPress }: Props) => (
  <>
    <Touchable style={[styles.box, !!errorText && styles.wrong]} onPress={onPress}>
      <ThemedText color={value ? "textDefault" : "textSupporting"} size="Normal" style={styles.text}>
        {value || placeholder}
      </ThemedText>
      <Chevron direction="down" fill={Colors.iconDefault} />
    </Touchable>
    <FieldInfoText errorText={errorText} />
  </>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    paddingHorizontal: 1.5 * baseUnit,
    borderWidth: 1,
    borderRadius,
    borderColor: Colors.borderDefault,
  },
  wrong: { borderWidth: 2, borderColor: Colors.error },
  text: { flex: 1 },
});
