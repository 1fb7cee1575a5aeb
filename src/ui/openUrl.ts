import { canOpenAddress } from "#/platform/canOpenAddress";
import { openAddress } from "#/platform/openAddress";

/** Rejects where nothing can open the address. */
export async function openUrl(url: string): Promise<void> {
  if (!(await openAddress(url))) throw new Error("This address can't be opened.");
}

/** For a look before opening a map. */
export const canOpenUrl = canOpenAddress;
