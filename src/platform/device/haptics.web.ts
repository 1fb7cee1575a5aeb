import type { HapticType } from "./haptics.ts";

export type { HapticType };

/** Milliseconds of movement and rest. */
const patterns: Record<HapticType, number[]> = {
  impactMedium: [20],
  notificationSuccess: [20, 60, 20],
  notificationError: [40, 60, 40, 60, 40],
  codeRead: [500],
};

export function triggerHaptic(type: HapticType): void {
  // Absent in some browsers.
  if ("vibrate" in navigator) navigator.vibrate(patterns[type]);
}
