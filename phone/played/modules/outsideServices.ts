import { announcing, doNothing, type Player, withConstants } from "../Player";

export const NOTIFICATION_OPENED = "notificationOpened";

/** What the app is told. All else that it asks for yields nothing. */
const ANSWERS = new Map<string, unknown>([
  ["getPushSubscriptionId", "device-1"],
  ["getPushSubscriptionToken", "token-1"],
  ["hasNotificationPermission", true],
  ["getUnreadConversationCount", 0],
]);

/** Push and support chat: the journey reads what the app has asked of them. Without their keys that is nothing. */
export const outsideServices: Player = (app) => {
  const play = (service: string, name: string) => {
    // The push library listens to all its events as it loads.
    if (/^on[A-Z]/.test(name)) return doNothing;
    return async (...given: unknown[]) => {
      app.ask(`${service}.${name}`, given);
      return ANSWERS.get(name);
    };
  };
  const record = (service: string, own: object) =>
    new Proxy(own, { get: (_own, name) => Reflect.get(own, name) ?? play(service, String(name)) });

  const onNotificationClicked = (listener: (event: unknown) => void) =>
    app.life.addEventListener(NOTIFICATION_OPENED, (event) =>
      app.guard(() => listener(Reflect.get(event, "detail"))),
    );
  return {
    modules: {
      OneSignal: record("push", { onNotificationClicked }),
      IntercomModule: record("chat", withConstants({})),
      IntercomEventEmitter: {
        ...announcing,
        ...withConstants({ UNREAD_COUNT_CHANGE_NOTIFICATION: "unread" }),
      },
    },
  };
};
