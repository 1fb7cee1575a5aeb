import { format, isSameDay, type Locale, startOfDay } from "date-fns";

/** Labels the marks of a time axis. Each day is named once, and times have seconds only if a mark needs them. */
export function labelTimes(times: readonly Date[], locale: Locale): string[] {
  const clock = times.some((time) => time.getSeconds() > 0) ? "pp" : "p";
  const needsClock = times.some((time) => time > startOfDay(time));
  return times.map((time, index) => {
    const before = times[index - 1];
    const isNewDay = !before || !isSameDay(before, time);
    const patterns = [...(needsClock ? [clock] : []), ...(isNewDay ? ["PP"] : [])];
    return patterns.map((pattern) => format(time, pattern, { locale })).join("\n");
  });
}
