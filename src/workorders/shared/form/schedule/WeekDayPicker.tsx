/*
 * Shows the seven weekdays as round checkboxes and reports the whole new selection on a tap. It
 * keeps no state: the days come from the parent, and a tap changes nothing on screen until the
 * parent passes the new list back.
 */
import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";
import { ALL_WEEKDAYS } from "#/workorders/shared/form/schedule/recurrenceRules";

interface Props {
  /** From 0 (Sunday); all unless given. */
  value?: readonly number[] | null;
  /**
   * Gets the complete selection in week order from Sunday, never an empty one.
   */
  onChange: (days: number[]) => void;
}

export function WeekDayPicker({ value, onChange }: Props) {
  const { t } = useTranslation();
  // An empty list counts as all seven days, just like null. A first tap on 3 therefore removes it
  // and reports 0, 1, 2, 4, 5, 6.
  const days: readonly number[] = value?.length ? value : ALL_WEEKDAYS;

  function toggle(day: number) {
    // Flips the tapped day and keeps the others. From [1, 3], a tap on 3 gives [1] and a tap on 5
    // gives [1, 3, 5].
    const next = ALL_WEEKDAYS.filter((other) => days.includes(other) !== (other === day));
    // An empty list would come back as all seven days, so the last one can't be removed.
    if (next.length > 0) onChange(next);
    else showAlert("", t("dates::oneDayAlert"));
  }

  return (
    <PaddedContainer style={styles.row}>
      {ALL_WEEKDAYS.map((day) => {
        const isChosen = days.includes(day);
        return (
          <Touchable
            key={day}
            role="checkbox"
            aria-checked={isChosen}
            aria-label={t(`dates::weekDays.day${day}`)}
            style={[styles.day, isChosen && styles.chosen]}
            onPress={() => toggle(day)}
          >
            <ThemedText color={isChosen ? "textInverted" : "textSupporting"} size="Small">
              {t(`dates::weekDays.day${day}`, { context: "short" })}
            </ThemedText>
          </Touchable>
        );
      })}
    </PaddedContainer>
  );
}

const SIZE = 44;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-evenly",
    rowGap: baseUnit,
    marginBottom: 2 * baseUnit,
  },
  day: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: Colors.borderStrong,
    backgroundColor: Colors.backgroundDefault,
  },
  chosen: { borderColor: Colors.accent, backgroundColor: Colors.accent },
});
