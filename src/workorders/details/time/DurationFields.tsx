/*
 * Shows hours and minutes as two number inputs side by side. Both values are text that the parent
 * owns: typed text is limited first, then goes up through onChange with just the key that changed,
 * and comes back as a prop. Seconds are turned into the two texts by a separate helper.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { numberify, safeStringQuantity } from "#/i18n/numbers";
import { Dimensions } from "#/theme/Dimensions";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { ThemedText } from "#/ui/text/ThemedText";

/** A year. */
const MAX_HOURS = 8760;
/**
 * Far above 59, since minutes aren't carried into hours: 90 stays 90 in its own field.
 */
const MAX_MINUTES = 10_000;

interface Duration {
  hours: string;
  minutes: string;
}

/**
 * Zero becomes an empty text, so that the placeholder shows. 5400 gives "1" and "30"; 45 gives two
 * empty texts, as leftover seconds are dropped.
 */
export const toDurationFields = (seconds: number): Duration => ({
  hours: String(Math.floor(seconds / 3600) || ""),
  minutes: String(Math.floor((seconds % 3600) / 60) || ""),
});

/**
 * Text that doesn't start with a number empties the field, and a minus sign is dropped: "-5" gives
 * "5", "12000" gives "10000".
 */
function keepMinutes(text: string): string {
  const minutes = Number.parseInt(text, 10);
  return Number.isNaN(minutes) ? "" : String(Math.min(Math.abs(minutes), MAX_MINUTES));
}

interface Props extends Duration {
  onChange: (changes: Partial<Duration>) => void;
}

export function DurationFields({ hours, minutes, onChange }: Props) {
  const { t } = useTranslation();
  // Called as a function, not rendered as a component: a component type made anew on each render
  // would remount the input and lose its focus.
  const renderField = (value: string, name: string, unit: string, onChangeText: (text: string) => void) => (
    <View style={styles.field}>
      <BottomSheet.Input
        aria-label={name}
        keyboardType="number-pad"
        placeholder="0"
        value={value}
        onChangeText={onChangeText}
        append={
          <ThemedText color="textSupporting" size="Normal">
            {unit}
          </ThemedText>
        }
      />
    </View>
  );
  return (
    <>
      <BottomSheet.InputLabel>{t("work-orders-time::timeSpent")}</BottomSheet.InputLabel>
      <View style={styles.row}>
        {renderField(
          hours,
          t("dates::timeUnits.hour", { count: 2 }),
          t("dates::timeUnits.hour", { count: numberify(hours) }),
          (text) => onChange({ hours: safeStringQuantity(text, MAX_HOURS) }),
        )}
        <ThemedText color="textDefault" size="Normal">
          :
        </ThemedText>
        {renderField(
          minutes,
          t("dates::timeUnits.minute", { count: 2 }),
          t("dates::timeUnits.minute", { count: numberify(minutes), context: "short" }).toLocaleLowerCase(),
          (text) => onChange({ minutes: keepMinutes(text) }),
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Dimensions.baseUnit },
  field: { flex: 1 },
});
