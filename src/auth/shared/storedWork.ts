import { forgetHandledUsers } from "#/auth/session/onceForEachUser";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getAuthUser, setAuthToken, setAuthUser } from "#/data/storage/sessionValues";
import { persistor, restoreSlices, store } from "#/data/store/store";
import { clearOfflineData } from "#/offline/shared/clearOfflineData";
import { unsentWork } from "#/offline/shared/unsentWork";
import { forgetPickedFiles } from "#/platform/files/localFiles";

// The store and the offline folder belong to the person of the stored user record, and without one to nobody.

const report = (error: unknown) => void logErrorAndGetMessage(error, "storedWork");

/** Empties both, but for what was kept for its owner. Never fails. */
export async function clearStoredWork(): Promise<void> {
  forgetHandledUsers();
  // In the same breath: a synchronization that ends now would leave its outcome to the next person.
  await Promise.all([persistor.purge().catch(report), clearOfflineData().catch(report)]);
}

export const clearPickedFiles = (): Promise<void> =>
  unsentWork.getKeptFiles().then(forgetPickedFiles).catch(report);

/**
 * Before a session begins. The last one may not have ended with a sign-out: its token was lost, the app was ended
 * halfway, or it goes on in another tab of the browser. Never fails.
 */
export async function clearForNextPerson(userId: number): Promise<void> {
  const owner = (await getAuthUser())?.user;
  await persistor.restored;
  if (!owner) return clearStoredWork();

  const stored = (await persistor.read().catch(report)) ?? undefined;
  await unsentWork.keepFor(owner.id, stored).catch(report);
  await setAuthToken(null);
  await setAuthUser(null);
  await clearStoredWork();
  if (owner.id !== userId) await clearPickedFiles();
  // The cached work orders are gone.
  else if (stored?.offlineSettings)
    store.dispatch(
      restoreSlices({ offlineSettings: { ...stored.offlineSettings, isOffline: false, lastSync: null } }),
    );
}
