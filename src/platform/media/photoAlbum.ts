import { File, Paths } from "expo-file-system";
import { Album, Asset, requestPermissionsAsync } from "expo-media-library";

interface SavedPicture {
  address: string;
  fileName: string;
  album: string;
}

/** Puts a picture of the service into the device's photo album, which is made where it is missing. */
export async function savePictureToAlbum({ address, fileName, album }: SavedPicture): Promise<void> {
  const { granted } = await requestPermissionsAsync(false, ["photo"]);
  if (!granted) throw new Error("The permission to save pictures was denied");
  const file = new File(Paths.cache, fileName);
  try {
    await File.downloadFileAsync(address, file);
    const existing = await Album.get(album);
    if (existing) await Asset.create(file.uri, existing);
    else await Album.create(album, [file.uri]);
  } finally {
    if (file.exists) file.delete();
  }
}
