import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { CalendarIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** The formatted date. */
  value?: string;
  /** Shown while there is no value: "MM/DD/YYYY". */
  dateFormat?: string;
  inputStyle?: "procedure" | "entity";
  /** false draws it greyed out. Only `isDisabled` keeps it from being pressed. */
  activeState?: boolean;
  isDisabled?: boolean;
  isFocused?: boolean;
  label?: string;
  onFocus?: () => void;
}

/** Looks like an input and opens a calendar. */
export const DatePickerButton = ({
  value,
  dateFormat,
  inputStyle = "entity",
  activeState = true,
  isDisabled = false,
  isFocused = false,
  label,
  onFocus,
}: Props) => (
  <Touchable
    aria-label={label && [label, value || dateFormat].filter(Boolean).join(", ")}
    aria-expanded={isFocused}
    disabled={isDisabled}
    style={[
      styles.field,
      inputStyle === "procedure" && styles.procedure,
      !activeState && styles.inactive,
      isFocused && styles.focused,
    ]}
    onPress={() => onFocus?.()}
  >
    <ThemedText size="Normal" color={value && activeState ? "textDefault" : "mediumGray"} style={styles.text}>
      {value || dateFormat}
    </ThemedText>
    <CalendarIcon fill={Colors.accent} />
  </Touchable>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    minHeight: 44,
    padding: 1.5 * baseUnit,
    borderWidth: 1,
    borderRadius,
    borderColor: Colors.borderDefault,
    backgroundColor: Colors.backgroundDefault,
  },
  procedure: { padding: baseUnit, borderColor: Colors.borderSubtle },
  inactive: { backgroundColor: Colors.backgroundShade },
  focused: { borderColor: Colors.accent },
  text: { flex: 1 },
});
