import { StyleSheet, View } from "react-native";
import { hoursToSeconds, minutesToSeconds } from "#/i18n/durations";
import { useTranslation } from "#/i18n/i18n";
import { limitNumber, readNumber } from "#/i18n/numbers";
import { baseUnit } from "#/theme/Dimensions";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { ThemedText } from "#/ui/text/ThemedText";

/** A year. */
const MAX_HOURS = 8760;
const MAX_MINUTES = 10_000;

interface Duration {
  hours: string;
  minutes: string;
}

export const toDurationFields = (seconds: number): Duration => ({
  hours: String(Math.floor(seconds / 3600) || ""),
  minutes: String(Math.floor((seconds % 3600) / 60) || ""),
});

/** In seconds. An empty field counts as 0. */
export function readDuration({ hours, minutes }: Duration): number | undefined {
  const [typedHours, typedMinutes] = [hours, minutes].map((text) => readNumber(text.trim() || "0"));
  if (typedHours === undefined || typedMinutes === undefined) return undefined;
  return Math.round(hoursToSeconds(typedHours) + minutesToSeconds(typedMinutes));
}

interface Props extends Duration {
  onChange: (changes: Duration) => void;
}

export function DurationFields({ hours, minutes, onChange }: Props) {
  const { t } = useTranslation();
  const renderField = (value: string, name: string, unit: string, onChangeText: (text: string) => void) => (
    <View style={styles.field}>
      <NumberField
        aria-label={name}
        keyboardType={ZLKeyboardTypes.PositiveIntegers}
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
          t("dates::timeUnits.hour", { count: readNumber(hours) ?? 0 }),
          (text) => onChange({ hours: limitNumber(text, MAX_HOURS), minutes }),
        )}
        <ThemedText color="textDefault" size="Normal" style={styles.colon}>
          :
        </ThemedText>
        {renderField(
          minutes,
          t("dates::timeUnits.minute", { count: 2 }),
          t("dates::timeUnits.minute", {
            count: readNumber(minutes) ?? 0,
            context: "short",
          }).toLowerCase(),
          (text) => onChange({ hours, minutes: limitNumber(text, MAX_MINUTES) }),
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // An error below one field leaves the other where it is.
  row: { flexDirection: "row", alignItems: "flex-start", gap: baseUnit },
  colon: { lineHeight: 6 * baseUnit },
  field: { flex: 1 },
});
