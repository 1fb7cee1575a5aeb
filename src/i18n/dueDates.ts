import { differenceInHours, startOfDay, subHours } from "date-fns";
import { IWorkOrderStatus } from "#/data/schema.generated";
import {
  type DateFormatCode,
  type DateValue,
  ensureISODate,
  formatDateOnly,
  formatDateTime,
  formatFullDay,
} from "#/i18n/dates";

export interface DueDate {
  date: DateValue;
  /** The whole day is meant, not the moment. */
  isFullDay: boolean;
}

/** The date alone where a whole day is meant. */
export const formatFormDueDate = ({ date, isFullDay }: DueDate, code?: DateFormatCode): string =>
  isFullDay ? formatDateOnly(date, code) : formatDateTime(date, code);

/** Near days go by their names ("Tomorrow"); moments are always written out. */
export const formatDueDate = (dueDate: DueDate, now: Date, code?: DateFormatCode): string =>
  dueDate.isFullDay ? formatFullDay(dueDate.date, now, code) : formatFormDueDate(dueDate, code);

/** What is due on a day has the whole day. */
export const isOverdue = ({ date, isFullDay }: DueDate, now: Date): boolean =>
  ensureISODate(date) < (isFullDay ? startOfDay(now) : now);

export const isWorkOrderOverdue = (
  status: IWorkOrderStatus,
  dueDate: DueDate | null | undefined,
  now: Date,
): boolean => !!dueDate && status !== IWorkOrderStatus.Done && isOverdue(dueDate, now);

/** Forms keep the start as whole hours before the due date; -1 is no start. */
export const getStartHoursFromDueDate = (dueDate: DateValue, startDate: DateValue): number =>
  differenceInHours(dueDate, startDate);

export const getStartDateFromDueDateAndHours = (dueDate: DateValue, hours: number): Date | null =>
  hours === -1 ? null : subHours(dueDate, hours);

/** For the copy of a work order that is due on a whole day: its date, half a day earlier. */
export const adjustFullDayCopy = (date: DateValue): string => subHours(date, 12).toISOString();
