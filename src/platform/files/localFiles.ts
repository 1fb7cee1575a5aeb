import { File } from "expo-file-system";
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

/** As `moveLocalFile`, but the first file stays: it may just be on its way to the service. */
export const copyLocalFile = (uri: string, path: string): Promise<void> => new File(uri).copy(new File(path));

/** At a sign-out. What the pickers left can stay: nobody can look into that folder. */
export async function leavePickedFiles(_userId: number, _isKept: boolean): Promise<void> {}
