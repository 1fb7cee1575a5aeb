/*
 * Registers callbacks with three outside services. The code for mail links and push tokens is
 * imported inside the callbacks, so connecting doesn't itself load it.
 */
import { getGlobalEntityCounts, setGlobalEntityCounts } from "#/data/storage/appValues";
import { i18n } from "#/i18n/i18n";
import { GlobalCounts } from "#/outside/GlobalCounts";
import { PushNotifications } from "#/outside/PushNotifications";
import { SupportChat } from "#/outside/SupportChat";
import { loadCode } from "#/platform/runtime/loadCode";

/** Gives the outside services what they need of the rooms below them. */
export function connectOutsideServices(): void {
  // The functions are handed over uncalled, so no count is fixed at this point.
  GlobalCounts.connect({ read: getGlobalEntityCounts, write: setGlobalEntityCounts });
  SupportChat.connect(async (mail, address) => {
    const { openOrCopy } = await loadCode(() => import("#/ui/links/openOrCopy"));
    await openOrCopy(mail, address, [i18n.t("couldNotOpenMail"), i18n.t("emailCopiedToClipboard")]);
  });
  PushNotifications.connect(async (state) => (await import("#/session/push/sendToken")).sendToken(state));
}
