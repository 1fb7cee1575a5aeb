import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { choiceColors, translateRadioOptionLabels, withFormerChoices } from "#/procedures/shared/choices";
import { hasFixedChoices } from "#/procedures/shared/kinds";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

/** One button for each choice; the few fixed ones stand side by side. A tap never clears the answer. */
export function ChoiceButtons({ formItem, value, isReadOnly, onCommit }: KindRowProps) {
  const { t } = useTranslation();
  const isFixed = hasFixedChoices(formItem.type);
  const choices = withFormerChoices(formItem.choices, [value]);
  if (choices.length === 0) return null;
  return (
    <View role="radiogroup" style={[styles.group, isFixed && styles.sideBySide]}>
      {choices.map(({ label, color }, index) => {
        const isChosen = label === value;
        const ownColor = color ? choiceColors[color] : undefined;
        const fill = Colors[ownColor ?? "accent"];
        return (
          <Touchable
            key={index}
            role="radio"
            aria-checked={isChosen}
            disabled={isReadOnly}
            style={[
              fieldStyles.line,
              styles.choice,
              isFixed && styles.share,
              isChosen && { backgroundColor: fill, borderColor: fill },
            ]}
            onPress={() => onCommit({ value: label })}
          >
            <ThemedText
              color={isChosen ? "white" : (ownColor ?? "textDefault")}
              size="Normal"
              weight={ownColor ? "SemiBold" : "Normal"}
              textAlign="center"
              style={[styles.text, isReadOnly && !isChosen && fieldStyles.faded]}
            >
              {isFixed ? translateRadioOptionLabels(t, label) : label}
            </ThemedText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: baseUnit },
  sideBySide: { flexDirection: "row", flexWrap: "wrap" },
  choice: { justifyContent: "center" },
  // Not `flex: 1`: phones would measure each button as wide as the whole row, and each on a line of its own.
  text: { flexShrink: 1, paddingVertical: baseUnit },
  // Not in thirds: some languages have one long word among the three.
  share: { flexGrow: 1, paddingHorizontal: baseUnit / 2 },
});
