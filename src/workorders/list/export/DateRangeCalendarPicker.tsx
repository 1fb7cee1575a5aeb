import { isSameDay } from "date-fns";
import type { IFirstDayOfWeek } from "#/data/schema.generated";
import { MonthCalendar } from "#/ui/controls/MonthCalendar";
import { type DateRange, getRangeAfterTap } from "#/workorders/list/export/dateRange";

interface Props {
  dateRange: DateRange;
  firstDayOfWeek?: IFirstDayOfWeek | null;
  onChange: (dateRange: DateRange) => void;
}

export function DateRangeCalendarPicker({ dateRange, firstDayOfWeek, onChange }: Props) {
  const [start, end] = dateRange;
  return (
    <MonthCalendar
      firstDayOfWeek={firstDayOfWeek}
      getMark={(day) =>
        day >= start && day <= end
          ? { period: { isStart: isSameDay(day, start), isEnd: isSameDay(day, end) } }
          : undefined
      }
      onDayPress={(day) => onChange(getRangeAfterTap(dateRange, day))}
    />
  );
}
