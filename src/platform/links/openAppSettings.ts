import { Linking } from "react-native";

/** Where the person grants what was denied. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
