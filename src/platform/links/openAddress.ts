import { Linking } from "react-native";
import { safeAddress } from "#/platform/links/safeAddress";

/** Opens an address in the app that serves it; false where it may not be opened. Rejects where no app serves it. */
export async function openAddress(address: string): Promise<boolean> {
  const safe = safeAddress(address);
  if (!safe) return false;
  await Linking.openURL(safe);
  return true;
}
