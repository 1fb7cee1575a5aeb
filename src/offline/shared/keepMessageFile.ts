import { makeSafePromise } from "#/data/errors/makeSafe";
import { getPendingMessages, upsertPendingMessage } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { toFileName } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { makeLastingCopy } from "#/platform/files/localFiles";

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
      const uri = await makeLastingCopy(file.uri, `${localId}_${toFileName(file.name)}`);
      // Meanwhile it may have been removed, or its file sent.
      const message = find();
      if (!message?.clientAttachment?.localFile) return;
      const clientAttachment = { ...message.clientAttachment, localFile: { ...file, uri } };
      store.dispatch(
        upsertPendingMessage({ organizationId, parentId, message: { ...message, clientAttachment } }),
      );
    }),
);
