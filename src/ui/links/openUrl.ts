import { getAppState, isActive } from "#/platform/device/appState";
import { canOpenAddress } from "#/platform/links/canOpenAddress";
import { openAddress } from "#/platform/links/openAddress";
import { isWorkstationModeActive } from "#/session/workstationMode";

/** Rejects if nothing can open the address. */
export async function openUrl(url: string): Promise<void> {
  // An address that is opened from the background waits for the person. At a shared device, the next one may come.
  if (isWorkstationModeActive() && !isActive(getAppState())) return;
  if (!(await openAddress(url))) throw new Error("This address can't be opened.");
}

/** To check beforehand whether a map app is installed. */
export const canOpenUrl = canOpenAddress;
