import {
  addMonths,
  eachDayOfInterval,
  endOfMonth,
  endOfWeek,
  isSameDay,
  isSameMonth,
  startOfDay,
  startOfMonth,
  startOfWeek,
} from "date-fns";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IFirstDayOfWeek } from "#/data/schema.generated";
import { getMonths, getWeekDaysShort } from "#/i18n/calendarNames";
import { formatForWorkOrderCalendar } from "#/i18n/dates";
import { type I18n, useTranslation } from "#/i18n/i18n";
import { gridCellProps, gridProps } from "#/platform/controls/arrowKeys";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { CalendarTheme } from "#/theme/CalendarTheme";
import { type ColorName, Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

/** The first day that can be chosen: times are counted from here. */
const EARLIEST_DAY = new Date(1970, 0, 1);

export interface DayMark {
  /** Below the number, in the colours given. */
  dots?: readonly ColorName[];
  /** Fills the day's circle, as the accent colour does for the selected day. */
  color?: ColorName;
  /** The day belongs to a selected period, drawn as a band. */
  period?: { isStart: boolean; isEnd: boolean };
  /** What the marks mean, for screen readers. */
  label?: string;
}

interface Props {
  selectedDay?: Date;
  firstDayOfWeek?: IFirstDayOfWeek | null;
  getMark?: (day: Date) => DayMark | undefined;
  /** The marks of the month are still loading. */
  isLoading?: boolean;
  /** Receives local midnight. */
  onDayPress: (day: Date) => void;
  /** Receives the first day of the month that an arrow leads to. */
  onMonthChange?: (month: Date) => void;
}

const nameMonth = (i18n: I18n, month: Date): string =>
  `${getMonths(i18n)[month.getMonth()]} ${month.getFullYear()}`;

/** Shows one month at a time, at first that of the selected day. */
export function MonthCalendar({
  selectedDay,
  firstDayOfWeek,
  getMark,
  isLoading = false,
  onDayPress,
  onMonthChange,
}: Props) {
  const { i18n } = useTranslation();
  const [month, setMonth] = useState(() => startOfMonth(selectedDay ?? new Date()));
  const today = useAtThisMoment((now) => startOfDay(now).getTime());
  const weekStartsOn = firstDayOfWeek === IFirstDayOfWeek.Sunday ? 0 : 1;
  const start = startOfWeek(month, { weekStartsOn });
  const days = eachDayOfInterval({ start, end: endOfWeek(endOfMonth(month), { weekStartsOn }) });
  const dayNames = getWeekDaysShort(i18n);
  const ownDays = days.filter((day) => isSameMonth(day, month));
  const entry =
    ownDays.find((day) => selectedDay && isSameDay(day, selectedDay)) ??
    ownDays.find((day) => isSameDay(day, today)) ??
    month;

  const renderArrow = (direction: "left" | "right") => {
    const target = addMonths(month, direction === "left" ? -1 : 1);
    const turn = () => {
      setMonth(target);
      onMonthChange?.(target);
    };
    return (
      <Touchable aria-label={nameMonth(i18n, target)} style={styles.arrow} onPress={turn}>
        <Chevron direction={direction} fill={CalendarTheme.arrowColor} />
      </Touchable>
    );
  };

  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        {renderArrow("left")}
        <View style={styles.name}>
          <ThemedText role="heading" accessibilityLiveRegion="polite" style={styles.monthName}>
            {nameMonth(i18n, month)}
          </ThemedText>
          {isLoading && (
            <View style={styles.loader}>
              <Loader size="small" />
            </View>
          )}
        </View>
        {renderArrow("right")}
      </View>
      <View aria-hidden style={styles.days}>
        {days.slice(0, 7).map((day) => (
          <ThemedText key={day.getDay()} numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.dayName}>
            {dayNames[day.getDay()]}
          </ThemedText>
        ))}
      </View>
      <View {...gridProps(7)} style={styles.days}>
        {days.map((day) => (
          <Day
            key={day.getTime()}
            day={day}
            isToday={isSameDay(day, today)}
            isSelected={selectedDay !== undefined && isSameDay(day, selectedDay)}
            isOutside={!isSameMonth(day, month)}
            isEntry={isSameDay(day, entry)}
            mark={getMark?.(day)}
            onPress={() => {
              setMonth(startOfMonth(day));
              onDayPress(day);
            }}
          />
        ))}
      </View>
    </View>
  );
}

