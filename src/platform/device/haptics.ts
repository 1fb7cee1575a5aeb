import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from "expo-haptics";
import { Vibration } from "react-native";

const feedback = {
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
  codeRead: async () => Vibration.vibrate(500),
};

export type HapticType = keyof typeof feedback;

/** A device that can't do it stays still. */
export function triggerHaptic(type: HapticType): void {
  feedback[type]().catch(() => {});
}
