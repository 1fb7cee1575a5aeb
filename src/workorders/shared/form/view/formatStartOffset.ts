import type { I18n } from "#/i18n/i18n";

/** How long before its due date a work order starts. */
export function formatStartOffset({ t }: I18n, hours: number): string {
  return hours % 24 === 0 || hours > 48
    ? t("work-orders-form::startDate.countDayBefore", { count: Math.round(hours / 24) })
    : t("work-orders-form::startDate.countHourBefore", { count: hours });
}
