import type { IFirstDayOfWeek } from "#/data/schema.generated";
import { Spacer } from "#/ui/containers/Spacer";
import { MonthCalendar } from "#/ui/controls/MonthCalendar";
import { type DueDate, NO_DUE_DATE } from "#/ui/sheets/DueDate";
import { DueTimeRow } from "#/ui/sheets/DueTimeRow";

export interface DueDateCalendarProps {
  dueDate: DueDate | null;
  dateFormatLocale?: string | null;
  firstDayOfWeek?: IFirstDayOfWeek | null;
  timeLabel?: string;
  /** Receives the day's local midnight. */
  onDateChange: (day: Date) => void;
  /** Without it only a day can be chosen. */
  onTimeChange?: (time: Date | null) => void;
}

export function DueDateCalendar({
  dueDate,
  dateFormatLocale,
  firstDayOfWeek,
  timeLabel,
  onDateChange,
  onTimeChange,
}: DueDateCalendarProps) {
  const { date, isFullDay } = dueDate ?? NO_DUE_DATE;
  return (
    <>
      <MonthCalendar
        selectedDay={date ? new Date(date) : undefined}
        firstDayOfWeek={firstDayOfWeek}
        onDayPress={onDateChange}
      />
      <Spacer />
      {date && onTimeChange && (
        <>
          <DueTimeRow
            date={date}
            isFullDay={isFullDay}
            dateFormatLocale={dateFormatLocale}
            label={timeLabel}
            onTimeChange={onTimeChange}
          />
          <Spacer />
        </>
      )}
    </>
  );
}
