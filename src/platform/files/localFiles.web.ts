import { useEffect, useSyncExternalStore } from "react";
import {
  getBrowserFileAddress,
  isOfflineFile,
  leaveBrowserFiles,
  readBrowserFile,
  replaceBrowserFile,
  subscribeToBrowserFiles,
} from "#/platform/files/browserFiles";

export const replaceLocalFile = replaceBrowserFile;
export const leavePickedFiles = leaveBrowserFiles;

export function useLocalFileAddress(uri: string): string | undefined {
  const address = useSyncExternalStore(subscribeToBrowserFiles, () => getBrowserFileAddress(uri));
  const isLost = address === undefined && (uri.startsWith("blob:") || isOfflineFile(uri));
  useEffect(() => {
    if (isLost) readBrowserFile(uri).catch(() => {});
  }, [uri, isLost]);
  return isLost ? undefined : (address ?? uri);
}

export async function moveLocalFile(uri: string, path: string): Promise<void> {
  const { writeOfflineFile } = await import("#/platform/files/offlineFolder.web");
  await writeOfflineFile(path, await readBrowserFile(uri));
}

/** The first file stays in any case. Sign-outs delete it. */
export const copyLocalFile = moveLocalFile;
