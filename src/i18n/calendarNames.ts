import type { I18n } from "#/i18n/i18n";

const days = [0, 1, 2, 3, 4, 5, 6] as const;
const months = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;

/** Sunday first. */
export const getWeekDays = ({ t }: I18n): string[] => days.map((day) => t(`dates::weekDays.day${day}`));

export const getWeekDaysShort = ({ t }: I18n): string[] =>
  days.map((day) => t(`dates::weekDays.day${day}`, { context: "short" }));

export const getMonths = ({ t }: I18n): string[] => months.map((month) => t(`dates::months.month${month}`));
