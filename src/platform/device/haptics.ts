import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from "expo-haptics";

const feedback = {
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};

export type HapticType = keyof typeof feedback;

/** A device that can't do it stays still. */
export function triggerHaptic(type: HapticType): void {
  feedback[type]().catch(() => {});
}
