import type { I18n } from "#/i18n/i18n";

const DAY = 86_400_000;

export function formatLastVisit({ t }: I18n, lastVisitedAt: string | null | undefined, now: number): string {
  if (!lastVisitedAt) return t("users-profile::notInOrg");
  const days = (now - Date.parse(lastVisitedAt)) / DAY;
  return days > 1 ? t("dates::numberOfDaysAgo", { count: Math.round(days) }) : t("dates::today");
}
