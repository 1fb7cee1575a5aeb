import {
  CACHED_FILES,
  type CachedComments,
  type CachedWorkOrder,
  type CachedWorkOrderMetadata,
  describeSurroundings,
} from "#/offline/files/cachedFiles";
import { clearPath, ensureFolder, readDirectory, writeFile } from "#/offline/files/fileOperations";
import { type Download, localizePictures } from "#/offline/files/localizePictures";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import { offlineFolder } from "#/platform/files/offlineFolder";

/**
 * Writes a work order, its comments and its pictures into its folder. The metadata comes last: if anything fails before
 * it, the old metadata stays, and the next update of the cache fetches the work order again. Once `isWanted` says no,
 * nothing more is written.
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
  const hasPictures = isWanted() && (await updatePictures(folder, downloads, isWanted));

  const files = (await readDirectory(folder)) ?? [];
  await write(CACHED_FILES.metadata, {
    id,
    title,
    cachedAt: new Date().toISOString(),
    // Empty if a picture or the comments are missing, so that the next update fetches them.
    updatedAt: hasPictures ? updatedAt : "",
    lastMessageSentAt: (comments && lastMessageSentAt) ?? "",
    surroundings: describeSurroundings(fetched.workOrder),
    size: files.reduce((sum, { size }) => sum + size, 0),
  } satisfies CachedWorkOrderMetadata);
}

/** Resolves whether all are there, except those that the service no longer has. */
async function updatePictures(
  folder: string,
  downloads: ReadonlyMap<string, Download>,
  isWanted: () => boolean,
): Promise<boolean> {
  const files = (await readDirectory(folder)) ?? [];
  const old = files.filter(({ name, path }) => !name.endsWith(".json") && !downloads.has(path));
  await Promise.all(old.map(({ path }) => clearPath(path)));

  const present = new Set(files.filter(({ size }) => size > 0).map(({ path }) => path));
  // One after another: dozens at once would take all threads that files are written on, and the app would stand still.
  let hasAll = true;
  for (const [path, { url, isForced }] of downloads) {
    if (!isWanted()) return false;
    if (!url || (!isForced && present.has(path))) continue;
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
