import { Directory, File, Paths } from "expo-file-system";
import { useSyncExternalStore } from "react";
import { makeListeners } from "#/platform/runtime/makeListeners";

/** How often each file has been edited since the start. */
const edits = new Map<string, number>();
const listeners = makeListeners();

export async function replaceLocalFile(uri: string, content: Blob): Promise<void> {
  new File(uri).write(new Uint8Array(await content.arrayBuffer()));
  edits.set(uri, (edits.get(uri) ?? 0) + 1);
  listeners.call();
}

/**
 * Where to draw a picked picture from; nothing while that isn't known yet. Each edit of the file gives another address,
 * since pictures are cached by theirs.
 */
export function useLocalFileAddress(uri: string): string | undefined {
  const count = useSyncExternalStore(listeners.add, () => edits.get(uri));
  return count === undefined ? uri : `${uri}?edit=${count}`;
}

/** The folder of `path` must exist; see `offlineFolder`. */
export const moveLocalFile = (uri: string, path: string): Promise<void> => new File(uri).move(new File(path));

const getCopies = () => new Directory(Paths.document, "picked_files");

/** The system empties the folder where pickers leave files. Gives an address that lasts; `name` must be unique. */
export async function makeLastingCopy(uri: string, name: string): Promise<string> {
  getCopies().create({ idempotent: true });
  const copy = new File(getCopies(), name);
  await new File(uri).copy(copy);
  return copy.uri;
}

export async function forgetLastingCopies(except: readonly string[]): Promise<void> {
  const copies = getCopies();
  for (const copy of copies.exists ? copies.list() : [])
    if (!except.some((uri) => uri.endsWith(`/${copy.name}`))) copy.delete();
}

/** At a sign-out. What the pickers left can stay: nobody can look into that folder. */
export const forgetPickedFiles = forgetLastingCopies;
