import { Directory, File, Paths } from "expo-file-system";
import { download } from "#/platform/files/download";

export interface FolderEntry {
  name: string;
  path: string;
  /** In bytes; 0 for a folder. */
  size: number;
  isDirectory: boolean;
}

/**
 * The device's files, by addresses that begin with `documentsPath`. A file is there whole or not at all. Only
 * `makeFolder` makes folders: a late write into a deleted folder fails instead of bringing it back.
 */
export interface OfflineFolder {
  /** Without a slash at its end. */
  documentsPath: string;
  /** Null where there is no such file. */
  readText(path: string): Promise<string | null>;
  writeText(path: string, text: string): Promise<void>;
  /**
   * Where the service answers otherwise, it rejects with "status: 404" or the like. It ends by itself on a dead line: with a
   * time limit, a second one would write into the first one's file.
   */
  download(url: string, path: string): Promise<void>;
  /** With the folders above it. */
  makeFolder(path: string): Promise<void>;
  /** Empty where there is no such folder. */
  list(path: string): Promise<FolderEntry[]>;
  /** To a place that is free, in a folder that exists. */
  moveFolder(from: string, to: string): Promise<void>;
  /** A file, or a folder with all that it holds; nothing where there is none. */
  remove(path: string): Promise<void>;
  /** In bytes. */
  getSpace(): Promise<{ free: number; total: number }>;
}

/** A file is written under this name first, and gets its own once it is whole. */
const draftOf = (path: string) => new File(`${path}.draft`);

/** None of it reaches the device's backups: the app's configuration allows none. */
export const offlineFolder: OfflineFolder = {
  documentsPath: Paths.document.uri.replace(/\/$/, ""),
  async readText(path) {
    // Replacing takes two steps. If the app was ended between them, only the draft is left.
    const file = new File(path);
    if (file.exists) return file.text();
    const draft = draftOf(path);
    return draft.exists ? draft.text() : null;
  },
  async writeText(path, text) {
    const draft = draftOf(path);
    draft.write(text);
    draft.moveSync(new File(path), { overwrite: true });
  },
  async download(url, path) {
    const draft = await download(url, draftOf(path));
    draft.moveSync(new File(path), { overwrite: true });
  },
  makeFolder: async (path) => new Directory(path).create({ intermediates: true, idempotent: true }),
  async list(path) {
    const folder = new Directory(path);
    if (!folder.exists) return [];
    // What `list` is made of. It makes an object of each entry: for hundreds of folders, a phone takes half a second.
    return folder.listAsRecords().map(({ uri, isDirectory }) => {
      const name = decodeURIComponent(uri.replace(/\/$/, "").replace(/.*\//, ""));
      return { name, path: `${path}/${name}`, size: isDirectory ? 0 : new File(uri).size, isDirectory };
    });
  },
  moveFolder: (from, to) => new Directory(from).move(new Directory(to)),
  async remove(path) {
    const { exists, isDirectory } = Paths.info(path);
    if (exists) (isDirectory ? new Directory(path) : new File(path)).delete();
  },
  getSpace: async () => ({ free: Paths.availableDiskSpace, total: Paths.totalDiskSpace }),
};
