import { versionString } from "#/config/appVersion";
import { appActions } from "#/data/appActions";
import { isIOS } from "#/platform/device/device";

/** How the client names its system to the service. */
export const getPlatform = (): "ANDROID" | "IOS" => (isIOS ? "IOS" : "ANDROID");

/** What every request tells about the client. */
export const getBaseHeaders = (): Record<string, string> => ({
  "x-platform": getPlatform(),
  "x-language": JSON.stringify(appActions.getDetectedLocales()),
  "x-client-build": versionString,
});
