import { isSameDay } from "date-fns";

export interface DueDate {
  /** ISO text. That of a full day is its local midnight. */
  date: string | null;
  isFullDay: boolean;
}

export const NO_DUE_DATE: DueDate = { date: null, isFullDay: true };

const changeTime = (date: Date | string, hours: number, minutes = 0): string => {
  const changed = new Date(date);
  changed.setHours(hours, minutes, 0, 0);
  return changed.toISOString();
};

/**
 * Moves the due date to another day, at the same time. The time of a full day is ignored: if it was chosen in another
 * time zone, it isn't midnight here.
 */
export function chooseDay({ date, isFullDay }: DueDate, day: Date): DueDate {
  const former = date && !isFullDay ? new Date(date) : undefined;
  return {
    date: changeTime(day, former?.getHours() ?? 0, former?.getMinutes()),
    isFullDay,
  };
}

/** Without a time the whole day is meant. */
export function chooseTime({ date }: DueDate, time: Date | null): DueDate {
  if (time) return { date: time.toISOString(), isFullDay: false };
  return { date: date && changeTime(date, 0), isFullDay: true };
}

/** The time that is offered first for a day without one. */
export const proposeTime = (date: string): Date => new Date(changeTime(date, 9));

/** On the date's day. */
export const repeatTime = (date: string, time: Date): Date =>
  new Date(changeTime(date, time.getHours(), time.getMinutes()));

/** Up to the next five minutes, because not every time picker can do it. The last ones of a day stay on that day. */
export function roundUpMinutes(time: Date): Date {
  const rounded = new Date(time);
  rounded.setMinutes(Math.ceil(time.getMinutes() / 5) * 5, 0, 0);
  return isSameDay(rounded, time) ? rounded : time;
}
