import { Linking } from "react-native";
import { safeAddress } from "#/platform/links/safeAddress";

/** Whether some app serves the address. */
export async function canOpenAddress(address: string): Promise<boolean> {
  const safe = safeAddress(address);
  return safe !== null && Linking.canOpenURL(safe);
}
