import Intercom, { IntercomEvents, Visibility } from "@intercom/intercom-react-native";
import { NativeEventEmitter, NativeModules } from "react-native";

export interface ChatProfile {
  name: string;
  email?: string;
  phone?: string;
  /** In seconds since 1970. */
  signedUpAt?: number;
  companies?: { id: string; name: string }[];
}

export interface SupportChatService {
  initialize(apiKey: string, appId: string): Promise<unknown>;
  registerAnonymousUser(): Promise<unknown>;
  registerIdentifiedUser(user: { userId: string }): Promise<unknown>;
  updateUser(profile: ChatProfile): Promise<unknown>;
  /** Proves to the service who the person is; it has to know before they are registered. */
  setUserHash(hash: string): Promise<unknown>;
  logout(): Promise<unknown>;
  showMessenger(): Promise<unknown>;
  showComposer(text: string): Promise<unknown>;
  getUnreadCount(): Promise<number>;
  onUnreadCount(listener: (event: { count: number }) => void): { remove: () => void };
  setPushToken(token: string): Promise<unknown>;
  logEvent(name: string, metadata: object): Promise<unknown>;
  setBottomInset(pixels: number): Promise<unknown>;
  hideInAppMessages(): Promise<unknown>;
}

/** Null where the service has no library. */
export const supportChat: SupportChatService | null = {
  initialize: Intercom.initialize,
  registerAnonymousUser: () => Intercom.loginUnidentifiedUser(),
  registerIdentifiedUser: (user) => Intercom.loginUserWithUserAttributes(user),
  updateUser: (profile) => Intercom.updateUser(profile),
  setUserHash: (hash) => Intercom.setUserHash(hash),
  logout: () => Intercom.logout(),
  showMessenger: () => Intercom.present(),
  showComposer: (text) => Intercom.presentMessageComposer(text),
  getUnreadCount: () => Intercom.getUnreadConversationCount(),

  onUnreadCount(listener) {
    const stop = Intercom.bootstrapEventListeners();
    const subscription = new NativeEventEmitter(NativeModules.IntercomEventEmitter).addListener(
      IntercomEvents.IntercomUnreadCountDidChange,
      listener,
    );
    return {
      remove() {
        subscription.remove();
        stop();
      },
    };
  },

  setPushToken: (token) => Intercom.sendTokenToIntercom(token),
  logEvent: (name, metadata) => Intercom.logEvent(name, { ...metadata }),
  setBottomInset: (pixels) => Intercom.setBottomPadding(pixels),
  hideInAppMessages: () => Intercom.setInAppMessageVisibility(Visibility.GONE),
};
