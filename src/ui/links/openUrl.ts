import { canOpenAddress } from "#/platform/links/canOpenAddress";
import { openAddress } from "#/platform/links/openAddress";

/** Rejects if nothing can open the address. */
export async function openUrl(url: string): Promise<void> {
  if (!(await openAddress(url))) throw new Error("This address can't be opened.");
}

/** To check beforehand whether a map app is installed. */
export const canOpenUrl = canOpenAddress;
