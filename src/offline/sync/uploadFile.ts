import { onSessionEnd } from "#/data/session";
import { updateSyncingAttachment, type UploadState } from "#/data/store/offlineSyncing";
import type { LocalFile } from "#/data/upload/LocalFile";
import { getUploader } from "#/data/upload/uploader";
import type { UploadResult } from "#/data/upload/UploadResult";
import type { SyncJob } from "#/offline/sync/SyncJob";

/** Uploads the file and hands it to `deliver`; the store shows how both go. */
export async function uploadFile(
  job: SyncJob,
  attachmentId: string,
  file: LocalFile,
  deliver: (result: UploadResult) => Promise<void>,
): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function show(attachment: UploadState | null) {
    clearTimeout(timer);
    job.dispatch(updateSyncingAttachment({ ...job.ids, attachmentId, attachment }));
  }
  try {
    const result = await uploadUntilSignOut(file, (progress) => {
      // Several reports in a row change the store only once.
      clearTimeout(timer);
      timer = setTimeout(() => show({ status: "UPLOADING", progress }), 0);
    });
    await deliver(result);
    show(null);
  } catch (error) {
    show({ status: "ERRORED" });
    throw error;
  }
}

/** Gives the upload up when the person signs out: the work order's next attempt and its comments wait behind it. */
function uploadUntilSignOut(file: LocalFile, onProgress: (progress: number) => void): Promise<UploadResult> {
  return new Promise((resolve, reject) => {
    const stopListening = onSessionEnd(() => {
      upload.then(({ cancelRequest }) => cancelRequest(), reject);
      reject(new Error("Network request failed: the upload was given up"));
    });
    const upload = getUploader()(file, onProgress);
    upload
      .then(({ response }) => response)
      .then(resolve, reject)
      .finally(stopListening);
  });
}
