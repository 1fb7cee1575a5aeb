import { SharedObject } from "../expoClasses";
import { CACHE, DOCUMENTS, getFolder, readFile, toPath, toUri, writeFile } from "../files";
import type { Player } from "../Player";
import { request } from "../request";

/** Java takes fewer addresses than JavaScript does. */
function checkAddress(uri: string): string {
  if (/[\s"<>\\^`{|}]|%(?![0-9a-f]{2})/i.test(uri) || /^file:.*[[\]?#]/.test(uri)) {
    throw new Error(`java.net.URISyntaxException: ${uri}`);
  }
  return uri;
}

/** Refuses what the library's Kotlin refuses. */
export const fileSystem: Player = (app) => {
  const { device, clock } = app;
  const { files } = device;
  files.set(DOCUMENTS, null).set(CACHE, null);
  const getAllIn = (path: string) => [...files].filter(([other]) => `${other}/`.startsWith(`${path}/`));

  class Entry extends SharedObject {
    constructor(public address: string) {
      super();
    }
    get path() {
      return toPath(this.address);
    }
    validatePath() {}
    delete() {
      if (!files.has(this.path)) throw new Error(`${this.path} does not exist`);
      for (const [path] of getAllIn(this.path)) files.delete(path);
    }
    moveSync(to: Entry, options?: { overwrite?: boolean }) {
      const from = this.path;
      const target = files.get(to.path) === null ? to.path + from.slice(getFolder(from).length) : to.path;
      if (files.has(target) && !options?.overwrite) throw new Error("Destination already exists");
      for (const [path, content] of getAllIn(from))
        writeFile(device, target + path.slice(from.length), content);
      this.delete();
      this.address = toUri(target);
    }
    move(to: Entry, options?: { overwrite?: boolean }) {
      return clock.later(() => this.moveSync(to, options));
    }
  }

  class FileSystemFile extends Entry {
    get uri() {
      return this.address;
    }
    get exists() {
      return !!files.get(this.path);
    }
    get size() {
      return files.get(this.path)?.length ?? null;
    }
    write(content: string | Uint8Array, options?: { encoding?: BufferEncoding }) {
      const bytes =
        typeof content === "string" ? Buffer.from(content, options?.encoding) : Buffer.from(content);
      writeFile(device, this.path, bytes);
    }
    async copy(to: Entry) {
      const isPicked = this.address.startsWith("content:");
      await new Promise<void>((resolve) => clock.after(isPicked ? device.copyTime : 0, resolve));
      if (files.has(to.path)) throw new Error("Destination already exists");
      writeFile(device, to.path, readFile(device, this.address));
    }
    text() {
      return clock.later(() => String(readFile(device, this.address)));
    }
    bytes() {
      return clock.later(() => Uint8Array.from(readFile(device, this.address)));
    }
  }

  class FileSystemDirectory extends Entry {
    get uri() {
      return this.address.replace(/\/?$/, "/");
    }
    get exists() {
      return files.get(this.path) === null;
    }
    create({ idempotent = false, intermediates = false } = {}) {
      if (files.has(this.path) && !idempotent) throw new Error(`${this.path} already exists`);
      if (!intermediates) writeFile(device, this.path, null);
      for (let path = this.path; path && !files.has(path); path = getFolder(path)) files.set(path, null);
    }
    listAsRecords() {
      return [...files]
        .filter(([path]) => getFolder(path) === this.path)
        .map(([path, content]) => ({ isDirectory: !content, uri: toUri(path) + (content ? "" : "/") }));
    }
  }

  const FileSystem = {
    FileSystemFile,
    FileSystemDirectory,
    FileSystemUploadTask: class extends SharedObject {},
    FileSystemDownloadTask: class extends SharedObject {},
    documentDirectory: `${toUri(DOCUMENTS)}/`,
    cacheDirectory: `${toUri(CACHE)}/`,
    totalDiskSpace: 64e9,
    availableDiskSpace: 32e9,
    info(uri: string) {
      const content = files.get(toPath(checkAddress(uri)));
      return { exists: content !== undefined, isDirectory: content === undefined ? null : !content };
    },
    async downloadFileAsync(url: string, to: FileSystemFile, _options: object, progressId?: string) {
      if (!progressId) device.faults.add("Android holds up all requests while it downloads without progress");
      const { status, body } = await request(app, checkAddress(url));
      if (status > 299) throw new Error(`response has status: ${status}`);
      writeFile(device, to.path, body);
      return to.uri;
    },
  };
  return { expoModules: { FileSystem } };
};
