import { type DateFormatCode, formatDateOnly } from "#/i18n/dates";
import type { I18n } from "#/i18n/i18n";

export interface Occurrence {
  id: number;
  title: string;
  dueDate?: { date?: string | null } | null;
}

/** All occurrences of a repeating work order have the same title: the due date tells them apart. */
export function formatRepeatableWorkOrderTitle(
  { t }: I18n,
  { id, title, dueDate }: Occurrence,
  dateFormatLocale?: DateFormatCode,
): string {
  if (!dueDate?.date) return `${title} (#${id})`;
  const day = formatDateOnly(dueDate.date, dateFormatLocale);
  return `${title} (${t("dates::dueOnDate", { formatDueDate: day })})`;
}
