import {
  CACHED_FILES,
  type CachedComments,
  type CachedWorkOrder,
  type CachedWorkOrderMetadata,
  describeSurroundings,
  getCachedWorkOrderMetadata,
  withCachedFiles,
} from "#/offline/files/cachedFiles";
import { clearPath, ensureFolder, readDirectory, writeFile } from "#/offline/files/fileOperations";
import { type Download, localizePictures } from "#/offline/files/localizePictures";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import { offlineFolder } from "#/platform/files/offlineFolder";
import { withLock } from "#/platform/storage/withLock";

/** Dozens at once would take all threads that files are written on, and the app would stand still. */
const PICTURES_AT_ONCE = 5;

/** Those of one work order come one after another. */
const withPictures = (workOrderId: number, work: () => Promise<void>) =>
  withLock(`offline:pictures:${workOrderId % PICTURES_AT_ONCE}`, work);

/** Until all that are wanted by now have come, or failed. */
export const waitForPictures = () =>
  Promise.all(Array.from({ length: PICTURES_AT_ONCE }, (_, index) => withPictures(index, async () => {})));

/**
 * Writes a work order and its comments into its folder. Its pictures follow: others' steps mustn't wait for them, since
 * the person may be about to leave the network. The metadata comes last: if anything fails before it, the old metadata
 * stays, and the next update of the cache fetches the work order again. Once `isWanted` says no, nothing more is written.
 */
export async function cacheWorkOrder(
  organizationId: number,
  fetched: { workOrder: CachedWorkOrder; comments?: CachedComments | null },
  isWanted: () => boolean,
): Promise<void> {
  const { id, title, updatedAt, lastMessageSentAt } = fetched.workOrder;
  const folder = getCachedWorkOrderPath(organizationId, id);
  const { workOrder, comments, downloads } = localizePictures(folder, fetched.workOrder, fetched.comments);
  async function write(name: string, content: object) {
    if (isWanted() && !(await writeFile(`${folder}/${name}`, content)) && isWanted())
      throw new Error(`Could not store ${name} of a work order.`);
  }

  if (!isWanted()) return;
  await ensureFolder(folder);
  await write(CACHED_FILES.details, workOrder);
  await (comments ? write(CACHED_FILES.comments, comments) : clearPath(`${folder}/${CACHED_FILES.comments}`));
  const missing = await findMissing(folder, downloads);
  const metadata: CachedWorkOrderMetadata = {
    id,
    title,
    cachedAt: new Date().toISOString(),
    // Empty while a picture or the comments are missing, so that the next update fetches them.
    updatedAt: missing.length > 0 ? "" : updatedAt,
    lastMessageSentAt: (comments && lastMessageSentAt) ?? "",
    surroundings: describeSurroundings(fetched.workOrder),
    size: await getSize(folder),
  };
  await write(CACHED_FILES.metadata, metadata);
  if (missing.length === 0) return;

  const isLatest = async () =>
    isWanted() && (await getCachedWorkOrderMetadata(organizationId, id))?.cachedAt === metadata.cachedAt;
  void withPictures(id, async () => {
    if (!(await isLatest())) return;
    const hasAll = await download(missing, isWanted);
    await withCachedFiles(async () => {
      const whole = { ...metadata, updatedAt: hasAll ? updatedAt : "", size: await getSize(folder) };
      if (await isLatest()) await writeFile(`${folder}/${CACHED_FILES.metadata}`, whole);
    });
  });
}

const getSize = async (folder: string): Promise<number> =>
  ((await readDirectory(folder)) ?? []).reduce((sum, { size }) => sum + size, 0);

/** Gives the pictures that must be fetched, and deletes those that the work order no longer shows. */
async function findMissing(folder: string, downloads: ReadonlyMap<string, Download>) {
  const files = (await readDirectory(folder)) ?? [];
  const old = files.filter(({ name, path }) => !name.endsWith(".json") && !downloads.has(path));
  await Promise.all(old.map(({ path }) => clearPath(path)));
  const present = new Set(files.filter(({ size }) => size > 0).map(({ path }) => path));
  return [...downloads].flatMap(([path, { url, isForced }]) =>
    url && (isForced || !present.has(path)) ? { path, url } : [],
  );
}

/** Resolves whether all are there, except those that the service no longer has. */
async function download(
  pictures: readonly { path: string; url: string }[],
  isWanted: () => boolean,
): Promise<boolean> {
  let hasAll = true;
  for (const { path, url } of pictures) {
    if (!isWanted()) return false;
    try {
      await withTimeLimit(offlineFolder.download(url, path));
    } catch (error) {
      // A work order without one of its pictures is better than none.
      const status = Number(/status: ([45]\d\d)/.exec(String(error))?.[1]);
      // The service is out of reach, and the others would wait in vain, too.
      if (!status) return false;
      if (status >= 500) hasAll = false;
    }
  }
  return hasAll;
}
