import { addDays, addHours, addMinutes, endOfWeek, set } from "date-fns";

/** Long pauses end just before seven, also on a day whose clocks change. */
const getMorning = (day: Date): Date => set(day, { hours: 6, minutes: 59, seconds: 59, milliseconds: 999 });

const pauseEnds = {
  pause30min: (now: Date) => addMinutes(now, 30),
  pause1hour: (now: Date) => addHours(now, 1),
  pause4hours: (now: Date) => addHours(now, 4),
  pauseTomorrow: (now: Date) => getMorning(addDays(now, 1)),
  // Weeks begin on Sunday here, whatever the person has set. So chosen on a Sunday, the pause lasts eight days.
  pauseNextWeek: (now: Date) => getMorning(addDays(endOfWeek(now, { weekStartsOn: 0 }), 2)),
};

export type PauseChoice = "resume" | keyof typeof pauseEnds;

const pauses = ["pause30min", "pause1hour", "pause4hours", "pauseTomorrow", "pauseNextWeek"] as const;

export const choicesByStatus = {
  ENABLED: pauses,
  PAUSED: ["resume", ...pauses],
  DISABLED: ["resume"],
} satisfies Record<string, readonly PauseChoice[]>;

export const getPauseInput = (choice: PauseChoice, now: Date) =>
  choice === "resume"
    ? { notificationsPausedUntil: null, enabled: true }
    : { notificationsPausedUntil: pauseEnds[choice](now).toISOString() };
