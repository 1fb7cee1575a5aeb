import { logout } from "#/auth/shared/session/logout";
import { stopWorkstationInactivityTimer } from "#/auth/workstation/workstationInactivity";
import { setAuthTokenOrganization } from "#/data/storage/sessionValues";
import { setWorkstationModeIsActive } from "#/session/workstationMode";

/** Turns the device into a workstation, and signs out the person who did so. */
export async function startWorkstationModeHelper(workstationToken: string): Promise<void> {
  setWorkstationModeIsActive(true);
  await setAuthTokenOrganization(workstationToken);
  await logout("StartWorkstationMode:enabled", { isAutomatic: true });
}

/** The signed-in person stays signed in, without a time-out. */
export async function stopWorkstationModeHelper(): Promise<void> {
  stopWorkstationInactivityTimer();
  setWorkstationModeIsActive(false);
  await setAuthTokenOrganization(null);
}

/** Also ends the session of somebody who has just signed in: at the sign-in they wouldn't know that it goes on. */
export async function stopWorkstationModeAndReroot(): Promise<void> {
  await stopWorkstationModeHelper();
  await logout("stopWorkstationModeAndReroot", { isAutomatic: true });
}
