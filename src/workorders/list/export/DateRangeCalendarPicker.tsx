import { isSameDay } from "date-fns";
import type { IFirstDayOfWeek } from "#/data/schema.generated";
import { formatDateOnly } from "#/i18n/dates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { MonthCalendar } from "#/ui/controls/MonthCalendar";
import { ThemedText } from "#/ui/text/ThemedText";
import { type DateRange, getRangeAfterTap } from "#/workorders/list/export/dateRange";

interface Props {
  dateRange: DateRange;
  firstDayOfWeek?: IFirstDayOfWeek | null;
  onChange: (dateRange: DateRange) => void;
}

export function DateRangeCalendarPicker({ dateRange, firstDayOfWeek, onChange }: Props) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const [start, end] = dateRange;
  return (
    <>
      <MonthCalendar
        firstDayOfWeek={firstDayOfWeek}
        getMark={(day) =>
          day >= start && day <= end
            ? { period: { isStart: isSameDay(day, start), isEnd: isSameDay(day, end) } }
            : undefined
        }
        onDayPress={(day) => onChange(getRangeAfterTap(dateRange, day))}
      />
      {/* The calendar shows one month, and the range may go on in the next. */}
      <ThemedText color="textDefault" size="Normal" weight="SemiBold" textAlign="center">
        {dateRange.map((date) => formatDateOnly(date, dateFormatLocale)).join(" – ")}
      </ThemedText>
    </>
  );
}
