import { reloadAppAsync } from "expo";
import { addAppStateListener } from "#/platform/device/appState";

const getTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

/**
 * The phone's engine reads the clock's time zone only once. After a journey into another one, whatever the person enters
 * would be stored hours off, so the app then begins anew.
 */
export function followTimeZone(): void {
  const first = getTimeZone();
  addAppStateListener(() => {
    if (getTimeZone() !== first) void reloadAppAsync();
  });
}
