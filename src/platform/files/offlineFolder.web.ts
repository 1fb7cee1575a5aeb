import type { FolderEntry, OfflineFolder } from "./offlineFolder.ts";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import { withLock } from "#/platform/storage/withLock";

export type { FolderEntry, OfflineFolder };

/** The browser's private file system holds it, under addresses like those on a phone. */
const ROOT = "file://";

const getNames = (path: string) => path.slice(ROOT.length).split("/").filter(Boolean);

async function openFolder(names: string[], create = false): Promise<FileSystemDirectoryHandle> {
  // A page that came over plain HTTP has none.
  let folder = await navigator.storage?.getDirectory?.();
  if (!folder) throw new DOMException("This browser keeps no files.", "NotFoundError");
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

async function locate(path: string) {
  const names = getNames(path);
  return { name: names.pop() ?? "", folder: await openFolder(names) };
}

function nullIfMissing(error: unknown): null {
  if (error instanceof DOMException && error.name === "NotFoundError") return null;
  throw error;
}

export async function readOfflineFile(path: string): Promise<File> {
  const { folder, name } = await locate(path);
  return (await folder.getFileHandle(name)).getFile();
}

/** The browser puts the new content in place when the stream is closed. */
async function write(path: string, content: string | Blob): Promise<void> {
  const { folder, name } = await locate(path);
  const stream = await (await folder.getFileHandle(name, { create: true })).createWritable();
  await stream.write(content);
  await stream.close();
}

async function remove(path: string): Promise<void> {
  const { folder, name } = await locate(path);
  await folder.removeEntry(name, { recursive: true });
}

async function list(path: string): Promise<FolderEntry[]> {
  const folder = await openFolder(getNames(path)).catch(nullIfMissing);
  const entries: FolderEntry[] = [];
  for await (const handle of folder?.values() ?? []) {
    const file = handle instanceof FileSystemFileHandle ? await handle.getFile().catch(nullIfMissing) : null;
    const { name, kind } = handle;
    entries.push({ name, path: `${path}/${name}`, size: file?.size ?? 0, isDirectory: kind === "directory" });
  }
  return entries;
}

/** Browsers move no folders. */
async function copyFolder(from: string, to: string): Promise<void> {
  await openFolder(getNames(to), true);
  for (const { name, path, isDirectory } of await list(from)) {
    if (isDirectory) await copyFolder(path, `${to}/${name}`);
    else await write(`${to}/${name}`, await readOfflineFile(path));
  }
}

/** A folder can't be deleted while a file in it is being written. */
const inTurn = async (change: () => Promise<unknown>) => void (await withLock("offlineFolder", change));

export const writeOfflineFile = (path: string, content: string | Blob) => inTurn(() => write(path, content));

export const offlineFolder: OfflineFolder = {
  documentsPath: ROOT,
  readText: async (path) => (await readOfflineFile(path).catch(nullIfMissing))?.text() ?? null,
  writeText: writeOfflineFile,
  async download(url, path) {
    const response = await withTimeLimit(fetch(url, { priority: "low" }));
    if (!response.ok) throw new Error(`response has status: ${response.status}`);
    // A photo may take minutes. One that never ends would hold up the others.
    const content = await withTimeLimit(response.blob(), 5 * 60_000);
    await writeOfflineFile(path, content);
  },
  makeFolder: (path) => inTurn(() => openFolder(getNames(path), true)),
  list,
  moveFolder: (from, to) => inTurn(() => copyFolder(from, to).then(() => remove(from))),
  remove: (path) => inTurn(() => remove(path).catch(nullIfMissing)),
  async getSpace() {
    const { quota = 0, usage = 0 } = await navigator.storage.estimate();
    return { free: quota - usage, total: quota };
  },
};
