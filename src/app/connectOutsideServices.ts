import { getGlobalEntityCounts, setGlobalEntityCounts } from "#/data/storage/appValues";
import { GlobalCounts } from "#/outside/GlobalCounts";
import { PushNotifications } from "#/outside/PushNotifications";
import { sendToken } from "#/session/push/sendToken";

/** Gives the outside services what they need of the rooms below them. */
export function connectOutsideServices(): void {
  GlobalCounts.connect({ read: getGlobalEntityCounts, write: setGlobalEntityCounts });
  PushNotifications.connect(sendToken);
}
