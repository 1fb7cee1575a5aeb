/** In days; null for never. */
export const EXPIRY_OPTIONS = [
  { days: 1, label: "users-list::expiryDays.1d" },
  { days: 7, label: "users-list::expiryDays.7d" },
  { days: 30, label: "users-list::expiryDays.30d" },
  { days: null, label: "users-list::expiryDays.never" },
] as const;

const DAY = 86_400_000;
/** When the clocks change, a day can be an hour longer. This hour must not count as another day. */
const HOUR = 3_600_000;

/** Rounds up to whole days; 0 once the link has expired. */
export function getDaysLeft(expiresAt: string, now: number): number {
  const left = Date.parse(expiresAt) - now;
  return left <= 0 ? 0 : Math.max(1, Math.ceil((left - HOUR) / DAY));
}
