import type { OfflineSettings } from "#/data/store/offlineSettings";
import type { Unreads } from "#/data/store/settings";
import { getDeviceLocales } from "#/platform/device/device";

/** What this room and `session` need of the rooms below them. */
interface AppActions {
  /** Runs after a failed request: shows the maintenance screen if that is the reason. */
  checkMaintenanceMode: () => Promise<unknown>;
  /** Runs before each GraphQL operation: keeps sessions of an identity provider alive. Never fails. */
  safeRenewToken: () => Promise<void>;
  /** A shared device lost its session: back to signing in. */
  stopWorkstationModeAndReroot: () => Promise<void>;
  getDetectedLocales: () => readonly string[];
  getCurrentLocale: () => string;
  /** Shows on the tabs what is unread. */
  showUnreadBadges: (unreads: Unreads, options: UnreadBadgesOptions) => void;
  /** Ends the session on this device. Never fails; `source` names the caller in reports. */
  logout: (source: string, options?: LogoutOptions) => Promise<void>;
  /** Synchronizes and caches after a change of the offline mode. Never fails; `settings` are those before it. */
  offlineModeChanged: (isOffline: boolean, settings: OfflineSettings) => void;
  /** Fetches the code of all that can be opened in offline mode. */
  loadOfflineScreens: () => Promise<void>;
  /** Tells the person that what they enter is lost when the app closes. */
  tellNothingIsSaved: (cause: "full" | "unread") => void;
  /** Asks whether what is typed now is to replace what has arrived without an answer, or is another thing. */
  askWhetherToReplace: (name: string) => Promise<boolean>;
  /** Starts the app anew against the current endpoints. */
  reinitializeApp: () => Promise<void>;
}

export interface LogoutOptions {
  /** The person didn't ask for it. Work that wasn't sent yet is then kept for them, without a question. */
  isAutomatic?: boolean;
}

interface UnreadBadgesOptions {
  /** The number on the Work Orders tab includes pending requests: without their count it stays as it is. */
  hasPendingRequests: boolean;
  isWorkstationMode: boolean;
}

/** Start-up replaces these; until then requests go out as they are. */
export const appActions: AppActions = {
  checkMaintenanceMode: async () => {},
  safeRenewToken: async () => {},
  stopWorkstationModeAndReroot: async () => {},
  getDetectedLocales: getDeviceLocales,
  getCurrentLocale: () => getDeviceLocales()[0] ?? "en-US",
  showUnreadBadges: () => {},
  logout: async () => {},
  offlineModeChanged: () => {},
  loadOfflineScreens: async () => {},
  tellNothingIsSaved: () => {},
  askWhetherToReplace: async () => true,
  reinitializeApp: async () => {},
};

export function setAppActions(actions: Partial<AppActions>): void {
  Object.assign(appActions, actions);
}
