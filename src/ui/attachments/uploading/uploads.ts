import { onSessionEnd } from "#/data/session";
import type { LocalFile } from "#/data/upload/LocalFile";
import { getUploader } from "#/data/upload/uploader";
import type { UploadResult } from "#/data/upload/UploadResult";
import { makeListeners } from "#/platform/runtime/makeListeners";

/** Receives the stored file, or null and the reason when the upload failed. */
type Report = (result: UploadResult | null, error?: unknown) => void;

interface Upload {
  progress: number;
  /** Known once the transfer has begun. */
  abort?: () => void;
  report: Report;
}

/**
 * The running uploads, by the local id of their record. They continue when their tile leaves the screen. If a record
 * says "UPLOADING" but has no upload here, the app was restarted meanwhile.
 */
const uploads = new Map<string, Upload>();
const listeners = makeListeners();

export const subscribeToUploads = listeners.add;

/** Asks the tiles on the screen to try their failed uploads again. */
export const retryRequests = makeListeners();

export const getUploadProgress = (localId: string): number | undefined => uploads.get(localId)?.progress;

function change(localId: string, upload: Upload | undefined): void {
  if (upload) uploads.set(localId, upload);
  else uploads.delete(localId);
  listeners.call();
}

/** From now on `report` hears of the end, and no longer that of an earlier tile. Returns whether there is an upload. */
export function followUpload(localId: string, report: Report): boolean {
  const upload = uploads.get(localId);
  if (upload) upload.report = report;
  return upload !== undefined;
}

/** If the upload is stopped, `report` is never called, even if a new upload of the same record has begun. */
export async function startUpload(localId: string, file: LocalFile, report: Report): Promise<void> {
  const upload: Upload = { progress: 0, report };
  change(localId, upload);
  const isStopped = () => uploads.get(localId) !== upload;
  // The next person's sign-out would wait for it. What is kept for this one is uploaded once they are back.
  const stopListening = onSessionEnd(() => isStopped() || stopUpload(localId));
  const end: Report = (...outcome) => {
    if (isStopped()) return;
    change(localId, undefined);
    upload.report(...outcome);
  };
  try {
    const { cancelRequest, response } = await getUploader()(file, (progress) => {
      upload.progress = progress;
      if (!isStopped()) listeners.call();
    });
    upload.abort = cancelRequest;
    if (isStopped()) cancelRequest();
    end(await response);
  } catch (error) {
    // The uploader has logged the failure, and the record shows it to the person.
    end(null, error);
  } finally {
    stopListening();
  }
}

/** Resolves when none of these records is being uploaded any longer, or else none of those that are now. */
export const waitForUploads = (localIds: readonly string[] = [...uploads.keys()]): Promise<void> =>
  new Promise((resolve) => {
    const check = () => {
      if (localIds.some((id) => uploads.has(id))) return;
      remove();
      resolve();
    };
    const remove = listeners.add(check);
    check();
  });

export function stopUpload(localId: string): void {
  uploads.get(localId)?.abort?.();
  change(localId, undefined);
}
