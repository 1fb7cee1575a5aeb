import { openAuthSessionAsync } from "expo-web-browser";
import { waitUntilActive } from "#/platform/device/appState";

/** Where the provider sends people back to. */
export const getReturnAddress = (appAddress: string): string => appAddress;

/** Shows a page of another service; resolves the address to which it came back, or null where the person left it. */
export async function openAuthSession(address: string, returnAddress: string): Promise<string | null> {
  await waitUntilActive();
  const result = await openAuthSessionAsync(address, returnAddress);
  return result.type === "success" ? result.url : null;
}
