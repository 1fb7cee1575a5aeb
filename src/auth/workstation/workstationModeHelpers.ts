import { logout } from "#/auth/shared/logout";
import { setAuthTokenOrganization } from "#/data/storage/sessionValues";
import { stopWorkstationInactivityTimer } from "#/auth/workstation/workstationInactivity";
import { setWorkstationModeIsActive } from "#/session/workstationMode";

/** From now on the device belongs to everybody: whoever started the mode is signed out. */
export async function startWorkstationModeHelper(workstationToken: string): Promise<void> {
  setWorkstationModeIsActive(true);
  await setAuthTokenOrganization(workstationToken);
  await logout("StartWorkstationMode:enabled", { isAutomatic: true });
}

/** Whoever is signed in stays so, without a time-out. */
export async function stopWorkstationModeHelper(): Promise<void> {
  stopWorkstationInactivityTimer();
  setWorkstationModeIsActive(false);
  await setAuthTokenOrganization(null);
}

/** Whoever has signed in just then is signed out too: nobody would see that their session goes on. */
export async function stopWorkstationModeAndReroot(): Promise<void> {
  await stopWorkstationModeHelper();
  await logout("stopWorkstationModeAndReroot", { isAutomatic: true });
}
