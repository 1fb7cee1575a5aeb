import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { LocalFile } from "#/data/upload/LocalFile";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { UploadResult } from "#/data/upload/UploadResult";
import { moveFileToWorkOrderFolder } from "#/offline/files/moveFileToWorkOrderFolder";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";

/**
 * In offline mode gives a function that keeps a picked file with the work order, and describes it as if it were
 * uploaded. It resolves to null if that fails.
 */
export function usePrepareFileAsUploadResult(organizationId: number, workOrderId: number) {
  const { isOffline } = useOfflineSettingsState().settings;
  return isOffline ? (file: LocalFile) => prepare(organizationId, workOrderId, file) : undefined;
}

async function prepare(
  organizationId: number,
  workOrderId: number,
  file: LocalFile,
): Promise<UploadResult | null> {
  const { name, type, width, height } = file;
  try {
    const { id, path } = await moveFileToWorkOrderFolder(organizationId, workOrderId, file);
    return {
      fileId: id,
      originalUrl: path,
      resizableUrl: isImageMime(type) ? path : "",
      fileName: name,
      mimeType: type ?? null,
      width,
      height,
    };
  } catch (error) {
    logErrorAndGetMessage(error, "Offline:moveFileToWorkOrderFolder");
    return null;
  }
}
