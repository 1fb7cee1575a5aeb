import { makeListeners } from "#/platform/runtime/makeListeners";
import { openDatabase, settled } from "#/platform/storage/browserDatabase";

/**
 * Files that the person picked in a browser. On a phone a file keeps its address when it is edited and after a
 * restart; a browser's object URL does neither, so each content is also kept in the database under the address that
 * it got first.
 */
const DATABASE = "localFiles";
const TABLE = "files";
const KEPT_MILLISECONDS = 30 * 24 * 60 * 60 * 1000;

interface KeptFile {
  content: Blob;
  keptAt: number;
  /** Whom an automatic sign-out has interrupted: their drafts still need it. */
  userId?: number;
}

/** What this page knows of a file: its present content, and where that can be drawn from. */
interface ShownFile {
  content: Blob;
  address: string;
}

const files = new Map<string, ShownFile>();
const listeners = makeListeners();

/** `change` gives what becomes of a file, or null to delete it. */
function changeEach(table: IDBObjectStore, change: (file: KeptFile) => KeptFile | null): Promise<void> {
  return new Promise((resolve, reject) => {
    const request = table.openCursor();
    request.addEventListener("error", () => reject(request.error));
    request.addEventListener("success", () => {
      const cursor = request.result;
      if (!cursor) {
        resolve();
        return;
      }
      const file: KeptFile = cursor.value;
      const changed = change(file);
      if (!changed) cursor.delete();
      else if (changed !== file) cursor.update(changed);
      cursor.continue();
    });
  });
}

let opened: Promise<IDBDatabase> | undefined;

async function open(): Promise<IDBDatabase> {
  const database = await openDatabase(DATABASE, TABLE);
  const oldest = Date.now() - KEPT_MILLISECONDS;
  await changeEach(database.transaction(TABLE, "readwrite").objectStore(TABLE), (file) =>
    file.keptAt < oldest ? null : file,
  );
  return database;
}

/** Yields nothing where there is no database (private window, full disk). Files then last as long as the page. */
async function withTable<T>(
  mode: IDBTransactionMode,
  run: (table: IDBObjectStore) => Promise<T>,
): Promise<T | undefined> {
  try {
    opened ??= open();
    return await run((await opened).transaction(TABLE, mode).objectStore(TABLE));
  } catch {
    opened = undefined;
    return undefined;
  }
}

function show(uri: string, file: ShownFile): void {
  files.set(uri, file);
  listeners.call();
}

async function store(uri: string, content: Blob): Promise<void> {
  const file: KeptFile = { content, keptAt: Date.now() };
  await withTable("readwrite", (table) => settled(table.put(file, uri)));
}

/** Gives a new file the address under which the app passes it around. */
export function keepBrowserFile(content: Blob): string {
  const uri = URL.createObjectURL(content);
  show(uri, { content, address: uri });
  void store(uri, content);
  return uri;
}

export async function replaceBrowserFile(uri: string, content: Blob): Promise<void> {
  show(uri, { content, address: URL.createObjectURL(content) });
  await store(uri, content);
}

/** At a sign-out. If the person didn't ask for it, their files stay until they come back. */
export async function leaveBrowserFiles(userId: number, isKept: boolean): Promise<void> {
  for (const { address } of files.values()) URL.revokeObjectURL(address);
  files.clear();
  await withTable("readwrite", (table) =>
    changeEach(table, (file) => {
      if (file.userId !== undefined && file.userId !== userId) return file;
      return isKept ? { ...file, userId } : null;
    }),
  );
}

/** Whether it lies in the folder for offline work. */
export const isOfflineFile = (uri: string): boolean => uri.startsWith("file://");

/** The present content, also of a file that was picked before the page was loaded anew. */
export async function readBrowserFile(uri: string): Promise<Blob> {
  const known = files.get(uri);
  if (known) return known.content;
  if (isOfflineFile(uri)) return readOffline(uri);
  const kept: KeptFile | undefined = await withTable("readonly", (table) => settled(table.get(uri)));
  if (!kept) return (await fetch(uri)).blob();
  show(uri, { content: kept.content, address: URL.createObjectURL(kept.content) });
  return kept.content;
}

async function readOffline(uri: string): Promise<Blob> {
  const { readOfflineFile } = await import("#/platform/files/offlineFolder.web");
  // A copy: the browser's handle dies when the file is written anew.
  const content = new Blob([await (await readOfflineFile(uri)).arrayBuffer()]);
  // Browsers recognize every kind of picture by its content except SVG, whose type has to be named. An SVG may hold
  // scripts, which a "data:" address keeps away from the app's own origin.
  const isDrawing = (await content.slice(0, 256).text()).includes("<svg");
  const address = isDrawing
    ? `data:image/svg+xml,${encodeURIComponent(await content.text())}`
    : URL.createObjectURL(content);
  show(uri, { content, address });
  return content;
}

export const getBrowserFileAddress = (uri: string): string | undefined => files.get(uri)?.address;

export const subscribeToBrowserFiles = listeners.add;
