import { makeSafePromise } from "#/data/errors/makeSafe";
import { getPendingMessages, upsertPendingMessage } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { ensureFolder } from "#/offline/files/fileOperations";
import { getMessageFilesPath, toFileName } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { copyLocalFile } from "#/platform/files/localFiles";

/** Gives a message a lasting copy of its file: it may wait for days, but the system deletes picked files. */
export const keepMessageFile = makeSafePromise(
  "Offline:keepMessageFile",
  (organizationId: number, parentId: string, localId: string) =>
    withPendingFiles(async () => {
      const find = () =>
        getPendingMessages(store.getState(), organizationId, parentId)?.find(
          (message) => message.localId === localId,
        );
      const file = find()?.clientAttachment?.localFile;
      if (!file) return;
      const uri = `${getMessageFilesPath()}/${localId}_${toFileName(file.name)}`;
      await ensureFolder(getMessageFilesPath());
      await copyLocalFile(file.uri, uri);
      // Meanwhile it may have been removed, or its file sent.
      const message = find();
      if (!message?.clientAttachment?.localFile) return;
      const clientAttachment = { ...message.clientAttachment, localFile: { ...file, uri } };
      store.dispatch(
        upsertPendingMessage({ organizationId, parentId, message: { ...message, clientAttachment } }),
      );
    }),
);
