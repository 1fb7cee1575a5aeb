/*
 * Keeps a whole folder tree in one flat map from full paths to texts, so that tests can run the
 * file code without a device and look into `files` directly. Folders are entries of their own, and
 * operations on a folder find its content by comparing paths.
 */
import type { OfflineFolder } from "#/platform/files/offlineFolder";

/** By path; a folder holds null. */
export const files = new Map<string, string | null>();

const parentOf = (path: string) => path.slice(0, path.lastIndexOf("/"));
/**
 * The slash keeps `wo_pending/1` from also matching `wo_pending/10`. The result is a copy, so
 * callers may change the map while they loop over it.
 */
const within = (path: string) => [...files].filter(([key]) => key === path || key.startsWith(`${path}/`));

async function write(path: string, text: string): Promise<void> {
  if (!files.has(parentOf(path))) throw new Error(`There is no folder for ${path}.`);
  files.set(path, text);
}

/** A device's files in memory. A downloaded one holds the address that it came from. */
export const offlineFolder: OfflineFolder = {
  documentsPath: "file:///documents",
  readText: async (path) => files.get(path) ?? null,
  writeText: write,
  download: (url, path) => write(path, url),
  async makeFolder(path) {
    // Adds the missing parents too, up to but without `documentsPath`; the loop ends only there,
    // so the path must lie below it.
    for (let folder = path; folder !== offlineFolder.documentsPath; folder = parentOf(folder))
      files.set(folder, null);
  },
  // Gives direct children only, and an empty list for a folder that doesn't exist.
  list: async (folder) =>
    [...files]
      .filter(([path]) => parentOf(path) === folder)
      .map(([path, text]) => ({
        name: path.slice(folder.length + 1),
        path,
        size: text?.length ?? 0,
        isDirectory: text === null,
      })),
  async moveFolder(from, to) {
    for (const [path, text] of within(from)) {
      files.delete(path);
      files.set(to + path.slice(from.length), text);
    }
  },
  async remove(path) {
    for (const [key] of within(path)) files.delete(key);
  },
  getSpace: async () => ({ free: 0, total: 0 }),
};
