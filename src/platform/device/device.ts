import { getAndroidId, nativeApplicationVersion, nativeBuildVersion } from "expo-application";
import { deviceName, deviceType, DeviceType, modelName } from "expo-device";
import { getLocales } from "expo-localization";
import { PixelRatio, Platform } from "react-native";

export const isIOS = Platform.OS === "ios";
/** The browser counts as Android wherever the two systems differ. */
export const isAndroid = !isIOS;

export const isTablet = deviceType === DeviceType.TABLET;

export const device = {
  version: nativeApplicationVersion ?? "",
  buildNumber: nativeBuildVersion ?? "",
  /** What its owner calls the device, else its model. */
  name: deviceName ?? modelName ?? "Android",
  pixelRatio: PixelRatio.get(),
  /** The same after a new installation; null where the system gives none. */
  getUniqueId: async (): Promise<string | null> => (isIOS ? null : getAndroidId()),
};

/** The languages that the person prefers, best first, as tags ("fr-CA"). */
export const getDeviceLocales = (): string[] => getLocales().map((locale) => locale.languageTag);

/** Two letters ("CA"), or null where the device names no country. */
export const getDeviceCountry = (): string | null => getLocales()[0].regionCode;
