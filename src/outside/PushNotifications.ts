import { getEndpoints } from "#/config/endpoints";
import type { AuthUser } from "#/outside/AuthUser";
import { makeCaller } from "#/outside/makeCaller";
import { safely } from "#/outside/safely";
import { pushService, type PushState } from "#/platform/services/pushNotifications";

/** The push service finds a person's devices by it. */
const USER_TAG = "user_id";

/** Registers this device with the app's own service. Start-up hands it in. */
let sendToken: (state: PushState) => Promise<unknown> = async () => {};
let isListening = false;

const call = makeCaller({
  tag: "Push",
  getService: () => (getEndpoints().oneSignal ? pushService : null),
  offNote: "[PushNotifications] off: no key, or no service for this device",
});

/** Runs when the app loads, and again when another server is chosen. */
export const initOneSignal = () =>
  call("init", (service) => {
    service.start(getEndpoints().oneSignal);
    if (isListening) return;
    isListening = true;
    service.onIdsChanged(() => void safely("Push::ids", async () => sendToken(await service.getState())));
  });

/** Removes the delivered notifications from the device's list. */
export const clearPushNotifications = () =>
  call("clearPushNotifications", (service) => service.clearNotifications());

export const PushNotifications = {
  connect(newSendToken: typeof sendToken): void {
    sendToken = newSendToken;
  },

  /** Calls back with the data of each notification that the person opens, first with the one that opened the app. */
  onOpened: (listener: (additionalData: object | undefined) => void) =>
    call("onOpened", (service) => service.onNotificationOpened(listener)),

  /** Null at a sign-out: what is meant for the person no longer comes here. */
  setUser: (authUser: AuthUser | null) =>
    call("setUser", async (service) => {
      if (!authUser) {
        service.removeTag(USER_TAG);
        return;
      }
      service.setTag(USER_TAG, String(authUser.user.id));
      const state = await service.getState();
      if (state.notificationsEnabled) await sendToken(state);
      else if (!state.hasPrompted) await service.askForPermission();
    }),
};

void initOneSignal();
