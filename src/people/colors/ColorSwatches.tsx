import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { AccentColors } from "#/people/colors/accentColors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  color: string;
  /** Also offered if it isn't one of the usual colours, so that it can be chosen again. */
  defaultColor?: string | null;
  onChange: (color: string) => void;
}

const SIZE = 24;
const isSame = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();

export function ColorSwatches({ title, color: chosen, defaultColor, onChange }: Props) {
  const { t } = useTranslation();
  const choices: { color: string; label: string }[] = AccentColors.map(({ color, name }) => ({
    color,
    label: t(`teams-form::colors.${name}`),
  }));
  if (defaultColor && !choices.some(({ color }) => isSame(color, defaultColor)))
    choices.push({ color: defaultColor, label: defaultColor });

  return (
    <>
      <ThemedText color="textDefault" size="Normal" weight="SemiBold">
        {title}
      </ThemedText>
      <View role="radiogroup" aria-label={title} style={styles.row}>
        {choices.map(({ color, label }) => {
          const isChosen = isSame(color, chosen);
          return (
            <Touchable
              key={color}
              role="radio"
              aria-label={label}
              aria-checked={isChosen}
              style={styles.target}
              onPress={() => !isChosen && onChange(color)}
            >
              <View style={[styles.ring, { borderColor: isChosen ? color : "transparent" }]}>
                <View style={[styles.swatch, { backgroundColor: color }]} />
              </View>
            </Touchable>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // The first swatch stands under the title, and the usual eight in one line, also on a phone 360 wide.
  row: { flexDirection: "row", flexWrap: "wrap", marginTop: baseUnit, marginHorizontal: -baseUnit },
  target: { width: 42, height: 44, alignItems: "center", justifyContent: "center" },
  ring: { padding: 3, borderWidth: 2, borderRadius: SIZE },
  swatch: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
