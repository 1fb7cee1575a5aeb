import { getGlobalEntityCounts, setGlobalEntityCounts } from "#/data/storage/appValues";
import { GlobalCounts } from "#/outside/GlobalCounts";
import { PushNotifications } from "#/outside/PushNotifications";

/** Gives the outside services what they need of the rooms below them. */
export function connectOutsideServices(): void {
  GlobalCounts.connect({ read: getGlobalEntityCounts, write: setGlobalEntityCounts });
  PushNotifications.connect(async (state) => (await import("#/session/push/sendToken")).sendToken(state));
}