interface DayProps {
  day: Date;
  isToday: boolean;
  isSelected: boolean;
  /** It belongs to the month before or after. */
  isOutside: boolean;
  /** The day that gets the focus when somebody tabs into the month. */
  isEntry: boolean;
  mark?: DayMark;
  onPress: () => void;
}

function Day({ day, isToday, isSelected, isOutside, isEntry, mark = {}, onPress }: DayProps) {
  const { i18n } = useTranslation();
  const { dots, label, period } = mark;
  const fill =
    isSelected || period ? CalendarTheme.selectedDayBackgroundColor : mark.color && Colors[mark.color];
  const otherColor = isOutside ? CalendarTheme.textDisabledColor : CalendarTheme.dayTextColor;
  const ordinaryColor = isToday ? CalendarTheme.todayTextColor : otherColor;
  return (
    <Touchable
      {...gridCellProps(isEntry, isSelected || period !== undefined)}
      aria-label={[formatForWorkOrderCalendar(i18n, day), label].filter(Boolean).join(", ")}
      disabled={day < EARLIEST_DAY}
      style={styles.day}
      onPress={onPress}
    >
      {period && (
        <View style={[styles.band, period.isStart && styles.bandStart, period.isEnd && styles.bandEnd]} />
      )}
      <View style={[CalendarTheme.day, { backgroundColor: fill }]}>
        <ThemedText
          maxFontSizeMultiplier={1.3}
          style={[styles.number, { color: fill ? CalendarTheme.selectedDayTextColor : ordinaryColor }]}
        >
          {day.getDate()}
        </ThemedText>
        {!!dots?.length && (
          <View style={styles.dots}>
            {dots.map((color) => (
              <View key={color} style={[CalendarTheme.dot, { backgroundColor: Colors[color] }]} />
            ))}
          </View>
        )}
      </View>
    </Touchable>
  );
}

/** A little less than a seventh: on some screens the seventh day would else wrap to the next line. */
const DAY_WIDTH = "14.28%";

const styles = StyleSheet.create({
  // As high as six weeks: the calendar keeps its height from month to month.
  calendar: { minHeight: 352, paddingHorizontal: 4 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  // Beside the name, which stays in the middle.
  loader: { position: "absolute", left: "100%", top: 0, bottom: 0, marginLeft: 8, justifyContent: "center" },
  arrow: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  days: { flexDirection: "row", flexWrap: "wrap", rowGap: 2 },
  // A long name in large letters takes a second line, and leaves the arrows in the window.
  name: { flexShrink: 1 },
  monthName: {
    textAlign: "center",
    color: CalendarTheme.monthTextColor,
    fontSize: CalendarTheme.textMonthFontSize,
    fontWeight: CalendarTheme.textMonthFontWeight,
  },
  dayName: {
    width: DAY_WIDTH,
    paddingVertical: 4,
    textAlign: "center",
    color: CalendarTheme.textSectionTitleColor,
    fontSize: CalendarTheme.textDayHeaderFontSize,
  },
  day: { width: DAY_WIDTH, minHeight: 44, alignItems: "center", justifyContent: "center" },
  number: { fontSize: CalendarTheme.textDayFontSize },
  band: {
    position: "absolute",
    height: CalendarTheme.day.height,
    left: 0,
    right: 0,
    backgroundColor: CalendarTheme.selectedDayBackgroundColor,
  },
  // Only to the middle of the day's circle, which rounds off the band.
  bandStart: { left: "50%" },
  bandEnd: { right: "50%" },
  dots: { position: "absolute", bottom: 3, flexDirection: "row" },
});
