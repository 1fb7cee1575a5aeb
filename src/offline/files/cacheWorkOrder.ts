import {
  CACHED_FILES,
  type CachedComments,
  type CachedWorkOrder,
  type CachedWorkOrderMetadata,
  describeSurroundings,
  getCachedWorkOrderMetadata,
  type Picture,
} from "#/offline/files/cachedFiles";
import {
  clearPath,
  ensureFolder,
  getFolderSize,
  readDirectory,
  writeFile,
} from "#/offline/files/fileOperations";
import { type Download, localizePictures } from "#/offline/files/localizePictures";
import { getCachedWorkOrderPath } from "#/offline/files/paths";

/**
 * Writes a work order and its comments into its folder; `fetchPictures` brings its pictures. The metadata comes last: if
 * anything fails before it, the old metadata stays, and the next update of the cache fetches the work order again. Once
 * `isWanted` says no, nothing more is written.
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
  const earlier = (await getCachedWorkOrderMetadata(organizationId, id))?.missingPictures ?? [];
  const missingPictures = await findMissing(folder, downloads, earlier);
  await write(CACHED_FILES.metadata, {
    id,
    title,
    cachedAt: new Date().toISOString(),
    updatedAt,
    // Empty if the comments are missing, so that the next update fetches them.
    lastMessageSentAt: (comments && lastMessageSentAt) ?? "",
    surroundings: describeSurroundings(fetched.workOrder),
    size: await getFolderSize(folder),
    missingPictures,
  } satisfies CachedWorkOrderMetadata);
}

/** Gives the pictures that must be fetched, and deletes those that the work order no longer shows. */
async function findMissing(
  folder: string,
  downloads: ReadonlyMap<string, Download>,
  earlier: readonly Picture[],
): Promise<Picture[]> {
  const files = (await readDirectory(folder)) ?? [];
  // On a phone, a picture is a draft until it is whole.
  const isShown = (path: string) => downloads.has(path.replace(/\.draft$/, ""));
  const old = files.filter(({ name, path }) => !name.endsWith(".json") && !isShown(path));
  await Promise.all(old.map(({ path }) => clearPath(path)));
  const present = new Set(files.filter(({ size }) => size > 0).map(({ path }) => path));
  return [...downloads].flatMap(([path, { url: given, isForced }]) => {
    // Comments that were on the device already name only its own files.
    const url = given ?? earlier.find((picture) => picture.path === path)?.url;
    return url && (isForced || !present.has(path)) ? { path, url } : [];
  });
}
