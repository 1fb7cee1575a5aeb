import { format, isSameDay, type Locale, startOfDay } from "date-fns";

/** For the marks of a time axis: each day is named once, and the clock is as exact as the marks need it. */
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
