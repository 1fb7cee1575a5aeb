import { reloadAppAsync } from "expo";
import { onReturn } from "#/platform/device/pickerVisits";

const getTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

/**
 * The phone's engine reads the clock's time zone only once. After a journey into another one, whatever the person enters
 * would be stored hours off, so the app then begins anew. A photo that they come back with would be lost by that.
 */
export function followTimeZone(): void {
  const first = getTimeZone();
  onReturn(() => {
    if (getTimeZone() !== first) void reloadAppAsync();
  });
}
