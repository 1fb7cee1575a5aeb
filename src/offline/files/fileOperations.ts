import { makeSafePromise } from "#/data/errors/makeSafe";
import { getBasePath } from "#/offline/files/paths";
import { offlineFolder } from "#/platform/files/offlineFolder";

// None of these functions throws: a failure is reported, and the result is undefined.

/** Stored in place of the base folder's path, which the system may change. No value contains it: JSON escapes quotes. */
const PLACEHOLDER = '___ℤλ"OFFLINE_FOLDER___';

export const MEGABYTE = 1024 * 1024;

/** True once the value is on the device. */
export const writeFile = makeSafePromise("Offline:writeFile", async (path: string, value: unknown) => {
  await offlineFolder.writeText(path, JSON.stringify(value).split(getBasePath()).join(PLACEHOLDER));
  return true;
});

/** Null if the file is missing or isn't valid JSON. */
export const readAndParseFile = <Value>(path: string): Promise<Value | null | undefined> =>
  makeSafePromise("Offline:readAndParseFile", async () => {
    const text = await offlineFolder.readText(path);
    try {
      return JSON.parse(text?.split(PLACEHOLDER).join(getBasePath()) ?? "null");
    } catch {
      return null;
    }
  })();

export const clearPath = makeSafePromise("Offline:clearPath", (path: string) => offlineFolder.remove(path));

export const ensureFolder = makeSafePromise("Offline:ensureFolder", (path: string) =>
  offlineFolder.makeFolder(path),
);

export const readDirectory = makeSafePromise("Offline:readDirectory", (path: string) =>
  offlineFolder.list(path),
);

/** Of the files that lie directly in it, in bytes. */
export const getFolderSize = async (path: string): Promise<number> =>
  ((await readDirectory(path)) ?? []).reduce((sum, { size }) => sum + size, 0);

/** In megabytes. */
export const getAvailableStorage = makeSafePromise("Offline:getAvailableStorage", async () => {
  const { free, total } = await offlineFolder.getSpace();
  return { freeSpace: free / MEGABYTE, totalSpace: total / MEGABYTE };
});

/** The ids that name the entries of a folder, in ascending order. */
export async function listIds(path: string): Promise<number[]> {
  const entries = (await readDirectory(path)) ?? [];
  const ids = entries.filter(({ name }) => /^[1-9]\d*$/.test(name)).map(({ name }) => Number(name));
  return ids.toSorted((a, b) => a - b);
}

/** The system limits how many files an app may have open. */
const READ_AT_ONCE = 50;

/** What `read` finds, by id. */
export async function readEach<Value>(
  ids: readonly number[],
  read: (id: number) => Promise<Value | null | undefined>,
): Promise<Record<string, Value>> {
  const values: Record<string, Value> = {};
  for (let start = 0; start < ids.length; start += READ_AT_ONCE) {
    const reads = ids.slice(start, start + READ_AT_ONCE).map(async (id) => {
      const value = await read(id);
      if (value) values[id] = value;
    });
    await Promise.all(reads);
  }
  return values;
}
