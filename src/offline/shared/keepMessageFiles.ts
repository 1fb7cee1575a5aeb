import { makeSafePromise } from "#/data/errors/makeSafe";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { ensureFolder } from "#/offline/files/fileOperations";
import { getMessageFilesPath, toFileName } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { copyLocalFile } from "#/platform/files/localFiles";

const keep = makeSafePromise("Offline:keepMessageFile", async (attachment: ClientAttachment) => {
  const { localId, localFile } = attachment;
  if (!localFile) return attachment;
  const uri = `${getMessageFilesPath()}/${toFileName(localId)}_${toFileName(localFile.name)}`;
  await ensureFolder(getMessageFilesPath());
  await copyLocalFile(localFile.uri, uri);
  return { ...attachment, localFile: { ...localFile, uri } };
});

/**
 * Gives picked files a lasting copy each: the system deletes them, but a message or its draft may wait for days.
 * `onKept` must put them into the store at once, where `unsentWork.forgetSentFiles` finds that they are needed.
 */
export const keepMessageFiles = (
  picked: readonly ClientAttachment[],
  onKept: (attachments: ClientAttachment[]) => void,
): Promise<void> =>
  withPendingFiles(async () =>
    onKept(await Promise.all(picked.map(async (attachment) => (await keep(attachment)) ?? attachment))),
  );
