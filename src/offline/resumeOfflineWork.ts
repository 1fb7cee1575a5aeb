import { watchSession } from "#/data/session";
import { isOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { unsentWork } from "#/offline/shared/unsentWork";
import { sendOfflineWork } from "#/offline/shared/sendOfflineWork";

/**
 * Sends what failed before, or was interrupted by a sign-out or the end of the app. A work order of which something was
 * refused stays open to the person, who can put it right. Never fails.
 */
export async function resumeOfflineWork(): Promise<void> {
  const isSignedIn = watchSession();
  await unsentWork.forgetSentFiles();
  if (!isSignedIn() || isOffline(store.getState())) return;
  const { syncData } = store.getState().offlineSyncing;
  await sendOfflineWork((inId, id) => syncData[inId]?.[id]?.step === "HAS_CONFLICT");
}
