import { getDeviceLocales } from "#/platform/device";

/** What requests need of the rooms above this one. */
export interface AppActions {
  /** Runs after a failed request: shows the maintenance screen if that is the reason. */
  checkMaintenanceMode: () => Promise<unknown>;
  /** Runs before each GraphQL operation: keeps sessions of an identity provider alive. Never fails. */
  safeRenewToken: () => Promise<void>;
  /** A shared device lost its session: back to signing in. */
  stopWorkstationModeAndReroot: () => Promise<void>;
  getDetectedLocales: () => readonly string[];
  getCurrentLocale: () => string;
}

/** Start-up replaces these; until then requests go out as they are. */
export const appActions: AppActions = {
  checkMaintenanceMode: async () => {},
  safeRenewToken: async () => {},
  stopWorkstationModeAndReroot: async () => {},
  getDetectedLocales: getDeviceLocales,
  getCurrentLocale: () => getDeviceLocales()[0] ?? "en-US",
};

export function setAppActions(actions: Partial<AppActions>): void {
  Object.assign(appActions, actions);
}
