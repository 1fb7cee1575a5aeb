interface WorkstationActivity {
  /** Milliseconds since the epoch. */
  lastActivity?: number;
  /** A running stopwatch suspends the time-out. */
  ignoresInactivity: boolean;
}

const activity: WorkstationActivity = { ignoresInactivity: false };

export const getWorkstationActivity = (): Readonly<WorkstationActivity> => activity;

/** Cheap enough for every touch and keystroke, also outside workstation mode. */
export function updateWorkstationActivity(): void {
  activity.lastActivity = Date.now();
}

export function setIgnoreInactivityTimer(ignoresInactivity: boolean): void {
  activity.ignoresInactivity = ignoresInactivity;
}
