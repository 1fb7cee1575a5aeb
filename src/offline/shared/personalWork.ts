import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { endSession } from "#/data/session";
import { updateContextCache } from "#/data/store/contextCache";
import { updateOfflineSettings } from "#/data/store/offlineSettings";
import { persistor, store } from "#/data/store/store";
import { clearCache } from "#/offline/caching/refreshCache";
import { takeOverKeptFolders } from "#/offline/files/earlierFolders";
import { clearPath, listIds } from "#/offline/files/fileOperations";
import { getBasePath, getPersonPath } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { leavePickedFiles } from "#/platform/files/localFiles";

const report = (error: unknown) => void logErrorAndGetMessage(error, "personalWork");

/**
 * What people do on this device lies under their own id from the start: the store's state and a folder of files. So
 * nothing has to be moved when they sign out, and nobody else finds it. None of these functions fails.
 */
export const personalWork = {
  /** Once the person's token is stored: messages that wait are sent at once. */
  async open(userId: number): Promise<void> {
    await withPendingFiles(async () => {
      await persistor.open(userId);
      await takeOverKeptFolders(userId);
    }).catch(report);
    // Rights and settings of the organization may be others by now.
    store.dispatch(updateContextCache({ flags: undefined, permissions: undefined }));
    // Whoever has just signed in has a connection, and hardly anything in the cache.
    store.dispatch(updateOfflineSettings({ isOffline: false, lastSync: undefined }));
  },

  /** Before the token goes: what is still under way would fail without it. */
  async close({ isKept }: { isKept: boolean }): Promise<void> {
    await withPendingFiles(async () => {
      const userId = persistor.getPersonId();
      // Only now: changes that were still being written belong to this session.
      endSession();
      if (isKept) {
        // The service has the copies, and a full device needs the room.
        for (const organizationId of await listIds(getBasePath())) await clearCache(organizationId);
      } else {
        await clearPath(getPersonPath());
        await persistor.forget();
      }
      await persistor.open(null);
      if (userId !== null) await leavePickedFiles(userId, isKept);
    }).catch(report);
  },
};
