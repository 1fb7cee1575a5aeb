import { isOfflineFile, readBrowserFile } from "#/platform/files/browserFiles";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

async function load(address: string): Promise<Blob> {
  if (isOfflineFile(address)) return readBrowserFile(address);
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The picture could not be loaded (${answer.status})`);
  return answer.blob();
}

/** The browser knows no albums: the picture goes where it keeps downloads. */
export async function savePictureToAlbum({ address, fileName }: { address: string; fileName: string }) {
  const uri = URL.createObjectURL(await withTimeLimit(load(address)));
  const link = document.createElement("a");
  link.href = uri;
  link.download = fileName;
  link.click();
  // The download begins only later, and needs the address until then.
  setTimeout(() => URL.revokeObjectURL(uri), 60_000);
}

/** A browser's camera doesn't end the page. */
export const saveLostPictures = async (_album: string, _takenBefore: string[]): Promise<boolean> => false;
