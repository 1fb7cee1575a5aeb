import { addDays, addHours, addMinutes, endOfDay, endOfWeek } from "date-fns";

/** Long pauses end at this hour of the morning. */
const MORNING = 7;

const pauseEnds = {
  pause30min: (now: Date) => addMinutes(now, 30),
  pause1hour: (now: Date) => addHours(now, 1),
  pause4hours: (now: Date) => addHours(now, 4),
  pauseTomorrow: (now: Date) => addHours(endOfDay(now), MORNING),
  // Weeks begin on Sunday here, whatever the person has set. So chosen on a Sunday, the pause lasts eight days.
  pauseNextWeek: (now: Date) => addHours(addDays(endOfWeek(now, { weekStartsOn: 0 }), 1), MORNING),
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
