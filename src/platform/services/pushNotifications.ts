import {
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
} from "react-native-onesignal";
import { isIOS } from "#/platform/device/device";

export interface PushState {
  /** What the push service calls this device. */
  userId?: string;
  pushToken?: string;
  notificationsEnabled: boolean;
  /** Whether the person has been asked; the system lets an app ask once. */
  hasPrompted: boolean;
}

export interface PushService {
  start(appId: string): void;
  getState(): Promise<PushState>;
  /** Calls back when the service has given this device new ids. */
  onIdsChanged(listener: () => void): void;
  onNotificationOpened(listener: (additionalData: object | undefined) => void): void;
  setTag(name: string, value: string): void;
  removeTag(name: string): void;
  askForPermission(): Promise<unknown>;
  clearNotifications(): void;
}

/** Null where the service has no library. */
export const pushService: PushService | null = {
  start(appId) {
    OneSignal.initialize(appId);
    if (!isIOS) return;
    // Android shows what arrives while the app is in front; iOS doesn't.
    OneSignal.Notifications.addEventListener("foregroundWillDisplay", (event: NotificationWillDisplayEvent) =>
      event.preventDefault(),
    );
  },

  async getState() {
    const { pushSubscription } = OneSignal.User;
    const [userId, pushToken, notificationsEnabled, canAsk] = await Promise.all([
      pushSubscription.getIdAsync(),
      pushSubscription.getTokenAsync(),
      OneSignal.Notifications.getPermissionAsync(),
      OneSignal.Notifications.canRequestPermission(),
    ]);
    return {
      userId: userId ?? undefined,
      pushToken: pushToken ?? undefined,
      notificationsEnabled,
      hasPrompted: !canAsk,
    };
  },

  onIdsChanged: (listener) => OneSignal.User.pushSubscription.addEventListener("change", listener),

  onNotificationOpened: (listener) =>
    OneSignal.Notifications.addEventListener("click", ({ notification }: NotificationClickEvent) =>
      listener(notification.additionalData),
    ),

  setTag: (name, value) => OneSignal.User.addTag(name, value),
  removeTag: (name) => OneSignal.User.removeTag(name),
  askForPermission: () => OneSignal.Notifications.requestPermission(false),
  clearNotifications: () => OneSignal.Notifications.clearAll(),
};
