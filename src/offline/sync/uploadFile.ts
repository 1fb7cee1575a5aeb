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
    const { response } = await getUploader()(file, (progress) => {
      // A burst of reports is one change of the store.
      clearTimeout(timer);
      timer = setTimeout(() => show({ status: "UPLOADING", progress }), 0);
    });
    await deliver(await response);
    show(null);
  } catch (error) {
    show({ status: "ERRORED" });
    throw error;
  }
}
