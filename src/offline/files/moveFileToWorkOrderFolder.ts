import type { LocalFile } from "#/data/upload/LocalFile";
import { ensureFolder } from "#/offline/files/fileOperations";
import { getPendingWorkOrderPath, toFileName } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { moveLocalFile } from "#/platform/files/localFiles";
import { getUuid } from "#/platform/runtime/getUuid";

/** Keeps a picked file with the work order's record: the system empties the place where pickers leave it. */
export async function moveFileToWorkOrderFolder(
  organizationId: number,
  workOrderId: number,
  { uri, name }: Pick<LocalFile, "uri" | "name">,
): Promise<{ path: string; id: string }> {
  const folder = getPendingWorkOrderPath(organizationId, workOrderId);
  const id = getUuid();
  const path = `${folder}/${id}_${toFileName(name)}`;
  // Meanwhile a synchronization may end, and delete the folder if it is empty.
  await withPendingFiles(async () => {
    await ensureFolder(folder);
    await moveLocalFile(uri, path);
  });
  return { path, id };
}
