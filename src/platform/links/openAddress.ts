import { Linking } from "react-native";
import { waitUntilActive } from "#/platform/device/appState";
import { safeAddress } from "#/platform/links/safeAddress";
import { wasJustOpened } from "#/platform/links/wasJustOpened";

/** Opens an address in the app that serves it; false where it may not be opened. Rejects where no app serves it. */
export async function openAddress(address: string): Promise<boolean> {
  const safe = safeAddress(address);
  if (!safe) return false;
  if (wasJustOpened(safe)) return true;
  // Android opens nothing for an app that is away, and says nothing: an export may be ready only then.
  await waitUntilActive();
  await Linking.openURL(safe);
  return true;
}
