import { env } from "#/config/environment";
import type { AuthUser } from "#/outside/AuthUser";
import { makeCaller } from "#/outside/makeCaller";
import { safely } from "#/outside/safely";
import { device, isAndroid } from "#/platform/device/device";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { type SupportChatService, supportChat } from "#/platform/services/supportChat";

interface Visitor {
  phoneNumber?: string | null;
  email?: string | null;
  firstName?: string | null;
  lastName?: string | null;
}

const BOTTOM_INSET = 32;

const { supportChat: apiKey, supportChatApp: appId } = env.keys;
/** Null where the chat is off: support is then reached by mail. */
const chat = env.intercom.enabled && apiKey && appId ? supportChat : null;

/** Opens a mail to the address, or tells the person that no app can. Start-up hands it in. */
let openMail: (mail: string, address: string) => Promise<unknown> = async () => {};

/** Whether the chat knows whom it talks to; a visitor must not be registered twice. */
let isRegistered = false;
/** The latest argument of `setUser`, which takes several steps: meanwhile somebody else may have signed in. */
let currentUser: AuthUser | null = null;

const call = makeCaller({
  tag: "Intercom",
  getService: () => chat,
  offNote: "[SupportChat] off: support is reached by mail",
});

async function registerIfNeeded(service: SupportChatService): Promise<void> {
  if (isRegistered) return;
  isRegistered = true;
  try {
    await service.registerAnonymousUser();
  } catch (error) {
    isRegistered = false;
    throw error;
  }
}

const getName = ({ firstName, lastName }: Visitor) => [firstName, lastName].filter(Boolean).join(" ");

/** The service keeps what it isn't told, and refuses empty values. */
const getCredentials = ({ email, phoneNumber }: Visitor) => ({
  ...(email && { email }),
  ...(phoneNumber && { phone: phoneNumber }),
});

function writeMail(tag: string, parameters: { subject?: string; body?: string } = {}): void {
  const query = Object.entries(parameters)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join("&");
  void safely(tag, () => openMail(`mailto:${env.support.email}${query && `?${query}`}`, env.support.email));
}

async function showMessenger(service: SupportChatService): Promise<void> {
  await registerIfNeeded(service);
  await service.showMessenger();
}

/** Talks with the people who made the app, by chat or by mail. */
export const SupportChat = {
  connect(newOpenMail: typeof openMail): void {
    openMail = newOpenMail;
  },

  contactSupport(subject = "Support Question"): void {
    hideKeyboard();
    if (!chat) writeMail("Intercom::contactSupport", { subject });
    // The messenger would open behind a keyboard that is still closing.
    else setTimeout(() => void call("contactSupport", showMessenger), 100);
  },

  showConversations(): void {
    if (chat) void call("showConversations", showMessenger);
    else writeMail("Intercom::showConversations");
  },

  startConversationWithMessage(text: string): void {
    if (!chat) {
      writeMail("Intercom::startConversationWithMessage", { subject: "Need information", body: text });
      return;
    }
    void call("startConversationWithMessage", async (service) => {
      await registerIfNeeded(service);
      await service.showComposer(text);
    });
  },

  setUser: (authUser: AuthUser | null) =>
    call("setUser", async (service) => {
      currentUser = authUser;
      if (!authUser) {
        isRegistered = false;
        await service.logout();
        await registerIfNeeded(service);
        return;
      }
      const { user, organization } = authUser;
      isRegistered = true;
      await Promise.all([
        user.intercomUserHash && service.setUserHash(user.intercomUserHash),
        service.registerIdentifiedUser({ userId: String(user.id) }),
      ]);
      if (currentUser !== authUser) return;
      await service.updateUser({
        name: getName(user),
        ...(user.createdAt && { signedUpAt: Math.round(Date.parse(user.createdAt) / 1000) }),
        companies: organization ? [{ id: String(organization.id), name: organization.name ?? "" }] : [],
        ...getCredentials(user),
      });
    }),

  /** Who is about to sign in or up, so that support can answer them. */
  setAnonymousUserInformation: (visitor: Visitor) =>
    call("setAnonymousUserInformation", async (service) => {
      await registerIfNeeded(service);
      const name = visitor.firstName ? getName(visitor) : "Anonymous";
      await service.updateUser({ name, ...getCredentials(visitor) });
    }),

  /** How many conversations hold something unread. */
  getNotificationCount: async (): Promise<number> =>
    (await call("getNotificationCount", (service) => service.getUnreadCount())) ?? 0,

  registerNotificationCount(listener: (event: { count: number }) => void): { remove: () => void } {
    return chat?.onUnreadCount(listener) ?? { remove() {} };
  },

  /** The chat sends its own notifications to this device. */
  setPushToken: (token: string) => call("setPushToken", (service) => service.setPushToken(token)),

  logEvent: (name: string, metadata: object = {}) =>
    call("logEvent", (service) => service.logEvent(name, metadata)),
};

if (chat) {
  void call("initialize", async (service) => {
    await service.initialize(apiKey, appId);
    await service.setBottomInset(Math.round(BOTTOM_INSET * (isAndroid ? device.pixelRatio : 1)));
    await service.hideInAppMessages();
  });
}
