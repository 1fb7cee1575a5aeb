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
    let hasSettled = false;
    for (const picture of (await readMetadata())?.missingPictures ?? []) {
      if (!isWanted()) break;
      const status = await download(picture);
      // The service is out of reach, and the others would wait in vain, too.
      if (!status) break;
      if (status !== ARRIVED && !isRefusalStatus(status)) continue;
      hasSettled = true;
      // At once: the app may end before the next one has come.
      await withCachedFiles(async () => {
        const folder = getCachedWorkOrderPath(organizationId, workOrderId);
        const size = await getFolderSize(folder);
        // The copy may have been renewed meanwhile.
        const metadata = await readMetadata();
        const missingPictures = metadata?.missingPictures?.filter(({ url }) => url !== picture.url);
        if (metadata && isSameCache())
          await writeFile(`${folder}/${CACHED_FILES.metadata}`, { ...metadata, size, missingPictures });
      });
    }
    return hasSettled;
  });

const ARRIVED = 200;

/** Resolves to the status of the service's answer, or to 0 without one. */
const download = ({ url, path }: Picture): Promise<number> =>
  offlineFolder.download(url, path).then(
    () => ARRIVED,
    (error) => Number(/status: ([45]\d\d)/.exec(String(error))?.[1] ?? 0),
  );
