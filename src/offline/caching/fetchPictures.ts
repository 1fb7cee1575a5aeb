import { isRefusalStatus } from "#/data/errors/Refusal";
import { watchCaching } from "#/offline/caching/watchCaching";
import {
  CACHED_FILES,
  getCachedWorkOrderMetadata,
  type Picture,
  withCachedFiles,
} from "#/offline/files/cachedFiles";
import { getFolderSize, writeFile } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { offlineFolder } from "#/platform/files/offlineFolder";
import { withLock } from "#/platform/storage/withLock";

/** Dozens at once would take all threads that files are written on, and the app would stand still. */
const PICTURES_AT_ONCE = 5;

/**
 * Fetches the pictures that a copy still lacks, until `isWanted` says no. Resolves to whether any has come, or is
 * gone at the service, too. Never fails: what hasn't come waits for the next update of the cache.
 */
export const fetchPictures = (organizationId: number, workOrderId: number, isWanted: () => boolean) =>
  withLock(`offline:pictures:${workOrderId % PICTURES_AT_ONCE}`, async () => {
    if (!isWanted()) return false;
    const isSameCache = watchCaching(organizationId, { alsoOffline: true });
    const readMetadata = () => getCachedWorkOrderMetadata(organizationId, workOrderId);
    const settled = await download((await readMetadata())?.missingPictures ?? [], isWanted);
    if (settled.size === 0) return false;
    await withCachedFiles(async () => {
      const folder = getCachedWorkOrderPath(organizationId, workOrderId);
      const size = await getFolderSize(folder);
      // The copy may have been renewed meanwhile.
      const metadata = await readMetadata();
      const missingPictures = metadata?.missingPictures?.filter(({ url }) => !settled.has(url));
      if (metadata && isSameCache())
        await writeFile(`${folder}/${CACHED_FILES.metadata}`, { ...metadata, size, missingPictures });
    });
    return true;
  });

/** Resolves the addresses of those that are there by now, or that the service no longer has. */
async function download(pictures: readonly Picture[], isWanted: () => boolean): Promise<Set<string>> {
  const settled = new Set<string>();
  for (const { path, url } of pictures) {
    if (!isWanted()) break;
    try {
      await offlineFolder.download(url, path);
      settled.add(url);
    } catch (error) {
      const status = Number(/status: ([45]\d\d)/.exec(String(error))?.[1]);
      // The service is out of reach, and the others would wait in vain, too.
      if (!status) break;
      if (isRefusalStatus(status)) settled.add(url);
    }
  }
  return settled;
}
