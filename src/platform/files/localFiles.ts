import { File } from "expo-file-system";
import { useSyncExternalStore } from "react";

/** How often each file has been edited since the start. */
const edits = new Map<string, number>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export async function replaceLocalFile(uri: string, content: Blob): Promise<void> {
  new File(uri).write(new Uint8Array(await content.arrayBuffer()));
  edits.set(uri, (edits.get(uri) ?? 0) + 1);
  for (const listener of listeners) listener();
}

/**
 * Where to draw a picked picture from: nothing while that is being found out, and something else once the file has
 * been edited, since pictures are cached by their address.
 */
export function useLocalFileAddress(uri: string): string | undefined {
  const count = useSyncExternalStore(subscribe, () => edits.get(uri));
  return count === undefined ? uri : `${uri}?edit=${count}`;
}

/** Into a folder of `offlineFolder` that exists. */
export const moveLocalFile = (uri: string, path: string): Promise<void> => new File(uri).move(new File(path));

/** The system empties the place where pickers leave their files, and nobody else can look into it. */
export async function forgetPickedFiles(_except: readonly string[]): Promise<void> {}
