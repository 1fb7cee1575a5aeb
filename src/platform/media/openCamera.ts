import { Directory, File, Paths } from "expo-file-system";
import { type ImagePickerAsset, type ImagePickerOptions, launchCameraAsync } from "expo-image-picker";
import { keyValueStore } from "#/platform/storage/keyValueStore";

/** What lay in the picker's folder when the camera opened. It is kept only until the camera closes, or the app ends. */
const KNOWN_PICTURES = "picturesBeforeCamera";

function listPictures(): string[] {
  const folder = new Directory(Paths.cache, "ImagePicker");
  return folder.exists
    ? folder.list().flatMap((it) => (it instanceof File && it.size > 0 ? it.uri : []))
    : [];
}

/** Resolves to what was taken, an empty list when the person goes back. */
export async function openCamera(options: ImagePickerOptions): Promise<ImagePickerAsset[]> {
  // Without this note the camera works all the same.
  await keyValueStore.setItem(KNOWN_PICTURES, JSON.stringify(listPictures())).catch(() => {});
  try {
    return (await launchCameraAsync(options)).assets ?? [];
  } finally {
    void keyValueStore.removeItem(KNOWN_PICTURES).catch(() => {});
  }
}

/** Resolves to what the camera took while Android ended the app behind it. The picker forgets about it then. */
export async function takeLostPictures(): Promise<string[]> {
  const note = await keyValueStore.getItem(KNOWN_PICTURES);
  if (!note) return [];
  await keyValueStore.removeItem(KNOWN_PICTURES);
  const known = new Set(JSON.parse(note));
  return listPictures().filter((uri) => !known.has(uri));
}
