import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatTime } from "#/i18n/dates";
import { useTranslation } from "#/i18n/i18n";
import { TimePicker } from "#/platform/controls/TimePicker";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { Touchable } from "#/ui/controls/Touchable";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { RowLineContext } from "#/ui/rows/Rows";
import { type DueDate, proposeTime, repeatTime, roundUpMinutes } from "#/ui/sheets/DueDate";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends DueDate {
  dateFormatLocale?: string | null;
  /** Of a time that is recorded, and stays as it was chosen. Without it, this is a due time, which is round. */
  label?: string;
  /** null for a full day. */
  onTimeChange: (time: Date | null) => void;
}

export function DueTimeRow({ date, isFullDay, dateFormatLocale, label, onTimeChange }: Props) {
  const { t } = useTranslation();
  const [isPicking, setPicking] = useState(false);
  /** What stood there before the picker was opened. */
  const [former, setFormer] = useState<string | null>(null);
  const timeLabel = label || t("dates::dueTime");
  const setTimeLabel = t("dates::setTimeLabel", { timeLabel });

  const open = () => {
    if (date && isFullDay) onTimeChange(proposeTime(date));
    setFormer(isFullDay ? null : date);
    setPicking(true);
  };
  const cancel = () => {
    setPicking(false);
    // Another day may have been chosen meanwhile. Who only looked at the time has changed nothing.
    if (date !== former) onTimeChange(date && former ? repeatTime(date, new Date(former)) : null);
  };

  if (date && isPicking)
    return (
      <>
        <View style={styles.bar}>
          <Touchable hitSlop={14} style={styles.cancel} onPress={cancel}>
            <ThemedText color="textEmphasis" size="Small">
              {t("common::actions.cancel")}
            </ThemedText>
          </Touchable>
          <Touchable hitSlop={14} style={styles.title} onPress={() => setPicking(false)}>
            <ThemedText color="textDefault" size="Small" weight="SemiBold" textAlign="center">
              {setTimeLabel}
            </ThemedText>
          </Touchable>
          <View style={styles.cancel} />
        </View>
        <View style={styles.picker}>
          <TimePicker
            value={new Date(date)}
            label={timeLabel}
            onChange={(time) => onTimeChange(label ? time : roundUpMinutes(time))}
            onClose={() => setPicking(false)}
            onDismiss={cancel}
          />
        </View>
      </>
    );

  if (date && !isFullDay)
    return (
      // As the bar above the picker has it, which takes the row's place.
      <RowLineContext value>
        <ResettableSectionRow
          label={timeLabel}
          content={formatTime(date, dateFormatLocale)}
          hasValue
          onPress={open}
          onReset={() => onTimeChange(null)}
        />
      </RowLineContext>
    );

  return (
    <View style={styles.buttonRow}>
      <Button
        text={setTimeLabel}
        btnStyle="borderless"
        isSlim
        isFlex={false}
        disabled={!date}
        style={styles.button}
        customTextStyle={date ? styles.buttonText : undefined}
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingTop: 14,
    paddingBottom: 22,
    paddingHorizontal: 2 * baseUnit,
    borderTopWidth: borderWidth,
    borderTopColor: Colors.borderSubtle,
  },
  cancel: { width: 80 },
  title: { flex: 1 },
  picker: { alignItems: "center" },
  buttonRow: { alignItems: "center" },
  button: {
    minHeight: 44,
    padding: baseUnit,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.accent,
  },
  buttonText: { color: Colors.accent },
});
