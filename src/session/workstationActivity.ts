/** Milliseconds since the epoch. */
let lastActivity: number | undefined;

export const getWorkstationActivity = () => ({ lastActivity });

/** Cheap enough for every touch and keystroke, also outside workstation mode. */
export function updateWorkstationActivity(): void {
  lastActivity = Date.now();
}
