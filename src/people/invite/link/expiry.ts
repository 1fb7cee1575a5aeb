/** In days; null for never. */
export const EXPIRY_OPTIONS = [
  { days: 1, label: "users-list::expiryDays.1d" },
  { days: 7, label: "users-list::expiryDays.7d" },
  { days: 30, label: "users-list::expiryDays.30d" },
  { days: null, label: "users-list::expiryDays.never" },
] as const;

const DAY = 86_400_000;
/** Calendar days are an hour longer or shorter where the clocks change. */
const HOUR = 3_600_000;

/** A day that has begun counts; 0 once the link has expired. */
export function getDaysLeft(expiresAt: string, now: number): number {
  const left = Date.parse(expiresAt) - now;
  return left <= 0 ? 0 : Math.max(1, Math.ceil((left - HOUR) / DAY));
}
