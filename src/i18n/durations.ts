import { getCountedTime, type Stopwatch } from "#/data/store/stopwatch";
import type { I18n } from "#/i18n/i18n";

export const secondsToHours = (seconds: number): number => seconds / 3600;
export const minutesToSeconds = (minutes: number): number => minutes * 60;
export const hoursToSeconds = (hours: number): number => hours * 3600;

function split(seconds: number): { hours: number; minutes: number; seconds: number } {
  const whole = Math.round(seconds);
  return {
    hours: Math.floor(whole / 3600),
    minutes: Math.floor(whole / 60) % 60,
    seconds: whole % 60,
  };
}

function formatWithUnits(
  duration: number | null | undefined,
  units: Record<"hour" | "minute" | "second", string>,
): string {
  if (!duration) return `0${units.second}`;
  const { hours, minutes, seconds } = split(duration);
  const rest = `${minutes}${units.minute} ${seconds}${units.second}`;
  return hours === 0 ? rest : `${hours}${units.hour} ${rest}`;
}

/** Seconds as "1h 0m 5s", alike in every language. */
export const formatDuration = (seconds?: number | null): string =>
  formatWithUnits(seconds, { hour: "h", minute: "m", second: "s" });

/** Seconds as "1h 0m 5s" with the unit letters of the language. */
export const formatDuration2 = ({ t }: I18n, seconds?: number | null): string =>
  formatWithUnits(seconds, {
    hour: t("dates::timeDelimiters.hour"),
    minute: t("dates::timeDelimiters.minute"),
    second: t("dates::timeDelimiters.second"),
  });

/** Seconds as "01:00:05". Hours go on beyond a day. */
export function formatDurationToClock(duration: number): string {
  const { hours, minutes, seconds } = split(duration);
  return [hours, minutes, seconds].map((part) => String(part).padStart(2, "0")).join(":");
}

/** What the stopwatch has counted until now, in seconds. */
export const getElapsedTime = (stopwatch: Stopwatch): number =>
  stopwatch.startedAt ? getCountedTime(stopwatch) / 1000 : 0;
