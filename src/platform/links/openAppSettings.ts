import { Linking } from "react-native";

/** The page of the system's settings where the person can grant a permission that was denied. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
