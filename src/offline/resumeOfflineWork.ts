import { watchOrganization } from "#/data/session";
import { store } from "#/data/store/store";
import { unsentWork } from "#/offline/shared/unsentWork";
import { sendOfflineWork } from "#/offline/shared/sendOfflineWork";

/**
 * Sends what failed before, or was interrupted by a sign-out or the end of the app. A work order of which something was
 * refused stays open to the person, who can put it right. Never fails.
 */
export async function resumeOfflineWork(organizationId: number, isOffline: () => boolean): Promise<void> {
  const isSameOrganization = watchOrganization(organizationId);
  await unsentWork.forgetSentFiles();
  if (!isSameOrganization() || isOffline()) return;
  const { syncData } = store.getState().offlineSyncing;
  await sendOfflineWork((inId, id) => syncData[inId]?.[id]?.step === "HAS_CONFLICT");
}
