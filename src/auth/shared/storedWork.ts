import { forgetHandledUsers } from "#/auth/session/onceForEachUser";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getAuthUser, setAuthToken, setAuthUser } from "#/data/storage/sessionValues";
import { persistor, restoreSlices, store } from "#/data/store/store";
import { clearOfflineData } from "#/offline/shared/clearOfflineData";
import { unsentWork } from "#/offline/shared/unsentWork";
import { forgetPickedFiles } from "#/platform/files/localFiles";

// The store and the offline folder belong to the stored user; without one they belong to nobody.

const report = (error: unknown) => void logErrorAndGetMessage(error, "storedWork");

/** Empties both, except for what `unsentWork` has set aside for its owner. Never fails. */
export async function clearStoredWork(): Promise<void> {
  forgetHandledUsers();
  // At the same time: a synchronization that ends between the two would leave its result to the next person.
  await Promise.all([persistor.purge().catch(report), clearOfflineData().catch(report)]);
}

export const clearPickedFiles = (): Promise<void> =>
  unsentWork.getKeptFiles().then(forgetPickedFiles).catch(report);

/**
 * Runs before each sign-in, since the last session may not have ended with a sign-out: its token was lost, the app was
 * closed halfway through, or it is still open in another browser tab. Never fails.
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
  // The person's own settings stay, but the cached work orders are gone.
  else if (stored?.offlineSettings)
    store.dispatch(
      restoreSlices({ offlineSettings: { ...stored.offlineSettings, isOffline: false, lastSync: null } }),
    );
}
