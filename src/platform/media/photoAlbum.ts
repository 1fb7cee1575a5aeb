import { File, Paths } from "expo-file-system";
import { Album, Asset, requestPermissionsAsync } from "expo-media-library";
import { isAndroid } from "#/platform/device/device";
import { visitPicker } from "#/platform/device/pickerVisits";
import { download } from "#/platform/files/download";
import { takeLostPictures } from "#/platform/media/openCamera";

interface SavedPicture {
  address: string;
  fileName: string;
  album: string;
}

/** The album is made where it is missing. */
async function addToAlbum(name: string, uris: string[]): Promise<void> {
  // Android lets every app add pictures, and only its old versions ask the person. Saving fails where it isn't allowed.
  await visitPicker(() => requestPermissionsAsync(isAndroid, ["photo"]));
  const album = await Album.get(name);
  if (album) await Promise.all(uris.map((uri) => Asset.create(uri, album)));
  else await Album.create(name, uris);
}

/** Puts a picture of the service, or its copy for offline work, into the device's photo album. */
export async function savePictureToAlbum({ address, fileName, album }: SavedPicture): Promise<void> {
  const file = new File(Paths.cache, fileName);
  try {
    // A download gives up by itself when nothing more comes. On a slow line a big picture takes minutes.
    await (address.startsWith("file:") ? new File(address).copy(file) : download(address, file));
    await addToAlbum(album, [file.uri]);
  } finally {
    if (file.exists) file.delete();
  }
}

/**
 * Android may end the app while the camera is open. Saves what was taken, with the photos that were taken before it, and
 * tells whether there was anything.
 */
export async function saveLostPictures(album: string, takenBefore: string[]): Promise<boolean> {
  const uris = [...takenBefore, ...(await takeLostPictures())];
  if (uris.length > 0) await addToAlbum(album, uris);
  return uris.length > 0;
}
