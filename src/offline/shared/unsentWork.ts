import { makeSafePromise } from "#/data/errors/makeSafe";
import { hasUnsavedDraft } from "#/data/store/createFormSlice";
import { hasContent } from "#/data/store/messageInput";
import type { PendingMessage } from "#/data/store/pendingMessages";
import { persistor, store } from "#/data/store/store";
import { clearPath, listIds, readDirectory } from "#/offline/files/fileOperations";
import { getBasePath, getMessageFilesPath } from "#/offline/files/paths";
import { getPendingWorkOrder, getPendingWorkOrderIds } from "#/offline/files/pendingFiles";
import { withPendingFiles } from "#/offline/pending/pendingRecords";

const getMessages = (): PendingMessage[] =>
  Object.values(store.getState().pendingMessagesV2)
    .flatMap((threads) => Object.values(threads))
    .flat();

async function hasRecords(): Promise<boolean> {
  for (const organizationId of await listIds(getBasePath()))
    for (const id of await getPendingWorkOrderIds(organizationId))
      if ((await getPendingWorkOrder(organizationId, id)) !== null) return true;
  // The store also holds those that the device had no room for.
  return Object.values(store.getState().offlineData.pendingData).some((all) => Object.keys(all).length > 0);
}

/**
 * What the person has done, in any organization, and the service doesn't know yet: changes, answers, messages,
 * stopwatches, and what they have begun to write.
 */
export const unsentWork = {
  async exists(): Promise<boolean> {
    await persistor.restored;
    if (persistor.isUnread()) return true;
    const state = store.getState();
    const hasStopwatch = Object.keys(state.stopwatch).length > 0;
    const hasMessage = getMessages().length > 0 || Object.values(state.messageInput).some(hasContent);
    return hasStopwatch || hasMessage || hasUnsavedDraft(state) || withPendingFiles(hasRecords);
  },

  /** Deletes the copies of picked files that no message, draft or answer needs any more. Never fails. */
  forgetSentFiles: makeSafePromise("Offline:forgetSentFiles", () =>
    withPendingFiles(async () => {
      if (persistor.isUnread()) return;
      const { pendingMessagesV2, messageInput, otherForm } = store.getState();
      const needed = JSON.stringify([pendingMessagesV2, messageInput, otherForm]);
      for (const { path } of (await readDirectory(getMessageFilesPath())) ?? [])
        if (!needed.includes(path)) await clearPath(path);
    }),
  ),
};
