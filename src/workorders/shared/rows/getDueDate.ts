import type { DueDate } from "#/i18n/dueDates";

interface MaybeDue {
  dueDate?: { date?: string | null; isFullDay: boolean } | null;
}

/** The service may send a due date that has no date. */
export const getDueDate = ({ dueDate }: MaybeDue): DueDate | undefined =>
  dueDate?.date ? { date: dueDate.date, isFullDay: dueDate.isFullDay } : undefined;
